/*
 * Holds what the server last told of destiny, the guard, its skills and the true bodies, and
 * derives from it what panels and badges ask for. The push handlers write through the setters, and
 * the getters join that state with TianmingCfg at each call, so no derived value can grow stale.
 * The lowest body level matters beyond its own body: it sets the tempering level and the ceiling
 * for all bodies.
 */
import { type AttrPair, fcOfEach, sumAttrs } from '../../../common/growth/fcSums';
import type { Messages } from '../../../ids/messages';
import { singleState } from '../../../platform/single';
import { QishouState } from './QishouState';
import { TianmingCfg } from './TianmingCfg';

type Info = Messages['TianMing2Nty'];
const cfg = (): TianmingCfg => TianmingCfg.ins();
/**
 * Slot numbers from 1, so the entry at index i of a list made from them belongs to slot i + 1.
 */
const SLOTS = Array.from({ length: TianmingCfg.ZHENSHEN_ITEM_NUM }, (_, i) => i + 1);
/** In ten thousandths. */
const WHOLE = 10_000;

/**
 * A function and not a constant, because the level setters write into the object. A shared one
 * would keep the old levels after clear.
 */
const nothing = () => ({
  lv: 0,
  /** Of the guard (huyou), which the server calls tianyuan. */
  huyouLv: 0,
  bodies: new Map<number, Info['zhenShen'][number]>() as ReadonlyMap<number, Info['zhenShen'][number]>,
  skillLvs: new Map<number, number>() as ReadonlyMap<number, number>,
});

/** The player's destiny (tianming) with all that belongs to it, as the server told it. */
export class TianmingMgr extends QishouState {
  static ins = singleState(() => new TianmingMgr());
  private fromServer = nothing();

  override clear(): void {
    super.clear();
    this.fromServer = nothing();
  }
  setTianmingLv(lv: number): void {
    this.fromServer.lv = lv;
  }
  setHuyouLv(lv: number): void {
    this.fromServer.huyouLv = lv;
  }
  setZhenshenInfos(infos: Info['zhenShen']): void {
    // The whole map is replaced, so a body that the push leaves out counts as not active again.
    this.fromServer.bodies = new Map(infos.map((one) => [one.id, one]));
  }
  setSkillInfos(infos: Info['skillInfo']): void {
    this.fromServer.skillLvs = new Map(infos.map(({ id, lv }) => [id, lv]));
  }

  getTianmingLv(): number {
    return this.fromServer.lv;
  }
  getHuyouLv(): number {
    return this.fromServer.huyouLv;
  }
  getHuyouSkillLv(id: number): number {
    return this.fromServer.skillLvs.get(id) ?? 0;
  }
  getHuyouSkillAttrs(): AttrPair[] {
    const ids = cfg().getHuyouSkillIds();
    return sumAttrs(ids.flatMap((id) => cfg().getHuyouSkillLvAttrs(id, this.getHuyouSkillLv(id))));
  }
  /** 0 until all bodies are far enough: tempering follows the lowest of them. */
  getDuantiLv(): number {
    return cfg().getDuantiLvByZhenshen(this.getZhenshenMinLv());
  }

  isZhenshenActive(id: number): boolean {
    // Being listed is not enough: the level must also have reached the lowest one that the
    // configuration gives for this body.
    return this.fromServer.bodies.has(id) && this.getZhenshenLv(id) >= cfg().getZhenshenUpgradeMinLv(id);
  }
  /** Below 0 until it is active. */
  getZhenshenLv(id: number): number {
    return this.fromServer.bodies.get(id)?.lv ?? -1;
  }
  /** Inside the level. Slots count from 1. */
  getZhenshenItemUseCnt(id: number, slot: number): number {
    return this.fromServer.bodies.get(id)?.used[slot - 1] ?? 0;
  }
  getZhenshenMinLv(): number {
    const lvs = cfg()
      .getZhenshenIds()
      .map((id) => this.getZhenshenLv(id));
    // Math.min without arguments is Infinity, so an empty list gives -1 instead. A single body
    // that is not listed also brings the result down to -1.
    return lvs.length ? Math.min(...lvs) : -1;
  }
  /** As far as all bodies may rise now. */
  getZhenshenCeiling(): number {
    return cfg().getZhenshenPerMaxLv(cfg().getZhenshenCurLimitId(this.getZhenshenMinLv()));
  }
  /** Whatever the bag holds. */
  canZhenshenUseItem(id: number, slot: number): boolean {
    const lv = this.getZhenshenLv(id);
    // Strictly below both limits: a body that stands at the ceiling eats nothing more until the
    // lowest body has risen far enough.
    const isBelowTop = lv < Math.min(cfg().getZhenshenUpgradeMaxLv(id), this.getZhenshenCeiling());
    return this.isZhenshenActive(id) && isBelowTop && this.getZhenshenItemUseCnt(id, slot) < cfg().getZhenshenUpgradeCostCnt(id, lv, slot);
  }
  /** It has eaten all that the level takes; there is nothing to eat at the top. */
  isZhenshenFull(id: number): boolean {
    const lv = this.getZhenshenLv(id);
    const needs = SLOTS.map((slot) => cfg().getZhenshenUpgradeCostCnt(id, lv, slot));
    // Needs of 2, 2 and 1 are met by 2, 2 and 1 eaten. Where all needs are 0, the second test
    // alone would pass, so the first one is required.
    return needs.some((need) => need > 0) && needs.every((need, i) => this.getZhenshenItemUseCnt(id, i + 1) >= need);
  }
  getZhenshenAttrs(id: number): AttrPair[] {
    const active = cfg().getZhenshenActiveAttrs(id);
    // Before activation this is what activation would give, without food or bonus.
    if (!this.isZhenshenActive(id)) return sumAttrs(active);
    // A bonus of 100 makes the rate 10100, so 1160 becomes 1171.6 and is floored to 1171. Equal
    // types are summed before that, so each is rounded once.
    const rate = WHOLE + cfg().getZhenshenUpgradeAttrAdd(id, this.getZhenshenLv(id));
    return sumAttrs([...active, ...this.eatenAttrs(id)]).map(([type, value]) => [type, Math.floor((value * rate) / WHOLE)]);
  }
  getZhenshenFc(id: number): number {
    return fcOfEach(this.getZhenshenAttrs(id));
  }
  /** What the items of all levels have given. */
  private eatenAttrs(id: number): AttrPair[] {
    const lv = this.getZhenshenLv(id);
    const first = cfg().getZhenshenUpgradeMinLv(id);
    // Use counts are known only for the present level. A lower level must have been eaten in full,
    // so its whole cost counts.
    const eaten = (level: number, slot: number): number =>
      level < lv ? cfg().getZhenshenUpgradeCostCnt(id, level, slot) : this.getZhenshenItemUseCnt(id, slot);
    // From the first level up to and including the present one. The caller has already dealt with
    // inactive bodies, so there is at least one.
    const levels = Array.from({ length: lv - first + 1 }, (_, i) => first + i);
    return levels.flatMap((level) =>
      SLOTS.flatMap((slot) =>
        cfg()
          .getZhenshenUpgradePerAttr(id, level, slot)
          .map(([type, value]): AttrPair => [type, value * eaten(level, slot)]),
      ),
    );
  }
}
