/*
 * Works out the attributes and the look with which a partner enters battle. Attributes from the
 * manager, from intimacy and from bonds are joined into one list and summed at the end, so the
 * order of the sources does not matter.
 */
import type { Ally } from '../../battle/sim/SimActorData';
import { selfLook } from '../../common/model/lookKeys';
import { Aux2Mgr } from '../../growth/aux2/Aux2Mgr';
import { AuxType_fazhen, AuxType_partner, AuxType_xianwei } from '../../ids/auxTypes';
import { sumFighterAttrs } from '../../role/combatAttrs';
import { PartnerJibanMgr } from '../jiban/PartnerJibanMgr';
import { PartnerIntimacyMgr } from './PartnerIntimacyMgr';

/** A partner fights with what intimacy and bonds give it, and looks as it does on the map. */
export function partnerInFight(typeId: number): Partial<Ally> {
  const mgr = Aux2Mgr.ins().getMgr(AuxType_partner);
  const intimacy = PartnerIntimacyMgr.ins();
  // Intimacy counts only once it is active for this partner, while the attributes of bonds are
  // asked for without a typeId and so are the same for each partner.
  const attrs = [
    ...mgr.attrsInFight(typeId),
    ...(intimacy.isActiveIntimacy(typeId) ? intimacy.getAttrs(typeId) : []),
    ...PartnerJibanMgr.ins().getPartnerAttrs(),
  ];
  return {
    base_val_data: sumFighterAttrs(attrs),
    skin_data: { [AuxType_fazhen]: selfLook(AuxType_fazhen), [AuxType_xianwei]: selfLook(AuxType_xianwei) },
  };
}
