import * as Activity from '../../../ids/activities';
import { Badge } from '../../../ids/badges';
import { Panel_XiantongRankUI } from '../../../ids/panels';
import type { RankFamily } from '../rank/RankFamily';

/** The activities around the xiantong, the children that accompany the player. */
export const XiantongConfig = {
  hub: Panel_XiantongRankUI,
  title: 'xiantong_rank_title',
  actIds: [
    Activity.Activity_KaifuXiantongUp,
    Activity.Activity_KaifuXiantongRank,
    Activity.Activity_KaifuXiantongShop,
    Activity.Activity_KaifuXiantongRecharge,
    Activity.Activity_KaifuXianJun,
  ],
  tabs: [190, 191, 192, 193, 198],
  dots: {
    [Activity.Activity_KaifuXiantongUp]: Badge.KaifuXiantongUp,
    [Activity.Activity_KaifuXiantongRank]: Badge.KaifuXiantongRank,
    [Activity.Activity_KaifuXiantongShop]: Badge.KaifuXiantongShop,
    [Activity.Activity_KaifuXiantongRecharge]: Badge.KaifuXiantongRecharge,
    [Activity.Activity_KaifuXianJun]: Badge.KaifuXianjunDraw,
  },
} satisfies RankFamily;
