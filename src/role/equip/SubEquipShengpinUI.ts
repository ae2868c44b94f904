/*
 * Lets the player raise the gold piece of one chosen slot. What the panel draws and sends depends
 * on selType and on rankStep(), which tells whether the next step is a star or a break and what it
 * costs. Single taps and the automatic run both go through up(), which checks, settles the payment
 * and sends the request. The reply redraws the panel and then tells the run whether to go on.
 */
import { FuncUtil } from '../../app/FuncUtil';
import { PanelUILayer } from '../../app/PanelUILayer';
import { SN } from '../../boot/SN';
import { AutoUpgrade } from '../../common/growth/AutoUpgrade';
import type { AttrPair } from '../../common/growth/fcSums';
import { StepPayment } from '../../common/growth/payment';
import { showEnd } from '../../common/growth/showEnd';
import { showHeld } from '../../common/growth/showHeld';
import { BagCfg } from '../../common/item/BagCfg';
import { openPanel } from '../../common/openPanel';
import * as UIUtil from '../../common/UIUtil';
import { AttrType_Atk, AttrType_Defense, AttrType_Hp } from '../../ids/attrTypes';
import { Func_EquipShop } from '../../ids/functions';
import { NetMsg_BAG_onItemChange, NetMsg_EQUIPMENT_onEquipmentInfoNty } from '../../ids/netMessages';
import { Panel_EquipShopUI } from '../../ids/panels';
import type { Button, CheckBox, Group, Image, Label, Parts } from '../../platform/ui/controls';
import { Tab_GoldEquip } from '../../shop/base/shopTabs';
import type { AttrLinesCell } from './AttrLinesCell';
import { EquipCfg } from './EquipCfg';
import { EquipMgr } from './EquipMgr';
import { isEquipDotActive, isRankedOut, mayBreak, rankStep, whyNotRankUp } from './rankUp';
import type { RankSlotCell } from './RankSlotCell';
import { EquipmentTypeList } from './slots';

/** Pixels between the current values and the next ones. */
const STEP_GAP = 52;
/** Open data of the equipment shop for its tab of gold pieces. */
const GOLD_EQUIPMENT = { tabType: Tab_GoldEquip, roleLv: 40, type: 2 };

/** Ranks up gold equipment: star by star, and with all stars through a break to the next level. */
export class SubEquipShengpinUI extends PanelUILayer {
  readonly pskinName = 'subEquipShengpinUISkin';
  /**
   * Bag changes count as well, because the amount held, and with it the price line, can change
   * without any change to the equipment.
   */
  protected override readonly redrawsOn = [NetMsg_EQUIPMENT_onEquipmentInfoNty, NetMsg_BAG_onItemChange];
  declare equipCompList: Parts<RankSlotCell, 10>;
  declare selEquipComp: RankSlotCell;
  declare shengpinLvLabel: Label;
  declare curStarComp: AttrLinesCell;
  declare nextStarComp: AttrLinesCell;
  declare curStageComp: AttrLinesCell;
  declare nextStageComp: AttrLinesCell;
  declare starGrp: Group;
  /** The price with its caption. */
  declare starCostGrp?: Group;
  declare starCostImg: Image;
  declare starCostLabel: Label;
  declare upstarBtn: Button;
  declare autoUpBtn: Button;
  declare cancelAutoBtn: Button;
  declare autoBuyCheck1?: CheckBox;
  declare breakGrp: Group;
  declare breakCostGrp?: Group;
  declare breakCostImg: Image;
  declare breakCostLabel: Label;
  declare breakCondLabel: Label;
  declare breakBtn: Button;
  declare autoBuyCheck2: CheckBox;
  declare sourceGrp: Group;
  declare sourceLabel: Label;
  /**
   * The chosen slot, counted from 1. Drawing, requests and the automatic run all read it at the
   * moment they need it.
   */
  selType = 1;
  private readonly payment = new StepPayment(this, true);
  /**
   * Calls autoStep for each step and refreshAutoUpBtn when its state changes, so the two buttons
   * for starting and stopping follow the run.
   */
  private readonly auto = new AutoUpgrade({ step: (first) => this.autoStep(first), panel: this, changed: () => this.refreshAutoUpBtn() });

