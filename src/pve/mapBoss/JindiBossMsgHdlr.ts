/*
 * Connects the messages of the forbidden land to its manager. Requests carry the player's actions
 * and pushes bring the server's state; the handlers here only store, and panels read the result
 * from the manager.
 */
import { MsgHdlr, push, request } from '../../boot/MsgHdlr';
import { DotEvent_JindiBossPersonalInfo } from '../../ids/dotEvents';
import * as Net from '../../ids/netMessages';
import { JindiBossMgr } from './JindiBossMgr';

/**
 * Looked up for each message, so no manager from an earlier login is held here.
 */
const mgr = (): JindiBossMgr => JindiBossMgr.ins();

export class JindiBossMsgHdlr extends MsgHdlr {
  /**
   * Bought ownerships are answered with both counts, and both are stored. The chosen bosses are
   * copied into a new array for sending, and the answer's list then replaces the manager's.
   */
  static override requests = {
    [Net.NetMsg_JINDIBOSS_JindiBossState]: request('JindiBossStateReq'),
    [Net.NetMsg_JINDIBOSS_JindiBossBuyCount]: request('JindiBossBuyCountReq', undefined, ({ buyCnt, count }) => {
      mgr().setOwnerBuyCnt(buyCnt);
      mgr().setOwnerCnt(count);
    }),
    [Net.NetMsg_JINDIBOSS_JindiBossTips]: request(
      'JindiBossTipsReq',
      ({ bossTips }: { bossTips: readonly number[] }) => ({ bossTips: [...bossTips] }),
      ({ bossTips }) => mgr().setBossTips(bossTips),
      { isWhole: true },
    ),
    [Net.NetMsg_JINDIBOSS_JindiBossRevive]: request('JindiBossReviveReq'),
    [Net.NetMsg_JINDIBOSS_JindiBossBuy]: request('JindiBossBuyReq'),
  };
  /**
   * The scene and the hit point messages both set the boss in the manager, so the later one
   * counts. The revive message stores nothing here.
   */
  static override pushes = {
    [Net.NetMsg_JINDIBOSS_onJindiBossStateNty]: push('JindiBossStateNty', (state) => mgr().initBossStateInfo(state)),
    [Net.NetMsg_JINDIBOSS_onJindiBossSceneNty]: push('JindiBossSceneNty', (scene) => mgr().initBossSceneInfo(scene)),
    [Net.NetMsg_JINDIBOSS_onJindiBossPersonalInfoNty]: push('JindiBossPersonalInfoNty', (info) => mgr().initPersonalInfo(info), [
      [DotEvent_JindiBossPersonalInfo],
    ]),
    [Net.NetMsg_JINDIBOSS_onJindiBossReviveNty]: push('JindiBossReviveNty'),
    [Net.NetMsg_JINDIBOSS_onJindiBossHpInfoNty]: push('JindiBossHpInfoNty', (hp) => mgr().initBossHpInfo(hp)),
    [Net.NetMsg_JINDIBOSS_onJindiBossOwnerNty]: push('JindiBossOwnerNty', (owner) => mgr().initOwnerInfo(owner)),
  };
}
