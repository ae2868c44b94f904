import * as Activity from '../../../../ids/activities';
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
    [Activity.Activity_KaifuXingjunUp]: 798,
    [Activity.Activity_KaifuXingjunRank]: 799,
    [Activity.Activity_KaifuXingjunShop]: 800,
    [Activity.Activity_KaifuXingjunRecharge]: 801,
    [Activity.Activity_KaifuXingjunLimit]: 802,
  },
};
