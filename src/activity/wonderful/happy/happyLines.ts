/*
 * Describes two kinds of reward line for activityLine: one measured by the amount recharged, one
 * by the stage reached in a growth line. The callbacks look up tables and managers when they are
 * called, so the line keeps no progress of its own. The second kind is built for an activity id,
 * which selects both the growth line in ups and the rows in HappyUpCfg.
 */
import type { GoalLine } from '../../../common/claim/GoalLine';
import { Activity_HappyTotalRecharge } from '../../../ids/activities';
import { act } from '../../base/act';
import { activityLine } from '../../base/activityLine';
import { ActivityMgr } from '../../base/ActivityMgr';
import { goToLineOf } from '../../kaifu/growthRoutes';
import { stageOf } from '../../kaifu/targets/upLines';
import { ups } from './happyTabs';
import { HappyTotalRechargeCfg } from './HappyTotalRechargeCfg';
import { HappyUpCfg } from './HappyUpCfg';

/** Rewards for recharging while the activity lasts. */
export const happyRecharge: GoalLine = activityLine(act(Activity_HappyTotalRecharge), {
  ids: () => HappyTotalRechargeCfg.ins().getAllIds(),
  have: () => ActivityMgr.ins().getHappyTotalRechargeRmb(),
  need: (id) => HappyTotalRechargeCfg.ins().getMoney(id),
  reward: (id) => HappyTotalRechargeCfg.ins().getReward(id),
  // A row without an amount is shown as "0" instead of "undefined".
  text: (id) => String(HappyTotalRechargeCfg.ins().getMoney(id) ?? 0),
  weights: { taken: 100_000 },
});

/** The player's stage in the growth line that the activity rewards. */
export const stageIn = (activityId: number): number => stageOf(ups[activityId]?.[1] ?? 0);
/** Rewards for the stages of the activity's growth line. */
export const happyUp = (activityId: number): GoalLine =>
  activityLine(act(activityId), {
    ids: () => HappyUpCfg.ins().getAllIds(activityId),
    have: () => stageIn(activityId),
    need: (id) => HappyUpCfg.ins().getLevel(activityId, id),
    reward: (id) => HappyUpCfg.ins().getReward(activityId, id),
    text: (id) => HappyUpCfg.ins().getDescStr(activityId, id),
    below: () => goToLineOf(activityId),
    weights: { taken: 100_000 },
  });
