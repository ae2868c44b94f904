import type { ItemCell } from '../../common/item/ItemCell';
import { RewardItemUtil } from '../../common/item/RewardItemUtil';
import { MarryCfg } from './MarryCfg';

/** Shows what a marriage of this kind brings, as far as there are cells. */
export function showKindRewards(cells: readonly ItemCell[], kind: number): void {
  RewardItemUtil.initRewardItem(MarryCfg.ins().getMarryDisplayReward(kind), cells);
  for (const cell of cells) cell.nameLabel.visible = false;
}
/** `kind` tells the kind that is shown when an icon is tapped. */
export function bindKindRewards(cells: readonly ItemCell[], kind: () => number): void {
  cells.forEach((cell, i) => cell.iconImg.aett(() => RewardItemUtil.showItemDetail(MarryCfg.ins().getMarryDisplayReward(kind()), i)));
}
