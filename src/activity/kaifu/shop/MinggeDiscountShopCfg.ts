import type { RewardList } from '../../../common/item/records';
import { TableCfg } from '../../../common/TableCfg';
import { single } from '../../../platform/single';

const TABLE = 'kaifu_mingge_shop2';

/** Packs of mingge at a discount. */
export class MinggeDiscountShopCfg extends TableCfg {
  static ins = single(() => new MinggeDiscountShopCfg());

  getIds(): number[] {
    return this.ids(TABLE);
  }
  /** The product that brings the pack; 0 for one that gold buys. */
  getRechargeId = (id: number): number => this.col(TABLE, id, 'recharge_id', 0);
  /** Yuan or gold. */
  getPrice = (id: number): number | undefined => this.col<number>(TABLE, id, 'price');
  getOldPrice = (id: number): number => this.col(TABLE, id, 'old_price', 0);
  getItemName = (id: number): string => this.col(TABLE, id, 'group_desc', '');
  getReward = (id: number): RewardList => this.col<RewardList>(TABLE, id, 'reward', []);
  getLimitCount = (id: number): number => this.col(TABLE, id, 'limit_count', 0);
  getOrder = (id: number): number => this.col(TABLE, id, 'order', 0);
}
