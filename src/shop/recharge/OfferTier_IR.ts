import { PanelRow } from '../../app/PanelRow';
import { show } from '../../common/item/cellParts';
import { calcTextWidth } from '../../common/uiLayout';
import type { SceneNode } from '../../platform/SceneNode';
import type { Image, Label } from '../../platform/ui/controls';
import { payOrRecommend } from './fiveTimes';

interface OfferTier {
  rechargeId: number;
  gold: number;
  /** The picture of the button. */
  button: string;
  recommended: boolean;
}
/** The size of the gold, and pixels between it and the pictures on both sides. */
const TEXT_SIZE = 19;
const GAP = 2;

/** A button of an offer for the first recharge: how much gold the price brings. */
export abstract class OfferTier_IR extends PanelRow<number> {
  declare goldLabel: Label;
  /** The lettering "you get" before the gold. */
  declare gainImg: Image;
  declare goldImg: Image;
  declare btnImg: Image;
  declare recommendImg: Image;

  protected abstract get tier(): OfferTier;

  protected override onUIComplete(): void {
    this.bindTap(this.btnImg, () => payOrRecommend(this, this.tier.rechargeId));
  }
  override dataChanged(): void {
    const { gold, button, recommended } = this.tier;
    this.goldLabel.text = String(gold);
    this.btnImg.source = button;
    show(recommended, this.recommendImg);
    flank(this.goldLabel, this.gainImg, this.goldImg);
  }
}
function flank(label: Label, before: SceneNode, after: SceneNode): void {
  const width = calcTextWidth(label.text, TEXT_SIZE);
  const left = label.x + (label.width - width) / 2;
  before.x = left - GAP - before.width;
  after.x = left + width + GAP;
}
