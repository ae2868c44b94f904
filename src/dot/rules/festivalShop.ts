/*
 * Lights the festival exchange dot when at least one row of the activity's current plan is worth
 * showing.
 */
import { FestivalConvertCfg } from '../../activity/festival/shop/FestivalConvertCfg';
import { FestivalConvertMgr } from '../../activity/festival/shop/FestivalConvertMgr';
import { act } from '../../activity/base/act';
import { type Rule, rule } from '../../app/dot/rule';
import * as Dot from '../../ids/dotEvents';

/** An exchange that the bag covers. */
export const Dot_festivalActivityUI_subFestivalConvertUI_draw = rule((activity: number, func: number): Rule => ({
  func,
  act: activity,
  events: [Dot.DotEvent_BagItemChange, Dot.DotEvent_ActivityOpenChange, Dot.DotEvent_FestivalConvertGuildBuy, Dot.DotEvent_HolidayExchange],
  test: () => {
    const mgr = FestivalConvertMgr.ins();
    // The plan is read on every test, so a change of plan brings in its own rows.
    const rows = FestivalConvertCfg.ins().getIdsByPlanId(act(activity).plan());
    // A row must be affordable, have exchanges left and be marked for the dot; failing one of
    // these rules it out.
    return rows.some((id) => mgr.isCanConvert(id) && mgr.getLeft(id) > 0 && mgr.isShowDot(id));
  },
}));
