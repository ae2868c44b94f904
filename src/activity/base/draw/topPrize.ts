import { BagCfg } from '../../../common/item/BagCfg';
import type { ItemCell } from '../../../common/item/ItemCell';
import type { RewardList } from '../../../common/item/records';
import { RewardItemUtil } from '../../../common/item/RewardItemUtil';

/** The rarest of the prizes, for the large place in the middle of a hunt. */
export function showTopPrize(cell: ItemCell | undefined, prizes: RewardList): void {
  if (!cell) return;
  const quality = ([itemId]: RewardList[number]): number => BagCfg.ins().getItemQuality(itemId);
  const best = prizes.reduce((top, one) => (quality(one) > quality(top) ? one : top), prizes[0]);
  RewardItemUtil.initRewardItem(best ? [best] : [], [cell]);
  cell.nameLabel.visible = false;
}
