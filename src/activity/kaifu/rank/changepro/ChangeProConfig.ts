import * as Activity from '../../../../ids/activities';
import { Panel_ChangeProRankUI } from '../../../../ids/panels';
import type { RankFamily } from '../RankFamily';

/** The activities around the change of profession. */
export const ChangeProConfig: RankFamily = {
  hub: Panel_ChangeProRankUI,
  title: 'changepro_rank_title',
  actIds: [
    Activity.Activity_KaifuChangeProLimit,
    Activity.Activity_KaifuChangeProRank,
    Activity.Activity_KaifuChangeProShop,
    Activity.Activity_KaifuChangeProRecharge,
    Activity.Activity_KaifuChangeProUp,
    Activity.Activity_KaifuJindiHunt,
    Activity.Activity_KaifuXunbaoHunt,
    Activity.Activity_KaifuFaxiangRank,
  ],
  dots: {
    [Activity.Activity_KaifuChangeProUp]: 748,
    [Activity.Activity_KaifuChangeProRank]: 749,
    [Activity.Activity_KaifuChangeProShop]: 750,
    [Activity.Activity_KaifuChangeProRecharge]: 751,
    [Activity.Activity_KaifuChangeProLimit]: 752,
    [Activity.Activity_KaifuJindiHunt]: 758,
  },
};
