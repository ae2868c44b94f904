import * as Activity from '../../../ids/activities';
import { Badge } from '../../../ids/badges';
import { Panel_MinggeRankUI } from '../../../ids/panels';
import type { RankFamily } from '../rank/RankFamily';

/** The scratch cards stand among them, though they have nothing to do with mingge. */
export const MinggeRankActivityList: readonly number[] = [
  Activity.Activity_KaifuMinggeUp,
  Activity.Activity_KaifuMinggeRank,
  Activity.Activity_KaifuMinggeShop,
  Activity.Activity_KaifuMinggeRecharge,
  Activity.Activity_KaifuMinggeSevenStar,
  Activity.Activity_KaifuGuaGuaLe,
  Activity.Activity_BgGuaGuaLe,
];

/** The activities around mingge, the player's fate stones. */
export const MinggeConfig = {
  hub: Panel_MinggeRankUI,
  title: 'mingge_rank_title',
  actIds: MinggeRankActivityList,
  tabs: [194, 195, 196, 197, 199, 202, 202],
  dots: {
    [Activity.Activity_KaifuMinggeUp]: Badge.KaifuMinggeUp,
    [Activity.Activity_KaifuMinggeRank]: Badge.KaifuMinggeRank,
    [Activity.Activity_KaifuMinggeShop]: Badge.KaifuMinggeShop,
    [Activity.Activity_KaifuMinggeRecharge]: Badge.KaifuMinggeRecharge,
    [Activity.Activity_KaifuMinggeSevenStar]: Badge.MinggeSevenStar,
    [Activity.Activity_KaifuGuaGuaLe]: Badge.GuaGuaLe,
    [Activity.Activity_BgGuaGuaLe]: Badge.GuaGuaLe,
  },
} satisfies RankFamily;
