import { type AttrPair, fcOfEach } from '../../../common/growth/fcSums';
import { sumLevels } from '../../../common/growth/levelSums';
import type { Messages } from '../../../ids/messages';
import { singleState } from '../../../platform/single';
import { ShengqiCfg } from './ShengqiCfg';

type Info = Messages['ShengqiInfoNty']['infos'][number];
type Pearl = Messages['ShengqiInfoNty']['lingzhu'][number];

/** The ten thousandths that make a whole. */
const WHOLE = 10_000;
/** Active artifacts come before all others. */
const ACTIVE = 100;
const cfg = (): ShengqiCfg => ShengqiCfg.ins();
const rowsOf = (rows: readonly { ck: number; cv: number }[] | undefined): AttrPair[] => (rows ?? []).map(({ ck, cv }) => [ck, cv]);
const isGained = ([, value]: AttrPair): boolean => value > 0;
const nothing = () => ({ shengqis: new Map<number, Info>(), pearls: new Map<number, Pearl>() });

/** The player's holy artifacts and spirit pearls, as the server last told them. */
export class ShengqiMgr {
  static ins = singleState(() => new ShengqiMgr());
  private fromServer = nothing();

  clear(): void {
    this.fromServer = nothing();
  }
  setInfos(infos: readonly Info[]): void {
    this.fromServer.shengqis = new Map(infos.map((one) => [one.id, one]));
  }
  setLingzhuInfos(lingzhu: readonly Pearl[]): void {
    this.fromServer.pearls = new Map(lingzhu.map((one) => [one.index, one]));
  }
  private one(id: number): Info | undefined {
    return this.fromServer.shengqis.get(id);
  }

  isShengqiActive(id: number): boolean {
    return !!this.one(id)?.active;
  }
  hasShengqiActive(): boolean {
    return [...this.fromServer.shengqis.values()].some(({ active }) => active);
  }
  getShengqiLv(id: number): number {
    return this.one(id)?.lv ?? 0;
  }
  /** The exp inside the present level. */
  getShengqiExp(id: number): number {
    return this.one(id)?.exp ?? 0;
  }
  /** The highest comes first in lists. */
  getShengqiOrder(id: number): number {
    return cfg().getShengqiQuality(id) + (this.isShengqiActive(id) ? ACTIVE : 0);
  }
  getShengqiSkillLv(id: number, skillId: number): number {
    return this.one(id)?.skills.find(({ ck }) => ck === skillId)?.cv ?? 0;
  }
  getShengqiAllLv(): number {
    return [...this.fromServer.shengqis.values()].reduce((sum, { lv }) => sum + lv, 0);
  }

  getShengheLv(id: number): number {
    return this.one(id)?.shengheLv ?? 0;
  }
  /** The exp of the core's level; when it fills the level, a break is due. */
  getShengheExp(id: number): number {
    return this.one(id)?.shengheExp ?? 0;
  }
  getShengheUpgradeRatio(id: number, lv: number): number {
    return cfg().getShengheRatio(id, lv);
  }
  getKeyinLv(id: number): number {
    return this.one(id)?.keyinLv ?? 0;
  }
  getXilianAttrs(id: number): readonly { ck: number; cv: number }[] {
    return this.one(id)?.xilianAttrs ?? [];
  }
  /** The attributes of the last roll, until the player takes them. */
  getXilianUpdateAttrs(id: number): readonly { ck: number; cv: number }[] {
    return this.one(id)?.updateAttrs ?? [];
  }
  hasXilianAttrs(id: number): boolean {
    return this.getXilianAttrs(id).length > 0;
  }
  hasXilianUpdateAttrs(id: number): boolean {
    return this.getXilianUpdateAttrs(id).length > 0;
  }

