/*
 * Runs the skill slots of the chosen shenmo: one slot is selected, and the controls offer to draw
 * a skill for it, to change that skill or to raise it. A redraw reads the manager afresh and adds
 * the selected slot and the count of draws, the two values kept here. Drawing goes through a gold
 * payment and raising through a check of the held items; both end in the same request with a
 * different operation type. A subclass has to call initSkillGrp to bind the controls.
 */
import { SN } from '../../../boot/SN';
import { tapMeans } from '../../../boot/tapMeans';
import { showHeld } from '../../../common/growth/showHeld';
import { BagCfg } from '../../../common/item/BagCfg';
import { BagMgr } from '../../../common/item/BagMgr';
import { show } from '../../../common/item/cellParts';
import { AuxType_yijieshenmo } from '../../../ids/auxTypes';
import * as Net from '../../../ids/netMessages';
import { Panel_YJSMSkillViewUI } from '../../../ids/panels';
import type { Button, Group, Image, Label, Parts } from '../../../platform/ui/controls';
import { ShopUtil } from '../../../shop/base/ShopUtil';
import { payGold } from '../../../shop/pay';
import { Aux2Mgr } from '../Aux2Mgr';
import { Aux2Util } from '../Aux2Util';
import { CompanionPanel } from '../CompanionPanel';
import type { Aux2YiJieShenMoCfg } from './Aux2YiJieShenMoCfg';
import type { Aux2YiJieShenMoMgr } from './Aux2YiJieShenMoMgr';
import { canRaiseSkill, skillPrice } from './lines';
import type { ShenmoSlotCell } from './ShenmoSlotCell';

/** What is done with a slot: the server draws a skill for it, or its skill rises. */
const Op_Draw = 1;
const Op_Raise = 2;

/** The tab with the eight skill slots of a shenmo. */
export abstract class YJSMSkillTab extends CompanionPanel {
  declare skillGrp: Group;
  declare viewBtn: Button;
  declare skillPSkillCompList: Parts<ShenmoSlotCell, 8>;
  declare skillAttrGrp: Group;
  declare skillLabel: Label;
  declare skillDescLabel: Label;
  declare skillUpgradeGrp: Group;
  declare skillChangeCostLabel: Label;
  declare skillChangeBtn: Button;
  /** The price of a step with its caption. */
  declare skillUpgradeCostGrp?: Group;
  declare skillUpgradeCostLabel: Label;
  declare skillUpgradeCostImg: Image;
  declare skillUpgradeBtn: Button;
  declare skillActGrp: Group;
  declare skillActCostLabel: Label;
  declare skillActBtn: Button;
  declare skillMaxLvLabel: Label;

  protected readonly auxType = AuxType_yijieshenmo;
  /** The chosen slot. */
  private selIndex = 1;
  /** How many skills were drawn here: what came may be told after the answer. */
  private draws = 0;

  protected get mgr(): Aux2YiJieShenMoMgr {
    return Aux2Mgr.ins().getMgr(AuxType_yijieshenmo);
  }
  protected get cfg(): Aux2YiJieShenMoCfg {
    return Aux2Mgr.ins().getCfg(AuxType_yijieshenmo);
  }
  protected initSkillGrp(): void {
    this.bindPanel(this.viewBtn, Panel_YJSMSkillViewUI);
    // Slots count from 1 in the config and in the requests, while the cells count from 0: the cell
    // at 0 selects slot 1.
    this.skillPSkillCompList.forEach((cell, i) => this.bindTap(cell, () => this.selectSlot(i + 1)));
    // Filling an empty slot and changing a skill send the same operation and differ in price. The
    // price is looked up at the tap, because it depends on the slot selected by then.
    this.bindTap(this.skillActBtn, () => this.draw(this.cfg.getSkillActiveGoldCost(this.selIndex)));
    this.bindTap(this.skillChangeBtn, () => this.draw(this.cfg.getSkillChangeGoldCost(this.selIndex)));
    this.bindTap(this.skillUpgradeBtn, () => this.raiseSkill());
    this.addDotImg(this.skillUpgradeBtn);
  }
  protected override regNetMsgHdlrs(): void {
    super.regNetMsgHdlrs();
    this.addNetMsgHdlr(Net.NetMsg_YJSM_onShenmoSkillNty, () => this.changed());
  }

