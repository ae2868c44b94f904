/*
 * Shows the line-up of wearers and lets the player raise the book of the chosen one. Nearly
 * everything drawn follows from `selType`: a tap on a slot changes it, and `refresh` redraws the
 * slots, the book, the step that is due and the attributes. Cultivation goes through `steps`,
 * which takes the price from `cultivateBill`, sends by `cultivate` and learns from the answer
 * whether a run may go on. The values noted just before sending let the attribute rows show what
 * was gained. The break is a separate request with its own price.
 */
import { FuncMgr } from '../../../app/FuncMgr';
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SysFuncSkipUtil } from '../../../app/sys/SysFuncSkipUtil';
import { SN } from '../../../boot/SN';
import { isCovered, type Price } from '../../../common/growth/Line';
import type { Bill } from '../../../common/growth/payment';
import { StepRun } from '../../../common/growth/StepRun';
import { BagCfg } from '../../../common/item/BagCfg';
import { BagMgr } from '../../../common/item/BagMgr';
import { show } from '../../../common/item/cellParts';
import { openPanel } from '../../../common/openPanel';
import { openSources } from '../../../common/source/sources';
import * as UIUtil from '../../../common/UIUtil';
import { Badge } from '../../../ids/badges';
import { Func_Yijieshenmo } from '../../../ids/functions';
import * as Net from '../../../ids/netMessages';
import * as Panel from '../../../ids/panels';
import { Skip_FiveLineBookGoto } from '../../../ids/skips';
import type { Button, CheckBox, Group, Image, Label, Parts } from '../../../platform/ui/controls';
import type { FcCell } from '../../../role/FcCell';
import { ShopUtil } from '../../../shop/base/ShopUtil';
import { toAttrPairs } from '../../aux2/attrVals';
import { lightStars } from './bookCells';
import { breakPrice, canDevelop, cultivatePrice } from './bookSteps';
import type { FiveLineBookAttrCell } from './FiveLineBookAttrCell';
import { FiveLineBookCfg } from './FiveLineBookCfg';
import { FiveLineBookMgr, type WornBook } from './FiveLineBookMgr';
import type { FiveLineBookSlotCell } from './FiveLineBookSlotCell';
import { FiveLineBookTypeList, Wearer_Shenmo } from './FiveLineBookTypeList';
import { FiveLineBookUtil, Line_None, Line_Sky } from './FiveLineBookUtil';
import type { FiveLineSkillCell } from './FiveLineSkillCell';

const ENOUGH = 0x0b9f00;
const SHORT = 0xd21919;

/** The tab of the five-line books: who wears which, and how the attributes of the worn ones grow. */
export class SubFiveLineBookMainUI extends PanelUILayer {
  readonly pskinName = 'subFiveLineBookMainUISkin';
  protected override readonly descKey = 'five_line_book_desc';
  /**
   * The bag counts too, since prices are drawn as what is held against what is needed.
   */
  protected override readonly redrawsOn = [Net.NetMsg_FIVELINEBOOK_onTianShuNty, Net.NetMsg_BAG_onItemChange];
  declare descBtn: Button;
  /**
   * Matched by index with `FiveLineBookTypeList`, so both must keep the same length and order.
   */
  declare slotCompList: Parts<FiveLineBookSlotCell, 8>;
  declare fcComp: FcCell;
  declare bookImg: Image;
  declare bookNameLabel: Label;
  declare skyLabel: Label;
  /** Shown in place of the attributes while no book is worn. */
  declare noneLabel?: Label;
  declare starGrp: Group;
  declare starImgList: Parts<Image, 5>;
  declare starTipLabel: Label;
  declare skillComp: FiveLineSkillCell;
  declare attrCompList: Parts<FiveLineBookAttrCell, 6>;
  declare syntheticBtn: Button;
  declare gotoLabel: Label;
  /** What a cultivation takes, with its buttons. */
  declare costGrp: Group;
  declare costImg1: Image;
  declare costLabel1: Label;
  declare costImg2: Image;
  declare costLabel2: Label;
  declare autoBuyBox: CheckBox;
  declare upBtn: Button;
  declare autoUpBtn: Button;
  declare cancelUpgradeBtn: Button;
  /** Takes the place of `costGrp` when the break is due. */
  declare tupoGrp: Group;
  declare tupoImg: Image;
  declare tupoLabel: Label;
  declare tupoBtn: Button;
  private selType = FiveLineBookTypeList[0];
  /** The attributes of the book before its last cultivation, and which book that was. */
  private changeValMap = new Map<number, number>();
  /**
   * Here -1 means that there is no gain to show.
   */
  private onceBookId = -1;
  /**
   * An undefined bill means that the step is not sent; the bill itself has told the player why or
   * opened the sources by then.
   */
  private readonly steps = new StepRun({
    panel: this,
    keepsDots: true,
    bill: () => this.cultivateBill(),
    send: (costType, replied) => this.cultivate(costType, replied),
    changed: () => this.refreshUpBtns(),
    useGold: true,
  });

