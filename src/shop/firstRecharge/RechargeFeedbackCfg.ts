import type { RewardList } from '../../common/item/records';
import { getCnfIdsByPlan } from '../../common/planRows';
import { SN } from '../../boot/SN';
import { TableCfg } from '../../common/TableCfg';
import { single } from '../../platform/single';

const TABLE = 'other_accurechargerebate';

/** Rewards for what is recharged while the feedback runs. */
export class RechargeFeedbackCfg extends TableCfg {
  static ins = single(() => new RechargeFeedbackCfg());

  getAllIds(plan: number): number[] {
    return getCnfIdsByPlan(SN.CNF(TABLE), plan);
  }
  /** The tiers of all plans: each has a badge of its own. */
  getAllIds_redDot(): number[] {
    return this.ids(TABLE);
  }
  /** Yuan. */
  getMoney(id: number): number | undefined {
    return this.col(TABLE, id, 'money');
  }
  getRewards(id: number): RewardList {
    return this.col(TABLE, id, 'reward', []);
  }
  getWorth(id: number): number {
    return this.col(TABLE, id, 'worth', 0);
  }
  getPriceImg(id: number): string {
    return this.lettering(TABLE, id, 'price_img');
  }
  getShowImageUrl(id: number): string {
    return this.col(TABLE, id, 'show_image', '');
  }
  getModel(id: number): string {
    return this.col(TABLE, id, 'model', '');
  }
  /** 2: a mount, which has a second clip behind the first. */
  getModelFirstType(id: number): number {
    return this.getModel(id).includes('mount') ? 2 : 0;
  }
  getParticle(id: number): string {
    return this.col(TABLE, id, 'particle', '');
  }
  getYOffset(id: number): number {
    return this.col(TABLE, id, 'y_offset', 0);
  }
  /** The scale of the model, in tenths. */
  getScale(id: number): number {
    return this.col(TABLE, id, 'scale', 10);
  }
}
