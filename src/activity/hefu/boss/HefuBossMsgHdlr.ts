/*
 * Ties the network messages of the merged server's bosses to HefuBossMgr: the boss list arrives as
 * a reply, the challenge count as a push that also names a dot event.
 */
import { MsgHdlr, push, request } from '../../../boot/MsgHdlr';
import { DotEvent_HefuBossInfo } from '../../../ids/dotEvents';
import * as Net from '../../../ids/netMessages';
import { HefuBossMgr } from './HefuBossMgr';

export class HefuBossMsgHdlr extends MsgHdlr {
  /**
   * The ranking's reply is not stored; the panels that ask read it in their own callbacks.
   */
  static override requests = {
    [Net.NetMsg_HEFUBOSS_ViewHefuBossInfo]: request('ViewHefuBossInfoReq', undefined, ({ infos }) => HefuBossMgr.ins().initBossInfo(infos)),
    [Net.NetMsg_HEFUBOSS_ViewHefuBossRank]: request('ViewHefuBossRankReq', (p: { bossId: number }) => p),
  };
  static override pushes = {
    [Net.NetMsg_HEFUBOSS_onHefuInfoNty]: push('HefuBossInfoNty', ({ challengeCount }) => HefuBossMgr.ins().initCount(challengeCount), [
      [DotEvent_HefuBossInfo],
    ]),
  };
}
