import type { RewardList } from '../../../common/item/records';
import { lettering } from '../../../common/picture';
import { Activity_HefuFandorGift } from '../../../ids/activities';
import { single } from '../../../platform/single';
import { PlanTable } from '../../base/PlanTable';

interface Row {
  plan: number;
  /** The day on which the pack is sold. */
  today: number;
  name: string;
  /** The product of the platform; 0 for a pack that gold buys. */
  recharge_id: number;
  /** Yuan or gold. */
  price: number;
  /** The former price. */
  desc: string;
  reward: RewardList;
  /** What the pack has on show: an item's picture, the number of a particle system, or a movie clip. */
  show_image: string;
  particle: number;
  model: string;
  /** Pictures of the panel, each told once in a plan. */
  title: string;
  desc_img: string;
  icon: string;
}

/** The packs of the channels after a merge of servers. */
export class HefuFandorGiftCfg extends PlanTable<Row> {
  static ins = single(() => new HefuFandorGiftCfg('hefu_fandor_gift', [Activity_HefuFandorGift], { always: true }));

  getPlanId = (id: number): number | undefined => this.cell(id, 'plan');
  getRechargeId = (id: number): number => this.cell(id, 'recharge_id') ?? 0;
  getPrice = (id: number): number | undefined => this.cell(id, 'price');
  getName = (id: number): string => this.cell(id, 'name') ?? '';
  getDesc = (id: number): string => this.cell(id, 'desc') ?? '';
  getReward = (id: number): RewardList => this.cell(id, 'reward') ?? [];
  getShowImg = (id: number): number => Number(this.cell(id, 'show_image') ?? 0);
  getShowModel = (id: number): string => this.cell(id, 'model') ?? '';
  getShowParticle = (id: number): number => this.cell(id, 'particle') ?? 0;
  getOpenday = (id: number): number | undefined => this.cell(id, 'today');
  getTitleImgUrl = (plan: number): string => lettering(this.firstOf('title', plan));
  getDescImgUrl = (plan: number): string => lettering(this.firstOf('desc_img', plan));
  getIconUrl(plan: number): string {
    const icon = this.firstOf('icon', plan);
    return icon ? `resource/ui/activityicon/${icon}.png` : '';
  }
  private firstOf(column: 'title' | 'desc_img' | 'icon', plan: number): string | undefined {
    const id = this.getAllIds().find((row) => this.getPlanId(row) === plan && this.cell(row, column));
    return id === undefined ? undefined : this.cell(id, column);
  }
}
