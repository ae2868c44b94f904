/*
 * Ties the zcjb messages to ZcjbActivityMgr: requests are given their payload, and the draw
 * records and the pushed state go to the manager. Two pushes carry the same ids and rmb for
 * different activities, so the activity id is added here; a third brings its infos as one list.
 */
import { MsgHdlr, push, request } from '../../../boot/MsgHdlr';
import { SN } from '../../../boot/SN';
import { Activity_BgZcjbActivity, Activity_KaifuZcjbActivity } from '../../../ids/activities';
import { DotEvent_ZcjbInfo } from '../../../ids/dotEvents';
import * as Net from '../../../ids/netMessages';
import { ZcjbActivityMgr } from './ZcjbActivityMgr';

const dots = [[DotEvent_ZcjbInfo]] as const;
const byActivity = (p: { activityId: number }): { activityId: number } => p;

export class ZcjbMsgHdlr extends MsgHdlr {
  /**
   * The draw has no reply handler here, while the reply with the records goes straight to the
   * manager.
   */
  static override requests = {
    [Net.NetMsg_ZCJB_DrawPrize]: request('ZCJBPrizeDrawReq', byActivity),
    [Net.NetMsg_ZCJB_PrizeDrawRecords]: request('ZCJBPrizeDrawRecordsReq', byActivity, ({ records }) =>
      ZcjbActivityMgr.ins().initPrizeDrawRecords(records),
    ),
  };
  static override pushes = {
    [Net.NetMsg_ZCJB_onKfZcjbInfoNty]: push(
      'KfZhaochaijinbaoNty',
      ({ ids, rmb }) => ZcjbActivityMgr.ins().initZcjbInfo(ids, rmb, Activity_KaifuZcjbActivity),
      dots,
    ),
    [Net.NetMsg_ZCJB_onCommonZhaochaijinbaoNty]: push('CommonZhaochaijinbaoNty', ({ infos }) => ZcjbActivityMgr.ins().setZcjbInfos(infos), {
      dotsFirst: dots,
    }),
  };
  /** Has the number of the first one too. */
  static override namedPushes = [
    push('BgZhaochaijinbaoNty', ({ ids, rmb }) => ZcjbActivityMgr.ins().initZcjbInfo(ids, rmb, Activity_BgZcjbActivity), {
      // An object holds one value for a key, so this push cannot stand in the table above under
      // the same number.
      after: (data) => SN.DNM(Net.NetMsg_ZCJB_onKfZcjbInfoNty, data),
      dots,
    }),
  ];
}
