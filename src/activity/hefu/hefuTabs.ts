/*
 * Holds one table, `places`, that ties each tab number of the hub Panel_HefuActivityUI to an
 * activity and its badges, and reads it in both directions. `hefuTab` goes from a tab number to a
 * full ActivityTab, joining the table's entry with the page builder that the feature passes in.
 * `hefuTabOf` goes back from an activity id to the tab number. As both read the same table, a new
 * tab needs its number and its entry there before either can work with it.
 */
import type { AnyPanel } from '../../app/PanelUILayer';
import * as Activity from '../../ids/activities';
import { Badge } from '../../ids/badges';
import { Panel_HefuActivityUI } from '../../ids/panels';
import type { ActivityTab, TabData } from '../base/activityTabs';

/**
 * These numbers are the keys of `places`, so each has to be distinct. `hefuTabOf` walks integer
 * keys in ascending order, so if two tabs named one activity, the lower number would be returned.
 */
export const Tab_HefuArenaRank = 466;
export const Tab_HefuTotalLogin = 467;
export const Tab_HefuContinuousRecharge = 468;
export const Tab_HefuActiveTask = 469;
export const Tab_HefuFightSprint = 470;
export const Tab_HefuTreasure = 471;
export const Tab_HefuScoreRank = 472;
export const Tab_HefuRechargeRank = 473;
export const Tab_HefuRewardCarnival = 474;
export const Tab_HefuConsumeTreasure = 475;
export const Tab_HefuBoss = 476;
export const Tab_HefuRechargeHaoli = 477;
export const Tab_HefuSingleRecharge = 478;
export const Tab_HefuLianyao = 479;
export const Tab_HefuLianyaoRank = 480;
export const Tab_HefuGuildFight = 481;
export const Tab_HefuDailyLogin = 482;
export const Tab_HefuChallengeBoss = 483;
/**
 * The numbers jump from 483 to 486 here, so the tabs can't be treated as one unbroken range.
 */
export const Tab_HefuTotalRecharge = 486;
export const Tab_HefuConsumeRank = 487;

/**
 * Both badge fields can be left out of an entry; `activityId` can't, since both functions depend
 * on it.
 */
type Place = Pick<ActivityTab, 'dot' | 'visitDot'> & { activityId: number };

/** Their badges are those of the activities, where no other is named. */
const places: Readonly<Record<number, Place>> = {
  [Tab_HefuArenaRank]: { activityId: Activity.Activity_HefuArenaRank, visitDot: Badge.HefuArenaRankVisit },
  [Tab_HefuTotalLogin]: { activityId: Activity.Activity_HefuTotalLogin, visitDot: Badge.HefuTotalLoginVisit },
  [Tab_HefuContinuousRecharge]: { activityId: Activity.Activity_HefuContinuousRecharge, visitDot: Badge.HefuContinuousRechargeVisit },
  [Tab_HefuActiveTask]: { activityId: Activity.Activity_HefuActiveTask_7003 },
  [Tab_HefuFightSprint]: { activityId: Activity.Activity_HefuFightSprint, visitDot: Badge.HefuFightSprintVisit },
  [Tab_HefuTreasure]: { activityId: Activity.Activity_HefuTreasure, visitDot: Badge.HefuTreasure },
  [Tab_HefuScoreRank]: { activityId: Activity.Activity_HefuScoreRank },
  [Tab_HefuRechargeRank]: { activityId: Activity.Activity_HefuRechargeRank },
  [Tab_HefuRewardCarnival]: { activityId: Activity.Activity_HefuRewardCarnival, dot: Badge.HefuRewardCarnival, visitDot: Badge.HefuRewardCarnival },
  [Tab_HefuConsumeTreasure]: { activityId: Activity.Activity_HefuConsumeTreasure, visitDot: Badge.HefuConsumeTreasureVisit },
  [Tab_HefuBoss]: { activityId: Activity.Activity_HefuBoss, visitDot: Badge.HefuBossVisit },
  [Tab_HefuRechargeHaoli]: { activityId: Activity.Activity_HefuRechargeHaoli },
  [Tab_HefuSingleRecharge]: { activityId: Activity.Activity_HefuSingleRecharge },
  [Tab_HefuLianyao]: { activityId: Activity.Activity_HefuLianyao, visitDot: Badge.HefuLianyaoVisit },
  [Tab_HefuLianyaoRank]: { activityId: Activity.Activity_HefuLianyaoRank },
  [Tab_HefuGuildFight]: { activityId: Activity.Activity_HefuGuildFight },
  [Tab_HefuDailyLogin]: { activityId: Activity.Activity_HefuDailyLogin, visitDot: Badge.HefuDailyLoginVisit },
  [Tab_HefuChallengeBoss]: {
    activityId: Activity.Activity_HefuChallengeBoss,
    dot: Badge.HefuChallengeBossVisit,
    visitDot: Badge.HefuChallengeBossVisit,
  },
  [Tab_HefuTotalRecharge]: { activityId: Activity.Activity_HefuFestivalRecharge, dot: Badge.HefuTotalRecharge },
  [Tab_HefuConsumeRank]: { activityId: Activity.Activity_HefuFestivalConsumeRank },
};

/** For a feature's `activityTabs`: a page of the hub that a merge of servers opens. */
export function hefuTab(tab: number, page: (data: TabData) => AnyPanel): ActivityTab {
  // The `!` is only for the compiler: a tab without an entry yields undefined, and the
  // destructuring throws at once. Taking `activityId` out leaves just the badges that the entry
  // names, so 486 gives `dots` with `dot` alone and 469 gives an empty object.
  const { activityId, ...dots } = places[tab]!;
  // Spreading `dots` adds only the keys it has. For 469 the result has no `dot` or `visitDot` key
  // at all, which leaves the choice of badge to whoever reads the tab.
  return { hub: Panel_HefuActivityUI, tab, acts: [activityId], page, ...dots };
}
/** The activity's tab in the hub of a merge; 0 for one without a page there. */
export const hefuTabOf = (activityId: number): number =>
  Number(Object.keys(places).find((tab) => places[Number(tab)]!.activityId === activityId) ?? 0);
