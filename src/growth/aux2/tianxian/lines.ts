import type { Line } from '../../../common/growth/Line';
import { AuxType_tianxian } from '../../../ids/auxTypes';
import { Aux2Mgr } from '../Aux2Mgr';
import type { Aux2TianxianCfg } from './Aux2TianxianCfg';
import type { Aux2TianxianMgr } from './Aux2TianxianMgr';

const mgr = (): Aux2TianxianMgr => Aux2Mgr.ins().getMgr(AuxType_tianxian);
const cfg = (): Aux2TianxianCfg => Aux2Mgr.ins().getCfg(AuxType_tianxian);

// What a tianxian is raised in beside its level; panel and badges ask the same lines.

/** The stars. They take the star item of all tianxian, and mostly one of its own too. */
export const starLine: Line = {
  lv: (id) => mgr().getStarLv(id),
  top: (id) => cfg().getUpstarMaxLv(id),
  price: (id) => {
    const star = mgr().getStarLv(id);
    return [
      [cfg().getUpStarItemId1(), cfg().getUpstarItemCost1(id, star)],
      [cfg().getUpStarItemId2(id), cfg().getUpstarItemCost2(id, star)],
    ];
  },
};
export const stageLine: Line = {
  lv: (id) => mgr().getStageLv(id),
  top: (id) => cfg().getUpstageMaxLv(id),
  price: (id) => [[cfg().getUpStageItemId(), cfg().getUpstageItemCost(id, mgr().getStageLv(id))]],
};
/** The slot of the soul that is due; its levels end below the stage's. */
export const slotLine: Line = {
  lv: (id) => mgr().getHuahunLv(id, mgr().getHuahunUpgradeId(id)),
  top: (id) => cfg().getHuahunUpgradeMaxLv(mgr().getHuahunUpgradeId(id), id),
  price: (id) => {
    const slot = mgr().getHuahunUpgradeId(id);
    return [[cfg().getHuahunUpgradeItemId(), cfg().getHuahunUpgradeItemCost(slot, id, mgr().getHuahunLv(id, slot))]];
  },
};
export const soulStageLine: Line = {
  lv: (id) => mgr().getHuahunStage(id),
  top: (id) => cfg().getHuahunUpstageMaxLv(id),
  price: (id) => [[cfg().getHuahunUpstageItemId(), cfg().getHuahunUpstageItemCost(id, mgr().getHuahunStage(id))]],
};
