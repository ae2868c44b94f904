import type { RewardList } from '../../common/item/records';
import { TableCfg } from '../../common/TableCfg';
import { single } from '../../platform/single';

const TABLE = 'rechargevip';

/** The VIP levels: what they take and give. Level 0 has no row. */
export class RechargeVipCfg extends TableCfg {
  static ins = single(() => new RechargeVipCfg());

  getMaxVip(): number {
    return this.ids(TABLE).at(-1) ?? 0;
  }
  /** What has to be recharged in all for the VIP level, in yuan. */
  getRmb(vipLv: number): number {
    return this.col(TABLE, vipLv, 'rmb', 0);
  }
  getReward(vipLv: number): RewardList {
    return this.col(TABLE, vipLv, 'reward', []);
  }
  getLvImgUrl(vipLv: number): string {
    return this.lettering(TABLE, vipLv, 'lv_image');
  }
  getTitleImgUrl(vipLv: number): string {
    return this.lettering(TABLE, vipLv, 'title_image');
  }
  getDescImgUrl(vipLv: number): string {
    return this.lettering(TABLE, vipLv, 'desc_image');
  }
}
