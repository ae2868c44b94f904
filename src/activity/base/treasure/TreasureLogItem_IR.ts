/*
 * Renders one log entry as a player's name and a prize coloured by the item's quality. The
 * variants differ in whether name and prize share a label and in the ground their colours suit.
 * Text bound for htmlText must be escaped: TreasureUtil does so for the name, and the one-line
 * renderers do so for the prize.
 */
import { BagCfg } from '../../../common/item/BagCfg';
import { fontTag } from '../../../common/uiRichText';
import type { Messages } from '../../../ids/messages';
import { escapeText } from '../../../platform/text/markup';
import { ItemRenderer, type Label } from '../../../platform/ui/controls';
import { TreasureUtil } from './TreasureUtil';

type Entry = Messages['TreasureLogEntry'];
const prizeOf = ({ itemName, count }: Entry): string => TreasureUtil.logItemFormat(itemName, count);

/** Who drew what, in one line on light ground. */
export class TreasureLogItem_IR extends ItemRenderer<Entry> {
  declare logLabel: Label;
  declare logLabel2?: Label;

  override dataChanged(): void {
    const colour = BagCfg.ins().getItemQualityColorLCBGStr(this.data.itemId);
    this.logLabel.htmlText = TreasureUtil.logNameFormat(this.data.name) + fontTag(colour, escapeText(prizeOf(this.data)));
    // The prize is already part of the first label, so a skin that has a second one must not show
    // it.
    if (this.logLabel2) this.logLabel2.visible = false;
  }
}
/** In two columns. */
export class TreasureLogItem_IR2 extends ItemRenderer<Entry> {
  declare logLabel: Label;
  declare logLabel2: Label;

  override dataChanged(): void {
    this.logLabel.htmlText = this.nameText(this.data.name);
    // Set as plain text, so the prize needs no escaping here and its colour goes on the label
    // itself.
    this.logLabel2.text = prizeOf(this.data);
    this.logLabel2.textColor = BagCfg.ins().getItemQualityColorLCBG(this.data.itemId);
  }
  /**
   * Subclasses change the wording of the name here. The result goes into htmlText, so it must be
   * markup with the name already escaped.
   */
  protected nameText(name: string): string {
    return TreasureUtil.logNameFormat(name);
  }
}
/** In one line on dark ground. */
export class TreasureLogItem_IR03 extends ItemRenderer<Entry> {
  declare logLabel: Label;

  override dataChanged(): void {
    const colour = BagCfg.ins().getItemQualityColorDCBGStr(this.data.itemId);
    this.logLabel.htmlText = TreasureUtil.logNameFormat(this.data.name) + fontTag(colour, escapeText(prizeOf(this.data)));
  }
}
/** Of the god pet's dial. */
export class GodPetDialLogItem_IR extends TreasureLogItem_IR2 {
  protected override nameText(name: string): string {
    return TreasureUtil.godPetDialLogNameFormat(name);
  }
}
