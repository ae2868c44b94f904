/*
 * Lists the sources of the coin item through its base class and adds a button to the coin
 * exchange.
 */
import { AttrType_Coin } from '../../ids/attrTypes';
import { Panel_CoinExchangeUI } from '../../ids/panels';
import type { Button } from '../../platform/ui/controls';
import { BagCfg } from '../item/BagCfg';
import { openPanel } from '../openPanel';
import { ItemSrcLongUI } from './ItemSrcLongUI';

/** The player has too few coins: where they come from. */
export class CoinNotEnoughUI extends ItemSrcLongUI {
  override readonly pskinName = 'coinNotEnoughUISkin';
  declare exchangeBtn: Button;

  constructor() {
    // The coin's item id is looked up by its attribute type, so whoever opens the panel need not
    // pass one.
    super({ itemId: BagCfg.ins().getItemIdByType(AttrType_Coin) });
  }
  protected override initCommon(): void {
    super.initCommon();
    this.bindTap(this.exchangeBtn, () => {
      // This panel is closed before the exchange opens, so the two do not stack.
      this.close();
      openPanel(Panel_CoinExchangeUI);
    });
  }
}
