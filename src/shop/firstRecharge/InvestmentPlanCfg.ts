import type { RewardList } from '../../common/item/records';
import { TableCfg } from '../../common/TableCfg';
import { single } from '../../platform/single';

const TABLE = 'kaifu_investmentplan';

/** What the investment plan pays, by the days it has run. */
export class InvestmentPlanCfg extends TableCfg {
  static ins = single(() => new InvestmentPlanCfg());

  getAllIds(): number[] {
    return this.ids(TABLE);
  }
  getDays(id: number): number | undefined {
    return this.col(TABLE, id, 'days');
  }
  getReward(id: number): RewardList {
    return this.col(TABLE, id, 'reward', []);
  }
}
