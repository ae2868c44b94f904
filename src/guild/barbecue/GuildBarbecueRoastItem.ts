/*
 * Draws one roast of the grill: its item, maker and choice mark, and either quality stars or a
 * running seasoning bar. Each dataChanged stops the old tween and, if the roast is being seasoned,
 * starts a new one from the time that is left. The star helper is shared with the panel for giving
 * roasts away.
 */
import type { ItemCell } from '../../common/item/ItemCell';
import { initRewardItem1 } from '../../common/item/uiItemCell';
import { Tween } from '../../platform/Tween';
import { type Group, type Image, ItemRenderer, type Label, type Parts } from '../../platform/ui/controls';
import { GuildBarbecueMgr, type Roast } from './GuildBarbecueMgr';

/** The bar of a seasoning, at its start and at its end. */
const barOriW = 22;
const barGolW = 157;

export interface RoastRow extends Roast {
  isSelected: boolean;
}
/**
 * Star k shows while k is below the quality, so quality 2 lights the first two and 0 lights none.
 */
export function showStars(stars: readonly Image[], quality: number): void {
  stars.forEach((star, k) => (star.visible = k < quality));
}

/** A roast on the grill, and how far its seasoning has come. */
export class GuildBarbecueRoastItem extends ItemRenderer<RoastRow> {
  declare itemComp: ItemCell;
  declare nameLabel: Label;
  declare selImg: Image;
  declare qualityGrp: Group;
  declare starImgList: Parts<Image, 4, 0>;
  declare barGrp: Group;
  declare barImg: Image;

  override dataChanged(): void {
    const { itemId, name, quality, isSaucing, isSelected, sauceEndTime } = this.data;
    initRewardItem1(this.itemComp, itemId, 1);
    this.itemComp.nameLabel.visible = false;
    this.nameLabel.text = name;
    this.selImg.visible = isSelected;
    this.qualityGrp.visible = !isSaucing;
    this.barGrp.visible = isSaucing;
    showStars(this.starImgList, quality);
    // New data can arrive while the bar still runs. Without this the old tween would go on
    // changing the width, even for a roast that nobody seasons.
    Tween.removeTweens(this.barImg);
    if (isSaucing) this.runBar(sauceEndTime);
  }
  private runBar(sauceEndTime: number): void {
    const { totalTime, leftTime } = GuildBarbecueMgr.ins().getSauceTimeInfo(sauceEndTime);
    // The bar starts at the share already done: with 15 of 60 seconds left it is 22 + 135 * 45 /
    // 60 = 123.25 wide. The lower bound of 1 avoids dividing by a total of 0.
    this.barImg.width = barOriW + ((barGolW - barOriW) * (totalTime - leftTime)) / Math.max(totalTime, 1);
    // The time left is in seconds and the tween takes milliseconds.
    Tween.get(this.barImg).to({ width: barGolW }, leftTime * 1000);
  }
  protected override leaveStage(): void {
    // A row that leaves the stage must not keep its tween running; barImg may not be set yet.
    if (this.barImg) Tween.removeTweens(this.barImg);
    super.leaveStage();
  }
}
