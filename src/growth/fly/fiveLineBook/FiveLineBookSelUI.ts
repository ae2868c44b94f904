/*
 * Lists the books that nobody wears for one wearer to choose from, locked ones and sky books
 * included. Each entry carries the wearer's type along to the tip. The panel closes when a book
 * has been put on.
 */
import { ChooserUI } from '../../../common/growth/ChooserUI';
import { sortBy } from '../../../common/lists/sortBy';
import * as Net from '../../../ids/netMessages';
import { type BookChoice, FiveLineBookItem_IR } from './FiveLineBookItem_IR';
import { FiveLineBookMgr } from './FiveLineBookMgr';

/** The books that a wearer could take, the strongest first. */
export class FiveLineBookSelUI extends ChooserUI<BookChoice, { type: number }> {
  readonly pskinName = 'fiveLineBookSelUISkin';
  protected readonly cell = { ir: FiveLineBookItem_IR, irsn: 'fiveLineBook_item1', columns: 4 };
  protected override readonly redrawsOn = [Net.NetMsg_FIVELINEBOOK_onTianShuNty, Net.NetMsg_BAG_onItemChange];

  protected override regNetMsgHdlrs(): void {
    this.addNetMsgHdlr(Net.NetMsg_FIVELINEBOOK_SlotTianShu, () => this.close());
  }
  /** Nothing to show: the panel behind has the book that is worn. */
  protected refreshWorn(): void {}
  protected things(): BookChoice[] {
    const mgr = FiveLineBookMgr.ins();
    // The star outweighs the fc as long as the fc stays below a million: star 2 with 300 gives
    // 2,000,300 and beats star 1 with 900,000, which gives 1,900,000.
    const weight = (id: number): number => 1_000_000 * mgr.getItemStarById(id) + mgr.getItemFcById(id);
    return sortBy(mgr.getBagIds(), (id) => -weight(id)).map((bookId) => ({ bookId, type: this.data.type }));
  }
}
