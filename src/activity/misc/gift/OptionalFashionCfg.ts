import type { RewardList } from '../../../common/item/records';
import { TableCfg } from '../../../common/TableCfg';
import { single } from '../../../platform/single';

const TABLE = 'h5_fashion_optional';
/** The only row of the table that counts. */
const ROW = 1;

/** Looks from which the player chooses. */
export class OptionalFashionCfg extends TableCfg {
  static ins = single(() => new OptionalFashionCfg());

  getAllIds = (): number[] => Array.from({ length: this.getRewardNum() }, (_, i) => i + 1);
  getRewardNum = (): number => this.col(TABLE, ROW, 'reward_num', 0);
  getReward = (place: number): RewardList => this.col(TABLE, ROW, `reward${place}`, []);
  /** Yuan that open the choice of all others. */
  getRmb = (): number | undefined => this.col(TABLE, ROW, 'rmb');
  getRechargeId = (): number | undefined => this.col(TABLE, ROW, 'recharge_id');
  getBg = (place: number): string => `resource/ui/68bg/255shizhuangbg${place}.png`;
}
