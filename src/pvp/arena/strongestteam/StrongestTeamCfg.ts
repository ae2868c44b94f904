import { rowByThreshold } from '../../../common/rowBy';
import { TableCfg } from '../../../common/TableCfg';
import { single } from '../../../platform/single';

const GRADES = 'strongest_team_dan_rules';
const FLOORS = 'strongest_team_battle_result';

/** pending: rewards, and the names of grades */
export class StrongestTeamCfg extends TableCfg {
  static ins = single(() => new StrongestTeamCfg());
  /** The highest grade that a score reaches. */
  getDanId = (score: number): number => rowByThreshold(GRADES, 'score', score)?.id ?? 1;
  getMaxCeng = (): number => this.ids(FLOORS).at(-1) ?? 0;
  /** The score that leads on from a floor, 0 for none. */
  getNextCengScore = (floor: number): number => this.col<readonly number[]>(FLOORS, floor, 'score')?.[1] ?? 0;
}
