import { MsgHdlr, push, request } from '../../boot/MsgHdlr';
import * as Net from '../../ids/netMessages';
import { LingjieBossMgr } from './LingjieBossMgr';

/** pending: the states of all bosses, buffs and rewards */
export class LingjieBossMsgHdlr extends MsgHdlr {
  static override requests = {
    [Net.NetMsg_LINGJIEBOSS_LingjieBossRevive]: request('LingjieBossReviveReq', undefined, () => LingjieBossMgr.ins().clearReviveCountdown()),
  };
  static override pushes = {
    [Net.NetMsg_LINGJIEBOSS_onLingjieBossInfoNty]: push('LingjieBossInfoNty', (info) => LingjieBossMgr.ins().initBossInfos(info)),
    [Net.NetMsg_LINGJIEBOSS_onLingjieBossPersonalInfoNty]: push('LingjieBossPersonalInfoNty', (info) =>
      LingjieBossMgr.ins().initBossPersonalInfos(info),
    ),
    [Net.NetMsg_LINGJIEBOSS_onLingjieBossHpNty]: push('LingjieBossHpNty', (hp) => LingjieBossMgr.ins().initBossHpInfos(hp)),
    [Net.NetMsg_LINGJIEBOSS_onLingjieBossRankNty]: push('LingjieBossRankNty', (ranks) => LingjieBossMgr.ins().initBossRankInfos(ranks)),
  };
}
