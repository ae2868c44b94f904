/*
 * Shows the slots' page with two views, one that lists the bag's talismans to be put on and one
 * that raises the level of the selected slot. smallType holds the chosen view, and both buttons
 * change it through showView, which redraws the page. refreshGrp then decides what is seen: the
 * bag list, or the attributes at this level and the next with the price. An upgrade goes through
 * autoCostOf first, so a step that can't be paid ends there and no request is sent.
 */
import { attrLine } from '../../../common/growth/attrLines';
import { showEnd } from '../../../common/growth/showEnd';
import { showHeld } from '../../../common/growth/showHeld';
import { BagMgr } from '../../../common/item/BagMgr';
import { show } from '../../../common/item/cellParts';
import { Badge } from '../../../ids/badges';
import { NetMsg_Talisman_onUpgradeTalisman } from '../../../ids/netMessages';
import { Panel_SysDescUI } from '../../../ids/panels';
import {
  ArrayCollection,
  type Button,
  type CheckBox,
  type Group,
  type Image,
  type Label,
  type Parts,
  type Scroller,
} from '../../../platform/ui/controls';
import { TileLayout } from '../../../platform/ui/layouts';
import { bestFirst } from './bestFirst';
import { autoCostOf } from './buying';
import { slotFc } from './capacity';
import { canUpgrade, canWear, slotsOf } from './slots';
import { SubTalismanUI } from './SubTalismanUI';
import { Kind_Wear } from './tabs';
import { TalismanCfg } from './TalismanCfg';
import { type BagTalisman, TalismanItem_IR } from './TalismanItem_IR';
import { TalismanMgr } from './TalismanMgr';
import { raised, TalismanUtil } from './TalismanUtil';

const View_Wear = 6;
const View_Upgrade = 7;
const VALUE_COLOUR = '00c305';

/** Puts talismans on, and raises the slots that hold one. */
export class TalismanWearTab extends SubTalismanUI {
  declare wearBtn: Button;
  declare upBtn: Button;
  declare myTalismanGrp: Group;
  declare annotationLabel: Label;
  declare itemScroller: Scroller;
  declare notTalismanTipGrp: Group;
  declare detailedGrp: Group;
  declare curAttrLabelList: Parts<Label, 3>;
  declare nextAttrLabelList: Parts<Label, 3>;
  declare upGrp: Group;
  /** The price with its caption. */
  declare upCostGrp?: Group;
  declare upCostLabel: Label;
  declare upgradeBtn: Button;
  declare upgradeAutoBuyBtn: CheckBox;
  declare upgradeDescImg: Image;
  protected readonly talismanType = Kind_Wear;
  /**
   * Decides what refreshGrp shows and which question isLit asks, so it has to be set before
   * refresh is called.
   */
  private smallType = View_Wear;
  private readonly bag = new ArrayCollection<BagTalisman>();

  protected override initCommon(): void {
    super.initCommon();
    const layout = new TileLayout({ requestedColumnCount: 5, horizontalGap: 8, verticalGap: 10 });
    this.bindList(this.itemScroller, { dp: this.bag, ir: TalismanItem_IR, irsn: 'talisman_item03', layout });
    this.bindTap(this.wearBtn, () => this.showView(View_Wear), false);
    this.bindTap(this.upBtn, () => this.showView(View_Upgrade), false);
    this.bindTap(this.upgradeBtn, () => this.upgrade());
    this.bindTap(this.upgradeAutoBuyBtn, () => {}); // only to be heard
    this.addDotImg(this.upgradeBtn);
    this.bindPanel(this.upgradeDescImg, Panel_SysDescUI, { key: 'fabao_upgrade_desc' });
  }
  protected override regDots(): void {
    super.regDots();
    this.regDot(Badge.TalismanEquip, this.wearBtn);
    this.regDot(Badge.TalismanUpgrade, this.upBtn);
  }
  private showView(view: number): void {
    this.smallType = view;
    this.refresh();
  }
  /**
   * Adds up all slots, not just the selected one. The test that accepts everything makes slotsOf
   * return each slot number.
   */
  protected fc(): number {
    return slotsOf(() => true).reduce((sum, slot) => sum + slotFc(slot), 0);
  }
  protected isLit(slot: number): boolean {
    return this.smallType === View_Wear ? canWear(slot) : canUpgrade(slot);
  }

