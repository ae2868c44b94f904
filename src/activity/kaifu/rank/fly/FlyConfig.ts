import * as Activity from '../../../../ids/activities';
import { Panel_FlyRankUI } from '../../../../ids/panels';
import type { RankFamily } from '../RankFamily';

/** The activities around the ascension. */
export const FlyConfig: RankFamily = {
  hub: Panel_FlyRankUI,
  title: 'fly_rank_title',
  actIds: [
    Activity.Activity_KaifuFlyLimit,
    Activity.Activity_KaifuFlyRank,
    Activity.Activity_KaifuFlyShop,
    Activity.Activity_KaifuFlyRecharge,
    Activity.Activity_KaifuFlyUp,
  ],
  dots: {
    [Activity.Activity_KaifuFlyUp]: 820,
    [Activity.Activity_KaifuFlyShop]: 822,
    [Activity.Activity_KaifuFlyRecharge]: 823,
    [Activity.Activity_KaifuFlyLimit]: 824,
  },
};
