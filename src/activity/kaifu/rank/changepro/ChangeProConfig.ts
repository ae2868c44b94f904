import * as Activity from '../../../../ids/activities';
import { Badge } from '../../../../ids/badges';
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
    [Activity.Activity_KaifuChangeProUp]: Badge.ChangeProUp,
    [Activity.Activity_KaifuChangeProRank]: Badge.ChangeProRankPage,
    [Activity.Activity_KaifuChangeProShop]: Badge.ChangeProShop,
    [Activity.Activity_KaifuChangeProRecharge]: Badge.ChangeProRecharge,
    [Activity.Activity_KaifuChangeProLimit]: Badge.ChangeProLimit,
    [Activity.Activity_KaifuJindiHunt]: Badge.JindiHuntDraw,
  },
};
