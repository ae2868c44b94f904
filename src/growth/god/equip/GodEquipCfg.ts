import { TableCfg } from '../../../common/TableCfg';
import { single } from '../../../platform/single';

const PIECE = 'god_equip';
const PART = 'god_equip_part';
const LEVEL = 'god_equip_upgrade';

/** God equipment. A part stands for all its pieces; its level rows are keyed `part * 10000 + level`. pending: costs, awakening, resonance */
export class GodEquipCfg extends TableCfg {
  static ins = single(() => new GodEquipCfg());

  /** The part that a piece is for, 1 to 10. */
  getType(itemId: number): number {
    return this.col(PIECE, itemId, 'type', 0);
  }
  getName(itemId: number): string {
    return this.col(PIECE, itemId, 'name', '');
  }
  getIconUrl(itemId: number): string {
    return this.image('item', this.col(PIECE, itemId, 'icon'));
  }
  /** The level of a fresh piece, and the one that its base piece shows. */
  getMinLv(type: number): number {
    return this.col(PART, type, 'min_lv', 1);
  }
  getLvByType(type: number): number {
    return this.col(PART, type, 'lv', 1);
  }
  getAttrType1(type: number): number {
    return this.col(PART, type, 'attr_type1', 0);
  }
  getAttrType2(type: number): number {
    return this.col(PART, type, 'attr_type2', 0);
  }
  getUpCostBaseAttrVal1(type: number, lv: number): number {
    return this.level(type, lv, 'attr_val1', 0);
  }
  getUpCostBaseAttrVal2(type: number, lv: number): number {
    return this.level(type, lv, 'attr_val2', 0);
  }
  /** Pieces look different on each base profession. */
  getUpCostName(type: number, lv: number, profession: number): string {
    return this.level<string[]>(type, lv, 'names', [])[profession - 1] ?? '';
  }
  getUpCostIconUrl(type: number, lv: number, profession: number): string {
    return this.image('item', this.level<string[]>(type, lv, 'icons', [])[profession - 1]);
  }

  private level<T>(type: number, lv: number, column: string, none: T): T {
    return this.col(LEVEL, type * 10000 + lv, column, none);
  }
}
