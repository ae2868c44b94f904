import type { RewardList } from '../../../common/item/records';
import { Activity_HefuSingleRecharge } from '../../../ids/activities';
import { single } from '../../../platform/single';
import { PlanTable } from '../../base/PlanTable';

interface Row {
  /** The yuan of one payment. */
  rmb: number;
  /** How often it is rewarded; 0 is without limit. */
  times: number;
  display_reward: RewardList;
  /** Pictures: a lettering of the row, and the ground of the page. */
  desc_img: string;
  bg_img: string;
}
/** Rewards for single payments after a merge of servers. */
export class HefuSingleRechargeCfg extends PlanTable<Row> {
  static ins = single(() => new HefuSingleRechargeCfg('hefu_single_recharge', [Activity_HefuSingleRecharge]));

  getRmb = (id: number): number => this.cell(id, 'rmb') ?? 0;
  getTimes = (id: number): number => this.cell(id, 'times') ?? 0;
  getReward = (id: number): RewardList => this.cell(id, 'display_reward') ?? [];
  getDescImgUrl = (id: number): string => this.lettering(this.table, id, 'desc_img');
  getBgImgUrl(plan: number): string {
    const image = this.first('bg_img', plan);
    return image ? `resource/ui/68bg/${image}.png` : '';
  }
}
