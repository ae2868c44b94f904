/*
 * Draws one cell of the micro client's reward grid: the common item cell first, then three marks
 * looked up by item id in row 1 of the config.
 */
import { PanelRow } from '../../app/PanelRow';
import type { ItemParts, RewardList } from '../../common/item/records';
import { sparkle } from '../../common/item/cellParts';
import * as UIUtil from '../../common/UIUtil';
import type { Image, Label } from '../../platform/ui/controls';
import { MarketingActivityCfg } from './MarketingActivityCfg';

/** An item of the micro client's gift, with what is special about it. */
export class WeiduanRewardItem_IR extends PanelRow<RewardList[number]> implements ItemParts {
  declare iconImg: Image;
  declare bgImg?: Image;
  declare baseImg?: Image;
  declare nameLabel: Label;
  declare cntLabel?: Label;
  declare levelTipImg: Image;
  declare preciousTipImg: Image;

  protected override onUIComplete(): void {
    this.bindTap(this.iconImg, () => UIUtil.loadCommonItemTip(this.data[0]!), false);
  }
  override dataChanged(): void {
    // An entry starts with the item's id and its count; absent values become 0.
    const [itemId = 0, count = 0] = this.data;
    const cfg = MarketingActivityCfg.ins();
    UIUtil.initRewardItem1(this, itemId, count);
    // Must follow initRewardItem1, which gets the whole row and may set the label.
    this.nameLabel.visible = false;
    sparkle(this, cfg.weiduanRewardHasEffect(1, itemId) ? 'UI_114' : '');
    // Assigned for true and false alike, so a row given other data keeps no old mark.
    this.levelTipImg.visible = cfg.weiduanRewardHasLevelTip(1, itemId);
    this.preciousTipImg.visible = cfg.weiduanRewardHasPreciousTip(1, itemId);
  }
}
