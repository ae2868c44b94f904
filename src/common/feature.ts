import type { Feature } from '../app/Feature';
import { Panel_BuffTipUI, Panel_CoinExchangeUI, Panel_ConfirmUI } from '../ids/panels';
import { CoinExchangeMsgHdlr } from './coin/CoinExchangeMsgHdlr';
import { CoinExchangeUI } from './coin/CoinExchangeUI';
import { BagMsgHdlr } from './item/BagMsgHdlr';
import { ItemCell } from './item/ItemCell';
import { BuffTipUI } from './tip/BuffTipUI';
import { ConfirmUI } from './tip/ConfirmUI';
import { SysTipMsgHdlr } from './tip/SysTipMsgHdlr';

export const common = {
  panels: { [Panel_ConfirmUI]: ConfirmUI, [Panel_BuffTipUI]: BuffTipUI, [Panel_CoinExchangeUI]: CoinExchangeUI },
  handlers: [BagMsgHdlr, SysTipMsgHdlr, CoinExchangeMsgHdlr],
  cells: { ItemCell },
} satisfies Feature;
