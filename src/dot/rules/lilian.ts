/*
 * Defines the badge rules for the lilian pages: calendar, idle rewards, team, rank, hunt and the
 * retrieval of missed gains. One helper turns a badge number, a function, a list of events and a
 * test into a rule. The tests keep no state here and ask goal lists or ready checks from the task
 * modules. The rows for the retrieval page close the file and refer to their rules by name.
 */
import { dot, type DotRow } from '../../app/dot/rows';
import { type Rule, rule } from '../../app/dot/rule';
import { anyReady } from '../../common/claim/GoalLine';
import { Badge } from '../../ids/badges';
import * as Dot from '../../ids/dotEvents';
import * as Func from '../../ids/functions';
import { MarketingActivityMgr } from '../../shop/marketing/MarketingActivityMgr';
import { dailyBoxes, dayActivities, SHARE_ENTRY, weeklyRewards } from '../../task/lilian/calendar/calendarLists';
import { LilianGuanzhiMgr } from '../../task/lilian/LilianGuanzhiMgr';
import { canBePromoted, guajiRewards, isHuntWorthwhile, isSalaryReady, isTeamRewardReady } from '../../task/lilian/lilianReady';
import { canRetrieveResource } from '../../task/lilian/retrieve/retrieveLists';
import { AttrType_Gold, AttrType_GoldBind } from '../../ids/attrTypes';

/**
 * Takes the badge number first, while rule() wants it last. The test is stored and not called
 * here, so callers must pass a function and not its result.
 */
const badge = (type: number, func: number, events: readonly number[], test: Rule['test']): ReturnType<typeof rule<[]>> =>
  rule(() => ({ func, events, test }), type);

/**
 * The daily boxes and the weekly rewards both follow DotEvent_ActivityCalendarInfo, but each has
 * its own event for a claimed reward.
 */
export const Dot_lilianUI_subActivityCalendarUI_draw = badge(
  Badge.ActivityCalendarDraw,
  Func.Func_ActivityCalendar,
  [Dot.DotEvent_ActivityCalendarRwd, Dot.DotEvent_ActivityCalendarInfo],
  () => anyReady(dailyBoxes),
);
/**
 * Uses the same function as the daily rule with a separate badge, so the two can be lit
 * independently.
 */
export const Dot_lilianUI_subActivityCalendarUI_week = badge(
  Badge.ActivityCalendarWeek,
  Func.Func_ActivityCalendar,
  [Dot.DotEvent_WeekActivityCalendarRwd, Dot.DotEvent_ActivityCalendarInfo],
  () => anyReady(weeklyRewards),
);
/** Asks for a first look at sharing the game; the tap on its button puts it out. */
export const Dot_lilianUI_subActivityCalendarUI_share = badge(
  Badge.ActivityCalendarShare,
  Func.Func_ActivityCalendar,
  [],
  () => MarketingActivityMgr.ins().isShowShareDot() && dayActivities(0).includes(SHARE_ENTRY),
);
/**
 * Reaching a level can make a reward available, and the event named after the button covers
 * changes on the page itself.
 */
export const Dot_lilianUI_subGuajiLilianUI_drawBtn = badge(
  Badge.GuajiLilianDraw,
  Func.Func_GuajiLilian,
  [Dot.DotEvent_PlayerUpgrade, Dot.DotEvent_lilianUI_subGuajiLilianUI_drawBtn],
  () => anyReady(guajiRewards),
);
/**
 * isTeamRewardReady is handed over as a reference, so it runs at each test instead of once at
 * load.
 */
export const Dot_lilianUI_subLilianTeamUI_drawBtn = badge(
  Badge.LilianTeamDraw,
  Func.Func_LilianTeam,
  [Dot.DotEvent_PlayerUpgrade, Dot.DotEvent_lilianUI_subLilianTeamUI_drawBtn],
  isTeamRewardReady,
);
/**
 * The salary follows the player's level and the page's own event in addition to the rank.
 */
export const Dot_lilianUI_subLilianGuanzhiUI_drawBtn = badge(
  Badge.LilianGuanzhiDraw,
  Func.Func_LilianGuanzhi,
  [Dot.DotEvent_PlayerUpgrade, Dot.DotEvent_lilianUI_subLilianGuanzhiUI_drawBtn, Dot.DotEvent_LilianGuanzhi],
  isSalaryReady,
);
/**
 * Listens to the rank event alone. If canBePromoted comes to depend on something else, the event
 * for that must be added.
 */
export const Dot_lilianUI_subLilianGuanzhiUI_upgradeBtn = badge(
  Badge.LilianGuanzhiUpgrade,
  Func.Func_LilianGuanzhi,
  [Dot.DotEvent_LilianGuanzhi],
  canBePromoted,
);
/**
 * Listens for recovered attempts, because the answer can turn true through waiting, without any
 * action by the player.
 */
export const Dot_lilianUI_subLilianZhuoguiUI_challenge = badge(
  Badge.LilianZhuoguiChallenge,
  Func.Func_LilianZhuogui,
  [Dot.DotEvent_LilianZhuoguiCntRecover, Dot.DotEvent_PlayerUpgrade],
  isHuntWorthwhile,
);

/** Lit until the player has opened the tab. */
export const Dot_lilianRetrieveUI_practice = badge(Badge.LilianRetrievePractice, Func.Func_LilianGuanzhi, [Dot.DotEvent_LilianGuanzhi], () =>
  LilianGuanzhiMgr.ins().getFindBackFlag(),
);
/**
 * Belongs to Func_GuajiLilian, although it listens to DotEvent_LilianGuanzhi like the practice
 * tab.
 */
export const Dot_lilianRetrieveUI_gold = badge(Badge.LilianRetrieveGold, Func.Func_GuajiLilian, [Dot.DotEvent_LilianGuanzhi], () =>
  canRetrieveResource(AttrType_Gold),
);
/**
 * The same check as for gold with the other currency, so one can be lit while the other is dark.
 */
export const Dot_lilianRetrieveUI_goldbind = badge(Badge.LilianRetrieveGoldBind, Func.Func_GuajiLilian, [Dot.DotEvent_LilianGuanzhi], () =>
  canRetrieveResource(AttrType_GoldBind),
);
/**
 * Names are enough here: the badge numbers were fixed in the rules above and the rules take no
 * arguments. With no configured ids to look up, a constant array serves instead of a function.
 */
export const reg_lilianRetrieveUI: readonly DotRow[] = [
  dot('Dot_lilianRetrieveUI_practice'),
  dot('Dot_lilianRetrieveUI_gold'),
  dot('Dot_lilianRetrieveUI_goldbind'),
];
