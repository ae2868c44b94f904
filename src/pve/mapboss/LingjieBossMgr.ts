import { SN } from '../../boot/SN';
import type { Messages } from '../../ids/messages';
import { singlePerLogin } from '../../platform/single';
import { EventMgr } from '../../common/event/EventMgr';

type Rank = Messages['LingjieBossRankNty']['ranks'][number];

/** The lingjie bosses, as the server last told them. pending: what their panels ask */
export class LingjieBossMgr extends EventMgr {
  static ins = singlePerLogin(() => new LingjieBossMgr());
  private info = SN.PBMSG('LingjieBossInfoNty');
  /** By the boss. */
  private readonly ranks = new Map<number, readonly Rank[]>();

  initBossInfos(info: Messages['LingjieBossInfoNty']): void {
    this.info = info;
  }
  isOpen = (): boolean => this.info.isOpen;
  /** The boss of the map that the role is on. */
  getBossId = (): number => this.info.bossId;

  initBossHpInfos(hp: Messages['LingjieBossHpNty']): void {
    this.boss = hp;
  }

  initBossPersonalInfos({ reviveCountdown }: Messages['LingjieBossPersonalInfoNty']): void {
    this.setReviveCountdown(reviveCountdown);
  }
  initBossRankInfos({ bossId, ranks }: Messages['LingjieBossRankNty']): void {
    this.ranks.set(bossId, ranks);
  }
  getCurRankInfos = (bossId: number): readonly Rank[] | undefined => this.ranks.get(bossId);
}
