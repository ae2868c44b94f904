/*
 * Ties the CQZD net messages to the protocol: two requests go out, and the pushes about the event,
 * its end and the score rewards are stored in CQZDMgr.
 */
import { MsgHdlr, push, request } from '../../../boot/MsgHdlr';
import * as Net from '../../../ids/netMessages';
import { CQZDMgr } from './CQZDMgr';

export class CQZDMsgHdlr extends MsgHdlr {
  static override requests = {
    [Net.NetMsg_CQZD_ViewCqzdRank]: request('ViewCqzdRankReq', ({ currentFlag }: { currentFlag: boolean }) => ({ currentFlag })),
    [Net.NetMsg_CQZD_AwardCqzdScore]: request('AwardCqzdScoreReq'),
  };
  /**
   * CqzdRankNty has no handler here because CQZDRankUI listens for it itself while it is open.
   */
  static override pushes = {
    [Net.NetMsg_CQZD_onCqzdRankNty]: push('CqzdRankNty'),
    [Net.NetMsg_CQZD_onCqzdScoreRewardNty]: push('CqzdScoreRewardNty', (progress) => CQZDMgr.ins().initCqzdScoreRewardNty(progress)),
    [Net.NetMsg_CQZD_onCqzdEndNty]: push('CqzdEndNty', (end) => CQZDMgr.ins().initCqzdEndNty(end)),
    [Net.NetMsg_CQZD_onCqzdInfoNty]: push('CqzdInfoNty', (info) => CQZDMgr.ins().initCqzdInfo(info)),
  };
}
