/*
 * Lets the player put together chips and spare books for the book that one wearer has on, and
 * sends them as a single star request. The choice lives in `chips` and `bookIds`, which start from
 * the materials handed in. Each change of it ends in `refresh`, which first cuts the choice down
 * to what can still be used and only then adds up the exp. The panel closes when the star request
 * calls back.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import type { BgComp } from '../../../boot/ui/BgComp';
import { showEnd } from '../../../common/growth/showEnd';
import { showHeld } from '../../../common/growth/showHeld';
import { BagCfg } from '../../../common/item/BagCfg';
import { BagMgr } from '../../../common/item/BagMgr';
import { show } from '../../../common/item/cellParts';
import type { ItemCell } from '../../../common/item/ItemCell';
import { sortBy } from '../../../common/lists/sortBy';
import * as UIUtil from '../../../common/UIUtil';
import * as Net from '../../../ids/netMessages';
import { clamp } from '../../../platform/math';
import { ArrayCollection, type Button, type Group, type Label, type Scroller } from '../../../platform/ui/controls';
import { VerticalLayout } from '../../../platform/ui/layouts';
import { isBelowTopStar } from './bookSteps';
import { feedParams } from './feeding';
import { FiveLineBookCfg } from './FiveLineBookCfg';
import { type BookMaterial, FiveLineBookMaterialItem_IR } from './FiveLineBookMaterialItem_IR';
import { FiveLineBookMgr, type WornBook } from './FiveLineBookMgr';
import { type BookFood, FiveLineBookUtil } from './FiveLineBookUtil';

/**
 * Taken off the sort key of copies so that they come first, provided that no book gives a billion
 * exp or more: a copy that gives 500 gets the key -999,999,500, while another book that gives 20
 * keeps 20.
 */
const COPIES_FIRST = 1_000_000_000;

/** Chooses what the worn book eats: its chips, and any books that are neither worn nor locked. */
export class FiveLineBookMaterialUI extends PanelUILayer<{ type: number; upgrade_datas?: BookFood }> {
  readonly pskinName = 'fiveLineBookMaterialUISkin';
  /**
   * These messages can change the worn book, the stock of chips or the locks, and with them what
   * may be chosen.
   */
  protected override readonly redrawsOn = [
    Net.NetMsg_FIVELINEBOOK_onTianShuNty,
    Net.NetMsg_BAG_onItemChange,
    Net.NetMsg_FIVELINEBOOK_LockTianShuBook,
  ];
  declare bgComp?: BgComp;
  declare chipComp: ItemCell;
  declare chipNameLabel: Label;
  /** The number of chips that the player has. */
  declare chipCntLabel: Label;
  declare delBtn: Button;
  declare addBtn: Button;
  /** Chooses as many chips as the next star takes. */
  declare maxBtn: Button;
  declare bookScroller: Scroller;
  declare noneLabel: Label;
  /** The exp that the chosen materials give, and what the next star needs. */
  declare expLabel: Label;
  /** That line with its ground. */
  declare expGrp?: Group;
  declare upBtn: Button;
  /**
   * Read while the panel is being built, so the base class must have set `data` by then. The count
   * may exceed the stock until `refresh` clamps it.
   */
  private chips = this.data.upgrade_datas?.selCipCount ?? 0;
  /**
   * A copy, so ticking does not alter the caller's list; without materials handed in it starts
   * empty.
   */
  private readonly bookIds = new Set(this.data.upgrade_datas?.selIds);
  private readonly books = new ArrayCollection<BookMaterial>();

