import { GlobalUtil } from '../../../common/GlobalUtil';
import { TableCfg } from '../../../common/TableCfg';
import { MINUTE } from '../../../common/timeUnits';
import { single } from '../../../platform/single';

const PRIZES = 'newcomer_lottry';
const THRESHOLDS = 'newcomer_lottry_count';
/** Prizes on the board, numbered from 1. */
export const POSITIONS = 8;

/** What new players can win, and how long they are online for each draw. */
export class NewPeopleTreasureCfg extends TableCfg {
  static ins = single(() => new NewPeopleTreasureCfg());

  private get thresholds(): { time: number; count: number }[] {
    return this.ids(THRESHOLDS).map((id) => ({ time: this.col(THRESHOLDS, id, 'time', 0), count: this.col(THRESHOLDS, id, 'count', 0) }));
  }
  getItemId = (position: number): number => this.col(PRIZES, position, 'item_id', 0);
  getItemCount = (position: number): number => this.col(PRIZES, position, 'item_count', 0);
  /** Draws earned by so many seconds. */
  getCount(seconds: number): number {
    const { thresholds } = this;
    const next = thresholds.findIndex(({ time }) => time > seconds / MINUTE);
    return thresholds.slice(0, next < 0 ? undefined : next).reduce((sum, { count }) => sum + count, 0);
  }
  /** Minutes until the first draw. */
  getPerCountTime = (): number => this.col(THRESHOLDS, 1, 'time', 0);
  getMaxCount(): number {
    return this.thresholds.reduce((sum, { count }) => sum + count, 0);
  }
  /** The place on which the n-th draw lands, counted from 1. */
  getPosition(ordinal: number): number {
    const places = Array.from({ length: POSITIONS }, (_, i) => i + 1);
    return places.find((position) => this.col(PRIZES, position, 'must_count') === ordinal) ?? 1;
  }
  /** Seconds online at which the next draws come; past the last, that one. */
  getNextTime(seconds: number): number {
    const { thresholds } = this;
    return ((thresholds.find(({ time }) => time > seconds / MINUTE) ?? thresholds.at(-1))?.time ?? 0) * MINUTE;
  }
  /** The last day of a role on which it may draw. */
  getLastDay = (): number => GlobalUtil.ins().getValue('newcomer_lottery_days');
}
