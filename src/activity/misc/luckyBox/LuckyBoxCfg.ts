import { SN } from '../../../boot/SN';
import { getCnfMaxId } from '../../../common/cnfRows';
import type { RewardList } from '../../../common/item/records';
import { TableCfg } from '../../../common/TableCfg';
import { single } from '../../../platform/single';

const BOXES = 'xingyunbaoxiang';
const SHOWN = 'xingyunbaoxiang_reward';

/** The boxes of a day: what the n-th brings and costs. */
export class LuckyBoxCfg extends TableCfg {
  static ins = single(() => new LuckyBoxCfg());

  /** Items of the first boxes, each once. */
  getAllRewardIds(boxCount: number): number[] {
    const opened = this.ids(BOXES).filter((id) => id <= boxCount);
    return [...new Set(opened.flatMap((id) => this.col<RewardList>(BOXES, id, 'reward', []).map(([itemId]) => itemId!)))];
  }
  getDisPlayItemIds = (): number[] => this.ids(SHOWN).map((id) => this.col(SHOWN, id, 'item_id', 0));
  getDisPlayItemCount(itemId: number): number {
    const row = this.ids(SHOWN).find((id) => this.col(SHOWN, id, 'item_id') === itemId);
    return row === undefined ? 1 : this.col(SHOWN, row, 'item_count', 1);
  }
  /** The price of the n-th box in gold. */
  getConsume = (n: number): number | undefined => this.col(BOXES, n, 'gold');
  getMaxOpenCount = (): number => getCnfMaxId(SN.CNF(BOXES));
}
