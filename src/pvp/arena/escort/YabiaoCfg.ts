import { GlobalUtil } from '../../../common/GlobalUtil';
import type { RewardList } from '../../../common/item/records';
import { TableCfg } from '../../../common/TableCfg';
import { single } from '../../../platform/single';

const CARTS = 'yabiao';

/** The carts that can be escorted, by quality. */
export class YabiaoCfg extends TableCfg {
  static ins = single(() => new YabiaoCfg());

  getBiaocheName = (quality: number): string => this.col(CARTS, quality, 'name', '');
  getDisplayReward = (quality: number): RewardList => this.col(CARTS, quality, 'display_reward', []);
  /** What robbing a cart of this quality brings. */
  getLanjieReward = (quality: number): RewardList => this.col(CARTS, quality, 'display_lanjie_reward', []);
  getCarId = (quality: number): number => this.col(CARTS, quality, 'biaoche_id', 0);
  getAllQuality = (): number[] => this.ids(CARTS);
  getMaxQuality = (): number => this.getAllQuality().at(-1) ?? 0;
  /** The cart from which nothing can be taken any more. */
  getGrayCarId = (): number => this.getCarId(1) - 1;
  getResKey = (carId: number): string => `biaoche_${carId}`;
  /** The share of the reward that each robbery takes. */
  getLanjieFailPro = (): number => GlobalUtil.ins().getValue('yabiao_lanjie_fail_reward_pro') || 0;
}
