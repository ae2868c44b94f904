import type { ItemCell } from '../common/item/ItemCell';
import type { Label, Parts } from '../platform/ui/controls';
import { RewardCellsRow } from './RewardCellsRow';

/** Up to four rewards under a line that says for what. */
export abstract class DescRewardRow<T> extends RewardCellsRow<T> {
  declare descLabel: Label;
  declare rewardCompList: Parts<ItemCell, 4>;

  protected get cells(): readonly ItemCell[] {
    return this.rewardCompList;
  }
}
