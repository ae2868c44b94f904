import { GlobalUtil } from '../../../common/GlobalUtil';
import { type AttrPair, fcOfEach } from '../../../common/growth/fcSums';
import type { Messages } from '../../../ids/messages';
import { singleState } from '../../../platform/single';
import { EquipmentTypeList } from '../../../role/equip/slots';
import { RoleUtil } from '../../../role/RoleUtil';
import { GodEquipCfg, type MaybeAttr } from './GodEquipCfg';

type Part = Messages['GodEquipPart'];
const MASTER_ATTRS = [1, 2, 3, 4, 5];
const OTHER_ATTRS = [1, 2, 3, 4, 5, 6, 7];

const itemOf = (key: string) => (): number => GlobalUtil.ins().getValue(`god_equip_${key}_item_id`);
const sumOf = (value: (part: number) => number): number => EquipmentTypeList.reduce((sum: number, part) => sum + value(part), 0);

/** The god equipment of the role. What is raised belongs to the part, whichever piece it wears. */
export class GodEquipMgr {
  static ins = singleState(() => new GodEquipMgr());
  private parts = new Map<number, Part>();

  clear(): void {
    this.parts = new Map();
  }
  initGodEquipInfo(info: Part): void {
    this.parts.set(info.type, info);
  }
  initGodEquipAllInfo(infos: readonly Part[]): void {
    this.parts = new Map(infos.map((info) => [info.type, info]));
  }
  setAwakeLv(part: number, awakeLv: number): void {
    const info = this.parts.get(part);
    if (info) this.parts.set(part, { ...info, awakeLv });
  }

  getGodEquipInfo = (part: number): Part | undefined => this.parts.get(part);
  /** The level of the piece worn in a part, 0 for none. */
  getLv(part: number): number {
    const info = this.parts.get(part);
    return info && info.id > 0 ? info.lv : 0;
  }
  getStage = (part: number): number => this.parts.get(part)?.stage ?? 0;
  getAwakeLv = (part: number): number => this.parts.get(part)?.awakeLv ?? 0;
  /** The extra attributes, at most ten. */
  getAdvAttrs = (part: number): Messages['GodEquipAttr'][] => this.parts.get(part)?.advAttrs ?? [];

  /** The parts that wear god equipment, ascending. */
  getAllValidGodEquipPartType = (): number[] => EquipmentTypeList.filter((part) => this.getLv(part) > 0);
  get1stValidGodEquipPartType = (): number => this.getAllValidGodEquipPartType()[0] ?? 0;
  getGodEquipedNum = (): number => this.getAllValidGodEquipPartType().length;
  getGodEquipTotalLv = (): number => sumOf((part) => this.getLv(part));
  getTotalAwakeLv = (): number => sumOf((part) => this.getAwakeLv(part));
  isAllGodEquipToMaxStage(): boolean {
    const worn = this.getAllValidGodEquipPartType();
    return worn.length > 0 && worn.every((part) => this.getStage(part) >= GodEquipCfg.ins().getMaxStage());
  }
  /** The chance that the next stage is reached, in hundredths of a per cent. */
  getShengjieSuccPercent = (part: number): number => GodEquipCfg.ins().getStagePercent(this.getStage(part) + 1);

  getUpgradeItemId = itemOf('upgrade');
  getAwakeItemId = itemOf('awake');
  getTypeXilianItemId = itemOf('type_xilian');
  getProXilianItemId = itemOf('pro_xilian');

  /** A number by which pieces are compared. */
  getGodEquipScore(attrType1: number, value1: number, attrType2: number, value2: number): number {
    return RoleUtil.calculateFcByAttrList({ [attrType1]: value1, [attrType2]: value2 });
  }
  getGodEquipFc(attrType1: number, value1: number, attrType2: number, value2: number): number {
    return this.getGodEquipScore(attrType1, value1, attrType2, value2);
  }
  /** The capacity of a piece at the level of its part, or at its first level. */
  getGodEquipFcByItemId(itemId: number): number {
    const cfg = GodEquipCfg.ins();
    const part = cfg.getType(itemId);
    const lv = this.getLv(part) || cfg.getMinLv(part);
    return this.getGodEquipFc(
      cfg.getAttrType1(part),
      cfg.getUpCostBaseAttrVal1(part, lv),
      cfg.getAttrType2(part),
      cfg.getUpCostBaseAttrVal2(part, lv),
    );
  }
  /** What the awakening of all parts gives, with its master. */
  getGodEquipAwakeTotalFc(): number {
    const cfg = GodEquipCfg.ins();
    const tier = cfg.getAwakeCurLv(this.getTotalAwakeLv());
    const given = [...this.getAllValidGodEquipPartType().flatMap((part) => awakeAttrs(part, this.getAwakeLv(part))), ...masterAttrs(tier)];
    return fcOfEach(given);
  }
}

const isAttr = (attr: MaybeAttr): attr is AttrPair => attr.length > 0;
/** All that a part gains by an awake level. */
export function awakeAttrs(part: number, awakeLv: number): AttrPair[] {
  const cfg = GodEquipCfg.ins();
  const others = OTHER_ATTRS.map((index) => cfg.getAwakeOtherAttr(part, awakeLv, index));
  return [cfg.getAwakeBaseAttr1(part, awakeLv), cfg.getAwakeBaseAttr2(part, awakeLv), ...others].filter(isAttr);
}
/** What a tier of the awake master gives. */
export const masterAttrs = (tier: number): AttrPair[] => MASTER_ATTRS.map((index) => GodEquipCfg.ins().getAwakeAttr(tier, index)).filter(isAttr);
