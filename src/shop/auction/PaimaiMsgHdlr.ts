import { MsgHdlr, push, request } from '../../boot/MsgHdlr';
import * as Net from '../../ids/netMessages';
import { PaimaiMgr } from './PaimaiMgr';
import type { PaiMaiType } from './PaimaiUtil';

export class PaimaiMsgHdlr extends MsgHdlr {
  static override requests = {
    [Net.NetMsg_PAIMAI_Jingjia]: request('BiddingReq', (bid: { auctionItemId: number; type: PaiMaiType }) => bid),
    [Net.NetMsg_PAIMAI_PaimaiLogList]: request('ViewAuctionLogReq'),
  };
  static override pushes = {
    [Net.NetMsg_PAIMAI_onAuctionTimeNty]: push('AuctionTimeNty', ({ startTime, endTime }) => PaimaiMgr.ins().setAuctiontTime(startTime, endTime)),
    [Net.NetMsg_PAIMAI_onAuctionItemListNty]: push('AuctionItemListNty', ({ items }) => PaimaiMgr.ins().setListInfo(items)),
  };
}
