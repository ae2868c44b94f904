/*
 * Joins the network messages of the weekend board to `WeekendMonopolyMgr`. A request picks the
 * fields to send, and where a reply handler is given, it passes the answer to the manager; a push
 * stores what the server sends unasked. Most of these entries also name a dot event that goes with
 * the message.
 */
import { MsgHdlr, push, request } from '../../../boot/MsgHdlr';
import * as Dot from '../../../ids/dotEvents';
import * as Net from '../../../ids/netMessages';
import { WeekendMonopolyMgr } from './WeekendMonopolyMgr';

const mgr = (): WeekendMonopolyMgr => WeekendMonopolyMgr.ins();

export class WeekendMonopolyMsgHdlr extends MsgHdlr {
  /**
   * The ranking request sends an empty body whatever activity id the caller gives. The reward
   * request has no reply handler: the ids of taken rewards arrive with `WeekendZilGiftRewardNty`
   * and go to `initAwardData`.
   */
  static override requests = {
    [Net.NetMsg_WEEKENDMONOPOLY_Trow]: request(
      'WeekendZilThrowReq',
      ({ point }: { point: number }) => ({ point }),
      (reply) => mgr().afterThrow(reply),
      [[Dot.DotEvent_WeekendMonopolyThrow]],
    ),
    [Net.NetMsg_WEEKENDMONOPOLY_Jump]: request(
      'WeekendZilJumpReq',
      ({ costType }: { costType: number }) => ({ costType }),
      (reply) => mgr().afterJump(reply),
      [[Dot.DotEvent_WeekendMonopolyJump]],
    ),
    [Net.NetMsg_WEEKENDMONOPOLY_Rank]: request(
      'WeekendZilRankReq',
      (_asked: { activityId?: number }) => ({}),
      (reply) => mgr().afterRank(reply),
    ),
    [Net.NetMsg_WEEKENDMONOPOLY_RqeWeekendZilReward]: request('WeekendZilRewardReq', ({ cfgId }: { cfgId: number }) => ({ cfgId })),
  };
  static override pushes = {
    [Net.NetMsg_WEEKENDMONOPOLY_onInfosNty]: push('WeekendZilNty', (info) => mgr().initData(info), [[Dot.DotEvent_WeekendMonopolyInfos]]),
    [Net.NetMsg_WEEKENDMONOPOLY_onOpenOrCloseNty]: push('WeekendZilActivityInfoNty', (info) => mgr().setActivityStatus(info), [
      [Dot.DotEvent_weekendMonopoly_loopAward],
    ]),
    [Net.NetMsg_WEEKENDMONOPOLY_onWeekendZilGiftRewardNty]: push('WeekendZilGiftRewardNty', (info) => mgr().initAwardData(info), [
      [Dot.DotEvent_weekendMonopoly_loopAward], // a reward that was taken asks for nothing any more
    ]),
  };
}
