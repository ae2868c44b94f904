import { single } from '../../platform/single';
import { isTierTaken, TIERS } from './dailyRecharge';

/** The rewards for today's recharges. */
export class DailyRechargeMgr {
  static ins = single(() => new DailyRechargeMgr());

  /** A tier without a reward today is never taken. */
  isHasAllDraw = (): boolean => TIERS.every(isTierTaken);
}
