/*
 * Wires the activity's net messages to their types. The three requests pass their payload through
 * unchanged, while the two pushes write into QuanminLuckMgr before anything is drawn from it.
 * QuanminLuckUI listens for the same pushes, but only to redraw, so the state itself enters by way
 * of this class.
 */
import { MsgHdlr, push, request } from '../../../boot/MsgHdlr';
import { DotEvent_QuanminLottery } from '../../../ids/dotEvents';
import type { Messages } from '../../../ids/messages';
import * as Net from '../../../ids/netMessages';
import { QuanminLuckMgr } from './QuanminLuckMgr';

/**
 * One list for all requests and pushes below, so each of them names the same dot.
 */
const dots = [[DotEvent_QuanminLottery]] as const;

export class QuanminLuckMsgHdlr extends MsgHdlr {
  static override requests = {
    [Net.NetMsg_QUANMINLUCK_QuanminLottery]: request('QuanminLotteryReq', (p: Messages['QuanminLotteryReq']) => p, undefined, dots),
    [Net.NetMsg_QUANMINLUCK_ViewQuanminLotteryLog]: request(
      'ViewQuanminLotteryLogReq',
      (p: Messages['ViewQuanminLotteryLogReq']) => p,
      undefined,
      dots,
    ),
    [Net.NetMsg_QUANMINLUCK_RecQuanminLotteryFreeTimes]: request(
      'RecQuanminLotteryFreeTimesReq',
      (p: Messages['RecQuanminLotteryFreeTimesReq']) => p,
      undefined,
      dots,
    ),
  };
  static override pushes = {
    [Net.NetMsg_QUANMINLUCK_onQuanminLotteryUserInfoNty]: push(
      'QuanminLotteryUserInfoNty',
      ({ info }) => QuanminLuckMgr.ins().setUserLotteryInfo(info),
      dots,
    ),
    [Net.NetMsg_QUANMINLUCK_onQuanminLotteryInfoNty]: push('QuanminLotteryInfoNty', ({ jackpot }) => QuanminLuckMgr.ins().setPotGold(jackpot), dots),
  };
}
