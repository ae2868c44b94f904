import type { Feature } from '../app/Feature';
import * as dots from '../dot/rules/bag';
import type { LocalMsg_ALTERNATIVEGIFT_SelItem, LocalMsg_QUICKUSE_OPEN } from '../ids/localMessages';
import * as Panel from '../ids/panels';
import { CoinExchangeMsgHdlr } from './coin/CoinExchangeMsgHdlr';
import { CoinExchangeUI } from './coin/CoinExchangeUI';
import { BagUI } from './item/bag/BagUI';
import { ExpandEquipCapUI } from './item/bag/ExpandEquipCapUI';
import { BagMsgHdlr } from './item/BagMsgHdlr';
import { ItemCell } from './item/ItemCell';
import { AlternativeGiftUI } from './item/tips/AlternativeGiftUI';
import { AuxFootprintTipUI } from './item/tips/AuxFootprintTipUI';
import { AuxItemTipUI } from './item/tips/AuxItemTipUI';
import { GiftTipUI } from './item/tips/GiftTipUI';
import { ItemComposeUI } from './item/tips/ItemComposeUI';
import { ItemTipUI } from './item/tips/ItemTipUI';
import { RoastItemTip } from './item/tips/RoastItemTip';
import { McPreviewUI } from './McPreviewUI';
import { CommonRecordUI } from './record/CommonRecordUI';
import { CommonRewardUI } from './reward/CommonRewardUI';
import { GainRewardUI } from './reward/GainRewardUI';
import { CoinNotEnoughUI } from './source/CoinNotEnoughUI';
import { ItemQuickBuyUI } from './source/ItemQuickBuyUI';
import { ItemSrcLongUI } from './source/ItemSrcLongUI';
import { BuffTipUI } from './tip/BuffTipUI';
import { ConfirmUI } from './tip/ConfirmUI';
import { SysTipMsgHdlr } from './tip/SysTipMsgHdlr';
import { UnlockNewFormUI } from './UnlockNewFormUI';

declare module '../app/localPayloads' {
  interface LocalPayloads {
    /** One of a gift's contents was ticked. */
    [LocalMsg_ALTERNATIVEGIFT_SelItem]: { itemId: number };
    /** Something that the player may want to use at once. */
    [LocalMsg_QUICKUSE_OPEN]: { itemId: number; firstType: number };
  }
}

export const common = {
  panels: {
    [Panel.Panel_ConfirmUI]: ConfirmUI,
    [Panel.Panel_BuffTipUI]: BuffTipUI,
    [Panel.Panel_CoinExchangeUI]: CoinExchangeUI,
    [Panel.Panel_McPreviewUI]: McPreviewUI,
    [Panel.Panel_ItemSource]: ItemSrcLongUI,
    [Panel.Panel_ItemQuickBuy]: ItemQuickBuyUI,
    [Panel.Panel_CoinNotEnough]: CoinNotEnoughUI,
    [Panel.Panel_BagUI]: BagUI,
    [Panel.Panel_ExpandEquipCapUI]: ExpandEquipCapUI,
    [Panel.Panel_ItemTipUI]: ItemTipUI,
    [Panel.Panel_ItemTipUI_Bag]: GiftTipUI,
    [Panel.Panel_AuxItemTipUI]: AuxItemTipUI,
    [Panel.Panel_AuxFootprintTipUI]: AuxFootprintTipUI,
    [Panel.Panel_RoastItemTip]: RoastItemTip,
    [Panel.Panel_ItemComposeUI]: ItemComposeUI,
    [Panel.Panel_AlternativeGiftUI]: AlternativeGiftUI,
    [Panel.Panel_CommonRewardUI]: CommonRewardUI,
    [Panel.Panel_BattleGainReward]: GainRewardUI,
    [Panel.Panel_CommonRecordUI]: CommonRecordUI,
    [Panel.Panel_UnlockNewFormUI]: UnlockNewFormUI,
  },
  smallPanels: [Panel.Panel_CoinExchangeUI],
  handlers: [BagMsgHdlr, SysTipMsgHdlr, CoinExchangeMsgHdlr],
  cells: { ItemCell },
  dots,
} satisfies Feature;
