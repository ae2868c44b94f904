/*
 * Keeps what the server tells of the souls, tactics and skills of each shenmo, and turns it into
 * attributes and capacity with the help of the tables. The setters store by `typeId` and replace
 * the former entry of that shenmo; the getters answer 0 for what has not been told. Levels, stars
 * and pills are inherited. Souls and tactics are summed separately, then join the shenmo's own
 * values for a fight, or the pills for the capacity.
 */
import { type AttrPair, fcOfMerged } from '../../../common/growth/fcSums';
import { AttrType_Atk, AttrType_Defense, AttrType_Hp } from '../../../ids/attrTypes';
import { AuxType_yijieshenmo } from '../../../ids/auxTypes';
import type { Messages } from '../../../ids/messages';
import { Aux2Mgr } from '../Aux2Mgr';
import { type AttrVal, sumByType, toAttrPairs, toAttrVals } from '../attrVals';
import { OwnLevelsMgr } from '../OwnLevelsMgr';
import type { Aux2YiJieShenMoCfg } from './Aux2YiJieShenMoCfg';

type Souls = Messages['ShenmoYinghun'];
/** Levels of souls or tactics, by their ids. */
type Levels = ReadonlyMap<number, number>;
/**
 * If an id comes twice, the later pair wins.
 */
const toLevels = (pairs: Messages['CommonKV1'][]): Levels => new Map(pairs.map(({ ck, cv }) => [ck, cv]));
/**
 * One empty map shared by all lookups that find nothing; its read-only type keeps callers from
 * filling it.
 */
const none: Levels = new Map();

/**
 * A function, so that each call makes new maps and `clear` cannot hand back filled ones.
 */
const nothing = () => ({
  souls: new Map<number, { levels: Levels; count: number }>(),
  tactics: new Map<number, Levels>(),
  /** The skill in each slot, with its level. */
  skills: new Map<number, Levels>(),
});

/** The player's shenmo: each swallows souls, which raise its tactics, and has slots for skills. */
export class Aux2YiJieShenMoMgr extends OwnLevelsMgr {
  private own = nothing();

  protected override get cfg(): Aux2YiJieShenMoCfg {
    return Aux2Mgr.ins().getCfg(AuxType_yijieshenmo);
  }
  override clear(): void {
    super.clear();
    this.own = nothing();
  }
  /**
   * The entry is replaced whole, so a soul that the message leaves out falls back to level 0. The
   * count of swallowed souls is stored as sent, not worked out from the levels.
   */
  setYinghunInfo({ typeId, souls, soulCnt }: Souls): void {
    this.own.souls.set(typeId, { levels: toLevels(souls), count: soulCnt });
  }
  /**
   * Takes the same message type as `setYinghunInfo` but reads only the tactics; each setter leaves
   * the other's part alone.
   */
  setTacticsInfo({ typeId, tactics }: Souls): void {
    this.own.tactics.set(typeId, toLevels(tactics));
  }
  /**
   * Maps the index of a slot to a skill id. The level is not stored, as the id leads to it through
   * the tables. A shenmo that is not in the list keeps its skills.
   */
  setSkillInfos(infos: Messages['ShenmoSkillNty']['infos']): void {
    for (const { typeId, skills } of infos) this.own.skills.set(typeId, new Map(skills.map(({ index, skillId }) => [index, skillId])));
  }

  /** The star is paid with the shenmo's activation item, and gives the values of its row. */
  getShenmoAttrs(typeId: number): AttrVal[] {
    const { cfg } = this;
    const star = this.getStarLv(typeId);
    // While the shenmo is not active, the bare values of the table are given, so a panel can show
    // one that is not owned. Levels and star count only once it is active; the other base
    // attribute is there in both cases.
    const isActive = this.isActive(typeId);
    return toAttrVals([
      [AttrType_Hp, isActive ? this.getUpHp(typeId) + cfg.getUpstarHp(typeId, star) : cfg.getBaseHp(typeId)],
      [AttrType_Atk, isActive ? this.getUpAtk(typeId) + cfg.getUpstarAtk(typeId, star) : cfg.getBaseAtk(typeId)],
      [AttrType_Defense, isActive ? this.getUpDef(typeId) + cfg.getUpstarDef(typeId, star) : cfg.getBaseDef(typeId)],
      cfg.getBaseOtherAttr(typeId),
    ]);
  }

