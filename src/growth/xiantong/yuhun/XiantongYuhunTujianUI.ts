/*
 * Lists the suits of soul jades with their icons, names and effects. The panel hands the suit ids
 * from the configuration to the list, and a row looks up the rest by its id. Nothing here depends
 * on what the player owns or wears.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import type { BgComp } from '../../../boot/ui/BgComp';
import { GREEN_COLOR1_STR } from '../../../common/uiColors';
import { fontTag } from '../../../common/uiRichText';
import { ArrayCollection, type Image, ItemRenderer, type Label, type Scroller } from '../../../platform/ui/controls';
import { VerticalLayout } from '../../../platform/ui/layouts';
import { XiantongYuhunCfg } from './XiantongYuhunCfg';
import { suitLines } from './yuhunTexts';

/** One suit, with what two and six of its pieces give. */
export class XiantongYuhunTujianItem_IR extends ItemRenderer<number> {
  declare iconImg: Image;
  declare nameLabel: Label;
  declare suitLabel1: Label;
  declare suitLabel2: Label;

  override dataChanged(): void {
    const cfg = XiantongYuhunCfg.ins();
    this.nameLabel.text = cfg.getYuhunSuitName(this.data);
    this.iconImg.source = cfg.getYuhunSuitIconUrl(this.data);
    // Needs htmlText, since fontTag puts markup around the text. Just the effect is green:
    // suitLines applies the mark to it and leaves the words about the number of pieces as they
    // are.
    [this.suitLabel1.htmlText, this.suitLabel2.htmlText] = suitLines(this.data, (text) => fontTag(GREEN_COLOR1_STR, text));
  }
}

/** All suits of soul jades. */
export class XiantongYuhunTujianUI extends PanelUILayer {
  readonly pskinName = 'xiantongYuhunTujianUISkin';
  declare bgComp?: BgComp;
  declare itemScroller: Scroller;

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    const dp = new ArrayCollection(XiantongYuhunCfg.ins().getYuhunSuitIds());
    this.bindList(this.itemScroller, { dp, ir: XiantongYuhunTujianItem_IR, irsn: 'xiantong_yuhun_item02', layout: new VerticalLayout({ gap: 10 }) });
  }
}
