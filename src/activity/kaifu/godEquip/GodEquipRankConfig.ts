/*
 * Ties seven activities to the tabs of one hub panel, together with the badges that some of them
 * light. The two lists are read side by side: the activity at a place in actIds belongs to the tab
 * at the same place in tabs, so the lottery, third in one, has tab 578, third in the other. An
 * entry added to or moved in one list needs the same change in the other.
 */
import * as Activity from '../../../ids/activities';
import { Badge } from '../../../ids/badges';
import { Panel_GodEquipRankUI } from '../../../ids/panels';
import type { RankFamily } from '../rank/RankFamily';

export const Tab_GodEquipRank = 577;

/** The activities around god equipment. Some of their pages belong to other features. */
export const GodEquipRankConfig = {
  hub: Panel_GodEquipRankUI,
  title: 'godequip_rank_title',
  actIds: [
    Activity.Activity_KaifuGodEquipRank,
    Activity.Activity_KaifuGodEquipDiscount_1111,
    Activity.Activity_KaifuGodEquipLuxuryGift,
    Activity.Activity_KaifuGodEquipShop,
    Activity.Activity_KaifuCDLR_1152,
    Activity.Activity_KaifuCDLR_1154,
    Activity.Activity_KaifuCDLRRecharge,
  ],
  tabs: [Tab_GodEquipRank, 249, 578, 579, 574, 575, 576],
  dots: {
    [Activity.Activity_KaifuGodEquipLuxuryGift]: Badge.GodEquipLuxuryGiftPage,
    [Activity.Activity_KaifuCDLR_1152]: Badge.CDLR,
    [Activity.Activity_KaifuCDLR_1154]: Badge.CDLRDraw,
    [Activity.Activity_KaifuCDLRRecharge]: Badge.CDLRRechargeDraw,
  },
} satisfies RankFamily;