  protected override initCommon(): void {
    // Slots count from 1 and the cells from 0, so slot 1 is cell 0.
    for (const slot of EquipmentTypeList) this.bindTap(this.equipCompList[slot - 1], () => this.select(slot), false);
    this.bindTap(this.upstarBtn, () => this.up());
    this.bindTap(this.breakBtn, () => this.up());
    this.bindTap(this.autoUpBtn, () => this.autoUp());
    this.bindTap(this.cancelAutoBtn, () => this.cancelAutoUp());
    for (const button of [this.upstarBtn, this.autoUpBtn, this.breakBtn]) this.addDotImg(button);
    // Star steps pass 'nothing' as the way to buy, so a box beside them would have no effect.
    if (this.autoBuyCheck1) this.autoBuyCheck1.visible = false;
    this.payment.bindAutoBuy(this.autoBuyCheck2);
    this.bindLink(this.sourceLabel, () => {
      if (FuncUtil.checkFuncOpen(Func_EquipShop)) openPanel(Panel_EquipShopUI, GOLD_EQUIPMENT);
    });
  }

  protected override refresh(): void {
    this.refreshEquipCompList();
    this.refreshSelComp();
    this.refreshEquipUpstarGrp();
    this.refreshEquipUpstageGrp();
    this.refreshUpCost();
    this.refreshAutoUpBtn();
  }
  private select(slot: number): void {
    // The run has to stop before selType changes, since its next step would otherwise spend items
    // on the newly chosen slot.
    this.cancelAutoUp();
    this.selType = slot;
    this.refresh();
  }
  refreshEquipCompList(): void {
    for (const slot of EquipmentTypeList) {
      const cell = this.equipCompList[slot - 1];
      cell.show(slot);
      // Both marks can be absent from a skin, hence the checks.
      if (cell.dotImg) cell.dotImg.visible = isEquipDotActive(slot);
      if (cell.selImg) cell.selImg.visible = slot === this.selType;
    }
  }
  refreshSelComp(): void {
    const mgr = EquipMgr.ins();
    const worn = !!mgr.getGoldEquipedByType(this.selType);
    this.selEquipComp.visible = this.shengpinLvLabel.visible = worn;
    this.selEquipComp.show(this.selType);
    this.shengpinLvLabel.text = SN.GS('equip_shengpin_lv')
      .replace('LV', String(mgr.getEquipShengpinLvByType(this.selType)))
      .replace('STAR', String(mgr.getEquipShengpinStarByType(this.selType)));
  }
  refreshEquipUpstarGrp(): void {
    const mgr = EquipMgr.ins();
    // The same three getters serve both columns; next picks the values after the coming star.
    const totals = (next: boolean): AttrPair[] => [
      [AttrType_Hp, mgr.getEquipShengpinStarHpByType(this.selType, next)],
      [AttrType_Atk, mgr.getEquipShengpinStarAtkByType(this.selType, next)],
      [AttrType_Defense, mgr.getEquipShengpinStarDefByType(this.selType, next)],
    ];
    showStep(this.curStarComp, this.nextStarComp, totals, !isRankedOut(this.selType));
  }
  refreshEquipUpstageGrp(): void {
    const values = (next: boolean): AttrPair[] =>
      [AttrType_Hp, AttrType_Atk, AttrType_Defense].map((type) => [type, EquipMgr.ins().getEquipShengpinUpstageVal(this.selType, type, next)]);
    // Differs from the stars, whose next column goes as soon as the slot is ranked out. Here it
    // goes only when rankStep() also reports a break.
    showStep(this.curStageComp, this.nextStageComp, values, !isRankedOut(this.selType) || !rankStep(this.selType).breaks);
  }
  /** Shows the cost; without a gold piece a link to the shop takes its place. */
  refreshUpCost(): void {
    const worn = !!EquipMgr.ins().getGoldEquipedByType(this.selType);
    const { breaks, itemId, need, have } = rankStep(this.selType);
    this.sourceGrp.visible = !worn;
    this.starGrp.visible = worn && !breaks;
    this.breakGrp.visible = worn && breaks;
    // All three groups are switched by now; with no gold piece the price widgets are out of sight
    // and need no values.
    if (!worn) return;
    // Stars and breaks have separate widgets but share the code below, so the pair is picked once.
    const [img, label] = breaks ? [this.breakCostImg, this.breakCostLabel] : [this.starCostImg, this.starCostLabel];
    img.source = BagCfg.ins().getMoneyIconUrl(itemId);
    showHeld(label, have, need);
    const prices = [this.starCostGrp, this.breakCostGrp, this.autoBuyCheck2];
    // Receives the widgets of both kinds of step, so the end state does not depend on which group
    // is showing.
    showEnd(isRankedOut(this.selType), [img, label, ...prices], [this.upstarBtn, this.autoUpBtn, this.breakBtn]);
    // The condition appears only while a break is due and mayBreak() denies it; during stars it
    // stays hidden.
    this.refreshBreakCond(breaks && !mayBreak(this.selType));
  }
  private refreshBreakCond(short: boolean): void {
    // The level asked for depends on the slot and on the rank level it has now.
    const lv = EquipCfg.ins().getShengpinBreakLv(this.selType, EquipMgr.ins().getEquipShengpinLvByType(this.selType));
    this.breakCondLabel.visible = short;
    this.breakCondLabel.text = SN.GS('equip_shengpin_break_cond_lv').replace('LV', String(lv));
    this.breakCondLabel.textColor = UIUtil.RED_COLOR1;
  }
  refreshAutoUpBtn(): void {
    this.autoUpBtn.visible = !this.auto.running;
    this.cancelAutoBtn.visible = this.auto.running;
    this.refreshUpgradeBtnDot();
  }
  refreshUpgradeBtnDot(): void {
    const ready = isEquipDotActive(this.selType);
    // While dots are paused none is switched on. A slot that is not ready passes this line, so its
    // dots still go out.
    if (ready && this.isPauseRefreshDots()) return;
    const { breaks } = rankStep(this.selType);
    for (const button of [this.upstarBtn, this.autoUpBtn]) this.switchDotImg(button, ready && !breaks);
    this.switchDotImg(this.breakBtn, ready && breaks);
  }

