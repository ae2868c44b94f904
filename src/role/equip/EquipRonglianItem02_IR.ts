/*
 * Draws one cell of the smelting selection and turns its check box into entries in the selection
 * that EquipMgr holds. The cell keeps no choice of its own: dataChanged() reads it back from the
 * manager, and choose() writes it there and announces the change by a local message. Tapping the
 * picture opens a tip, whose kind depends on the source of the piece.
 */
import { SN } from '../../boot/SN';
import { itemSource } from '../../common/item/itemSources';
import { pieceScore } from '../../common/item/pieceScore';
import { openPanel } from '../../common/openPanel';
import { getQualityBaseImg, getQualityImg } from '../../common/uiQuality';
import { LocalMsg_EQUIP_SELEQUIPCHANGE } from '../../ids/localMessages';
import { Panel_AuxEquipTipUI, Panel_EquipTipUI } from '../../ids/panels';
import { Ev_Change } from '../../platform/events';
import { type CheckBox, type Image, ItemRenderer, type Label } from '../../platform/ui/controls';
import type { Equipment } from './EquipmentBag';
import { EquipMgr } from './EquipMgr';
import { EquipTipUI } from './EquipTipUI';
import { EquipRonglianSelUI } from './EquipRonglianSelUI';
import { EquipSrc_Role } from './slots';

/** A piece that can be chosen for smelting. */
export class EquipRonglianItem02_IR extends ItemRenderer<Equipment> {
  declare baseImg: Image;
  declare iconImg: Image;
  declare bgImg: Image;
  /** The stage of a piece that belongs to a growth line. */
  declare stageLabel: Label;
  declare lvLabel: Label;
  declare scoreLabel: Label;
  declare selCheck: CheckBox;

  protected override onUIComplete(): void {
    for (const img of [this.bgImg, this.iconImg]) img.aett(() => this.openTip());
    this.selCheck.on(Ev_Change, () => this.choose());
  }
  override dataChanged(): void {
    const { id, itemId, quality, stage, lv, equipSrc } = this.data;
    // Role equipment shows neither stage nor level, so both labels are hidden together for it.
    const ofLine = equipSrc !== EquipSrc_Role;
    this.bgImg.source = getQualityImg(quality);
    this.baseImg.source = getQualityBaseImg(quality);
    this.iconImg.source = itemSource(equipSrc).icon(itemId);
    this.scoreLabel.text = String(Math.floor(pieceScore(this.data)));
    this.stageLabel.visible = this.lvLabel.visible = ofLine;
    this.stageLabel.text = stage + SN.GS('jie');
    this.lvLabel.text = `+${lv}`;
    // The tick comes from the manager, so a cell that is given another piece does not keep the
    // tick of the former one.
    this.selCheck.selected = EquipMgr.ins().isInRonglianSelIds(id);
  }

  private openTip(): void {
    const { itemId, quality, stage, lv, equipSrc } = this.data;
    if (equipSrc === EquipSrc_Role) openPanel(Panel_EquipTipUI, { equipment: EquipTipUI.genTipData(itemId, quality) });
    else openPanel(Panel_AuxEquipTipUI, { equipment: { itemId, quality, stage, lv, equipSrc } });
  }
  /** Chooses the piece, unless the furnace is full. */
  private choose(): void {
    const mgr = EquipMgr.ins();
    // The box has already changed when this runs. With 9 pieces chosen, ticking a tenth finds 9 >=
    // 9 and the tick is taken back; unticking is not limited.
    if (this.selCheck.selected && mgr.getSelCount() >= EquipRonglianSelUI.RONGLIAN_CNT) {
      this.selCheck.selected = false;
      return;
    }
    if (this.selCheck.selected) mgr.addRonglianSelId(this.data.id);
    else mgr.delRonglianSelId(this.data.id);
    // Sent after the manager has changed, because the selection panel then reads its count from
    // there.
    SN.DLM(LocalMsg_EQUIP_SELEQUIPCHANGE);
  }
}