  isLingzhuActive(index: number): boolean {
    return !!this.fromServer.pearls.get(index)?.active;
  }
  getLingzhuLv(index: number): number {
    return this.fromServer.pearls.get(index)?.lv ?? 0;
  }
  /** A locked pearl shows what its first level will give. */
  getLingzhuAttrs(index: number): AttrPair[] {
    return cfg().getLingzhuLvAttrs(index, this.isLingzhuActive(index) ? this.getLingzhuLv(index) : 1);
  }
  /** The level of the lowest pearl; a locked one counts as 0. */
  getLingzhuMinLv(): number {
    const lvs = cfg()
      .getLingzhuIds()
      .map((index) => this.getLingzhuLv(index));
    return lvs.length ? Math.min(...lvs) : 0;
  }
  /** The level to which pearls can rise now. */
  getLingzhuPerMaxLv(): number {
    return cfg().getLingzhuLimitLv(cfg().getLingzhuCurLimitId(this.getShengqiAllLv()));
  }
  getLingzhuTotalFc(): number {
    const active = cfg()
      .getLingzhuIds()
      .filter((index) => this.isLingzhuActive(index));
    return fcOfEach(active.flatMap((index) => this.getLingzhuAttrs(index)));
  }

  /** Exact, with the share of unfinished steps. */
  getShengqiUpgradeAttrs(id: number): AttrPair[] {
    return sumLevels(
      {
        from: cfg().getShengqiUpgradeMinLv(id),
        level: this.getShengqiLv(id),
        exp: this.getShengqiExp(id),
        need: (lv) => cfg().getShengqiUpgradeExp(id, lv),
        steps: 'share',
      },
      (lv) => cfg().getShengqiUpgradePerAttrs(id, lv),
      (lv) => cfg().getShengqiUpgradeAttrs(id, lv),
    ).filter(isGained);
  }
  getShengqiSkillAttrs(id: number): AttrPair[] {
    if (!this.isShengqiActive(id)) return [];
    const skills = cfg()
      .getShengqiSkillIds(id)
      .map((skillId) => cfg().getShengqiUpgradeSkillInfo(id, this.getShengqiLv(id), skillId));
    return sum(skills.flatMap(([skillId, skillLv]) => (skillId && skillLv ? cfg().getShengqiSkillAttrs(skillId, skillLv) : [])));
  }
  /** What the artifact gives without its skills; for an inactive one, what the activation will give. */
  getShengqiAttrs(id: number): AttrPair[] {
    const first = cfg().getShengqiActiveAttrs(id);
    if (!this.isShengqiActive(id)) return first;
    const factor = WHOLE + this.getShengheUpgradeRatio(id, this.getShengheLv(id));
    const attrs = sum([...first, ...this.getShengqiUpgradeAttrs(id)]);
    return attrs.map(([type, value]) => [type, type > 0 ? Math.round((value * factor) / WHOLE) : value]);
  }
  /** `next`: what the next break will give. */
  getShengheAttrs(id: number, next = false): AttrPair[] {
    const lv = this.getShengheLv(id);
    return sumLevels(
      {
        from: cfg().getShengheUpgradeMinLv(id),
        level: next ? lv + 1 : lv,
        exp: next ? undefined : this.getShengheExp(id),
        need: (at) => cfg().getShengheUpgradeExp(id, at),
        steps: 'share',
      },
      (at) => cfg().getShengheUpgradePerAttrs(id, at),
      (at) => cfg().getShengheUpgradeAttrs(id, at),
    ).filter(isGained);
  }
  /** What the engraving adds: a share of the artifact's attributes, and the rolled ones. */
  getKeyinAttrs(id: number): AttrPair[] {
    if (!this.isShengqiActive(id)) return [];
    const ratio = cfg().getKeyinUpgradeRatio(this.getKeyinLv(id));
    const shares = this.getShengqiAttrs(id).map(([type, value]): AttrPair => [type, Math.round((value * ratio) / WHOLE)]);
    return sum([...shares, ...rowsOf(this.getXilianAttrs(id))].filter(isGained));
  }
  /** The capacity of the artifact with all that belongs to it. */
  getShengqiFc(id: number): number {
    const core = this.isShengqiActive(id) ? this.getShengheAttrs(id) : [];
    return fcOfEach([...this.getShengqiAttrs(id), ...this.getShengqiSkillAttrs(id), ...core, ...this.getKeyinAttrs(id)]);
  }
}

/** One entry for each attribute, in the order in which they first come. */
function sum(pairs: readonly AttrPair[]): AttrPair[] {
  const totals = new Map<number, number>();
  for (const [type, value] of pairs) totals.set(type, (totals.get(type) ?? 0) + value);
  return [...totals];
}
