import { SN } from '../../../boot/SN';
import { show } from '../../../common/item/cellParts';
import { BagCfg } from '../../../common/item/BagCfg';
import type { ItemCell } from '../../../common/item/ItemCell';
import * as UIUtil from '../../../common/UIUtil';
import { type Image, ItemRenderer, type Label } from '../../../platform/ui/controls';
import { FishCfg } from './FishCfg';
import { FishUtil } from './FishUtil';

/** A fish and what it brings. */
abstract class FishRow<T> extends ItemRenderer<T> {
  declare rewardItem: ItemCell;
  declare itemNameLabel: Label;
  declare fishImg: Image;
  declare fishNameLabel: Label;
  declare pointsLabel: Label;
  protected abstract get fishId(): number;

  private get reward(): readonly number[] {
    return FishCfg.ins().getFishShowReward(this.fishId)[0] ?? [];
  }
  protected override onUIComplete(): void {
    this.rewardItem.iconImg.aett(() => UIUtil.loadCommonItemTip(this.reward[0] ?? 0));
  }
  override dataChanged(): void {
    const cfg = FishCfg.ins();
    const id = this.fishId;
    const [itemId = 0, count = 1] = this.reward;
    UIUtil.initRewardItem1(this.rewardItem, itemId, count);
    show(false, this.rewardItem.nameLabel);
    this.itemNameLabel.text = BagCfg.ins().getItemName(itemId);
    this.itemNameLabel.textColor = UIUtil.getQualityColorDCBG(BagCfg.ins().getItemQuality(itemId));
    this.fishImg.source = cfg.getFishIcon(id);
    this.fishNameLabel.text = cfg.getFishName(id);
    this.fishNameLabel.textColor = FishUtil.getTextColor(cfg.getQuality(id));
    this.pointsLabel.text = cfg.getFishPoints(id) + SN.GS('dian');
  }
}
export class FishActivityRewardItem_IR extends FishRow<number> {
  protected get fishId(): number {
    return this.data;
  }
}
export interface Catch {
  /** The fish. */
  id: number;
  rodType: number;
  area: number;
}
export class FishAutoRewardItem_IR extends FishRow<Catch> {
  declare rodLabel: Label;
  declare areaLabel: Label;

  protected get fishId(): number {
    return this.data.id;
  }
  override dataChanged(): void {
    super.dataChanged();
    this.rodLabel.text = FishUtil.getRodName(this.data.rodType);
    this.areaLabel.htmlText = FishUtil.getAreaFlow(this.data.area);
  }
}
