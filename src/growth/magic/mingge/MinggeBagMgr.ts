import type { AttrPair } from '../../../common/growth/fcSums';
import { BagCfg } from '../../../common/item/BagCfg';
import { BagStore } from '../../../common/item/BagStore';
import { ItemType_MinggePack } from '../../../common/item/itemTypes';
import type { BagItem } from '../../../common/item/records';
import { sortBy } from '../../../common/lists/sortBy';
import { getCompAttrListArr } from '../../../common/uiFormat';
import { singleState } from '../../../platform/single';
import { MinggeCfg } from './MinggeCfg';
import { MinggeMgr } from './MinggeMgr';

export const Mingge_Ordinary = 1;
export const Mingge_Golden = 2;
const KINDS = [Mingge_Ordinary, Mingge_Golden];
/** The quality of which golden mingge are made. */
export const Quality_Red = 5;

export const minggeKind = (itemId: number): number => (MinggeCfg.ins().isGolden(itemId) ? Mingge_Golden : Mingge_Ordinary);

/** The mingge that the role owns, worn or not: fate stones, each with a level of its own. */
export class MinggeBagMgr {
  static ins = singleState(() => new MinggeBagMgr());
  private readonly bag = new BagStore();

  clear(): void {
    this.bag.clear();
  }
  initMinggeBag(mingges: readonly BagItem[]): void {
    this.bag.fill(mingges);
  }
  changeMinggeBag(mingges: readonly BagItem[]): void {
    for (const mingge of mingges) this.bag.change(mingge);
  }

  getItemById(id: number): BagItem | undefined {
    return this.bag.getItemById(id);
  }
  getAll(kind: number): BagItem[] {
    return this.bag.getAllItems().filter(({ itemId }) => minggeKind(itemId) === kind);
  }
  getAllEquiped(kind: number): BagItem[] {
    const gear = MinggeMgr.ins().gear(kind);
    return this.getAll(kind).filter(({ id }) => gear.isWorn(id));
  }
  getEquipedByType(part: number, kind: number): BagItem | undefined {
    return MinggeMgr.ins().gear(kind).worn(part);
  }
  getUnequipedMinggeList(kind: number): BagItem[] {
    return MinggeMgr.ins().gear(kind).spare();
  }
  getUnequipedMinggeListByPartType(part: number, kind: number): BagItem[] {
    return MinggeMgr.ins().gear(kind).spare(part);
  }
  /** The spare mingge of a kind, as the tab of the bag shows them. */
  getBagUnequipedMinggeList(kind: number): { item: BagItem; count: number }[] {
    return this.getUnequipedMinggeList(kind).map((item) => ({ item, count: item.count }));
  }
  /** An item names a golden mingge, or is a pack with an ordinary one. */
  getBagUnequipedMinggeCount(itemType: number, itemId: number): number {
    const isPack = itemType === ItemType_MinggePack;
    const minggeId = isPack ? BagCfg.ins().getFirstReward(itemId)?.[0] : itemId;
    const spare = this.getUnequipedMinggeList(isPack ? Mingge_Ordinary : Mingge_Golden).filter((one) => one.itemId === minggeId);
    return spare.reduce((sum, { count }) => sum + count, 0);
  }

  /** The red mingge of which golden ones can be made; `lowestFirst`, so that the automatic choice spares what was raised. */
  getRedMinggeList(lowestFirst = false): BagItem[] {
    const red = this.getUnequipedMinggeList(Mingge_Ordinary).filter(({ itemId }) => MinggeCfg.ins().getQuality(itemId) === Quality_Red);
    return lowestFirst ? sortBy(red, ({ lv }) => lv) : red;
  }
  /** What may be fed to a golden mingge, the weakest first: any other golden one that nobody wears. */
  getGoldenAwakeCostItemNoSame(_itemId: number, _stage: number): BagItem[] {
    return sortBy(this.getUnequipedMinggeList(Mingge_Golden), (mingge) => MinggeCfg.ins().getTotalFc(mingge));
  }
  getGoldenAwakeAttrs(id: number, stage: number): AttrPair[] {
    return MinggeCfg.ins().getAwakeAttrs(this.getItemById(id)?.itemId ?? 0, stage);
  }

  /** What all worn ones give together, awakening included. */
  getAllAttrList(): { type: number; val: number }[] {
    const cfg = MinggeCfg.ins();
    const worn = KINDS.flatMap((kind) => this.getAllEquiped(kind));
    const attrs = worn.flatMap((mingge) => [...cfg.getAttrs(mingge), ...cfg.getAwakeAttrs(mingge.itemId, mingge.stage)]);
    return getCompAttrListArr(attrs.map(([type, val]) => ({ type, val }))).filter(({ val }) => val > 0);
  }
  getAllGoldenMinggeStage(): number[] {
    return this.getAll(Mingge_Golden).map(({ stage }) => stage);
  }
  isExistQualityAndLvItem(quality: number, lv: number): boolean {
    return this.bag.getAllItems().some((mingge) => mingge.quality === quality && mingge.lv >= lv);
  }
}
