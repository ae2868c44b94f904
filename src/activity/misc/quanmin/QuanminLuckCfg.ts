import type { RewardList } from '../../../common/item/records';
import { TableCfg } from '../../../common/TableCfg';
import { single } from '../../../platform/single';

const SHOWN = 'quanmin_show_reward';
const SPECIAL = 'quanmin_special_reward';
const COUNTS = 'quanmin_times_reward';
const PRICES = 'quanmin_reward';
/** What a cell of the wheel shows; `isMc` 1 lets it sparkle. */
export type LuckPrize = readonly [itemId: number, count: number, desc: string | undefined, isMc: number];

/** The wheel whose pot the whole server fills. */
export class QuanminLuckCfg extends TableCfg {
  static ins = single(() => new QuanminLuckCfg());

  private idsOf(table: string, plan: number): number[] {
    return this.ids(table).filter((id) => this.col(table, id, 'plan') === plan);
  }
  getReward(plan: number): LuckPrize[] {
    return this.idsOf(SHOWN, plan).map((id) => {
      const [itemId = 0, count = 0] = this.col<readonly number[]>(SHOWN, id, 'item', []);
      return [itemId, count, this.col<string>(SHOWN, id, 'desc'), this.col(SHOWN, id, 'is_mc', 0)];
    });
  }
  /** The share of the pot that a special prize wins, in per cent. */
  getSpPro = (id: number): number | undefined => this.col<readonly number[]>(SPECIAL, id, 'proportion')?.[0];
  getAllCRIds = (plan: number): number[] => this.idsOf(COUNTS, plan);
  getCRTimes = (id: number): number | undefined => this.col(COUNTS, id, 'times');
  getCRReward = (id: number): RewardList => this.col<RewardList>(COUNTS, id, 'reward', []);
  /** -1 for a plan that sells no draws. */
  getOneLuckCostNum(plan: number, times: number): number {
    const [id] = this.idsOf(PRICES, plan);
    return id === undefined ? -1 : this.col(PRICES, id, times === 1 ? 'one_draw_gold' : 'ten_draw_gold', -1);
  }
}