  override attrsInFight(typeId: number): AttrPair[] {
    // The three lists are joined without `sumByType`, so life from the shenmo and life from a soul
    // enter as separate entries.
    return toAttrPairs([...this.getShenmoAttrs(typeId), ...this.getYinghunTotalAttr(typeId), ...this.getTacticsTotalAttr(typeId)]);
  }

  getYinghunUpgradeItemId(): number {
    return this.global('_yinghun_upgrade_item_id');
  }
  getYinghunLv(typeId: number, soulId: number): number {
    return this.own.souls.get(typeId)?.levels.get(soulId) ?? 0;
  }
  isYinghunUnlock(typeId: number, soulId: number): boolean {
    // Only the level is compared, not whether the shenmo is active; a soul that needs level 0 is
    // therefore unlocked at once.
    return this.getLv(typeId) >= this.cfg.getYinghunUnlockLevel(soulId);
  }
  isYinghunMaxLevel(typeId: number, soulId: number): boolean {
    // Uses >= so that a level beyond the last row also counts as the top.
    return this.getYinghunLv(typeId, soulId) >= this.cfg.getYinghunMaxLevel(soulId);
  }
  /**
   * The shenmo makes no difference to the result: a soul gives the same at the same level to each
   * of them.
   */
  getYinghunAttrs(_typeId: number, soulId: number, lv: number): AttrVal[] {
    return this.cfg.getYinghunAttrs(soulId, lv);
  }
  getYinghunTotalSoulCnt(typeId: number): number {
    return this.own.souls.get(typeId)?.count ?? 0;
  }
  getYinghunTotalAttr(typeId: number): AttrVal[] {
    const levels = this.own.souls.get(typeId)?.levels ?? none;
    // If one soul gives 100 life and another 50, a single entry of 150 comes out; types whose sum
    // is 0 are dropped.
    return sumByType([...levels].flatMap(([soulId, lv]) => this.cfg.getYinghunAttrs(soulId, lv))).filter(({ attrVal }) => attrVal > 0);
  }
  /** The capacity of souls, tactics and pills together. */
  getYinghunTotalFc(typeId: number): number {
    // The pill getters take no `typeId`, so this share is the same whichever shenmo is asked for.
    const pills = toAttrVals([
      [AttrType_Hp, this.getPillTotalHp()],
      [AttrType_Atk, this.getPillTotalAtk()],
      [AttrType_Defense, this.getPillTotalDef()],
    ]);
    // The same attribute may come from souls, tactics and pills, so it is summed by type before
    // the capacity is worked out.
    return fcOfMerged(toAttrPairs(sumByType([...this.getYinghunTotalAttr(typeId), ...this.getTacticsTotalAttr(typeId), ...pills])));
  }

  getTactivsLv(typeId: number, tacticsId: number): number {
    return this.own.tactics.get(typeId)?.get(tacticsId) ?? 0;
  }
  isTacticsUnlock(typeId: number, tacticsId: number): boolean {
    return this.getLv(typeId) >= this.cfg.getTacticsUnlockLevel(tacticsId);
  }
  isTacticsMaxLevel(typeId: number, tacticsId: number): boolean {
    return this.getTactivsLv(typeId, tacticsId) >= this.cfg.getTacticsMaxLevel(tacticsId);
  }
  getTacticsTotalAttr(typeId: number): AttrVal[] {
    const levels = this.own.tactics.get(typeId) ?? none;
    // Unlike a soul's level, that of a tactics is looked up as it stands, without a cap at the
    // top.
    return sumByType([...levels].flatMap(([tacticsId, lv]) => this.cfg.getTacticsAttrs(tacticsId, lv))).filter(({ attrVal }) => attrVal > 0);
  }

  isSkillOpen(typeId: number, index: number): boolean {
    // `isActive` is asked as well because a slot with an opening level of 0 would otherwise be
    // open on a shenmo that is not owned.
    return this.isActive(typeId) && this.getLv(typeId) >= this.cfg.getSkillOpenLv(index);
  }
  hasSkill(typeId: number, index: number): boolean {
    return this.getSkillId(typeId, index) > 0;
  }
  /**
   * 0 stands for an empty slot as well as for an unknown shenmo, and `hasSkill` relies on that.
   */
  getSkillId(typeId: number, index: number): number {
    return this.own.skills.get(typeId)?.get(index) ?? 0;
  }
  isSkillMaxLv(typeId: number, index: number): boolean {
    // An empty slot has id 0; without a row for it the level is 0, which is below any positive
    // top.
    return this.cfg.getShenmoPassiveSkillLv(this.getSkillId(typeId, index)) >= this.cfg.getSkillMaxLv();
  }
}
