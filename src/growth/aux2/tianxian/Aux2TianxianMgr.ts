/*
 * Keeps the player's tianxian souls and active bonds as the server reports them, and works out the
 * attributes and fighting capacity that follow. Setters store messages, getters fall back to table
 * minimums or zero where nothing has arrived, and the sums are built from those getters. Two
 * results are put together from the same parts: the attribute list for a fight, and the capacity
 * shown to the player. A new source of attributes therefore has to be added to both.
 */
import { type AttrPair, basicAttrs, fcOfEach, fcOfMerged, fcOfTotals } from '../../../common/growth/fcSums';
import { sumLevels, sumOneAttr } from '../../../common/growth/levelSums';
import { AttrType_XianAtk, AttrType_XianAtk0, AttrType_XianDef } from '../../../ids/attrTypes';
import { AuxType_tianxian } from '../../../ids/auxTypes';
import type { Messages } from '../../../ids/messages';
import { ArmourMgr } from '../../aux1/armour/ArmourMgr';
import { Aux2Mgr } from '../Aux2Mgr';
import { toAttrPairs } from '../attrVals';
import { OwnLevelsMgr } from '../OwnLevelsMgr';
import { Aux2TianxianCfg } from './Aux2TianxianCfg';
import { TianxianXianyuanCfg } from './TianxianXianyuanCfg';

type Soul = Messages['TianxianHuahun'];
export interface HuahunAttr {
  attrType: number;
  attrVal: number;
}
const xianAttrs = (atk: number, atk0: number, def: number): AttrPair[] => [
  [AttrType_XianAtk, atk],
  [AttrType_XianAtk0, atk0],
  [AttrType_XianDef, def],
];

/**
 * A function and not a constant, so that each `clear` gets new containers and nothing of the
 * former state is left in them.
 */
const nothing = () => ({ souls: new Map<number, Soul>(), xianyuans: new Set<number>() });

/** The player's tianxian: beside level, star and stage, the soul of each and the bonds between them. */
export class Aux2TianxianMgr extends OwnLevelsMgr {
  static readonly HUAHUN_NUM = Aux2TianxianCfg.HUAHUN_NUM;
  static readonly HUAHUN_ATTR_NUM = Aux2TianxianCfg.HUAHUN_ATTR_NUM;
  private own = nothing();

  protected override get cfg(): Aux2TianxianCfg {
    return Aux2Mgr.ins().getCfg(AuxType_tianxian);
  }
  override clear(): void {
    super.clear();
    this.own = nothing();
  }
  setHuahunInfos(souls: readonly Soul[]): void {
    // Souls are merged by id: one that is sent again replaces its old entry as a whole, the others
    // stay. This lets a single upgrade answer use the same path as the full list.
    for (const soul of souls) this.own.souls.set(soul.tianxianId, soul);
  }
  setHuahunUpgradeInfo({ retcode, info }: Messages['TianxianHuahunRes']): void {
    // An answer with a nonzero `retcode` or without `info` leaves the stored soul as it was.
    if (!retcode && info) this.setHuahunInfos([info]);
  }
  setXianyuanIds(ids: readonly number[]): void {
    // Unlike the souls, the bonds are replaced as a set, so the caller must pass all active ids;
    // one that is left out counts as inactive.
    this.own.xianyuans = new Set(ids);
  }

  getHuahunStage(typeId: number): number {
    return this.own.souls.get(typeId)?.stage ?? 0;
  }
  getHuahunLv(typeId: number, slot: number): number {
    // A slot the server has not sent stands at the lowest level of the table, so callers need no
    // check for a missing soul.
    return this.slot(typeId, slot)?.lv ?? this.cfg.getHuahunUpgradeMinLv(slot, typeId);
  }
  getHuahunExp(typeId: number, slot: number): number {
    return this.slot(typeId, slot)?.exp ?? 0;
  }
  /** The slot that is raised next. */
  getHuahunUpgradeId(typeId: number): number {
    // `??` keeps a 0 from the server, which means that no slot is due. Without a soul the answer
    // is 1, so `canHuahunUpgrade` is true and slot 1 comes first.
    return this.own.souls.get(typeId)?.upgradeId ?? 1;
  }
  /** A slot is due; otherwise the stage is. */
  canHuahunUpgrade(typeId: number): boolean {
    return this.getHuahunUpgradeId(typeId) > 0;
  }
  getHuahunSkillLv(typeId: number, stage: number): number {
    return this.cfg.getHuahunUpstageSkillLv(typeId, stage);
  }
  isInHuahunAttrs(list: readonly HuahunAttr[], attrType: number): boolean {
    return list.some((attr) => attr.attrType === attrType);
  }
  private slot(typeId: number, slot: number): Soul['slots'][number] | undefined {
    return this.own.souls.get(typeId)?.slots.find(({ huahunId }) => huahunId === slot);
  }

