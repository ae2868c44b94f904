import type { RewardList } from '../../common/item/records';
import { Activity_KaifuTotalConsume } from '../../ids/activities';
import { single } from '../../platform/single';
import { PlanTable } from '../base/PlanTable';

interface Row {
  gold: number;
  reward: RewardList;
  /** What the page of the plan shows: pictures by their names, a movie clip, a particle system, and how much lower it stands. */
  bg_img?: string;
  show_image?: string;
  model?: string;
  particle?: string;
  y_offset?: number;
}
export class TotalConsumeCfg extends PlanTable<Row> {
  static ins = single(() => new TotalConsumeCfg('kaifu_total_consume', [Activity_KaifuTotalConsume]));
  getGold = (id: number): number | undefined => this.cell(id, 'gold');
  getReward = (id: number): RewardList => this.cell(id, 'reward') ?? [];

  getBgImgUrlByPlanId(plan: number): string {
    const image = this.first('bg_img', plan);
    return image ? `resource/ui/68bg/${image}.png` : '';
  }
  getShowImageUrl(plan: number): string {
    const image = this.first('show_image', plan);
    return image ? `resource/image/showImg/${image}.png` : '';
  }
  getModel = (plan: number): string => this.ofFirstRow('model', plan) ?? '';
  getParticle = (plan: number): string => this.ofFirstRow('particle', plan) ?? '';
  getYOffset = (plan: number): number => this.ofFirstRow('y_offset', plan) ?? 0;
  /** Unlike the pictures these count in the first row alone. */
  private ofFirstRow<Column extends keyof Row>(column: Column, plan: number): Row[Column] | undefined {
    return this.cell(this.getAllIdsByPlan(plan)[0] ?? 0, column);
  }
}
