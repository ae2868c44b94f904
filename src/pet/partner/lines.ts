/*
 * Describes the star of the active skill as a line with a level, a top and a price, which the
 * partner panel reads and raises. The manager and the cfg are looked up at each call, not when the
 * module loads.
 */
import type { Line } from '../../common/growth/Line';
import { Aux2Mgr } from '../../growth/aux2/Aux2Mgr';
import { AuxType_partner } from '../../ids/auxTypes';
import type { Aux2PartnerCfg } from './Aux2PartnerCfg';
import type { Aux2PartnerMgr } from './Aux2PartnerMgr';

const cfg = (): Aux2PartnerCfg => Aux2Mgr.ins().getCfg(AuxType_partner);
const mgr = (): Aux2PartnerMgr => Aux2Mgr.ins().getMgr(AuxType_partner);

/** The star of a partner's active skill. */
export const skillStarLine: Line = {
  lv: (typeId) => mgr().getUpSkillStarLv(typeId),
  top: () => cfg().getActSkillMaxLv(),
  price: (typeId) => [[cfg().getStarItemId(typeId), cfg().getUpStarCost(mgr().getUpSkillStarLv(typeId))]],
};
