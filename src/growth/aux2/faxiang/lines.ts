import { GlobalUtil } from '../../../common/GlobalUtil';
import type { BreakLine, Line } from '../../../common/growth/Line';
import { AuxType_faxiang } from '../../../ids/auxTypes';
import { Aux2Mgr } from '../Aux2Mgr';
import type { LevelLine } from '../levels';
import type { Aux2FaxiangCfg } from './Aux2FaxiangCfg';
import { Aux2FaxiangMgr } from './Aux2FaxiangMgr';

const mgr = (): Aux2FaxiangMgr => Aux2Mgr.ins().getMgr(AuxType_faxiang);
const cfg = (): Aux2FaxiangCfg => Aux2Mgr.ins().getCfg(AuxType_faxiang);

// What a faxiang is raised in; panel and badges ask the same lines.

export const levelLine: LevelLine = {
  lv: (id) => mgr().getLv(id),
  top: () => GlobalUtil.ins().getValue('faxiang_upgrade_max_lv'),
  price: (id) => [[mgr().getUpgradeItemId(), cfg().getUpgradeItemCost(id, mgr().getLv(id))]],
};
/** The stars. They take more of the item that activated the faxiang. */
export const starLine: Line = {
  lv: (id) => mgr().getStarLv(id),
  top: () => GlobalUtil.ins().getValue('faxiang_upstar_max_lv'),
  price: (id) => [[cfg().getActItemId(id), cfg().getUpstarItemCost(id, mgr().getStarLv(id))]],
};
/** The stages, each of which is filled by nine stars. */
export const stageLine: BreakLine = {
  lv: (id) => mgr().getStageLv(id),
  top: () => GlobalUtil.ins().getValue('faxiang_upstage_max_lv'),
  price: (id) => [[mgr().getUpstageItemId(), cfg().getUpstageItemCost(id, mgr().getStageLv(id))]],
  full: (id) => mgr().getStageStarNum(id) === Aux2FaxiangMgr.MAX_STAGE_STAR_COUNT,
  breakPrice: (id) => [[mgr().getUpstageBreakItemId(), cfg().getUpstageBreakItemCost(id, mgr().getStageLv(id))]],
};
