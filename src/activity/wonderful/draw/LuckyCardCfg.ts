import { SN } from '../../../boot/SN';
import { getCnfIdByPlan, getCnfIdsByPlanAndServerDay } from '../../../common/planRows';
import type { RewardList } from '../../../common/item/records';
import { TableCfg } from '../../../common/TableCfg';
import { single } from '../../../platform/single';
import { dayOf } from '../../base/ActivityTimes';

const REWARDS = 'wonderful_lucky_draw_reward';
const TIMES = 'wonderful_lucky_draw_times';
const SPARKLE = 'UI_114';

/** What the lucky cards can show, and how much gold earns one. */
export class LuckyCardCfg extends TableCfg {
  static ins = single(() => new LuckyCardCfg());

  private idsWith(flag: string, plan: number, activityId: number): number[] {
    return getCnfIdsByPlanAndServerDay(SN.CNF(REWARDS), plan, dayOf(activityId), flag, true);
  }
  /** The prizes that are shown beside the cards. */
  getIdsByPlan = (plan: number, activityId: number): number[] => this.idsWith('isshow', plan, activityId);
  /** The prize that everybody hopes for. */
  getSuperItemId = (plan: number, activityId: number): number | undefined => this.idsWith('super_reward', plan, activityId)[0];
  private first(id: number): readonly number[] {
    return this.col<RewardList>(REWARDS, id, 'reward', [])[0] ?? [];
  }
  getItemId = (id: number): number => this.first(id)[0] ?? 0;
  getItemCount = (id: number): number => this.first(id)[1] ?? 0;
  /** The effect on a precious card. */
  getItemEffect = (id: number): string | undefined => (this.first(id)[2] ? SPARKLE : undefined);
  /** Whether the prize is marked once the player has it. */
  isShowGot = (id: number): boolean => !!this.col(REWARDS, id, 'isgot');

  private times(plan: number, column: 'gold' | 'max_times'): number {
    const id = getCnfIdByPlan(SN.CNF(TIMES), plan);
    return id === undefined ? 0 : this.col(TIMES, id, column, 0);
  }
  /** The cards that so much spent gold earns. */
  getCount(gold: number, plan: number): number {
    const price = this.times(plan, 'gold');
    return price > 0 ? Math.floor(gold / price) : 0;
  }
  getMaxCount = (plan: number): number => this.times(plan, 'max_times');
  /** Gold that must be spent for n cards. */
  getGold = (plan: number, n: number): number => this.times(plan, 'gold') * n;
}
