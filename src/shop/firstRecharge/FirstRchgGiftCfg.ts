import type { RewardList } from '../../common/item/records';
import { getCnfIdsByPlan } from '../../common/planRows';
import { SN } from '../../boot/SN';
import { TableCfg } from '../../common/TableCfg';
import { single } from '../../platform/single';

const DAYS = 'first_recharge_gift_reward';
const TIERS = 'frist_recharge_gift_gold';

/** Gifts on the day of the first recharge and the two after it, and the recharges that start them. */
export class FirstRchgGiftCfg extends TableCfg {
  static ins = single(() => new FirstRchgGiftCfg());

  getFirstRechargeGiftRewardIds(plan: number): number[] {
    return getCnfIdsByPlan(SN.CNF(DAYS), plan);
  }
  /** The day of the gift, from 1. */
  getDay(id: number): number {
    return this.col(DAYS, id, 'day', 0);
  }
  /** The row of a day's gift; -1 for a day without one. */
  getRewardId(plan: number, day: number): number {
    return this.getFirstRechargeGiftRewardIds(plan).find((id) => this.getDay(id) === day) ?? -1;
  }
  getReward(id: number): RewardList {
    return this.col(DAYS, id, 'reward', []);
  }
  /** 1 for each reward that is rare, 0 for the others. */
  getRewardRare(id: number): readonly number[] {
    return this.col(DAYS, id, 'reward_rare', []);
  }
  /** The number of a particle system for each reward, 0 for none. */
  getRewardEffect(id: number): readonly number[] {
    return this.col(DAYS, id, 'reward_effect', []);
  }
  getBannerUrl(id: number): string {
    return this.lettering(DAYS, id, 'banner');
  }
  getModel(id: number): string {
    return this.col(DAYS, id, 'model', '');
  }
  /** The number of a particle system. */
  getParticle(id: number): number {
    return this.col(DAYS, id, 'particle', 0);
  }
  getYOffset(id: number): number {
    return this.col(DAYS, id, 'y_offset', 0);
  }
  getGiftValueImgUrl(id: number): string {
    return this.lettering(DAYS, id, 'gift_value_img');
  }
  getPowerUp(id: number): number {
    return this.col(DAYS, id, 'power_up', 0);
  }

  getFirstRechargeGiftGoldIds(plan: number): number[] {
    return getCnfIdsByPlan(SN.CNF(TIERS), plan);
  }
  getRechargeId(id: number): number {
    return this.col(TIERS, id, 'recharge_id', 0);
  }
  getGold(id: number): number {
    return this.col(TIERS, id, 'gold', 0);
  }
  getBtnImg(id: number): string {
    return this.col(TIERS, id, 'btn_img', '');
  }
  getRecommend(id: number): boolean {
    return !!this.col(TIERS, id, 'recommend');
  }
}
