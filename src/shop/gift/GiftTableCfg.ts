import type { RewardList } from '../../common/item/records';
import { TableCfg } from '../../common/TableCfg';

/** The packs of one activity that it sells all the time. */
export abstract class GiftTableCfg extends TableCfg {
  constructor(private readonly table: string) {
    super();
  }

  getAllIds = (): number[] => this.ids(this.table);
  getReward = (id: number): RewardList => this.col(this.table, id, 'reward', []);
  /** Yuan or gold; `undefined` without the row. */
  getPrice = (id: number): number | undefined => this.col(this.table, id, 'price');
  getOldPrice = (id: number): number | undefined => this.col(this.table, id, 'desc');
  /** The product of the platform; 0 for a pack that gold buys. */
  getRechargeId = (id: number): number => this.col(this.table, id, 'recharge_id', 0);
  getRechargeNameById = (id: number): string => this.col(this.table, id, 'name', '');
}
