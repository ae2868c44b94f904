import { single } from '../../../platform/single';

/** The contest of the strongest teams. pending: all but the grades that maps show */
export class StrongestTeamMgr {
  static ins = single(() => new StrongestTeamMgr());
  /** 0 for none. */
  getLastSeasonDanId(): number {
    return 0;
  }
  getIsShowDan(): boolean {
    return false;
  }
  isEntranceOpen(): boolean {
    return false;
  }
}
