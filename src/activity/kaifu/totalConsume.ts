/*
 * Describes total spending as a goal line: the config supplies ids, goals and rewards, and the
 * activity manager supplies the amount spent so far. The values are functions, so each call reads
 * the current state.
 */
import { SN } from '../../boot/SN';
import type { GoalLine } from '../../common/claim/GoalLine';
import { Activity_KaifuTotalConsume } from '../../ids/activities';
import { act } from '../base/act';
import { activityLine } from '../base/activityLine';
import { KaifuActivityMgr } from '../base/KaifuActivityMgr';
import { TotalConsumeCfg } from './TotalConsumeCfg';

/** Rewards for all gold that is spent while the activity runs. */
export const totalConsume: GoalLine = activityLine(act(Activity_KaifuTotalConsume), {
  ids: () => TotalConsumeCfg.ins().getAllIds(),
  have: () => KaifuActivityMgr.ins().getTotalConsume(),
  need: (id) => TotalConsumeCfg.ins().getGold(id),
  reward: (id) => TotalConsumeCfg.ins().getReward(id),
  // A row without an amount shows 0 here, though need still passes on undefined.
  text: (id) => SN.GS('total_cost') + (TotalConsumeCfg.ins().getGold(id) ?? 0) + SN.GS('gold'),
  weights: { taken: 100000 },
});