  /**
   * Looked up anew at each use, so a change of wearer or of the worn book counts at once. It is
   * undefined for somebody without a book.
   */
  private get worn(): WornBook | undefined {
    return FiveLineBookMgr.ins().getWearInfoByType(this.selType);
  }

  protected override initCommon(): void {
    this.initSlots();
    this.bindPanel(this.syntheticBtn, Panel.Panel_FiveLineBookSyntheticUI);
    this.steps.bind({ up: this.upBtn, auto: this.autoUpBtn, cancel: this.cancelUpgradeBtn, autoBuy: this.autoBuyBox });
    this.bindTap(this.tupoBtn, () => this.breakThrough());
    this.bindLink(this.gotoLabel, () => SysFuncSkipUtil.sysFuncSkipToUILayer(Skip_FiveLineBookGoto));
    this.bindTap(this.skillComp, () => this.worn && openPanel(Panel.Panel_FiveLineSkillTipUI, { type: this.selType }));
    for (const button of [this.upBtn, this.autoUpBtn, this.tupoBtn]) this.addDotImg(button);
    this.refreshUpBtns();
  }
  /**
   * Two areas of a slot act differently: the background chooses the wearer and opens a panel, the
   * dark image only chooses. Whether the shenmo have a place is decided here once, when the panel
   * is set up.
   */
  private initSlots(): void {
    const hasShenmo = FuncMgr.ins().isFuncOpen(Func_Yijieshenmo);
    this.slotCompList.forEach((slot, i) => {
      const wearer = FiveLineBookTypeList[i];
      show(wearer !== Wearer_Shenmo || hasShenmo, slot);
      this.bindTap(slot.bgImg, () => this.openBook(wearer));
      this.bindTap(slot.blackImg, () => this.selectOther(wearer));
    });
  }
  protected override regDots(): void {
    this.regDot(Badge.FiveLineBookForge, this.syntheticBtn);
  }
  protected override onDotsChanged(): void {
    for (const slot of this.slotCompList) slot.refreshDot();
  }

  /**
   * The run is stopped before `selType` changes, because each step reads the wearer when it is
   * sent. A run left going would spend its next step on the book of the new wearer.
   */
  private select(wearer: number): void {
    this.steps.auto.stop();
    this.selType = wearer;
    this.refresh();
  }
  /**
   * A tap on the wearer already chosen leaves the shown gains alone. For another one the noted
   * values are dropped, so coming back to the first book shows no old gain.
   */
  private selectOther(wearer: number): void {
    if (wearer === this.selType) return;
    this.changeValMap.clear();
    this.select(wearer);
  }
  /**
   * The choice comes first, since `worn` then tells whether the new wearer has a book to look at
   * or still has to pick one.
   */
  private openBook(wearer: number): void {
    this.select(wearer);
    openPanel(this.worn ? Panel.Panel_FiveLineBookDetailUI : Panel.Panel_FiveLineBookSelUI, { type: wearer });
  }

