import { TableCfg } from '../../common/TableCfg';
import { single } from '../../platform/single';

const TABLE = 'zero_yuan_gift_details';
const REWARDS = 6;

export interface ZeroYuanReward {
  info: [itemId: number, count: number];
  /** The number of a particle system. */
  eff: number;
}

/** Packs whose price comes back in gold, some each day. */
export class ZeroYuanGiftCfg extends TableCfg {
  static ins = single(() => new ZeroYuanGiftCfg());

  getAllIds = (): number[] => this.ids(TABLE);
  getGiftName = (id: number): string => this.col(TABLE, id, 'gift_name', '');
  /** Gold; `undefined` without the row. */
  getGiftPrice = (id: number): number | undefined => this.col(TABLE, id, 'price');
  /** The level that the first pack asks for, and the server's day that the others do. */
  getLimitLv = (id: number): number => this.col(TABLE, id, 'limit_level', 0);
  getLimitDay = (id: number): number => this.col(TABLE, id, 'open_server_days', 0);
  /** What comes back on one day, and on how many days. */
  getGoldReward = (id: number): number => this.col(TABLE, id, 'gold', 0);
  getDrawDays = (id: number): number => this.col(TABLE, id, 'days', 0);
  getRewards(id: number): ZeroYuanReward[] {
    const places = Array.from({ length: REWARDS }, (_, i) => i + 1);
    return places.map((n) => ({ info: this.col(TABLE, id, `item_info${n}`, [0, 0]), eff: this.col(TABLE, id, `effect${n}`, 0) }));
  }
}
