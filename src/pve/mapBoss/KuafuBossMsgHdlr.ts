/*
 * Connects the messages of the cross-server boss to its manager. Requests ask for rankings or a
 * revival, and pushes store what the server tells.
 */
import { MsgHdlr, push, request } from '../../boot/MsgHdlr';
import * as Net from '../../ids/netMessages';
import { KuafuBossMgr } from './KuafuBossMgr';

export class KuafuBossMsgHdlr extends MsgHdlr {
  /**
   * The ranking requests handle no answer of their own; the lists arrive through the pushes below.
   * The revive countdown is cleared by the answer, not by the tap.
   */
  static override requests = {
    [Net.NetMsg_KUAFUBOSS_ViewKFBossPersonalRank]: request('ViewKFBossPersonalRankReq'),
    [Net.NetMsg_KUAFUBOSS_ViewKFBossGuildRank]: request('ViewKFBossGuildRankReq'),
    [Net.NetMsg_KUAFUBOSS_KFBossRevive]: request('KFBossReviveReq', undefined, () => KuafuBossMgr.ins().clearReviveCountdown()),
  };
  /**
   * Each push replaces the stored value as a whole. The info message also sets the revive
   * countdown, so it can start one again after a revival has cleared it.
   */
  static override pushes = {
    [Net.NetMsg_KUAFUBOSS_onKFBossPersonalRankNty]: push('KFBossPersonalRankNty', ({ ranks }) => KuafuBossMgr.ins().initPersonalRanks(ranks)),
    [Net.NetMsg_KUAFUBOSS_onKFBossGuildRankNty]: push('KFBossGuildRankNty', ({ ranks }) => KuafuBossMgr.ins().initGuildRanks(ranks)),
    [Net.NetMsg_KUAFUBOSS_onKFBossHpNty]: push('KFBossHpNty', (hp) => KuafuBossMgr.ins().initKFBossHpNty(hp)),
    [Net.NetMsg_KUAFUBOSS_onKFBossEndNty]: push('KFBossEndNty', (end) => KuafuBossMgr.ins().initKFBossEndNty(end)),
    [Net.NetMsg_KUAFUBOSS_onKFBossInfoNty]: push('KFBossInfoNty', (info) => KuafuBossMgr.ins().initKFBossInfoNty(info)),
    [Net.NetMsg_KUAFUBOSS_onKFBossChestInfoNty]: push('KFBossChestInfoNty', (chests) => KuafuBossMgr.ins().initKFBossChestInfoNty(chests)),
  };
}
