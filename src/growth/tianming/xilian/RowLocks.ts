import { SN } from '../../../boot/SN';

/** Rows, from 0, that a reroll leaves as they are. Each thing has its own and finds them again. */
export class RowLocks {
  static readonly MAX_ATTR_LOCK_CNT = 3;
  private id = 0;
  private lockIndexs: readonly number[] = [];
  private readonly s_id_2_lockIndexs = new Map<number, readonly number[]>();

  get count(): number {
    return this.lockIndexs.length;
  }
  /** Ascending. */
  get rows(): number[] {
    return this.lockIndexs.toSorted((a, b) => a - b);
  }
  has(row: number): boolean {
    return this.lockIndexs.includes(row);
  }
  /** Turns to another thing, or to the same one after a change. A row that is not there could neither be seen nor unlocked. */
  restore(id: number, rowCount: number): void {
    this.id = id;
    this.lockIndexs = (this.s_id_2_lockIndexs.get(id) ?? []).filter((row) => row < rowCount);
  }
  /** Tells whether anything has changed. */
  toggle(row: number): boolean {
    if (!this.has(row) && this.count >= RowLocks.MAX_ATTR_LOCK_CNT) {
      SN.AMTK('fabao_xilian_lock_max_tip');
      return false;
    }
    this.lockIndexs = this.has(row) ? this.lockIndexs.filter((one) => one !== row) : [...this.lockIndexs, row];
    this.s_id_2_lockIndexs.set(this.id, this.lockIndexs);
    return true;
  }
}
