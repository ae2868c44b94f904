import { MsgHdlr, push, request } from '../../../boot/MsgHdlr';
import * as Net from '../../../ids/netMessages';
import { KuafuFightMgr } from './KuafuFightMgr';

/** pending: towns, ranks and buffs that panels ask for */
export class KuafuFightMsgHdlr extends MsgHdlr {
  static override requests = {
    [Net.NetMsg_KUAFUFIGHT_KFHegemonyRevive]: request('KFHegemonyReviveReq'),
    [Net.NetMsg_KUAFUFIGHT_KFHegemonyChariot]: request('KFHegemonyChariotReq', undefined, () => KuafuFightMgr.ins().setHasBecameCar(true)),
    [Net.NetMsg_KUAFUFIGHT_AwardHegemonyScore]: request('AwardHegemonyScoreReq'),
  };
  static override pushes = {
    [Net.NetMsg_KUAFUFIGHT_onKFHegemonyInfoNty]: push('KFHegemonyInfoNty', (info) => KuafuFightMgr.ins().initInfo(info)),
    [Net.NetMsg_KUAFUFIGHT_onKFHegemonyTownInfoNty]: push('KFHegemonyTownInfoNty', ({ updates }) => KuafuFightMgr.ins().setTownInfos(updates)),
    [Net.NetMsg_KUAFUFIGHT_onKFHegemonyScoreNty]: push('KFHegemonyScoreNty', (progress) => KuafuFightMgr.ins().initProgress(progress)),
    [Net.NetMsg_KUAFUFIGHT_onKFHegemonyCampScoreNty]: push('KFHegemonyCampScoreNty', ({ ranks }) => KuafuFightMgr.ins().setCampRankInfos(ranks)),
    [Net.NetMsg_KUAFUFIGHT_onKFHegemonyEndNty]: push('KFHegemonyEndNty', (end) => KuafuFightMgr.ins().initKuafuFightEndNty(end)),
  };
}
