import { show, sparkle } from '../../common/item/cellParts';
import { ItemCell } from '../../common/item/ItemCell';
import { initRewardItem1 } from '../../common/item/uiItemCell';
import type { Group, Image } from '../../platform/ui/controls';

interface Marks {
  rare?: boolean;
  /** The reward comes with the largest recharge only. */
  top?: boolean;
  /** The name of a particle system. */
  effect?: string;
}
const EFFECT_SCALE = 0.85;

/** A reward for the first recharge. */
export class OfferRewardCell extends ItemCell {
  declare rareImg: Image;
  declare grade198Img: Image;
  declare effectGrp: Group;

  constructor() {
    super();
    this.skinName = 'offerRewardCellSkin';
  }
  drawReward([itemId, count]: readonly number[], { rare = false, top = false, effect = '' }: Marks): void {
    initRewardItem1(this, itemId, count);
    show(false, this.nameLabel);
    show(rare, this.rareImg);
    show(top, this.grade198Img);
    sparkle(this.effectGrp, effect, { scale: EFFECT_SCALE });
  }
}
