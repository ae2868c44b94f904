/*
 * Draws one piece of equipment with a check box and keeps the box in step with the selection in
 * `AuxEquipUpMgr`. The manager holds the chosen ids, not the row: `dataChanged` reads them to set
 * the tick, and `choose` writes them when the player changes it.
 */
import { SN } from '../../boot/SN';
import { followLabel } from '../../common/uiLayout';
import { getQualityBaseImg, getQualityImg } from '../../common/uiQuality';
import { Ev_Change } from '../../platform/events';
import { type CheckBox, type Image, ItemRenderer, type Label } from '../../platform/ui/controls';
import type { Equipment } from '../../role/equip/EquipmentBag';
import { AuxEquipUpCfg } from './AuxEquipUpCfg';
import { AuxEquipUpMgr } from './AuxEquipUpMgr';
import { AuxEquipUpUtil } from './AuxEquipUpUtil';
import { AuxMgr } from './AuxMgr';

/** A piece that another can be raised with. */
export class ChooseAuxEquipItem_IR extends ItemRenderer<Equipment> {
  declare baseImg: Image;
  declare iconImg: Image;
  declare bgImg: Image;
  declare colorImg: Image;
  declare nameLabel: Label;
  declare lvLabel: Label;
  declare selCheck: CheckBox;

  protected override onUIComplete(): void {
    this.selCheck.on(Ev_Change, () => this.choose());
  }
  override dataChanged(): void {
    const { id, itemId, quality, stage, lv, equipSrc } = this.data;
    const cfg = AuxMgr.ins().getCfg(equipSrc);
    this.baseImg.source = getQualityBaseImg(quality);
    this.bgImg.source = getQualityImg(quality);
    this.iconImg.source = cfg.getEquipmentIconUrl(itemId);
    this.colorImg.visible = AuxEquipUpUtil.isColor(this.data);
    const raised = AuxEquipUpCfg.ins().getDesc(AuxEquipUpUtil.getUpLv(this.data));
    this.nameLabel.text = `${raised}·${stage}${SN.GS('jie')}${cfg.getEquipmentName(itemId)}`;
    this.nameLabel.textColor = cfg.getQualityColorLCBG(quality);
    // Level 0 shows nothing; level 3 shows "+3".
    this.lvLabel.text = lv ? `+${lv}` : '';
    followLabel(this.nameLabel, this.lvLabel, 2);
    // Read from the manager by id, so a row that is handed another piece shows that piece's tick
    // and not the one it had before.
    this.selCheck.selected = AuxEquipUpMgr.ins().isInSelIds(id);
  }
  private choose(): void {
    const mgr = AuxEquipUpMgr.ins();
    const { id } = this.data;
    // The box has already changed when this runs, so `selected` is the new state: unticked means
    // the id must go.
    if (!this.selCheck.selected) mgr.delSelId(id);
    else if (mgr.getSelCount() < AuxEquipUpMgr.NEEDED) mgr.addSelId(id);
    else this.selCheck.selected = false;
  }
}
