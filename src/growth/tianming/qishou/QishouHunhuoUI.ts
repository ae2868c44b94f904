/*
 * Shows the soul fires in a row and raises the one that the manager names as current. The panel
 * hands StepPanel its line, the id on that line, the cost controls and a send method, and fills in
 * the rest itself. A full refresh draws the total power and the row, then goes on to the upgrade
 * part, which can also be redrawn alone. No selection is kept here, since the fire is asked from
 * TianmingMgr each time.
 */
import { SN } from '../../../boot/SN';
import type { BgComp } from '../../../boot/ui/BgComp';
import { fillAttrs } from '../../../common/growth/attrLines';
import { isBelowTop } from '../../../common/growth/Line';
import { StepPanel } from '../../../common/growth/StepPanel';
import { show } from '../../../common/item/cellParts';
import * as UIUtil from '../../../common/UIUtil';
import * as Net from '../../../ids/netMessages';
import { Panel_QishouHunhuoDetailUI } from '../../../ids/panels';
import type { Button, Image, Label, Parts, ProgressBar } from '../../../platform/ui/controls';
import type { FcCell } from '../../../role/FcCell';
import { hunhuoLine } from '../tianming/lines';
import { Raise_Hunhuo } from '../tianming/steps';
import { TianmingCfg } from '../tianming/TianmingCfg';
import { TianmingMgr } from '../tianming/TianmingMgr';
import type { HunhuoCell } from './HunhuoCell';

/** Raises the soul fire (hunhuo) whose turn it is. */
export class QishouHunhuoUI extends StepPanel {
  readonly pskinName = 'qishouHunhuoUISkin';
  protected override readonly redrawsOn = [Net.NetMsg_TIANMING_onTmHunhuoNty];
  declare bgComp?: BgComp;
  declare fcComp: FcCell;
  declare detailBtn: Button;
  declare soulItemList: Parts<HunhuoCell>;
  declare curSoulItem: HunhuoCell;
  declare nextSoulItem: HunhuoCell;
  declare attrLabelList: Parts<Label>;
  declare nextAttrLabelList: Parts<Label>;
  declare expBar: ProgressBar;
  declare upgradeItemCostLabel: Label;
  declare upgradeItemImg: Image;
  protected readonly line = hunhuoLine;

  /**
   * Read afresh on each use, so once the manager's current fire changes, the next refresh and the
   * next step work on the new one.
   */
  protected get lineId(): number {
    return TianmingMgr.ins().getHunhuoId();
  }
  protected get costParts(): { label: Label; img: Image } {
    return { label: this.upgradeItemCostLabel, img: this.upgradeItemImg };
  }
  protected override initCommon(): void {
    super.initCommon();
    this.bindFrame(this.bgComp);
    this.bindPanel(this.detailBtn, Panel_QishouHunhuoDetailUI);
    const ids = TianmingCfg.ins().getHunhuoIds();
    // The skin may have more cells than there are fires. A spare cell is hidden and gets no burn
    // call, as it has no id to burn with.
    this.soulItemList.forEach((cell, i) => {
      show(i < ids.length, cell);
      if (i < ids.length) cell.burn(ids[i]);
    });
  }
  protected override regNetMsgHdlrs(): void {
    this.addNetMsgHdlr(Net.NetMsg_BAG_onItemChange, ({ itemId }) => {
      // The item count touches neither the row nor the total power, so the upgrade part alone is
      // redrawn.
      if (itemId === TianmingCfg.ins().getHunhuoUpgradeItemId()) this.refreshUpgrade();
    });
  }

  protected override refresh(): void {
    const ids = TianmingCfg.ins().getHunhuoIds();
    UIUtil.setFcComp(this.fcComp, TianmingMgr.ins().getHunhuoTotalFc());
    this.soulItemList.forEach((cell, i) => cell.showFire(ids[i] ?? 0));
    this.refreshUpgrade();
  }
  private refreshUpgrade(): void {
    const cfg = TianmingCfg.ins();
    const mgr = TianmingMgr.ins();
    const id = this.lineId;
    const lv = mgr.getHunhuoLv(id);
    // At the top there is no further level to look up, so nextLv stays at lv and the next list
    // stays empty. Below it, level 4 is set beside level 5; at the top both icons show the same
    // level.
    const isTop = !isBelowTop(hunhuoLine, id);
    const nextLv = isTop ? lv : lv + 1;
    const next = isTop ? [] : [...mgr.getHunhuoUpgradePerAttrs(id, nextLv, true), ...mgr.getHunhuoUpgradeAttrs(id, nextLv)];
    this.curSoulItem.showIcon(cfg.getHunhuoSkillIconUrl(id), `Lv.${lv}`);
    this.nextSoulItem.showIcon(cfg.getHunhuoSkillIconUrl(id), `Lv.${nextLv}`);
    fillAttrs(this.attrLabelList, [...mgr.getHunhuoUpgradePerAttrs(id, lv), ...mgr.getHunhuoUpgradeAttrs(id, lv)], { sep: '：' });
    fillAttrs(this.nextAttrLabelList, next, { sep: '：', none: SN.GS('aux_skill_maxlv') });
    this.expBar.maximum = cfg.getHunhuoUpgradeExp(id, lv);
    // The exp is asked without an id because it belongs to the current fire, the same one whose
    // level sets the maximum.
    this.expBar.value = mgr.getHunhuoExp();
    UIUtil.maxProgress(this.expBar, isTop);
    this.refreshCost();
  }

  /**
   * The request carries no fire id, just the type and whether the step is automatic.
   */
  protected send(isAuto: boolean, replied: (reply: { status?: unknown }) => void, refused: () => void): void {
    this.requestMsg(Net.NetMsg_TIANMING_TmQishouUpgrade, { type: Raise_Hunhuo, isAuto }, replied, refused);
  }
}
