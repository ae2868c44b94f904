import { MsgHdlr, push, request } from '../../../boot/MsgHdlr';
import { DotEvent_WeekendMonopolyInfos, DotEvent_WeekendMonopolyJump, DotEvent_WeekendMonopolyThrow } from '../../../ids/dotEvents';
import * as Net from '../../../ids/netMessages';
import { WeekendMonopolyMgr } from './WeekendMonopolyMgr';

const mgr = (): WeekendMonopolyMgr => WeekendMonopolyMgr.ins();

export class WeekendMonopolyMsgHdlr extends MsgHdlr {
  static override requests = {
    /** A point of 0 is thrown by chance. */
    [Net.NetMsg_WEEKENDMONOPOLY_Trow]: request(
      'WeekendZilThrowReq',
      (p: { point: number }) => p,
      (reply) => mgr().afterThrow(reply),
      [[DotEvent_WeekendMonopolyThrow]],
    ),
    /** Paid with an item, 1, or with gold, 3. */
    [Net.NetMsg_WEEKENDMONOPOLY_Jump]: request(
      'WeekendZilJumpReq',
      (p: { costType: number }) => p,
      (reply) => mgr().afterJump(reply),
      [[DotEvent_WeekendMonopolyJump]],
    ),
    [Net.NetMsg_WEEKENDMONOPOLY_Rank]: request('WeekendZilRankReq', undefined, (reply) => mgr().afterRank(reply)),
    [Net.NetMsg_WEEKENDMONOPOLY_RqeWeekendZilReward]: request('WeekendZilRewardReq', (p: { cfgId: number }) => p),
  };
  static override pushes = {
    [Net.NetMsg_WEEKENDMONOPOLY_onInfosNty]: push('WeekendZilNty', (data) => mgr().initData(data), [[DotEvent_WeekendMonopolyInfos]]),
    [Net.NetMsg_WEEKENDMONOPOLY_onOpenOrCloseNty]: push('WeekendZilActivityInfoNty', (data) => mgr().setActivityStatus(data)),
    [Net.NetMsg_WEEKENDMONOPOLY_onWeekendZilGiftRewardNty]: push('WeekendZilGiftRewardNty', (data) => mgr().initAwardData(data)),
  };
}
