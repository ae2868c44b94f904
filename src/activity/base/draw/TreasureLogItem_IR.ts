/*
 * Fills one row of a draw log: the name goes into a text template, and the prize follows in the
 * colour of its quality.
 */
import { SN } from '../../../boot/SN';
import { BagCfg } from '../../../common/item/BagCfg';
import { fontTag } from '../../../common/uiRichText';
import type { Messages } from '../../../ids/messages';
import { escapeText } from '../../../platform/text/markup';
import { ItemRenderer, type Label } from '../../../platform/ui/controls';

/** Who drew what. */
export class TreasureLogItem_IR extends ItemRenderer<Messages['TreasureLogEntry']> {
  declare logLabel: Label;
  declare logLabel2?: Label;

  override dataChanged(): void {
    const { name, itemId, itemName, count } = this.data;
    const prize = fontTag(BagCfg.ins().getItemQualityColorLCBGStr(itemId), escapeText(`${itemName}×${count}`));
    // The replacement is a function because in a plain string a name containing $& would be read
    // as a pattern.
    this.logLabel.htmlText = SN.GS('xunbao_log').replace('PARAM1', () => escapeText(name)) + prize;
    if (this.logLabel2) this.logLabel2.visible = false;
  }
}
