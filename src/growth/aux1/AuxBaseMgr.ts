/*
 * Works out what one growth line gives the role, as attributes and as fighting capacity, and which
 * pieces of equipment to wear or to smelt. Levels, skins and pills come from the server's data,
 * worn pieces from the inherited lookup, and values from the tables chosen by `auxType`, which
 * `init` has to set first. Totals are computed at each call and not stored here, so they follow
 * the server's data without a refresh. Skills are counted apart from the other sources and joined
 * only in the final sums.
 */
import { type AttrPair, fcOfMerged, fcOfTotals, totalOf } from '../../common/growth/fcSums';
import { type LevelRun, sumOneAttr } from '../../common/growth/levelSums';
import { type HpAtkDef, OwnedSkins } from '../../common/growth/OwnedSkins';
import { roundDown } from '../../common/growth/roundDown';
import { UPGRADE_EXP } from '../../common/growth/values';
import { GlobalUtil } from '../../common/GlobalUtil';
import { AttrType_Atk, AttrType_Defense, AttrType_Hp } from '../../ids/attrTypes';
import { type Equipment, EquipmentBag } from '../../role/equip/EquipmentBag';
import type { AuxBaseCfg } from './AuxBaseCfg';
import { AuxEquipUpUtil } from './AuxEquipUpUtil';
import { AuxLine } from './AuxLine';
import { AuxMgr } from './AuxMgr';
import { AUX_EQUIPMENT_PART_LIST, auxType2Str, isOfTiannv } from './auxTypes';

/** One growth line: what the server told of it, and what it gives the role. */
export class AuxBaseMgr extends AuxLine {
  static readonly UPGRADE_EXP = UPGRADE_EXP;
  auxType = 0;

  init(auxType: number): void {
    this.auxType = auxType;
  }
  /**
   * Looked up at each access, so the object can be created before `init` has set its type.
   */
  protected get cfg(): AuxBaseCfg {
    return AuxMgr.ins().getCfg(this.auxType);
  }

  getUpgradeItemId(): number {
    return this.global('_upgrade_item_id');
  }
  /** The limited item, which counts as an upgrade item. */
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
  isSkillUnlock(skillId: number): boolean {
    return this.getLv() >= this.cfg.getSkillUnlockLv(skillId);
  }
  /** Once the skin can rise no further, its activation items are left over. */
  canSkinDecompose(skinId: number): boolean {
    return this.getSkinLv(skinId) >= this.cfg.getSkinUpgradeMaxLv();
  }

  /** The line's pieces in the equipment bag. */
  getBag(): Equipment[] {
    return EquipmentBag.ins().bySource(this.auxType);
  }
  /** The best piece for the part that is better than the worn one and not above the line's stage. */
  getCanEquipable(part: number): Equipment | null {
    // The search starts from the worn piece and only a strictly higher score replaces it. With 120
    // worn and 120, 150 and 150 in the bag, the first 150 is the result; with nothing above 120 it
    // is null.
    let best = this.getEquipedByType(part);
    const worn = best;
    for (const piece of this.getBag()) {
      const { itemId } = piece;
      // The line's level is compared with the piece's stage directly, so both have to use the same
      // numbering.
      const fits = this.cfg.getEquipmentType(itemId) === part && this.cfg.getEquipmentStage(itemId) <= this.getLv();
      if (fits && this.scoreOf(piece) > this.scoreOf(best)) best = piece;
    }
    return best === worn ? null : best;
  }
  canEquipable(part: number): boolean {
    return !!this.getCanEquipable(part);
  }
  getEquipmentScore(itemId: number, quality: number, lv: number, stage: number): number {
    // Turning the single attribute into fighting capacity makes pieces with different attributes
    // comparable.
    return fcOfMerged([[this.cfg.getEquipmentAttrType(itemId), this.getEquipmentTotalAttrVal(itemId, quality, lv, stage)]]);
  }
  getEquipmentTotalAttrVal(itemId: number, quality: number, lv: number, _stage: number): number {
    // Levels are added before the quality multiplies: a base of 100, 5 per level, level 4 and a
    // factor of 1.5 give (100 + 20) * 1.5 = 180.
    return (this.cfg.getEquipmentAttrVal(itemId) + lv * this.cfg.getEquipmentAttrValPerLv(itemId)) * this.cfg.getQualityFactor(quality);
  }
  getRonglianList(count: number): Equipment[] {
    const kept = new Set(this.getGreateLvEquipIds());
    // Pieces are taken in bag order. The count is held at 0 or above because `slice` reads a
    // negative end from the back: -1 would return all but the last piece.
    return this.getBag()
      .filter(({ id }) => !kept.has(id))
      .slice(0, Math.max(count, 0));
  }
  /** Pieces that smelting must leave: the worn ones, and of each part and stage the best one where it beats the worn one. */
  getGreateLvEquipIds(): number[] {
    // An empty part leaves a null in its place. The lookup by part - 1 below relies on that and on
    // the list running from part 1 upwards.
    const worn = AUX_EQUIPMENT_PART_LIST.map((part) => this.getEquipedByType(part));
    const best = new Map<string, Equipment>();
    for (const piece of this.getBag()) {
      // Part and stage form the key, such as `2/3`, so a strong piece of one stage doesn't push
      // out the best of another. Stages above the line's level are kept as well.
      const at = `${this.cfg.getEquipmentType(piece.itemId)}/${piece.stage}`;
      if (!best.has(at) || this.scoreOf(piece) > this.scoreOf(best.get(at)!)) best.set(at, piece);
    }
    const better = [...best.values()].filter((piece) => {
      const rival = worn[this.cfg.getEquipmentType(piece.itemId) - 1];
      return !rival || this.scoreOf(piece) > this.scoreOf(rival);
    });
    // Empty parts drop out here, as `flatMap` turns them into nothing.
    return [...worn, ...better].flatMap((piece) => (piece ? [piece.id] : []));
  }

