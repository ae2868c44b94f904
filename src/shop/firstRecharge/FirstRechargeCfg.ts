import type { RewardList } from '../../common/item/records';
import { TableCfg } from '../../common/TableCfg';
import { single } from '../../platform/single';

const TABLE = 'kaifu_firstrecharge';

/** Rewards for all that a role has recharged, a tier for each amount. */
export class FirstRechargeCfg extends TableCfg {
  static ins = single(() => new FirstRechargeCfg());

  getAllId(): number[] {
    return this.ids(TABLE);
  }
  /** Yuan. */
  getMoney(id: number): number | undefined {
    return this.col(TABLE, id, 'money');
  }
  getReward(id: number): RewardList {
    return this.col(TABLE, id, 'reward', []);
  }
  /** The number of a particle system for each reward, 0 for none. */
  getRewardEffect(id: number): readonly number[] {
    return this.col(TABLE, id, 'reward_effect', []);
  }
  /** What the reward is worth, as text. */
  getPriceDesc(id: number): string {
    return this.col(TABLE, id, 'desc', '');
  }
  getFcValue(id: number): number {
    return this.col(TABLE, id, 'fc', 0);
  }
  getTitleImgUrl(id: number): string {
    return this.lettering(TABLE, id, 'title_img');
  }
  getDescImgUrl(id: number): string {
    return this.lettering(TABLE, id, 'desc_img');
  }
  getYOffset(id: number): number {
    return this.col(TABLE, id, 'y_offset', 0);
  }
}
