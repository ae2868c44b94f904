import { getCnfIdsByPlan } from '../../../common/planRows';
import { SN } from '../../../boot/SN';
import type { RewardList } from '../../../common/item/records';
import { TableCfg } from '../../../common/TableCfg';
import { single } from '../../../platform/single';

const TABLE = 'weekend_gift';

/** The packs of the weekend: some are free, the others cost gold or money. */
export class WeekendGiftCfg extends TableCfg {
  static ins = single(() => new WeekendGiftCfg());

  getIds = (plan: number): number[] => getCnfIdsByPlan(SN.CNF(TABLE), plan);
  getName = (giftId: number): string => this.col(TABLE, giftId, 'name', '');
  /** The product that one pays for; 0 for a pack that costs gold. */
  getRechargeId = (giftId: number): number => this.col(TABLE, giftId, 'recharge_id', 0);
  /** The price before the discount; nothing for a pack without a row. */
  getOldPrice = (giftId: number): number | undefined => this.col(TABLE, giftId, 'old_price');
  getPrice = (giftId: number): number | undefined => this.col(TABLE, giftId, 'price');
  getLimitCount = (giftId: number): number => this.col(TABLE, giftId, 'limit_count', 0);
  getReward = (giftId: number): RewardList => this.col<RewardList>(TABLE, giftId, 'reward', []);
  /** Whether an item of the pack sparkles. */
  hasRewardEffect = (giftId: number, itemId: number): boolean => this.col<readonly number[]>(TABLE, giftId, 'reward_effect', []).includes(itemId);
  isFree = (giftId: number): boolean => this.getOldPrice(giftId) === 0 || this.getPrice(giftId) === 0;
}