  getUpgradeTotalHp(): number {
    return this.upgradeTotal('hp', 'per_hp');
  }
  getUpgradeTotalAtk(): number {
    return this.upgradeTotal('atk', 'per_atk');
  }
  getUpgradeTotalDef(): number {
    return this.upgradeTotal('defense', 'per_def');
  }
  /** Per cent on the upgrade attributes. */
  getAddUpgradePercentage(): number {
    // Percentages are added, not compounded: skins with 10 and 5 give 15.
    return this.fromServer.skins.sum((skinId) => this.cfg.getSkinUpgradePercentage(skinId));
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
    return this.skinTotals()[0];
  }
  getSkinTotalAtk(): number {
    return this.skinTotals()[1];
  }
  getSkinTotalDef(): number {
    return this.skinTotals()[2];
  }
  /**
   * Takes all three totals from one computation, while the getters above each work out the whole
   * triple for a single number.
   */
  getSkinTotalFc(): number {
    return fcOfTotals(...this.skinTotals());
  }
  /** Panels ask the lines whose skins rise by these names. */
  getAllSkinHp(): number {
    return this.getSkinTotalHp();
  }
  getAllSkinAtk(): number {
    return this.getSkinTotalAtk();
  }
  getAllSkinDef(): number {
    return this.getSkinTotalDef();
  }
  getAllSkinFc(): number {
    return this.getSkinTotalFc();
  }
  getSkinUpgradeHp(skinId: number, lv: number): number {
    return OwnedSkins.attrsAt(this.cfg, skinId, lv)[0];
  }
  getSkinUpgradeAtk(skinId: number, lv: number): number {
    return OwnedSkins.attrsAt(this.cfg, skinId, lv)[1];
  }
  getSkinUpgradeDef(skinId: number, lv: number): number {
    return OwnedSkins.attrsAt(this.cfg, skinId, lv)[2];
  }
  /** The fighting capacity of one skin; for one that is not owned, what it would give. */
  getOneSkinFc(skinId: number): number {
    // A skin that is not owned has no level to compute from, so its capacity comes from the
    // tables.
    if (!this.isSkinActive(skinId)) return this.cfg.getSkinFc(skinId);
    return fcOfTotals(...OwnedSkins.attrsAt(this.cfg, skinId, this.getSkinLv(skinId)));
  }

  getSkillTotalFc(): number {
    // The exception applies to this sum alone; `getAttrValByType` still adds the attributes of the
    // skills for such lines.
    if (isOfTiannv(this.auxType)) return 0;
    return this.getSkillIds().reduce((sum, skillId) => sum + fcOfMerged(this.getSkillAttrs(skillId)), 0);
  }
  /** The fighting capacity of the whole line. */
  getTotalFc(): number {
    // Skill capacity is added separately because a skill's attribute types come from its table and
    // need not be among these three.
    return fcOfTotals(this.shareOf(AttrType_Hp), this.shareOf(AttrType_Atk), this.shareOf(AttrType_Defense)) + this.getSkillTotalFc();
  }
  /** The fighting capacity of the line without its skins. */
  getTotalFcBySome(): number {
    return this.getTotalFc() - this.getSkinTotalFc();
  }

