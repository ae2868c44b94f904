import { SN } from '../../boot/SN';
import type { Messages } from '../../ids/messages';
import { singleState } from '../../platform/single';
import { EventMgr } from '../../common/event/EventMgr';

type PersonalRank = Messages['GuildBossPersonalRankNty']['ranks'][number];
type GuildRank = Messages['GuildBossGuildRankNty']['ranks'][number];

/** The guild boss, as the server last told it. */
export class GuildBossMgr extends EventMgr<Messages['GuildBossEndNty']> {
  static ins = singleState(() => new GuildBossMgr());
  private info: Messages['GuildBossInfoNty'] | null = null;
  private personalRanks: readonly PersonalRank[] = [];
  private guildRanks: readonly GuildRank[] = [];

  /** Its result and ranks are still shown after a new log-in. */
  clear(): void {
    this.clearReviveCountdown();
    this.info = SN.PBMSG('GuildBossInfoNty');
  }
  initGuildBossInfoNty(info: Messages['GuildBossInfoNty']): void {
    this.info = info;
    this.setReviveCountdown(info.reviveCountdown);
  }
  isOpen = (): boolean => this.info?.isOpen ?? false;
  getReviveTime = (): number => this.info?.reviveTime ?? 0;
  getCloseTime = (): number => this.info?.closeTime ?? 0;
  getBossLv = (): number => Math.max(this.info?.bossLv ?? 1, 1);
  getGuildRankLast = (): number => this.info?.guildRankLast ?? 0;
  override getReviveCountdown(): number {
    return this.info ? super.getReviveCountdown() : 0;
  }

  initGuildBossHpNty(hp: Messages['GuildBossHpNty']): void {
    this.boss = hp;
  }

  initPersonalRanks(ranks: readonly PersonalRank[]): void {
    this.personalRanks = ranks;
  }
  getPersonalRanks = (): readonly PersonalRank[] => this.personalRanks;
  initGuildRanks(ranks: readonly GuildRank[]): void {
    this.guildRanks = ranks;
  }
  getGuildRanks = (): readonly GuildRank[] => this.guildRanks;

  initGuildBossEndNty(end: Messages['GuildBossEndNty']): void {
    this.end = end;
  }
  /** The end of an event that the player missed, until the HUD has shown it. */
  getGuildBossEndNty = (): Messages['GuildBossEndNty'] | null => this.end;
  clearGuildBossEndNty(): void {
    this.end = null;
  }
}
