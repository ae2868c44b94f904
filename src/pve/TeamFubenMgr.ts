import { single } from '../platform/single';

/** The team dungeons. pending: the managers of each, and their ticks */
export class TeamFubenMgr {
  static ins = single(() => new TeamFubenMgr());
  update_1s(_dt: number): void {}
}
