import { fcOfMerged, fcOfTotals } from '../../common/growth/fcSums';
import { UPGRADE_EXP } from '../../common/growth/values';
import { GlobalUtil } from '../../common/GlobalUtil';
import { AttrType_Atk, AttrType_Defense, AttrType_Hp } from '../../ids/attrTypes';
import type { Messages } from '../../ids/messages';
import { EquipMgr } from '../../role/equip/EquipMgr';
import type { AuxBaseCfg } from './AuxBaseCfg';
import { AuxMgr } from './AuxMgr';
import { AuxUtil } from './AuxUtil';

type Piece = Messages['ItemRecord'];
type AuxInfo = NonNullable<Messages['AuxInfoNty']['info']>;

/** The parts of a line's equipment. */
export const AUX_EQUIPMENT_PART_LIST = [1, 2, 3, 4] as const;

const nothing = () => ({
  lv: 0,
  exp: 0,
  /** Counts with `exp` for the attributes. */
  extraExp: 0,
  skillLvs: new Map<number, number>(),
  pillCount: 0,
  skinLvs: new Map<number, number>(),
  /** Server seconds, of timed skins. */
  skinEndTimes: new Map<number, number>(),
  shown: { kind: 0, id: 0 },
  /** Part to the id of the worn piece. */
  worn: new Map<number, number>(),
  gifts: new Set<number>(),
  awakeLv: 0,
  awakeStar: 0,
});
const toMap = (pairs: readonly { ck: number; cv: number }[] = []): Map<number, number> => new Map(pairs.map(({ ck, cv }) => [ck, cv]));

/** One growth line as the server told it, and what it gives the role. */
export class AuxBaseMgr {
  static readonly UPGRADE_EXP = UPGRADE_EXP;
  auxType = 0;
  protected fromServer = nothing();

  init(auxType: number): void {
    this.auxType = auxType;
  }
  clear(): void {
    this.fromServer = nothing();
  }
  protected get cfg(): AuxBaseCfg {
    return AuxMgr.ins().getCfg(this.auxType);
  }

  initData(info: AuxInfo): void {
    this.fromServer = {
      ...nothing(),
      lv: info.lv,
      exp: info.exp,
      extraExp: info.extraExp,
      skillLvs: toMap(info.skills),
      pillCount: info.pillCount,
      skinLvs: toMap(info.skins),
      skinEndTimes: toMap(info.skinEndTimes),
      shown: { kind: info.skinType, id: info.skinId },
      worn: toMap(info.equips),
      gifts: new Set(info.upGradeGifts),
      awakeLv: info.awakeLv,
      awakeStar: info.awakeStar,
    };
  }
  initLv(lv: number): void {
    this.fromServer.lv = lv;
  }
  initExp(exp: number): void {
    this.fromServer.exp = exp;
  }
  initExtraExp(exp: number): void {
    this.fromServer.extraExp = exp;
  }
  addNewSkinId(skinId: number): void {
    this.setSkinLv(skinId, 1);
  }
  setSkinLv(skinId: number, lv: number): void {
    this.fromServer.skinLvs.set(skinId, lv);
  }
  setSkinType(kind: number): void {
    this.fromServer.shown.kind = kind;
  }
  setSkinId(id: number): void {
    this.fromServer.shown.id = id;
  }
  setUpGradeGift(rewardId: number): void {
    this.fromServer.gifts.add(rewardId);
  }
  initAwakeLv(lv: number): void {
    this.fromServer.awakeLv = lv;
  }
  initAwakeStar(stars: number): void {
    this.fromServer.awakeStar = stars;
  }

  getLv(): number {
    return this.fromServer.lv;
  }
  getExp(): number {
    return this.fromServer.exp;
  }
  getExtraExp(): number {
    return this.fromServer.extraExp;
  }
  getAwakeLv(): number {
    return this.fromServer.awakeLv;
  }
  getAwakeStar(): number {
    return this.fromServer.awakeStar;
  }
  isinUpGradeGift(rewardId: number): boolean {
    return this.fromServer.gifts.has(rewardId);
  }
  getUpgradeItemId(): number {
    return this.global('_upgrade_item_id');
  }
  /** Counts together with the upgrade item. */
  getUpgradeLimitItemId(): number {
    return this.global('_upgrade_limit_item_id');
  }
  getUpgradeSkillItemId(): number {
    return this.global('_upskill_item_id');
  }
  getPillItemId(): number {
    return this.global('_pill_item_id');
  }

  getSkillIds(): number[] {
    return this.cfg.getSkillIds();
  }
  /** 0: not learnt. */
  getSkillLv(skillId: number): number {
    return this.fromServer.skillLvs.get(skillId) ?? 0;
  }
  isSkillUnlock(skillId: number): boolean {
    return this.getLv() >= this.cfg.getSkillUnlockLv(skillId);
  }

