/*
 * Shows one true body at a time and lets the player activate it, feed it and raise it once it is
 * full. The selected id is the state that all handlers share; they read it when they run, so one
 * binding serves all bodies. Taps send requests, and the results come back through TianmingMgr to
 * refresh. Name and model are drawn apart from that, only when the selection changes.
 */
import { DotUtil } from '../../../app/dot/DotUtil';
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import type { BgComp } from '../../../boot/ui/BgComp';
import { actParts, bindActivation, showActivation } from '../../../common/growth/activation';
import { fillWords } from '../../../common/fillMarkup';
import { BagCfg } from '../../../common/item/BagCfg';
import { BagMgr } from '../../../common/item/BagMgr';
import { show } from '../../../common/item/cellParts';
import type { ItemCell } from '../../../common/item/ItemCell';
import { showcase } from '../../../common/model/showcase';
import { openPanel } from '../../../common/openPanel';
import * as UIUtil from '../../../common/UIUtil';
import * as Net from '../../../ids/netMessages';
import { Panel_TianmingZhenshenDetailUI } from '../../../ids/panels';
import type { Button, Group, Image, Label, Parts } from '../../../platform/ui/controls';
import type { FcCell } from '../../../role/FcCell';
import { ShopUtil } from '../../../shop/base/ShopUtil';
import { Dot_Zhenshen } from './dotKinds';
import { TianmingCfg } from './TianmingCfg';
import { TianmingMgr } from './TianmingMgr';
import type { ZhenshenFoodCell } from './ZhenshenFoodCell';

/** Pixels by which the badges of the arrows are moved. */
const ARROW_BADGE = -10;

