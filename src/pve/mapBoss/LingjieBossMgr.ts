/*
 * Keeps the latest server messages about these bosses for the panels to read. LingjieBossMsgHdlr
 * writes through the init methods, and the panels ask the getters. Most messages replace the one
 * before as a whole, while rankings pushed by the server are kept for each boss.
 */
import { SN } from '../../boot/SN';
import { EventMgr } from '../../common/event/EventMgr';
import type { Messages } from '../../ids/messages';
import { singlePerLogin } from '../../platform/single';

type Rank = Messages['LingjieBossRankNty']['ranks'][number];
type ViewRank = Messages['ViewLingjieBossRankRes']['ranks'][number];

export const LingjieBoss_Alive = 0;
export const LingjieBoss_Dead = 1;
export const LingjieBoss_NotOpen = 2;

/** The lingjie bosses, as the server last told them. */
export class LingjieBossMgr extends EventMgr {
  static ins = singlePerLogin(() => new LingjieBossMgr());
  /**
   * The fields begin with message objects, so the getters can be called before the server has sent
   * anything.
   */
  private info = SN.PBMSG('LingjieBossInfoNty');
  private own = SN.PBMSG('LingjieBossPersonalInfoNty');
  private drawn = SN.PBMSG('LingjieBossRewardNty');
  private states: ReadonlyMap<number, number> = new Map();
  private levels: ReadonlyMap<number, number> = new Map();
  /** The ranking of each boss. */
  private readonly ranks = new Map<number, readonly Rank[]>();
  private viewed = SN.PBMSG('ViewLingjieBossRankRes');

  initBossStateInfos(infos: Messages['LingjieBossSimpleNty']['bossInfo']): void {
    // A new map each time: a boss that is absent from the latest message loses its old state and
    // counts as not open.
    this.states = new Map(infos.map(({ bossId, state }) => [bossId, state]));
  }
  getBossStateByBossId = (bossId: number): number => this.states.get(bossId) ?? LingjieBoss_NotOpen;
  initBossLvInfos(infos: Messages['LingjieBossSimpleNty']['bossLv']): void {
    this.levels = new Map(infos.map(({ bossId, lv }) => [bossId, lv]));
  }
  /**
   * Level 1 stands in until the server names a level.
   */
  getBossLvByBossId = (bossId: number): number => this.levels.get(bossId) ?? 1;

  initBossInfos(info: Messages['LingjieBossInfoNty']): void {
    this.info = info;
  }
  isOpen = (): boolean => this.info.isOpen;
  /** The boss of the map that the role is on. */
  getBossId = (): number => this.info.bossId;

  initBossHpInfos(hp: Messages['LingjieBossHpNty']): void {
    this.boss = hp;
  }

  initBossPersonalInfos(own: Messages['LingjieBossPersonalInfoNty']): void {
    this.own = own;
    // The countdown is kept by the base class; a successful revive request clears it.
    this.setReviveCountdown(own.reviveCountdown);
  }
  /** Activity buffs, and how often each was bought. */
  getBuffs = (): readonly Messages['CommonKV1'][] => this.own.buffs;
  getBuffBuyCnt = (): number => this.own.buyCnt;

  initBossRankInfos({ bossId, ranks }: Messages['LingjieBossRankNty']): void {
    this.ranks.set(bossId, ranks);
  }
  /**
   * Undefined until a ranking of this boss has arrived, unlike the viewed ranking below, which is
   * then an empty list.
   */
  getCurRankInfos = (bossId: number): readonly Rank[] | undefined => this.ranks.get(bossId);
  /** The ranking of a boss that the player asked for. */
  initViewRankInfos(viewed: Messages['ViewLingjieBossRankRes']): void {
    this.viewed = viewed;
  }
  /**
   * Just one viewed ranking is kept. If it belongs to boss 2, asking for boss 3 gives an empty
   * list, not the rows of the wrong boss.
   */
  getViewRankInfos = (bossId: number): readonly ViewRank[] => (this.viewed.bossId === bossId ? this.viewed.ranks : []);

  initDrawRewardCountInfo(drawn: Messages['LingjieBossRewardNty']): void {
    this.drawn = drawn;
  }
  /** Rewards of each kind that the role has had. */
  getDrawRewardCountInfo = (): Messages['LingjieBossRewardNty'] => this.drawn;
}
