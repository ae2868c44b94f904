import { rowByThreshold } from '../../common/rowBy';
import { TableCfg } from '../../common/TableCfg';
import { single } from '../../platform/single';

const TABLE = 'three_times_rebate';
interface Step {
  /** Yuan. */
  money: number;
  times: number;
}

/** How many times as much a recharge gives while the triple rebate runs. */
export class ThreeTimesRebateCfg extends TableCfg {
  static ins = single(() => new ThreeTimesRebateCfg());
  /** The buff that the HUD shows for it. */
  GetBuffId(): number {
    return 5;
  }
  /** How many times the amount comes back; 0 below the first step. */
  GetTimesByRechargeMoney(amount: number): number {
    return rowByThreshold<Step>(TABLE, 'money', amount)?.times ?? 0;
  }
  /** The amount of the next step; 0 when every step is reached. */
  GetNextLevelNeededMoney(amount: number): number {
    return this.steps().find((money) => money > amount) ?? 0;
  }
  getMaxThreeTimeMoney(): number {
    return Math.max(0, ...this.steps());
  }
  private steps(): number[] {
    return this.ids(TABLE).map((id) => this.col(TABLE, id, 'money', 0));
  }
}
