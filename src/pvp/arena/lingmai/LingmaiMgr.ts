import { NetTimer } from '../../../app/NetTimer';
import type { Messages } from '../../../ids/messages';
import { singleState } from '../../../platform/single';
import { mountainOf } from './mountains';

export type MineContendLog = Messages['ViewMineContendLogRes']['logs'][number];
export type OccupiedVein = Messages['MineInfoNty']['infos'][number];

const nothing = () => ({
  own: null as Messages['MineUserInfoNty']['info'],
  /** The veins that somebody holds. */
  veins: [] as readonly OccupiedVein[],
  logs: [] as readonly MineContendLog[],
  /** Whether the role held a vein when its last fight for one began, and whether it has won. */
  hadVein: false,
  won: false,
  lastVein: -1,
  lastMountain: -1,
});

/** The spirit veins, of which each player can hold one. */
export class LingmaiMgr {
  static ins = singleState(() => new LingmaiMgr());
  private state = nothing();

  clear(): void {
    this.state = nothing();
  }
  initMyInfo = (info: Messages['MineUserInfoNty']['info']): void => void (this.state.own = info);
  initMountainInfo = (infos: readonly OccupiedVein[]): void => void (this.state.veins = infos);

  getMyMountainId = (): number => this.state.own?.MineId ?? 0;
  hasOccupyMountain = (): boolean => this.getMyMountainId() > 0;
  isMyMountain = (id: number): boolean => id === this.getMyMountainId();
  /** The mountain of the own vein, else the first. */
  getTypeCount = (): number => (this.hasOccupyMountain() ? mountainOf(this.getMyMountainId()) : 1);
  getMountainInfo = (id: number): OccupiedVein | undefined => this.state.veins.find((vein) => vein.id === id);
  isMountainOccupy = (id: number): boolean => !!this.getMountainInfo(id);

  getRank = (): number => this.state.own?.myRank ?? 0;
  getScore = (): number => this.state.own?.myScore ?? 0;
  /** Server second from which on the role may fight again. */
  getChallengeCd = (): number => this.state.own?.cd ?? 0;
  /** Seconds until the role can challenge again. */
  getCdLeft = (): number => Math.max(this.getChallengeCd() - NetTimer.ins().getServerTime(), 0);
  /** By how many per cent the vein's yield is raised. */
  getAddition = (): number => this.state.own?.addition ?? 0;
  getResetCDCnt = (): number => this.state.own?.refreshCDTimes ?? 0;

  setHasOccupyLast = (hadVein: boolean): void => void (this.state.hadVein = hadVein);
  hasOccupyLast = (): boolean => this.state.hadVein;
  setIsBattleWin = (won: boolean): void => void (this.state.won = won);
  isBattleWin = (): boolean => this.state.won;
  setLastBattleMountainId = (id: number): void => void (this.state.lastVein = id);
  getLastBattleMountainId = (): number => this.state.lastVein;
  setLastBattleMountainCount = (mountain: number): void => void (this.state.lastMountain = mountain);
  getLastBattleMountainCount = (): number => this.state.lastMountain;

  setLogInfos = (logs: readonly MineContendLog[]): void => void (this.state.logs = logs);
  getLogInfos = (): readonly MineContendLog[] => this.state.logs;
}
