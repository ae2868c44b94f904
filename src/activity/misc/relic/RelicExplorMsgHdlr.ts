/*
 * Ties the ruins to the server: one request claims a box, one fetches the log, and a push hands
 * the progress to RelicExplorMgr. The claim and the push name the same dot event.
 */
import { MsgHdlr, push, request } from '../../../boot/MsgHdlr';
import { DotEvent_RelicsGuanqiaInfo } from '../../../ids/dotEvents';
import * as Net from '../../../ids/netMessages';
import { RelicExplorMgr } from './RelicExplorMgr';

export class RelicExplorMsgHdlr extends MsgHdlr {
  static override requests = {
    [Net.NetMsg_RELICEXPLOR_RecRelicsBoxReward]: request('RecRelicsBoxRewardReq', ({ boxId }: { boxId: number }) => ({ boxId }), undefined, [
      [DotEvent_RelicsGuanqiaInfo],
    ]),
    [Net.NetMsg_RELICEXPLOR_ViewRelicsLog]: request('ViewRelicsLogReq'),
  };
  /**
   * The pushed list replaces the whole of the old one; nothing is merged.
   */
  static override pushes = {
    [Net.NetMsg_RELICEXPLOR_onRelicsGuanqiaInfoNty]: push('RelicsGuanqiaInfoNty', ({ info }) => RelicExplorMgr.ins().initData(info), [
      [DotEvent_RelicsGuanqiaInfo],
    ]),
  };
}
