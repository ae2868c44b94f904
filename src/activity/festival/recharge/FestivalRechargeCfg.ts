/*
 * Looks up the goals, rewards and pictures of the total recharge. Goals are read by row id, taken
 * from the list of a plan. What decorates the page is read by plan, and for the model, the
 * particle and their offset also by day.
 */
import type { RewardList } from '../../../common/item/records';
import { Activity_FestivalRecharge, Activity_WonderfulTotalRecharge_4066 } from '../../../ids/activities';
import { single } from '../../../platform/single';
import { PlanTable } from '../../base/PlanTable';

interface Row {
  /** In yuan. */
  money: number;
  reward: RewardList;
  desc: string;
  /** How rich the box is in which one plan packs the reward, from 1. */
  degree: number;
  plan_type: number;
  bg_img: string;
  show_image: string;
  model: string;
  particle: string;
  y_offset: number;
}

/** Rewards for all that is recharged during a festival; its days also count for the wonderful activity with the same rewards. */
export class FestivalRechargeCfg extends PlanTable<Row> {
  static ins = single(() => new FestivalRechargeCfg('festival_totalrecharge', [Activity_FestivalRecharge, Activity_WonderfulTotalRecharge_4066]));

  getIdsByPlanId = (plan: number): number[] => this.getAllIds(plan);
  getRechargeMoney = (id: number): number | undefined => this.cell(id, 'money');
  getReward = (id: number): RewardList => this.cell(id, 'reward') ?? [];
  getDesc = (id: number): string => this.cell(id, 'desc') ?? '';
  getDegree = (id: number): number => this.cell(id, 'degree') ?? 0;

  getPlanTypeByPlanId = (plan: number): number | undefined => this.first('plan_type', plan);
  getBgImgUrlByPlanId = (plan: number): string => pictureIn('resource/ui/68bg', this.first('bg_img', plan));
  getShowImageUrl = (plan: number): string => pictureIn('resource/image/showImg', this.first('show_image', plan));
  /**
   * Each column is searched on its own, so the model, the particle and the offset of one day can
   * come from different rows.
   */
  getModel = (plan: number, day: number): string | undefined => this.firstOn('model', plan, day);
  getParticle = (plan: number, day: number): string | undefined => this.firstOn('particle', plan, day);
  getYOffset = (plan: number, day: number): number => this.firstOn('y_offset', plan, day) ?? 0;

  /**
   * Takes the first row of the plan and day whose cell is filled. Empty strings and 0 are passed
   * over: offsets of 0, 0 and 12 give 12. Undefined means that no row has a value.
   */
  private firstOn<Column extends keyof Row>(column: Column, plan: number, day: number): Row[Column] | undefined {
    const id = this.getAllIds(plan, day).find((row) => this.cell(row, column));
    return id === undefined ? undefined : this.cell(id, column);
  }
}
/**
 * An empty or missing name gives an empty path instead of one that ends in "/.png"; the name "a"
 * in "x" gives "x/a.png".
 */
const pictureIn = (folder: string, name: string | undefined): string => (name ? `${folder}/${name}.png` : '');
