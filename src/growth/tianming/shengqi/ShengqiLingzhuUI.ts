/*
 * Draws the board of spirit pearls and raises the chosen one for an item price. A tap changes
 * selIndex, which the attributes, the price, the button's dot and the request read. The artifact
 * push named in redrawsOn redraws the board, a bag change of the upgrade item redraws the cells
 * and the price, and a change of dots redraws the cells. The upgrade request brings no new level
 * itself; levels reach ShengqiMgr by the push and are drawn from there.
 */
import type { BgComp } from '../../../boot/ui/BgComp';
import { SN } from '../../../boot/SN';
import { fillAttrs } from '../../../common/growth/attrLines';
import { showEnd } from '../../../common/growth/showEnd';
import { showHeld } from '../../../common/growth/showHeld';
import { BagCfg } from '../../../common/item/BagCfg';
import { BagMgr } from '../../../common/item/BagMgr';
import { show } from '../../../common/item/cellParts';
import { GREEN_COLOR1_STR } from '../../../common/uiColors';
import { setFcComp } from '../../../common/uiFormat';
import * as Net from '../../../ids/netMessages';
import { Panel_ShengqiJulingUI } from '../../../ids/panels';
import type { Button, Group, Image, Label, Parts } from '../../../platform/ui/controls';
import type { FcCell } from '../../../role/FcCell';
import { ShopUtil } from '../../../shop/base/ShopUtil';
import { canRaiseLingzhu, lingzhuLine } from './lines';
import { LingzhuBoard } from './LingzhuBoard';
import { ShengqiCfg } from './ShengqiCfg';
import { ShengqiMgr } from './ShengqiMgr';

/** The spirit pearls that all artifacts share. */
export class ShengqiLingzhuUI extends LingzhuBoard {
  readonly pskinName = 'shengqiLingzhuUISkin';
  protected override readonly redrawsOn = [Net.NetMsg_TIANMING_onShengqiInfoNty];
  declare bgComp?: BgComp;
  declare fcComp: FcCell;
  declare julingBtn: Button;
  declare julingLabel: Label;
  declare attrLabelList: Parts<Label>;
  /** How a locked pearl is woken. */
  declare activeDescLabel: Label;
  declare upgradeGrp: Group;
  /** The price with its caption. */
  declare upgradeCostGrp?: Group;
  declare upgradeCostLabel: Label;
  declare upgradeCostImg: Image;
  declare upgradeBtn: Button;
  declare tipLabel: Label;
  private readonly upgradeItemId = ShengqiCfg.ins().getLingzhuUpgradeItemId();

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.bindPanel(this.julingBtn, Panel_ShengqiJulingUI);
    // Cells count from 0 but pearls from 1, so the first cell selects pearl 1.
    this.compList.forEach((cell, i) => this.bindTap(cell.iconImg, () => this.select(i + 1)));
    this.bindTap(this.upgradeBtn, () => this.upgrade());
    this.addDotImg(this.upgradeBtn);
  }
  protected override regNetMsgHdlrs(): void {
    this.addNetMsgHdlr(Net.NetMsg_BAG_onItemChange, ({ itemId }) => {
      // Other items change neither the price nor the amount held, so they cause no redraw.
      if (itemId !== this.upgradeItemId) return;
      this.refreshComps();
      this.refreshUpgradeGrp();
    });
  }
  /** Badges follow their rules a moment later than what they are about. */
  protected override onDotsChanged(): void {
    this.refreshComps();
  }
  private select(index: number): void {
    if (index === this.selIndex) return;
    this.selIndex = index;
    this.refreshSelection();
    this.refreshDetailGrp();
  }

  protected override refresh(): void {
    this.refreshSelection();
    this.refreshComps();
    // The total counts active pearls only, so the first-level attributes shown for a locked pearl
    // are not part of it.
    setFcComp(this.fcComp, ShengqiMgr.ins().getLingzhuTotalFc());
    this.refreshDetailGrp();
    this.refreshLines();
  }
  private refreshDetailGrp(): void {
    const cfg = ShengqiCfg.ins();
    const mgr = ShengqiMgr.ins();
    const { selIndex } = this;
    fillAttrs(this.attrLabelList, mgr.getLingzhuAttrs(selIndex), { sep: '+', colour: GREEN_COLOR1_STR });
    // Juling goes by the lowest pearl: with levels 5, 7 and 3 the first number is 3.
    this.julingLabel.text = `(${mgr.getLingzhuMinLv()}/${julingTarget()})`;
    this.activeDescLabel.text = mgr.isLingzhuActive(selIndex) ? '' : cfg.getLingzhuActiveDesc(selIndex);
    // The tip belongs to the level limit now in force, which follows from the summed levels of the
    // artifacts, not from the chosen pearl.
    this.tipLabel.text = cfg.getLingzhuDesc(cfg.getLingzhuCurLimitId(mgr.getShengqiAllLv()));
    this.refreshUpgradeGrp();
  }
  private refreshUpgradeGrp(): void {
    const { selIndex, upgradeItemId } = this;
    const [[, need]] = lingzhuLine.price(selIndex);
    show(ShengqiMgr.ins().isLingzhuActive(selIndex), this.upgradeGrp);
    this.upgradeCostImg.source = BagCfg.ins().getMoneyIconUrl(upgradeItemId);
    showHeld(this.upgradeCostLabel, BagMgr.ins().getItemCountByItemId(upgradeItemId), need);
    // A need of 0 counts as the end of the line, since there is nothing left to pay for.
    showEnd(!need, [this.upgradeCostGrp, this.upgradeCostImg, this.upgradeCostLabel], [this.upgradeBtn]);
    this.switchDotImg(this.upgradeBtn, canRaiseLingzhu(selIndex));
  }

  /**
   * The order of checks decides which hint the player sees: the pearl's own top level, then the
   * limit set by the artifact levels, then missing items. With 5 needed and 3 held, the shop opens
   * for the missing 2. A need of 0 gets past the item check but sends nothing.
   */
  private upgrade(): void {
    const { selIndex: index, upgradeItemId } = this;
    const lv = ShengqiMgr.ins().getLingzhuLv(index);
    const [[, need]] = lingzhuLine.price(index);
    const missing = need - BagMgr.ins().getItemCountByItemId(upgradeItemId);
    if (lv >= ShengqiCfg.ins().getLingzhuUpgradeMaxLv(index)) SN.AMTK('aux_maxlv_tip');
    else if (lv >= ShengqiMgr.ins().getLingzhuPerMaxLv()) SN.AMTK('tianming_lingzhu_max_lv_tip');
    else if (missing > 0) ShopUtil.openItemSrcOrBuyUI(upgradeItemId, missing);
    else if (need) this.requestOnce(Net.NetMsg_SHENGQI_LingzhuUpgrade, { index });
  }
}

/** The level that all pearls need for the next tier of juling; at the top that of the last one. */
function julingTarget(): number {
  const cfg = ShengqiCfg.ins();
  const lowest = ShengqiMgr.ins().getLingzhuMinLv();
  // Below the top, the tier after the present one gives the target; the check on the lowest level
  // keeps the lookup from going past the last tier.
  return lowest < cfg.getJulingMaxActiveLv() ? cfg.getJulingActiveLv(cfg.getJulingCurLv(lowest) + 1) : cfg.getJulingMaxActiveLv();
}
