import type { Line } from '../../common/growth/Line';
import { AuxType_xiantong } from '../../ids/auxTypes';
import { Aux2Mgr } from '../aux2/Aux2Mgr';

/** The star of a xiantong; panel and badge ask it. */
export const starLine: Line = {
  lv: (id) => Aux2Mgr.ins().getMgr(AuxType_xiantong).getActSkillLv(id),
  top: () => Aux2Mgr.ins().getCfg(AuxType_xiantong).getActSkillMaxLv(),
  price: (id) => {
    const cfg = Aux2Mgr.ins().getCfg(AuxType_xiantong);
    return [[cfg.getStarItemId(id), cfg.getUpStarCost(starLine.lv(id), id)]];
  },
};
