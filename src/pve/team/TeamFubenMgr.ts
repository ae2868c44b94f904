import { singleState } from '../../platform/single';
import type { TeamFubenBaseMgr } from './TeamFubenBaseMgr';

/** The team dungeons. pending: the managers of each, and their ticks */
export class TeamFubenMgr {
  static ins = singleState(() => new TeamFubenMgr());
  clear(): void {}
  /** By the fight type; an event without a manager has none. */
  getMgr(_fightType: number): TeamFubenBaseMgr | undefined {
    return undefined;
  }
  /** False in a team; tells the player in which one. */
  checkNotInTeam(): boolean {
    return true;
  }
  update_1s(_dt: number): void {}
}
