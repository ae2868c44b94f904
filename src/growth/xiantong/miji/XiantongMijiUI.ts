/*
 * Shows the worn book of one kind and raises it by spending others. The choice of books is kept in
 * XianTongMiJiMgr, shared with the panel of materials, and local messages about it redraw the
 * places here. A step by hand and a step of the automatic run both go through `up`: the books
 * glow, then the request is sent, and the answer clears the choice, redraws and reports back to
 * AutoUpgrade. That report lets a run go on to its next step, so the choice has to be cleared
 * before it.
 */
import { DotUtil } from '../../../app/dot/DotUtil';
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import type { BgComp } from '../../../boot/ui/BgComp';
import { attrLine } from '../../../common/growth/attrLines';
import { AutoUpgrade } from '../../../common/growth/AutoUpgrade';
import { flash } from '../../../common/growth/flash';
import { showEnd } from '../../../common/growth/showEnd';
import { show } from '../../../common/item/cellParts';
import type { ItemCell } from '../../../common/item/ItemCell';
import type { BagItem } from '../../../common/item/records';
import { openPanel } from '../../../common/openPanel';
import { AUTO_UPGRADE_INTERVAL } from '../../../common/uiValues';
import {
  LocalMsg_XIANTONG_MijiReplaceDotClosed,
  LocalMsg_XIANTONG_MijiUpgradeSelChange,
  LocalMsg_XIANTONG_MijiUpgradeSelReset,
} from '../../../ids/localMessages';
import * as Net from '../../../ids/netMessages';
import { Panel_XiantongMijiBagUI, Panel_XiantongMijiMaterialUI } from '../../../ids/panels';
import type { Timer } from '../../../platform/Clock';
import type { Button, Group, Label, Parts, ProgressBar } from '../../../platform/ui/controls';
import type { FcCell } from '../../../role/FcCell';
import { XianTongBagMgr } from '../XianTongBagMgr';
import { Miji_Attr, Miji_Exp } from '../XiantongCfg';
import { Dot_AttrBook, Dot_SkillBook } from '../xiantongDots';
import { XianTongMiJiMgr } from '../XianTongMiJiMgr';
import { showWornBook, spareBooks, wornBook } from './books';
import type { MijiMaterialCell } from './MijiMaterialCell';
import { XiantongMijiCfg } from './XiantongMijiCfg';

const ATTR_COLOUR = '0b9c00';
/** Milliseconds that the books glow before they are spent. */
const GLOWS = 500;

/** The book of one kind that a xiantong wears. It rises by taking in others. */
export class XiantongMijiUI extends PanelUILayer<{ xiantongId: number; mijiType: number }> {
  readonly pskinName = 'xiantongMijiUISkin';
  protected override readonly redrawsOn = [Net.NetMsg_XIANTONG_onXianTongBookInfoNty, Net.NetMsg_BAG_onItemChange]; // one of them may be worn now
  /** Books for wearing are only chosen by themselves below this quality and level. */
  static readonly ONEKEY_UPGRADE_EX_QUALITY = 4;
  /**
   * Below 1 leaves level 0, so a book that has been raised is not chosen by itself, however low
   * its quality.
   */
  static readonly ONEKEY_UPGRADE_EX_LV = 1;
  declare bgComp?: BgComp;
  declare mijiComp: ItemCell;
  declare nameLabel: Label;
  declare fcComp: FcCell;
  declare replaceBtn: Button;
  /** In place of the effects, while no book is worn. */
  declare noneLabel?: Label;
  declare curEffectGrp: Group;
  declare curSkillLabel: Label;
  declare curAttrLabelList: Parts<Label, 4>;
  declare nextEffectGrp: Group;
  declare nextSkillLabel: Label;
  declare nextAttrLabelList: Parts<Label, 4>;
  declare expGrp?: Group;
  declare expBar: ProgressBar;
  /** What the chosen books will add. */
  declare addExpLabel: Label;
  declare mijiCompList: Parts<MijiMaterialCell, 5>;
  declare oneKeyAddBtn: Button;
  declare upBtn: Button;
  declare oneKeyUpBtn: Button;
  declare cancelUpBtn: Button;
  /**
   * The run calls `up` for each step and says whether it is the first, so that a lack of books is
   * told once and not again when the run has used them up.
   */
  private readonly auto = new AutoUpgrade({ step: (first) => this.up(true, first), panel: this, changed: () => this.onRunChanged() });
  /** The glow of the books that are about to be spent. */
  private glow?: Timer;
  /** Takes the step back to which they belong. */
  private keepBooks = (): void => {};

