/*
 * Keeps the player's progress with the kun and turns it into attributes and capacity by way of the
 * tables in TheKunCfg. The setters store records, pill counts and the worn look; the getters
 * compute their sums at each call, so they follow the latest record without any cache to reset.
 * Attributes of levels and ability pass through `grown`, which applies the illusions' factor,
 * while those of puzzle, skill, illusions and pills are left unscaled. getTotalFc adds up all six
 * sources.
 */
import { type AttrPair, fcOfEach, totalOf } from '../../../common/growth/fcSums';
import { type LevelRun, sumLevels } from '../../../common/growth/levelSums';
import { roundDown } from '../../../common/growth/roundDown';
import { UPGRADE_EXP } from '../../../common/growth/values';
import { AttrType_Atk, AttrType_Defense, AttrType_Hp } from '../../../ids/attrTypes';
import type { Messages } from '../../../ids/messages';
import { keepStaticsOfRole, singleState } from '../../../platform/single';
import { TheKunCfg } from './TheKunCfg';

type KunRecord = Messages['KunRecord'];
const cfg = (): TheKunCfg => TheKunCfg.ins();

/** How far the player has come with each kun: its puzzle, levels, ability, illusions and pills. */
export class TheKunMgr {
  static ins = singleState(() => new TheKunMgr());
  /** Panels show the moving model, not the picture. */
  static isShowModel = true;
  private kuns = new Map<number, KunRecord>();
  private pills = new Map<number, number>();
  private huanhuaId = 0;
  /** The exp of one step. */
  private readonly oneLvExpUp = UPGRADE_EXP;
  private readonly oneAbilityExpUp = UPGRADE_EXP;

  clear(): void {
    this.kuns = new Map();
    this.pills = new Map();
    this.huanhuaId = 0;
  }
  setKunInfo(kuns: readonly KunRecord[]): void {
    // The list replaces the whole map, so a kun that is absent from it loses its record.
    // setKunInfoByOne touches a single kun instead.
    this.kuns = new Map(kuns.map((kun) => [kun.kunId, kun]));
  }
  setKunInfoByOne(kun: KunRecord | null): void {
    // A null record or one with id 0 is ignored. Otherwise the record is swapped as a whole and
    // not merged with the old one.
    if (kun?.kunId) this.kuns.set(kun.kunId, kun);
  }
  setKunPillsInfo(pills: readonly { kunId: number; count: number }[]): void {
    this.pills = new Map(pills.map(({ kunId, count }) => [kunId, count]));
  }
  /** A kun as itself, or an illusion; 0 for none. */
  getHuanhuaId(): number {
    return this.huanhuaId;
  }
  setHuanhuaId(id: number): void {
    this.huanhuaId = id;
  }

  isActive(kunId: number): boolean {
    return !!this.kuns.get(kunId)?.active;
  }
  /** The piece that is being filled, from 1. */
  getPuzzleIndex(kunId: number): number {
    // Written with `||` so that an index of 0 also reads as piece 1, just like a missing record.
    return this.kuns.get(kunId)?.puzzleIndex || 1;
  }
  getPuzzleExp(kunId: number, piece: number): number {
    const index = this.getPuzzleIndex(kunId);
    if (piece === index) return this.kuns.get(kunId)?.puzzleExp ?? 0;
    // Pieces before the current one count as full and later ones as empty. At index 3, piece 2
    // returns its full need, piece 3 the exp of the record and piece 4 returns 0.
    return piece < index ? cfg().getActivePuzzleNeedExp(kunId, piece) : 0;
  }
  /** What the finished pieces of the puzzle give together, by type. */
  getPuzzleAttrs(kunId: number): AttrPair[] {
    // The piece being filled is not finished, hence the minus 1. Index 4 means 3 finished pieces,
    // and the cap keeps an index beyond the last piece from counting pieces that the table lacks.
    const finished = Math.min(this.getPuzzleIndex(kunId) - 1, cfg().getPuzzleNum(kunId));
    const run: LevelRun = { from: 1, level: finished, need: () => 0, steps: 'whole' };
    const none = (): AttrPair[] => [];
    // `none` makes the steps inside a piece worth nothing; the attributes come from the last
    // callback, piece by piece. Sorting by type keeps the order of lines stable.
    return sumLevels(run, none, (piece) => cfg().getPieceAttrs(kunId, piece)).sort(([one], [other]) => one - other);
  }
  /** A piece gives nothing until it is finished; `next` tells what it will give then. */
  getOnePuzzleAttr(kunId: number, piece: number, next = false): AttrPair[] {
    const isFinished = piece < this.getPuzzleIndex(kunId);
    const attrs = cfg().getPieceAttrs(kunId, piece);
    return attrs.map(([attrType, value]): AttrPair => [attrType, next || isFinished ? value : 0]).sort(([one], [other]) => one - other);
  }
  /** The capacity that the finished piece gives. */
  getOnePuzzleFc(kunId: number, piece: number): number {
    return fcOfEach(cfg().getPieceAttrs(kunId, piece));
  }
  getPuzzleFc(kunId: number): number {
    return fcOfEach(this.getPuzzleAttrs(kunId));
  }