/** The true bodies (zhenshen), one at a time: activated with an item, then fed with three kinds of others. */
export class TianmingZhenshenUI extends PanelUILayer {
  readonly pskinName = 'tianmingZhenshenUISkin';
  protected override readonly redrawsOn = [Net.NetMsg_TIANMING_ontianming2Nty];
  declare bgComp?: BgComp;
  declare mcGrp: Group;
  declare lvGrp: Group;
  declare lvLabel: Label;
  declare inactImg: Image;
  declare nameLabel: Label;
  declare fcComp: FcCell;
  declare detailBtn: Button;
  declare preBtn: Button;
  declare nextBtn: Button;
  /** Shown until the body is active. */
  declare actGrp: Group;
  declare actItemComp: ItemCell;
  declare actItemNameLabel: Label;
  declare actItemCostLabel: Label;
  declare activeBtn: Button;
  declare getSrcLabel: Label;
  declare srcLabel: Label;
  /** Shown from then on. */
  declare upgradeGrp: Group;
  declare itemCompList: Parts<ZhenshenFoodCell>;
  declare clickUpgradeBtn: Button;
  declare tipLabel1: Label;
  declare tipLabel2: Label;
  /**
   * The id of the body shown. Ids must run 1, 2, 3 and so on without gaps, because the arrows step
   * by one and refreshArrows also uses this as a position in the list.
   */
  selIndex = 1;

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.bindTap(this.detailBtn, () => openPanel(Panel_TianmingZhenshenDetailUI, { id: this.selIndex }));
    this.bindTap(this.preBtn, () => this.select(this.selIndex - 1));
    this.bindTap(this.nextBtn, () => this.select(this.selIndex + 1));
    for (const arrow of [this.preBtn, this.nextBtn]) this.addDotImg(arrow, ARROW_BADGE);
    // Passed as a function, so the item asked for is that of the body selected at the time. Entry
    // 0 of a cost is the item id.
    bindActivation(actParts(this), () => TianmingCfg.ins().getZhenshenActiveCost(this.selIndex)[0]);
    this.bindTap(this.activeBtn, () => this.requestOnce(Net.NetMsg_TIANMING_ActivateZhenShen, { id: this.selIndex }));
    // Tapping twice before an answer sends one request, so a body can't be raised twice by
    // mistake.
    this.bindTap(this.clickUpgradeBtn, () => this.requestOnce(Net.NetMsg_TIANMING_ClickUpgradeZhenShen, { id: this.selIndex }));
    for (const button of [this.activeBtn, this.clickUpgradeBtn]) this.addDotImg(button);
    // Cells are numbered from 0 and slots from 1.
    this.itemCompList.forEach((cell, i) => this.initFood(cell, i + 1));
    // Draws the first body's name and model, which refresh leaves alone.
    this.showBody();
  }
  private initFood(cell: ZhenshenFoodCell, slot: number): void {
    cell.init(slot);
    this.bindTap(cell.useBtn, () => this.feed(slot));
    cell.iconImg.aett(() => UIUtil.loadCommonItemTip(TianmingCfg.ins().getZhenshenUpgradeItemId(slot)));
  }
  protected override regNetMsgHdlrs(): void {
    this.addNetMsgHdlr(Net.NetMsg_BAG_onItemChange, ({ itemId }) => {
      const cfg = TianmingCfg.ins();
      const food = [cfg.getZhenshenUpgradeItemId1(), cfg.getZhenshenUpgradeItemId2(), cfg.getZhenshenUpgradeItemId3()];
      // Four items matter here: the three foods and the one that activates the selected body.
      // Changes to others are passed over.
      if ([...food, cfg.getZhenshenActiveCost(this.selIndex)[0]].includes(itemId)) this.refresh();
    });
  }
  protected override onDotsChanged(): void {
    // A badge elsewhere in the list can change only what the arrows show, so the rest of the panel
    // is not redrawn.
    this.refreshArrows();
  }
  private select(id: number): void {
    // Steps past either end stop here: from body 1 the back arrow asks for 0, which is not in the
    // list.
    if (!TianmingCfg.ins().getZhenshenIds().includes(id)) return;
    this.selIndex = id;
    // Both calls are needed: showBody draws what depends on the id alone, refresh what depends on
    // the player's progress.
    this.showBody();
    this.refresh();
  }
  private showBody(): void {
    this.nameLabel.text = TianmingCfg.ins().getZhenshenName(this.selIndex);
    showcase(this.mcGrp, { model: TianmingCfg.ins().getZhenshenResKey(this.selIndex) });
  }

  protected override refresh(): void {
    const { selIndex: id } = this;
    const active = TianmingMgr.ins().isZhenshenActive(id);
    show(active, this.lvGrp, this.upgradeGrp);
    show(!active, this.inactImg, this.actGrp);
    this.lvLabel.text = String(TianmingMgr.ins().getZhenshenLv(id));
    UIUtil.setFcComp(this.fcComp, TianmingMgr.ins().getZhenshenFc(id));
    // Only the group that is visible gets filled. The result of showActivation decides whether the
    // button carries a badge.
    if (active) this.refreshUpgrade();
    else this.switchDotImg(this.activeBtn, showActivation(actParts(this), TianmingCfg.ins().getZhenshenActiveCost(id)));
    this.refreshArrows();
  }
  private refreshArrows(): void {
    const ids = TianmingCfg.ins().getZhenshenIds();
    const lit = (id: number): boolean => DotUtil.isTianmingDotActive(id, Dot_Zhenshen);
    show(this.selIndex > 1, this.preBtn);
    show(this.selIndex < ids.length, this.nextBtn);
    // Each arrow is lit for any body on its side, not just the nearest. With four bodies and the
    // third selected, this one looks at 1 and 2 and the other at 4.
    this.switchDotImg(this.preBtn, ids.slice(0, this.selIndex - 1).some(lit));
    this.switchDotImg(this.nextBtn, ids.slice(this.selIndex).some(lit));
  }
  private refreshUpgrade(): void {
    // Serves both as the button's state and as its badge. At the top level it is false, so the
    // button stays disabled there.
    const full = TianmingMgr.ins().isZhenshenFull(this.selIndex);
    this.itemCompList.forEach((cell, i) => cell.showFood(this.selIndex, i + 1));
    this.clickUpgradeBtn.enabled = full;
    this.switchDotImg(this.clickUpgradeBtn, full);
    this.refreshTips();
  }
  private refreshTips(): void {
    const cfg = TianmingCfg.ins();
    const mgr = TianmingMgr.ins();
    const { selIndex: id } = this;
    const lv = mgr.getZhenshenLv(id);
    const isTop = lv >= cfg.getZhenshenUpgradeMaxLv(id);
    const count = (slot: number): number => cfg.getZhenshenUpgradeCostCnt(id, lv, slot);
    // The level asked for by the limit after the one in force, which hangs on the lowest body and
    // not on the one shown. When there is none, the second tip stays empty.
    const nextCeiling = cfg.getZhenshenNeedLv(cfg.getZhenshenCurLimitId(mgr.getZhenshenMinLv()) + 1);
    this.tipLabel1.htmlText = isTop
      ? SN.GS('aux_maxlv_tip')
      : fillWords(SN.GS('tianming_zhenshen_use_item_tip'), { NUM1: count(1), NUM2: count(2), NUM3: count(3) });
    this.tipLabel2.text = isTop || !nextCeiling ? '' : fillWords(SN.GS('tianming_zhenshen_upgrade_tip'), { LV: nextCeiling });
  }

  private feed(slot: number): void {
    const { selIndex: id } = this;
    const refusal = refusalOf(id, slot);
    // This comes before the look into the bag, so a player without the item also learns first that
    // the body can't eat it.
    if (refusal) return SN.AMTK(refusal); // nor does it buy what can't be eaten
    const itemId = TianmingCfg.ins().getZhenshenUpgradeItemId(slot);
    // With at least one in the bag a single item is fed by request; with none, the player is led
    // to where it can be had.
    if (BagMgr.ins().getItemCountByItemId(itemId)) this.requestOnce(Net.NetMsg_TIANMING_UpgrateZhenShen, { id, itemId });
    else ShopUtil.openItemSrcOrBuyUI(itemId, 1, BagCfg.ins().getItemName(itemId) + SN.GS('aux_item_count_not_enough'));
  }
}

/** The key of what keeps a body from eating one more. */
function refusalOf(id: number, slot: number): string {
  const cfg = TianmingCfg.ins();
  const mgr = TianmingMgr.ins();
  const lv = mgr.getZhenshenLv(id);
  // The top must be tested before the ceiling. When all bodies are at the top a ceiling test could
  // hold as well, and would wrongly blame the others.
  if (lv >= cfg.getZhenshenUpgradeMaxLv(id)) return 'aux_maxlv_tip';
  // With levels 3, 0, 0 and 0 the first body is held back here by the rest.
  if (lv >= mgr.getZhenshenCeiling()) return 'tianming_zhenshen_max_lv_tip';
  // Both level limits are ruled out by now, so for an active body a refusal means that this slot
  // has had its fill. An empty string means that it may eat.
  return mgr.canZhenshenUseItem(id, slot) ? '' : 'tianming_zhenshen_can_not_use_item_tip';
}
