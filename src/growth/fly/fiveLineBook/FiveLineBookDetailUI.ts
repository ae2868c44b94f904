/*
 * Shows the worn book of one type and feeds it chips and spare books to raise its stars. The
 * choice of food lives in this panel, while the worn book is read from the manager at each use.
 * Choosing food redraws the places; sending it, or a push about the books, empties the choice.
 * Every redraw goes through `refresh`, which must also work while nothing is worn.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import type { BgComp } from '../../../boot/ui/BgComp';
import { showEnd } from '../../../common/growth/showEnd';
import { BagMgr } from '../../../common/item/BagMgr';
import { show } from '../../../common/item/cellParts';
import type { ItemCell } from '../../../common/item/ItemCell';
import { openPanel } from '../../../common/openPanel';
import * as UIUtil from '../../../common/UIUtil';
import * as Net from '../../../ids/netMessages';
import * as Panel from '../../../ids/panels';
import type { Button, Group, Image, Label, Parts, ProgressBar } from '../../../platform/ui/controls';
import { lightStars, showBook, showBookName } from './bookCells';
import { isBelowTopStar } from './bookSteps';
import { feedParams } from './feeding';
import { FiveLineBookCfg } from './FiveLineBookCfg';
import type { FiveLineBookMaterialCell } from './FiveLineBookMaterialCell';
import { FiveLineBookMgr, type WornBook } from './FiveLineBookMgr';
import { type BookFood, FiveLineBookUtil } from './FiveLineBookUtil';

/**
 * A function and not a shared constant, so that each choice gets its own `selIds` list.
 */
const noFood = (): BookFood => ({ selCipCount: 0, selIds: [] });
/** More chips than anybody has: all of them are chosen. */
const ALL_CHIPS = 9_999_999;

/** The worn book of one wearer: it rises in stars by eating chips and other books. */
export class FiveLineBookDetailUI extends PanelUILayer<{ type: number }> {
  readonly pskinName = 'fiveLineBookDetailUISkin';
  /**
   * Chips and spare books lie in the bag, so its changes can turn the dots on or off.
   */
  protected override readonly redrawsOn = [Net.NetMsg_BAG_onItemChange];
  declare bgComp?: BgComp;
  declare starImgList: Parts<Image, 5>;
  declare expBar: ProgressBar;
  /** Hidden while nothing is worn. */
  declare bookGrp: Group;
  declare bookComp: ItemCell;
  declare lineImg: Image;
  declare nameLabel: Label;
  declare attrLabelList: Parts<Label, 6>;
  declare materialCompList: Parts<FiveLineBookMaterialCell, 5>;
  declare changeBtn: Button;
  /** Offers all that the next star takes, to look over. */
  declare oneKeyUpBtn: Button;
  declare oneKeyAddBtn: Button;
  /** Takes the place of `oneKeyUpBtn` once something is chosen. */
  declare upBtn: Button;
  /**
   * Chosen but not yet sent; replaced as a whole, never changed in place.
   */
  private food = noFood();

  /**
   * Undefined while nothing is worn, so each user of it has to allow for that.
   */
  private get worn(): WornBook | undefined {
    return FiveLineBookMgr.ins().getWearInfoByType(this.data.type);
  }
  private get hasFood(): boolean {
    return this.food.selCipCount > 0 || this.food.selIds.length > 0;
  }

  protected override initCommon(): void {
    const { type } = this.data;
    this.bindFrame(this.bgComp);
    this.bindPanel(this.changeBtn, Panel.Panel_FiveLineBookSelUI, { type });
    for (const { addImg } of this.materialCompList) this.bindPanel(addImg, Panel.Panel_FiveLineBookMaterialUI, { type });
    this.bindTap(this.oneKeyUpBtn, () => this.offerAll());
    this.bindTap(this.oneKeyAddBtn, () => this.addFood());
    this.bindTap(this.upBtn, () => this.upstar());
    for (const button of [this.oneKeyUpBtn, this.oneKeyAddBtn, this.upBtn]) this.addDotImg(button);
  }
  protected override regNetMsgHdlrs(): void {
    // The books have changed, and chosen ids may no longer exist; the choice is dropped before the
    // redraw.
    this.addNetMsgHdlr(Net.NetMsg_FIVELINEBOOK_onTianShuNty, () => {
      this.food = noFood();
      this.refresh();
    });
  }

