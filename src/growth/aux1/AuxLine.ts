/*
 * Holds the state of one growth line: level, experience, skills, pills, skins, worn pieces, gifts
 * and awakening. initData replaces nearly the whole record from a full info message, and the small
 * setters patch single values between such messages. The getters read from that one record and
 * compute no attributes. Worn equipment is kept as ids and resolved through EquipmentBag when
 * asked for.
 */
import { PbUtil } from '../../boot/PbUtil';
import { OwnedSkins } from '../../common/growth/OwnedSkins';
import { sameId } from '../../engine/ids';
import type { Messages } from '../../ids/messages';
import { type Equipment, EquipmentBag } from '../../role/equip/EquipmentBag';
import { calcCompSkinId } from './auxTypes';

type AuxInfo = NonNullable<Messages['AuxInfoNty']['info']>;

/**
 * A function and not a constant, so each line and each clear gets its own maps, sets and skins; a
 * shared object would leak changes between lines.
 */
const nothing = () => ({
  lv: 0,
  exp: 0,
  /** Experience from elsewhere, which counts with `exp` for the attributes. */
  extraExp: 0,
  skillLvs: new Map<number, number>(),
  pillCount: 0,
  skins: new OwnedSkins(),
  /** What the line shows: a skin (kind 1) or the look of a stage (kind 2). */
  shown: { kind: 0, id: 0 },
  /** Part to the id of the worn piece. */
  worn: new Map<number, number>(),
  gifts: new Set<number>(),
  awakeLv: 0,
  awakeStar: 0,
});

/** One growth line as the server told it. */
export class AuxLine {
  protected fromServer = nothing();

  /**
   * Drops the skins as well, including their end times, which initData would have kept.
   */
  clear(): void {
    this.fromServer = nothing();
  }
  initData(info: AuxInfo): void {
    // The skins object is carried over and updated in place. End times come separately through
    // initSkinLimitData, and a fresh object would lose them.
    const { skins } = this.fromServer;
    skins.setLvs(info.skins);
    this.fromServer = {
      lv: info.lv,
      exp: info.exp,
      extraExp: info.extraExp,
      skillLvs: PbUtil.KvArray2Map(info.skills),
      pillCount: info.pillCount,
      skins,
      shown: { kind: info.skinType, id: info.skinId },
      worn: PbUtil.KvArray2Map(info.equips),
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
    this.fromServer.skins.add(skinId);
  }
  setSkinLv(skinId: number, lv: number): void {
    this.fromServer.skins.setLv(skinId, lv);
  }
  initSkinLimitData(infos: Readonly<Messages['LimitSkinInfoNty']['infos']>): void {
    this.fromServer.skins.setEndTimes(infos);
  }
  /**
   * Kind and id are set by separate calls. Between setSkinType and setSkinId the pair is mixed, so
   * read what is shown after both have run.
   */
  setSkinType(kind: number): void {
    this.fromServer.shown.kind = kind;
  }
  setSkinId(id: number): void {
    this.fromServer.shown.id = id;
  }
  /**
   * Gifts form a set, so reporting the same reward twice changes nothing.
   */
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
  getPillCount(): number {
    return this.fromServer.pillCount;
  }
  /** 0: not learnt. */
  getSkillLv(skillId: number): number {
    return this.fromServer.skillLvs.get(skillId) ?? 0;
  }

  isSkinActive(skinId: number): boolean {
    return this.fromServer.skins.has(skinId);
  }
  getSkinLv(skinId: number): number {
    return this.fromServer.skins.getLv(skinId);
  }
  getSkinCount(): number {
    return this.fromServer.skins.count;
  }
  /** Server second at which a timed skin ends, 0 for one that stays. */
  getLimitSkinsBySkinId(skinId: number): number {
    return this.fromServer.skins.getEndTime(skinId);
  }
  getSkinType(): number {
    return this.fromServer.shown.kind;
  }
  getSkinId(): number {
    return this.fromServer.shown.id;
  }
  /**
   * Both parts must match, because an id alone is ambiguous: id 5 of kind 1 is a skin, id 5 of
   * kind 2 the look of a stage.
   */
  isSkinHuanhua(kind: number, id: number): boolean {
    return this.getSkinType() === kind && this.getSkinId() === id;
  }
  /** What the line shows, in one number. */
  calcCompSkinId(): number {
    return calcCompSkinId(this.getSkinType(), this.getSkinId());
  }

  /**
   * Returns null for a part with no entry or with id 0, and also when the bag doesn't hold the
   * piece, so callers must handle null even if an id is recorded.
   */
  getEquipedByType(part: number): Equipment | null {
    const id = this.fromServer.worn.get(part);
    return id ? EquipmentBag.ins().getById(id) : null;
  }
  /**
   * Searches the worn ids of the parts directly, without the bag, and so also answers for a piece
   * that the bag doesn't hold.
   */
  isEquipedById(id: number): boolean {
    return [...this.fromServer.worn.values()].some((worn) => sameId(worn, id));
  }
}
