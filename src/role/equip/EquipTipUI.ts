/*
 * Shows the name, type, level, profession, score and two attributes of a piece of equipment, and
 * closes on a tap. The opener passes just an item id and a quality; refresh() looks up the rest in
 * EquipCfg and EquipMgr, so the tip does not depend on a particular piece in the bag.
 */
import { PanelUILayer } from '../../app/PanelUILayer';
import { SN } from '../../boot/SN';
import type { ItemCell } from '../../common/item/ItemCell';
import * as UIUtil from '../../common/UIUtil';
import type { Label } from '../../platform/ui/controls';
import { EquipCfg } from './EquipCfg';
import { EquipMgr } from './EquipMgr';

interface TipData {
  itemId: number;
  quality: number;
}

/** What a piece of role equipment is and gives. */
export class EquipTipUI extends PanelUILayer<{ equipment: TipData }> {
  readonly pskinName = 'equipTipUISkin';
  declare itemComp: ItemCell;
  declare nameLabel: Label;
  declare typeLabel: Label;
  declare lvLabel: Label;
  declare professionLabel: Label;
  declare scoreLabel: Label;
  declare fcLabel: Label;
  declare attrType1Label: Label;
  declare attrType2Label: Label;
  declare attrVal1Label: Label;
  declare attrVal2Label: Label;

  /**
   * Carries just the two values that the tip reads, so a caller needs no whole Equipment.
   */
  static genTipData(itemId: number, quality: number): TipData {
    return { itemId, quality };
  }

  protected override initCommon(): void {
    this.closesOnTap(this);
  }
  protected override refresh(): void {
    const { itemId, quality } = this.data.equipment;
    const cfg = EquipCfg.ins();
    const lv = cfg.getEquipmentLv(itemId);
    this.nameLabel.text = cfg.getEquipmentName(itemId);
    this.nameLabel.textColor = cfg.getQualityColorLCBG(quality);
    this.typeLabel.text = SN.GS(`equip_type_${cfg.getEquipmentType(itemId)}`);
    // A level of 0 is shown as the not_level text instead of a number.
    this.lvLabel.text = lv > 0 ? String(lv) : SN.GS('not_level');
    this.professionLabel.text = SN.GS(`equip_prof_type_${cfg.getEquipmentProfession(itemId)}`);
    UIUtil.initEquipItem(this.itemComp, itemId, quality);
    this.scoreLabel.text = String(EquipMgr.ins().getEquipmentScore(itemId, quality));
    this.fcLabel.text = String(EquipMgr.ins().getEquipmentFc(itemId, quality));
    this.attrType1Label.text = `${UIUtil.attrName(cfg.getEquipmentAttrType1(itemId))}:`;
    this.attrType2Label.text = `${UIUtil.attrName(cfg.getEquipmentAttrType2(itemId))}:`;
    // The kinds of attribute depend on the item alone, their values on the quality as well.
    this.attrVal1Label.text = String(cfg.getEquipmentAttrVal1(itemId, quality));
    this.attrVal2Label.text = String(cfg.getEquipmentAttrVal2(itemId, quality));
  }
}
