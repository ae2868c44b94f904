import { BagCfg } from '../../common/item/BagCfg';
import type { RewardList } from '../../common/item/records';
import { TableCfg } from '../../common/TableCfg';
import { single } from '../../platform/single';

/** pending: scores and ranks */
export class CQZDCfg extends TableCfg {
  static ins = single(() => new CQZDCfg());
  /** The title that the first one wins; 0 without one. */
  getCQZDTitleId(): number {
    const [reward] = this.col<RewardList>('cqzd_rank_reward', 0, 'reward', []);
    return reward ? BagCfg.ins().getAuxActItemAuxId(reward[0]) : 0;
  }
}
