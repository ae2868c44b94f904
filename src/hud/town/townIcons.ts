import { ActivityListUtil } from '../../activity/base/ActivityListUtil';
import { ActivityMgr } from '../../activity/base/ActivityMgr';
import { tabOf } from '../../activity/base/activityTabs';
import { timeOf } from '../../activity/base/ActivityTimes';
import { KaifuActivityMgr } from '../../activity/base/KaifuActivityMgr';
import { Panel_CommonGiftUI } from '../../ids/panels';
import { single } from '../../platform/single';

/** An icon of the town's upper rows. */
export interface TownEntry {
  /** Its name on the panel, by which the guide finds it. A skin may bring a group of this name; otherwise the icon is made. */
  part: string;
  /** What runs behind it; of several the first that does. None: it is always there. */
  activities: readonly number[];
  /** The panel and its open data; without one a tap follows the activity's own way. */
  target?: () => Target;
  /** In place of that of its activity. */
  func?: number;
  /** Of several any lights it. */
  dot?: number | readonly number[];
  /** A picture of its own; an icon without an activity has neither picture nor name unless this is given. */
  icon?: string;
  /** Among its kind, from the left; those without one follow, in the order of the features. */
  place?: number;
  hides?: () => boolean;
  /** The player still has something there when its activity has ended. */
  stays?: () => boolean;
  /** The icon stays, but without its countdown. */
  timeless?: () => boolean;
  /** Server time in seconds. */
  end?: () => number;
  format?: (seconds: number) => string;
  /** Under which a tap is remembered, in place of the activity. */
  setting?: number;
  /** A badge that only calls for a visit. */
  visitDot?: () => number;
}
export type Target = readonly [panel: number, data?: object];
export type More = Partial<Omit<TownEntry, 'part' | 'activities'>>;

/** The icons of a feature. They stand in the order of these kinds, unless the functions' table sets another. */
export interface TownIcons {
  hubs?: readonly TownEntry[];
  ranks?: readonly TownEntry[];
  gifts?: readonly TownEntry[];
  recharges?: readonly TownEntry[];
  shops?: readonly TownEntry[];
  draws?: readonly TownEntry[];
}
const LAST = 99;
const kinds = ['hubs', 'ranks', 'gifts', 'recharges', 'shops', 'draws'] as const;

/** Features bring them in their `townIcons`. */
export const iconsOfFeatures = single((): TownIcons[] => []);
export const townIcons = (): TownEntry[] =>
  kinds.flatMap((kind) =>
    iconsOfFeatures()
      .flatMap((icons) => icons[kind] ?? [])
      .sort((a, b) => (a.place ?? LAST) - (b.place ?? LAST)),
  );

/** An icon for a panel: always there, or while one of its activities runs. */
export const icon = (part: string, activity: number | readonly number[], panel?: number, more: More = {}): TownEntry => ({
  part,
  activities: [activity].flat(),
  ...(panel && { target: () => [panel] }),
  ...more,
});
/** All activities from `first` to `last`. */
export const range = (first: number, last: number): number[] => Array.from({ length: last - first + 1 }, (_, i) => first + i);
/** One icon, without a countdown, for all activities from `first` to `last`; some of them have no page in the hub. */
export function hubIcon(part: string, first: number, last: number, panel: number, more: More): TownEntry {
  const ids = range(first, last);
  const hides = (): boolean => !ids.some((id) => timeOf(id) && tabOf(panel, id));
  return icon(part, ids, panel, { hides, end: () => 0, ...more });
}
/** A gift that is sold while its activity runs; the panel learns which one it is. */
export const giftIcon = (part: string, activityId: number, panel = Panel_CommonGiftUI, more: More = {}): TownEntry =>
  icon(part, activityId, panel, { target: () => [panel, { activityId }], ...more });
/** The same, gone once everything is bought. */
export const packIcon = (part: string, activityId: number, panel?: number, more: More = {}): TownEntry =>
  giftIcon(part, activityId, panel, { hides: () => ActivityListUtil.isActivityGetAllGift(activityId), ...more });

/** Lower ids follow the days since the server opened. */
const FIRST_GENERAL_ACTIVITY = 4000;
/** Server time in seconds, 0 for what has no end. */
export function endOf(activityId: number): number {
  if (!activityId) return 0;
  return (activityId < FIRST_GENERAL_ACTIVITY ? KaifuActivityMgr.ins() : ActivityMgr.ins()).getActivityEndTime(activityId);
}
