/*
 * Lights the dots of the tjhl activity pages. The three claim pages differ in activity, goal line
 * and event, and share one helper. The exchange page has two dots fed by the same list of rows
 * that still have exchanges left: one asks whether the first can be paid, the other merely whether
 * there is any. The gift page checks whether everything was collected.
 */
import { TjhlActivityMgr } from '../../activity/wonderful/tjhl/TjhlActivityMgr';
import { canExchange, exchangesLeft, tjhlConsume, tjhlRecharge, tjhlSingleRecharge } from '../../activity/wonderful/tjhl/tjhlLines';
import { TjhlExchangeCfg } from '../../activity/wonderful/tjhl/tjhlTables';
import { type Rule, rule } from '../../app/dot/rule';
import { anyReady, type GoalLine } from '../../common/claim/GoalLine';
import * as Activity from '../../ids/activities';
import { Badge } from '../../ids/badges';
import * as Event from '../../ids/dotEvents';
import { Func_Tjhl } from '../../ids/functions';
import { CommonGiftMgr } from '../../shop/gift/CommonGiftMgr';

/**
 * Besides the page's own event, each claim listens to activities opening and closing, which can
 * change the answer without any progress.
 */
const claim = (activityId: number, line: GoalLine, event: number): Rule => ({
  func: Func_Tjhl,
  act: activityId,
  events: [event, Event.DotEvent_ActivityOpenChange],
  test: () => anyReady(line),
});
export const Dot_tjhlActivityUI_subTotalConsumeUI_draw = rule(
  () => claim(Activity.Activity_BgTjhlTotalConsume, tjhlConsume, Event.DotEvent_tjhlActivityUI_subTotalConsumeUI_draw),
  Badge.TjhlTotalConsumeDraw,
);
export const Dot_tjhlActivityUI_subTotalRchgUI_draw = rule(
  () => claim(Activity.Activity_BgTjhlTotalRchg, tjhlRecharge, Event.DotEvent_tjhlActivityUI_subTotalRchgUI_draw),
  Badge.TjhlTotalRechargeDraw,
);
export const Dot_tjhlActivityUI_subSingleRchgUI_draw = rule(
  () => claim(Activity.Activity_BgTjhlSingleRchg, tjhlSingleRecharge, Event.DotEvent_tjhlActivityUI_subSingleRchgUI_draw),
  Badge.TjhlSingleRechargeDraw,
);

/**
 * Keeps the order of the table, which decides what counts as the first row for the dot below. Rows
 * without exchanges left drop out.
 */
const exchanges = (): number[] =>
  TjhlExchangeCfg.ins()
    .getIds()
    .filter((id) => exchangesLeft(id) > 0);
/** The first row that is not used up can be paid; the player may have silenced it. */
export const Dot_tjhlActivityUI_subExchangeUI_draw = rule(
  () => ({
    func: Func_Tjhl,
    act: Activity.Activity_BgTjhlExchange,
    events: [Event.DotEvent_tjhlActivityUI_subExchangeUI_draw, Event.DotEvent_ActivityOpenChange, Event.DotEvent_HideDotSettingChange],
    // The slice keeps one id at most, so with nothing left the result is an empty list and no cost
    // is looked up.
    items: () =>
      exchanges()
        .slice(0, 1)
        .map((id) => TjhlExchangeCfg.ins().getNeedItems(id)[0]?.[0]),
    // The player's setting comes first and spares the search. With row 1 used up and rows 2 and 3
    // open, just row 2 is tried; being able to pay row 3 does not light the dot.
    test: () => !TjhlActivityMgr.ins().getHideDotFlag() && exchanges().slice(0, 1).some(canExchange),
  }),
  Badge.TjhlExchangeDraw,
);
/** These two wait for a visit. */
export const Dot_tjhlActivityUI_subExchangeUI_login = rule(
  () => ({
    func: Func_Tjhl,
    act: Activity.Activity_BgTjhlExchange,
    events: [Event.DotEvent_PlayerUpgrade, Event.DotEvent_ActivityOpenChange],
    // Ignores both cost and the hide setting: one open row is enough.
    test: () => exchanges().length > 0,
  }),
  Badge.TjhlExchangeVisit,
);
/**
 * Takes the activity id as an argument, so one rule serves any number of gift activities, and it
 * has no badge of its own here.
 */
export const Dot_tjhlActivityUI_subDiscountGiftUI_login = rule((activityId: number) => ({
  func: Func_Tjhl,
  act: activityId,
  events: [Event.DotEvent_PlayerUpgrade, Event.DotEvent_ActivityOpenChange],
  // Stays lit until the manager reports all gifts of this activity as taken.
  test: () => !CommonGiftMgr.ins().isGetAllTjhlCommonGift(activityId),
}));
