import { PanelRow } from '../../app/PanelRow';
import { show, sparkle } from '../../common/item/cellParts';
import type { ItemParts } from '../../common/item/records';
import { initRewardItem1 } from '../../common/item/uiItemCell';
import { loadCommonItemTip } from '../../common/item/uiItemTip';
import type { Group, Image, Label } from '../../platform/ui/controls';
import { ExclusiveRechargeGiftCfg } from './ExclusiveRechargeGiftCfg';

export interface ExclusiveReward {
  rechargeId: number;
  /** The place among the rewards of the product. */
  index: number;
  reward: readonly number[];
}

/** A reward for those who buy a certain product. */
export class ExclusiveGiftItem_IR extends PanelRow<ExclusiveReward> implements ItemParts {
  declare baseImg: Image;
  declare iconImg: Image;
  declare bgImg: Image;
  declare nameLabel: Label;
  declare cntLabel: Label;
  declare rareImg: Image;
  declare effectGrp: Group;

  protected override onUIComplete(): void {
    this.bindTap(this.iconImg, () => loadCommonItemTip(this.data.reward[0]), false);
  }
  override dataChanged(): void {
    const { rechargeId, index, reward } = this.data;
    initRewardItem1(this, reward[0], reward[1]);
    show(false, this.nameLabel);
    show(!!ExclusiveRechargeGiftCfg.ins().getShowIcon(rechargeId)[index], this.rareImg);
    sparkle(this.effectGrp, ExclusiveRechargeGiftCfg.ins().getRewardEffect(rechargeId)[index] ? 'UI_114' : '');
  }
}
