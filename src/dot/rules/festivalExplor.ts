/*
 * Keeps the festival exploration dot lit as long as its last stage is not passed. The stage list
 * comes from the team dungeon settings, the progress from the adventure manager.
 */
import { HolidayAdventureMgr, Stage_Passed } from '../../activity/festival/explor/HolidayAdventureMgr';
import { rule } from '../../app/dot/rule';
import * as Event from '../../ids/dotEvents';
import { FightType_FestivalExplor } from '../../ids/fightTypes';
import { TeamFubenMgr } from '../../pve/team/TeamFubenMgr';

/** Until the last stage is won. */
export const Dot_festivalActivityUI_subFestivalExplorUI_draw = rule((activityId: number, func: number) => ({
  func,
  act: activityId,
  events: [Event.DotEvent_BagItemChange, Event.DotEvent_ActivityOpenChange, Event.DotEvent_ActivityStateChange, Event.DotEvent_HolidayAdventure],
  test: () => {
    // A missing configuration and an empty list both end in undefined, which leaves the dot dark.
    // For ids 1, 2 and 3 only the status of 3 matters.
    const last = TeamFubenMgr.ins().getCfg(FightType_FestivalExplor)?.getIds().at(-1);
    return last !== undefined && HolidayAdventureMgr.ins().getGuanqiaStatus(last) !== Stage_Passed;
  },
}));
