/*
 * Shows the diagrams, their summed attributes and the price of either the next upgrade or the next
 * shared break. `selectId` is the choice that the upgrade side works on, while levels, exp and
 * prices are read afresh from `EightDiasMgr` and `EightDiasCfg` through the `step` and `breakCost`
 * getters. Taps change the choice or send a request, and `refresh` then redraws everything from
 * the managers. `mgr.isUpgradeStatus()` decides which of the two groups is visible, so they never
 * show together.
 */
import { SN } from '../../../boot/SN';
import type { BgComp } from '../../../boot/ui/BgComp';
import { showHeld } from '../../../common/growth/showHeld';
import { BagCfg } from '../../../common/item/BagCfg';
import { held } from '../../../common/item/BagMgr';
import { openPanel } from '../../../common/openPanel';
import { linkToSources } from '../../../common/source/sources';
import * as UIUtil from '../../../common/UIUtil';
import type { MCAdv } from '../../../engine/mc/MCAdv';
import { NetMsg_LINGBAO_BaguaBreak, NetMsg_LINGBAO_BaguaUpgrade } from '../../../ids/netMessages';
import { Panel_CoinNotEnough } from '../../../ids/panels';
import { TileLayout } from '../../../platform/ui/layouts';
import { ArrayCollection, type Button, type Group, type Image, type Label, type Parts, type Scroller } from '../../../platform/ui/controls';
import type { FcCell } from '../../../role/FcCell';
import { RoleMgr } from '../../../role/RoleMgr';
import { ShopUtil } from '../../../shop/base/ShopUtil';
import type { DiaCell } from './DiaCell';
import { EightDiasAttr_IR } from './EightDiasAttr_IR';
import { EightDiasCfg } from './EightDiasCfg';
import { EightDiasMgr } from './EightDiasMgr';
import { type LevelStep, LevelStepUI } from './LevelStepUI';
import { Break_Ready, Dia_Ready, Dia_Top } from './steps';

const BREAK = 'UI_109';

/** Eight diagrams that rise side by side, and from time to time break through together. */
export class EightDiasUI extends LevelStepUI {
  readonly pskinName = 'eightDiasUISkin';
  declare bgComp?: BgComp;
  declare closeBtn?: Button;
  declare returnBtn?: Button;
  declare peCompList: Parts<DiaCell, 8>;
  /** The button in the middle, which chooses the next diagram that can rise. */
  declare bigTouchBtn: Button;
  declare breakMcGrp: Group;
  declare fcComp: FcCell;
  declare lvLabel: Label;
  declare attrScroller: Scroller;
  declare upgradeGrp: Group;
  /** Takes the place of the upgrade while all diagrams wait for the break. */
  declare breakGrp: Group;
  declare breakItemImg: Image;
  declare breakItemCostLabel: Label;
  declare breakGetMethodLabel: Label;
  declare breakBtn: Button;
  protected readonly stepMsg = NetMsg_LINGBAO_BaguaUpgrade;
  /**
   * A position in this array is the common index: the cells, `selectTab` and `getCanUpIndex` all
   * count by it.
   */
  private readonly diaIds = EightDiasCfg.ins().getAllDiaIds();
  private readonly attrs = new ArrayCollection<EightDiasAttr_IR['data']>();
  private breakMc!: MCAdv;

  protected override initCommon(): void {
    super.initCommon();
    this.bindFrame(this.bgComp);
    for (const button of [this.closeBtn, this.returnBtn]) this.bindTap(button, () => this.close());
    // `getCanUpIndex` gives -1 when none can rise; `Math.max` turns that into the first diagram,
    // and an empty configuration leaves 0.
    this.selectId = this.diaIds[Math.max(EightDiasMgr.ins().getCanUpIndex(), 0)] ?? 0;
    this.dias.forEach((cell, i) => {
      // Has to run before the first `show`, which sets the visibility and height of the effects
      // created here.
      cell.initMc();
      this.bindTap(cell, () => this.selectTab(i), false);
    });
    this.bindTap(this.bigTouchBtn, () => this.onBigTouchBtnTap());
    this.bindTap(this.breakBtn, () => this.diaBreak());
    this.addDotImg(this.breakBtn);
    // Given as a function, so each call reads the price of the break that is next at that moment.
    linkToSources(this.breakGetMethodLabel, () => this.breakCost[0]);
    this.breakMc = UIUtil.addMcToGrp(this.breakMcGrp, BREAK, 0, 0, '', 1);
    this.breakMc.visible = false;
    this.initAttrScroller();
  }
  private initAttrScroller(): void {
    const layout = new TileLayout({ requestedColumnCount: 3 });
    this.bindList(this.attrScroller, { dp: this.attrs, ir: EightDiasAttr_IR, irsn: 'five_elements_attr_item', layout });
    this.attrScroller.scrollPolicyV = 'off';
  }
  private get dias(): DiaCell[] {
    // Cells beyond the configured diagrams are left out, as they would have no id to show.
    return this.peCompList.slice(0, this.diaIds.length);
  }
  private selectTab(position: number): void {
    // Ends an automatic run before the choice changes, because `step` follows `selectId` and the
    // run would carry on with another diagram.
    this.cancelAuto();
    this.selectId = this.diaIds[position];
    this.refresh();
  }
  private onBigTouchBtnTap(): void {
    const position = EightDiasMgr.ins().getCanUpIndex();
    // With nothing ready to rise, the tap leaves the choice as it is.
    if (position >= 0) this.selectTab(position);
  }

