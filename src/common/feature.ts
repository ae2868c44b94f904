import type { Feature } from '../app/Feature';
import { BagMsgHdlr } from './item/BagMsgHdlr';
import { ItemCell } from './item/ItemCell';

export const common = {
  handlers: [BagMsgHdlr],
  cells: { ItemCell },
} satisfies Feature;
