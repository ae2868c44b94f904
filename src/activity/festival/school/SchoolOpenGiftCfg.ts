import type { RewardList } from '../../../common/item/records';
import { Activity_FestivalSchoolOpenGift } from '../../../ids/activities';
import { single } from '../../../platform/single';
import { PlanTable } from '../../base/PlanTable';

interface Row {
  price: number;
  recharge_id: number;
  reward: RewardList;
  /** The price before the discount. */
  desc: string;
  btn_desc: string;
}

/** Packs that are bought one after another. */
export class SchoolOpenGiftCfg {
  static ins = single(() => new SchoolOpenGiftCfg());
  private readonly rows = new PlanTable<Row>('kaixue_gift', [Activity_FestivalSchoolOpenGift]);

  getIds = (plan: number): number[] => this.rows.getAllIdsByPlan(plan);
  getPlanId = (): number => this.rows.getPlan();
  getPrice = (id: number): number | undefined => this.rows.cell(id, 'price');
  /** The product of the platform; 0 for a pack that costs gold. */
  getRecharge_id = (id: number): number => this.rows.cell(id, 'recharge_id') ?? 0;
  getReward = (id: number): RewardList => this.rows.cell(id, 'reward') ?? [];
  getDesc = (id: number): string => this.rows.cell(id, 'desc') ?? '';
  getBtn_desc = (id: number): string => this.rows.cell(id, 'btn_desc') ?? '';
}
