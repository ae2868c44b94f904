import { EventMgr } from '../../common/event/EventMgr';
import { sameId } from '../../engine/ids';
import type { Messages } from '../../ids/messages';
import { single, singlePerLogin } from '../../platform/single';
import { withProps } from '../../platform/withProps';
import { RoleMgr } from '../../role/RoleMgr';

type End = Messages['GuildBossEndNty'];
type PersonalRank = Messages['GuildBossPersonalRank'];
type GuildRank = Messages['GuildBossGuildRank'];

/** How the last event ended, and for whom. A role that comes back after a lost connection still sees it. */
const lastEnd = single(() => ({ nty: null as End | null, roleId: 0 }));

/** The guild boss, as the server last told it. */
export class GuildBossMgr extends EventMgr {
  static ins = singlePerLogin(() => new GuildBossMgr());
  private info: Messages['GuildBossInfoNty'] | null = null;
  private personalRanks: readonly PersonalRank[] = [];
  private guildRanks: readonly GuildRank[] = [];

  initGuildBossInfoNty(info: Messages['GuildBossInfoNty']): void {
    this.info = info;
    this.setReviveCountdown(info.reviveCountdown);
  }
  isOpen = (): boolean => this.info?.isOpen ?? false;
  /** Server seconds at which the boss appears again, and at which the running event ends. */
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

  initGuildBossEndNty(nty: End): void {
    withProps(lastEnd(), { nty, roleId: RoleMgr.ins().getRoleId() });
  }
  /** The end of an event that the player missed, until the HUD has shown it. */
  getGuildBossEndNty(): End | null {
    const { nty, roleId } = lastEnd();
    return sameId(roleId, RoleMgr.ins().getRoleId()) ? nty : null;
  }
  clearGuildBossEndNty(): void {
    lastEnd().nty = null;
  }
}
