/*
 * Ties the server's messages about the cross-server fight to KuafuFightMgr. Pushes are written
 * straight into the manager, and two of the requests store something once they are answered; the
 * other replies are left to whoever asked. Panels read the stored state from the manager
 * afterwards.
 */
import { MsgHdlr, push, request } from '../../../boot/MsgHdlr';
import * as Net from '../../../ids/netMessages';
import { KuafuFightMgr } from './KuafuFightMgr';

/**
 * The accessor itself, not its result: the manager is fetched when a message arrives, not when
 * this module loads.
 */
const mgr = KuafuFightMgr.ins;

/** The messages of the cross-server fight. */
export class KuafuFightMsgHdlr extends MsgHdlr {
  static override requests = {
    [Net.NetMsg_KUAFUFIGHT_KFHegemonyTownInfo]: request('KFHegemonyTownInfoReq', ({ townId }: { townId: number }) => ({ townId })),
    [Net.NetMsg_KUAFUFIGHT_KFHegemonyLeaveTown]: request('KFHegemonyLeaveTownReq'),
    [Net.NetMsg_KUAFUFIGHT_KFHegemonyRevive]: request('KFHegemonyReviveReq'),
    [Net.NetMsg_KUAFUFIGHT_KFHegemonyChariot]: request('KFHegemonyChariotReq', undefined, () => mgr().setHasBecameCar(true)),
    [Net.NetMsg_KUAFUFIGHT_AwardHegemonyScore]: request('AwardHegemonyScoreReq'),
    [Net.NetMsg_KUAFUFIGHT_ViewKFHegemonyRank]: request('ViewKFHegemonyRankReq'),
    [Net.NetMsg_KUAFUFIGHT_HegemonyLookBuff]: request('HegemonyLookBuffReq', undefined, ({ buff }) => mgr().setBuffInfos(buff)),
  };
  static override pushes = {
    [Net.NetMsg_KUAFUFIGHT_onKFHegemonyInfoNty]: push('KFHegemonyInfoNty', (info) => {
      // The revive countdown is kept by the base class of the manager, the other four values by
      // KuafuFightMgr itself.
      mgr().setReviveCountdown(info.reviveCountdown);
      mgr().setIsOpen(info.isOpen);
      mgr().setCloseTime(info.closeTime);
      mgr().setGuardId(info.guardId);
      mgr().setCamp(info.camp);
    }),
    [Net.NetMsg_KUAFUFIGHT_onKFHegemonyTownInfoNty]: push('KFHegemonyTownInfoNty', ({ updates }) => mgr().setTownInfos(updates)),
    [Net.NetMsg_KUAFUFIGHT_onKFHegemonyScoreNty]: push('KFHegemonyScoreNty', ({ curAwardedId, score }) => {
      // The taken reward and the score both end up in the manager's ladder, from which it works
      // out whether all rewards are taken.
      mgr().setCurAwardId(curAwardedId);
      mgr().setScore(score);
    }),
    [Net.NetMsg_KUAFUFIGHT_onKFHegemonyCampScoreNty]: push('KFHegemonyCampScoreNty', ({ ranks }) => mgr().setCampRankInfos(ranks)),
    [Net.NetMsg_KUAFUFIGHT_onKFHegemonyEndNty]: push('KFHegemonyEndNty', (end) => mgr().initKuafuFightEndNty(end)),
  };
}
