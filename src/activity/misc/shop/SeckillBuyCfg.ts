import { SN } from '../../../boot/SN';
import { TableCfg } from '../../../common/TableCfg';
import { single } from '../../../platform/single';

const GOODS = 'kaifu_rank_spike_shop';
const TIMES = 'kaifu_rank_spike_time_shop';
const STYLES = 'kaifu_seckill_buy_distinguish';
/** A time of day without its seconds. */
const hourMinute = (time: string): string => time.slice(0, -3);

/** What the flash sale sells, by day and stage. */
export class SeckillBuyCfg extends TableCfg {
  static ins = single(() => new SeckillBuyCfg());

  private of<T>(id: number, column: string, none: T): T {
    return this.col(GOODS, id, column, none);
  }
  getAllProductIds = (plan: number, day: number): number[] =>
    this.ids(GOODS).filter((id) => this.of(id, 'planId', 0) === plan && this.of(id, 'days', 0) === day);
  getReward = (id: number): number => this.of(id, 'itemId', 0);
  getAttrType = (id: number): number => this.of(id, 'attr_type', 0);
  getOldPrice = (id: number): number => this.of(id, 'old_price', 0);
  /** Nothing without the row. */
  getPrice = (id: number): number | undefined => this.col(GOODS, id, 'price');
  getStage = (id: number): number => this.of(id, 'stage', 0);
  getCount = (id: number): number => this.of(id, 'count', 1);
  getPersonLimitCount = (id: number): number => this.of(id, 'limit_count', 0);
  getServerLimitCount = (id: number): number => this.of(id, 'refresh_count', 0);
  /** The VIP level that a buyer needs. */
  getlimitCond = (id: number): number => this.of(id, 'limit_cond', 0);

  /** Times of day with seconds, by the row of a stage. */
  getStartTime = (id: number): string => this.col(TIMES, id, 'start_time', '');
  getEndTime = (id: number): string => this.col(TIMES, id, 'end_time', '');
  private stageRow = (plan: number, stage: number): number | undefined =>
    this.ids(TIMES).find((id) => this.col(TIMES, id, 'plan') === plan && this.col(TIMES, id, 'stage') === stage);
  /** When the goods are sold; empty when no row tells. */
  getStartTimeStr(productId: number): string {
    const row = this.stageRow(this.of(productId, 'planId', 0), this.getStage(productId));
    return row === undefined ? '' : this.getFmtTimeStr(this.getStartTime(row), this.getEndTime(row));
  }
  getStartTimeStrByPlan(plan: number, stage: number): string {
    const row = this.stageRow(plan, stage);
    return row === undefined ? '' : hourMinute(this.getStartTime(row));
  }
  getFmtTimeStr = (start: string, end: string): string =>
    SN.GS('seckillbuy_act_time').replace('PARAM1', hourMinute(start)).replace('PARAM2', hourMinute(end));

  /** The style in which a plan is shown, 0 for none. */
  getDistinguishId = (plan: number): number => this.ids(STYLES).find((id) => this.col<number[]>(STYLES, id, 'planId', []).includes(plan)) ?? 0;
}
