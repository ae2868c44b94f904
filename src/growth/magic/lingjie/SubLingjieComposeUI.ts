/*
 * Lets the player choose a material and compose it into the one with the next id. Two lists, one
 * for each run of materials, share a single selection kept in selItemId. Choosing a row redraws
 * the old and the new row and then the two cells that show what goes in and what comes out. A
 * reply to composing drops the selection if nothing of it is left and redraws the whole page.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import { BagCfg } from '../../../common/item/BagCfg';
import { BagMgr } from '../../../common/item/BagMgr';
import { draw, show } from '../../../common/item/cellParts';
import type { ItemCell } from '../../../common/item/ItemCell';
import { BagType_Main } from '../../../common/item/itemTypes';
import type { BagItem } from '../../../common/item/records';
import { loadCommonItemTip } from '../../../common/item/uiItemTip';
import { sortBy } from '../../../common/lists/sortBy';
import { getQualityBaseImg, getQualityImg } from '../../../common/uiQuality';
import * as Net from '../../../ids/netMessages';
import { ArrayCollection, type Button, type Label, type Scroller } from '../../../platform/ui/controls';
import { TileLayout } from '../../../platform/ui/layouts';
import { LingjieCfg } from './LingjieCfg';
import { LingjieItem_IR, type Material } from './LingjieItem_IR';
import { LingjieMgr } from './LingjieMgr';
import { showMaterial } from './showCost';

/** One composing takes so many of a material. */
const NEED = 2;
/** Higher orders come first; ids decide within one. */
const ORDERS = 10;
/**
 * Must stay above every item id, or ids would spill into the next order. With order 4, id 13624
 * sorts at 6,013,624; with order 3, id 13623 sorts at 7,013,623 and comes later.
 */
const ORDER_WEIGHT = 1_000_000;

/** A list of the page: what the player has of one run of materials. */
interface Run {
  scroller: Scroller;
  items: ArrayCollection<Material>;
  /**
   * Asked again at each redraw, so that the list follows the bag.
   */
  held: () => BagItem[];
  /**
   * The run covers the ids from min to max, both included. A bag change is matched to its list by
   * them, and the material at max cannot be chosen.
   */
  min: number;
  max: number;
}

/** Two materials for rings become one of the next level. */
export class SubLingjieComposeUI extends PanelUILayer {
  readonly pskinName = 'subLingjieComposeUISkin';
  declare itemScroller1: Scroller;
  declare itemScroller2: Scroller;
  declare composeComp1: ItemCell;
  declare composeComp2: ItemCell;
  declare composeLabel1: Label;
  declare composeLabel2: Label;
  declare composeBtn: Button;
  declare oneComposeBtn: Button;
  /** The chosen material, 0 for none. */
  private selItemId = 0;
  private runs: readonly Run[] = [];

  protected override initCommon(): void {
    const cfg = LingjieCfg.ins();
    const mgr = LingjieMgr.ins();
    this.runs = [
      {
        scroller: this.itemScroller1,
        items: new ArrayCollection(),
        held: () => mgr.getAllUpItems(),
        min: cfg.getUpMinItemId(),
        max: cfg.getUpMaxItemId(),
      },
      {
        scroller: this.itemScroller2,
        items: new ArrayCollection(),
        held: () => mgr.getAllFumoItems(),
        min: cfg.getFumoMinItemId(),
        max: cfg.getFumoMaxItemId(),
      },
    ];
    for (const run of this.runs) this.initList(run);
    // The second cell shows the id after the chosen one, which holds because ids within a run are
    // consecutive. The selection is read at the tap, and 0 opens no tip.
    [this.composeComp1, this.composeComp2].forEach((comp, i) => comp.iconImg.aett(() => this.selItemId && loadCommonItemTip(this.selItemId + i)));
    this.bindTap(this.composeBtn, () => this.compose(Net.NetMsg_LINGJIE_Compose));
    this.bindTap(this.oneComposeBtn, () => this.compose(Net.NetMsg_LINGJIE_OneCompose));
  }
  private initList(run: Run): void {
    const layout = new TileLayout({ requestedColumnCount: 5, horizontalGap: 16, verticalGap: 12 });
    const picked = ({ itemId }: Material): void => this.select(itemId, run.max);
    this.bindList(run.scroller, { dp: run.items, ir: LingjieItem_IR, irsn: 'lingjie_item05', layout, picked });
  }
  protected override regNetMsgHdlrs(): void {
    // A change without a bag type counts as one of the main bag. Only the list whose range holds
    // the item is rebuilt. A count of 0 is passed over here; used-up materials leave when the
    // reply to composing redraws the page.
    this.addNetMsgHdlr(Net.NetMsg_BAG_onItemChange, ({ itemId, count, bagType }) => {
      if ((bagType || BagType_Main) === BagType_Main && count > 0)
        for (const run of this.runs) if (itemId >= run.min && itemId <= run.max) this.refreshList(run);
    });
  }

