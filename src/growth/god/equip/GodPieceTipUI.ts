import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import { attrLine } from '../../../common/growth/attrLines';
import type { ItemCell } from '../../../common/item/ItemCell';
import * as UIUtil from '../../../common/UIUtil';
import type { Label } from '../../../platform/ui/controls';
import { GodEquipMgr } from './GodEquipMgr';
import { baseAttrs, pieceName } from './godEquipTexts';

/** What a piece of god equipment is at a level, and what it gives by itself. */
export abstract class GodPieceTipUI<Data> extends PanelUILayer<Data> {
  declare itemComp: ItemCell;
  declare nameLabel: Label;
  declare typeLabel: Label;
  declare lvLabel: Label;
  declare attrType1Label: Label;
  declare attrType2Label: Label;
  declare scoreLabel: Label;
  declare fcLabel: Label;
  /** What stands between an attribute and its value. */
  protected readonly sep: string = ': ';

  protected abstract get piece(): { part: number; lv: number; awakeLv?: number };

  protected override initCommon(): void {
    this.closesOnTap(this);
  }
  protected override refresh(): void {
    const { part, lv, awakeLv } = this.piece;
    const attrs = baseAttrs(part, lv);
    this.nameLabel.text = pieceName(part, lv);
    this.nameLabel.textColor = UIUtil.getQualityColorDCBG(UIUtil.GODEQUIP_QUALITY);
    this.typeLabel.text = SN.GS(`equip_type_${part}`);
    this.lvLabel.text = String(lv);
    UIUtil.initGodEquipItem(this.itemComp, part, lv, awakeLv);
    UIUtil.addGodEquipParticleToGrp(this.itemComp);
    [this.attrType1Label.text, this.attrType2Label.text] = attrs.map((attr) => attrLine(attr, { sep: this.sep }));
    this.scoreLabel.text = String(GodEquipMgr.ins().getGodEquipScore(...attrs[0], ...attrs[1]));
    this.fcLabel.text = String(GodEquipMgr.ins().getGodEquipFc(...attrs[0], ...attrs[1]));
  }
}
