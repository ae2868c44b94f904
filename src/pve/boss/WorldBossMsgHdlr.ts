/*
 * Connects the world boss messages to WorldBossMgr. Requests turn arguments into message fields,
 * replies and pushes are stored in the manager, and the listed dot events go with them.
 */
import { MsgHdlr, push, request } from '../../boot/MsgHdlr';
import { DotEvent_ShopCondChange, DotEvent_WorldBossInfo } from '../../ids/dotEvents';
import * as Net from '../../ids/netMessages';
import { Shop_PublicBoss } from '../../ids/shops';
import { WorldBossMgr } from './WorldBossMgr';

/**
 * Looked up at each use, because the manager is created per login.
 */
const mgr = (): WorldBossMgr => WorldBossMgr.ins();

export class WorldBossMsgHdlr extends MsgHdlr {
  static override requests = {
    [Net.NetMsg_WORLDBOSS_BossInfo]: request('RefreshUniversalReq'),
    [Net.NetMsg_WORLDBOSS_BuyChanglle]: request('BuyChallengeCountReq', undefined, (reply) => mgr().refreshChanglle(reply), [
      [DotEvent_WorldBossInfo],
    ]),
    [Net.NetMsg_WORLDBOSS_BossMention]: request(
      'BossTipsReq',
      (bossIds: readonly number[]) => ({ bossIds: [...bossIds] }),
      ({ bossIds }) => mgr().refreshBossMention(bossIds),
      { isWhole: true },
    ),
    [Net.NetMsg_WORLDBOSS_BossHurt]: request(
      'BossHurtInfoReq',
      (bossId: number) => ({ bossId }),
      (reply) => mgr().initBossHurt(reply),
    ),
  };
  /**
   * The info push also concerns the shop, whose progress is the challenge count in personalInfo.
   * The revive push stores nothing and has just its dot event.
   */
  static override pushes = {
    [Net.NetMsg_WORLDBOSS_onBossInfoNty]: push('UniversalBossNty', (nty) => mgr().initBossInfo(nty), [
      [DotEvent_WorldBossInfo],
      [DotEvent_ShopCondChange, Shop_PublicBoss],
    ]),
    [Net.NetMsg_WORLDBOSS_onBossReviveNty]: push('BossReviveNty', undefined, [[DotEvent_WorldBossInfo]]),
  };
}
