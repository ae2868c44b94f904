/*
 * Keeps what the player's faxiang have gained and turns it into attributes and capacity. Level,
 * star and stage come from the instance records of the base class, while books and opened slots
 * are set from outside and live in `own`. Level, stars, stages and books are each summed by
 * themselves; `getFaxiangFc` adds their four capacities, and `attrsInFight` lists the attributes
 * of the same four.
 */
import { type AttrPair, basicAttrs, fcOfEach, fcOfMerged, fcOfTotals } from '../../../common/growth/fcSums';
import { sumOneAttr } from '../../../common/growth/levelSums';
import { BagMgr } from '../../../common/item/BagMgr';
import type { BagItem } from '../../../common/item/records';
import { AttrType_Crit, AttrType_CritAdd } from '../../../ids/attrTypes';
import { AuxType_faxiang } from '../../../ids/auxTypes';
import { Aux2BattleState_Battle, Aux2BattleState_Rest } from '../../../ids/aux2BattleStates';
import type { Messages } from '../../../ids/messages';
import { Aux2BaseMgr } from '../Aux2BaseMgr';
import { Aux2Mgr } from '../Aux2Mgr';
import { toAttrPairs } from '../attrVals';
import type { Aux2FaxiangCfg } from './Aux2FaxiangCfg';

/**
 * `ck` is the item id of a book and `cv` its level; the index in the list is the place.
 */
type Books = Messages['CommonKV1'][];
/**
 * Spliced into method names such as `getUpstarPerHp`, so the spelling must match the methods of
 * the configuration.
 */
type Basic = 'Hp' | 'Atk' | 'Def';
/** Places for books, learnt or not. */
export const BOOK_PLACES = 6;
const noBook = { ck: 0, cv: 0 };

/**
 * A function, not a constant, so that `clear` gets a new map and list and no books survive from
 * before.
 */
const nothing = () => ({ books: new Map<number, Books>(), slots: [] as number[], popFlag: false });

/**
 * The player's faxiang. Each has a level (`skillUpStar`), a star that is filled with exp (`lv`, `exp`) and a stage of nine stars,
 * and learns books. They stand in slots of their own, not in a line-up.
 */
export class Aux2FaxiangMgr extends Aux2BaseMgr {
  static readonly MAX_STAGE_STAR_COUNT = 9;
  private own = nothing();

  protected override get cfg(): Aux2FaxiangCfg {
    return Aux2Mgr.ins().getCfg(AuxType_faxiang);
  }
  override clear(): void {
    super.clear();
    this.own = nothing();
  }
  setZhanweiIds(slots: readonly number[]): void {
    this.own.slots = [...slots];
  }
  setBookInfos(infos: Messages['FaxianBookNty']['infos']): void {
    for (const { typeId, books } of infos) this.own.books.set(typeId, books);
  }
  /** The player has ticked not to be asked again before a book is forgotten. */
  getIsPopFlag(): boolean {
    return this.own.popFlag;
  }
  setIsPopFlag(flag: boolean): void {
    this.own.popFlag = flag;
  }

  override getUpgradeItemId(): number {
    return this.global('_shengji_dan_itemId');
  }
  getUpstageItemId(): number {
    return this.global('_shengjie_shi_itemId');
  }
  getUpstageBreakItemId(): number {
    return this.global('_shengjie_break_itemId');
  }
  /** The item that opens a slot. */
  getActiveZhanweiItemId(): number {
    return this.global('_zhanwei_item');
  }

  override getLv(typeId: number): number {
    return this.getInstInfo(typeId)?.skillUpStar ?? 0;
  }
  /** A level has no exp. */
  override getExp(): number {
    return 0;
  }
  override getStarLv(typeId: number): number {
    return this.getInstInfo(typeId)?.lv ?? 0;
  }
  override getStarExp(typeId: number): number {
    return this.getUpstarExp(typeId);
  }
  getUpstarExp(typeId: number): number {
    return this.getInstInfo(typeId)?.exp ?? 0;
  }
  getUpstageExp(typeId: number): number {
    return this.getStageExp(typeId);
  }
  getActSkillLv(typeId: number): number {
    return this.getStarLv(typeId);
  }
  /** Lit stars of the present stage. */
  getStageStarNum(typeId: number): number {
    // With 20 exp for a star, 65 exp light 3 stars and 200 light 9, the limit. Without a figure
    // for this stage the answer is 0 rather than a division by zero.
    const ofOne = this.cfg.getUpstageExp(typeId, this.getStageLv(typeId));
    return ofOne ? Math.min(Math.floor(this.getUpstageExp(typeId) / ofOne), Aux2FaxiangMgr.MAX_STAGE_STAR_COUNT) : 0;
  }

