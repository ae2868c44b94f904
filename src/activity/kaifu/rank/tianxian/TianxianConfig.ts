import * as Activity from '../../../../ids/activities';
import { Badge } from '../../../../ids/badges';
import { Panel_TianxianRankUI } from '../../../../ids/panels';
import type { RankFamily } from '../RankFamily';

/** The activities around the tianxian. */
export const TianxianConfig: RankFamily = {
  hub: Panel_TianxianRankUI,
  title: 'tianxian_rank_title',
  actIds: [
    Activity.Activity_KaifuTianxianLimit,
    Activity.Activity_KaifuTianxianRank,
    Activity.Activity_KaifuTianxianShop,
    Activity.Activity_KaifuTianxianRecharge,
    Activity.Activity_KaifuTianxianUp,
  ],
  dots: {
    [Activity.Activity_KaifuTianxianUp]: Badge.TianxianUpDraw,
    [Activity.Activity_KaifuTianxianShop]: Badge.TianxianShopBuy,
    [Activity.Activity_KaifuTianxianRecharge]: Badge.TianxianRechargeDraw,
    [Activity.Activity_KaifuTianxianLimit]: Badge.TianxianLimitDraw,
  },
};
