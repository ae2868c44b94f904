import { type AttrPair, fcOfEach } from '../../../common/growth/fcSums';
import { sumLevels } from '../../../common/growth/levelSums';
import { sortBy } from '../../../common/lists/sortBy';
import type { Messages } from '../../../ids/messages';
import { singleState } from '../../../platform/single';
import type { AttrVal } from '../../aux2/attrVals';
import { FmSystemCfg } from './FmSystemCfg';

export type Hunyu = Messages['FengmoHunyu'];
type Info = Messages['FmSystemInfo'];
type Slot = Messages['HunyuSlot'];

const toMap = (pairs: Info['lingqiaoInfo'] = []): ReadonlyMap<number, number> => new Map(pairs.map(({ ck, cv }) => [ck, cv]));
/** How good a piece is, for the order of lists. */
const worth = ({ quality, advAttrs }: Hunyu): number => quality + fcOfEach(advAttrs.map(({ ck, cv }): AttrPair => [ck, cv]));
const strongestFirst = (items: readonly Hunyu[]): number[] => sortBy(items, (item) => -worth(item)).map(({ id }) => id);

/** The state of fengmo: zhuling level, lit points, skills, and the hunyu with their slots. */
export class FmSystemMgr {
  static ins = singleState(() => new FmSystemMgr());
  /** Hunyu built so far. */
  perfectCount = 0;
  private bag: readonly Hunyu[] = [];
  private lockIds: readonly number[] = [];
  private hunyuSlotsInfo: ReadonlyMap<number, Slot> = new Map();
  private lingqiaoInfo: ReadonlyMap<number, number> = new Map();
  private juexueInfo: ReadonlyMap<number, number> = new Map();
  private zhulingLv = 0;
  private zhulingExp = 0;

  clear(): void {
    this.initData({});
    this.initBag([]);
  }
  initData({ count = 0, lockIds = [], hunyuSlots = [], lingqiaoInfo, juexueInfo, zhulingInfo }: Partial<Info>): void {
    this.perfectCount = count;
    this.lockIds = [...lockIds];
    this.hunyuSlotsInfo = new Map(hunyuSlots.map((slot) => [slot.index, slot]));
    this.lingqiaoInfo = toMap(lingqiaoInfo);
    this.juexueInfo = toMap(juexueInfo);
    this.zhulingLv = zhulingInfo?.lv ?? 0;
    this.zhulingExp = zhulingInfo?.exp ?? 0;
  }
  initBag(items: readonly Hunyu[]): void {
    this.bag = [...items];
  }

  getItemById(bagId: number): Hunyu | undefined {
    return this.bag.find(({ id }) => id === bagId);
  }
  getItemIdById(bagId: number): number {
    return this.getItemById(bagId)?.itemId ?? 0;
  }
  getItemQualityById(bagId: number): number {
    return this.getItemById(bagId)?.quality ?? 0;
  }
  getItemAttrsById(bagId: number): AttrVal[] {
    return (this.getItemById(bagId)?.advAttrs ?? []).map(({ ck, cv }) => ({ attrType: ck, attrVal: cv }));
  }

  /** The bag ids of the worn pieces, and their types. */
  getInRoleIds(): number[] {
    return [...this.hunyuSlotsInfo.values()].flatMap(({ hunyuId }) => hunyuId || []);
  }
  getInRoleTypes(): number[] {
    return this.getInRoleIds().map((bagId) => this.typeOf(bagId));
  }
  private typeOf(bagId: number): number {
    return FmSystemCfg.ins().getHunyuTypeById(this.getItemIdById(bagId));
  }
  /** 0 for an empty slot. */
  getHunyuIdInPart(slot: number): number {
    return this.hunyuSlotsInfo.get(slot)?.hunyuId ?? 0;
  }
  getHunyuSlotLvBySlot(slot: number): number {
    return this.hunyuSlotsInfo.get(slot)?.lv ?? 0;
  }
  isLockHunyu(bagId: number): boolean {
    return this.lockIds.includes(bagId);
  }

  /** Hunyu of the quality that are not worn, the weakest first. */
  getBagIdsByQuality(quality: number): number[] {
    const worn = this.getInRoleIds();
    const spare = this.bag.filter((item) => item.quality === quality && !worn.includes(item.id));
    return sortBy(spare, worth).map(({ id }) => id);
  }
  /** What may go into a slot: the type that is worn there, and those that nobody wears. */
  getBagIdsByPart(slot: number): number[] {
    const worn = this.getInRoleIds();
    const types = this.getInRoleTypes();
    const here = this.getHunyuIdInPart(slot);
    const own = here ? this.typeOf(here) : undefined;
    const fits = ({ id, itemId }: Hunyu): boolean => {
      const type = FmSystemCfg.ins().getHunyuTypeById(itemId);
      return !worn.includes(id) && (type === own || !types.includes(type));
    };
    return strongestFirst(this.bag.filter(fits));
  }
  /** Hunyu of types that nobody wears; the list is the same for every slot. */
  getBagOtherIdsByPart(_slot: number): number[] {
    const types = this.getInRoleTypes();
    return strongestFirst(this.bag.filter(({ itemId }) => !types.includes(FmSystemCfg.ins().getHunyuTypeById(itemId))));
  }

  getLingqiaoLightNumByQishuId(qishuId: number): number {
    return this.lingqiaoInfo.get(qishuId) ?? 0;
  }
  getLingqiaoMapStarNum(): number {
    return FmSystemCfg.ins().getLingqiaoMapStarNum();
  }

  getZhulingLv(): number {
    return this.zhulingLv;
  }
  getZhulingExp(): number {
    return this.zhulingExp;
  }
  /** The exp of one step. */
  get upgradeAddExp(): number {
    return FmSystemCfg.ins().getZhulingStepExp();
  }
  /** All that zhuling gives; `next`: after one more step. */
  getZhulingAttrs(next = false): AttrPair[] {
    const cfg = FmSystemCfg.ins();
    const level = Math.min(this.zhulingLv, cfg.getZhulingMaxLv()); // no further than there are rows
    const step = this.upgradeAddExp;
    const more = next && level < cfg.getZhulingMaxLv() ? step : 0;
    const run = { from: cfg.getZhulingMinLv(), level, exp: this.zhulingExp + more, need: cfg.getZhulingNeedExpByLv };
    return sumLevels({ ...run, step: step || Infinity, steps: 'share' }, cfg.getZhulingAddAttrsByLv);
  }

  getJuexueLvByJuexueId(juexueId: number): number {
    return this.juexueInfo.get(juexueId) ?? 0;
  }
  /** The skills that the role has learnt with its second change of profession. */
  getRoleSkills(): number[] {
    const cfg = FmSystemCfg.ins();
    const learnt = cfg.getJuexueIds().filter((id) => this.getJuexueLvByJuexueId(id) > 0);
    return learnt.map((id) => cfg.roleSkill(id));
  }
  /** A second pet fights. */
  hasActiveSkill(): boolean {
    return this.getJuexueLvByJuexueId(FmSystemCfg.ins().getJuexueYcSkilId()) > 0;
  }
}
