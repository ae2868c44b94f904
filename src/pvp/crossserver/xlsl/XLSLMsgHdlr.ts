import { MsgHdlr, push, request } from '../../../boot/MsgHdlr';
import * as Net from '../../../ids/netMessages';
import { XLSLMgr } from './XLSLMgr';

export class XLSLMsgHdlr extends MsgHdlr {
  static override requests = {
    [Net.NetMsg_XLSL_KFXiuluoRevive]: request('KFXiuluoReviveReq'),
    [Net.NetMsg_XLSL_AwardXiuluoScore]: request('AwardXiuluoScoreReq'),
    [Net.NetMsg_XLSL_ViewKFXiuluoRank]: request('ViewKFXiuluoRankReq', ({ rankType }: { rankType: number }) => ({ rankType })),
  };
  static override pushes = {
    [Net.NetMsg_XLSL_onKFXiuluoInfoNty]: push('KFXiuluoInfoNty', (info) => XLSLMgr.ins().initInfo(info)),
    [Net.NetMsg_XLSL_onKFXiuluoReviveInfoNty]: push('KFXiuluoReviveInfoNty', (state) => XLSLMgr.ins().initState(state)),
    [Net.NetMsg_XLSL_onKFXiuluoChestInfoNty]: push('KFXiuluoChestInfoNty', (chests) => XLSLMgr.ins().initChests(chests)),
    [Net.NetMsg_XLSL_onKFXiuluoScoreNty]: push('KFXiuluoScoreNty', (progress) => XLSLMgr.ins().initProgress(progress)),
    [Net.NetMsg_XLSL_onKFXiuluoBossHpNty]: push('KFXiuluoBossHpNty', (boss) => XLSLMgr.ins().initXLSLBossHpNty(boss)),
    [Net.NetMsg_XLSL_onKFXiuluoEndNty]: push('KFXiuluoEndNty', (end) => XLSLMgr.ins().initXLSLEndNty(end)),
    [Net.NetMsg_XLSL_onKFXiuluoRankNty]: push('KFXiuluoRankNty'),
  };
}