  getKunLvById(kunId: number): number {
    return this.kuns.get(kunId)?.lv ?? 0;
  }
  getKunExpById(kunId: number): number {
    return this.kuns.get(kunId)?.exp ?? 0;
  }
  getOneLvExpUp(): number {
    return this.oneLvExpUp;
  }
  getLvAttrs(kunId: number): AttrPair[] {
    if (!this.isActive(kunId)) return [];
    // Capped at the last level in the table, so that a higher level in the record does not reach
    // for rows that are not there.
    const level = Math.min(this.getKunLvById(kunId), cfg().getMaxUpLv(kunId));
    const run = { from: cfg().getMinUpLv(kunId), level, exp: this.getKunExpById(kunId), step: this.oneLvExpUp };
    return this.grown(kunId, { ...run, need: (lv) => cfg().getOneLvUpExp(kunId, lv) }, (lv) => cfg().getOneLvUpAttr(kunId, lv));
  }
  getLvFc(kunId: number): number {
    return fcOfEach(this.getLvAttrs(kunId));
  }

  /** The level of the kun's ability, which is also that of its skill. */
  getAbilityLv(kunId: number): number {
    return this.kuns.get(kunId)?.abilityLv ?? 0;
  }
  getAbilityExp(kunId: number): number {
    return this.kuns.get(kunId)?.abilityExp ?? 0;
  }
  /** What the ability gives; `next`: after one more press. */
  getAbilityAttrs(kunId: number, next = false): AttrPair[] {
    const level = Math.min(this.getAbilityLv(kunId), cfg().getAbilityMaxUpLv(kunId));
    // The preview adds the exp of one press but leaves the level alone, so the press that fills a
    // level is still reckoned with that level's row.
    const exp = this.getAbilityExp(kunId) + (next ? this.oneAbilityExpUp : 0);
    const run = { from: cfg().getAbilityMinUpLv(kunId), level, exp, step: this.oneAbilityExpUp };
    return this.grown(kunId, { ...run, need: (lv) => cfg().getAbilityNeedExp(kunId, lv) }, (lv) => cfg().getAbilityAttrInfoById(kunId, lv));
  }
  getAbilityFc(kunId: number): number {
    return fcOfEach(this.getAbilityAttrs(kunId));
  }
  getSkillFc(kunId: number): number {
    // The skill's row at the current level is its whole effect, so it is not summed over the
    // levels below. An inactive kun counts 0 whatever its row holds.
    return this.isActive(kunId) ? fcOfEach([cfg().getSkillAttr(kunId, this.getAbilityLv(kunId))]) : 0;
  }
  /** Whole steps only, and then what the illusions add. */
  private grown(kunId: number, run: Omit<LevelRun, 'steps' | 'round'>, perStep: (lv: number) => readonly AttrPair[]): AttrPair[] {
    const factor = this.getKunSkinAttrMultiple(kunId);
    const sums = sumLevels({ ...run, steps: 'whole', round: roundDown }, perStep);
    // Rounded once more after scaling, because the factor can bring fractions back: 105 at a
    // factor of 1.15 is 120.75 and becomes 120.
    return sums.map(([attrType, value]) => [attrType, roundDown(value * factor)]);
  }

