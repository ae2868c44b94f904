/*
 * Ties the event's network messages to its manager. Requests only name the message to send, and
 * the ranking alone takes a parameter. Pushes hand what arrives to HJXBMgr, from which panels read
 * it later.
 */
import { MsgHdlr, push, request } from '../../../boot/MsgHdlr';
import * as Net from '../../../ids/netMessages';
import { HJXBMgr } from './HJXBMgr';

export class HJXBMsgHdlr extends MsgHdlr {
  static override requests = {
    [Net.NetMsg_HJXB_AwardHuanjingScore]: request('AwardHuanjingScoreReq'),
    [Net.NetMsg_HJXB_KFHuanjingRank]: request('KFHuanjingRankReq', ({ isHurt }: { isHurt: boolean }) => ({ isHurt })),
    [Net.NetMsg_HJXB_KFLotteryEnd]: request('KFLotteryEndReq'),
  };
  /**
   * The ranking push has no callback, so nothing of it is stored in the manager; HJXBScoreRankUI
   * names the same push and takes its rows from there.
   */
  static override pushes = {
    [Net.NetMsg_HJXB_onKFHuanjingInfoNty]: push('KFHuanjingInfoNty', (info) => HJXBMgr.ins().initInfo(info)),
    [Net.NetMsg_HJXB_onKFBagInfoNty]: push('KFBagInfoNty', (bag) => HJXBMgr.ins().initBag(bag)),
    [Net.NetMsg_HJXB_onKFLotteryStartNty]: push('KFLotteryStartNty', ({ itemList }) => HJXBMgr.ins().setItemList(itemList)),
    [Net.NetMsg_HJXB_onKFHuanjingScoreNty]: push('KFHuanjingScoreNty', (progress) => HJXBMgr.ins().initProgress(progress)),
    [Net.NetMsg_HJXB_onKFHuanjingBossHpNty]: push('KFHuanjingBossHpNty', (boss) => HJXBMgr.ins().initHJXBBossHpNty(boss)),
    [Net.NetMsg_HJXB_onKFHuanjingEndNty]: push('KFHuanjingEndNty', (end) => HJXBMgr.ins().initHJXBEndNty(end)),
    [Net.NetMsg_HJXB_onKFHuanjingRankNty]: push('KFHuanjingRanNty'),
  };
}
