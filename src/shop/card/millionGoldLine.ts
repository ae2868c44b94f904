/*
 * Describes the log-in rewards as a line of goals that a page can draw without knowing their
 * source. Goals and rewards come from the configuration, progress from the manager.
 */
import { act } from '../../activity/base/act';
import { SN } from '../../boot/SN';
import { goal, type GoalLine } from '../../common/claim/GoalLine';
import { Activity_FuliMillionGold } from '../../ids/activities';
import { TAKEN_LAST } from '../fuli/goalLines';
import { FuliMillionGoldCfg } from './FuliMillionGoldCfg';
import { FuliMillionGoldMgr } from './FuliMillionGoldMgr';

const cfg = (): FuliMillionGoldCfg => FuliMillionGoldCfg.ins();
const mgr = (): FuliMillionGoldMgr => FuliMillionGoldMgr.ins();

/** Rewards for days with a log-in. */
export const millionGoldLine: GoalLine = {
  ids: () => cfg().getAllIds(),
  // Compares days logged in with days needed, and takes into account whether the gift was already
  // taken.
  state: (id) => goal(mgr().getLoginDay(), cfg().getDrawDay(id), mgr().isInGift(id)),
  reward: (id) => cfg().getReward(id),
  text: (id) => SN.GS('fuli_million_gold_desc').replace('DAY', String(cfg().getDrawDay(id))),
  claim: (id) => act(Activity_FuliMillionGold).claim(id),
  weights: TAKEN_LAST,
};