  isXianyuanActive(xianyuanId: number): boolean {
    return this.own.xianyuans.has(xianyuanId);
  }
  /** An activated bond wakes its xian skill. */
  checkXianyuanSkillActive(typeId: number): boolean {
    // One active bond that names the tianxian is enough, whether or not its other members are
    // owned.
    return [...this.own.xianyuans].some((id) => TianxianXianyuanCfg.ins().getTianxianIds(id).includes(typeId));
  }
  getXianyuanFc(): number {
    return [...this.own.xianyuans].reduce((sum, id) => sum + TianxianXianyuanCfg.ins().getFc(id), 0);
  }

  /** Only life has a value for the stage itself; attack and defence come from its exp. */
  getUpstageHp(typeId: number, next = false): number {
    const { cfg } = this;
    return this.stagePart(
      typeId,
      next,
      (stage) => cfg.getUpstagePerHp(typeId, stage),
      (stage) => cfg.getUpstageHp(typeId, stage),
    );
  }
  getUpstageAtk(typeId: number, next = false): number {
    return this.stagePart(typeId, next, (stage) => this.cfg.getUpstagePerAtk(typeId, stage));
  }
  getUpstageDef(typeId: number, next = false): number {
    return this.stagePart(typeId, next, (stage) => this.cfg.getUpstagePerDef(typeId, stage));
  }
  getUpstageXianAtk(typeId: number): number {
    // Reads the row of the current stage alone, with 0 where the table has none. It does not add
    // up stages or exp as `stagePart` does.
    return this.cfg.getUpstageXianAtk(typeId, this.getStageLv(typeId));
  }
  getUpstageXianAtk0(typeId: number): number {
    return this.cfg.getUpstageXianAtk0(typeId, this.getStageLv(typeId));
  }
  getUpstageXianDef(typeId: number): number {
    return this.cfg.getUpstageXianDef(typeId, this.getStageLv(typeId));
  }
  private stagePart(typeId: number, next: boolean, perStep: (stage: number) => number, flat?: (stage: number) => number): number {
    // A tianxian that is not owned gets 0, also when the next stage is asked for.
    if (!this.isActive(typeId)) return 0;
    // For the preview, the level is one higher and the exp is left out: at stage 3 with 40 exp,
    // `next` computes stage 4 without the 40.
    const run = {
      from: this.cfg.getUpstageMinLv(typeId),
      level: this.getStageLv(typeId) + (next ? 1 : 0),
      exp: next ? undefined : this.getStageExp(typeId),
      need: (stage: number) => this.cfg.getUpstageExp(typeId, stage),
      steps: 'whole',
    } as const;
    return sumOneAttr(run, perStep, flat);
  }

  /** What the slots of its soul give, each attribute once. */
  getHuahunUpgradeAttrs(typeId: number): HuahunAttr[] {
    const sums = new Map<number, number>();
    for (let slot = 1; slot <= Aux2TianxianMgr.HUAHUN_NUM; slot++) {
      // Slots can give the same attribute, so values are added per type: 10 from slot 1 and 5 from
      // slot 3 become one entry of 15.
      for (const [attrType, value] of this.slotAttrs(typeId, slot)) sums.set(attrType, (sums.get(attrType) ?? 0) + value);
    }
    return Array.from(sums, ([attrType, attrVal]) => ({ attrType, attrVal }));
  }
  private slotAttrs(typeId: number, slot: number): AttrPair[] {
    const { cfg } = this;
    // The reader counts attributes from 1 and returns an empty list where a level has fewer; those
    // are filtered out, which is what makes the cast to pairs hold.
    const perStep = (lv: number): AttrPair[] =>
      Array.from({ length: Aux2TianxianMgr.HUAHUN_ATTR_NUM }, (_, i) => cfg.getHuahunUpgradePerAttr(slot, typeId, lv, i + 1)).filter(
        (pair) => pair.length > 0,
      ) as AttrPair[];
    // The run starts at the slot's own lowest level, the same value that `getHuahunLv` falls back
    // to, so an unsent slot begins and ends at one level with 0 exp.
    const run = { from: cfg.getHuahunUpgradeMinLv(slot, typeId), level: this.getHuahunLv(typeId, slot), exp: this.getHuahunExp(typeId, slot) };
    return sumLevels({ ...run, need: (lv) => cfg.getHuahunUpgradeExp(slot, typeId, lv), steps: 'whole' }, perStep);
  }