  getAttrValByType(attrType: number): number {
    // For a type other than hp, atk and defence the first term is 0, and only skills count.
    return this.shareOf(attrType) + this.getSkillAttrValByType(attrType);
  }
  /** What a skill gives at its level, or at another one. */
  getSkillAttrs(skillId: number, lv = this.getSkillLv(skillId)): AttrPair[] {
    const { cfg } = this;
    // A skill at level 0 gives no pairs at all. Otherwise values grow in proportion to the level:
    // 30 at level 4 is 120. A slot missing from the table becomes the pair 0 and 0, which adds
    // nothing.
    if (!lv) return [];
    return [
      [cfg.getSkillAttrType1(skillId), cfg.getSkillUpAttrVal1(skillId) * lv],
      [cfg.getSkillAttrType2(skillId), cfg.getSkillUpAttrVal2(skillId) * lv],
      [cfg.getSkillAttrType3(skillId), cfg.getSkillUpAttrVal3(skillId) * lv],
    ];
  }
  getSkillAttrValByType(attrType: number): number {
    return this.getSkillIds().reduce((sum, skillId) => sum + totalOf(this.getSkillAttrs(skillId), attrType), 0);
  }
  getEquipmentTotalAttrValByType(attrType: number): number {
    let sum = 0;
    for (const part of AUX_EQUIPMENT_PART_LIST) {
      const piece = this.getEquipedByType(part);
      // A piece carries one attribute, so it counts only when that is the one asked for.
      if (!piece || this.cfg.getEquipmentAttrType(piece.itemId) !== attrType) continue;
      // The extra ratio raises the piece's finished value: 180 with 0.5 becomes 270. The score
      // used for comparing pieces leaves this ratio out.
      sum += this.getEquipmentTotalAttrVal(piece.itemId, piece.quality, piece.lv, piece.stage) * (1 + AuxEquipUpUtil.getExtraRatio(piece));
    }
    return sum;
  }

  /** What upgrades, equipment, pills and skins give of one attribute. */
  private shareOf(attrType: number): number {
    // Skills are not included, and both callers add them on their own.
    if (attrType === AttrType_Hp) return this.getUpgradeTotalHp() + this.getEquipTotalHp() + this.getPillTotalHp() + this.getSkinTotalHp();
    if (attrType === AttrType_Atk) return this.getUpgradeTotalAtk() + this.getEquipTotalAtk() + this.getPillTotalAtk() + this.getSkinTotalAtk();
    if (attrType === AttrType_Defense) return this.getUpgradeTotalDef() + this.getEquipTotalDef() + this.getPillTotalDef() + this.getSkinTotalDef();
    return 0;
  }
  /** The levels reached, and the steps of experience inside each. */
  private upgradeTotal(reached: string, perStep: string): number {
    const { lv, exp, extraExp } = this.fromServer;
    // The run goes from level 1 to the present one, and the extra experience counts like the
    // ordinary kind.
    const run: LevelRun = { from: 1, level: lv, exp: exp + extraExp, need: (level) => this.cfg.getUpgradeExp(level), steps: 'whole' };
    // Turns a column name into a function from level to value, the form in which `sumOneAttr`
    // takes both columns.
    const of =
      (column: string) =>
      (level: number): number =>
        this.cfg.level(level, column);
    const sum = sumOneAttr(run, of(perStep), of(reached));
    // The skins' percentage applies to the whole sum, and rounding comes last, so no fraction is
    // lost on single levels: 1000 with 20 per cent gives 1200.
    return roundDown(sum * (1 + this.getAddUpgradePercentage() / 100));
  }
  private skinTotals(): HpAtkDef {
    return this.fromServer.skins.total(this.cfg);
  }
  private scoreOf(piece: Equipment | null): number {
    // An empty part scores 0, so any piece with a positive score beats it.
    return piece ? this.getEquipmentScore(piece.itemId, piece.quality, piece.lv, piece.stage) : 0;
  }
  private global(suffix: string): number {
    // The stem of the line and the suffix together form the key of the global value, so each line
    // has its own item ids.
    return GlobalUtil.ins().getValue(auxType2Str(this.auxType) + suffix);
  }
}
