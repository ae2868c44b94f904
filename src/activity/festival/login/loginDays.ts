/*
 * Describes the festival login goals for the claim page: the days logged in so far are set against
 * the day that a config row asks for, and the row also gives the reward and the text.
 */
import type { GoalLine } from '../../../common/claim/GoalLine';
import { Activity_FestivalLogin } from '../../../ids/activities';
import { act } from '../../base/act';
import { activityLine } from '../../base/activityLine';
import { ActivityMgr } from '../../base/ActivityMgr';
import { FestivalLoginCfg } from './FestivalLoginCfg';

/**
 * A function and not a constant, so the table object is fetched only when a callback runs.
 */
const cfg = (): FestivalLoginCfg => FestivalLoginCfg.ins();

/** Rewards for the days on which the player has logged in during a festival. */
export const loginDays: GoalLine = activityLine(act(Activity_FestivalLogin), {
  ids: () => cfg().getAllIds(),
  have: () => ActivityMgr.ins().getFestivalDay(),
  need: (id) => cfg().getLoginDay(id),
  reward: (id) => cfg().getReward(id),
  text: (id) => cfg().getDesc(id),
  weights: { taken: 100000 },
});
