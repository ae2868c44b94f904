/*
 * Passes the pushed payment counts to SingleRechargeMgr, which takes them as its whole new state,
 * and names the gift dot event that belongs to the push.
 */
import { MsgHdlr, push } from '../../../boot/MsgHdlr';
import { DotEvent_ActivityGift } from '../../../ids/dotEvents';
import { NetMsg_SINGLERECHARGE_onSingleRechargeNty } from '../../../ids/netMessages';
import { SingleRechargeMgr } from './SingleRechargeMgr';

export class SingleRechargeMsgHdlr extends MsgHdlr {
  static override pushes = {
    [NetMsg_SINGLERECHARGE_onSingleRechargeNty]: push('SingleRechargeNty', ({ infos }) => SingleRechargeMgr.ins().initSingleRechargeInfo(infos), [
      [DotEvent_ActivityGift],
    ]),
  };
}
