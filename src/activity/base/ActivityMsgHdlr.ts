import { MsgHdlr, push, request } from '../../boot/MsgHdlr';
import { DotEvent_ActivityOpenChange, DotEvent_TreasureAward } from '../../ids/dotEvents';
import * as Net from '../../ids/netMessages';
import { ActivityMgr } from './ActivityMgr';

const mgr = (): ActivityMgr => ActivityMgr.ins();

interface Draw {
  activityId: number;
  /** Cost type and number of draws. */
  param1: number;
  param2: number;
  /** The panel that draws shows the prizes itself. */
  isJump?: boolean;
}

/** pending: all but taking a reward and drawing prizes; what opens after a draw, by activity */
export class ActivityMsgHdlr extends MsgHdlr {
  static override requests = {
    [Net.NetMsg_ACTIVITY_ActivityGet]: request(
      'ActivityGetReq',
      (p: { activityId: number; cfgId: number }) => p,
      (_reply, { activityId, cfgId }) => mgr().setGift(activityId, cfgId),
    ),
    [Net.NetMsg_ACTIVITY_onTreasureAward]: request(
      'TreasureAwardReq',
      ({ activityId, param1, param2 }: Draw) => ({ activityId, param1, param2 }),
      undefined,
      { dotsFirst: [[DotEvent_TreasureAward]] },
    ),
    [Net.NetMsg_ACTIVITY_TreasureInfo]: request('ActivityTreasureInfoReq', (p: { activityId: number }) => p),
  };
  static override pushes = {
    [Net.NetMsg_ACTIVITY_onActivityTimeNty]: push('ActivityTimeNty', ({ infos }) => mgr().initActivityTimes(infos), [[DotEvent_ActivityOpenChange]]),
    [Net.NetMsg_ACTIVITY_onActivityTimeChangeNty]: push('ActivityTimeChangeNty', ({ opType, infos }) => mgr().setActivityTimeInfo(opType, infos), [
      [DotEvent_ActivityOpenChange],
    ]),
  };
}
