import type { RewardList } from '../../common/item/records';
import { TableCfg } from '../../common/TableCfg';
import { single } from '../../platform/single';

/** Gifts for days after the first recharge, by the item that holds them. */
export class FirstRchgLoginGiftCfg extends TableCfg {
  static ins = single(() => new FirstRchgLoginGiftCfg());

  getCnfNameStr(): string {
    return 'first_recharge_gift';
  }
  getRechargeId(itemId: number): number {
    return this.col(this.getCnfNameStr(), itemId, 'recharge_id', 0);
  }
  getPrice(itemId: number): number | undefined {
    return this.col(this.getCnfNameStr(), itemId, 'price');
  }
  getOldPrice(itemId: number): number {
    return this.col(this.getCnfNameStr(), itemId, 'old_price', 0);
  }
  getReward(itemId: number): RewardList {
    return this.col(this.getCnfNameStr(), itemId, 'reward', []);
  }
  getExpireReward(itemId: number): RewardList {
    return this.col(this.getCnfNameStr(), itemId, 'expire_reward', []);
  }
  /** The day since the server opened from which on the gift can be used. */
  getUnLockDay(itemId: number): number {
    return this.col(this.getCnfNameStr(), itemId, 'open_day', 0);
  }
  /** Seconds after the item came; 0: it keeps for ever. */
  getExpireTime(itemId: number): number {
    return this.col(this.getCnfNameStr(), itemId, 'expire_time', 0);
  }
}