  override getUpHp(typeId: number, next = false, levelsOnly = false, noBase = false): number {
    return this.withLevel(typeId, next, super.getUpHp(typeId, next, levelsOnly, noBase));
  }
  override getUpAtk(typeId: number, next = false, levelsOnly = false, noBase = false): number {
    return this.withLevel(typeId, next, super.getUpAtk(typeId, next, levelsOnly, noBase));
  }
  override getUpDef(typeId: number, next = false, levelsOnly = false, noBase = false): number {
    return this.withLevel(typeId, next, super.getUpDef(typeId, next, levelsOnly, noBase));
  }
  /**
   * Raises all that the base class worked out: 1304 with 15 per cent gives 1499.6, floored to
   * 1499. `next` also went into the `super` call, so value and percentage belong to the same
   * coming level.
   */
  private withLevel(typeId: number, next: boolean, value: number): number {
    return Math.floor(value * (1 + this.cfg.getUpgradeTotalAttr(typeId, this.getLv(typeId) + Number(next)) / 100));
  }
  getUpCrit(typeId: number): number {
    return this.isActive(typeId) ? this.cfg.getBaseCrit(typeId) : 0;
  }
  getUpCritAdd(typeId: number): number {
    return this.isActive(typeId) ? this.cfg.getBaseCritAdd(typeId) : 0;
  }

  /** What its stars give. `finishedOnly`: without the exp inside the present one. */
  getUpstarHp(typeId: number, next = false, finishedOnly = false): number {
    return this.ofStars(typeId, 'Hp', next, finishedOnly);
  }
  getUpstarAtk(typeId: number, next = false, finishedOnly = false): number {
    return this.ofStars(typeId, 'Atk', next, finishedOnly);
  }
  getUpstarDef(typeId: number, next = false, finishedOnly = false): number {
    return this.ofStars(typeId, 'Def', next, finishedOnly);
  }
  private ofStars(typeId: number, attr: Basic, next: boolean, finishedOnly: boolean): number {
    if (!this.isActive(typeId)) return 0;
    const { cfg } = this;
    const run = {
      from: 1,
      level: this.getStarLv(typeId) + Number(next),
      exp: finishedOnly ? undefined : this.getUpstarExp(typeId),
      need: (star: number) => cfg.getUpstarExp(typeId, star),
      steps: 'whole',
    } as const;
    return sumOneAttr(run, (star) => cfg[`getUpstarPer${attr}`](typeId, star));
  }

  /** What its stages give. `next`: when the next one is reached; `stagesOnly`: without the nine stars of those that are finished. */
  getUpstageHp(typeId: number, next = false, stagesOnly = false): number {
    return this.ofStages(typeId, 'Hp', next, stagesOnly);
  }
  getUpstageAtk(typeId: number, next = false, stagesOnly = false): number {
    return this.ofStages(typeId, 'Atk', next, stagesOnly);
  }
  getUpstageDef(typeId: number, next = false, stagesOnly = false): number {
    return this.ofStages(typeId, 'Def', next, stagesOnly);
  }
  /**
   * Say a step is 10 exp, the stage is 1 with 45 exp at 3 a step, and stage 0 gave 100 and took 20
   * exp a star at 2 a step. That is 4 x 3 + 100 + 2 x 2 x 9 = 148. The fixed gain of a stage
   * counts once the stage is behind, as the loop stops before the present one.
   */
  private ofStages(typeId: number, attr: Basic, next: boolean, stagesOnly: boolean): number {
    if (!this.isActive(typeId)) return 0;
    const { cfg } = this;
    const stage = this.getStageLv(typeId) + Number(next);
    const gain = (exp: number, at: number): number => Math.floor(exp / Aux2BaseMgr.UPGRADE_EXP) * cfg[`getUpstagePer${attr}`](typeId, at);
    // With `next` the present stage falls inside the loop, which counts its nine stars in full, so
    // its exp must not be added again.
    let sum = next ? 0 : gain(this.getUpstageExp(typeId), stage);
    for (let at = 0; at < stage; at++) {
      sum += cfg[`getUpstage${attr}`](typeId, at);
      // Rounded down for each star before the nine are multiplied: 25 exp a star at steps of 10
      // give 18 steps, not 22.
      if (!stagesOnly) sum += gain(cfg.getUpstageExp(typeId, at), at) * Aux2FaxiangMgr.MAX_STAGE_STAR_COUNT;
    }
    return sum;
  }
  /** By how many per cent the stage raises all attributes of the bare faxiang. */
  getUpstageTotalUpAttr(typeId: number, next = false): number {
    // The table holds a share, and rounding removes what binary fractions leave: 0.07 x 100 is
    // 7.000000000000001.
    return Math.round(this.cfg.getUpstageAttrUpgrade(typeId, this.getStageLv(typeId) + Number(next)) * 100);
  }
  getDisplayUpstageHp(typeId: number, next = false): number {
    return this.getUpstageHp(typeId, next);
  }
  getDisplayUpstageAtk(typeId: number, next = false): number {
    return this.getUpstageAtk(typeId, next);
  }
  getDisplayUpstageDef(typeId: number, next = false): number {
    return this.getUpstageDef(typeId, next);
  }

