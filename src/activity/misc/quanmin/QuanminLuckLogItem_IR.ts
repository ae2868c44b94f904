/*
 * Writes one line of the wheel's log as markup: the player's name, then a sentence with the prize
 * set into it.
 */
import { SN } from '../../../boot/SN';
import { BagCfg } from '../../../common/item/BagCfg';
import type { Messages } from '../../../ids/messages';
import { Item_Gold } from '../../../ids/moneyItems';
import { escapeText } from '../../../platform/text/markup';
import { ItemRenderer, type Label } from '../../../platform/ui/controls';

/** Who has won what. Special prizes are a share of the pot, in gold. */
export class QuanminLuckLogItem_IR extends ItemRenderer<Messages['ViewQuanminLotteryLogRes']['logs'][number]> {
  declare logLabel: Label;

  override dataChanged(): void {
    const { name, special, item, count } = this.data;
    // Names are escaped, since a < in one would otherwise be read as markup.
    const won = `<font color='#FFDE00'>${escapeText(BagCfg.ins().getItemName(special ? Item_Gold : item))}*${count}</font>`;
    // A function as replacement puts the text in as it is; in a plain string, signs such as $&
    // would be expanded.
    const words = SN.GS(special ? 'qluck_log_special' : 'qluck_log_common').replace('PARAM1', () => won);
    this.logLabel.htmlText = `<font color='#0CFC0D'>${escapeText(name)}</font>${words}`;
  }
}
