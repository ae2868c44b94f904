/*
 * Raises the level of the part selected in the strip, by single steps or by a run that goes on by
 * itself. StepRun drives the steps: bill tells it what a step costs, send makes the request and
 * reports through replied whether to go on, and changed lets the buttons follow its state. Level
 * and progress are read from MagicDeviceMgr at each redraw. The panel itself stops the run when
 * another part is selected or the part is at its top.
 */
import { DotUtil } from '../../../app/dot/DotUtil';
import { SN } from '../../../boot/SN';
import { fillAttrs } from '../../../common/growth/attrLines';
import { fcOfEach } from '../../../common/growth/fcSums';
import { isBelowTop, isCovered } from '../../../common/growth/Line';
import type { Bill } from '../../../common/growth/payment';
import { showEnd } from '../../../common/growth/showEnd';
import { showHeld } from '../../../common/growth/showHeld';
import { StepRun } from '../../../common/growth/StepRun';
import { BagCfg } from '../../../common/item/BagCfg';
import { BagMgr } from '../../../common/item/BagMgr';
import { show } from '../../../common/item/cellParts';
import { sortBy } from '../../../common/lists/sortBy';
import * as UIUtil from '../../../common/UIUtil';
import * as Net from '../../../ids/netMessages';
import type { Button, CheckBox, Group, Image, Label, Parts, ProgressBar } from '../../../platform/ui/controls';
import type { FcCell } from '../../../role/FcCell';
import { DeviceStripTab } from './DeviceStripTab';
import { Dot_DeviceSlot } from './dotKinds';
import { slotLine } from './lines';
import { MagicDeviceCfg } from './MagicDeviceCfg';
import { MagicDeviceMgr } from './MagicDeviceMgr';
import { MagicDevicePartTypeList } from './MagicDevicePartTypeList';
import { MagicDeviceSlotItem_IR } from './MagicDeviceSlotItem_IR';

const SHORT_COLOUR = 0xf90202;
/** Steps inside a level give fractions. */
const valueText = (_: number, value: number): string => String(Number(value.toFixed(2)));

/** Raises the levels of the parts, once or by itself. */
export class SubMagicDeviceSlotUI extends DeviceStripTab {
  readonly pskinName = 'subMagicDeviceSlotUISkin';
  declare equipNameLabel: Label;
  declare lvLabel: Label;
  declare expBar: ProgressBar;
  declare fcComp: FcCell;
  declare attrLabelList: Parts<Label, 3>;
  declare costGrp: Group;
  declare costImg?: Image;
  declare costLabel: Label;
  declare maxLvTipLabel: Label;
  declare autoBuyBox: CheckBox;
  declare upBtn: Button;
  declare autoUpBtn: Button;
  declare cancelUpgradeBtn: Button;
  protected readonly row = { ir: MagicDeviceSlotItem_IR, lit: (part: number): boolean => DotUtil.isMagicDeviceDotActive(part, Dot_DeviceSlot) };
  private readonly steps = new StepRun({
    panel: this,
    useGold: true,
    bill: () => this.bill(),
    send: (_kind, replied) => this.send(replied),
    changed: () => this.refreshUpBtns(),
  });

  protected ids(): readonly number[] {
    return MagicDevicePartTypeList;
  }
  protected override initCommon(): void {
    super.initCommon();
    this.steps.bind({ up: this.upBtn, auto: this.autoUpBtn, cancel: this.cancelUpgradeBtn, autoBuy: this.autoBuyBox });
    for (const button of [this.upBtn, this.autoUpBtn]) this.addDotImg(button);
  }
  protected override regNetMsgHdlrs(): void {
    for (const id of [Net.NetMsg_MAGICDEVICE_onMagicEquipInfoNty, Net.NetMsg_MD_PutOnMagicEquip]) this.addNetMsgHdlr(id, () => this.refreshAll());
    // The amount held matters only to the price and the dots, so a change in the bag needs no full
    // redraw.
    this.addNetMsgHdlr(Net.NetMsg_BAG_onItemChange, () => this.refreshCost());
  }
  /** A run raises the part for which it was begun. */
  protected override select(part: number): void {
    // Has to come before the base call moves the selection. Each step reads the selected part
    // afresh, so a run left going would spend items on the newly selected one.
    if (part !== this.strip.selected) this.steps.auto.stop();
    super.select(part);
  }

