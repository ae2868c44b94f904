import { singleState } from '../../../platform/single';
import { RoleUtil } from '../../../role/RoleUtil';
import { GodEquipCfg } from './GodEquipCfg';

/** The god equipment of the role. pending: all but the score */
export class GodEquipMgr {
  static ins = singleState(() => new GodEquipMgr());

  clear(): void {}
  /** Of the piece worn in a part, 0 for none. */
  getLv(_part: number): number {
    return 0;
  }
  /** What the awakening of all parts gives. */
  getGodEquipAwakeTotalFc(): number {
    return 0;
  }
  /** Of a piece at the level that its part has, or at its first one. */
  getGodEquipFcByItemId(itemId: number): number {
    const cfg = GodEquipCfg.ins();
    const part = cfg.getType(itemId);
    const lv = this.getLv(part) || cfg.getMinLv(part);
    return this.getGodEquipScore(
      cfg.getAttrType1(part),
      cfg.getUpCostBaseAttrVal1(part, lv),
      cfg.getAttrType2(part),
      cfg.getUpCostBaseAttrVal2(part, lv),
    );
  }
  /** To compare pieces by. */
  getGodEquipScore(attrType1: number, value1: number, attrType2: number, value2: number): number {
    return RoleUtil.calculateFcByAttrList({ [attrType1]: value1, [attrType2]: value2 });
  }
}
