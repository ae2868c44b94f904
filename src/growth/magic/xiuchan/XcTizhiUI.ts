/*
 * Lets the player pick a physique from a sorted grid and activate or raise it. refresh rebuilds
 * the grid from the server's levels and the table, then passes the selected entry to
 * refreshSelected, which fills the item, attributes, next level and buttons. A tap on a button
 * only checks and sends a request; the panel changes when a message named in redrawsOn arrives.
 * selIndex is the one piece of state that the panel keeps for itself between redraws.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import type { BgComp } from '../../../boot/ui/BgComp';
import { BagCfg } from '../../../common/item/BagCfg';
import { held } from '../../../common/item/BagMgr';
import { show } from '../../../common/item/cellParts';
import type { ItemCell } from '../../../common/item/ItemCell';
import { sortBy } from '../../../common/lists/sortBy';
import { goToSource, showSources } from '../../../common/source/sources';
import * as UIUtil from '../../../common/UIUtil';
import * as Net from '../../../ids/netMessages';
import { ArrayCollection, type Button, type Group, type Label, type List, type Parts, type Scroller } from '../../../platform/ui/controls';
import { TileLayout } from '../../../platform/ui/layouts';
import { ShopUtil } from '../../../shop/base/ShopUtil';
import { Upgrade_Tizhi, Upgrade_TizhiActive } from './lists';
import { upgradeMaterialsItem_IR } from './upgradeMaterialsItem_IR';
import { attrRows, rateText, type XcAttr, XcAttrItem_IR } from './XcAttrItem_IR';
import { type Tizhi, xcTizhuItem_IR } from './xcTizhuItem_IR';
import { XiuchanCfg } from './XiuchanCfg';
import { XiuchanMgr } from './XiuchanMgr';
import { XiuchanUtil } from './XiuchanUtil';

const COLUMNS = 3;
const GAP = 10;
const cfg = (): XiuchanCfg => XiuchanCfg.ins();

/** Activates the physiques and raises them, each with an item of its own. */
export class XcTizhiUI extends PanelUILayer {
  readonly pskinName = 'xcTizhiUISkin';
  /**
   * Item changes count too, because the number held decides the colours and what can be activated
   * or raised.
   */
  protected override readonly redrawsOn = [Net.NetMsg_XIUCHAN_onXiuchanTizhiNty, Net.NetMsg_BAG_onItemChange];
  declare bgComp: BgComp;
  declare tizhiScroller: Scroller;
  declare activeBtn: Button;
  declare upgradeBtn: Button;
  declare detailBtn?: Button;
  declare itemComp: ItemCell;
  declare nameLabel: Label;
  declare needLabel: Label;
  declare speedLabel: Label;
  declare attrList: List;
  declare nextAttrScroller: Scroller;
  declare nextAttrList: List;
  declare materialList: List;
  declare maxLabel: Label;
  /** What the next level will give. */
  declare nextGrp: Group;
  declare skipGrp: Group;
  declare skipLabelList: Parts<Label, 2>;
  private readonly tizhiDatas = new ArrayCollection<Tizhi>();
  private readonly attrs = new ArrayCollection<XcAttr>();
  private readonly nextAttrs = new ArrayCollection<XcAttr>();
  private readonly materials = new ArrayCollection<{ item_id: number; cost: number }>();
  /**
   * A place in the sorted grid, not an id. The sort uses the order from the table and not the
   * level, so the same physique stays selected after a raise.
   */
  private selIndex = 0;

