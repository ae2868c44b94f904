/*
 * Hands the server's blessing push to NationalDayBlessMgr, which replaces its whole record with
 * it, and names the dot event that goes with the push.
 */
import { MsgHdlr, push } from '../../../boot/MsgHdlr';
import { DotEvent_festivalUI_subNationalDayBless_login } from '../../../ids/dotEvents';
import { NetMsg_ACTIVITY_onGuoqingZhufuNty } from '../../../ids/netMessages';
import { NationalDayBlessMgr } from './NationalDayBlessMgr';

export class NationalDayMsgHdlr extends MsgHdlr {
  static override pushes = {
    [NetMsg_ACTIVITY_onGuoqingZhufuNty]: push('GuoqingZhufuNty', (data) => NationalDayBlessMgr.ins().initData(data), [
      [DotEvent_festivalUI_subNationalDayBless_login],
    ]),
  };
}
