/*
 * Reads the table of login rewards of a festival and fills in defaults for missing rewards, texts
 * and pictures, so that callers can draw a row without checking. Only the login day can come back
 * undefined.
 */
import type { RewardList } from '../../../common/item/records';
import { Activity_FestivalLogin } from '../../../ids/activities';
import { single } from '../../../platform/single';
import { PlanTable } from '../../base/PlanTable';

interface Row {
  /** Days on which one has to log in. */
  day: number;
  reward: RewardList;
  desc: string;
  bg_img: string;
}

export class FestivalLoginCfg extends PlanTable<Row> {
  static ins = single(() => new FestivalLoginCfg('festival_totallogin', [Activity_FestivalLogin]));

  getIdsByPlanId = (plan: number): number[] => this.getAllIds(plan);
  getLoginDay = (id: number): number | undefined => this.cell(id, 'day');
  getReward = (id: number): RewardList => this.cell(id, 'reward') ?? [];
  getDesc = (id: number): string => this.cell(id, 'desc') ?? '';
  getBgImgUrlByPlanId(plan: number): string {
    const name = this.first('bg_img', plan);
    // Without a name the address is empty too, instead of a path to a file called just .png.
    return name ? `resource/ui/68bg/${name}.png` : '';
  }
}
