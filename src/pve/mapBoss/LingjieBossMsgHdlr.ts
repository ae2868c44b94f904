/*
 * Connects the network messages of these bosses with LingjieBossMgr. Requests go out when a panel
 * asks, and their replies may update the manager; pushes come unasked, and each goes to the
 * matching init method.
 */
import { MsgHdlr, push, request } from '../../boot/MsgHdlr';
import * as Net from '../../ids/netMessages';
import { LingjieBossMgr } from './LingjieBossMgr';

/**
 * Looked up for each message instead of being held, since the manager is made with singlePerLogin.
 */
const mgr = (): LingjieBossMgr => LingjieBossMgr.ins();

export class LingjieBossMsgHdlr extends MsgHdlr {
  /**
   * A purchase has no step for its reply: the changed buffs and count come with the push of the
   * personal info.
   */
  static override requests = {
    [Net.NetMsg_LINGJIEBOSS_ViewLingjieBossRank]: request(
      'ViewLingjieBossRankReq',
      (p: { bossId: number }) => p,
      (ranking) => mgr().initViewRankInfos(ranking),
    ),
    [Net.NetMsg_LINGJIEBOSS_LingjieBossRevive]: request('LingjieBossReviveReq', undefined, () => mgr().clearReviveCountdown()),
    [Net.NetMsg_LINGJIEBOSS_LingjieBossBuy]: request('LingjieBossBuyReq'),
  };
  static override pushes = {
    [Net.NetMsg_LINGJIEBOSS_onLingjieBossSimpleNty]: push('LingjieBossSimpleNty', ({ bossInfo, bossLv }) => {
      // One push fills two maps, states and levels, so both are renewed before the handler ends.
      mgr().initBossStateInfos(bossInfo);
      mgr().initBossLvInfos(bossLv);
    }),
    [Net.NetMsg_LINGJIEBOSS_onLingjieBossInfoNty]: push('LingjieBossInfoNty', (info) => mgr().initBossInfos(info)),
    [Net.NetMsg_LINGJIEBOSS_onLingjieBossPersonalInfoNty]: push('LingjieBossPersonalInfoNty', (own) => mgr().initBossPersonalInfos(own)),
    [Net.NetMsg_LINGJIEBOSS_onLingjieBossHpNty]: push('LingjieBossHpNty', (hp) => mgr().initBossHpInfos(hp)),
    [Net.NetMsg_LINGJIEBOSS_onLingjieBossRankNty]: push('LingjieBossRankNty', (ranks) => mgr().initBossRankInfos(ranks)),
    [Net.NetMsg_LINGJIEBOSS_onLingjieBossRewardNty]: push('LingjieBossRewardNty', (drawn) => mgr().initDrawRewardCountInfo(drawn)),
  };
}
