/*
 * Reads the packs of a festival from their table, a cell at a time by pack id. Missing cells
 * mostly become an empty text, an empty list or 0, so the views need no checks of their own; the
 * price is the exception and may be undefined. Some pictures are stored as bare names and become
 * paths here.
 */
import type { RewardList } from '../../common/item/records';
import { Activity_FestivalGift } from '../../ids/activities';
import { single } from '../../platform/single';
import { PlanTable } from '../base/PlanTable';

interface Row {
  reward: RewardList;
  /** A product; 0 for a pack that gold buys. */
  recharge_id: number;
  price: number;
  /** The price before the discount. */
  desc: string;
  btn_desc: string;
  desc_str: string;
  btn_image: string;
  title_image: string;
  biaoyu_image: string;
  show_image: string;
  model: string;
  particle: string;
  y_offset: number;
  /** Packs that are not recommended have it. */
  recommend: number;
}
/**
 * Without a name there is no path either, rather than one that ends in undefined.png. For example,
 * a name of a in meishuzi becomes resource/ui/meishuzi/a.png.
 */
const picture = (folder: string, name: string | undefined): string => (name ? `resource/ui/${folder}/${name}.png` : '');

/** The packs that a festival sells. */
export class FestivalGiftCfg extends PlanTable<Row> {
  static ins = single(() => new FestivalGiftCfg('festival_gift', [Activity_FestivalGift]));

  getIdsByPlanId = (plan: number): number[] => this.getAllIds(plan);
  getReward = (id: number): RewardList => this.cell(id, 'reward') ?? [];
  /**
   * A missing product counts as 0, which marks a pack bought with gold.
   */
  getRechargeId = (id: number): number => this.cell(id, 'recharge_id') ?? 0;
  /**
   * Stays undefined when missing, so that a pack without a price is not taken for one that costs
   * 0.
   */
  getPrice = (id: number): number | undefined => this.cell(id, 'price');
  getOldPrice = (id: number): string => this.cell(id, 'desc') ?? '';
  getBtnDesc = (id: number): string => this.cell(id, 'btn_desc') ?? '';
  getDescStr = (id: number): string => this.cell(id, 'desc_str') ?? '';
  getBtnImgUrl = (id: number): string => picture('activityicon', this.cell(id, 'btn_image'));
  getTitleImgUrl = (id: number): string => picture('meishuzi', this.cell(id, 'title_image'));
  getBiaoyuImgUrl = (id: number): string => picture('meishuzi', this.cell(id, 'biaoyu_image'));
  /**
   * Returned as the table has it, unlike the pictures above, which get a folder and an ending.
   */
  getShowImageUrl = (id: number): string => this.cell(id, 'show_image') ?? '';
  getModel = (id: number): string => this.cell(id, 'model') ?? '';
  getParticle = (id: number): string => this.cell(id, 'particle') ?? '';
  getYOffset = (id: number): number => this.cell(id, 'y_offset') ?? 0;
  /**
   * The cell works in reverse: 0 or a missing value shows the mark, 1 hides it.
   */
  getRecommendImgVisible = (id: number): boolean => !this.cell(id, 'recommend');
}
