import { FuncMgr } from '../../app/FuncMgr';
import { SN } from '../../boot/SN';
import { Activity_KuafuBoss } from '../../ids/activities';
import { Func_PlayActivityOpenNotice } from '../../ids/functions';
import { LocalMsg_PLAYACTIVITY_Open } from '../../ids/localMessages';
import type { Messages } from '../../ids/messages';
import { Clock } from '../../platform/Clock';
import { forThisLogin, singlePerLogin } from '../../platform/single';
import { BossMapMgr } from '../BossMapMgr';

type PersonalRank = Messages['KFBossPersonalRankNty']['ranks'][number];
type GuildRank = Messages['KFBossGuildRankNty']['ranks'][number];

/** The cross-server boss, as the server last told it. */
export class KuafuBossMgr extends BossMapMgr {
  static ins = singlePerLogin(() => new KuafuBossMgr());
  private info: Messages['KFBossInfoNty'] | null = null;
  private hp: Messages['KFBossHpNty'] | null = null;
  private end: Messages['KFBossEndNty'] | null = null;
  private chestCount = 0;
  private personalRanks: readonly PersonalRank[] = [];
  private guildRanks: readonly GuildRank[] = [];

  /** Tells the player once that it has opened. */
  initKFBossInfoNty(info: Messages['KFBossInfoNty']): void {
    const opens = info.isOpen && !this.isOpen();
    this.setReviveCountdown(info.reviveCountdown);
    this.info = info;
    if (!opens || !FuncMgr.ins().isFuncOpen(Func_PlayActivityOpenNotice)) return;
    Clock.ins().nextFrame(forThisLogin(() => SN.DLM(LocalMsg_PLAYACTIVITY_Open, { activity_id: Activity_KuafuBoss })));
  }
  isOpen = (): boolean => this.info?.isOpen ?? false;
  getBossLv = (): number => Math.max(this.info?.bossLv ?? 1, 1);
  /** Server times in seconds. */
  getCloseTime = (): number => this.info?.closeTime ?? 0;
  getBossAppearTime = (): number => this.info?.bossAppearTime ?? 0;

  initKFBossHpNty(hp: Messages['KFBossHpNty']): void {
    this.hp = hp;
  }
  getBossHp = (): number => this.hp?.hp ?? 0;
  getBossMaxHp = (): number => Math.max(this.hp?.maxHp ?? 1, 1);
  getBossShieldHp = (): number => this.hp?.shieldHp ?? 0;
  getBossMaxShieldHp = (): number => Math.max(this.hp?.maxShieldHp ?? 1, 1);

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

  initKFBossEndNty(end: Messages['KFBossEndNty']): void {
    this.end = end;
  }
  /** The end of an event that the player missed, until the HUD has shown it. */
  getKFBossEndNty = (): Messages['KFBossEndNty'] | null => this.end;
  clearKFBossEndNty(): void {
    this.end = null;
  }
}
