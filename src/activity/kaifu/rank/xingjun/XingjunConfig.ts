import * as Activity from '../../../../ids/activities';
import { Badge } from '../../../../ids/badges';
import { Panel_XingjunRankUI } from '../../../../ids/panels';
import type { RankFamily } from '../RankFamily';

/** The activities around the xingjun. */
export const XingjunConfig: RankFamily = {
  hub: Panel_XingjunRankUI,
  title: 'xingjun_rank_title',
  actIds: [
    Activity.Activity_KaifuXingjunLimit,
    Activity.Activity_KaifuXingjunRank,
    Activity.Activity_KaifuXingjunShop,
    Activity.Activity_KaifuXingjunRecharge,
    Activity.Activity_KaifuXingjunUp,
  ],
  dots: {
    [Activity.Activity_KaifuXingjunUp]: Badge.XingjunUp,
    [Activity.Activity_KaifuXingjunRank]: Badge.XingjunRankPage,
    [Activity.Activity_KaifuXingjunShop]: Badge.XingjunShop,
    [Activity.Activity_KaifuXingjunRecharge]: Badge.XingjunRecharge,
    [Activity.Activity_KaifuXingjunLimit]: Badge.XingjunLimit,
  },
};
