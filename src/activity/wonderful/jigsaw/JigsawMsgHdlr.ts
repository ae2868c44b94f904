/*
 * Maps the jigsaw's local message ids to server requests and feeds the server's push into
 * JigsawMgr. The request bodies are passed on as the callers built them.
 */
import { MsgHdlr, push, request } from '../../../boot/MsgHdlr';
import { DotEvent_LianChongPuzzle } from '../../../ids/dotEvents';
import * as Net from '../../../ids/netMessages';
import { JigsawMgr } from './JigsawMgr';

interface OfPuzzle {
  puzzleId: number;
}
/** The jigsaw; what a request has changed comes by the push. */
export class JigsawMsgHdlr extends MsgHdlr {
  static override requests = {
    [Net.NetMsg_JIGSAW_InitLianChongPuzzle]: request('InitLianChongPuzzleReq'),
    [Net.NetMsg_JIGSAW_ActiveLianChongPuzzle]: request('ActiveLianChongPuzzleReq', (p: OfPuzzle) => p),
    [Net.NetMsg_JIGSAW_LianChongBuQian]: request('LianChongBuQianReq', (p: OfPuzzle & { buyCount: number }) => p),
    [Net.NetMsg_JIGSAW_GetPuzzleReward]: request('GetPuzzleRewardReq', (p: OfPuzzle) => p),
    [Net.NetMsg_JIGSAW_GetCumulativeRecharge]: request('GetCumulativeRechargeReq', (p: { cfgId: number }) => p),
  };
  /**
   * initData replaces the whole state, so a puzzle that the message leaves out counts as having no
   * lit pieces afterwards.
   */
  static override pushes = {
    [Net.NetMsg_JIGSAW_onLianChongPuzzleNty]: push('LianChongPuzzleNty', (data) => JigsawMgr.ins().initData(data), [[DotEvent_LianChongPuzzle]]),
  };
}
