/*
 * Ties the network messages about books to XianTongMiJiMgr. The answer to putting on a book stores
 * one wearing record, while the pushed notice hands its whole info to initData.
 */
import { MsgHdlr, push, request } from '../../boot/MsgHdlr';
import { DotEvent_XianTongBookPutOn } from '../../ids/dotEvents';
import * as Net from '../../ids/netMessages';
import { XianTongMiJiMgr } from './XianTongMiJiMgr';

/** The books of the xiantong: wearing and raising them. */
export class XiantongMsgHdlr extends MsgHdlr {
  /**
   * Only the put-on request handles its answer here, and it skips one without info. The other two
   * merely pass their parameters on.
   */
  static override requests = {
    [Net.NetMsg_XIANTONG_XianTongBookActive]: request('XianTongBookActiveReq', (p: { bookId: number }) => p),
    [Net.NetMsg_XIANTONG_BookPutOn]: request(
      'XianTongBookPutOnReq',
      (p: { bookUId: number; xiantongId: number }) => p,
      ({ info }) => info && XianTongMiJiMgr.ins().initWearingInfo(info),
      { dotsFirst: [[DotEvent_XianTongBookPutOn]] },
    ),
    [Net.NetMsg_XIANTONG_BookUpgrade]: request('XianTongBookUpgradeReq', (p: { bookUId: number; bookUIds: number[] }) => p),
  };
  static override pushes = {
    [Net.NetMsg_XIANTONG_onXianTongBookInfoNty]: push('XianTongBookInfoNty', ({ info }) => XianTongMiJiMgr.ins().initData(info), [
      [DotEvent_XianTongBookPutOn],
    ]),
  };
}
