import { Activity_KaifuLPNBuyTimesReward, Activity_KaifuLPNRechargeReward, Activity_KaifuLuckyPurchaseNew } from '../../../ids/activities';
import { Badge } from '../../../ids/badges';
import { Panel_LuckyPurchaseNewUI } from '../../../ids/panels';
import type { RankFamily } from '../../kaifu/rank/RankFamily';

/** The lucky purchase and its rewards: they come and go together. */
export const purchaseFamily = {
  hub: Panel_LuckyPurchaseNewUI,
  title: 'lucky_purchase_new_title',
  actIds: [Activity_KaifuLuckyPurchaseNew, Activity_KaifuLPNRechargeReward, Activity_KaifuLPNBuyTimesReward] as const,
  tabs: [597, 598, 599],
  dots: { [Activity_KaifuLPNRechargeReward]: Badge.LuckyPurchaseRecharge, [Activity_KaifuLPNBuyTimesReward]: Badge.LuckyPurchaseDraw },
} satisfies RankFamily;
