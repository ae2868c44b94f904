/*
 * Defines two badges for the lucky purchase, one for buying rewards and one for recharge rewards.
 * Both belong to the same function and activity and differ only in goal line and event.
 */
import { buyRewards, rechargeRewards } from '../../activity/misc/luckyPurchase/purchaseLines';
import { type Rule, rule } from '../../app/dot/rule';
import { anyReady, type GoalLine } from '../../common/claim/GoalLine';
import { Activity_KaifuLuckyPurchaseNew } from '../../ids/activities';
import { Badge } from '../../ids/badges';
import { DotEvent_LPNBuyInfo, DotEvent_LPNRechargeInfo } from '../../ids/dotEvents';
import { Func_LuckyPurchaseNew } from '../../ids/functions';

/**
 * The event must be the one that reports progress of the given line, since it is the only trigger.
 */
const waits = (line: GoalLine, event: number): Rule => ({
  func: Func_LuckyPurchaseNew,
  act: [Activity_KaifuLuckyPurchaseNew, 'kaifu'],
  events: [event],
  test: () => anyReady(line),
});
export const Dot_LPN_BuyReward_canGetAward = rule((): Rule => waits(buyRewards, DotEvent_LPNBuyInfo), Badge.LuckyPurchaseDraw);
/**
 * Has its own badge number, so a recharge reward can show without a buying reward.
 */
export const Dot_LPN_RechargeReward_canGetAward = rule((): Rule => waits(rechargeRewards, DotEvent_LPNRechargeInfo), Badge.LuckyPurchaseRechargeDraw);
