/*
 * Lists the skill books in the bag, best quality first, and reports the one picked. Picking
 * doesn't learn anything: the row sends a local message with the book id and closes the panel, and
 * FaxiangUI, which listens for it, puts the book in its selection cell. The typeId given to the
 * panel travels with each row, because whether a book would raise or teach a skill depends on the
 * faxiang.
 */
import { PanelRow } from '../../../app/PanelRow';
import { PanelUILayer } from '../../../app/PanelUILayer';
import { UILayerMgr } from '../../../app/UILayerMgr';
import { SN } from '../../../boot/SN';
import type { BgComp } from '../../../boot/ui/BgComp';
import { BagCfg } from '../../../common/item/BagCfg';
import { show } from '../../../common/item/cellParts';
import type { ItemCell } from '../../../common/item/ItemCell';
import type { BagItem } from '../../../common/item/records';
import { sortBy } from '../../../common/lists/sortBy';
import * as UIUtil from '../../../common/UIUtil';
import { AuxType_faxiang } from '../../../ids/auxTypes';
import { LocalMsg_FAXIANG_SelSkillBook } from '../../../ids/localMessages';
import { NetMsg_BAG_onItemChange } from '../../../ids/netMessages';
import { Panel_FaxiangSkillSelUI } from '../../../ids/panels';
import { ArrayCollection, type Button, type Image, type Label, type Scroller } from '../../../platform/ui/controls';
import { VerticalLayout } from '../../../platform/ui/layouts';
import { Aux2Mgr } from '../Aux2Mgr';
import { FaxiangUtil } from './FaxiangUtil';

interface BookChoice {
  item: BagItem;
  /** The faxiang that is to learn it. */
  typeId: number;
}
/** The weight of a book's quality in the order of the list: above all item ids. */
const QUALITY = 100_000;

/** Chooses a skill book from the bag for a faxiang to learn. */
export class FaxiangSkillSelUI extends PanelUILayer<{ typeId: number }> {
  readonly pskinName = 'faxiangSkillSelUISkin';
  protected override readonly redrawsOn = [NetMsg_BAG_onItemChange];
  declare bgComp: BgComp;
  declare bookScroller: Scroller;
  private readonly books = new ArrayCollection<BookChoice>();

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.bindList(this.bookScroller, {
      dp: this.books,
      ir: FaxiangSkillSelItem_IR,
      irsn: 'faxiang_skillitem02',
      layout: new VerticalLayout({ gap: 8 }),
    });
  }
  protected override refresh(): void {
    const items = Aux2Mgr.ins().getMgr(AuxType_faxiang).getAllBookItems();
    // The weight is subtracted, so in ascending order higher quality comes first and equal quality
    // falls back to the lower id. Item 2005 of quality 4 gets 2005 - 400000 = -397995 and goes
    // before item 2001 of quality 3 with -297999. This holds as long as item ids differ by less
    // than QUALITY.
    const ordered = sortBy(items, ({ itemId }) => itemId - QUALITY * BagCfg.ins().getItemQuality(itemId));
    this.books.source = ordered.map((item) => ({ item, typeId: this.data.typeId }));
  }
}

/** A book, and whether the faxiang would learn or raise it. */
export class FaxiangSkillSelItem_IR extends PanelRow<BookChoice> {
  declare bookComp: ItemCell;
  declare nameLabel: Label;
  declare cntLabel: Label;
  declare descLabel: Label;
  declare upBtn: Button;
  declare upDotImg: Image;
  declare studyBtn: Button;
  declare studyDotImg: Image;
  declare selBtn: Button;

  protected override onUIComplete(): void {
    super.onUIComplete();
    // Reads this.data inside the callback, so a row that has been given another book shows the tip
    // of the current one.
    this.bookComp.iconImg.aett(() => UIUtil.loadCommonItemTip(this.data.item.itemId));
    // The three buttons differ in what they tell the player, not in what they do: each one just
    // picks the book.
    for (const button of [this.upBtn, this.studyBtn, this.selBtn]) this.bindTap(button, () => this.choose());
  }
  override dataChanged(): void {
    const { item, typeId } = this.data;
    const { itemId, count } = item;
    UIUtil.initBagItem2ById(this.bookComp, itemId);
    this.nameLabel.text = BagCfg.ins().getItemName(itemId);
    this.nameLabel.textColor = BagCfg.ins().getItemQualityColorDCBG(itemId);
    this.cntLabel.text = String(count);
    this.descLabel.htmlText = BagCfg.ins().getItemDesc(itemId);
    const canUp = FaxiangUtil.canUpSkill(typeId, itemId);
    // Raising takes precedence over learning, so exactly one of the three buttons is visible: up,
    // study or plain select.
    const canStudy = !canUp && FaxiangUtil.canStudySkill(typeId, itemId);
    show(canUp, this.upBtn, this.upDotImg);
    show(canStudy, this.studyBtn, this.studyDotImg);
    show(!canUp && !canStudy, this.selBtn);
  }
  private choose(): void {
    // Sent before the panel is released, while the row still has its data.
    SN.DLM(LocalMsg_FAXIANG_SelSkillBook, { bookId: this.data.item.itemId });
    UILayerMgr.ins().releaseUILayerById(Panel_FaxiangSkillSelUI);
  }
}