  override getFc(typeId: number): number {
    // The xian attributes that a tianxian is born with count in both branches below. Only the
    // value of an owned one goes through the cache, so whatever changes its level must also renew
    // that cache.
    const xian = (): number => fcOfMerged(this.bornAttrs(typeId));
    if (!this.isActive(typeId)) return super.getFc(typeId) + xian();
    return this.cachedFc(typeId, () => fcOfTotals(this.getUpHp(typeId), this.getUpAtk(typeId), this.getUpDef(typeId)) + xian());
  }
  getHuahunFc(typeId: number): number {
    return fcOfEach(this.soulAttrs(typeId));
  }
  private bornAttrs(typeId: number): AttrPair[] {
    const { cfg } = this;
    return xianAttrs(cfg.getBaseXianAtk(typeId), cfg.getBaseXianAtk0(typeId), cfg.getBaseXianDef(typeId));
  }
  private starAttrs(typeId: number): AttrPair[] {
    const { cfg } = this;
    const star = this.getStarLv(typeId);
    return [
      ...basicAttrs(cfg.getUpstarHp(typeId, star), cfg.getUpstarAtk(typeId, star), cfg.getUpstarDef(typeId, star)),
      ...xianAttrs(cfg.getUpstarXianAtk(typeId, star), cfg.getUpstarXianAtk0(typeId, star), cfg.getUpstarXianDef(typeId, star)),
    ];
  }
  private stageAttrs(typeId: number): AttrPair[] {
    return [
      ...basicAttrs(this.getUpstageHp(typeId), this.getUpstageAtk(typeId), this.getUpstageDef(typeId)),
      ...xianAttrs(this.getUpstageXianAtk(typeId), this.getUpstageXianAtk0(typeId), this.getUpstageXianDef(typeId)),
    ];
  }
  private soulAttrs(typeId: number): AttrPair[] {
    const slots = toAttrPairs(this.getHuahunUpgradeAttrs(typeId));
    // The stage's attributes are appended without merging, so a type can occur twice here, once
    // from the slots and once from the stage. Entries with type 0 are dropped.
    return [...slots, ...this.cfg.getHuahunUpstageAttrs(typeId, this.getHuahunStage(typeId))].filter(([attrType]) => attrType > 0);
  }
  /**
   * The parts are joined without adding up equal types, so whoever uses the list must sum them.
   * Bonds have no entry of their own here; they appear in the total capacity instead.
   */
  override attrsInFight(typeId: number): AttrPair[] {
    return [
      ...super.attrsInFight(typeId),
      ...this.bornAttrs(typeId),
      ...this.starAttrs(typeId),
      ...this.stageAttrs(typeId),
      ...this.soulAttrs(typeId),
      ...ArmourMgr.ins().getMgr(AuxType_tianxian).getArmourAttrs(typeId),
    ];
  }
  /** One tianxian with all that it has. */
  getTianxianFc(typeId: number): number {
    // Level and inborn attributes are already in `getFc`, so only star, stage, soul and armour are
    // added. Stars and stages are merged separately, each within its own list.
    const grown = fcOfMerged(this.starAttrs(typeId)) + fcOfMerged(this.stageAttrs(typeId));
    return this.getFc(typeId) + grown + this.getHuahunFc(typeId) + ArmourMgr.ins().getMgr(AuxType_tianxian).getArmourFc(typeId);
  }
  /** The capacity of all tianxian that the player owns, and of their bonds. */
  getTianxianTotalFc(): number {
    // The bonds are the starting value of the sum, so they count once however many tianxian there
    // are: bonds of 20 and two tianxian of 100 and 50 give 170. With none owned, the bonds alone
    // remain.
    return this.getInstIds().reduce((sum, typeId) => sum + this.getTianxianFc(typeId), this.getXianyuanFc());
  }
}