  /**
   * Looked up each time, because the manager may replace the record while the panel is open.
   */
  private get worn(): WornBook | undefined {
    return FiveLineBookMgr.ins().getWearInfoByType(this.data.type);
  }
  private get chipId(): number {
    return this.worn ? FiveLineBookCfg.ins().getComposeItemId(FiveLineBookMgr.ins().getItemIdById(this.worn.bookId)) : 0;
  }
  /**
   * Chosen books giving 120 and 80 exp, with 3 chips of 10 each, make 120 + 80 + 30 = 230.
   */
  private get exp(): number {
    const ofBooks = [...this.bookIds].reduce((sum, id) => sum + FiveLineBookMgr.ins().getMaterialExpByBookId(id), 0);
    return ofBooks + this.chips * FiveLineBookCfg.ins().getCailiaoInitExpByItemId(this.chipId);
  }

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.bindTap(this.delBtn, () => this.setChips(this.chips - 1));
    this.bindTap(this.addBtn, () => this.setChips(this.chips + 1));
    // Takes over only the chip count; ticked books stay ticked. A count above the stock is cut in
    // `refresh`.
    this.bindTap(this.maxBtn, () => this.worn && this.setChips(FiveLineBookUtil.getUpgradeDatas(this.worn.bookId, Infinity).selCipCount));
    this.bindTap(this.upBtn, () => this.upstar());
    const layout = new VerticalLayout({ gap: 8 });
    this.bindList(this.bookScroller, { dp: this.books, ir: FiveLineBookMaterialItem_IR, irsn: 'fiveLineBook_item3', layout });
  }
  /**
   * Takes any count, even -1 or one more than the player has, and relies on `refresh` to bring it
   * into range.
   */
  private setChips(count: number): void {
    this.chips = count;
    this.refresh();
  }

  protected override refresh(): void {
    const held = BagMgr.ins().getItemCountByItemId(this.chipId);
    // With 5 chips held, 6 becomes 5 and -1 becomes 0. This has to come before the count is shown
    // or added to the exp.
    this.chips = clamp(this.chips, 0, held);
    UIUtil.initBagItem2ById(this.chipComp, this.chipId);
    this.chipNameLabel.text = this.chipId ? BagCfg.ins().getItemName(this.chipId) : '';
    this.chipCntLabel.text = `${this.chips}/${held}`;
    // Must run before `exp` is read below, since it drops chosen books that are no longer on
    // offer.
    this.refreshBooks();
    showHeld(this.expLabel, this.exp, this.worn ? FiveLineBookMgr.ins().getDiffExpByBookId(this.worn.bookId) : 0);
    // The condition is true only for a worn book that has no star left to reach; without a worn
    // book it is false.
    showEnd(!!this.worn && !isBelowTopStar(this.worn.bookId), [this.expGrp, this.expLabel], [this.upBtn]);
    this.upBtn.enabled = this.exp > 0;
  }
  /** The books to choose from: copies of the worn one first, then those that give least. */
  private refreshBooks(): void {
    const mgr = FiveLineBookMgr.ins();
    const own = this.worn ? mgr.getItemIdById(this.worn.bookId) : 0;
    const offered = mgr.getBagIds().filter((id) => mgr.isSpare(id));
    // Forgets chosen books that have meanwhile been locked, put on or used up, so they are neither
    // counted nor sent. A Set may be changed like this during its own loop.
    for (const id of this.bookIds) if (!offered.includes(id)) this.bookIds.delete(id);
    const sorted = sortBy(offered, (id) => mgr.getMaterialExpByBookId(id) - (mgr.getItemIdById(id) === own ? COPIES_FIRST : 0));
    this.books.replaceAll(sorted.map((bookId) => ({ bookId, chosen: this.bookIds.has(bookId), choose: (on) => this.choose(bookId, on) })));
    show(!sorted.length, this.noneLabel);
  }
  private choose(bookId: number, on: boolean): void {
    if (on) this.bookIds.add(bookId);
    else this.bookIds.delete(bookId);
    this.refresh();
  }
  /**
   * Does nothing without a worn book or without any exp chosen; at the top star it only shows a
   * message.
   */
  private upstar(): void {
    const { worn, data } = this;
    if (!worn || !this.exp) return;
    if (!isBelowTopStar(worn.bookId)) return SN.AMTK('wxts_is_upto_max_star');
    const food = { selCipCount: this.chips, selIds: [...this.bookIds] };
    this.requestOnce(Net.NetMsg_FIVELINEBOOK_UpTianShuStar, feedParams(worn, data.type, food), () => this.close(), 'star');
  }
}