  isSkinActive(kunId: number, skinId: number): boolean {
    // Being in the record's list is what makes an illusion active; its level is not consulted.
    return !!this.skin(kunId, skinId);
  }
  getSkinLv(kunId: number, skinId: number): number {
    return this.skin(kunId, skinId)?.lv ?? 0;
  }
  isSkinHuanhua(_kunId: number, id: number): boolean {
    // One look is worn across all kun, so comparing the id is enough and the kun's own id plays no
    // part.
    return id === this.huanhuaId;
  }
  /** What the illusion gives; for one that is not active, what activating it would give. */
  getSkinAttrs(kunId: number, skinId: number): AttrPair[] {
    const given = cfg().getKunSkinActiveAttrs(skinId);
    // The row of the current level holds the whole gain from upgrades, so earlier rows are not
    // added.
    const raised = this.isSkinActive(kunId, skinId) ? cfg().getKunSkinUpgradeAttrs(skinId, this.getSkinLv(kunId, skinId)) : [];
    const isGiven = (attrType: number): boolean => given.some(([type]) => type === attrType);
    // Types of the activation come first and take in the matching upgrades, and types found only
    // in the upgrades follow. Given hp 100 and raised hp 50 and attack 20, the result is hp 150
    // and attack 20.
    return [...given.map(([type, value]): AttrPair => [type, value + totalOf(raised, type)]), ...raised.filter(([type]) => !isGiven(type))];
  }
  getIllusFc(kunId: number): number {
    return this.activeSkins(kunId).reduce((sum, { skinId }) => sum + fcOfEach(this.getSkinAttrs(kunId, skinId)), 0);
  }
  /** The factor that the illusions give to levels and ability. */
  getKunSkinAttrMultiple(kunId: number): number {
    // The percentages are added before they become a factor: illusions of 5 and 10 per cent make
    // 1.15, not 1.05 times 1.10. Without active illusions the factor is 1.
    const percent = this.activeSkins(kunId).reduce((sum, { skinId, lv }) => sum + cfg().getKunSkinUpgradeMultiple(skinId, lv), 0);
    return 1 + percent / 100;
  }
  private activeSkins(kunId: number): KunRecord['skins'] {
    return this.kuns.get(kunId)?.skins ?? [];
  }
  private skin(kunId: number, skinId: number): KunRecord['skins'][number] | undefined {
    return this.activeSkins(kunId).find((skin) => skin.skinId === skinId);
  }

  /** Pills that the kun has eaten. */
  getPillCount(kunId: number): number {
    return this.pills.get(kunId) ?? 0;
  }
  getPillAttrs(kunId: number): AttrPair[] {
    const count = this.getPillCount(kunId);
    // Grows in a straight line with the count: 3 pills of 200 hp give 600. The three pairs are
    // present even at a count of 0, so callers that list them must drop the zeros.
    return [
      [AttrType_Hp, count * cfg().getPillUpHp(kunId)],
      [AttrType_Atk, count * cfg().getPillUpAtk(kunId)],
      [AttrType_Defense, count * cfg().getPillUpDef(kunId)],
    ];
  }
  getShuXingDanFc(kunId: number): number {
    return fcOfEach(this.getPillAttrs(kunId));
  }
  getTotalFc(kunId: number): number {
    const grown = this.getPuzzleFc(kunId) + this.getLvFc(kunId) + this.getAbilityFc(kunId);
    return grown + this.getIllusFc(kunId) + this.getSkillFc(kunId) + this.getShuXingDanFc(kunId);
  }
}
keepStaticsOfRole(TheKunMgr);
