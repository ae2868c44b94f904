import type { Feature } from '../../app/Feature';
import type { LocalMsg_PAIMAI_ListChange } from '../../ids/localMessages';
import { Panel_PaimaiLogUI, Panel_PaimaiUI } from '../../ids/panels';
import { PaimaiLogUI } from './PaimaiLogUI';
import type { AuctionItem } from './PaimaiMgr';
import { PaimaiMsgHdlr } from './PaimaiMsgHdlr';
import { PaimaiUI } from './PaimaiUI';

declare module '../../app/localPayloads' {
  interface LocalPayloads {
    /** All items of the auction. */
    [LocalMsg_PAIMAI_ListChange]: readonly AuctionItem[];
  }
}

export const auction = {
  panels: { [Panel_PaimaiUI]: PaimaiUI, [Panel_PaimaiLogUI]: PaimaiLogUI },
  handlers: [PaimaiMsgHdlr],
} satisfies Feature;
