import type { ItemCell } from '../../../common/item/ItemCell';
import { initRewardItem1 } from '../../../common/item/uiItemCell';
import { addParticleToGrp } from '../../../common/uiEffect';
import type { SceneNode } from '../../../platform/SceneNode';
import { type RewardData, toRewardData } from './rewardData';

const SPARKLE = 114;
const SPARKLE_SIZE = 100;
/** Lights up the cell of a prize that everybody hopes for. */
export function sparkle(cell: SceneNode, effect = 1): void {
  const light = addParticleToGrp(cell, `UI_${effect > 1 ? effect : SPARKLE}`, 0, 0, 'sparkle');
  light.scaleX = light.scaleY = (cell.width / SPARKLE_SIZE) * 1.1;
}

/** What the panels of all draws share. pending: the texts of the logs, and what belongs to single treasures */
export class TreasureUtil {
  static toRewardData = toRewardData;
  /** Cells beyond the prizes are hidden. A tap names the prize: [item id, count]. */
  static initRewardPreviewList(
    cells: readonly ItemCell[],
    prizes: readonly RewardData[],
    bindTap: (cell: ItemCell, prize: RewardData) => void,
  ): void {
    cells.forEach((cell, i) => {
      const prize = prizes[i];
      cell.visible = !!prize;
      if (!prize) return;
      initRewardItem1(cell, prize.itemId, prize.count);
      cell.nameLabel.visible = false;
      if (prize.effect) sparkle(cell, prize.effect);
      bindTap(cell, prize);
    });
  }
}
