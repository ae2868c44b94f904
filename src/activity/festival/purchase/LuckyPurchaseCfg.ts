/*
 * Answers questions about the lucky purchase from three tables: the days with their sales, the
 * sales themselves, and the prizes that buyers may win. A day row is found by the day of the
 * running activity and lists its sales in sell_plan. Prizes are filtered by the sale that
 * LuckyPurchaseMgr holds as present, so their answers change with the manager's state and are
 * worked out on each call.
 */
import type { RewardEntry } from '../../../common/item/rewardCells';
import type { RewardList } from '../../../common/item/records';
import { TableCfg } from '../../../common/TableCfg';
import { single } from '../../../platform/single';
import { act, type ActivityHandle } from '../../base/act';
import { KaifuActivityMgr } from '../../base/KaifuActivityMgr';
import { LuckyPurchaseMgr } from './LuckyPurchaseMgr';

const DAYS = 'luck_buy_base';
const SALES = 'luck_buy_big_reward';
const PRIZES = 'luck_buy_random_reward';

interface SaleDay {
  plan: number;
  act_day: number;
  /**
   * First and last day, both included: [5, 9] holds on 5 and on 9, but not on 10.
   */
  open_day?: readonly number[];
  sell_plan: readonly number[];
}
/** A row without days holds on each. */
const within = ([from, to]: readonly number[] = [1, Infinity], day: number): boolean => from <= day && day <= to;
const activity = (): ActivityHandle => act(LuckyPurchaseMgr.ins().getActivityId());

/** Which sales a day has, what they sell, and what a buyer may win. */
export class LuckyPurchaseCfg extends TableCfg {
  static ins = single(() => new LuckyPurchaseCfg());

  /**
   * The argument is compared with open_day, while act_day is compared with the activity's own day.
   * The first matching row in table order wins, and without a plan a row of any plan may match.
   */
  private dayOf(day: number, plan?: number): number | undefined {
    const actDay = activity().day();
    return this.ids(DAYS).find((id) => {
      const row = this.row<SaleDay>(DAYS, id)!;
      return (plan === undefined || row.plan === plan) && row.act_day === actDay && within(row.open_day, day);
    });
  }
  getBaseId = (day: number): number | undefined => this.dayOf(day);
  getSell_plan(day: number): readonly number[] | undefined {
    const id = this.getBaseId(day);
    return id === undefined ? undefined : this.col(DAYS, id, 'sell_plan');
  }
  /** The place of a sale among those of today, from 1. */
  getStageNum(sellPlan: number): number {
    const id = this.dayOf(activity().day(), activity().plan());
    // In a row with sell_plan [4, 5, 6], sale 5 has index 1 and so place 2. A sale that the row
    // does not list gives 0, and a day without a row gives 1.
    return id === undefined ? 1 : this.col<readonly number[]>(DAYS, id, 'sell_plan', []).indexOf(sellPlan) + 1;
  }

  /**
   * Like its neighbours it falls back to a neutral value when the column is missing. Only getCost
   * stays undefined, so that a price of 0 differs from no sale.
   */
  getRepertory = (id: number): number => this.col(SALES, id, 'repertory', 0);
  getBigRewardData = (id: number): RewardList => this.col(SALES, id, 'reward', []);
  /** How many great prizes one player can win. */
  getBigRewardLimit = (id: number): number => this.col(SALES, id, 'limit', 0);
  /** Gold; no answer means that it is not sold. */
  getCost = (id: number): number | undefined => this.col<number>(SALES, id, 'cost');
  getRumor_id = (id: number): number => this.col(SALES, id, 'rumor_id', 0);
  getDesc = (id: number): string => this.col(SALES, id, 'desc', '');

  /** The prizes of the sale that is on. */
  getAllRandomRewardIds(): number[] {
    const sale = LuckyPurchaseMgr.ins().getCurSelPlanId();
    const day = KaifuActivityMgr.ins().getOpenServerDays();
    // A prize counts when it belongs to the present sale and the server's open day lies in its
    // range; a row without open_day fits every day.
    const holds = (id: number): boolean => this.col(PRIZES, id, 'sell_plan') === sale && within(this.col(PRIZES, id, 'open_day'), day);
    return this.ids(PRIZES).filter(holds);
  }
  /**
   * Undefined when no prize fits. The getters built on prize describe this first one only, even if
   * several fit.
   */
  getRandomId = (): number | undefined => this.getAllRandomRewardIds()[0];
  /**
   * The item id comes first, then the count.
   */
  getRandomReward = (id: number): RewardEntry => [this.col(PRIZES, id, 'item_id', 0), this.col(PRIZES, id, 'item_count', 0)];
  getEffect = (id: number): number => this.col(PRIZES, id, 'reward_effect', 0);
  getItemId = (): number | undefined => this.prize('item_id');
  getItemCount = (): number | undefined => this.prize('item_count');
  getRamdonRumor_id = (): number | undefined => this.prize('rumor_id');
  /**
   * Reads a column of the first fitting prize, so the item, its count and its rumor come from the
   * same row.
   */
  private prize(column: string): number | undefined {
    const id = this.getRandomId();
    return id === undefined ? undefined : this.col(PRIZES, id, column);
  }
}
