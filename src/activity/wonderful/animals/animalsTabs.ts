/*
 * Builds the four tab entries of one hub panel, each tying a tab number to an activity, a badge
 * and a page factory. The factories come in as arguments, so this module needs no page class
 * itself.
 */
import type { AnyPanel } from '../../../app/PanelUILayer';
import * as Activity from '../../../ids/activities';
import { Badge } from '../../../ids/badges';
import { Panel_AnimalsAwakeUI } from '../../../ids/panels';
import type { ActivityTab, TabData } from '../../base/activityTabs';

const Tab_AnimalsAwake = 593;
const Tab_HuaKunRecharge = 594;
export const Tab_AnimalsShop = 595;
const Tab_HuaKunTarget = 596;

type Page = (data: TabData) => AnyPanel;
/**
 * `visitDot` is spread in only when a non-zero badge is given, so a tab without one lacks the key
 * altogether instead of holding undefined.
 */
const tab = (number: number, activityId: number, dot: number, page: Page, visitDot?: number): ActivityTab => ({
  hub: Panel_AnimalsAwakeUI,
  tab: number,
  acts: [activityId],
  dot,
  page,
  ...(visitDot && { visitDot }),
});
interface Pages {
  awakening: Page;
  ladder: Page;
  shop: Page;
}
export const animalsTabs = ({ awakening, ladder, shop }: Pages): ActivityTab[] => [
  tab(Tab_AnimalsAwake, Activity.Activity_KaifuAnimalsAwake, Badge.AnimalsAwakePage, awakening),
  tab(Tab_HuaKunRecharge, Activity.Activity_KaifuHuaKunRecharge, Badge.HuaKunRecharge, ladder, Badge.HuaKunRechargeVisit),
  tab(Tab_AnimalsShop, Activity.Activity_KaifuAnimalsShop, Badge.AnimalsShop, shop, Badge.AnimalsShopVisit),
  tab(Tab_HuaKunTarget, Activity.Activity_KaifuHuaKunTarget, Badge.HuaKunTarget, ladder),
];
