import type { RewardList } from '../../../common/item/records';
import { TableCfg } from '../../../common/TableCfg';
import { single } from '../../../platform/single';

const COUNTS = 'guaguale_cosume_count';
const REWARDS = 'guaguale_reward';
const BIG_PRIZES = 'guaguale_dajiang';

/** Scratch cards: how much gold earns how many, and what they hide. */
export class GuaGuaLeCfg extends TableCfg {
  static ins = single(() => new GuaGuaLeCfg());

  /** Scratches that so much spent gold has earned in all. */
  getGuaTimes(gold: number): number {
    const ids = this.ids(COUNTS);
    const missing = ids.findIndex((id) => this.col(COUNTS, id, 'cousume', Infinity) > gold);
    const last = (missing < 0 ? ids : ids.slice(0, missing)).at(-1);
    return last === undefined ? 0 : this.col(COUNTS, last, 'count', 0);
  }
  getItemById = (id: number): number => this.col(REWARDS, id, 'item_id', 0);
  getItemCountById = (id: number): number => this.col(REWARDS, id, 'item_count', 1);
  getPicIconById = (id: number): string | number => this.col(REWARDS, id, 'icon', 0);

  /** `day`: the day of the server. */
  getBigReward(plan: number, day: number): RewardList {
    const id = this.ids(BIG_PRIZES).find((row) => {
      const [from = 0, to = Infinity] = this.col<number[]>(BIG_PRIZES, row, 'open_day', []);
      return this.col(BIG_PRIZES, row, 'plan') === plan && from <= day && day <= to;
    });
    return id === undefined ? [] : this.col(BIG_PRIZES, id, 'reward', []);
  }
}
