import { SN } from '../../../boot/SN';
import { getCnfIds } from '../../../common/cnfRows';
import { clamp } from '../../../platform/math';
import { EquipMgr } from '../../../role/equip/EquipMgr';
import type { Equipment } from '../../../role/equip/EquipmentBag';
import { RoleMgr } from '../../../role/RoleMgr';
import { GodEquipCfg } from './GodEquipCfg';
import { GodEquipMgr } from './GodEquipMgr';

const WEAPON = 1;
const LAST_PART = 10;
/** How often the dial of the luxury gifts can be turned at once. */
const DIAL_TURNS = 'shenzhuang_lottery_times';

/** Questions about god equipment that several panels and badges ask. */
export class GodEquipUtil {
  /** Stages and awakening add nothing to the two base attributes. */
  static calcFinalBaseAttrVal1 = (part: number, lv: number): number => GodEquipCfg.ins().getUpCostBaseAttrVal1(part, lv);
  static calcFinalBaseAttrVal2 = (part: number, lv: number): number => GodEquipCfg.ins().getUpCostBaseAttrVal2(part, lv);
  static checkHasGodEquip = (part: number): boolean => part !== 0 && GodEquipMgr.ins().getLv(part) > 0;

  /** The picture of an awakened piece; weapons differ by profession. */
  static getGodEquipAwakeIconUrl(part: number): string {
    const profession = RoleMgr.ins().getOldProfession();
    if (part === WEAPON) return String(100 + (profession >= 1 && profession <= 3 ? profession : 4));
    return part > WEAPON && part <= LAST_PART ? String(part) : '';
  }
  static limitTreasureCount(count: number): number {
    return clamp(count, 0, getCnfIds(SN.CNF(DIAL_TURNS)).at(-1) ?? 0);
  }

  /** Pieces that nobody wears, which can be taken apart or used up. */
  static getSpares = (): Equipment[] =>
    EquipMgr.ins()
      .getAllGodEquip()
      .filter(({ id }) => !EquipMgr.ins().isGodEquipedById(id));
  /** The part has a stage to reach, and a spare piece to use up for it. */
  static canUpstage = (part: number): boolean =>
    GodEquipUtil.checkHasGodEquip(part) && GodEquipMgr.ins().getStage(part) < GodEquipCfg.ins().getMaxStage() && GodEquipUtil.getSpares().length > 0;
}