  isSkinActive(skinId: number): boolean {
    return this.fromServer.skinLvs.has(skinId);
  }
  getSkinLv(skinId: number): number {
    return this.fromServer.skinLvs.get(skinId) ?? 0;
  }
  getSkinCount(): number {
    return this.fromServer.skinLvs.size;
  }
  getSkinType(): number {
    return this.fromServer.shown.kind;
  }
  getSkinId(): number {
    return this.fromServer.shown.id;
  }
  isSkinHuanhua(kind: number, id: number): boolean {
    return this.getSkinType() === kind && this.getSkinId() === id;
  }
  /** What the line shows now. */
  calcCompSkinId(): number {
    return AuxUtil.calcCompSkinId(this.getSkinType(), this.getSkinId());
  }
  /** Server second at which a timed skin ends, 0 for ever. */
  getLimitSkinsBySkinId(skinId: number): number {
    return this.fromServer.skinEndTimes.get(skinId) ?? 0;
  }
  /** pending: surplus activation items */
  canSkinDecompose(_skinId: number): boolean {
    return false;
  }

  /** The equipment bag's pieces. */
  getBag(): readonly Piece[] {
    return EquipMgr.ins().equipmentBag;
  }
  getEquipedByType(part: number): Piece | null {
    const id = this.fromServer.worn.get(part);
    return id ? EquipMgr.ins().getEquipmentById(id) : null;
  }
  /** pending: the better piece */
  getCanEquipable(_part: number): Piece | null {
    return null;
  }
  canEquipable(part: number): boolean {
    return !!this.getCanEquipable(part);
  }
  getEquipmentScore(itemId: number, quality: number, lv: number, stage: number): number {
    return fcOfMerged([[this.cfg.getEquipmentAttrType(itemId), this.getEquipmentTotalAttrVal(itemId, quality, lv, stage)]]);
  }
  getEquipmentTotalAttrVal(itemId: number, quality: number, _lv: number, _stage: number): number {
    return this.cfg.getEquipmentAttrVal(itemId) * this.cfg.getQualityFactor(quality);
  }
  /** pending */
  getRonglianList(_count: number): Piece[] {
    return [];
  }
  /** pending */
  getGreateLvEquipIds(): number[] {
    return [];
  }

  /** pending: the shares */
  getUpgradeTotalHp(): number {
    return 0;
  }
  getUpgradeTotalAtk(): number {
    return 0;
  }
  getUpgradeTotalDef(): number {
    return 0;
  }
  getEquipTotalHp(): number {
    return this.getEquipmentTotalAttrValByType(AttrType_Hp);
  }
  getEquipTotalAtk(): number {
    return this.getEquipmentTotalAttrValByType(AttrType_Atk);
  }
  getEquipTotalDef(): number {
    return this.getEquipmentTotalAttrValByType(AttrType_Defense);
  }
  getPillTotalHp(): number {
    return this.fromServer.pillCount * this.cfg.getPillHp();
  }
  getPillTotalAtk(): number {
    return this.fromServer.pillCount * this.cfg.getPillAtk();
  }
  getPillTotalDef(): number {
    return this.fromServer.pillCount * this.cfg.getPillDef();
  }
  getSkinTotalHp(): number {
    return 0;
  }
  getSkinTotalAtk(): number {
    return 0;
  }
  getSkinTotalDef(): number {
    return 0;
  }
  getSkinTotalFc(): number {
    return fcOfTotals(this.getSkinTotalHp(), this.getSkinTotalAtk(), this.getSkinTotalDef());
  }
  getSkinUpgradeHp(skinId: number, lv: number): number {
    return this.cfg.getSkinHp(skinId) * lv;
  }
  getSkinUpgradeAtk(skinId: number, lv: number): number {
    return this.cfg.getSkinAtk(skinId) * lv;
  }
  getSkinUpgradeDef(skinId: number, lv: number): number {
    return this.cfg.getSkinDef(skinId) * lv;
  }
  getAddUpgradePercentage(): number {
    return 0;
  }
  getOneSkinFc(skinId: number): number {
    return this.cfg.getSkinFc(skinId);
  }
  getSkillTotalFc(): number {
    return 0;
  }
  getTotalFc(): number {
    return 0;
  }
  getAttrValByType(_attrType: number): number {
    return 0;
  }
  getSkillAttrValByType(_attrType: number): number {
    return 0;
  }
  getEquipmentTotalAttrValByType(_attrType: number): number {
    return 0;
  }

  private global(suffix: string): number {
    return GlobalUtil.ins().getValue(AuxUtil.auxType2Str(this.auxType) + suffix);
  }
}
