import { SN } from '../../boot/SN';
import { goal, type GoalLine } from '../../common/claim/GoalLine';
import { Activity_KaifuTotalRecharge } from '../../ids/activities';
import { RechargeMgr } from '../../shop/recharge/RechargeMgr';
import { act } from '../base/act';
import { activityLine } from '../base/activityLine';
import { KaifuActivityMgr } from '../base/KaifuActivityMgr';
import { TotalRechargeCfg } from './TotalRechargeCfg';

/** The plan under which the rewards have a panel of their own, and go on for days. */
export const PLAN_OF_TOWN = 9;

/** Rewards for all that is recharged while the activity runs. */
export const totalRecharge: GoalLine = activityLine(act(Activity_KaifuTotalRecharge), {
  ids: () => TotalRechargeCfg.ins().getAllIds(),
  have: () => KaifuActivityMgr.ins().getMTotalRchgRmb(),
  need: (id) => TotalRechargeCfg.ins().getMoney(id),
  reward: (id) => TotalRechargeCfg.ins().getReward(id),
  text: (id) => (TotalRechargeCfg.ins().getMoney(id) ?? 0) + SN.GS('yuan'),
  weights: { taken: 100000 },
});
/** Rewards for what is recharged today, by which the badge in town goes. */
export const rechargedToday: GoalLine = {
  ...totalRecharge,
  state: (id) => goal(RechargeMgr.ins().getDailyRmb(), TotalRechargeCfg.ins().getMoney(id), KaifuActivityMgr.ins().isInTotalGift(id)),
};
