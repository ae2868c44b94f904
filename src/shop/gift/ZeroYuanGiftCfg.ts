import { TableCfg } from '../../common/TableCfg';
import { single } from '../../platform/single';
import type { ZeroYuanReward } from './ZeroYuanUI';

const REWARDS = 6;

/** Packs whose price comes back in gold, some each day. */
export class ZeroYuanTable extends TableCfg {
  constructor(protected readonly table: string) {
    super();
  }
  getGiftName = (id: number): string => this.col(this.table, id, 'gift_name', '');
  /** Gold; `undefined` without the row. */
  getGiftPrice = (id: number): number | undefined => this.col(this.table, id, 'price');
  /** A pack waits for the role's level or for a day. */
  getLimitLv = (id: number): number => this.col(this.table, id, 'limit_level', 0);
  getLimitDay = (id: number): number => this.col(this.table, id, 'open_server_days', 0);
  /** The gold that comes back on one day; the next value is on how many days. */
  getGoldReward = (id: number): number => this.col(this.table, id, 'gold', 0);
  getDrawDays = (id: number): number => this.col(this.table, id, 'days', 0);
  getRewards(id: number): ZeroYuanReward[] {
    const places = Array.from({ length: REWARDS }, (_, i) => i + 1);
    return places.map((n) => ({ info: this.col(this.table, id, `item_info${n}`, [0, 0]), eff: this.col(this.table, id, `effect${n}`, 0) }));
  }
}

export class ZeroYuanGiftCfg extends ZeroYuanTable {
  static ins = single(() => new ZeroYuanGiftCfg('zero_yuan_gift_details'));

  getAllIds = (): number[] => this.ids(this.table);
}
