/*
 * Keeps the hurt ranking of a boss fight and the boss's hp for whoever displays them. A list from
 * outside fills the ranking; after that statistics adds the damage of each hit to the player's own
 * entry, sorts again and sends a message to refresh. It counts only while init has set the fight
 * type that needs it.
 */
import { SN } from '../../boot/SN';
import { sameId } from '../../engine/ids';
import { FightType_HurtRankBoss } from '../../ids/fightTypes';
import { LocalMsg_Battle_RefreshBossHurtRank } from '../../ids/localMessages';
import { single } from '../../platform/single';
import { RoleMgr } from '../../role/RoleMgr';
import { type BattleRecorder_DefData, hpDeltas } from '../battleRecord';
import { HitState } from '../hitStates';

export interface BSHurtRankInfo {
  roleId: number;
  name: string;
  hurt: number;
}

/** Who has hurt the boss most in the fight being played, and what the boss has left. */
export class BattleStatistics {
  static ins = single(() => new BattleStatistics());
  fight_type = 0;
  /** The highest first; that of the fishery as the server sent it. */
  bsinfos: BSHurtRankInfo[] = [];
  boss_hp = 0;
  boss_max_hp = 0;

  init(fightType: number): void {
    // Leaves the ranking as it is; clear or a new list replaces it.
    this.fight_type = fightType;
  }
  /**
   * The boss's hp values stay as they were.
   */
  clear(): void {
    this.fight_type = 0;
    this.bsinfos = [];
  }
  isNeedStatistics = (): boolean => this.fight_type === FightType_HurtRankBoss;

  initRankInfo(list: readonly BSHurtRankInfo[]): void {
    // Fresh entries, because changeSelfHurt adds to them in place and must not alter the caller's
    // list.
    this.bsinfos = list.map(({ roleId, name, hurt }) => ({ roleId, name, hurt }));
    this.sort();
  }
  initKuafuFisheryRankInfo(list: readonly { roleId: number; name: string; score: number }[]): void {
    this.bsinfos = list.map(({ roleId, name, score }) => ({ roleId, name, hurt: score }));
  }
  private sort(): void {
    this.bsinfos.sort((a, b) => b.hurt - a.hurt);
  }

  getHurtRankInfos = (): readonly BSHurtRankInfo[] => this.bsinfos;
  getHurtRankInfoByIndex = (index: number): BSHurtRankInfo | undefined => this.bsinfos[index];
  getSelfHurtInfo(): BSHurtRankInfo | undefined {
    return this.bsinfos.find(({ roleId }) => sameId(roleId, RoleMgr.ins().getRoleId()));
  }
  hasSelfHurtInfo = (): boolean => !!this.getSelfHurtInfo();
  /** From 1; behind all others while the player is not among them. */
  getSelfHurtRank(): number {
    const own = this.getSelfHurtInfo();
    // At index 2 the rank is 3; missing from a list of 5 it is 6.
    return (own ? this.bsinfos.indexOf(own) : this.bsinfos.length) + 1;
  }
  getSelfHurt = (): number => this.getSelfHurtInfo()?.hurt ?? 0;
  createSelfInfo(hurt: number): void {
    // Doesn't look for an entry that already exists, so callers check hasSelfHurtInfo first.
    this.bsinfos.push({ roleId: RoleMgr.ins().getRoleId(), name: RoleMgr.ins().getName(), hurt });
    this.sort();
  }
  changeSelfHurt(delta: number): void {
    // Needs an entry of the player and throws without one.
    this.getSelfHurtInfo()!.hurt += delta;
    this.sort();
  }

  /** Counts a hit that the player's side has landed. */
  statistics({ hit_status, def_attr_change }: BattleRecorder_DefData): void {
    if (!this.isNeedStatistics()) return;
    // Gains of hp don't lower the count: deltas of -120, 30 and -50 make a hurt of 170. A dodged
    // hit counts as 0 but still puts the player into the ranking.
    const losses = hit_status === HitState.Dodged ? [] : hpDeltas(def_attr_change).filter((delta) => delta < 0);
    const hurt = losses.reduce((sum, delta) => sum - delta, 0);
    if (this.hasSelfHurtInfo()) this.changeSelfHurt(hurt);
    else this.createSelfInfo(hurt);
    SN.DLM(LocalMsg_Battle_RefreshBossHurtRank);
  }

  setBossHp = (hp: number): void => void (this.boss_hp = hp);
  getBossHp = (): number => this.boss_hp;
  setBossMaxHp = (maxHp: number): void => void (this.boss_max_hp = maxHp);
  getBossMaxHp = (): number => this.boss_max_hp;
}
