/*
 * Holds the state the server last sent for the magic level, the formations and the skins, and
 * works out attributes and capacities from it. The init methods replace whole parts of that state,
 * while the set and add methods change single entries. Sums are computed anew on each call, so
 * nothing has to be invalidated after a change. The magic level and the formations share one way
 * of summing, through `runTo` and `sumLevels`.
 */
import { fcOfMerged, fcOfTotals, totalOf } from '../../../common/growth/fcSums';
import { type LevelRun, sumLevels } from '../../../common/growth/levelSums';
import { AttrType_Atk, AttrType_Defense, AttrType_Hp } from '../../../ids/attrTypes';
import { AuxType_magic } from '../../../ids/auxTypes';
import type { Messages } from '../../../ids/messages';
import { singleState } from '../../../platform/single';
import { withProps } from '../../../platform/withProps';
import { RoleMgr } from '../../../role/RoleMgr';
import { ATTRTYPE_BASE_TO_PROP } from '../../../common/uiFormat';
import type { AuxBaseCfg } from '../../aux1/AuxBaseCfg';
import { AuxMgr } from '../../aux1/AuxMgr';
import { RingMgr } from '../ring/RingMgr';
import { MagicCfg } from './MagicCfg';

interface Grown {
  lv: number;
  /** The exp inside the present level. */
  exp: number;
}
/**
 * A function and not a constant, so that each use gets an object of its own. Level 1 is the start,
 * and also what a formation the server has not reported counts as.
 */
const untouched = (): Grown => ({ lv: 1, exp: 0 });
const nothing = () => ({
  level: untouched(),
  zhenfas: new Map<number, Grown>(),
  skinIds: new Set<number>(),
  skinId: 0,
  wornOnce: new Set<number>(),
});

/** The magic level, the formations (zhenfa), the magic skins and, through its base, the rings. */
export class MagicMgr extends RingMgr {
  static ins = singleState(() => new MagicMgr());
  private fromServer = nothing();

  /**
   * The rings' state lives in the base class, so the call to `super` is needed to drop it too.
   */
  override clear(): void {
    super.clear();
    this.fromServer = nothing();
  }

  initMagicInfo({ lv, exp, zhenfas }: Messages['MagicInfoNty']): void {
    this.setMagicLevel({ lv, exp });
    // The map is replaced, not merged: a formation absent from the message falls back to level 1
    // with no exp.
    this.fromServer.zhenfas = new Map(zhenfas.map(({ typeId, lv, exp }) => [typeId, { lv, exp }]));
  }
  setMagicLevel({ lv, exp }: Grown): void {
    this.fromServer.level = { lv, exp };
  }
  getMagicLv(): number {
    return this.fromServer.level.lv;
  }
  getMagicExp(): number {
    return this.fromServer.level.exp;
  }
  /** Attribute type to value. `finishedOnly`: without what the exp inside the level gives. */
  getMagicAttrs(lv: number, finishedOnly: boolean): Map<number, number> {
    const cfg = MagicCfg.ins();
    const need = (level: number): number => cfg.getMagicUpExp(level);
    // The exp is that of the present level, whatever `lv` is passed. For another level, pass
    // `finishedOnly`, or the present exp is counted inside that one.
    const run = runTo(lv, cfg.getMagicMaxLv(), finishedOnly ? undefined : this.getMagicExp(), need);
    return new Map(sumLevels(run, (level) => cfg.getMagicPerAttrs(level)));
  }
  getMagicFc(): number {
    return fcOfMerged(this.getMagicAttrs(this.getMagicLv(), false));
  }