  protected override refresh(): void {
    for (const run of this.runs) this.refreshList(run);
    this.refreshCells();
  }
  private refreshList({ scroller, items, held }: Run): void {
    const order = (itemId: number): number => itemId + ORDER_WEIGHT * (ORDERS - BagCfg.ins().getItemOrder(itemId));
    // Several bag entries may hold the same item; the set leaves one row for each id.
    const ids = [...new Set(held().map(({ itemId }) => itemId))];
    scroller.stopAnimation();
    items.source = sortBy(ids, order).map((itemId) => ({ itemId, sel: itemId === this.selItemId }));
  }
  /**
   * The highest material of a run has nothing to become, so it brings a tip and the earlier
   * selection stays. Otherwise selItemId must change before the redraws, because each row compares
   * itself with it.
   */
  private select(itemId: number, highest: number): void {
    if (itemId >= highest) return SN.AMTK('lingjie_item_max_lv');
    const before = this.selItemId;
    this.selItemId = itemId;
    for (const id of [before, itemId]) this.redraw(id);
    this.refreshCells();
  }
  /**
   * Replaces a single row with a fresh object and leaves the rest of the list alone. An id found
   * in neither list, such as 0 for no earlier selection, changes nothing.
   */
  private redraw(itemId: number): void {
    for (const { items } of this.runs) {
      const index = items.source.findIndex((one) => one.itemId === itemId);
      if (index >= 0) return items.replaceItemAt({ itemId, sel: itemId === this.selItemId }, index);
    }
  }

  /**
   * With 13631 chosen, the cells show 13631 and 13632, and the count reads 20/2 if twenty are
   * held. The tip under them depends on whether the id lies in the first run. With nothing chosen,
   * cells and texts are emptied.
   */
  private refreshCells(): void {
    const { selItemId: id } = this;
    const { min, max } = this.runs[0]!;
    [this.composeComp1, this.composeComp2].forEach((comp, i) => (id ? showMaterial(comp, id + i) : clearCell(comp)));
    this.composeComp1.cntLabel.text = id ? `${BagMgr.ins().getItemCountByItemId(id)}/${NEED}` : '';
    show(id > 0, this.composeLabel1);
    this.composeLabel2.text = id ? SN.GS(id >= min && id <= max ? 'lingjie_compose_tip1' : 'lingjie_compose_tip2') : '';
  }
  private compose(request: typeof Net.NetMsg_LINGJIE_Compose | typeof Net.NetMsg_LINGJIE_OneCompose): void {
    const { selItemId: id } = this;
    const composed = (): void => {
      // The selection is read again when the reply comes, as the player may have chosen another
      // material meanwhile. It is cleared before the refresh, so that rows and cells are drawn
      // without it.
      if (!BagMgr.ins().getItemCountByItemId(this.selItemId)) this.selItemId = 0;
      this.refresh(); // what is used up leaves its list too
    };
    if (id) this.requestMsg(request, { id }, composed);
    else SN.AMTK('lingjie_choice_item_to_compose');
  }
}

/**
 * Defined below the class that uses it, which works because it is first called when a page is
 * drawn, after the module has loaded.
 */
const clearCell = (cell: ItemCell): void => draw(cell, { icon: '', frame: getQualityImg(1), base: getQualityBaseImg(1), name: '' });
