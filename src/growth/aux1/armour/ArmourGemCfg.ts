import type { AttrPair } from '../../../common/growth/fcSums';
import { BagCfg } from '../../../common/item/BagCfg';
import { rowByThreshold } from '../../../common/rowBy';
import { TableCfg } from '../../../common/TableCfg';
import { single } from '../../../platform/single';

const GEMS = 'armour_gem';
const TYPES = 'armour_gem_type';
/** The last site of a part takes the special gems. */
const SPECIAL_SITE = 4;

/** The gems for armour, by item id. Name, icon and quality stand in the item table. */
export class ArmourGemCfg extends TableCfg {
  static ins = single(() => new ArmourGemCfg());
  /** Gems that one part can hold. */
  static readonly GEM_SITE_NUM = SPECIAL_SITE;
  /** Attributes that panels list; a gem has one more, which only counts for the fighting capacity. */
  static readonly GEM_ATTR_NUM = 3;

  getName(itemId: number): string {
    return BagCfg.ins().getItemName(itemId);
  }
  getIconUrl(itemId: number): string {
    return BagCfg.ins().getItemIconUrl(itemId);
  }
  getQuality(itemId: number): number {
    return BagCfg.ins().getItemQuality(itemId);
  }
  getDesc(itemId: number): string {
    return BagCfg.ins().getItemDesc(itemId);
  }
  getType(itemId: number): number {
    return this.col(GEMS, itemId, 'type', 0);
  }
  getLv(itemId: number): number {
    return this.col(GEMS, itemId, 'lv', 0);
  }
  /** The companion line that alone may carry it, 0 for all. */
  getAuxType(itemId: number): number {
    return this.col(GEMS, itemId, 'aux_type', 0);
  }
  /** Gems of the level below that make one; 0 for the lowest level. */
  getComposeCost(itemId: number): number {
    return this.col(GEMS, itemId, 'compose_cost', 0);
  }

  /** `undefined` where the gem has none. */
  getAttr(itemId: number, n: number): AttrPair | undefined {
    const attr = this.attrs(this.row(GEMS, itemId), n)[n - 1];
    return attr[0] ? attr : undefined;
  }
  getAttr4(itemId: number): AttrPair | undefined {
    return this.getAttr(itemId, 4);
  }
  /** The attributes that panels list. */
  getListedAttrs(itemId: number): AttrPair[] {
    return this.attrs(this.row(GEMS, itemId), ArmourGemCfg.GEM_ATTR_NUM).filter(([attrType]) => attrType);
  }
  getAllAttrs(itemId: number): AttrPair[] {
    const more = this.getAttr4(itemId);
    return [...this.getListedAttrs(itemId), ...(more ? [more] : [])];
  }
  /** Markup; empty for most. */
  getAttrDesc(itemId: number): string {
    return this.col(GEMS, itemId, 'attr_desc', '');
  }

  getAllType(): number[] {
    return this.ids(TYPES);
  }
  getNameByType(type: number): string {
    return this.col(TYPES, type, 'name', '');
  }
  /** In rising level; the lowest, which nothing makes, only on request. */
  getIdsByType(type: number, withLowest = false): number[] {
    const ids = this.ids(GEMS).filter((itemId) => this.getType(itemId) === type && (withLowest || this.getComposeCost(itemId) > 0));
    return ids.sort((a, b) => this.getLv(a) - this.getLv(b));
  }
  /** 0 for a level that the type lacks. */
  getItemId(type: number, lv: number): number {
    return this.getIdsByType(type, true).find((itemId) => this.getLv(itemId) === lv) ?? 0;
  }
  /** The same gem one level higher, 0 for the highest. */
  getNextId(itemId: number): number {
    return this.getItemId(this.getType(itemId), this.getLv(itemId) + 1);
  }
  /** What it is made from, 0 for the lowest. */
  getMaterialId(itemId: number): number {
    return this.getItemId(this.getType(itemId), this.getLv(itemId) - 1);
  }

  /** The level of the companion that opens the site. */
  getOpenStage(site: number): number {
    return this.col('armour_gem_site', site, 'open_lv', 0);
  }
  /** The highest gem that a companion of that level may carry. */
  getGemMaxLvByLv(lv: number): number {
    return rowByThreshold<{ gem_lv: number }>('armour_gem_limit', 'lv', lv)?.gem_lv ?? 0;
  }
  /** The gem types that fit a site. */
  getSiteTypes(part: number, site: number): readonly number[] {
    return this.col('armour_gem_equip_type', part, site === SPECIAL_SITE ? 'gem_type2' : 'gem_type', []);
  }
}
