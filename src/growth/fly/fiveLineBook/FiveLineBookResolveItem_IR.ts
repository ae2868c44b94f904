/*
 * Shows one book in the list for taking apart, with its lock and a tick box. The row announces a
 * choice by a local message and takes the state of the box from `isSelect` whenever it gets data.
 * A locked book refuses the tick, and a raised one asks first. The row may be given another book
 * while an answer is awaited, so the handlers hold on to the id they began with.
 */
import { PanelRow } from '../../../app/PanelRow';
import { SN } from '../../../boot/SN';
import { fillMarkup } from '../../../common/fillMarkup';
import { Lock_Off, Lock_On } from '../../../common/growth/locks';
import { BagCfg } from '../../../common/item/BagCfg';
import { show } from '../../../common/item/cellParts';
import type { ItemCell } from '../../../common/item/ItemCell';
import { openPanel } from '../../../common/openPanel';
import { askOnce } from '../../../common/tip/confirm';
import { LocalMsg_WUXINGBOOK_RESOLVE_FiveLineBook } from '../../../ids/localMessages';
import { NetMsg_FIVELINEBOOK_LockTianShuBook } from '../../../ids/netMessages';
import { Panel_FiveLineBookTipUI } from '../../../ids/panels';
import { Ev_Change } from '../../../platform/events';
import type { CheckBox, Image, Label } from '../../../platform/ui/controls';
import { showBook, showBookName } from './bookCells';
import { FiveLineBookMgr } from './FiveLineBookMgr';

export interface ResolveChoice {
  id: number;
  isSelect: boolean;
}
/** The player wants no further question about raised books. */
const IS_NOT_TIP_AGAIN = 'wxts_book_resolve';
/** From this star on a book is not taken apart without a question. */
const RAISED = 2;

const choose = (id: number, isSelect: boolean): void => SN.DLM(LocalMsg_WUXINGBOOK_RESOLVE_FiveLineBook, { id, isSelect });

/** A book that can be taken apart unless it is locked. */
export class FiveLineBookResolveItem_IR extends PanelRow<ResolveChoice> {
  declare bookComp: ItemCell;
  declare nameLabel?: Label;
  declare starImg: Image;
  declare starLabel: Label;
  declare lockImg: Image;
  declare selBtn: CheckBox;

  protected override onUIComplete(): void {
    // Hands over no wearer, so the tip hides its dress button.
    this.bookComp.iconImg.aett(() => openPanel(Panel_FiveLineBookTipUI, { bookId: this.data.id }));
    this.bindTap(this.lockImg, () => this.switchLock());
    this.selBtn.on(Ev_Change, () => this.tick());
  }
  override dataChanged(): void {
    const { id, isSelect } = this.data;
    const star = FiveLineBookMgr.ins().getItemStarById(id);
    showBook(this.bookComp, id);
    if (this.nameLabel) showBookName(this.nameLabel, id);
    this.starLabel.text = String(star);
    show(star > 0, this.starImg, this.starLabel);
    this.selBtn.selected = isSelect;
    this.refreshLock();
  }
  /**
   * Kept apart from `dataChanged` so that a new lock state can be drawn without touching the tick
   * box.
   */
  private refreshLock(): void {
    this.lockImg.source = FiveLineBookMgr.ins().isLockBook(this.data.id) ? '15suoding' : '15weisuoding';
  }

  private switchLock(): void {
    const { id } = this.data;
    // The wanted state is fixed before the request, so the callback can still tell locking from
    // unlocking once the manager has changed.
    const type = FiveLineBookMgr.ins().isLockBook(id) ? Lock_Off : Lock_On;
    this.requestOnce(NetMsg_FIVELINEBOOK_LockTianShuBook, { type, bookId: id }, () => {
      this.refreshLock();
      if (type === Lock_On) choose(id, false); // which unticks the box
    });
  }
  /** The player has ticked or unticked the box. */
  private tick(): void {
    const { id } = this.data;
    const star = FiveLineBookMgr.ins().getItemStarById(id);
    const on = this.selBtn.selected;
    if (FiveLineBookMgr.ins().isLockBook(id)) {
      // The box has already changed by itself when this runs, so a refused tick must be taken back
      // by hand.
      this.selBtn.selected = false;
      return SN.AMTK('wxts_book_lock_cannot_resolve');
    }
    // Unticking goes through without a question, and so does ticking a book with star 0 or 1; from
    // star 2 on the question below comes first.
    if (!on || star < RAISED) return choose(id, on);
    const msg = fillMarkup(SN.GS('wxts_book_resolve_tip'), [star, BagCfg.ins().getItemName(FiveLineBookMgr.ins().getItemIdById(id))]);
    // Nothing has been announced yet, so declining only has to put the box back, and only if the
    // row still shows the same book.
    const untick = (): void => {
      if (this.data.id === id) this.selBtn.selected = false;
    };
    askOnce(IS_NOT_TIP_AGAIN, { msg, confirmFunc: () => choose(id, true), cancelFunc: untick, closeFunc: untick });
  }
}
