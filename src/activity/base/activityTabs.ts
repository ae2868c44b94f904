import { DotUtil } from '../../app/dot/DotUtil';
import type { AnyPanel } from '../../app/PanelUILayer';
import { single } from '../../platform/single';
import { isActivityHidden } from '../../shop/paid';
import { ActivityListCfg } from './ActivityListCfg';
import { planOf } from './ActivityTimes';

/** What the page of an activity's tab gets when it is made. */
export interface TabData {
  activityId: number;
  /** Handed on by whoever opened the hub. */
  param1?: number;
}
type DotType = number | (() => number);
/** A page of one of the hubs that gather activities. */
export interface ActivityTab {
  /** The number of the panel that shows the tab. */
  hub: number;
  /** The number of the tab in its hub; other hubs may use the same for something else. */
  tab: number;
  /** Activities that it shows, one at a time. */
  acts: readonly number[];
  page: (data: TabData) => AnyPanel;
  /** The badge of its icon, where it is not that of the activity. */
  dot?: DotType;
  /** A badge that only asks for a visit: the first one puts it out for good. */
  visitDot?: DotType;
  /** The page hears of each visit (`onSubTabIn`), not of the first alone. */
  tellAgain?: true;
}
/** A page with the activity that runs. */
export interface OpenTab extends ActivityTab {
  activityId: number;
  /** Changes when the server starts another plan of the activity. */
  run: string;
  dot: number;
  /** The badge that a first visit puts out; 0 for none. */
  visitDot: number;
}

/** Features bring them in their `activityTabs`. */
export const activityTabs = single((): ActivityTab[] => []);

export const tabOf = (hub: number, activityId: number): ActivityTab | undefined =>
  activityTabs().find((tab) => tab.hub === hub && tab.acts.includes(activityId));
export const tabByNumber = (hub: number, number: number): ActivityTab | undefined =>
  activityTabs().find(({ hub: at, tab }) => at === hub && tab === number);

const numberOf = (dot: DotType): number => (typeof dot === 'function' ? dot() : dot);
/** A page with the activity that it is to show now. */
export const withDots = (tab: ActivityTab, activityId: number): OpenTab => ({
  ...tab,
  activityId,
  run: `${activityId}/${planOf(activityId)}`,
  dot: numberOf(tab.dot ?? DotUtil.genActivityDotType(activityId)),
  visitDot: numberOf(tab.visitDot ?? 0),
});

/** The pages for these running activities, by the order of the activity list and then by their numbers. */
export function openTabs(hub: number, activityIds: readonly number[]): OpenTab[] {
  const open = activityIds.flatMap((activityId) => {
    const tab = isActivityHidden(activityId) ? undefined : tabOf(hub, activityId); // in some hubs one activity runs for all pages
    return tab ? [withDots(tab, activityId)] : [];
  });
  const order = (tab: OpenTab): number => ActivityListCfg.ins().getActivityOrder(tab.activityId);
  return open.sort((a, b) => order(a) - order(b) || a.tab - b.tab);
}
