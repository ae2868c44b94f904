import type { RewardList } from '../../common/item/records';
import { TableCfg } from '../../common/TableCfg';
import { single } from '../../platform/single';

const TABLE = 'welfare_month_card';
const GIFTS = 'welfare_card_active_gift';
/** The one row of a card's table. */
const CARD = 1;

/** The month card, and the gifts with which cards are activated. */
export class FuliMoonCardCfg extends TableCfg {
  static ins = single(() => new FuliMoonCardCfg());

  getBagCapacity(): number {
    return this.col(TABLE, CARD, 'bagCapacity', 0);
  }
  getGoldEveryday(): number {
    return this.col(TABLE, CARD, 'goldEveryday', 0);
  }
  /** Hours that the card adds to those in which a role earns while it is away. */
  getOfflineBenefitHour(): number {
    return this.col(TABLE, CARD, 'offlineBenefit', 0);
  }
  getRewardById(giftId: number): RewardList {
    return this.col<RewardList>(GIFTS, giftId, 'reward', []);
  }
  /** The stones that the card brings besides, while each recharge brings some. */
  getMostoneRewardById(giftId: number): RewardList {
    return this.col<RewardList>(GIFTS, giftId, 'mostone_reward', []);
  }
}