  private get part(): number {
    return this.strip.selected;
  }
  protected override refresh(): void {
    const cfg = MagicDeviceCfg.ins();
    const mgr = MagicDeviceMgr.ins();
    const { part } = this;
    const { lv, exp } = mgr.getSlot(part);
    const attrs = mgr.getPartAttrs(part);
    const isTop = !isBelowTop(slotLine, part);
    // Stopped before refreshCost at the end, so that the buttons are painted from the state after
    // the run.
    if (isTop) this.steps.auto.stop();
    this.equipNameLabel.text = cfg.getPartNameByPartId(part);
    this.lvLabel.text = String(lv);
    // The progress counts inside the present level, so the maximum changes with lv. maxProgress
    // comes after both values and is told whether the part is at its top.
    this.expBar.maximum = cfg.getNeedExpByLv(lv);
    this.expBar.value = exp;
    UIUtil.maxProgress(this.expBar, isTop);
    UIUtil.setFcComp(this.fcComp, fcOfEach(attrs));
    // Sorted by type, so the rows don't depend on the order in which the manager gives the
    // attributes. valueText rounds to two places and drops closing zeros: 3.14159 becomes 3.14,
    // 12.5 stays 12.5 and 7.00 becomes 7.
    fillAttrs(
      this.attrLabelList,
      sortBy(attrs, ([type]) => type),
      { sep: '+', valueText },
    );
    showEnd(isTop, [this.costGrp], [this.upBtn, this.autoUpBtn]);
    show(isTop, this.maxLvTipLabel);
    this.refreshCost();
  }
  private refreshCost(): void {
    // Only the first entry of the price is used. There has to be one even for a part at its top,
    // as this runs for it too and taking apart an empty list throws.
    const [[itemId, need]] = slotLine.price(this.part);
    if (this.costImg) this.costImg.source = BagCfg.ins().getMoneyIconUrl(itemId);
    showHeld(this.costLabel, BagMgr.ins().getItemCountByItemId(itemId), need, SHORT_COLOUR);
    this.refreshUpBtns();
  }
  /**
   * The run calls this as well whenever its state changes. The buttons to start and to cancel it
   * take turns, and the dots need three things at once: no run going, a part below its top and a
   * price that is covered.
   */
  private refreshUpBtns(): void {
    const { running } = this.steps;
    const lit = !running && isBelowTop(slotLine, this.part) && isCovered(slotLine.price(this.part));
    show(!running, this.autoUpBtn);
    show(running, this.cancelUpgradeBtn);
    for (const button of [this.upBtn, this.autoUpBtn]) this.switchDotImg(button, lit);
  }

  /**
   * Without a bill there is no step to pay for. A part at its top is told to the player, while a
   * price of 0 ends without a message.
   */
  private bill(): Bill | undefined {
    const [[itemId, need]] = slotLine.price(this.part);
    const isTop = !isBelowTop(slotLine, this.part);
    if (isTop) SN.AMTK('n_tiptxt_lv_max');
    return need && !isTop ? { itemId, need, backToBound: 'boundShopItem' } : undefined;
  }
  /**
   * A good answer plays the effect of the bar, lets the run go on and redraws. The redraw comes
   * after replied, so a part that has just reached its top can still stop the run. A failure
   * passes on false and leaves the display alone.
   */
  private send(replied: (goOn: boolean) => void): void {
    const answered = (): void => {
      UIUtil.playupgradeExpEff(this.expBar);
      replied(true);
      this.refresh();
    };
    // Both values are read at each step, so a tick changed during a run counts from the next
    // request on.
    const params = { index: this.part, autoCost: this.autoBuyBox.selected };
    this.requestMsg(Net.NetMsg_MAGICDEVICE_ReqUpgradeMagicEquip, params, answered, () => replied(false));
  }
}