  private get book(): BagItem | undefined {
    return wornBook(this.data.xiantongId, this.data.mijiType);
  }
  /**
   * Anything but an attribute book counts as a skill book here, as it does for the effects.
   */
  private get dots(): readonly [replace: number, upgrade: number] {
    return this.data.mijiType === Miji_Attr ? Dot_AttrBook : Dot_SkillBook;
  }

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    // The choice outlives the panel unless it is cleared, and would turn up again for the next
    // book.
    this.onClose(() => XianTongMiJiMgr.ins().resetUpgradeSelIds());
    for (const cell of this.mijiCompList) cell.aett(() => this.chooseMaterials());
    this.bindTap(this.replaceBtn, () => this.replace());
    this.bindTap(this.oneKeyAddBtn, () => this.whenIdle((book) => this.addMaterials(book)));
    this.bindTap(this.upBtn, () => this.whenIdle(() => this.up()));
    // The button for stopping goes without whenIdle, which would refuse it just while a run is on.
    this.bindTap(this.oneKeyUpBtn, () => this.whenIdle(() => this.startAuto()));
    this.bindTap(this.cancelUpBtn, () => this.auto.stop());
  }
  protected override regNetMsgHdlrs(): void {
    // The choice is cleared before the redraw, which reads it again for the places and the added
    // experience.
    this.addNetMsgHdlr(Net.NetMsg_XIANTONG_BookPutOn, () => {
      XianTongMiJiMgr.ins().resetUpgradeSelIds(); // one of them may be worn now
      this.refresh();
    });
  }
  protected override regLocalMsgHdlrs(): void {
    for (const id of [LocalMsg_XIANTONG_MijiUpgradeSelChange, LocalMsg_XIANTONG_MijiUpgradeSelReset])
      this.addLocalMsgListener(id, () => this.refreshMaterials());
  }
  protected override regDots(): void {
    // `map` gives a plain array, so the type no longer knows its length; `dots` has two entries,
    // which is why the `!` below holds.
    const [replace, upgrade] = this.dots.map((kind) => DotUtil.genXiantongDotType(this.data.xiantongId, kind));
    this.regDot(replace!, this.replaceBtn);
    this.regDot(upgrade!, this.oneKeyAddBtn);
    this.regDot(upgrade!, this.oneKeyUpBtn);
  }

  protected override refresh(): void {
    const { book } = this;
    showWornBook(this, book);
    show(!book, this.noneLabel);
    this.refreshEffects(book);
    this.refreshMaterials();
    this.refreshBtns();
  }
  private refreshEffects(book: BagItem | undefined): void {
    // At the top level, or without a book, there is no next level to look up, and that group is
    // hidden.
    const hasNext = !!book && book.lv < XiantongMijiCfg.ins().getMaxLv();
    show(!!book, this.curEffectGrp);
    show(hasNext, this.nextEffectGrp);
    showEnd(!hasNext, [], [this.upBtn, this.oneKeyAddBtn, this.oneKeyUpBtn]);
    if (!book) return;
    this.showEffect(book.itemId, book.lv, this.curSkillLabel, this.curAttrLabelList);
    if (hasNext) this.showEffect(book.itemId, book.lv + 1, this.nextSkillLabel, this.nextAttrLabelList);
  }
  private showEffect(itemId: number, lv: number, skillLabel: Label, attrLabelList: readonly Label[]): void {
    const cfg = XiantongMijiCfg.ins();
    const isAttr = this.data.mijiType === Miji_Attr;
    // A skill book leaves both lists empty, which clears the attribute labels below; an attribute
    // book clears the skill label in turn.
    const attrs = isAttr ? cfg.getAttrMijiExAttrs(itemId) : [];
    const values = isAttr ? cfg.getAttrMijiUpAttrVals(itemId, lv) : [];
    skillLabel.htmlText = isAttr ? '' : cfg.getMijiSkillDesc(cfg.getMijiSkillId(itemId, lv));
    attrLabelList.forEach((label, i) => {
      // Types and values are matched by position. With two attributes, the third and fourth label
      // are emptied, so nothing of an earlier book remains.
      label.htmlText = attrs[i] ? attrLine([attrs[i][0], values[i]!], { sep: ' : ', colour: ATTR_COLOUR }) : '';
    });
  }
  /** The chosen books, and what they will add. */
  private refreshMaterials(): void {
    const { book } = this;
    const cfg = XiantongMijiCfg.ins();
    const mgr = XianTongMiJiMgr.ins();
    const chosen = mgr.getUpgradeSelIds();
    // Places beyond the chosen books get undefined and so are drawn too, which empties them after
    // the choice has shrunk.
    this.mijiCompList.forEach((cell, i) => cell.showBook(chosen[i]));
    show(!!book, this.expGrp);
    if (!book) return;
    // A need of 0 stands for the top level: the bar is set to 1 of 1, thus full and without a
    // maximum of 0, and shows a text in place of numbers. With a need of 300 and 120 gained, it
    // reads 120 / 300.
    const need = cfg.getLvExp(book.lv);
    this.expBar.maximum = need || 1;
    this.expBar.value = need ? XianTongBagMgr.ins().getExp(book.id) : 1;
    this.expBar.labelFunction = (value, maximum) => (need ? `${value} / ${maximum}` : SN.GS('xiantong_miji_top'));
    this.addExpLabel.text = chosen.length ? `+${mgr.getSelExp()}` : '';
  }
  private refreshBtns(): void {
    show(!!this.book, this.upBtn, this.oneKeyAddBtn);
    // This button and the one for stopping take turns, while the other two stay as long as a book
    // is worn.
    show(!!this.book && !this.auto.running, this.oneKeyUpBtn);
    show(this.auto.running, this.cancelUpBtn);
  }

  /** What is under way goes on as it was begun. */
  private whenIdle(run: (book: BagItem) => void): void {
    // Refuses while a step waits for its answer or a run is on, as another choice or request would
    // get in between. It hands over the book, so the callers need no check for a missing one.
    if (this.book && !this.auto.makesWait && !this.auto.running) run(this.book);
  }
  private chooseMaterials(): void {
    this.whenIdle(({ id: bookUId }) => openPanel(Panel_XiantongMijiMaterialUI, { bookUId, places: this.mijiCompList.length }));
  }
  private replace(): void {
    const { xiantongId, mijiType } = this.data;
    const [kind] = this.dots;
    openPanel(Panel_XiantongMijiBagUI, { xiantongId, mijiType });
    // The panel of the bag opens in either case; only an active dot has to be closed, told to
    // others by the message, and drawn anew.
    if (!DotUtil.isXiantongDotActive(xiantongId, kind)) return;
    this.closeDotForever(DotUtil.genXiantongDotType(xiantongId, kind));
    SN.DLM(LocalMsg_XIANTONG_MijiReplaceDotClosed);
    this.refreshDots();
  }
  private isAtTop({ lv }: BagItem): boolean {
    const isTop = lv >= XiantongMijiCfg.ins().getMaxLv();
    if (isTop) SN.AMTK('xiantong_miji_max_lv');
    return isTop;
  }
  /** Fills the free places with what the player needs least, until the book can take no more. `tells`: also that there is nothing. */
  private addMaterials(book: BagItem, tells = true): void {
    if (this.isAtTop(book)) return;
    const cfg = XiantongMijiCfg.ins();
    const mgr = XianTongMiJiMgr.ins();
    // The experience at which the book counts as full, compared with what it has now plus what the
    // chosen books give.
    const top = cfg.getTotalExp(book.id, true);
    let exp = cfg.getTotalExp(book.id) + mgr.getSelExp();
    const free = Math.max(this.mijiCompList.length - mgr.getSelCount(), 0);
    // Keeps books that were chosen by hand and fills up the rest: with two of five places taken,
    // three candidates are looked at. The check comes before the adding, so the last book may go
    // past the top. With 700 of 1000 and books worth 200, it goes to 900, then to 1100, and the
    // third is left.
    for (const { id } of this.candidates().slice(0, free)) {
      if (exp >= top) break;
      exp += cfg.getProvideExp(id);
      mgr.addUpgradeSelId(id);
    }
    // Asks for the whole choice and not for what was added, so books chosen earlier keep the
    // message away.
    if (tells && !mgr.getSelCount()) SN.AMTK('xiantong_miji_no_material');
    this.refreshMaterials();
  }
  private candidates(): BagItem[] {
    const { ONEKEY_UPGRADE_EX_QUALITY, ONEKEY_UPGRADE_EX_LV } = XiantongMijiUI;
    // Books made for experience are taken whatever their quality and level; the limits apply to
    // the other kinds. The order of spareBooks is kept, and it decides which are spent first.
    const isPlain = ({ itemId, quality, lv }: BagItem): boolean =>
      XiantongMijiCfg.ins().getMijiType(itemId) === Miji_Exp || (quality < ONEKEY_UPGRADE_EX_QUALITY && lv < ONEKEY_UPGRADE_EX_LV);
    return spareBooks().filter((book) => isPlain(book) && !XianTongMiJiMgr.ins().isInUpgradeSelIds(book.id));
  }

  /** A run that ends spends nothing more, also not the books that are glowing. */
  private onRunChanged(): void {
    // Works only while the books still glow, since the request is sent when the timer ends. Once
    // it is sent, stopping the run does not call it back. The stopped step must still be reported
    // through keepBooks, as its timer will no longer do so.
    if (!this.auto.running && this.glow?.running) {
      this.glow.stop();
      this.keepBooks();
    }
    this.refreshBtns();
  }
  private startAuto(): void {
    // A run picks its own books from the first step on, so a choice made by hand is dropped and
    // not spent with them.
    XianTongMiJiMgr.ins().resetUpgradeSelIds();
    this.auto.start();
  }
  /** False when nothing will be sent. */
  private up(auto = false, first = false): boolean {
    const { book } = this;
    if (!book || this.auto.makesWait) return false;
    if (auto) this.addMaterials(book, first);
    const bookUIds = XianTongMiJiMgr.ins().getUpgradeSelIds();
    // The empty choice is checked first. In a run at the top level, addMaterials has already shown
    // the message and chosen nothing, so isAtTop is not asked again and the message does not
    // appear twice.
    if (!bookUIds.length || this.isAtTop(book)) return false;
    this.auto.tick = AUTO_UPGRADE_INTERVAL;
    flash(this.mijiComp);
    // Taken before the glow, so the step counts as under way from here on. `replied` is then
    // called by one of three: a stopped glow, an answer, or a failed request.
    const replied = this.auto.awaitReply();
    this.keepBooks = () => replied(false);
    // The ids are fixed now and used after the glow, so the request names the book and the choice
    // of this moment.
    this.glow = this.after(GLOWS, () => this.spend(book.id, bookUIds, replied));
    return true;
  }
  private spend(bookUId: number, bookUIds: number[], replied: (goOn: boolean) => void): void {
    // The order matters: the spent books leave the choice, the panel shows the new level, and only
    // then does `replied` let the next step begin, which finds its places free.
    const raised = (): void => {
      XianTongMiJiMgr.ins().resetUpgradeSelIds();
      this.refresh();
      replied(true);
    };
    // A failed request leaves the choice as it was and reports that the run should not go on.
    this.requestMsg(Net.NetMsg_XIANTONG_BookUpgrade, { bookUId, bookUIds }, raised, () => replied(false));
  }
}
