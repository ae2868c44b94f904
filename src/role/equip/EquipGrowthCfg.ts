import { TableCfg } from '../../common/TableCfg';
import type { AttrPair } from '../../common/growth/fcSums';

/** Rows of a growth kind are keyed `slot * SLOT_KEY + level`. */
export const SLOT_KEY = 10000;
/** Levels of all slots for each master level; gems have a column for it. */
const MASTER_STEP = 10;

/** The tables of one way to strengthen the equipment's slots: its levels, and the master levels that all slots reach together. */
export class EquipGrowthCfg extends TableCfg {
  readonly maxLv: number;
  readonly maxMasterLv: number;
  private readonly table: string;
  private readonly masterTable: string;

  constructor(kind: string) {
    super();
    this.table = `equipment_${kind}`;
    this.masterTable = `${this.table}_master`;
    this.maxLv = Math.max(0, ...this.ids(this.table).map((id) => id % SLOT_KEY));
    this.maxMasterLv = Math.max(0, ...this.ids(this.masterTable));
  }

  /** What raises the slot from this level by one; 0 at the last level. */
  getCost(slot: number, lv: number): number {
    return lv < this.maxLv ? this.get(slot, lv, 'cost') : 0;
  }
  get(slot: number, lv: number, column: string): number;
  get<T>(slot: number, lv: number, column: string, none: T): T;
  get(slot: number, lv: number, column: string, none: unknown = 0): unknown {
    return this.col(this.table, slot * SLOT_KEY + lv, column, none);
  }
  getMaster(lv: number, column: string): number {
    return this.col(this.masterTable, lv, column, 0);
  }
  /** The overall level that a master level needs; above the highest it is that of the highest. */
  getMasterActiveLv(masterLv: number): number {
    return MASTER_STEP * Math.min(masterLv, this.maxMasterLv);
  }
  getAttrs(slot: number, lv: number): AttrPair[] {
    return this.attrs(this.row(this.table, slot * SLOT_KEY + lv), 2);
  }
  getMasterAttrs(lv: number): AttrPair[] {
    return this.attrs(this.row(this.masterTable, lv), 3);
  }
}

/** A slot's four gems share one attribute; each is set when the slot's gem level passes its threshold. */
export class GemCfg extends EquipGrowthCfg {
  static readonly ACTIVE_ABOVE = [0, 40, 80, 120];

  constructor() {
    super('gem');
  }
  override getMasterActiveLv(masterLv: number): number {
    return this.getMaster(Math.min(masterLv, this.maxMasterLv), 'active_lv');
  }
  override getAttrs(slot: number, lv: number): AttrPair[] {
    const value = GemCfg.ACTIVE_ABOVE.reduce((sum, above, i) => sum + (lv > above ? this.get(slot, lv, `attr_val${i + 1}`) : 0), 0);
    return [[this.get(slot, lv, 'attr_type'), value]];
  }
}
