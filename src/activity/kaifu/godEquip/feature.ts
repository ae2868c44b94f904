import type { Feature } from '../../../app/Feature';
import * as dots from '../../../dot/rules/kaifuGodEquip';
import {
  Activity_KaifuGodEquipDiscount_1111,
  Activity_KaifuGodEquipLuxuryGift,
  Activity_KaifuGodEquipRank,
  Activity_KaifuGodEquipShop,
} from '../../../ids/activities';
import * as Panel from '../../../ids/panels';
import { Shop_GodEquipRank } from '../../../ids/shops';
import { SubWonderfulGodEquipDiscountUI } from '../../wonderful/draw/SubWonderfulGodEquipDiscountUI';
import { familyTab } from '../rank/RankFamily';
import { DetailDescUI } from './DetailDescUI';
import { GodEquipDiscountUI } from './GodEquipDiscountUI';
import { GodEquipFeedBackUI } from './GodEquipFeedBackUI';
import { GodEquipAtListShopItem_IR, RankShopUI, SubGodEquipRankUI } from './godEquipPages';
import { GodEquipRankConfig } from './GodEquipRankConfig';
import { GodEquipRankUI } from './GodEquipRankUI';
import { SubGodEquipLuxuryGiftUI } from './SubGodEquipLuxuryGiftUI';

/** A badge that asks for a first look at the lottery. */
const VISIT_LOTTERY = 1358;

export const kaifuGodEquip = {
  panels: {
    [Panel.Panel_GodEquipRankUI]: GodEquipRankUI,
    [Panel.Panel_DetailDescUI]: DetailDescUI,
    [Panel.Panel_GodEquipDiscountUI]: GodEquipDiscountUI,
    [Panel.Panel_GodEquipFeedBackUI]: GodEquipFeedBackUI,
  },
  smallPanels: [Panel.Panel_DetailDescUI, Panel.Panel_GodEquipDiscountUI],
  dots,
  shops: { [Shop_GodEquipRank]: { activity: Activity_KaifuGodEquipShop, row: () => GodEquipAtListShopItem_IR } },
  activityTabs: [
    familyTab(GodEquipRankConfig, Activity_KaifuGodEquipRank, () => new SubGodEquipRankUI()),
    familyTab(GodEquipRankConfig, Activity_KaifuGodEquipLuxuryGift, (data) => new SubGodEquipLuxuryGiftUI(data), { visitDot: VISIT_LOTTERY }),
    familyTab(GodEquipRankConfig, Activity_KaifuGodEquipShop, (data) => new RankShopUI(data)),
    familyTab(GodEquipRankConfig, Activity_KaifuGodEquipDiscount_1111, (data) => new SubWonderfulGodEquipDiscountUI(data)),
  ],
} satisfies Feature;
