/*
 * Describes the three goal lists of mingge, targets, recharge and daily tasks, as data for the
 * claim rows. Each line pairs a table, which gives ids, need, reward and text, with a manager that
 * knows how far the player is. All callbacks fetch their singletons when called, so nothing is
 * read while the module loads.
 */
import type { GoalLine } from '../../../common/claim/GoalLine';
import * as Activity from '../../../ids/activities';
import { act } from '../../base/act';
import { activityLine } from '../../base/activityLine';
import { KaifuActivityMgr } from '../../base/KaifuActivityMgr';
import { yuanText } from '../rank/familyLines';
import { MinggeSevenStarMgr } from './MinggeSevenStarMgr';
import { MinggeRechargeCfg, MinggeSevenStarCfg, MinggeUpCfg } from './minggeTables';
import { goToTask, taskText } from './taskRows';

/** The server lists what is reached. */
export const minggeUp: GoalLine = activityLine(act(Activity.Activity_KaifuMinggeUp), {
  ids: () => MinggeUpCfg.ins().getMinggeUpIds(),
  // The yes or no of the server becomes 1 or 0 against the fixed need of 1, so a listed target
  // reads 1 of 1 and any other 0 of 1.
  have: (id) => Number(KaifuActivityMgr.ins().isInMinggeUpGift(id)),
  need: () => 1,
  reward: (id) => MinggeUpCfg.ins().getMinggeReward(id),
  text: (id) => MinggeUpCfg.ins().getMinggeDescStr(id),
  weights: { taken: 1000, ready: -2000 },
});
export const minggeRecharge: GoalLine = activityLine(act(Activity.Activity_KaifuMinggeRecharge), {
  ids: () => MinggeRechargeCfg.ins().getAllIdsByPlan(),
  have: () => KaifuActivityMgr.ins().getMinggeRechargeRmb(),
  need: (id) => MinggeRechargeCfg.ins().getMoney(id),
  reward: (id) => MinggeRechargeCfg.ins().getReward(id),
  text: (id) => yuanText(MinggeRechargeCfg.ins().getMoney(id)),
  weights: { taken: 100_000 },
});
export const minggeSevenStar: GoalLine = activityLine(act(Activity.Activity_KaifuMinggeSevenStar), {
  ids: () => MinggeSevenStarCfg.ins().getAllIds(),
  have: (id) => MinggeSevenStarMgr.ins().getParam(id),
  need: (id) => MinggeSevenStarCfg.ins().getParam(id),
  // The other two lines pass no `taken`; here the claims are looked up in MinggeSevenStarMgr.
  taken: (id) => MinggeSevenStarMgr.ins().isGotGift(id),
  reward: (id) => MinggeSevenStarCfg.ins().getReward(id),
  // The progress is capped in the text: 7 hunts for a goal of 5 read (5/5).
  text: (id) => taskText(MinggeSevenStarCfg.ins(), id, MinggeSevenStarMgr.ins().getParam(id)),
  weights: { taken: 1000, ready: -1000 },
  below: (id) => goToTask(MinggeSevenStarCfg.ins(), id),
});
