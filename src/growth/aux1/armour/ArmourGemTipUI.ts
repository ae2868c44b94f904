/*
 * Shows one gem in a tip that is filled once, on opening, and closes on a tap. The texts are
 * written first, then the background is stretched and the lower parts are moved by 25 pixels for
 * each line beyond the first.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { getQualityColorDCBG } from '../../../common/uiQuality';
import type { SceneNode } from '../../../platform/SceneNode';
import type { Image, Label, Parts } from '../../../platform/ui/controls';
import { ArmourGemCfg } from './ArmourGemCfg';
import { drawGem, fillGemAttrs } from './gemViews';

/** The height of one more line, in pixels. */
const ATTR_TO_BGIMG_HEIGH = 25;
/** Pixels that the lines of a text add below the first one; negative for an empty text. */
const beyondFirst = (lines: number): number => (lines - 1) * ATTR_TO_BGIMG_HEIGH;

/** One gem for armour: it grows with what there is to tell. */
export class ArmourGemTipUI extends PanelUILayer<{ itemId: number }> {
  readonly pskinName = 'armourGemTipUISkin';
  declare tipBgImg: Image;
  declare baseImg: Image;
  declare iconImg: Image;
  declare bgImg: Image;
  declare nameLabel: Label;
  declare attrLabelList: Parts<Label, 3>;
  declare lineImg: Image;
  declare attrDescLabel: Label;
  declare descLabel: Label;

  protected override initCommon(): void {
    this.closesOnTap(this);
    const cfg = ArmourGemCfg.ins();
    const { itemId } = this.data;
    drawGem(this, itemId);
    this.nameLabel.text = cfg.getName(itemId);
    this.nameLabel.textColor = getQualityColorDCBG(cfg.getQuality(itemId));
    fillGemAttrs(this.attrLabelList, itemId, { sep: '+' });
    this.attrDescLabel.htmlText = cfg.getAttrDesc(itemId);
    this.descLabel.text = cfg.getDesc(itemId);
    // Comes last, because it counts the lines of the texts set above.
    this.grow(cfg.getListedAttrs(itemId).length);
  }
  private grow(attrs: number): void {
    // Three attributes push the line and both texts down by 50 pixels; a gem without any pulls
    // them up by 25.
    this.lower(beyondFirst(attrs), this.lineImg, this.attrDescLabel, this.descLabel);
    const described = beyondFirst(linesOf(this.attrDescLabel));
    this.tipBgImg.height += described;
    // An attribute text of two lines moves the description down by 50. An empty one gives -25 + 25
    // = 0, so the description stays where it was.
    this.descLabel.y += described + ATTR_TO_BGIMG_HEIGH;
    this.tipBgImg.height += beyondFirst(linesOf(this.descLabel)) + ATTR_TO_BGIMG_HEIGH;
  }
  private lower(by: number, ...parts: SceneNode[]): void {
    this.tipBgImg.height += by;
    for (const part of parts) part.y += by;
  }
}
const linesOf = (label: Label): number => (label.text ? label.numLines : 0);
