import * as Activity from '../../../../ids/activities';
import { Badge } from '../../../../ids/badges';
import { Panel_ShenqiRankUI } from '../../../../ids/panels';
import { Tab_ShenqiRank, Tab_ShenqiRecharge, Tab_ShenqiShop, Tab_ShenqiUp } from '../../kaifuTabs';
import type { RankFamily } from '../RankFamily';

/** The activities around the divine artifacts. */
export const ShenqiConfig = {
  hub: Panel_ShenqiRankUI,
  title: 'shenqi_rank_title',
  actIds: [
    Activity.Activity_KaifuShenqiUp,
    Activity.Activity_KaifuShenqiRank,
    Activity.Activity_KaifuShenqiShop,
    Activity.Activity_KaifuShenqiRecharge,
  ],
  tabs: [Tab_ShenqiUp, Tab_ShenqiRank, Tab_ShenqiShop, Tab_ShenqiRecharge],
  dots: {
    [Activity.Activity_KaifuShenqiUp]: Badge.ShenqiUp,
    [Activity.Activity_KaifuShenqiRank]: Badge.ShenqiRank,
    [Activity.Activity_KaifuShenqiShop]: Badge.ShenqiRankShop,
    [Activity.Activity_KaifuShenqiRecharge]: Badge.ShenqiRecharge,
  },
} satisfies RankFamily;
