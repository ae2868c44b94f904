/*
 * Shows what devouring gives the chosen slot now and at the next level, and raises it by single
 * steps or by an automatic run. Both ways end in devour, which checks the slot, sends the request
 * and passes the outcome to the AutoUpgrade object. That object holds the state of the run and
 * calls back when the buttons have to change. Level and progress are read anew from TalismanMgr at
 * each refresh and step, so no copy of them can go stale here.
 */
import { SN } from '../../../boot/SN';
import { attrLine } from '../../../common/growth/attrLines';
import type { AttrPair } from '../../../common/growth/fcSums';
import { AutoUpgrade } from '../../../common/growth/AutoUpgrade';
import { showEnd } from '../../../common/growth/showEnd';
import { showHeld } from '../../../common/growth/showHeld';
import { BagMgr } from '../../../common/item/BagMgr';
import { show } from '../../../common/item/cellParts';
import * as UIUtil from '../../../common/UIUtil';
import { NetMsg_Talisman_TunshiUpgrade } from '../../../ids/netMessages';
import { Panel_SysDescUI } from '../../../ids/panels';
import type { Button, CheckBox, Group, Image, Label, Parts, ProgressBar } from '../../../platform/ui/controls';
import { autoCostOf } from './buying';
import { tunshiFc } from './capacity';
import { canDevour, isLegend } from './slots';
import { SubTalismanUI } from './SubTalismanUI';
import { Kind_Tunshi } from './tabs';
import { TalismanCfg } from './TalismanCfg';
import { TalismanMgr } from './TalismanMgr';

/** Lets a legendary talisman devour, step by step or by itself. */
export class TalismanTunshiTab extends SubTalismanUI {
  declare curNameLabel: Label;
  declare nextNameLabel: Label;
  declare curTunshiLabelList: Parts<Label, 4>;
  declare nextTunshiLabelList: Parts<Label, 4>;
  declare tunshiExpBar: ProgressBar;
  /** The price with its caption. */
  declare tunshiCostGrp?: Group;
  declare tunshiCostLabel: Label;
  declare tunshiUpgradeBtn: Button;
  declare tunshiUpgradeAutoBuyBtn: CheckBox;
  declare autoUpgradeBtn: Button;
  declare cancelUpgradeBtn: Button;
  declare tunshiDescImg: Image;
  protected readonly talismanType = Kind_Tunshi;
  /**
   * The first step of a run acts like a tap on the button; later ones pass `goesOn` as true, which
   * makes the cost check quiet.
   */
  private readonly auto = new AutoUpgrade({ step: (first) => this.devour(!first), panel: this, changed: () => this.refreshAutoBtn() });

  protected override initCommon(): void {
    super.initCommon();
    this.bindTap(this.tunshiUpgradeBtn, () => this.devour());
    this.bindTap(this.tunshiUpgradeAutoBuyBtn, () => {}); // only to be heard
    this.bindTap(this.autoUpgradeBtn, () => this.auto.start());
    this.bindTap(this.cancelUpgradeBtn, () => this.auto.stop());
    this.bindPanel(this.tunshiDescImg, Panel_SysDescUI, { key: 'fabao_zhuling_desc' });
    for (const button of [this.tunshiUpgradeBtn, this.autoUpgradeBtn]) this.addDotImg(button);
  }
  private refreshAutoBtn(): void {
    show(!this.auto.running, this.autoUpgradeBtn);
    show(this.auto.running, this.cancelUpgradeBtn);
    // During a run neither button has a dot; otherwise both have one while the slot can devour.
    const lit = !this.auto.running && canDevour(this.selIndex);
    for (const button of [this.tunshiUpgradeBtn, this.autoUpgradeBtn]) this.switchDotImg(button, lit);
  }
  /** The run was for the other talisman. */
  protected override selectSlot(slot: number): void {
    // Has to come before the switch: devour reads `selIndex` at each step, so a run still going
    // would spend items on the new slot.
    this.auto.stop();
    super.selectSlot(slot);
  }
  protected fc(): number {
    return tunshiFc(this.selIndex);
  }
  protected isLit(slot: number): boolean {
    return canDevour(slot);
  }