  autoUp(): void {
    this.auto.start();
  }
  cancelAutoUp(): void {
    this.auto.stop();
  }
  /** A run buys stars only, also where the last star is known after the answer to it: a break is the player's decision. */
  private autoStep(first: boolean): boolean {
    // From its second step on, the run checks for a break before each purchase. It also passes
    // quiet as true then; that flag reaches the payment only, so a refusal from whyNotRankUp() is
    // shown in any case.
    return (first || !rankStep(this.selType).breaks) && this.up(!first);
  }
  /** Makes one star or break; false when nothing was sent, and the player was told why. */
  up(quiet = false): boolean {
    if (this.auto.makesWait) return false;
    const step = rankStep(this.selType);
    // Checked before the payment, so a step that is not allowed never gets as far as settling its
    // price.
    const refusal = whyNotRankUp(this.selType);
    if (refusal) {
      SN.AMTK(refusal);
      return false;
    }
    // stars are paid with items alone, whatever the box says
    if (!this.payment.settle({ ...step, buy: step.breaks ? 'gold' : 'nothing' }, () => this.up(), quiet)) return false;
    // Taken before sending, because both outcomes must report back: success through onUp(),
    // failure with false, which ends the wait without going on.
    const replied = this.auto.awaitReply();
    this.requestMsg(
      step.request,
      { costType: this.payment.kind, type: this.selType },
      () => this.onUp(replied),
      () => replied(false),
    );
    // Reached only when a request was sent; each refusal above returns earlier and leaves the tick
    // alone.
    this.auto.tick = UIUtil.AUTO_UPGRADE_INTERVAL;
    return true;
  }
  /** Shows the reply. With all stars of the level the automatic run ends. */
  private onUp(replied: (goOn: boolean) => void): void {
    this.refresh();
    // Reads the step anew after the reply. If the star just gained was the last of its level,
    // breaks is now true and the run gets false.
    replied(!rankStep(this.selType).breaks);
  }
}

/**
 * Fills both columns from one function, called with false for the current values and true for the
 * next.
 */
function showStep(cur: AttrLinesCell, next: AttrLinesCell, values: (next: boolean) => AttrPair[], goesOn: boolean): void {
  cur.show(values(false));
  next.show(values(true));
  next.visible = goesOn;
  // With a next step two cells are centred together; without one the current cell is centred
  // alone, so no hole remains beside it.
  UIUtil.centerCompList([cur, next], goesOn ? 2 : 1, STEP_GAP / 2, STEP_GAP);
}
