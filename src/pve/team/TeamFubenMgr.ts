import { BattleUtil } from '../../battle/BattleUtil';
import { SN } from '../../boot/SN';
import { singleState } from '../../platform/single';
import { startTeam } from './startTeam';
import { TeamFubenBaseCfg } from './TeamFubenBaseCfg';
import { TeamFubenBaseMgr } from './TeamFubenBaseMgr';
import { TeamFubenUtil } from './TeamFubenUtil';

const ascending = <T>(byType: ReadonlyMap<number, T>): [fightType: number, it: T][] => [...byType].sort(([a], [b]) => a - b);

/** The teams of all dungeons and events. A player is in one of them at most. */
export class TeamFubenMgr {
  static ins = singleState(() => new TeamFubenMgr());
  private readonly cfgs = new Map<number, TeamFubenBaseCfg>();
  private readonly mgrs = new Map<number, TeamFubenBaseMgr>();

  /** The plain ones; a feature with a class of its own puts that in its place. */
  constructor() {
    for (const fightType of Object.keys(TeamFubenUtil.tips).map(Number)) {
      this.regMgr(fightType, new TeamFubenBaseMgr(fightType));
      if (TeamFubenUtil.fightType2BaseCfg(fightType)) this.regCfg(fightType, new TeamFubenBaseCfg(fightType));
    }
  }
  regCfg(fightType: number, cfg: TeamFubenBaseCfg): void {
    this.cfgs.set(fightType, cfg);
  }
  regMgr(fightType: number, mgr: TeamFubenBaseMgr): void {
    this.mgrs.set(fightType, mgr);
  }
  /** Events without stages have none. */
  getCfg(fightType: number): TeamFubenBaseCfg | undefined {
    return this.cfgs.get(fightType);
  }
  getMgr(fightType: number): TeamFubenBaseMgr | undefined {
    return this.mgrs.get(fightType);
  }
  getAllCfgs(): ReadonlyMap<number, TeamFubenBaseCfg> {
    return this.cfgs;
  }
  getTypes(): number[] {
    return ascending(this.cfgs).map(([fightType]) => fightType);
  }

  update_1s(dt: number): void {
    for (const [, mgr] of ascending(this.mgrs)) {
      mgr.update_1s(dt);
      if (mgr.isStartDue() && !BattleUtil.isInBattleCannotBreak()) startTeam(mgr);
    }
  }
  isInTeam(): boolean {
    return !!this.joined();
  }
  /** False in a team; tells the player in which one. */
  checkNotInTeam(): boolean {
    const joined = this.joined();
    if (joined) SN.AMT(SN.GS(TeamFubenUtil.tips[joined[0]] ?? ''));
    return !joined;
  }
  private joined(): [fightType: number, mgr: TeamFubenBaseMgr] | undefined {
    return ascending(this.mgrs).find(([, mgr]) => mgr.isInTeam());
  }

  clear(): void {
    this.clearMgr();
  }
  clearMgr(): void {
    for (const [, mgr] of ascending(this.mgrs)) mgr.clear();
  }
}