  protected refreshGrp(): void {
    // An empty slot has no attributes to raise, so the upgrade view falls back to the bag list
    // there. upBtn stays disabled all the same, because the choice of view is kept.
    const raising = this.smallType === View_Upgrade && !!this.wornId;
    this.wearBtn.enabled = this.smallType !== View_Wear;
    this.upBtn.enabled = this.smallType !== View_Upgrade;
    show(!raising, this.myTalismanGrp, this.annotationLabel);
    show(raising, this.detailedGrp, this.upGrp);
    if (!raising) return this.refreshBag();
    this.refreshDetailedGrp();
    this.refreshUpGrp();
  }
  /**
   * The rows carry a copy of the selected slot's number. They must be built anew when the
   * selection changes, or they would still name the former slot.
   */
  private refreshBag(): void {
    const { selIndex, talismanType } = this;
    this.bag.source = bestFirst(TalismanMgr.ins().getFabaoBagItems()).map((fabao) => ({ fabao, selIndex, talismanType }));
    show(!this.bag.length, this.notTalismanTipGrp);
  }
  /**
   * The percentages of the steps add up. With steps of 5, 6 and 7 per cent, level 2 gives 11 and
   * the next column, at level 3, gives 18.
   */
  private refreshDetailedGrp(): void {
    const lv = TalismanMgr.ins().getLibLv(this.selIndex);
    this.showAttrs(this.curAttrLabelList, lv);
    this.showAttrs(this.nextAttrLabelList, lv + 1);
  }
  private showAttrs(labels: readonly Label[], lv: number): void {
    const attrs = TalismanCfg.ins().getBaseAttrs(TalismanMgr.ins().getWornItemId(this.selIndex));
    const percent = TalismanUtil.calcTotalPercentage(lv);
    // Shows the base and the gain apart: 500 at 30 per cent is raised to 650, so the text is
    // 500+150.
    const valueText = (_: number, value: number): string => `${value}+${raised(value, percent) - value}`;
    // A talisman may have fewer attributes than there are labels. The spare ones are emptied, or
    // they would keep the text of the slot shown before.
    labels.forEach((label, i) => (label.htmlText = attrs[i]?.[0] ? attrLine(attrs[i], { sep: ': ', colour: VALUE_COLOUR, valueText }) : ''));
  }
  /**
   * The price of the step from the present level. Where the table has none it is 0, for which
   * autoCostOf answers false, so the request still goes out.
   */
  private get cost(): number {
    return TalismanCfg.ins().getUpCostCount(TalismanMgr.ins().getLibLv(this.selIndex)) ?? 0;
  }
  private refreshUpGrp(): void {
    this.switchDotImg(this.upgradeBtn, canUpgrade(this.selIndex));
    showHeld(this.upCostLabel, BagMgr.ins().getItemCountByItemId(TalismanMgr.ins().getTalismanItemId()), this.cost);
    const isTop = TalismanMgr.ins().getLibLv(this.selIndex) >= TalismanCfg.ins().getMaxLv();
    // upCostGrp is optional, so the label is passed by itself as well.
    showEnd(isTop, [this.upCostGrp, this.upCostLabel, this.upgradeAutoBuyBtn], [this.upgradeBtn]);
  }
  /** At the last level the server says so. */
  private upgrade(): void {
    if (this.selIndex < 1) return;
    const autoCost = autoCostOf({
      itemId: TalismanMgr.ins().getTalismanItemId(),
      need: this.cost,
      autoBuy: this.upgradeAutoBuyBtn.selected,
      orBound: true,
    });
    // Compared with undefined because false is a valid answer: the bag holds enough and nothing
    // need be bought. The slot is part of the key, so requests for different slots have different
    // keys.
    if (autoCost !== undefined)
      this.requestOnce(NetMsg_Talisman_onUpgradeTalisman, { index: this.selIndex, autoCost }, undefined, `upgrade ${this.selIndex}`);
  }
}
