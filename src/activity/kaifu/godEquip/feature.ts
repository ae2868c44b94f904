/*
 * Registers the god equipment activities with the app: panels, town icons, badge rules, the rows
 * of a shop and the pages of the hub. The hub's icon, tabs and badges are all derived from
 * GodEquipRankConfig, so an activity must be listed there before a tab here can show it. The
 * discount appears twice, as a tab of the hub and as an icon with a panel of its own.
 */
import type { Feature } from '../../../app/Feature';
import { icon } from '../../../hud/town/townIcons';
import * as dots from '../../../dot/rules/kaifuGodEquip';
import * as Act from '../../../ids/activities';
import { Badge } from '../../../ids/badges';
import { Func_GodEquipRank } from '../../../ids/functions';
import * as Panel from '../../../ids/panels';
import { Shop_GodEquipRank } from '../../../ids/shops';
import { SubWonderfulGodEquipDiscountUI } from '../../wonderful/draw/SubWonderfulGodEquipDiscountUI';
import { familyTab } from '../rank/RankFamily';
import { DetailDescUI } from './DetailDescUI';
import { GodEquipDiscountUI } from './GodEquipDiscountUI';
import { GodEquipFeedBackUI } from './GodEquipFeedBackUI';
import { GodEquipRankUtil } from './GodEquipRankUtil';
import { GodEquipAtListShopItem_IR, RankShopUI, SubGodEquipRankUI } from './godEquipPages';
import { GodEquipRankConfig } from './GodEquipRankConfig';
import { GodEquipRankUI } from './GodEquipRankUI';
import { SubGodEquipLuxuryGiftUI } from './SubGodEquipLuxuryGiftUI';

/** A badge that asks for a first look at the lottery. */
const VISIT_LOTTERY = 1358;

/**
 * Pages and rows are given as functions, so a page is only built when its tab needs one. Of the
 * seven activities in the config four get their page here.
 */
export const kaifuGodEquip = {
  panels: {
    [Panel.Panel_GodEquipRankUI]: GodEquipRankUI,
    [Panel.Panel_DetailDescUI]: DetailDescUI,
    [Panel.Panel_GodEquipDiscountUI]: GodEquipDiscountUI,
    [Panel.Panel_GodEquipFeedBackUI]: GodEquipFeedBackUI,
  },
  smallPanels: [Panel.Panel_DetailDescUI, Panel.Panel_GodEquipDiscountUI],
  townIcons: {
    ranks: [
      icon('godEquipRankGrp', GodEquipRankConfig.actIds, Panel.Panel_GodEquipRankUI, {
        func: Func_GodEquipRank,
        // True while the function is still locked or none of the seven activities runs; having one
        // of them running is not enough to show the icon.
        hides: () => !GodEquipRankUtil.checkGodEquipRankOpen(),
        dot: Object.values(GodEquipRankConfig.dots),
        // The latest end among the running activities, so the icon outlasts those that end
        // earlier.
        end: () => GodEquipRankUtil.getGodEquipRankEndTime(),
      }),
      icon('godEquipDiscountGrp', Act.Activity_KaifuGodEquipDiscount_1111, Panel.Panel_GodEquipDiscountUI),
    ],
    draws: [icon('godEquipFeedBackGrp', Act.Activity_KaifuGodEquipFeedBack, Panel.Panel_GodEquipFeedBackUI, { dot: Badge.GodEquipFeedBackDraw })],
  },
  dots,
  shops: { [Shop_GodEquipRank]: { activity: Act.Activity_KaifuGodEquipShop, row: () => GodEquipAtListShopItem_IR } },
  activityTabs: [
    familyTab(GodEquipRankConfig, Act.Activity_KaifuGodEquipRank, () => new SubGodEquipRankUI()),
    familyTab(GodEquipRankConfig, Act.Activity_KaifuGodEquipLuxuryGift, (data) => new SubGodEquipLuxuryGiftUI(data), { visitDot: VISIT_LOTTERY }),
    familyTab(GodEquipRankConfig, Act.Activity_KaifuGodEquipShop, (data) => new RankShopUI(data)),
    familyTab(GodEquipRankConfig, Act.Activity_KaifuGodEquipDiscount_1111, (data) => new SubWonderfulGodEquipDiscountUI(data)),
  ],
} satisfies Feature;
