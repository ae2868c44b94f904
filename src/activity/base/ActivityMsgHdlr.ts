import { MsgHdlr, request } from '../../boot/MsgHdlr';
import { NetMsg_ACTIVITY_ActivityGet } from '../../ids/netMessages';

/** pending: all but taking a reward */
export class ActivityMsgHdlr extends MsgHdlr {
  static override requests = {
    [NetMsg_ACTIVITY_ActivityGet]: request('ActivityGetReq', (p: { activityId: number; cfgId: number }) => p),
  };
}
