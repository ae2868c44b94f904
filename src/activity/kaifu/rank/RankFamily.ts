import type { AnyPanel } from '../../../app/PanelUILayer';
import { type ActivityTab, type TabData, tabByNumber } from '../../base/activityTabs';
import { KaifuActivityMgr } from '../../base/KaifuActivityMgr';

/** Activities that push one growth system while the server is new: targets, a race, a shop and rewards for recharging, each a tab of one panel. */
export interface RankFamily {
  /** The number of the family's panel. */
  hub: number;
  /** The key of the family's name. */
  title: string;
  /** The family's activities, in the order of `tabs`. */
  actIds: readonly number[];
  /** The badge of a tab by its activity; without one it has none. */
  dots: Readonly<Record<number, number>>;
  /** The numbers of the tabs, where they are others than in most families. */
  tabs?: readonly number[];
}

export const Tab_RankLimit = 203;
export const Tab_RankUp = 204;
export const Tab_RankRace = 205;
export const Tab_RankShop = 206;
export const Tab_RankRecharge = 207;
export const Tab_JindiHunt = 210;
export const Tab_XunbaoHunt = 211;
export const Tab_FaxiangRank = 212;
const TABS = [Tab_RankLimit, Tab_RankRace, Tab_RankShop, Tab_RankRecharge, Tab_RankUp, Tab_JindiHunt, Tab_XunbaoHunt, Tab_FaxiangRank];

/** The tab of an activity; 0 for one of another family. */
export const tabTypeOf = ({ actIds, tabs = TABS }: RankFamily, activityId: number): number => tabs[actIds.indexOf(activityId)] ?? 0;
export const pageOf = ({ hub }: RankFamily, tabType: number): ((data: TabData) => AnyPanel) | undefined => tabByNumber(hub, tabType)?.page;
export const dotOf = ({ dots }: RankFamily, activityId: number): number => dots[activityId] ?? 0;
export const dotOfTab = (family: RankFamily, tabType: number): number => dotOf(family, family.actIds[(family.tabs ?? TABS).indexOf(tabType)] ?? 0);
/** Whether the badge is that of one of its tabs. */
export const isDotOf = (family: RankFamily, dotType: number): boolean => dotType > 0 && family.actIds.some((id) => dotOf(family, id) === dotType);
/** The running activities; of two that share a tab, the first. */
export const runningIn = (family: RankFamily): number[] => {
  const running = family.actIds.filter((id) => KaifuActivityMgr.ins().isActivityOpen(id));
  return running.filter((id, i) => running.findIndex((other) => tabTypeOf(family, other) === tabTypeOf(family, id)) === i);
};
export const isRunning = (family: RankFamily): boolean => runningIn(family).length > 0;

/** For a feature's `activityTabs`: the page of one activity. */
export const familyTab = (family: RankFamily, activityId: number, page: ActivityTab['page'], more: Partial<ActivityTab> = {}): ActivityTab => ({
  hub: family.hub,
  tab: tabTypeOf(family, activityId),
  acts: [activityId],
  dot: dotOf(family, activityId),
  page,
  ...more,
});
/** For a feature's `activityTabs`: the pages in the order of the activities. Those of the last ones may come from other features. */
export const familyTabs = (family: RankFamily, pages: readonly (new (activityId: number) => AnyPanel)[]): ActivityTab[] =>
  pages.map((Page, i) => familyTab(family, family.actIds[i]!, () => new Page(family.actIds[i]!)));
