import { NetTimer } from '../../../app/NetTimer';
import type { Messages } from '../../../ids/messages';
import { singleState } from '../../../platform/single';
import { candidatesOf } from '../../../pve/adventure/lineup/groups';
import { MineFightCfg } from './MineFightCfg';
import { MineFightBattleType, Mine_Xiantong, TEAM_SIZE } from './mineKinds';

export type MineUnit = Messages['MineFightUnit'];
export type MineTeam = Messages['MineFightTeam'];
/** A player whose carts can be robbed. */
export type RobPerson = Messages['MineFightRobPerson'];

const nothing = () => ({
  kinds: new Map<number, Messages['MineFightKind']>(),
  persons: new Map<number, readonly RobPerson[]>(),
  robTimes: 0,
  /** Server seconds, as the two below. */
  restoreTime: 0,
  refreshTime: 0,
  /** The teams as the player arranges them, by kind. */
  display: new Map<number, MineUnit[][]>(),
});

/** The mines of three kinds of companions: their carts, the teams that dig, and those that rob others. */
export class MineFightMgr {
  static ins = singleState(() => new MineFightMgr());
  /** The kind of mine that the player robs; the panel comes back with it after a fight. */
  static robType = Mine_Xiantong;
  private state = nothing();

  clear(): void {
    this.state = nothing();
    MineFightMgr.robType = Mine_Xiantong;
  }
  setKinds(kinds: readonly Messages['MineFightKind'][]): void {
    for (const kind of kinds) this.state.kinds.set(kind.type, kind);
  }
  setRobPersons({ type, persons, refreshTime }: Messages['Minefight30475Nty']): void {
    this.state.persons.set(type, persons);
    this.state.refreshTime = refreshTime;
  }
  setRobTimes({ robTimes, restoreTime }: Messages['Minefight30479Nty']): void {
    this.state.robTimes = robTimes;
    this.state.restoreTime = restoreTime;
  }

  private minesOf = (kind: number): readonly Messages['MineFightMine'][] => this.state.kinds.get(kind)?.mines ?? [];
  private mine = (kind: number, index: number): Messages['MineFightMine'] | undefined => this.minesOf(kind)[index];
  isUnlock = (kind: number, index: number): boolean => this.mine(kind, index)?.isUnlock ?? false;
  /** Mines are unlocked one after the other, so their number is the index of the next. */
  getNowUnlockIndex = (kind: number): number => this.minesOf(kind).filter(({ isUnlock }) => isUnlock).length;
  /** The mine that was asked for; the push with the same news may have come before. */
  setUnlockInfoChange(kind: number, index: number): void {
    const mine = this.mine(kind, index);
    if (mine) mine.isUnlock = true;
  }
  isThisMineDigging = (kind: number, index: number): boolean => this.mine(kind, index)?.isDigging ?? false;
  /** Server seconds at which the cart comes back. */
  getThisMineEndTime = (kind: number, index: number): number => this.mine(kind, index)?.endTime ?? 0;
  isThisMineHasReward = (kind: number, index: number): boolean => this.mine(kind, index)?.hasReward ?? false;
  setRewardDrawn(kind: number, index: number): void {
    const mine = this.mine(kind, index);
    if (mine) mine.hasReward = false;
  }
  isHasDiggingkByType = (kind: number): boolean => this.minesOf(kind).some(({ isDigging }) => isDigging);
  isHasCarBackByType = (kind: number): boolean => this.minesOf(kind).some(({ isUnlock, isDigging }) => isUnlock && !isDigging);
  /** A cart at home has room in its team, and somebody digs nowhere. */
  isHasOtherPersonsCanUPByType(kind: number): boolean {
    const teams = MineFightBattleType.map((_kind, index) => this.getMineInTeamByType(kind, index, true));
    const busy = new Set(teams.flat().map(({ id }) => id));
    const hasRoom = teams.some((team, index) => this.isUnlock(kind, index) && !this.isThisMineDigging(kind, index) && team.length < TEAM_SIZE);
    return hasRoom && candidatesOf(kind).some((id) => !busy.has(id));
  }

  getMineInTeamInfoByType = (kind: number, index: number, isDig: boolean): MineTeam | undefined =>
    this.state.kinds.get(kind)?.[isDig ? 'digTeams' : 'robTeams'][index];
  getMineInTeamByType = (kind: number, index: number, isDig: boolean): readonly MineUnit[] =>
    this.getMineInTeamInfoByType(kind, index, isDig)?.team ?? [];

  /** Begins to arrange the teams that dig, or those that rob. */
  resetDisplayTeamInfo(isDig: boolean): void {
    const teamsOf = (kind: number): MineUnit[][] => MineFightBattleType.map((_kind, index) => [...this.getMineInTeamByType(kind, index, isDig)]);
    this.state.display = new Map(MineFightBattleType.map((kind) => [kind, teamsOf(kind)]));
  }
  getDisplayTeamByType = (kind: number, index: number): readonly MineUnit[] => this.state.display.get(kind)?.[index] ?? [];
  addDisplayTeamId(kind: number, index: number, unitId: number): void {
    this.state.display.get(kind)?.[index]?.push({ id: unitId });
  }
  delDisplayTeamId(kind: number, index: number, unitId: number): void {
    const teams = this.state.display.get(kind);
    if (teams) teams[index] = teams[index].filter(({ id }) => id !== unitId);
  }
  /** Whom no team of this sort has yet. */
  getFreeUnitIds(kind: number): number[] {
    const placed = new Set((this.state.display.get(kind) ?? []).flat().map(({ id }) => id));
    return candidatesOf(kind).filter((id) => !placed.has(id));
  }

  getRobPersonsInfoByType = (kind: number): readonly RobPerson[] => this.state.persons.get(kind) ?? [];
  getCanRobTimes = (): number => this.state.robTimes;
  isHasRobTimes = (): boolean => this.state.robTimes + this.restoredTimes() > 0;
  getNextRobTimesRestoreTime = (): number => this.state.restoreTime;
  /** Attempts that have come back meanwhile count at once; the server tells their number again with its next push. */
  setNextRobTimesRestoreTime(): void {
    const cfg = MineFightCfg.ins();
    const times = this.restoredTimes();
    if (!times) return;
    this.state.restoreTime += times * cfg.getRobTimesCD();
    this.state.robTimes = Math.min(this.state.robTimes + times, cfg.getMaxRobTimes());
  }
  private restoredTimes(): number {
    const every = MineFightCfg.ins().getRobTimesCD();
    const since = NetTimer.ins().getServerTime() - this.state.restoreTime;
    return every > 0 && this.state.restoreTime && since >= 0 ? Math.floor(since / every) + 1 : 0;
  }
  /** Server seconds at which there are others to rob. */
  getRefreshTimestamp = (): number => this.state.refreshTime;
}
