import * as Activity from '../../../../ids/activities';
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
    [Activity.Activity_KaifuTianxianUp]: 848,
    [Activity.Activity_KaifuTianxianShop]: 849,
    [Activity.Activity_KaifuTianxianRecharge]: 850,
    [Activity.Activity_KaifuTianxianLimit]: 851,
  },
};
