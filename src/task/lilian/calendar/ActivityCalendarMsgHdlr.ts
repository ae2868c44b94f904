/*
 * Connects the calendar with the server. Two requests claim a box of the day or a reward of the
 * week by its id, and one push fills ActivityCalendarMgr, from which the panels and lists read.
 */
import { MsgHdlr, push, request } from '../../../boot/MsgHdlr';
import * as Dot from '../../../ids/dotEvents';
import * as Net from '../../../ids/netMessages';
import { ActivityCalendarMgr } from './ActivityCalendarMgr';

export class ActivityCalendarMsgHdlr extends MsgHdlr {
  static override requests = {
    [Net.NetMsg_ACTIVITYCALENDAR_ActivityCalendarRwd]: request('ActivityCalendarRwdReq', (p: { rewardId: number }) => p, undefined, {
      dotsFirst: [[Dot.DotEvent_ActivityCalendarRwd]],
    }),
    [Net.NetMsg_ACTIVITYCALENDAR_WeekActivityCalendarRwd]: request('WeekActivityCalendarRwdReq', (p: { rewardId: number }) => p, undefined, {
      dotsFirst: [[Dot.DotEvent_WeekActivityCalendarRwd]],
    }),
  };
  static override pushes = {
    [Net.NetMsg_ACTIVITYCALENDAR_onActivityCalendarInfoNty]: push(
      'ActivityCalendarInfoNty',
      ({ rewardIds, activeVal, activityTimes, weekActiveVal, weekRewardIds }) => {
        // Points and taken ids are replaced together, since a reward's state depends on both: new
        // points beside an old list could offer a reward that is already taken.
        const calendar = ActivityCalendarMgr.ins();
        calendar.initRewardIds(rewardIds);
        calendar.setActiveVal(activeVal);
        calendar.setActivityTimes(activityTimes);
        calendar.setWeekActiveVal(weekActiveVal);
        calendar.initWeekRewardIds(weekRewardIds);
      },
      [[Dot.DotEvent_ActivityCalendarInfo]],
    ),
  };
}