  protected override refresh(): void {
    this.slotCompList.forEach((slot, i) => slot.showWearer(FiveLineBookTypeList[i], FiveLineBookTypeList[i] === this.selType));
    UIUtil.setFcComp(this.fcComp, FiveLineBookMgr.ins().getTotalFc());
    this.refreshBook();
    this.refreshStep();
    this.refreshAttrs();
  }
  /**
   * `refreshLook` runs before the early return, because an empty place also needs its blank
   * picture and an empty name.
   */
  private refreshBook(): void {
    const { worn } = this;
    show(!!worn, this.starGrp, this.skillComp);
    show(!worn, this.noneLabel);
    if (worn) this.skillComp.showSkill(worn.bookId);
    this.refreshLook();
    if (!worn) return;
    const mgr = FiveLineBookMgr.ins();
    const cfg = FiveLineBookCfg.ins();
    const star = mgr.getItemStarById(worn.bookId);
    const isTop = star >= cfg.getStarMaxLv(mgr.getItemIdById(worn.bookId));
    lightStars(this.starImgList, star);
    this.starTipLabel.text = SN.GS(isTop ? 'wxts_booktip_labeltext2' : 'wxts_booktip_labeltext1');
  }
  /**
   * A sky book is told by its wearer and takes its line and name from there, whatever its item
   * says. Item id 0 stands for no book and leads to the look of `Line_None`.
   */
  private refreshLook(): void {
    const itemId = this.worn ? FiveLineBookMgr.ins().getItemIdById(this.worn.bookId) : 0;
    const isSky = FiveLineBookMgr.ins().isSkyBook(this.selType);
    const line = isSky ? Line_Sky : FiveLineBookCfg.ins().getTypeByItemId(itemId);
    const name = itemId ? BagCfg.ins().getItemName(itemId) : '';
    show(isSky, this.skyLabel);
    this.bookImg.source = FiveLineBookUtil.getBookIcon(itemId ? line : Line_None);
    this.bookNameLabel.text = isSky ? SN.GS('wxts_skybook_name') : name;
  }
  /** What is due next: a cultivation, the break, or nothing. */
  private refreshStep(): void {
    // `canDevelop` already judges the step that is due, so one flag serves both kinds of buttons
    // and `breaks` decides which of them gets the dot. With full attributes and enough items for
    // the break, the dot is on `tupoBtn` and off the other two.
    const { worn, selType } = this;
    const grows = !!worn && !FiveLineBookMgr.ins().isSkyBook(selType);
    const breaks = grows && FiveLineBookMgr.ins().isCanTupo(selType);
    const ready = canDevelop(selType);
    show(breaks, this.tupoGrp);
    show(grows && !breaks, this.costGrp);
    this.switchDotImg(this.tupoBtn, ready && breaks);
    for (const button of [this.upBtn, this.autoUpBtn]) this.switchDotImg(button, ready && !breaks);
    // The prices need a book. The groups and dots are already switched off by now, as `canDevelop`
    // is false without a book and for a sky book.
    if (!grows) return;
    const [chips, item] = cultivatePrice(FiveLineBookMgr.ins().getItemIdById(worn.bookId));
    showCost(this.costImg1, this.costLabel1, chips);
    showCost(this.costImg2, this.costLabel2, item);
    showCost(this.tupoImg, this.tupoLabel, breakPrice()[0]);
  }
  /**
   * The cancel button stands in for the automatic one while a run is on.
   */
  private refreshUpBtns(): void {
    show(!this.steps.running, this.autoUpBtn);
    show(this.steps.running, this.cancelUpgradeBtn);
  }
  private refreshAttrs(): void {
    const { worn } = this;
    const mgr = FiveLineBookMgr.ins();
    const rows = this.attrCompList;
    // The noted values belong to one book. As soon as another one is worn, or none, they no longer
    // count, even if the attribute types are the same.
    if (worn?.bookId !== this.onceBookId) this.onceBookId = -1;
    const attrs = worn ? mgr.getItemAttrsById(worn.bookId) : [];
    const line = worn ? FiveLineBookCfg.ins().getTypeByItemId(mgr.getItemIdById(worn.bookId)) : Line_None;
    rows.forEach((row, i) => {
      if (!attrs[i]) return row.showNothing();
      const before = this.onceBookId !== -1 ? this.changeValMap.get(attrs[i].attrType) : undefined;
      // The last argument is the gain: a value noted as 1800 that is now 2400 gives 600. An
      // attribute without a noted value is compared with itself and gives 0, so one that has only
      // just appeared shows no gain.
      row.showAttr(attrs[i], line, attrs[i].attrVal - (before ?? attrs[i].attrVal));
    });
  }

