import { MsgHdlr, request } from '../../boot/MsgHdlr';
import { NetMsg_WELFARE_WelfareOfflineBenefit } from '../../ids/netMessages';

/** Welfare. pending: all but the question what the role earned while it was away, and its window */
export class FuliMsgHdlr extends MsgHdlr {
  static override requests = { [NetMsg_WELFARE_WelfareOfflineBenefit]: request('WelfareOfflineBenefitReq') };
}
