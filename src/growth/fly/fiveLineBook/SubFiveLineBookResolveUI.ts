/*
 * Lists the books in the bag, keeps track of those ticked and sends them off to be taken apart. A
 * row reports its tick by a local message; the panel stores it in `resolveIds` and redraws, which
 * also recounts the chips to be gained. The selection lives apart from the rows, because each
 * redraw builds these anew. It is emptied when the tab is entered and after a successful request.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import { BagCfg } from '../../../common/item/BagCfg';
import { show } from '../../../common/item/cellParts';
import { Selection } from '../../../common/lists/Selection';
import { sortBy } from '../../../common/lists/sortBy';
import { LocalMsg_WUXINGBOOK_RESOLVE_FiveLineBook } from '../../../ids/localMessages';
import { NetMsg_BAG_onItemChange, NetMsg_FIVELINEBOOK_BookResolve } from '../../../ids/netMessages';
import { ArrayCollection, type Button, type Label, type Parts, type Scroller } from '../../../platform/ui/controls';
import { TileLayout } from '../../../platform/ui/layouts';
import { FiveLineBookMgr } from './FiveLineBookMgr';
import { FiveLineBookResolveItem_IR, type ResolveChoice } from './FiveLineBookResolveItem_IR';

const FOUR_COLUMNS = { requestedColumnCount: 4, horizontalGap: 8, verticalGap: 8 };
/**
 * Makes one star outweigh fighting power, quality and place in the bag, as long as these add up to
 * less than a million.
 */
const BY_STAR = 1_000_000;

/** Takes spare books apart for their chips. */
export class SubFiveLineBookResolveUI extends PanelUILayer {
  readonly pskinName = 'subFiveLineBookResolveUISkin';
  protected override readonly redrawsOn = [NetMsg_BAG_onItemChange];
  declare bookScroller: Scroller;
  declare noneLabel?: Label;
  /** The chips that come back, by line. */
  declare resultLabelList: Parts<Label, 5>;
  declare resolveBtn: Button;
  private readonly resolveIds = new Selection();
  private readonly books = new ArrayCollection<ResolveChoice>();

  protected override initCommon(): void {
    const layout = new TileLayout(FOUR_COLUMNS);
    this.bindList(this.bookScroller, { dp: this.books, ir: FiveLineBookResolveItem_IR, irsn: 'fiveLineBook_item2', layout });
    this.bindTap(this.resolveBtn, () => this.resolve());
  }
  /**
   * Old ticks are dropped on entering the tab. Before the skin is complete there are no parts to
   * draw into, so the redraw is left out.
   */
  override onSubTabIn(): void {
    this.resolveIds.reset();
    if (this.skinComplete) this.refresh();
  }
  protected override regLocalMsgHdlrs(): void {
    this.addLocalMsgListener(LocalMsg_WUXINGBOOK_RESOLVE_FiveLineBook, ({ id, isSelect }) => {
      this.resolveIds.put(id, isSelect);
      this.refresh();
    });
  }

  /** Lists the spare books, the best ones first. */
  protected override refresh(): void {
    const mgr = FiveLineBookMgr.ins();
    // A book of star 3 with power 500, quality 4 and place 2 gets 3,000,506, and one of star 2
    // with power 900 stays near 2,000,900. Between books otherwise equal, the later place in the
    // bag wins.
    const order = (id: number, place: number): number =>
      place + mgr.getItemFcById(id) + BY_STAR * mgr.getItemStarById(id) + BagCfg.ins().getItemQuality(mgr.getItemIdById(id));
    const offered = mgr.getBagIds().flatMap((id, place) => (mgr.isSkyBookById(id) ? [] : [{ id, order: order(id, place) }]));
    // Books that have left the bag lose their tick. This has to happen before the rows and the
    // results are made from the selection, or chips of absent books would be counted.
    this.resolveIds.keep((id) => offered.some((book) => book.id === id));
    this.books.replaceAll(sortBy(offered, (book) => -book.order).map(({ id }) => ({ id, isSelect: this.resolveIds.has(id) })));
    show(!offered.length, this.noneLabel);
    // Labels count from 0 but lines from 1, so the first label shows the chips of metal.
    this.resultLabelList.forEach((label, i) => (label.text = String(mgr.getResolveResult(i + 1, this.resolveIds.ids))));
  }
  private resolve(): void {
    const bookIds = this.resolveIds.ids;
    if (!bookIds.length) return SN.AMTK('wxts_book_no_book_resolve');
    this.requestOnce(
      NetMsg_FIVELINEBOOK_BookResolve,
      { bookIds },
      () => {
        // Emptied before the redraw, so that the results fall back to nothing chosen.
        this.resolveIds.reset();
        this.refresh();
      },
      'chosen',
    );
  }
}
