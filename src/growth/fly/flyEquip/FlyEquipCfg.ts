import { type AttrPair, fcOfEach } from '../../../common/growth/fcSums';
import { GlobalUtil } from '../../../common/GlobalUtil';
import { TableCfg } from '../../../common/TableCfg';
import { single } from '../../../platform/single';
import { emptySlotIcon } from '../../../role/equip/slots';

/** Pieces, by their item ids; each level of a slot is a piece of its own. */
const TABLE = 'fly_equip';
/** What a full set adds, by the lowest level in it. */
const SUITS = 'fly_equip_suit';
const ATTRS = 3;

/** Fly equipment: a second set of ten pieces, for those who have ascended. */
export class FlyEquipCfg extends TableCfg {
  static ins = single(() => new FlyEquipCfg());

  getUpgradeItemId(): number {
    return GlobalUtil.ins().getValue('fly_equip_upgrade_item_id');
  }
  /** The slot of the piece, 1 to 10. */
  getEquipmentType(itemId: number): number {
    return this.col(TABLE, itemId, 'type', 0);
  }
  getEquipmentLv(itemId: number): number {
    return this.col(TABLE, itemId, 'lv', 0);
  }
  getEquipmentName(itemId: number): string {
    return this.col(TABLE, itemId, 'name', '');
  }
  getEquipmentIconUrl(itemId: number): string {
    return this.image('item', this.col(TABLE, itemId, 'icon'));
  }
  /** The profession that may wear the piece; 0: any. */
  getEquipmentProfession(itemId: number): number {
    return this.col(TABLE, itemId, 'profession', 0);
  }
  /** The piece's attributes in three places; an empty place has type 0. */
  getEquipmentAttrs(itemId: number): AttrPair[] {
    return this.attrs(this.row(TABLE, itemId), ATTRS);
  }
  /** The type of the attribute at a position, from 1 on. */
  getEquipmentAttrType(itemId: number, position: number): number {
    return this.getEquipmentAttrs(itemId)[position - 1][0];
  }
  getEquipmentAttrVal(itemId: number, position: number): number {
    return this.getEquipmentAttrs(itemId)[position - 1][1];
  }
  getEquipmentFc(itemId: number): number {
    return fcOfEach(this.getEquipmentAttrs(itemId));
  }
  /** How far the player must have ascended to hold the piece. */
  getEquipmentFlyLv(itemId: number): number {
    return this.col(TABLE, itemId, 'fly_lv', 0);
  }
  /** The coin that raises the piece; 0, as with the items, for one that cannot be raised. */
  getEquipmentCoinCost(itemId: number): number {
    return this.col(TABLE, itemId, 'coin', 0);
  }
  getEquipmentItemCost(itemId: number): number {
    return this.col(TABLE, itemId, 'count', 0);
  }
  /** How many upgrade items it is worth when it is taken apart. */
  getEquipmentFrag(itemId: number): number {
    return this.col(TABLE, itemId, 'frag', 0);
  }

  /** The piece of a slot at a level; 0 where the slot has no such level. */
  getEquipmentItemId(slot: number, lv: number): number {
    return this.piecesOf(slot).find((id) => this.getEquipmentLv(id) === lv) ?? 0;
  }
  getEquipmentMinLv(slot: number): number {
    return this.getEquipmentLv(this.getEquipmentMinItemId(slot));
  }
  getEquipmentMinItemId(slot: number): number {
    return this.piecesOf(slot)[0] ?? 0;
  }
  getEquipmentDefIcon(slot: number): string {
    return emptySlotIcon(slot);
  }
  /** The top level, which is the same for all slots. */
  getEquipmentMaxLv(): number {
    return this.top(TABLE, { type: 1 }, 'lv');
  }
  /** The pieces of a slot by level, which is the order of their ids. */
  private piecesOf(slot: number): number[] {
    return this.ids(TABLE).filter((id) => this.getEquipmentType(id) === slot);
  }

  getEquipmentSuitMinLv(): number {
    return this.ids(SUITS)[0] ?? 0;
  }
  getEquipmentSuitMaxLv(): number {
    return this.ids(SUITS).at(-1) ?? 0;
  }
  getEquipmentSuitHp(lv: number): number {
    return this.col(SUITS, lv, 'hp', 0);
  }
  /** What the set adds to damage, in hundredths of a per cent, as the next value is. */
  getEquipmentSuitDmgAdd(lv: number): number {
    return this.col(SUITS, lv, 'dmg_add', 0);
  }
  getEquipmentSuitDmgDel(lv: number): number {
    return this.col(SUITS, lv, 'dmg_del', 0);
  }
}
