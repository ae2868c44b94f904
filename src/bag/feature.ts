import type { Feature } from '../app/Feature';
import * as dots from '../dot/rules/bag';
import type { LocalMsg_ALTERNATIVEGIFT_SelItem, LocalMsg_QUICKUSE_OPEN } from '../ids/localMessages';
import * as Panel from '../ids/panels';
import { AlternativeGiftUI } from './tips/AlternativeGiftUI';
import { AuxFootprintTipUI } from './tips/AuxFootprintTipUI';
import { AuxItemTipUI } from './tips/AuxItemTipUI';
import { GiftTipUI } from './tips/GiftTipUI';
import { ItemComposeUI } from './tips/ItemComposeUI';
import { ItemTipUI } from './tips/ItemTipUI';
import { RoastItemTip } from './tips/RoastItemTip';
import { BagUI } from './BagUI';
import { ExpandEquipCapUI } from './ExpandEquipCapUI';
import { CoinExchangeMsgHdlr } from './coin/CoinExchangeMsgHdlr';
import { CoinExchangeUI } from './coin/CoinExchangeUI';

declare module '../app/localPayloads' {
  interface LocalPayloads {
    /** One of a gift's contents was ticked. */
    [LocalMsg_ALTERNATIVEGIFT_SelItem]: { itemId: number };
    /** Something that the player may want to use at once. */
    [LocalMsg_QUICKUSE_OPEN]: { itemId: number; firstType: number };
  }
}

export const bag = {
  panels: {
    [Panel.Panel_CoinExchangeUI]: CoinExchangeUI,
    [Panel.Panel_BagUI]: BagUI,
    [Panel.Panel_ExpandEquipCapUI]: ExpandEquipCapUI,
    [Panel.Panel_ItemTipUI]: ItemTipUI,
    [Panel.Panel_ItemTipUI_Bag]: GiftTipUI,
    [Panel.Panel_AuxItemTipUI]: AuxItemTipUI,
    [Panel.Panel_AuxFootprintTipUI]: AuxFootprintTipUI,
    [Panel.Panel_RoastItemTip]: RoastItemTip,
    [Panel.Panel_ItemComposeUI]: ItemComposeUI,
    [Panel.Panel_AlternativeGiftUI]: AlternativeGiftUI,
  },
  smallPanels: [Panel.Panel_CoinExchangeUI, Panel.Panel_AuxFootprintTipUI],
  handlers: [CoinExchangeMsgHdlr],
  dots,
} satisfies Feature;