  protected override refresh(): void {
    const { worn } = this;
    show(!!worn, this.bookGrp, this.expBar);
    show(!this.hasFood, this.oneKeyAddBtn);
    showEnd(!!worn && !isBelowTopStar(worn.bookId), [], [this.oneKeyUpBtn, this.oneKeyAddBtn]);
    show(this.hasFood, this.upBtn);
    this.changeBtn.label = SN.GS(worn ? 'wxts_btn_text_change' : 'wxts_btn_text_dress');
    lightStars(this.starImgList, worn?.bookStar ?? 0);
    this.refreshMaterials();
    this.refreshDotImgs();
    this.refreshAttrs();
    if (worn) this.refreshBook(worn);
  }
  /**
   * `bookId` names the player's own copy, whereas the tables go by item id, hence the lookup
   * first.
   */
  private refreshBook({ bookId, bookStar, StarExp }: WornBook): void {
    const cfg = FiveLineBookCfg.ins();
    const itemId = FiveLineBookMgr.ins().getItemIdById(bookId);
    const need = cfg.getStarUpgradeNeedExp(itemId, bookStar);
    this.expBar.maximum = need;
    this.expBar.value = StarExp;
    // At the top star the need is 0, so any exp meets it and the bar is drawn as full.
    UIUtil.maxProgress(this.expBar, StarExp >= need);
    showBook(this.bookComp, bookId);
    showBookName(this.nameLabel, bookId);
    this.lineImg.source = FiveLineBookUtil.getBookSmallIcon(cfg.getTypeByItemId(itemId));
  }
  private refreshAttrs(): void {
    const attrs = this.worn ? FiveLineBookMgr.ins().getItemAttrsById(this.worn.bookId) : [];
    // Goes through the labels and not the attributes, so places left over from another book are
    // blanked.
    this.attrLabelList.forEach((label, i) => {
      label.text = attrs[i] ? `${UIUtil.attrName(attrs[i].attrType)}：${attrs[i].attrVal}` : '';
    });
  }
  /** The places of the materials: chips first, one place for each. */
  private refreshMaterials(): void {
    const { selCipCount, selIds } = this.food;
    // With 2 chips and 2 books chosen, places 0 and 1 show chips, places 2 and 3 take `selIds[0]`
    // and `selIds[1]`, and place 4 is empty.
    this.materialCompList.forEach((cell, i) => {
      if (this.worn && i < selCipCount) cell.showChip(this.chipId);
      else if (selIds[i - selCipCount]) cell.showFedBook(selIds[i - selCipCount]);
      else cell.showEmpty();
    });
  }
  /**
   * 0 while nothing is worn, for there is no book to tell which chip is meant.
   */
  private get chipId(): number {
    return this.worn ? FiveLineBookCfg.ins().getComposeItemId(FiveLineBookMgr.ins().getItemIdById(this.worn.bookId)) : 0;
  }
  private refreshDotImgs(): void {
    const lit = !!this.worn && this.canEat(this.worn);
    for (const button of [this.oneKeyUpBtn, this.oneKeyAddBtn, this.upBtn]) this.switchDotImg(button, lit);
  }
  /**
   * False at the top star, where the need is 0. One chip in the bag is enough; a spare copy counts
   * only while the chosen chips leave a place free.
   */
  private canEat({ bookId, bookStar }: WornBook): boolean {
    const mgr = FiveLineBookMgr.ins();
    if (!FiveLineBookCfg.ins().getStarUpgradeNeedExp(mgr.getItemIdById(bookId), bookStar)) return false;
    const hasRoom = this.food.selCipCount < this.materialCompList.length;
    return BagMgr.ins().getItemCountByItemId(this.chipId) > 0 || (hasRoom && mgr.getSpareCopies(bookId).length > 0);
  }

  /**
   * Hands the proposal to the material panel and leaves the choice here as it is.
   */
  private offerAll(): void {
    if (!this.worn) return;
    const { type } = this.data;
    openPanel(Panel.Panel_FiveLineBookMaterialUI, { type, upgrade_datas: FiveLineBookUtil.getUpgradeDatas(this.worn.bookId, ALL_CHIPS) });
  }
  /**
   * Replaces the earlier choice with one limited to the five places, and tells the player if there
   * is nothing to add.
   */
  private addFood(): void {
    const places = this.materialCompList.length;
    if (!this.worn || isTop(this.worn)) return;
    this.food = FiveLineBookUtil.getUpgradeDatas(this.worn.bookId, places, places);
    if (this.hasFood) this.refresh();
    else SN.AMTK('wxts_cailiao_noenough');
  }
  /** What has been sent is no longer chosen, whatever the answer. */
  private upstar(): void {
    // Keeps hold of the chosen food, because the field is emptied before the request is built from
    // it.
    const { worn, food } = this;
    if (!worn || isTop(worn) || !this.hasFood) return;
    this.food = noFood();
    this.refresh();
    this.requestOnce(Net.NetMsg_FIVELINEBOOK_UpTianShuStar, feedParams(worn, this.data.type, food), () => this.refresh(), 'star');
  }
}

/** The worn book can rise no further; the player is told. */
function isTop({ bookId }: WornBook): boolean {
  // Answering true also shows a tip, so this belongs in tap handlers; `refresh` asks
  // `isBelowTopStar` directly.
  if (isBelowTopStar(bookId)) return false;
  SN.AMTK('wxts_is_upto_max_star');
  return true;
}