  setMagicZhenfa({ typeId, lv, exp }: Grown & { typeId: number }): void {
    this.fromServer.zhenfas.set(typeId, { lv, exp });
  }
  getMagicZhenfaLv(id: number): number {
    return (this.fromServer.zhenfas.get(id) ?? untouched()).lv;
  }
  getMagicZhenfaExp(id: number): number {
    return this.fromServer.zhenfas.get(id)?.exp ?? 0;
  }
  /** The levels of all formations together, which unlock the magic skins. */
  getMagicZhenfaTotalLv(): number {
    // Goes by the config's formations, not by those the server reported, so each untouched one
    // adds 1: three formations of which one has reached level 5 give 5 + 1 + 1 = 7.
    return MagicCfg.ins()
      .getMagicZhenfaIds()
      .reduce((sum, id) => sum + this.getMagicZhenfaLv(id), 0);
  }
  getMagicZhenfaUpHp(id: number, lv: number, finishedOnly = false): number {
    return this.zhenfaAttr(AttrType_Hp, id, lv, finishedOnly);
  }
  getMagicZhenfaUpAtk(id: number, lv: number, finishedOnly = false): number {
    return this.zhenfaAttr(AttrType_Atk, id, lv, finishedOnly);
  }
  getMagicZhenfaUpDef(id: number, lv: number, finishedOnly = false): number {
    return this.zhenfaAttr(AttrType_Defense, id, lv, finishedOnly);
  }
  /**
   * Sums all attributes of the formation's levels and then picks one type, so each of the three
   * public getters runs the whole sum again.
   */
  private zhenfaAttr(attrType: number, id: number, lv: number, finishedOnly: boolean): number {
    const cfg = MagicCfg.ins();
    const need = (level: number): number => cfg.getMagicZhenfaUpExp(id, level);
    const run = runTo(lv, cfg.getMagicZhenfaMaxLv(id), finishedOnly ? undefined : this.getMagicZhenfaExp(id), need);
    return totalOf(
      sumLevels(run, (level) => cfg.getMagicZhenfaPerAttrs(id, level)),
      attrType,
    );
  }
  /** The capacity of a formation, with what its team attribute makes of the role's own. */
  getMagicZhenfaFc(id: number): number {
    const lv = this.getMagicZhenfaLv(id);
    const [type, ratio] = MagicCfg.ins().getMagicZhenfaTeamAttr(id, lv);
    // The team attribute's type lies a fixed offset above the base attribute it refers to;
    // subtracting the offset gives the type to look up on the role.
    const base = type - ATTRTYPE_BASE_TO_PROP;
    const own = fcOfTotals(this.getMagicZhenfaUpHp(id, lv), this.getMagicZhenfaUpAtk(id, lv), this.getMagicZhenfaUpDef(id, lv));
    // The ratio is in ten thousandths: with 50000 of the attribute on the role and a ratio of 200,
    // the share is 50000 * 200 / 10000 = 1000. The result follows the role's present value, so it
    // can change while the formation does not.
    return own + fcOfMerged([[base, (RoleMgr.ins().getAttrVal(base) * ratio) / 10000]]);
  }

  initMagicSkins({ skinIds, skinId, wornOnce }: Messages['MagicSkinInfoNty']): void {
    // Only the three skin fields are given; the sets drop duplicate ids, which would otherwise
    // count twice in the totals.
    withProps(this.fromServer, { skinIds: new Set(skinIds), skinId, wornOnce: new Set(wornOnce) });
  }
  addMagicSkinId(skinId: number): void {
    this.fromServer.skinIds.add(skinId);
  }
  isMagicSkinActive(skinId: number): boolean {
    return this.fromServer.skinIds.has(skinId);
  }
  /** The one that is worn, 0 for none. */
  setMagicSkinId(skinId: number): void {
    // Wearing a skin does not add it to `skinIds`; owning is recorded by `addMagicSkinId` or the
    // full list.
    this.fromServer.skinId = skinId;
    this.fromServer.wornOnce.add(skinId);
  }
  getMagicSkinId(): number {
    return this.fromServer.skinId;
  }
  isMagicSkinHuanhua(skinId: number): boolean {
    return this.fromServer.skinId === skinId;
  }
  /** The skin has been worn at least once. */
  checkHasHuanhua(skinId: number): boolean {
    return this.fromServer.wornOnce.has(skinId);
  }
  getMagicSkinCount(): number {
    return this.fromServer.skinIds.size;
  }
  getMagicSkinTotalHp(): number {
    return this.total((cfg, skinId) => cfg.getSkinHp(skinId));
  }
  getMagicSkinTotalAtk(): number {
    return this.total((cfg, skinId) => cfg.getSkinAtk(skinId));
  }
  getMagicSkinTotalDef(): number {
    return this.total((cfg, skinId) => cfg.getSkinDef(skinId));
  }
  getMagicSkinTotalFc(): number {
    return fcOfTotals(this.getMagicSkinTotalHp(), this.getMagicSkinTotalAtk(), this.getMagicSkinTotalDef());
  }
  /**
   * Adds up one config column over the owned skins, worn or not; with none owned the sum is 0.
   */
  private total(column: (cfg: AuxBaseCfg, skinId: number) => number): number {
    const cfg = AuxMgr.ins().getCfg(AuxType_magic);
    return [...this.fromServer.skinIds].reduce((sum, skinId) => sum + column(cfg, skinId), 0);
  }
}

/** A level beyond the table counts as the first one there. */
const runTo = (level: number, top: number, exp: number | undefined, need: LevelRun['need']): LevelRun => ({
  from: 1,
  level: Math.min(level, top + 1),
  exp,
  need,
  steps: 'share',
});
