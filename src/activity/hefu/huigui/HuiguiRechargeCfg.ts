/*
 * Serves two kinds of data from one table of recharge rewards. Getters with an id read a single
 * reward: its sum, items, text and tier. Getters with a plan read what the page shows around the
 * list, such as background, picture, model and particle, through `first`, since those belong to
 * the plan and not to one row.
 */
import type { RewardList } from '../../../common/item/records';
import { Activity_HuiguiFestivalRecharge } from '../../../ids/activities';
import { single } from '../../../platform/single';
import { PlanTable } from '../../base/PlanTable';

interface Row {
  /** Yuan. */
  money: number;
  reward: RewardList;
  desc: string;
  /** The tier of its box. */
  degree: number;
  bg_img: string;
  show_image: string;
  model: string;
  particle: string;
  y_offset: number;
}
/**
 * A missing or empty name gives an empty path instead of one that ends in "/.png". The name "a" in
 * "ui/68bg" becomes "resource/ui/68bg/a.png".
 */
const picture = (folder: string, name: string | undefined): string => (name ? `resource/${folder}/${name}.png` : '');

/** Rewards for recharging, and what their page shows; each plan tells that once. */
export class HuiguiRechargeCfg extends PlanTable<Row> {
  static ins = single(() => new HuiguiRechargeCfg('huigui_total_recharge', [Activity_HuiguiFestivalRecharge]));
  getAllIdsByPlanId = (plan?: number): number[] => this.getAllIds(plan);
  /**
   * Stays undefined without a row, which HuiguiActivityMgr checks before it compares; a 0 here
   * would make the reward claimable with nothing recharged.
   */
  getRechargeMoney = (id: number): number | undefined => this.cell(id, 'money');
  getReward = (id: number): RewardList => this.cell(id, 'reward') ?? [];
  getDesc = (id: number): string => this.cell(id, 'desc') ?? '';
  getDegree = (id: number): number => this.cell(id, 'degree') ?? 0;

  getBgImgUrlByPlanId = (plan?: number): string => picture('ui/68bg', this.first('bg_img', plan));
  getShowImageUrl = (plan?: number): string => picture('image/showImg', this.first('show_image', plan));
  getModel = (plan?: number): string => this.first('model', plan) ?? '';
  getParticle = (plan?: number): string => this.first('particle', plan) ?? '';
  getYOffset = (plan?: number): number => this.first('y_offset', plan) ?? 0;
}
