import type { AnyPanel } from '../../../app/PanelUILayer';
import * as Activity from '../../../ids/activities';
import { Panel_AnimalsAwakeUI } from '../../../ids/panels';
import type { ActivityTab, TabData } from '../../base/activityTabs';

const Tab_AnimalsAwake = 593;
const Tab_HuaKunRecharge = 594;
export const Tab_AnimalsShop = 595;
const Tab_HuaKunTarget = 596;

type Page = (data: TabData) => AnyPanel;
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
  tab(Tab_AnimalsAwake, Activity.Activity_KaifuAnimalsAwake, 1396, awakening),
  tab(Tab_HuaKunRecharge, Activity.Activity_KaifuHuaKunRecharge, 1401, ladder, 1402),
  tab(Tab_AnimalsShop, Activity.Activity_KaifuAnimalsShop, 1404, shop, 1405),
  tab(Tab_HuaKunTarget, Activity.Activity_KaifuHuaKunTarget, 1406, ladder),
];