  /**
   * Covers bare values and level alone; `getFaxiangFc` has the rest too.
   */
  override getFc(typeId: number): number {
    return this.getUpgradeFc(typeId);
  }
  /** The capacity of the bare faxiang with its level; for one that is not active, what it would bring. */
  getUpgradeFc(typeId: number): number {
    const { cfg } = this;
    // Read straight from the tables, since `getUpCrit` and `getUpCritAdd` answer 0 for a faxiang
    // that is not active.
    if (!this.isActive(typeId))
      return fcOfMerged(
        toFive(cfg.getBaseHp(typeId), cfg.getBaseAtk(typeId), cfg.getBaseDef(typeId), cfg.getBaseCrit(typeId), cfg.getBaseCritAdd(typeId)),
      );
    return this.cachedFc(typeId, () => fcOfMerged(this.levelAttrs(typeId)));
  }
  getUpstarFc(typeId: number): number {
    return fcOfTotals(this.getUpstarHp(typeId), this.getUpstarAtk(typeId), this.getUpstarDef(typeId));
  }
  getUpstageFc(typeId: number): number {
    return fcOfTotals(this.getUpstageHp(typeId), this.getUpstageAtk(typeId), this.getUpstageDef(typeId));
  }
  getUpskillFc(typeId: number): number {
    return fcOfEach(this.bookAttrs(typeId));
  }
  private levelAttrs(typeId: number): AttrPair[] {
    return toFive(this.getUpHp(typeId), this.getUpAtk(typeId), this.getUpDef(typeId), this.getUpCrit(typeId), this.getUpCritAdd(typeId));
  }
  /**
   * Empty places add nothing, as `getBookAttrs` answers an empty list for book 0.
   */
  private bookAttrs(typeId: number): AttrPair[] {
    return this.getFaxiangBookInfo(typeId).flatMap(({ ck, cv }) => toAttrPairs(this.cfg.getBookAttrs(ck, cv)));
  }
  /**
   * The parts are joined, not merged, so life, attack and defence come several times and whoever
   * reads the list has to add them up.
   */
  override attrsInFight(typeId: number): AttrPair[] {
    return [
      ...this.levelAttrs(typeId),
      ...basicAttrs(this.getUpstarHp(typeId), this.getUpstarAtk(typeId), this.getUpstarDef(typeId)),
      ...basicAttrs(this.getUpstageHp(typeId), this.getUpstageAtk(typeId), this.getUpstageDef(typeId)),
      ...this.bookAttrs(typeId),
    ];
  }
  /** One faxiang with all that it has. */
  getFaxiangFc(typeId: number): number {
    // For a faxiang that is not active this still holds what activation would bring, through
    // `getUpgradeFc`.
    return this.getUpskillFc(typeId) + this.getUpgradeFc(typeId) + this.getUpstarFc(typeId) + this.getUpstageFc(typeId);
  }

  /** A book with its level for each place; book 0 for an empty one. */
  getFaxiangBookInfo(typeId: number): Books {
    // The length is fixed: two learnt books are followed by four empty places, and anything past
    // the sixth is cut off. Empty places share one `noBook` object, so callers must not change an
    // entry.
    const books = this.own.books.get(typeId) ?? [];
    return Array.from({ length: BOOK_PLACES }, (_, i) => books[i] ?? noBook);
  }
  getFaxiangBookCount(typeId: number): number {
    return this.getFaxiangBookInfo(typeId).filter(({ ck }) => ck > 0).length;
  }
  /** The books in the bag. */
  getAllBookItems(): BagItem[] {
    return BagMgr.ins()
      .getAllItems()
      .filter(({ itemId, count }) => count > 0 && this.cfg.getBookType(itemId) > 0);
  }

  /** The opened slots, from 1. */
  getZhanweiIds(): readonly number[] {
    return this.own.slots;
  }
  /**
   * There is no standing by here: whoever has a slot fights, and the others rest.
   */
  override getBattleState(typeId: number): number {
    return this.getBattlePos(typeId) < 0 ? Aux2BattleState_Rest : Aux2BattleState_Battle;
  }
  /** The types of faxiang in the slots, and those that the player owns. */
  getBattleTypes(): number[] {
    // Empty slots are dropped first, or they would add a type 0 to the list.
    return this.typesOf(this.getBattleIds().filter((typeId) => typeId > 0));
  }
  getActiveTypes(): number[] {
    return this.typesOf(this.getInstIds());
  }
  private typesOf(typeIds: readonly number[]): number[] {
    return [...new Set(typeIds.map((typeId) => this.cfg.getType(typeId)))];
  }
}

/**
 * A const, so it cannot be called until the module has run past this line; the methods call it
 * later, but a static field of the class could not.
 */
const toFive = (hp: number, atk: number, def: number, crit: number, critAdd: number): AttrPair[] => [
  ...basicAttrs(hp, atk, def),
  [AttrType_Crit, crit],
  [AttrType_CritAdd, critAdd],
];
