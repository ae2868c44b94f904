import { DotMgr } from '../../../app/dot/DotMgr';
import { MsgHdlr, push, request } from '../../../boot/MsgHdlr';
import { Badge } from '../../../ids/badges';
import * as Dot from '../../../ids/dotEvents';
import * as Net from '../../../ids/netMessages';
import { MijiFightMgr } from './MijiFightMgr';

/** Of the log of plunders, on the way by the xiantong and by the arena. Whoever has read it puts out both. */
export const RECORD_DOTS = [Badge.XiantongMijiRecord, Badge.ArenaMijiRecord] as const;

/** The plunder fight for books, which the server calls chests. */
export class XiantongMijiFightMsgHdlr extends MsgHdlr {
  static override requests = {
    /** Asks for opponents who have a fragment; `isRefresh`: for others. */
    [Net.NetMsg_XIANTONGMIJIFIGHT_ChestFightRefresh]: request('ChestFightRefreshReq', (p: { chestId: number; isRefresh: boolean }) => p, undefined, {
      before: ({ isRefresh }) => {
        if (!isRefresh) MijiFightMgr.ins().setOpponentInfos(undefined); // those of another fragment
      },
    }),
    [Net.NetMsg_XIANTONGMIJIFIGHT_ChestFightBuy]: request('ChestFightBuyReq', undefined, undefined, {
      sent: () => MsgHdlr.raiseDots([[Dot.DotEvent_ChestFightBuy]]),
    }),
    [Net.NetMsg_XIANTONGMIJIFIGHT_ChestFightFreeWar]: request('ChestFightFreeWarReq', (p: { itemId: number }) => p),
    [Net.NetMsg_XIANTONGMIJIFIGHT_ChestFightMerge]: request('ChestFightMergeReq', (p: { chestId: number }) => p),
    [Net.NetMsg_XIANTONGMIJIFIGHT_ChestFightCleanout]: request('ChestFightCleanoutReq', (p: { fragmentId: number; isAuto: boolean }) => p),
  };
  static override pushes = {
    [Net.NetMsg_XIANTONGMIJIFIGHT_onChestFightInfoNty]: push(
      'ChestFightInfoNty',
      ({ chestTujian, freeWarEndTick, challengeInfo }) => {
        MijiFightMgr.ins().setMijiIds(chestTujian);
        MijiFightMgr.ins().setAvoidWarEndTime(freeWarEndTick);
        MijiFightMgr.ins().setChallengeInfo(challengeInfo ?? undefined);
      },
      [[Dot.DotEvent_ChestFightInfo]],
    ),
    [Net.NetMsg_XIANTONG_onChestFightLogNty]: push('ChestFightLogNty', ({ logs }) => MijiFightMgr.ins().setLogInfos(logs), {
      after: () => RECORD_DOTS.forEach((dot) => DotMgr.ins().cancelCloseDotForever(dot)),
      dots: [[Dot.DotEvent_ChestFightLog]],
    }),
    [Net.NetMsg_XIANTONGMIJIFIGHT_onChestFightOpponentInfoNty]: push('ChestFightOpponentInfoNty', ({ nextRefreshTime, opponents }) => {
      MijiFightMgr.ins().setNextRefreshTime(nextRefreshTime);
      MijiFightMgr.ins().setOpponentInfos(opponents);
    }),
  };
}
