import type { ItemCell } from '../common/item/ItemCell';
import type { Label } from '../platform/ui/controls';
import { RewardCellsRow } from './RewardCellsRow';

/** Up to four rewards under a line that says for what. */
export abstract class DescRewardRow<T> extends RewardCellsRow<T> {
  declare descLabel: Label;
  declare rewardComp1: ItemCell;
  declare rewardComp2: ItemCell;
  declare rewardComp3: ItemCell;
  declare rewardComp4: ItemCell;

  protected get cells(): ItemCell[] {
    return this.numbered(this.rewardComp1);
  }
}
