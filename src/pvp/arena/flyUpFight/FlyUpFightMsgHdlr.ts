import { MsgHdlr, push, request } from '../../../boot/MsgHdlr';
import { DotEvent_FlyHegemonyUserInfo } from '../../../ids/dotEvents';
import * as Net from '../../../ids/netMessages';
import { FlyUpFightMgr } from './FlyUpFightMgr';

/** The messages of the fly-up fight, which the server calls a hegemony. */
export class FlyUpFightMsgHdlr extends MsgHdlr {
  static override requests = {
    [Net.NetMsg_FLYUPFIGHT_ViewFlyHegemonyRank]: request('ViewFlyHegemonyRankReq', undefined, ({ ranks }) => FlyUpFightMgr.ins().initRankInfo(ranks)),
    /** `useGold`: the last renewal was not long ago. */
    [Net.NetMsg_FLYUPFIGHT_RefreshFlyHegemonyOpponent]: request('RefreshFlyHegemonyOpponentReq', (p: { useGold: boolean }) => p),
    [Net.NetMsg_FLYUPFIGHT_ViewFlyHegemonyLog]: request('ViewFlyHegemonyLogReq', undefined, ({ logs }) => FlyUpFightMgr.ins().initRecordInfo(logs)),
    [Net.NetMsg_FLYUPFIGHT_BuyFlyHegemonyChallengeCount]: request('BuyFlyHegemonyChallengeCountReq', undefined, undefined, [
      [DotEvent_FlyHegemonyUserInfo],
    ]),
  };
  static override pushes = {
    [Net.NetMsg_FLYUPFIGHT_onFlyHegemonyUserInfoNty]: push('FlyHegemonyUserInfoNty', ({ info }) => FlyUpFightMgr.ins().initUserInfo(info), [
      [DotEvent_FlyHegemonyUserInfo],
    ]),
    [Net.NetMsg_FLYUPFIGHT_onFlyHegemonyInfoNty]: push('FlyHegemonyInfoNty', ({ opened }) => FlyUpFightMgr.ins().setIsOpen(opened), [
      [DotEvent_FlyHegemonyUserInfo], // the badge asks whether it is open
    ]),
  };
}
