import type { Ally } from '../battle/sim/SimActorData';
import { Look_ExcNeidan, selfLook } from '../common/model/lookKeys';
import { Aux2Mgr } from '../growth/aux2/Aux2Mgr';
import { AuxType_pet, AuxType_shouhun, AuxType_tongling } from '../ids/auxTypes';
import { fighterAttrs } from '../role/combatAttrs';
import { neidanAttrsOf } from './neidan/neidanSteps';
import { PetExcNeidanMgr } from './neidan/PetExcNeidanMgr';

/** A pet fights with all that it wears, and looks as it does on the map: in its fly look the id is negated. */
export function petInFight(typeId: number): Partial<Ally> {
  const mgr = Aux2Mgr.ins().getMgr(AuxType_pet);
  const attrs = mgr.attrsOf(typeId);
  for (const [attrType, value] of neidanAttrsOf(typeId)) attrs[attrType] = (attrs[attrType] ?? 0) + value;
  return {
    protoId: mgr.isSkinHuanhuaByTypeId(typeId) ? -typeId : typeId,
    base_val_data: fighterAttrs((attrType) => attrs[attrType] ?? 0),
    skin_data: {
      [AuxType_tongling]: selfLook(AuxType_tongling),
      [AuxType_shouhun]: selfLook(AuxType_shouhun),
      [Look_ExcNeidan]: PetExcNeidanMgr.ins().getExcNeidanId(typeId),
    },
  };
}
