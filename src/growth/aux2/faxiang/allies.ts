import type { Ally } from '../../../battle/sim/SimActorData';
import { SimKind } from '../../../battle/unitKinds';
import { AuxType_faxiang } from '../../../ids/auxTypes';
import { sumFighterAttrs } from '../../../role/combatAttrs';
import { Aux2Mgr } from '../Aux2Mgr';

/** The faxiang in the slots: the first may act in the first round, the second in the next one ... */
export function faxiangAllies(): Ally[] {
  const mgr = Aux2Mgr.ins().getMgr(AuxType_faxiang);
  const cfg = Aux2Mgr.ins().getCfg(AuxType_faxiang);
  return mgr.getBattleIds().flatMap((typeId, slot) => {
    if (!mgr.isActive(typeId)) return [];
    return {
      type: SimKind.Faxiang,
      protoId: typeId,
      name: mgr.getName(typeId),
      lv: mgr.getLv(typeId),
      base_val_data: sumFighterAttrs(mgr.attrsInFight(typeId)),
      skill_list: [{ skill_id: cfg.getActSkillId(typeId), skill_lv: mgr.getActSkillLv(typeId) }],
      faxiangAtkRound: slot + 1,
    };
  });
}
