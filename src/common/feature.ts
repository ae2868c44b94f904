import type { Feature } from '../app/Feature';
import { Panel_BuffTipUI, Panel_ConfirmUI } from '../ids/panels';
import { BagMsgHdlr } from './item/BagMsgHdlr';
import { ItemCell } from './item/ItemCell';
import { BuffTipUI } from './tip/BuffTipUI';
import { ConfirmUI } from './tip/ConfirmUI';
import { SysTipMsgHdlr } from './tip/SysTipMsgHdlr';

export const common = {
  panels: { [Panel_ConfirmUI]: ConfirmUI, [Panel_BuffTipUI]: BuffTipUI },
  handlers: [BagMsgHdlr, SysTipMsgHdlr],
  cells: { ItemCell },
} satisfies Feature;