  protected refreshGrp(): void {
    // An empty slot does not count as unfit: the group stays visible, and a tap there is answered
    // by the notice in devour.
    const canNot = !!this.wornId && !isLegend(this.selIndex);
    show(canNot, this.canNotTunshiLabel);
    show(!canNot, this.tunshiGrp);
    this.refreshTunshiAttrGrp();
    this.refreshTunshiUpGrp();
    this.refreshAutoBtn();
  }
  private refreshTunshiAttrGrp(): void {
    const mgr = TalismanMgr.ins();
    const cfg = TalismanCfg.ins();
    const { selIndex } = this;
    const lv = mgr.getEngulfLv(selIndex);
    const name = cfg.getFabaoName(mgr.getWornItemId(selIndex));
    const cur = this.curTunshiLabelList;
    const next = this.nextTunshiLabelList;
    const isTop = lv >= cfg.getTunshiMaxLv();
    // An empty name stays empty, so no bare `+0` is left standing.
    this.curNameLabel.text = name && `${name}+${lv}`;
    this.nextNameLabel.text = name && !isTop ? `${name}+${lv + 1}` : '';
    // The slot is passed for the present level so that its progress counts in: with 50 of 200 exp,
    // an attribute that goes from 100 to 140 shows 100 + floor(40 * 0.25) = 110. The next level is
    // asked for without a slot and shows its plain value.
    showDevoured(cur, mgr.getTunshiTotalAttrs(lv, selIndex), cfg.getTunshiAttrAdd(lv));
    if (!isTop) return showDevoured(next, mgr.getTunshiTotalAttrs(lv + 1), cfg.getTunshiAttrAdd(lv + 1));
    // Clears all the labels first, since they may still hold the next level of another slot; then
    // the first one tells that the top is reached.
    for (const label of next) label.text = '';
    next[0]!.text = SN.GS('aux_skill_maxlv');
  }
  private refreshTunshiUpGrp(): void {
    const mgr = TalismanMgr.ins();
    const cfg = TalismanCfg.ins();
    const { selIndex, tunshiExpBar: bar } = this;
    const lv = mgr.getEngulfLv(selIndex);
    const exp = mgr.getEngulfExp(selIndex);
    const need = cfg.getTunshiExp(lv);
    const isTop = lv >= cfg.getTunshiMaxLv();
    bar.maximum = 100;
    bar.labelFunction = () => (isTop ? SN.GS('aux_skill_maxlv') : `${exp}/${need}`);
    // The bar runs in percent: 30 of 120 exp gives 25. At the top, or where no exp is needed, it
    // is full, which also avoids a division by zero.
    bar.value = isTop || !need ? 100 : (100 * exp) / need;
    showHeld(this.tunshiCostLabel, BagMgr.ins().getItemCountByItemId(cfg.getTunshiItemId(lv)), cfg.getTunshiItemCost(lv) ?? 0);
    showEnd(isTop, [this.tunshiCostGrp, this.tunshiCostLabel, this.tunshiUpgradeAutoBuyBtn], [this.tunshiUpgradeBtn, this.autoUpgradeBtn]);
  }

  /** One step; false when nothing was sent. A run that has used up the items ends without offering more. */
  private devour(goesOn = false): boolean {
    // Asked before all else, so that a step held back here gives neither a notice nor a request.
    if (this.auto.makesWait) return false;
    const cfg = TalismanCfg.ins();
    const index = this.selIndex;
    const lv = TalismanMgr.ins().getEngulfLv(index);
    const need = cfg.getTunshiItemCost(lv);
    // The order decides which notice appears: an empty slot is told of even if its level is at the
    // top. A level without a cost is treated like the top one.
    const refusal = !this.wornId ? 'fabao_tunshi_not_equiped' : lv >= cfg.getTunshiMaxLv() || !need ? 'aux_maxlv_tip' : '';
    if (refusal) SN.AMTK(refusal);
    // The test of `need` also narrows it to a number for the call below; a missing or zero cost
    // has had its notice already.
    if (refusal || !need) return false;
    const autoCost = autoCostOf({ itemId: cfg.getTunshiItemId(lv), need, autoBuy: this.tunshiUpgradeAutoBuyBtn.selected, quiet: goesOn });
    // Compared with undefined on purpose: false is a valid answer that is sent along, and a plain
    // falsy test would block it.
    if (autoCost === undefined) return false;
    // Taken before sending, since both callbacks need it. On success the page is redrawn first and
    // the run is told after that, so the labels are up to date before it goes on.
    const replied = this.auto.awaitReply();
    this.requestMsg(
      NetMsg_Talisman_TunshiUpgrade,
      { index, autoCost },
      () => (this.refresh(), replied(true)),
      () => replied(false),
    );
    this.auto.tick = UIUtil.AUTO_UPGRADE_INTERVAL;
    // Means only that a request went out; whether it succeeded reaches the run through `replied`.
    return true;
  }
}

/**
 * Needs one label more than there are attributes: three attributes fill labels 0 to 2 and the
 * percentage goes into label 3. A line without a label would throw.
 */
function showDevoured(labels: readonly Label[], attrs: readonly AttrPair[], percent: number): void {
  const lines = attrs.map((attr) => attrLine(attr, { sep: '+' }));
  const base = SN.GS('fabao_base_attr') + UIUtil.fontTag(UIUtil.GREEN_COLOR1_STR, `+${percent}%`);
  [...lines, base].forEach((line, i) => (labels[i]!.htmlText = line));
}
