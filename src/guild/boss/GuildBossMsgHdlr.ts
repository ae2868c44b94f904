/*
 * Connects the guild boss messages to the managers. What the server pushes is written to
 * GuildBossMgr, or for the shop's opening times to GuildBossShopMgr, and the panels read it there.
 */
import { MsgHdlr, push, request } from '../../boot/MsgHdlr';
import * as Net from '../../ids/netMessages';
import { GuildBossMgr } from './GuildBossMgr';
import { GuildBossShopMgr } from './GuildBossShopMgr';

/** The fight against the guild boss, and the shop after it. */
export class GuildBossMsgHdlr extends MsgHdlr {
  /**
   * The two ranking requests store nothing here: their replies serve the callback of whoever
   * asked, while the manager's rankings are filled by the pushes below. A granted revival clears
   * the countdown; a refused one leaves it running.
   */
  static override requests = {
    [Net.NetMsg_GUILDBOSS_ViewGuildBossPersonalRank]: request('ViewGuildBossPersonalRankReq'),
    [Net.NetMsg_GUILDBOSS_ViewGuildBossGuildRank]: request('ViewGuildBossGuildRankReq'),
    [Net.NetMsg_GUILDBOSS_GuildBossRevive]: request('GuildBossReviveReq', undefined, () => GuildBossMgr.ins().clearReviveCountdown()),
  };
  /**
   * A pushed ranking replaces the one held before; it is not merged into it.
   */
  static override pushes = {
    [Net.NetMsg_GUILDBOSS_onGuildBossPersonalRankNty]: push('GuildBossPersonalRankNty', ({ ranks }) => GuildBossMgr.ins().initPersonalRanks(ranks)),
    [Net.NetMsg_GUILDBOSS_onGuildBossGuildRankNty]: push('GuildBossGuildRankNty', ({ ranks }) => GuildBossMgr.ins().initGuildRanks(ranks)),
    [Net.NetMsg_GUILDBOSS_onGuildBossHpNty]: push('GuildBossHpNty', (hp) => GuildBossMgr.ins().initGuildBossHpNty(hp)),
    [Net.NetMsg_GUILDBOSS_onGuildBossEndNty]: push('GuildBossEndNty', (end) => GuildBossMgr.ins().initGuildBossEndNty(end)),
    [Net.NetMsg_SHOP_GuildBossShopStartNty]: push('GuildBossShopStartNty', ({ startTime, endTime }) =>
      GuildBossShopMgr.ins().initTime(startTime, endTime),
    ),
    [Net.NetMsg_GUILDBOSS_onGuildBossInfoNty]: push('GuildBossInfoNty', (info) => GuildBossMgr.ins().initGuildBossInfoNty(info)),
  };
}
