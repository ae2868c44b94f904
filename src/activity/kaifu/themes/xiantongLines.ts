/*
 * Describes the goal lists of the xiantong for the claim rows: targets by level, recharge and
 * daily tasks. The first two hand numbers to activityLine, while the daily tasks take their state
 * from XianjunMgr. The summed level lives here because the pages show it and check the shop locks
 * with it too.
 */
import type { GoalLine } from '../../../common/claim/GoalLine';
import { Aux2Mgr } from '../../../growth/aux2/Aux2Mgr';
import * as Activity from '../../../ids/activities';
import { AuxType_xiantong } from '../../../ids/auxTypes';
import { act } from '../../base/act';
import { activityLine } from '../../base/activityLine';
import { KaifuActivityMgr } from '../../base/KaifuActivityMgr';
import { yuanText } from '../rank/familyLines';
import { goToTask, taskText } from './taskRows';
import { XianjunMgr, xianjunStates } from './XianjunMgr';
import { XianjunCfg, XiantongRechargeCfg, XiantongUpCfg } from './xiantongTables';

/** The levels of all xiantong together. */
export const xiantongLv = (): number => Aux2Mgr.ins().getMgr(AuxType_xiantong).getTotalLv();
/**
 * Large enough to keep taken rows behind open ones as long as ids stay far below it.
 */
const weights = { taken: 100_000 };

export const xiantongUp: GoalLine = activityLine(act(Activity.Activity_KaifuXiantongUp), {
  ids: () => XiantongUpCfg.ins().getXiantongUpIds(),
  have: xiantongLv,
  // Measured against the sum: levels 4 and 1 reach a target of 5.
  need: (id) => XiantongUpCfg.ins().getXiantongLevel(id),
  reward: (id) => XiantongUpCfg.ins().getXiantongReward(id),
  text: (id) => XiantongUpCfg.ins().getXiantongDescStr(id),
  weights,
});
export const xiantongRecharge: GoalLine = activityLine(act(Activity.Activity_KaifuXiantongRecharge), {
  ids: () => XiantongRechargeCfg.ins().getAllIdsByPlan(),
  have: () => KaifuActivityMgr.ins().getXiantongRechargeRmb(),
  need: (id) => XiantongRechargeCfg.ins().getMoney(id),
  reward: (id) => XiantongRechargeCfg.ins().getReward(id),
  text: (id) => yuanText(XiantongRechargeCfg.ins().getMoney(id)),
  weights,
});
export const xianjunTasks: GoalLine = {
  ids: () => XianjunCfg.ins().getAllIds(),
  // The status is an index into xianjunStates. The `!` promises an entry for each status, so a new
  // status needs one there as well.
  state: (id) => xianjunStates[XianjunMgr.ins().getStatus(id)]!,
  reward: (id) => XianjunCfg.ins().getReward(id),
  text: (id) => taskText(XianjunCfg.ins(), id, XianjunMgr.ins().getParam(id)),
  // Without activityLine the claim has to be sent here, through the activity itself.
  claim: (id) => act(Activity.Activity_KaifuXianJun).claim(id),
  weights: { taken: 1000, ready: -1000 },
  below: (id) => goToTask(XianjunCfg.ins(), id),
};