  protected refreshSkillGrp(): void {
    const { auxIdSel: id, selIndex: index, mgr, cfg } = this;
    this.skillPSkillCompList.forEach((cell, i) => cell.showSlot(id, i + 1, i + 1 === index));
    // The chosen slot stays when another shenmo is chosen, so it may be locked for this one.
    // skillId is then 0, and neither the skill with its upgrade nor the offer to fill the slot is
    // shown.
    const isOpen = mgr.isSkillOpen(id, index);
    const skillId = isOpen ? mgr.getSkillId(id, index) : 0;
    const isTop = skillId > 0 && mgr.isSkillMaxLv(id, index);
    show(skillId > 0, this.skillAttrGrp, this.skillUpgradeGrp);
    show(isOpen && !skillId, this.skillActGrp);
    show(isTop, this.skillMaxLvLabel);
    // The cost group is optional, so the image and the label of the price are switched by
    // themselves as well.
    show(!isTop, this.skillUpgradeBtn, this.skillUpgradeCostGrp, this.skillUpgradeCostImg, this.skillUpgradeCostLabel);
    // A slot without a price gives an empty text, not the word undefined.
    this.skillActCostLabel.text = String(cfg.getSkillActiveGoldCost(index) ?? '');
    this.skillChangeCostLabel.text = String(cfg.getSkillChangeGoldCost(index) ?? '');
    this.switchDotImg(this.skillUpgradeBtn, canRaiseSkill(id, index));
    for (const button of [this.skillActBtn, this.skillChangeBtn]) tapMeans(button, id, index, skillId, this.draws); // another draw replaces it
    // The rest needs a skill. Its labels keep their former text, but the groups for a skill were
    // hidden above.
    if (!skillId) return;
    this.skillLabel.htmlText = Aux2Util.getPassiveNameTextFlow(cfg.getShenmoPassiveSkillName(skillId), cfg.getShenmoPassiveSkillLv(skillId));
    this.skillDescLabel.htmlText = cfg.getShenmoPassiveSkillDesc(skillId);
    const [itemId, need] = skillPrice(id, index);
    this.skillUpgradeCostImg.source = BagCfg.ins().getMoneyIconUrl(itemId);
    showHeld(this.skillUpgradeCostLabel, BagMgr.ins().getItemCountByItemId(itemId), need);
  }
  /**
   * A tap on a locked slot leaves the choice as it was and tells the level at which the slot
   * opens.
   */
  private selectSlot(index: number): void {
    if (!this.mgr.isSkillOpen(this.auxIdSel, index))
      return SN.AMT(SN.GS('yjsm_skill_open_tip').replace('LV', String(this.cfg.getSkillOpenLv(index))));
    this.selIndex = index;
    this.refreshSkillGrp();
  }
  /** Fills the slot, or changes its skill. */
  private draw(price: number | undefined): void {
    // The count rises before the redraw, since refreshSkillGrp hands it to tapMeans for both draw
    // buttons. The other way round they would be drawn with the old count.
    const done = (): void => {
      this.draws++;
      this.refresh();
    };
    // The request sits in the callback of payGold, so it goes out when payGold runs it and not
    // before.
    payGold(price, () => this.requestOnce(Net.NetMsg_AUX2_ShenmoSkillOperate, this.operation(Op_Draw), done));
  }
  /**
   * With 10 needed and 3 held, the source or shop panel opens for the missing 7 and nothing is
   * sent. With 10 or more held the request goes out. A need of 0 does neither, as there is no step
   * to pay for.
   */
  private raiseSkill(): void {
    const [itemId, need] = skillPrice(this.auxIdSel, this.selIndex);
    const missing = need - BagMgr.ins().getItemCountByItemId(itemId);
    if (missing > 0) ShopUtil.openItemSrcOrBuyUI(itemId, missing);
    else if (need) this.requestOnce(Net.NetMsg_AUX2_ShenmoSkillOperate, this.operation(Op_Raise), () => this.refresh());
  }
  private operation(opType: number): { typeId: number; index: number; opType: number } {
    return { typeId: this.auxIdSel, index: this.selIndex, opType };
  }
}
