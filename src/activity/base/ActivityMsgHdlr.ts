import { MsgHdlr, request } from '../../boot/MsgHdlr';
import { DotEvent_TreasureAward } from '../../ids/dotEvents';
import { NetMsg_ACTIVITY_ActivityGet, NetMsg_ACTIVITY_onTreasureAward, NetMsg_ACTIVITY_TreasureInfo } from '../../ids/netMessages';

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
    [NetMsg_ACTIVITY_ActivityGet]: request('ActivityGetReq', (p: { activityId: number; cfgId: number }) => p),
    [NetMsg_ACTIVITY_onTreasureAward]: request(
      'TreasureAwardReq',
      ({ activityId, param1, param2 }: Draw) => ({ activityId, param1, param2 }),
      undefined,
      { dotsFirst: [[DotEvent_TreasureAward]] },
    ),
    [NetMsg_ACTIVITY_TreasureInfo]: request('ActivityTreasureInfoReq', (p: { activityId: number }) => p),
  };
}
