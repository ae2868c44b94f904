import { PlanTable } from '../../activity/base/PlanTable';
import { GlobalUtil } from '../../common/GlobalUtil';
import type { RewardList } from '../../common/item/records';
import { Activity_KaifuOneGoldGift } from '../../ids/activities';
import { single } from '../../platform/single';

interface OneGoldRow {
  reward: RewardList;
  jiazhi: number;
  show_image: string;
  particle: string;
  model: string;
  y_offset: number;
  scale: number;
}

/** Gifts for one gold, another one every few days. */
export class OneGoldGiftCfg extends PlanTable<OneGoldRow> {
  static ins = single(() => new OneGoldGiftCfg('yi_gold_gift', [Activity_KaifuOneGoldGift]));

  /** Yuan that have to be recharged before. */
  getNeedCostNum = (): number => GlobalUtil.ins().getValue('buy_one_gold_gift_limit');
  /** The gift of the activity's day; `undefined` on a day without one. */
  getCnfIdByPlan = (_activityId: number, plan: number): number | undefined => this.getAllIds(plan)[0];
  getRewardById = (id: number): RewardList => this.cell(id, 'reward') ?? [];
  /** What the gift is worth, in gold. */
  getJiazhiById = (id: number): number => this.cell(id, 'jiazhi') ?? 0;
  getShowImageUrl = (id: number): string => this.cell(id, 'show_image') ?? '';
  getParticle = (id: number): string => this.cell(id, 'particle') ?? '';
  getModel = (id: number): string => this.cell(id, 'model') ?? '';
  getYOffset = (id: number): number => this.cell(id, 'y_offset') ?? 0;
  /** The scale of the model, in tenths. */
  getScale = (id: number): number => this.cell(id, 'scale') ?? 10;
  /** 2: a mount, which has a second clip behind the first. */
  getModelFirstType = (id: number): number => (this.getModel(id).includes('mount') ? 2 : 0);
}
