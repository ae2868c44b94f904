import { ActivityMgr } from '../../activity/base/ActivityMgr';
import type { RewardList } from '../../common/item/records';
import { rowByRange } from '../../common/rowBy';
import { TableCfg } from '../../common/TableCfg';
import { single } from '../../platform/single';

/** The big gift of the day, by the level that the server tells for it. */
export class EverydayBigGiftCfg extends TableCfg {
  static ins = single(() => new EverydayBigGiftCfg());

  private today(): { id: number; reward?: RewardList } | undefined {
    return rowByRange('daily_big_gift_reward', 'lv_interval', ActivityMgr.ins().getLv());
  }
  getId = (): number | undefined => this.today()?.id;
  getReward = (): RewardList => this.today()?.reward ?? [];
}
