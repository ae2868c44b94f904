import * as Activity from '../../../../ids/activities';
import { Badge } from '../../../../ids/badges';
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
    [Activity.Activity_KaifuFlyUp]: Badge.FlyUp,
    [Activity.Activity_KaifuFlyShop]: Badge.FlyShop,
    [Activity.Activity_KaifuFlyRecharge]: Badge.FlyRecharge,
    [Activity.Activity_KaifuFlyLimit]: Badge.FlyLimit,
  },
};