  protected override refresh(): void {
    const mgr = EightDiasMgr.ins();
    this.dias.forEach((cell, i) => cell.show(this.diaIds[i], this.diaIds[i] === this.selectId));
    this.attrs.source = mgr.getAllAttrAdd().map(([attrType, attrVal]) => ({ attrType, attrVal }));
    UIUtil.setFcComp(this.fcComp, mgr.getDiaFc());
    this.lvLabel.text = `${EightDiasCfg.ins().getDiaName(this.selectId)} ${this.step.lv}`;
    this.upgradeGrp.visible = mgr.isUpgradeStatus();
    this.breakGrp.visible = !mgr.isUpgradeStatus();
    this.refreshCostInfo();
    this.refreshBreakCostInfo();
  }
  private refreshBreakCostInfo(): void {
    const [itemId, need] = this.breakCost;
    this.breakItemImg.source = BagCfg.ins().getMoneyIconUrl(itemId);
    showHeld(this.breakItemCostLabel, held(itemId), need);
    // `checkBreak` also says no while some diagram can still rise, so enough items alone do not
    // light the badge.
    this.switchDotImg(this.breakBtn, EightDiasMgr.ins().checkBreak() === Break_Ready);
  }
  /** The price of the next break. */
  private get breakCost(): [itemId: number, need: number] {
    const cfg = EightDiasCfg.ins();
    // Prices are stored under the level a break reaches. With 3 breaks made this asks for 4; past
    // the last one the configuration answers with the last price.
    const next = EightDiasMgr.ins().getDiaBreakLv() + 1;
    return [cfg.getBreakCostItemId(next), cfg.getBreakCostItemNum(next)];
  }
  private diaBreak(): void {
    const [itemId, need] = this.breakCost;
    // A price of 0 means no break is configured, and nothing is sent.
    if (EightDiasMgr.ins().isUpgradeStatus() || !need) return;
    // Only the shortfall is offered: with 5 held of 20 needed, that is 15.
    if (held(itemId) < need) return ShopUtil.openItemSrcOrBuyUI(itemId, need - held(itemId));
    // The effect and the redraw wait for the answer, since the break level changes only with the
    // server's data.
    this.requestOnce(NetMsg_LINGBAO_BaguaBreak, undefined, () => {
      this.breakMc.visible = true;
      UIUtil.mcGoToAndPlay(this.breakMc, UIUtil.DEF_ANIM, 1);
      this.refresh();
    });
  }

  protected get step(): LevelStep {
    const mgr = EightDiasMgr.ins();
    const cfg = EightDiasCfg.ins();
    const lv = mgr.getDiaLv(this.selectId);
    // `Dia_Top` also covers a level without an item price, so `isTop` can be true below the
    // highest level.
    const status = mgr.checkDiaUpgrade(this.selectId);
    const exp = { exp: mgr.getDiaExp(this.selectId), fullExp: cfg.getDiaExp(lv) };
    const cost = { itemId: cfg.getCostItemId(this.selectId), need: cfg.getCostItemNum(lv), coin: cfg.getCostCoinNum(lv) };
    return { lv, isTop: status === Dia_Top, isReady: status === Dia_Ready, ...exp, ...cost };
  }
  /**
   * Tells the player why a step is refused. Coins are checked before the break, so someone lacking
   * both is sent to the coin panel first. A shortage of items does not stop it here. A diagram may
   * go one level past the last break: with break level 4, level 4 can rise, but level 5 has to
   * wait.
   */
  protected mayStep(): boolean {
    const { lv, isTop, coin } = this.step;
    if (isTop) SN.AMTK('diagrams_max_lv');
    else if (coin > RoleMgr.ins().getCoin()) openPanel(Panel_CoinNotEnough);
    else if (lv > EightDiasMgr.ins().getDiaBreakLv()) SN.AMTK('diagrams_break');
    else return true;
    return false;
  }
}
