import type { BreakLine, Line } from '../../../common/growth/Line';
import { AuxType_xingjun } from '../../../ids/auxTypes';
import { Aux2Mgr } from '../Aux2Mgr';
import type { Aux2XingjunCfg } from './Aux2XingjunCfg';
import type { Aux2XingjunMgr } from './Aux2XingjunMgr';

const mgr = (): Aux2XingjunMgr => Aux2Mgr.ins().getMgr(AuxType_xingjun);
const cfg = (): Aux2XingjunCfg => Aux2Mgr.ins().getCfg(AuxType_xingjun);

// What a xingjun is raised in beside its level; panels and badges ask the same lines.

export const starLine: BreakLine = {
  lv: (id) => mgr().getStarLv(id),
  top: (id) => cfg().getUpstarMaxLv(id),
  price: (id) => [[cfg().getUpStarItemId(), cfg().getUpstarItemCost(id, mgr().getStarLv(id))]],
  full: (id) => mgr().getStarExp(id) === cfg().getUpstarExp(id, mgr().getStarLv(id)),
  breakPrice: (id) => [[cfg().getUpStarBreakItemId(), cfg().getUpstarBreakItemCost(id, mgr().getStarLv(id))]],
};
export const stageLine: BreakLine = {
  lv: (id) => mgr().getStageLv(id),
  top: (id) => cfg().getUpstageMaxLv(id),
  price: (id) => [[cfg().getUpStageItemId(id), cfg().getUpstageItemCost(id, mgr().getStageLv(id))]],
  full: (id) => mgr().getStageExp(id) === cfg().getUpstageExp(id, mgr().getStageLv(id)),
  breakPrice: (id) => [[cfg().getUpStageBreakItemId(id), cfg().getUpstageBreakItemCost(id, mgr().getStageLv(id))]],
};
/** The shenbing; its level is the number of times that it was made. */
export const shenbingLine: Line = {
  lv: (id) => mgr().getZiZhiPromoteCnt(id),
  top: (id) => cfg().getShenbingMaxLv(id),
  price: (id) => [[cfg().getShenbingItemId(), cfg().getShenbingCost(id, mgr().getZiZhiPromoteCnt(id))]],
};
/** The item of whatever is due next, the step or the break, and how much of it. */
export const duePrice = (line: BreakLine, id: number): readonly [itemId: number, need: number] =>
  (line.full(id) ? line.breakPrice(id) : line.price(id))[0];
