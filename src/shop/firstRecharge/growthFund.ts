import { KaifuActivityMgr } from '../../activity/base/KaifuActivityMgr';
import { type ClaimState, goal } from '../../common/claim/GoalLine';
import type { RewardList } from '../../common/item/records';
import { Activity_KaifuGrowthFund } from '../../ids/activities';
import { type NetMsg_ACTIVITY_ActivityGet, NetMsg_KAIFUACTIVITY_KaifuActivityGet } from '../../ids/netMessages';
import { RoleMgr } from '../../role/RoleMgr';
import { GrowthFundCfg } from './GrowthFundCfg';

/** Bought once, it pays gold at certain levels of the role. */
export interface GrowthFund {
  activityId: number;
  /** Asks for the gold of a level. */
  claim: typeof NetMsg_KAIFUACTIVITY_KaifuActivityGet | typeof NetMsg_ACTIVITY_ActivityGet;
  ids(): readonly number[];
  level(id: number): number | undefined;
  /** What a level brings: gold first, then bound gold. */
  reward(id: number): RewardList;
  isBought(): boolean;
  isTaken(id: number): boolean;
}
/** The fund of the server's opening. */
export const openingFund: GrowthFund = {
  activityId: Activity_KaifuGrowthFund,
  claim: NetMsg_KAIFUACTIVITY_KaifuActivityGet,
  ids: () => GrowthFundCfg.ins().getAllIds(),
  level: (id) => GrowthFundCfg.ins().getLv(id),
  reward: (id) => GrowthFundCfg.ins().getReward(id),
  isBought: () => KaifuActivityMgr.ins().getIsInvested(),
  isTaken: (id) => KaifuActivityMgr.ins().isInGrowthFundGift(id),
};

/** Whether a fund would pay at a level if it were bought. */
export const fundState = (fund: GrowthFund, id: number): ClaimState => goal(RoleMgr.ins().getLv(), fund.level(id), fund.isTaken(id));
export const isFundReady = (fund: GrowthFund, id: number): boolean => fund.isBought() && fundState(fund, id) === 'ready';
/** The fund has something to pay, which lights its badge. */
export const isFundDue = (fund: GrowthFund): boolean => fund.ids().some((id) => isFundReady(fund, id));
/** The fund is bought and has not paid everything; that goes on after its activity has ended. */
export const stillPays = (fund: GrowthFund): boolean => fund.isBought() && !fund.ids().every(fund.isTaken);
