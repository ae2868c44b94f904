/*
 * Keeps what the server last told about the cross-server boss: its event, chests, rankings and
 * end. Message handlers write through the init methods and the rest of the game reads through the
 * getters. Before the first info message the event counts as closed.
 */
import { Activity_KuafuBoss } from '../../ids/activities';
import type { Messages } from '../../ids/messages';
import { singlePerLogin } from '../../platform/single';
import { EventMgr } from '../../common/event/EventMgr';

type PersonalRank = Messages['KFBossPersonalRankNty']['ranks'][number];
type GuildRank = Messages['KFBossGuildRankNty']['ranks'][number];

/** The cross-server boss, as the server last told it. */
export class KuafuBossMgr extends EventMgr<Messages['KFBossEndNty']> {
  static ins = singlePerLogin(() => new KuafuBossMgr());
  /**
   * Null until the first info message; the getters then fall back to closed, level 1 and time 0.
   */
  private info: Messages['KFBossInfoNty'] | null = null;
  private chestCount = 0;
  private personalRanks: readonly PersonalRank[] = [];
  private guildRanks: readonly GuildRank[] = [];

  initKFBossInfoNty(info: Messages['KFBossInfoNty']): void {
    this.setReviveCountdown(info.reviveCountdown);
    // Must run before the new info is stored, since isOpen still reads the old one here. The other
    // way round both arguments would be equal and no opening could be noticed.
    this.noticeOpening(this.isOpen(), info.isOpen, Activity_KuafuBoss);
    this.info = info;
  }
  isOpen = (): boolean => this.info?.isOpen ?? false;
  /**
   * Never below 1, so a missing level or a level of 0 still gives 1.
   */
  getBossLv = (): number => Math.max(this.info?.bossLv ?? 1, 1);
  /** Server times in seconds. */
  getCloseTime = (): number => this.info?.closeTime ?? 0;
  getBossAppearTime = (): number => this.info?.bossAppearTime ?? 0;

  initKFBossHpNty(hp: Messages['KFBossHpNty']): void {
    this.boss = hp;
  }

  initKFBossChestInfoNty({ chestCount }: Messages['KFBossChestInfoNty']): void {
    this.chestCount = chestCount;
  }
  getChestRemainderCount = (): number => this.chestCount;
  initPersonalRanks(ranks: readonly PersonalRank[]): void {
    this.personalRanks = ranks;
  }
  getPersonalRanks = (): readonly PersonalRank[] => this.personalRanks;
  initGuildRanks(ranks: readonly GuildRank[]): void {
    this.guildRanks = ranks;
  }
  getGuildRanks = (): readonly GuildRank[] => this.guildRanks;

  /**
   * Stays until it is cleared, so a panel that comes up later can still find it. A newer end
   * replaces one that was not shown.
   */
  initKFBossEndNty(end: Messages['KFBossEndNty']): void {
    this.end = end;
  }
  /** The end of an event that the player missed, until the HUD has shown it. */
  getKFBossEndNty = (): Messages['KFBossEndNty'] | null => this.end;
  clearKFBossEndNty(): void {
    this.end = null;
  }
}
