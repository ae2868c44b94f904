import * as Activity from '../../../ids/activities';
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
    [Activity.Activity_KaifuMinggeUp]: 691,
    [Activity.Activity_KaifuMinggeRank]: 692,
    [Activity.Activity_KaifuMinggeShop]: 693,
    [Activity.Activity_KaifuMinggeRecharge]: 694,
    [Activity.Activity_KaifuMinggeSevenStar]: 699,
    [Activity.Activity_KaifuGuaGuaLe]: 701,
    [Activity.Activity_BgGuaGuaLe]: 701,
  },
} satisfies RankFamily;
