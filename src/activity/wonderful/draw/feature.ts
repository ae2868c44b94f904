/*
 * Registers the draw pages with the app: a panel, a cell class, the activity tabs and the dot
 * rules. A tab entry ties an activity or a festival tab to a factory that builds the page from the
 * tab data. Pages that appear in both places share one factory, and the data tells them which
 * activity they stand for.
 */
import type { Feature } from '../../../app/Feature';
import * as dots from '../../../dot/rules/wonderfulDraw';
import * as Activity from '../../../ids/activities';
import { Panel_LuckyShiLianChouUI } from '../../../ids/panels';
import type { ActivityTab } from '../../base/activityTabs';
import { festivalTab, Tab_GodEquipDiscount, Tab_LuckyCard, Tab_RechargeLuxuryGift, Tab_UpCrit } from '../../festival/festivalTabs';
import { wonderfulTab } from '../wonderfulTabs';
import { DieCell } from './DieCell';
import { LuckyShiLianChouUI } from './LuckyShiLianChouUI';
import { SubConsumeTreasureUI } from './SubConsumeTreasureUI';
import { SubLuckyCardUI } from './SubLuckyCardUI';
import { SubLuckyDiceUI } from './SubLuckyDiceUI';
import { SubLuckyGiftUI } from './SubLuckyGiftUI';
import { SubRechargeLuxuryGiftUI } from './SubRechargeLuxuryGiftUI';
import { SubUpCritUI } from './SubUpCritUI';
import { SubWonderfulGodEquipDiscountUI } from './SubWonderfulGodEquipDiscountUI';
import { SubWonderfulLuckyDialUI, SubWukongUI } from './SubWonderfulLuckyDialUI';

/**
 * Named because it is used twice below; a change here reaches the wonderful and the festival tab.
 */
const upCrit: ActivityTab['page'] = (data) => new SubUpCritUI(data);
/**
 * Without an activityId in its data this page falls back on the wonderful activity, so the
 * festival tab depends on the data naming its own.
 */
const discount: ActivityTab['page'] = (data) => new SubWonderfulGodEquipDiscountUI(data);
const luckyCard: ActivityTab['page'] = (data) => new SubLuckyCardUI(data);
const luxuryGift: ActivityTab['page'] = (data) => new SubRechargeLuxuryGiftUI(data);

/**
 * satisfies checks the shape against Feature but keeps the exact types of the entries. The panel
 * stands twice, once with its class and once in smallPanels, so a new id has to go into both.
 */
export const wonderfulDraw = {
  panels: { [Panel_LuckyShiLianChouUI]: LuckyShiLianChouUI },
  smallPanels: [Panel_LuckyShiLianChouUI],
  cells: { DieCell },
  activityTabs: [
    wonderfulTab(Activity.Activity_WonderfulConsumeTreasure, (data) => new SubConsumeTreasureUI(data)),
    wonderfulTab(Activity.Activity_WonderfulTreasure, (data) => new SubWukongUI(data)),
    wonderfulTab(Activity.Activity_WonderfulLuckyDial, (data) => new SubWonderfulLuckyDialUI(data)),
    wonderfulTab(Activity.Activity_WonderfulUpCrit, upCrit),
    wonderfulTab(Activity.Activity_WonderfulLuckyCard, luckyCard),
    wonderfulTab(Activity.Activity_WonderfulGodEquipDiscount, discount),
    wonderfulTab(Activity.Activity_WonderfulLuckyDice, (data) => new SubLuckyDiceUI(data)),
    wonderfulTab(Activity.Activity_WonderfulLuckyGift, (data) => new SubLuckyGiftUI(data)),
    wonderfulTab(Activity.Activity_WonderfulRechargeLuxuryGift, luxuryGift),
    festivalTab(Tab_UpCrit, upCrit),
    festivalTab(Tab_LuckyCard, luckyCard),
    festivalTab(Tab_GodEquipDiscount, discount),
    festivalTab(Tab_RechargeLuxuryGift, luxuryGift),
  ],
  dots,
} satisfies Feature;
