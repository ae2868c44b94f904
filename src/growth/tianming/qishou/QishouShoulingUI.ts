/*
 * Shows the spirits as a row joined by lines and raises the selected one. The panel hands
 * StepPanel its line, the selected id, the cost controls and a send method that names the spirit.
 * Taps change the selection through select, which turns away sleeping spirits and stops automatic
 * raising first. A full refresh draws the row and the details of the selected spirit, while a
 * change of dots redraws the row alone.
 */
import type { BgComp } from '../../../boot/ui/BgComp';
import { SN } from '../../../boot/SN';
import { fillAttrs } from '../../../common/growth/attrLines';
import { fcOfEach } from '../../../common/growth/fcSums';
import { isBelowTop } from '../../../common/growth/Line';
import { StepPanel } from '../../../common/growth/StepPanel';
import { show } from '../../../common/item/cellParts';
import * as UIUtil from '../../../common/UIUtil';
import * as Net from '../../../ids/netMessages';
import type { Image, Label, Parts } from '../../../platform/ui/controls';
import type { FcCell } from '../../../role/FcCell';
import { shoulingLine } from '../tianming/lines';
import { Raise_Shouling } from '../tianming/steps';
import { TianmingCfg } from '../tianming/TianmingCfg';
import { TianmingMgr } from '../tianming/TianmingMgr';
import type { ShoulingCell } from './ShoulingCell';

/** Raises the spirits (shouling) of the beasts, each of which wakes with its beast's level. */
export class QishouShoulingUI extends StepPanel {
  readonly pskinName = 'qishouShoulingUISkin';
  protected override readonly redrawsOn = [Net.NetMsg_TIANMING_onTmQishouNty];
  declare bgComp?: BgComp;
  declare shoulingCompList: Parts<ShoulingCell>;
  /** The lines from the root to each spirit. */
  declare rootImgList: Parts<Image>;
  /** The lines from each spirit to the next one. */
  declare linkImgList: Parts<Image>;
  declare nameLabel: Label;
  declare lvLabel: Label;
  declare fcComp: FcCell;
  declare attrLabelList: Parts<Label>;
  declare nextAttrLabelList: Parts<Label>;
  declare upgradeItemCostLabel: Label;
  declare upgradeItemImg: Image;
  protected readonly line = shoulingLine;
  /**
   * firstAwake is a const declared below the class. This works because the field is set when a
   * panel is created, by which time the module has been fully loaded.
   */
  selIndex = firstAwake();

  protected get lineId(): number {
    return this.selIndex;
  }
  protected get costParts(): { label: Label; img: Image } {
    return { label: this.upgradeItemCostLabel, img: this.upgradeItemImg };
  }
  protected override initCommon(): void {
    super.initCommon();
    this.bindFrame(this.bgComp);
    // Cell positions count from 0 and spirit ids from 1, so the ids must run on without gaps.
    this.shoulingCompList.forEach((cell, i) => this.bindTap(cell.iconImg, () => this.select(i + 1)));
  }
  protected override regNetMsgHdlrs(): void {
    this.addNetMsgHdlr(Net.NetMsg_BAG_onItemChange, ({ itemId }) => {
      if (itemId === TianmingCfg.ins().getShoulingUpgradeItemId()) this.refresh();
    });
  }
  protected override onDotsChanged(): void {
    this.refreshRow();
  }
  private select(id: number): void {
    // The check for waking comes first, so a tap on a sleeping spirit shows its hint even if that
    // spirit is the selected one.
    if (!this.mayRaise(id) || id === this.selIndex) return;
    // Automatic raising must end before the selection moves, since send reads selIndex at each
    // call and would spend the next step on the new spirit.
    this.steps.auto.stop();
    this.selIndex = id;
    this.refresh();
  }
  /** A spirit that sleeps tells how it is woken. */
  protected override mayRaise(id = this.selIndex): boolean {
    // This check also shows a message when the answer is no. Drawing code asks isShoulingActive
    // directly, or each redraw would bring up hints.
    const awake = TianmingMgr.ins().isShoulingActive(id);
    if (!awake) SN.AMT(TianmingCfg.ins().getShoulingDesc(id));
    return awake;
  }

  protected override refresh(): void {
    this.refreshRow();
    const mgr = TianmingMgr.ins();
    const { selIndex: id } = this;
    const attrs = mgr.getShoulingAttrs(id);
    const form = { sep: '+', colour: UIUtil.GREEN_COLOR1_STR };
    // At the top the list is left empty, and the text given as none takes the place of the next
    // values.
    const next = isBelowTop(shoulingLine, id) ? mgr.getShoulingAttrs(id, true) : [];
    this.nameLabel.text = TianmingCfg.ins().getQishouName(id);
    this.lvLabel.text = String(mgr.getShoulingLv(id));
    fillAttrs(this.attrLabelList, attrs, form);
    fillAttrs(this.nextAttrLabelList, next, { ...form, none: SN.GS('aux_skill_maxlv') });
    UIUtil.setFcComp(this.fcComp, fcOfEach(attrs));
    this.refreshCost();
  }
  private refreshRow(): void {
    const awake = (id: number): boolean => TianmingMgr.ins().isShoulingActive(id);
    const ids = TianmingCfg.ins().getQishouIds();
    this.shoulingCompList.forEach((cell, i) => {
      show(i < ids.length, cell);
      cell.showShouling(i + 1, i + 1 === this.selIndex);
    });
    this.rootImgList.forEach((line, i) => show(awake(i + 1), line));
    const links = this.linkImgList;
    // A link lights up with the spirit it leads to, and the last link in the list follows the
    // spirit at its own position. With five links, positions 0 to 3 ask for spirits 2 to 5, and
    // position 4 asks for spirit 5 again.
    links.forEach((line, i) => show(awake(i + 1 < links.length ? i + 2 : i + 1), line));
  }

  protected send(isAuto: boolean, replied: (reply: { status?: unknown }) => void, refused: () => void): void {
    this.requestMsg(Net.NetMsg_TIANMING_TmQishouUpgrade, { type: Raise_Shouling, id: this.selIndex, isAuto }, replied, refused);
  }
}

/**
 * With no spirit awake the panel still needs a selection, so it opens on spirit 1, and mayRaise
 * then refuses the step.
 */
const firstAwake = (): number =>
  TianmingCfg.ins()
    .getQishouIds()
    .find((id) => TianmingMgr.ins().isShoulingActive(id)) ?? 1;
