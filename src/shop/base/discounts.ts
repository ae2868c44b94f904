import { fromTables } from '../../common/cnfRows';
import { ActivityListUtil } from '../../activity/base/ActivityListUtil';
import { ActivityMgr } from '../../activity/base/ActivityMgr';
import { KaifuActivityMgr } from '../../activity/base/KaifuActivityMgr';
import { UpCritCfg } from '../../activity/wonderful/UpCritCfg';
import { GlobalUtil } from '../../common/GlobalUtil';
import { AuxMgr } from '../../growth/aux1/AuxMgr';
import { AuxUtil } from '../../growth/aux1/AuxUtil';
import { Aux2Mgr } from '../../growth/aux2/Aux2Mgr';
import { Activity_KaifuUpDiscount } from '../../ids/activities';

/** The growth line that an item advances; of two lines with the same item the companions' one, then the later one. */
export const lineOfItem = fromTables(() => {
  const lines = [...AuxMgr.ins().getAllMgrs(), ...Aux2Mgr.ins().getAllMgrs()];
  return new Map(lines.map(([type, mgr]) => [mgr.getUpgradeItemId(), type]));
});

/** The item raises the growth line of the day, which makes it cheaper while the server is new. */
export function isItemKaifuActivityDiscount(itemId: number): boolean {
  const kaifu = KaifuActivityMgr.ins();
  return kaifu.isActivityOpen(Activity_KaifuUpDiscount) && lineOfItem().get(itemId) === AuxUtil.peronUpId2FirstType(kaifu.getPersonUpId());
}
/** A factor; a game without one takes the full price. */
export const getItemKaifuActivityDiscount = (): number => GlobalUtil.ins().getValue('kaifu_up_discount') || 1;

/** The item raises a line whose advancement strikes more often today, which makes it cheaper too. */
export function isItemWonderfulActivityUpCrit(itemId: number): boolean {
  const line = ActivityListUtil.isUpCritOpen() ? lineOfItem().get(itemId) : undefined;
  return line !== undefined && ActivityMgr.ins().isUpCritOpen(line);
}
export const getItemWonderfulActivityDiscount = (): number =>
  UpCritCfg.ins().getDiscount(ActivityListUtil.getUpCritPlan(), ActivityListUtil.getUpCritOpenDay()) || 1;
