import type { AttrPair } from '../../../common/growth/fcSums';
import { GlobalUtil } from '../../../common/GlobalUtil';
import { BagStore } from '../../../common/item/BagStore';
import type { BagItem } from '../../../common/item/records';
import type { Messages } from '../../../ids/messages';
import { singlePerRole, singleState } from '../../../platform/single';
import { withProps } from '../../../platform/withProps';
import { TalismanCfg } from './TalismanCfg';

/** A slot for one talisman, with levels of its own; an empty one has the id 0. */
export type TalismanLib = Messages['TalismanLib'];
type Talisman = Messages['TalismanRecord'];
type AttrList = Messages['AttrList'];

const value = (key: string): number => GlobalUtil.ins().getValue(`talisman_${key}`) ?? 0;
const nothing = () => ({
  libs: [] as readonly TalismanLib[],
  talismans: new Map<number, Talisman>(),
  blockIds: new Set<number>(),
  makeCount: 0,
  /** Made since the make tab was opened. */
  madeIds: [] as readonly number[],
});
/** What the player has chosen, which a lost line doesn't change. */
const choices = singlePerRole(() => ({ hideDots: false, selIndex: 0 }));

/** The talismans of the role: four slots, counted from 1, and a bag of their own. */
export class TalismanMgr {
  static ins = singleState(() => new TalismanMgr());
  private state = nothing();
  private readonly bag = new BagStore();

  clear(): void {
    this.state = nothing();
    this.bag.clear();
  }
  initInfo({ libs, fabaos, blockIds, makeCount }: Messages['TalismanInfoNty']): void {
    const talismans = new Map(fabaos.map((one) => [one.id, one]));
    withProps(this.state, { libs: [...libs], talismans, blockIds: new Set(blockIds), makeCount });
  }
  initFabaoBag(items: readonly BagItem[]): void {
    this.bag.fill(items);
  }
  changeFabaoBagData(entry: BagItem): void {
    this.bag.change(entry);
  }

  getLibs(): readonly TalismanLib[] {
    return this.state.libs;
  }
  private lib(slot: number): TalismanLib | undefined {
    return this.state.libs[slot - 1];
  }
  getLibFabaoId(slot: number): number {
    return this.lib(slot)?.id ?? 0;
  }
  getLibLv(slot: number): number {
    return this.lib(slot)?.lv ?? 0;
  }
  getEngulfLv(slot: number): number {
    return this.lib(slot)?.engulfLv ?? 0;
  }
  getEngulfExp(slot: number): number {
    return this.lib(slot)?.engulfExp ?? 0;
  }
  /** The kind of a talisman, worn or not; 0 for one that the role does not have. */
  getItemId(id: number): number {
    return this.state.talismans.get(id)?.itemId ?? this.bag.getItemById(id)?.itemId ?? 0;
  }
  /** The kind that a slot holds, 0 for an empty one. */
  getWornItemId(slot: number): number {
    return this.getItemId(this.getLibFabaoId(slot));
  }

  /** What devouring gives at a level; in a slot, with its share of the next level. */
  getTunshiTotalAttrs(engulfLv: number, slot = 0): AttrPair[] {
    const cfg = TalismanCfg.ins();
    const next = cfg.getTunshiAttrs(engulfLv + 1);
    const share = engulfLv < cfg.getTunshiMaxLv() ? this.getEngulfExp(slot) / (cfg.getTunshiExp(engulfLv) || Infinity) : 0;
    return cfg.getTunshiAttrs(engulfLv).map(([attrType, val], i) => [attrType, val + Math.floor(Math.max(next[i][1] - val, 0) * share)]);
  }
  getTunshiTotalAttrVal1 = (engulfLv: number, slot?: number): number => this.getTunshiTotalAttrs(engulfLv, slot)[0][1];
  getTunshiTotalAttrVal2 = (engulfLv: number, slot?: number): number => this.getTunshiTotalAttrs(engulfLv, slot)[1][1];
  getTunshiTotalAttrVal3 = (engulfLv: number, slot?: number): number => this.getTunshiTotalAttrs(engulfLv, slot)[2][1];

  getFabaoSkillIds(id: number): readonly number[] {
    return this.state.talismans.get(id)?.skillIds ?? [];
  }
  getFabaoXilianAttrs(id: number): readonly AttrList[] {
    return this.state.talismans.get(id)?.xilianAttrs ?? [];
  }
  /** What the last reroll gave, until the player takes it. */
  getXilianUpdateAttrs(id: number): readonly AttrList[] {
    return this.state.talismans.get(id)?.updateAttrs ?? [];
  }

  /** Those that nobody wears. */
  getFabaoBagItems(): readonly BagItem[] {
    return this.bag.getAllItems();
  }
  getMakeFabaoItems(): readonly BagItem[] {
    return this.state.madeIds.flatMap((id) => this.bag.getItemById(id) ?? []);
  }
  addMakeFabao(id: number): void {
    this.state.madeIds = [...this.state.madeIds, id];
  }
  clearMakeFabaoItems(): void {
    this.state.madeIds = [];
  }
  /** All talismans that the role has made. */
  getMakeCount(): number {
    return this.state.makeCount;
  }
  /** The player keeps it from being taken apart. */
  isInBlockIds(id: number): boolean {
    return this.state.blockIds.has(id);
  }

  getHideDotFlag(): boolean {
    return choices().hideDots;
  }
  setHideDotFlag(flag: boolean): void {
    choices().hideDots = flag;
  }
  getSelIndex(): number {
    return choices().selIndex;
  }
  setSelIndex(slot: number): void {
    choices().selIndex = slot;
  }

  getMakeSouthBookId(): number {
    return value('make_item_id1');
  }
  getFerricIronId(): number {
    return value('make_item_id2');
  }
  getTalismanFragItemId(): number {
    return value('frag_item_id');
  }
  getTalismanItemId(): number {
    return value('up_item_id');
  }
  getTalismanTushiItemId(): number {
    return value('tunshi_item_id');
  }
  getTalismanXilianItemId(): number {
    return value('xilian_item_id');
  }
  getTalismanXilianItemCost(): number {
    return value('xilian_item_num');
  }
  getTalismanXilianGoldCost(): number {
    return value('xilian_gold');
  }
}
