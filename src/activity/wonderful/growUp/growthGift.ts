/*
 * Joins the table's rows with the player's purchase state into one claim line for a plan. The
 * callbacks ask both singletons each time they run, so the line keeps no state of its own.
 */
import { SN } from '../../../boot/SN';
import type { GoalLine } from '../../../common/claim/GoalLine';
import { Activity_KaifuGrowUpGift } from '../../../ids/activities';
import { act } from '../../base/act';
import { activityLine } from '../../base/activityLine';
import { GrowUpGiftCfg } from './GrowUpGiftCfg';
import { GrowUpGiftMgr } from './GrowUpGiftMgr';

/** What a growth gift brings, day by day; nothing before it is bought. */
export const growthGift = (plan: number): GoalLine =>
  activityLine(act(Activity_KaifuGrowUpGift), {
    ids: () => GrowUpGiftCfg.ins().getAllIds(plan),
    // -1 stands for a gift that is not bought, which keeps it below a need of day 0 or later.
    have: () => (GrowUpGiftMgr.ins().isBuyGift(plan) ? GrowUpGiftMgr.ins().getToday(plan) : -1),
    need: (id) => GrowUpGiftCfg.ins().getGainDay(id),
    taken: (id) => GrowUpGiftMgr.ins().isBuyGift(plan) && GrowUpGiftMgr.ins().getGainGiftArr(plan).includes(id),
    reward: (id) => GrowUpGiftCfg.ins().getReward(id),
    text: (id) => SN.GS('di') + (GrowUpGiftCfg.ins().getGainDay(id) ?? 0) + SN.GS('day'),
    weights: { taken: 1000 },
  });
