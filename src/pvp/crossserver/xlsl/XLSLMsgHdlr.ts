/*
 * Ties the event's network messages to XLSLMgr, which keeps the last state of each kind for the
 * panels to read. Requests store nothing from their answers here; what the manager knows of the
 * event comes from the pushes. The ranking push is registered without a step that stores it.
 */
import { MsgHdlr, push, request } from '../../../boot/MsgHdlr';
import { openPanel } from '../../../common/openPanel';
import * as Net from '../../../ids/netMessages';
import { Panel_XLSLReviveUI } from '../../../ids/panels';
import { SceneUtil } from '../../../world/scene/SceneUtil';
import { XLSLMgr } from './XLSLMgr';

/** Offers a revival: on the second map a dead role has nothing else to choose from; the first one shows its own offer all the time. */
function offerRevival(): void {
  // Runs when the server refuses a revival. Both conditions must hold: on the first map, or with a
  // countdown of 0, nothing opens.
  if (SceneUtil.isInXLSL2Scene() && XLSLMgr.ins().getReviveCountdown() > 0) openPanel(Panel_XLSLReviveUI);
}

export class XLSLMsgHdlr extends MsgHdlr {
  /**
   * Only the revival has a step for refusal, and only the ranking takes a parameter, the type of
   * ranking wanted.
   */
  static override requests = {
    [Net.NetMsg_XLSL_KFXiuluoRevive]: request('KFXiuluoReviveReq', undefined, undefined, { refused: offerRevival }),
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
