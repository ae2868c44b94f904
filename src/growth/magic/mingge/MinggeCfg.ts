import { type AttrPair, fcOfMerged } from '../../../common/growth/fcSums';
import { GlobalUtil } from '../../../common/GlobalUtil';
import type { ItemRecord } from '../../../common/item/records';
import { TableCfg } from '../../../common/TableCfg';
import { single } from '../../../platform/single';
import { MinggeBagMgr } from './MinggeBagMgr';

const ORDINARY = 'mingge';
const GOLDEN = 'mingge_golden';
const AWAKENING = 'mingge_awake';
const QUALITIES = 'mingge_quality';
const MAX_ATTRS = 2;
const MAX_AWAKE_ATTRS = 3;

const value = (key: string): number => GlobalUtil.ins().getValue(`mingge_${key}`) ?? 0;
/** The tables tell what each level gives. */
const times = (attrs: readonly AttrPair[], lv: number): AttrPair[] => attrs.filter(([type]) => type).map(([type, val]) => [type, val * lv]);

/** Mingge, ordinary and golden, by item id. */
export class MinggeCfg extends TableCfg {
  static ins = single(() => new MinggeCfg());

  getName(itemId: number, _lv = 1): string {
    return this.col(ORDINARY, itemId, 'name', '');
  }
  getIconUrl(itemId: number, _lv = 1): string {
    return this.image('item', this.col(ORDINARY, itemId, 'icon'));
  }
  getQuality(itemId: number, _lv = 1): number {
    return this.col(ORDINARY, itemId, 'quality', 1);
  }
  getType(itemId: number): number {
    return this.col(ORDINARY, itemId, 'type', 0);
  }
  getUpgradeAttrs(itemId: number, lv = 1): AttrPair[] {
    return times(this.attrs(this.row(ORDINARY, itemId), MAX_ATTRS), lv);
  }
  getFc(itemId: number, lv = 1): number {
    return fcOfMerged(this.getUpgradeAttrs(itemId, lv));
  }

  getAllGoldenItemIds(): number[] {
    return this.ids(GOLDEN);
  }
  isGolden(itemId: number): boolean {
    return this.row(GOLDEN, itemId) !== undefined;
  }
  getGoldenName(itemId: number): string {
    return this.col(GOLDEN, itemId, 'name', '');
  }
  getGoldenIconUrl(itemId: number): string {
    return this.image('item', this.col(GOLDEN, itemId, 'icon'));
  }
  getGoldenQuality(itemId: number): number {
    return this.col(GOLDEN, itemId, 'quality', 1);
  }
  getGoldenType(itemId: number): number {
    return this.col(GOLDEN, itemId, 'type', 0);
  }
  getGoldenUpgradeAttrs(itemId: number, lv = 1): AttrPair[] {
    return times(this.attrs(this.row(GOLDEN, itemId), MAX_ATTRS), lv);
  }
  getGoldenFc(itemId: number, lv = 1): number {
    return fcOfMerged(this.getGoldenUpgradeAttrs(itemId, lv));
  }
  /** What the n-th golden mingge is made of: places in the catalogue of the red ones, both counted from 1. */
  getGoldenComposeType(n: number): readonly number[] {
    return this.col(GOLDEN, this.getAllGoldenItemIds()[n - 1] ?? 0, 'formula', []);
  }

  /** The coin for the next stage; 0 at the last one. */
  getGoldenAwakeCost(itemId: number, stage: number): number {
    return stage < this.maxStage ? this.col(AWAKENING, itemId, 'coin', 0) * (stage + 1) : 0;
  }
  /** The capacity that awakening adds to a mingge of the role. */
  getGoldenAwakeFc(id: number, stage: number): number {
    return fcOfMerged(MinggeBagMgr.ins().getGoldenAwakeAttrs(id, stage));
  }
  getAwakeAttrs(itemId: number, stage: number): AttrPair[] {
    return times(this.attrs(this.row(AWAKENING, itemId), MAX_AWAKE_ATTRS), stage);
  }

  /** Fragments for the next level; 0 at the last one. */
  getUpgradeCost(quality: number, lv: number): number {
    return lv < this.maxLv ? this.col(QUALITIES, quality, 'upgrade_frag', 0) * lv : 0;
  }
  get fragItemId(): number {
    return value('frag_item_id');
  }
  get maxLv(): number {
    return value('max_upgrade_lv');
  }
  get maxStage(): number {
    return value('max_awake_lv');
  }

  /** The type of a mingge, ordinary or golden. */
  typeOf(itemId: number): number {
    return this.isGolden(itemId) ? this.getGoldenType(itemId) : this.getType(itemId);
  }
  nameOf(itemId: number): string {
    return this.isGolden(itemId) ? this.getGoldenName(itemId) : this.getName(itemId);
  }
  qualityOf(itemId: number): number {
    return this.isGolden(itemId) ? this.getGoldenQuality(itemId) : this.getQuality(itemId);
  }
  getAttrs({ itemId, lv }: ItemRecord): AttrPair[] {
    return this.isGolden(itemId) ? this.getGoldenUpgradeAttrs(itemId, lv) : this.getUpgradeAttrs(itemId, lv);
  }
  /** The capacity of a mingge's level alone. */
  getLevelFc({ itemId, lv }: ItemRecord): number {
    return this.isGolden(itemId) ? this.getGoldenFc(itemId, lv) : this.getFc(itemId, lv);
  }
  /** The capacity of a mingge with what awakening gives. */
  getTotalFc(mingge: ItemRecord): number {
    return this.getLevelFc(mingge) + fcOfMerged(this.getAwakeAttrs(mingge.itemId, mingge.stage ?? 0));
  }
}
