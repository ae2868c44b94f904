import { GlobalUtil } from '../../../common/GlobalUtil';
import { BagMgr } from '../../../common/item/BagMgr';
import type { RewardList } from '../../../common/item/records';
import { TableCfg } from '../../../common/TableCfg';
import { single } from '../../../platform/single';

const BOXES = 'qixinglz_star_count_reward';
const LIBRARY = 'qixinglz_reward_lib';
const RATES = 'qixinglz_star_rate';
const DRAW_COSTS = 'qixinglz_lottery_cost';
const RESET_COSTS = 'qixinglz_reset_cost';
const TARGETS = 'qixinglz_lottery_count_reward';
/** How a draw is paid, as its price is asked for. */
export const Cost_Gold = 1;
export const Cost_Voucher = 4;

/** The game of the seven stars: its boxes, prices, chances and the rewards for drawing often. */
export class SubQiXingLZCfg extends TableCfg {
  static ins = single(() => new SubQiXingLZCfg());

  private idsOf(table: string, plan: number): number[] {
    return this.ids(table).filter((id) => this.col(table, id, 'plan') === plan);
  }
  /** Rows name the first and the last ordinal for which they hold. */
  private tierOf(table: string, column: string, ordinal: number): number | undefined {
    return this.ids(table).find((id) => {
      const [from, to] = this.col<readonly number[]>(table, id, column, []);
      return from !== undefined && to !== undefined && from <= ordinal && ordinal <= to;
    });
  }
  getRewardAllIds = (plan: number): number[] => this.idsOf(BOXES, plan);
  /** The rewards of a box; -1 for a box without a row. */
  getRewardLib(starCount: number, plan: number): number {
    const id = this.getRewardAllIds(plan).find((row) => this.col(BOXES, row, 'star_count') === starCount);
    return id === undefined ? -1 : this.col(BOXES, id, 'reward_lib', -1);
  }
  getStarRewards(libraryId: number, plan: number): RewardList {
    return this.col(LIBRARY, libraryId, 'plan') === plan ? this.col<RewardList>(LIBRARY, libraryId, 'reward', []) : [];
  }
  /** The particle system of a reward that sparkles, the name behind "UI_". */
  getRewardParticle(libraryId: number, index: number, plan: number): number | string | undefined {
    if (this.col(LIBRARY, libraryId, 'plan') !== plan) return undefined;
    return this.col<readonly number[]>(LIBRARY, libraryId, 'particle_list', [])[index] ? this.col(LIBRARY, libraryId, 'particle') : undefined;
  }
  /** The price of the day's n-th draw; -1 where no row tells it. */
  getCostByTreaCnt(ordinal: number, kind: number): number {
    const id = this.tierOf(DRAW_COSTS, 'lottery_count', ordinal);
    const column = { [Cost_Gold]: 'cost', [Cost_Voucher]: 'voucher_cost' }[kind];
    return id === undefined || !column ? -1 : this.col(DRAW_COSTS, id, column, -1);
  }
  /** Resets that no row prices are free. */
  getCostByResetCnt(ordinal: number): number {
    const id = this.tierOf(RESET_COSTS, 'reset_count', ordinal);
    return id === undefined ? 0 : this.col(RESET_COSTS, id, 'cost', 0);
  }

  getTargetId = (plan: number): number[] => this.idsOf(TARGETS, plan);
  getTargetCond = (id: number): number | undefined => this.col(TARGETS, id, 'cond');
  getTargetDesc = (id: number): string => this.col(TARGETS, id, 'desc', '');
  getTargetReward = (id: number): RewardList => this.col<RewardList>(TARGETS, id, 'reward', []);

  private rateOf(starCount: number, plan: number, column: 'rate' | 'addition'): number {
    const id = this.idsOf(RATES, plan).find((row) => this.col(RATES, row, 'star_count') === starCount);
    return id === undefined ? 0 : this.col(RATES, id, column, 0);
  }
  /** The chance of the new star that would make so many, and what a repeated one adds to it; both in per cent. */
  getStarRate = (starCount: number, plan: number): number => this.rateOf(starCount, plan, 'rate');
  getStarAddition = (starCount: number, plan: number): number => this.rateOf(starCount, plan, 'addition');

  getVoucherId = (): number => GlobalUtil.ins().getValue('qixinglianzhu_voucher_item_id');
  getVoucherCount = (): number => BagMgr.ins().getItemCountByItemId(this.getVoucherId());
}