  /**
   * Undefined as long as the grid is empty, for instance before the first refresh.
   */
  private get selected(): Tizhi | undefined {
    return this.tizhiDatas.source[this.selIndex];
  }

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.bindList(this.tizhiScroller, {
      dp: this.tizhiDatas,
      ir: xcTizhuItem_IR,
      irsn: 'xcTizhi_item',
      layout: new TileLayout({ requestedColumnCount: COLUMNS, horizontalGap: GAP, verticalGap: GAP }),
      picked: (_tizhi, index) => this.select(index),
    });
    this.bindList(this.attrList, { dp: this.attrs, ir: XcAttrItem_IR, irsn: 'xcAttrItemSkin' });
    this.bindList(this.nextAttrList, { dp: this.nextAttrs, ir: XcAttrItem_IR, irsn: 'xcAttrItemSkin' });
    this.bindList(this.materialList, { dp: this.materials, ir: upgradeMaterialsItem_IR, irsn: 'xcMaterialsItemSkin' });
    this.bindTap(this.activeBtn, () => this.active());
    this.bindTap(this.upgradeBtn, () => this.upgrade());
    this.bindTap(this.itemComp.iconImg, () => this.selected && UIUtil.loadCommonItemTip(cfg().getTizhiItemId(this.selected.id)), false);
    // The label's place in the list is what goToSource gets, so the labels have to keep the order
    // in which showSources fills them.
    this.skipLabelList.forEach((label, place) =>
      this.bindTap(label, () => this.selected && goToSource(cfg().getTizhiItemId(this.selected.id), place)),
    );
    for (const button of [this.activeBtn, this.upgradeBtn]) this.addDotImg(button);
  }
  protected override onDotsChanged(): void {
    this.tizhiDatas.refresh();
  }

  /**
   * A tap on the selected entry does nothing. Any other goes through the whole refresh, since the
   * sel flags are part of the row data and have to be built anew.
   */
  private select(index: number): void {
    if (index === this.selIndex) return;
    this.selIndex = index;
    this.refresh();
  }

  protected override refresh(): void {
    const levels = XiuchanMgr.ins().getActiveTiZhiInfo();
    // The entries come from the table, so physiques not yet activated are listed as well, with
    // level 0 where the server named none.
    const all = cfg()
      .getAllTizhiIds()
      .map((id) => ({ id, lv: levels.get(id) ?? 0, isActive: XiuchanUtil.isHasActiveTizhi(id), order: cfg().getTizhiOrder(id) }));
    // sel is set after sorting because it compares places: with orders 3, 1, 2 and selIndex 0, the
    // entry of order 1 is marked.
    this.tizhiDatas.source = sortBy(all, ({ order }) => order).map((one, i) => ({ ...one, sel: i === this.selIndex }));
    if (this.selected) this.refreshSelected(this.selected);
  }
  private refreshSelected({ id, lv, isActive }: Tizhi): void {
    // An inactive physique shows what it would give once activated: its level is 0, so the
    // attributes and rate of level 1 are taken.
    const shownLv = isActive ? lv : cfg().getTizhiMinLv(id);
    this.refreshItem(cfg().getTizhiItemId(id));
    this.speedLabel.htmlText = rateText(cfg().getTizhiDHRate(id, shownLv));
    this.attrs.source = attrRows(cfg().getTizhiAttr(id, shownLv));
    // Gets the real level and not shownLv; for an inactive physique the group is hidden further
    // down.
    this.refreshNext(id, lv);
    const cost = cfg().getTizhiCost(id, lv);
    // The material row appears only for a raise. Activation shows its single item in needLabel
    // instead, and a cost of 0 leaves the list empty.
    this.materials.source = isActive && cost ? [{ item_id: cfg().getTizhiItemId(id), cost }] : [];
    show(!isActive, this.activeBtn, this.needLabel);
    show(isActive, this.upgradeBtn, this.nextGrp);
    this.switchDotImg(this.activeBtn, XiuchanUtil.isCanActiveTizhi(id));
    this.switchDotImg(this.upgradeBtn, XiuchanUtil.isCanUpgradeTizhi(id));
    UIUtil.setGrey(this.upgradeBtn, XiuchanUtil.isTizhiMaxLv(id));
  }
  private refreshItem(itemId: number): void {
    // One item is what activation takes, so this ignores the cost of a raise; three held items
    // read (3/1) in green.
    const enough = held(itemId) >= 1;
    UIUtil.initRewardItem1(this.itemComp, itemId, 0);
    show(false, this.itemComp.nameLabel);
    this.nameLabel.text = BagCfg.ins().getItemName(itemId);
    UIUtil.initColourItemName(this.nameLabel, BagCfg.ins().getItemQuality(itemId));
    this.needLabel.text = `(${held(itemId)}/1)`;
    this.needLabel.textColor = enough ? UIUtil.GREEN_COLOR1 : UIUtil.RED_COLOR1;
    showSources(this.skipLabelList, itemId);
    show(BagCfg.ins().getItemSrc(itemId).length > 0, this.skipGrp);
  }
  private refreshNext(id: number, lv: number): void {
    const next = cfg().getTizhiNextAttr(id, lv);
    // The rate is no attribute pair, so it is appended as a text row. It is read at lv + 1 like
    // the attributes: at level 4 both describe level 5.
    this.nextAttrs.source = next.length ? [...attrRows(next), { otherStr: 'xiuchan_xiulian_rate', otherVal: cfg().getTizhiDHRate(id, lv + 1) }] : [];
    show(next.length > 0, this.nextAttrScroller);
    // No attributes at lv + 1 is taken as the end of the levels, so maxLabel replaces the preview.
    show(!next.length, this.maxLabel);
  }

  private active(): void {
    const id = this.selected?.id ?? 0;
    // Asks for a single item, the amount needLabel names.
    if (!XiuchanUtil.isCanActiveTizhi(id)) return ShopUtil.openItemSrcOrBuyUI(cfg().getTizhiItemId(id), 1);
    this.requestOnce(Net.NetMsg_XIUCHAN_Upgrade, { type: Upgrade_TizhiActive, id });
  }
  private upgrade(): void {
    const { id, lv } = this.selected!;
    // Checked ahead of the cost, so that the player is told about the top level and not sent off
    // to find items.
    if (XiuchanUtil.isTizhiMaxLv(id)) return SN.AMTK('aux_maxlv_tip');
    const itemId = cfg().getTizhiItemId(id);
    const cost = cfg().getTizhiCost(id, lv);
    // Without this, a cost of 0 would pass the check below and a request would go out.
    if (!cost) return;
    // Only the shortfall is asked for: with a cost of 5 and 2 held, it is 3.
    if (held(itemId) < cost) return ShopUtil.openItemSrcOrBuyUI(itemId, cost - held(itemId));
    this.requestOnce(Net.NetMsg_XIUCHAN_Upgrade, { type: Upgrade_Tizhi, id });
  }
}
