/*
 * Shows one piece of awakened gold equipment as a tip, reading everything from the configuration
 * by the item id in the panel's data.
 */
import { PanelUILayer } from '../../app/PanelUILayer';
import { SN } from '../../boot/SN';
import { fillAttrs } from '../../common/growth/attrLines';
import { draw } from '../../common/item/cellParts';
import type { ItemCell } from '../../common/item/ItemCell';
import * as UIUtil from '../../common/UIUtil';
import type { Label } from '../../platform/ui/controls';
import { AwakeGoldEquipCfg } from './AwakeGoldEquipCfg';

/** What a piece of awakened gold equipment is and gives. */
export class AwakeGoldEquipTipUI extends PanelUILayer<{ itemId: number }> {
  /**
   * The explicit string type lets a subclass name another skin; inferred, the type would be this
   * one literal and the override would not compile.
   */
  readonly pskinName: string = 'awakeGoldEquipTipUISkin';
  declare itemComp: ItemCell;
  declare nameLabel: Label;
  declare typeLabel: Label;
  declare lvLabel: Label;
  declare professionLabel: Label;
  declare attr1Label: Label;
  declare attr2Label: Label;
  declare attr3Label: Label;
  declare scoreLabel: Label;
  declare fcLabel: Label;

  protected override initCommon(): void {
    // A tap anywhere on the tip closes it, so a button in a subclass must stop its tap from
    // spreading if the tip is to stay.
    this.closesOnTap(this);
  }
  protected override refresh(): void {
    const { itemId } = this.data;
    const cfg = AwakeGoldEquipCfg.ins();
    this.nameLabel.text = cfg.getEquipmentName(itemId);
    this.nameLabel.textColor = UIUtil.getAwakeQualityColorDCBG();
    // The number of the slot completes the text key, so slot 3 reads equip_type_3; an item without
    // a type gives 0.
    this.typeLabel.text = SN.GS(`equip_type_${cfg.getEquipmentType(itemId)}`);
    this.lvLabel.text = String(cfg.getEquipmentLv(itemId));
    this.professionLabel.text = SN.GS(`equip_prof_type_${cfg.getEquipmentProfession(itemId)}`);
    draw(this.itemComp, { icon: cfg.getEquipmentIconUrl(itemId), frame: UIUtil.getAwakeQualityImg(), base: UIUtil.getAwakeQualityBaseImg() });
    this.scoreLabel.text = this.fcLabel.text = String(cfg.getEquipmentFc(itemId));
    // The order matters: the labels stand for the three attribute places in turn.
    const labels = [this.attr1Label, this.attr2Label, this.attr3Label];
    fillAttrs(labels, cfg.getEquipmentAttrs(itemId), { sep: '：', keepPlace: true });
  }
}
