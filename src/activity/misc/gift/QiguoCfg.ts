import type { RewardList } from '../../../common/item/records';
import { Activity_KaifuQiguo } from '../../../ids/activities';
import { single } from '../../../platform/single';
import { PlanTable } from '../../base/PlanTable';

interface Row {
  reward: RewardList;
  /** The first and the last day of the activity on which the gift is sold; none: it is always sold. */
  open_day?: number | readonly number[];
  des: string;
  /** Yuan. */
  price: number;
  recharge_id: number;
}
/** The gifts that grow on the fruit tree. */
export class QiguoCfg extends PlanTable<Row> {
  static ins = single(() => new QiguoCfg('kaifu_qiguo_tree', [Activity_KaifuQiguo]));

  /** The packs of all plans. */
  override getAllIds = (): number[] => this.ids(this.table);
  getAllIdsBayPlan = (): number[] => this.getAllIdsByPlan();
  getReward = (id: number): RewardList => this.cell(id, 'reward') ?? [];
  getOpenDay = (id: number): Row['open_day'] => this.cell(id, 'open_day');
  getDes = (id: number): string => this.cell(id, 'des') ?? '';
  getPrice = (id: number): number => this.cell(id, 'price') ?? 0;
  getRechargeId = (id: number): number | undefined => this.cell(id, 'recharge_id');
}
