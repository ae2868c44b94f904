/*
 * Runs the lighting of a ring, where filling the lights and breaking through are two kinds of the
 * same step. The question isBreakDue decides between them everywhere: which group is visible,
 * which labels take the price, which button gets the dot and which type is sent. Stepping and
 * payment come from StepPanel through this.steps, while this class supplies the line, the cost
 * labels and the request. The panel redraws on ring news, on changes of the two items it spends,
 * and after each successful reply.
 */
import type { BgComp } from '../../../boot/ui/BgComp';
import { isBelowTop } from '../../../common/growth/Line';
import { StepPanel } from '../../../common/growth/StepPanel';
import { show } from '../../../common/item/cellParts';
import * as Net from '../../../ids/netMessages';
import type { Button, Group, Image, Label, Parts } from '../../../platform/ui/controls';
import { MagicCfg } from '../magic/MagicCfg';
import { MagicMgr } from '../magic/MagicMgr';
import { canLight, isBreakDue, lightLine } from './lines';
import { attrTexts, ringName, standRing } from './showRing';
import { RingUp_Break, RingUp_Light } from './upgradeTypes';
import { LIGHT_NUM } from './values';

/** Lights the six lights of a ring one by one, and breaks through to the next six. */
export class MagicRingLightUpUI extends StepPanel<{ typeId: number }> {
  readonly pskinName = 'magicRingLightUpUISkin';
  declare bgComp?: BgComp;
  declare mcGrp: Group;
  declare nameLabel: Label;
  declare lvLabel: Label;
  declare lightImgList: Parts<Image, 6>;
  declare curAttrsLabel: Label;
  declare nextAttrsLabel: Label;
  declare maxLvLabel: Label;
  declare upgradeGrp: Group;
  declare upgradeItemImg: Image;
  declare upgradeItemCostLabel: Label;
  declare breakGrp: Group;
  declare breakItemImg: Image;
  declare breakItemCostLabel: Label;
  declare breakBtn: Button;
  /** Stands in place of both groups at the top. */
  declare maxLvLabel2: Label;
  protected override readonly buying = { buy: 'gold' } as const;
  protected readonly line = lightLine;
  /** The last light or the break is on its way; the same once more would be refused. */
  private awaited = false;

  protected get lineId(): number {
    return this.data.typeId;
  }
  /**
   * Chosen anew at each read, so the price moves to the other group as soon as a break falls due.
   */
  protected get costParts(): { label: Label; img: Image } {
    return isBreakDue(this.lineId)
      ? { label: this.breakItemCostLabel, img: this.breakItemImg }
      : { label: this.upgradeItemCostLabel, img: this.upgradeItemImg };
  }

  protected override initCommon(): void {
    super.initCommon();
    this.bindFrame(this.bgComp);
    // The break button takes the same step as lighting does; send finds out which of the two it
    // is.
    this.bindTap(this.breakBtn, () => this.steps.up());
    this.addDotImg(this.breakBtn);
    standRing(this.mcGrp, this.lineId);
  }
  protected override regNetMsgHdlrs(): void {
    const items = [MagicCfg.ins().getMagicRingLightUpItemId(), MagicCfg.ins().getMagicRingLightBreakItemId()];
    // Other items in the bag do not affect this panel, so their changes cause no redraw.
    this.addNetMsgHdlr(Net.NetMsg_BAG_onItemChange, ({ itemId }) => items.includes(itemId) && this.refresh());
    this.addNetMsgHdlr(Net.NetMsg_MAGIC_onMagicRingInfoNty, () => this.refresh());
  }

  protected override refresh(): void {
    const mgr = MagicMgr.ins();
    const { lineId: id } = this;
    const below = isBelowTop(lightLine, id);
    // At the top every light is shown lit, whatever progress MagicMgr holds. Below it, a progress
    // of 4 shows the images 0 to 3.
    const lit = below ? mgr.getMagicRingLightUpExp(id) : LIGHT_NUM;
    this.lvLabel.text = String(mgr.getMagicRingLightUpLv(id));
    this.nameLabel.htmlText = ringName(id);
    this.lightImgList.forEach((img, i) => show(i < lit, img));
    show(below && !isBreakDue(id), this.upgradeGrp);
    show(below && isBreakDue(id), this.breakGrp);
    show(!below, this.maxLvLabel2);
    show(below, this.autoBuyCheck);
    this.refreshAttrs(below);
    this.refreshCost();
  }
  private refreshAttrs(below: boolean): void {
    const mgr = MagicMgr.ins();
    const { lineId: id } = this;
    const lv = mgr.getMagicRingLightUpLv(id);
    this.curAttrsLabel.htmlText = attrTexts(mgr.getMagicRingLightUpAttrs(id, lv));
    show(!below, this.maxLvLabel);
    show(below, this.nextAttrsLabel);
    // The level after the present one is asked for below the top only, as no further one is
    // configured to be shown there.
    if (below) this.nextAttrsLabel.htmlText = attrTexts(mgr.getMagicRingLightUpAttrs(id, lv + 1));
  }
  protected override refreshUpBtns(): void {
    super.refreshUpBtns();
    // While steps run, all dots stay off. Otherwise the dot goes either to the two lighting
    // buttons or to the break button, never to both kinds.
    const lit = !this.steps.running && canLight(this.lineId);
    const breaks = isBreakDue(this.lineId);
    for (const button of [this.upgradeBtn, this.autoUpgradeBtn]) this.switchDotImg(button, lit && !breaks);
    this.switchDotImg(this.breakBtn, lit && breaks);
  }

  protected override mayRaise(): boolean {
    return !this.awaited;
  }
  protected send(_buysMissing: boolean, replied: (reply: { status?: unknown }) => void, refused: () => void): void {
    const upgradeType = isBreakDue(this.lineId) ? RingUp_Break : RingUp_Light;
    const params = { typeId: this.lineId, costType: this.steps.payment.kind, upgradeType };
    // Set when the step about to go out fills the last light or is the break. With six lights, a
    // progress of 5 or 6 sets it, while 4 leaves it false and mayRaise keeps allowing steps.
    this.awaited = MagicMgr.ins().getMagicRingLightUpExp(this.lineId) >= LIGHT_NUM - 1;
    const done = (reply: { status?: unknown }): void => {
      // Cleared before the refresh and before replied, so that whatever these start finds mayRaise
      // true again.
      this.awaited = false;
      this.refresh();
      replied(reply);
    };
    // A refusal has to clear the flag too, or mayRaise would go on blocking steps while the panel
    // is open.
    const failed = (): void => {
      this.awaited = false;
      refused();
    };
    this.requestMsg(Net.NetMsg_MAGIC_RingUp, params, done, failed);
  }
}
