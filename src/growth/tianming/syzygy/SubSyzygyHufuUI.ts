/*
 * Shows the hufu of the selected active beast, with its level, its slots and the price of the next
 * level. Raising the level follows the base panel's step through `send`, while a new roll of the
 * slots starts at `askForReset` and may pass through a confirmation panel first. `refresh` draws
 * all of it from `SyzygyMgr`, and the slots depend on both the level and the rolled details. The
 * answer to "do not ask again" is static, so it is shared by all instances of the panel.
 */
import { SN } from '../../../boot/SN';
import { fillMarkup } from '../../../common/fillMarkup';
import { fillAttrs } from '../../../common/growth/attrLines';
import { fcOfEach } from '../../../common/growth/fcSums';
import { isBelowTop } from '../../../common/growth/Line';
import { BagMgr } from '../../../common/item/BagMgr';
import { show } from '../../../common/item/cellParts';
import { openPanel } from '../../../common/openPanel';
import { following } from '../../../common/tip/confirm';
import { GREEN_COLOR1_STR } from '../../../common/uiColors';
import { setFcComp } from '../../../common/uiFormat';
import * as Net from '../../../ids/netMessages';
import { Panel_SyzygyConfirmUI, Panel_SyzygyHufuPreviewUI } from '../../../ids/panels';
import { keepStaticsOfRole } from '../../../platform/single';
import type { Button, Label, Parts } from '../../../platform/ui/controls';
import { SyzygyHufuItem_IR } from './beastItems';
import { Dot_Hufu } from './dotKinds';
import type { HufuCell } from './HufuCell';
import { canRaiseHufu, hufuLine } from './lines';
import { SyzygyCfg } from './SyzygyCfg';
import { SyzygyConfirmUI } from './SyzygyConfirmUI';
import { hufuAttr, SyzygyMgr } from './SyzygyMgr';
import { SyzygyStepPanel } from './SyzygyStepPanel';

/** The amulets (hufu) of the active beasts: levels open slots, whose attributes can be rolled anew. */
export class SubSyzygyHufuUI extends SyzygyStepPanel {
  /** The player has seen enough of the question before a roll. */
  static NO_TIP_AGAIN = false;
  readonly pskinName = 'subSyzygyHufuUISkin';
  declare hufuCompList: Parts<HufuCell, 5, 0>;
  declare lvLabel: Label;
  declare attrLabelList: Parts<Label, 6>;
  declare resetBtn: Button;
  /** Shows the best amulet that there is. */
  declare srcLabel: Label;
  protected readonly row = SyzygyHufuItem_IR;
  protected readonly dotKind = Dot_Hufu;
  protected readonly line = hufuLine;
  protected readonly mayRaise = canRaiseHufu;

  protected get upgradeItemId(): number {
    return SyzygyCfg.ins().getHufuUpgradeItemId();
  }
  protected beasts(): readonly number[] {
    return SyzygyMgr.ins().getActiveBeastIds();
  }
  protected override initCommon(): void {
    super.initCommon();
    this.bindLink(this.srcLabel, () => openPanel(Panel_SyzygyHufuPreviewUI, { hetiId: this.mIdSel }), false);
    this.bindTap(this.resetBtn, () => this.askForReset());
  }

  protected override refresh(): void {
    const { mIdSel: id } = this;
    const cfg = SyzygyCfg.ins();
    const mgr = SyzygyMgr.ins();
    const lv = mgr.getHufuLvById(id);
    // Level 0 is never treated as the top, whatever the line reports for it, so the price stays
    // visible for a hufu that has not been raised yet.
    const isTop = lv > 0 && !isBelowTop(hufuLine, id);
    this.lvLabel.text = String(lv);
    this.refreshSlots(lv);
    fillAttrs(this.attrLabelList, cfg.getHufuAttrsByLv(lv), { sep: '+', colour: GREEN_COLOR1_STR });
    show(!isTop, this.costGrp);
    show(isTop, this.maxLvTipLabel);
    if (!isTop) this.refreshCost();
    // Slots for which `hufuAttr` yields nothing are dropped here, so they add nothing to the sum
    // below.
    const slots = mgr.getHufuDetailById(id).flatMap((slot) => hufuAttr(slot) ?? []);
    // The figure has two parts that must both be counted: that of the hufu itself and that of the
    // attributes rolled in its slots.
    setFcComp(this.fcComp, mgr.getHufuFcById(id) + fcOfEach(slots));
  }
  /**
   * Gives each cell one of three looks. With two slots open and only site 1 rolled, the first cell
   * shows its attribute, the second is empty and the other three are locked with the level that
   * opens them.
   */
  private refreshSlots(lv: number): void {
    const cfg = SyzygyCfg.ins();
    const open = cfg.getHufuSlotOpenCountByLv(lv);
    const slots = SyzygyMgr.ins().getHufuDetailById(this.mIdSel);
    this.hufuCompList.forEach((cell, i) => {
      // Sites count from 1 and cells from 0, hence `i + 1`. The slot is looked up by its site, so
      // the order of the list does not matter, and an attribute id or value of 0 counts as not
      // rolled.
      const slot = slots.find(({ HufuSite, HufuAttrId, HufuAttrValue }) => HufuSite === i + 1 && HufuAttrId && HufuAttrValue);
      if (slot) cell.showSlot(slot);
      else if (i < open) cell.showEmpty();
      else cell.showLocked(cfg.getHufuSlotOpenLv(i + 1));
    });
  }

  protected send(costType: number, done: () => void, refused: () => void): void {
    this.requestMsg(Net.NetMsg_SYZYGY_HufuUpdate, { hetiId: this.mIdSel, costType }, done, refused);
  }
  private askForReset(): void {
    // The id is fixed at the tap, so the roll still concerns this beast if another one is selected
    // while the question is open.
    const hufuId = this.mIdSel;
    const reset = (): void => {
      if (this.shown) this.requestOnce(Net.NetMsg_SYZYGY_HufuReset, { hufuId }); // the question outlives the panel
    };
    if (!hufuId) return;
    // Skips the question and sends the request at once, after the check for a missing selection
    // above.
    if (SubSyzygyHufuUI.NO_TIP_AGAIN) return reset();
    const itemId = SyzygyCfg.ins().geHufuXilianItemId();
    // A function rather than a string, so the held count is read each time the data for the
    // question is built.
    const msg = (): string => fillMarkup(SN.GS('syzygy_hufu_reset_tip'), [BagMgr.ins().getItemCountByItemId(itemId)]);
    // The order in the object matters: `toConfirmData` sets `itemId` and `noTipFunc` to null by
    // default, and the entries after the spread replace them. If `following` gives no data, no
    // panel is opened.
    const data = following(this, () => ({ ...SyzygyConfirmUI.toConfirmData(msg(), this, reset), itemId, noTipFunc: this.noTipAgian }));
    if (data) openPanel(Panel_SyzygyConfirmUI, data);
  }
  /**
   * Writes to the class and not to `this`, so it can be handed over as a bare function. An
   * unticked box stores false, which brings the question back.
   */
  private noTipAgian(ticked: boolean): void {
    SubSyzygyHufuUI.NO_TIP_AGAIN = ticked;
  }
}
keepStaticsOfRole(SubSyzygyHufuUI);
