import { type AttrPair, fcOfEach } from '../../common/growth/fcSums';
import { TableCfg } from '../../common/TableCfg';
import { single } from '../../platform/single';
import { emptySlotIcon } from '../equip/slots';

const TABLE = 'equipment_awake';

/** Awakened gold equipment, by the item id of the piece. */
export class AwakeGoldEquipCfg extends TableCfg {
  static ins = single(() => new AwakeGoldEquipCfg());

  /** The slot, 1 to 10. */
  getEquipmentType = (itemId: number): number => this.col(TABLE, itemId, 'type', 0);
  /** The role's level that the piece needs. */
  getEquipmentLv = (itemId: number): number => this.col(TABLE, itemId, 'lv', 0);
  getEquipmentName = (itemId: number): string => this.col(TABLE, itemId, 'name', '');
  /** The base profession for which it was made. */
  getEquipmentProfession = (itemId: number): number => this.col(TABLE, itemId, 'profession', 0);
  getEquipmentIconUrl = (itemId: number): string => this.image('item', this.col(TABLE, itemId, 'icon'));
  getEquipmentAttrType1 = (itemId: number): number => this.col(TABLE, itemId, 'attrtype1', 0);
  getEquipmentAttrType2 = (itemId: number): number => this.col(TABLE, itemId, 'attrtype2', 0);
  getEquipmentAttrType3 = (itemId: number): number => this.col(TABLE, itemId, 'attrtype3', 0);
  getEquipmentAttrVal1 = (itemId: number): number => this.col(TABLE, itemId, 'attrval1', 0);
  getEquipmentAttrVal2 = (itemId: number): number => this.col(TABLE, itemId, 'attrval2', 0);
  getEquipmentAttrVal3 = (itemId: number): number => this.col(TABLE, itemId, 'attrval3', 0);
  /** How much of the awakening item the piece yields when it is traded in. */
  getEquipmentFrag = (itemId: number): number => this.col(TABLE, itemId, 'fragment', 0);
  getEquipmentDefIcon = emptySlotIcon;

  /** Three places; one that is not taken holds a 0. */
  getEquipmentAttrs(itemId: number): AttrPair[] {
    return this.attrs(this.row(TABLE, itemId), 3);
  }
  getEquipmentFc(itemId: number): number {
    return fcOfEach(this.getEquipmentAttrs(itemId));
  }
}
