/*
 * Connects the celebration's messages to its manager: the push sets the jackpot, and the reply
 * with the logs replaces the list of winners.
 */
import { MsgHdlr, push, request } from '../../../boot/MsgHdlr';
import * as Net from '../../../ids/netMessages';
import { FireworksCelebrationMgr } from './FireworksCelebrationMgr';

/**
 * Fetched on each call, so loading this module does not create the manager.
 */
const mgr = (): FireworksCelebrationMgr => FireworksCelebrationMgr.ins();

export class FireworksCelebrationMsgHdlr extends MsgHdlr {
  /**
   * The draw has no reply handler here, as reqDraw passes its own.
   */
  static override requests = {
    [Net.NetMsg_FIREWORKSCELEBRATION_FireworksCelebrationDraw]: request('CelebrationLotteryReq', (p: { times: number }) => p),
    [Net.NetMsg_FIREWORKSCELEBRATION_FireworksCelebrationLogs]: request('ViewCelebrationLotteryLogReq', undefined, ({ logs }) =>
      mgr().setLuckyRecords(logs),
    ),
  };
  static override pushes = {
    [Net.NetMsg_FIREWORKSCELEBRATION_onFireworksCelebrationInfoNty]: push('CelebrationLotteryInfoNty', ({ jackpot }) => mgr().setJackpot(jackpot)),
  };
}