  /** What a cultivation takes. Its chips are never bought. */
  private cultivateBill(): Bill | undefined {
    // The checks go from what cannot be helped to what gold can solve: a book that can take no
    // more gets a message, missing chips open their sources, and only the second item is handed on
    // as a bill that may be paid by buying.
    const { worn } = this;
    if (!worn) return undefined;
    const [[chipId, chips], [itemId, need]] = cultivatePrice(FiveLineBookMgr.ins().getItemIdById(worn.bookId));
    if (!FiveLineBookMgr.ins().isCanPeiYangByBookId(worn.bookId)) SN.AMTK('wxts_attrval_be_maxval');
    else if (!isCovered([[chipId, chips]])) openSources(chipId);
    else if (need > 0) return { itemId, need, buy: 'gold' };
    return undefined;
  }
  /**
   * Relies on `cultivateBill` having found a worn book. The values are noted before the request
   * goes out, as the present ones are replaced once the book has grown. After a refusal they equal
   * the present ones, so the gain is 0. Either answer has to reach `replied`, which carries the
   * run on or ends it.
   */
  private cultivate(costType: number, replied: (goOn: boolean) => void): void {
    const { bookId } = this.worn!;
    this.changeValMap = new Map(toAttrPairs(FiveLineBookMgr.ins().getItemAttrsById(bookId)));
    this.onceBookId = bookId;
    this.requestMsg(
      Net.NetMsg_FIVELINEBOOK_TianShuSecondAttrDevelop,
      { bookUid: bookId, auxType: this.selType, costType },
      () => replied(true),
      () => replied(false),
    );
  }
  /**
   * Does nothing without a book or a price. If 5 items are needed and 3 are held, the panel for
   * getting the other 2 opens and no request is sent. Note that `bookType` carries the id of the
   * book, while the wearer goes in `auxType`.
   */
  private breakThrough(): void {
    const { worn } = this;
    const [[itemId, need]] = breakPrice();
    if (!worn || !need) return;
    const missing = need - BagMgr.ins().getItemCountByItemId(itemId);
    if (missing > 0) return ShopUtil.openItemSrcOrBuyUI(itemId, missing);
    const params = { bookType: worn.bookId, auxType: this.selType, costType: this.steps.payment.kind };
    this.requestOnce(Net.NetMsg_FIVELINEBOOK_TianShuBreak, params, () => this.refresh(), 'break');
  }
}

/**
 * Writes what is held before what is needed: 3/5 in red, 5/5 in green, as an exact match is
 * enough.
 */
function showCost(image: Image, label: Label, [itemId, need]: Price[number]): void {
  const have = BagMgr.ins().getItemCountByItemId(itemId);
  image.source = FiveLineBookCfg.ins().getCostIcon(itemId);
  label.text = `${have}/${need}`;
  label.textColor = have >= need ? ENOUGH : SHORT;
}
