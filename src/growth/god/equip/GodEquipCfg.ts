import { GlobalUtil } from '../../../common/GlobalUtil';
import { rowByThreshold } from '../../../common/rowBy';
import { TableCfg } from '../../../common/TableCfg';
import { single } from '../../../platform/single';
import { GodEquipMgr } from './GodEquipMgr';

const PIECE = 'god_equip';
const PART = 'god_equip_part';
const LEVEL = 'god_equip_upgrade';
const STAGE = 'god_equip_stage';
const ATTR = 'god_equip_attr';
const AWAKE = 'god_equip_awake';
const MASTER = 'god_equip_awake_master';
/** What the total level of all parts adds, by that level and by the number of parts that wear a piece. */
const RESONANCE = 'god_equip_gongming';
const CHAIN = 'god_equip_liansuo';
const PART_KEY = 10000;
const BASE_ATTRS = 2;

/** An attribute, or nothing where a row has none. */
export type MaybeAttr = readonly [attrType: number, value: number] | readonly [];
const none: MaybeAttr = [];

/** God equipment. A part stands for all its pieces; its rows of levels are keyed `part * 10000 + level`. */
export class GodEquipCfg extends TableCfg {
  static ins = single(() => new GodEquipCfg());

  /** The part that a piece is for, 1 to 10. */
  getType(itemId: number): number {
    return this.col(PIECE, itemId, 'type', 0);
  }
  getName(itemId: number): string {
    return this.col(PIECE, itemId, 'name', '');
  }
  getIconUrl(itemId: number): string {
    return this.image('item', this.col(PIECE, itemId, 'icon'));
  }
  /** The base piece of a part. */
  getIdByType(type: number): number {
    return this.col(PART, type, 'item_id', 0);
  }
  /** The level of a fresh piece, which the part's base piece shows too. */
  getMinLv(type: number): number {
    return this.col(PART, type, 'min_lv', 1);
  }
  getLvByType(type: number): number {
    return this.col(PART, type, 'lv', 1);
  }
  getMaxLv(type: number): number {
    return this.col(PART, type, 'max_lv', 0);
  }
  /** The next level that the table has, since levels may leave numbers out; after the last one the last one again. */
  getNextLv(lv: number): number {
    const above = this.ids(LEVEL).flatMap((id) => (id % PART_KEY > lv ? id % PART_KEY : []));
    return above.length ? Math.min(...above) : lv;
  }
  getAttrType1(type: number): number {
    return this.col(PART, type, 'attr_type1', 0);
  }
  getAttrType2(type: number): number {
    return this.col(PART, type, 'attr_type2', 0);
  }
  getUpCostBaseAttrVal1(type: number, lv: number): number {
    return this.level(type, lv, 'attr_val1', 0);
  }
  getUpCostBaseAttrVal2(type: number, lv: number): number {
    return this.level(type, lv, 'attr_val2', 0);
  }
  /** Pieces can look different on each base profession; a row with one name has it for all. */
  getUpCostName(type: number, lv: number, profession: number): string {
    return forProfession(this.level<string[]>(type, lv, 'names', []), profession) ?? '';
  }
  getUpCostIconUrl(type: number, lv: number, profession: number): string {
    return this.image('item', forProfession(this.level<string[]>(type, lv, 'icons', []), profession));
  }
  /** The coin for the next level; 0 where there is none. */
  getUpCoinCost = (type: number, lv: number): number => this.level(type, lv, 'coin', 0);
  getUpItemCost = (type: number, lv: number): number => this.level(type, lv, 'item', 0);
  /** Upgrade items that a piece yields when it is taken apart. */
  getFenjieGodFrag = (type: number, lv: number): number => this.level(type, lv, 'frag', 0);

  getMaxStage = (): number => this.ids(STAGE).at(-1) ?? 0;
  /** The chance that the stage is reached, in hundredths of a per cent. */
  getStagePercent = (stage: number): number => this.col(STAGE, stage, 'percent', 0);
  /** How far an extra attribute can rise. */
  getMaxAttrvalByType = (attrType: number): number => this.col(ATTR, attrType, 'max', 0);

  /** The level from which a part can awake. */
  getAwakeLockLv = (): number => GlobalUtil.ins().getValue('god_equip_awake_lock_lv');
  getMinAwakeLv = (type: number): number => this.awakeLvs(type)[0] ?? 0;
  getMaxAwakeLv = (type: number): number => this.awakeLvs(type).at(-1) ?? 0;
  /** What an awake level takes of the upgrade item and of the awake item. */
  getAwakeItemCost1 = (type: number, awakeLv: number): number => this.col(AWAKE, type * PART_KEY + awakeLv, 'cost1', 0);
  getAwakeItemCost2 = (type: number, awakeLv: number): number => this.col(AWAKE, type * PART_KEY + awakeLv, 'cost2', 0);
  getAwakeBaseAttr1 = (type: number, awakeLv: number): MaybeAttr => this.awakeAttr(type, awakeLv, 1);
  getAwakeBaseAttr2 = (type: number, awakeLv: number): MaybeAttr => this.awakeAttr(type, awakeLv, BASE_ATTRS);
  /** The seven attributes that awakening gives beside the base ones. */
  getAwakeOtherAttr = (type: number, awakeLv: number, index: number): MaybeAttr =>
    index >= 1 && index <= 7 ? this.awakeAttr(type, awakeLv, BASE_ATTRS + index) : none;

  /** Tiers of the awake master are named by the total awake level that reaches them; 0 below the first. */
  getAwakeMinActiveLv = (): number => this.ids(MASTER)[0] ?? 0;
  getAwakeMaxActiveLv = (): number => this.ids(MASTER).at(-1) ?? 0;
  getAwakeCurLv = (totalLv: number): number => rowByThreshold(MASTER, 'id', totalLv)?.id ?? 0;
  /** The next tier of the awake master; after the last one the last one again. */
  getAwakeNextLv = (tier: number): number => this.ids(MASTER).find((id) => id > tier) ?? tier;
  getAwakeLv = (tier: number): number => this.col(MASTER, tier, 'lv', 0);
  getAwakeAttr = (tier: number, index: number): MaybeAttr => this.col<MaybeAttr>(MASTER, tier, `attr_${index}`, none);

  getGongmingHp = (): number => this.resonance('hp');
  getGongmingSpeed = (): number => this.resonance('speed');
  getGongmingDirect_atk = (): number => this.resonance('direct_atk');
  getGongmingDirect_atk_del = (): number => this.resonance('direct_atk_del');
  getLiansuoGongmingHp = (worn: number): number => this.col(CHAIN, worn, 'hp', 0);
  getLiansuoGongmingAtk = (worn: number): number => this.col(CHAIN, worn, 'atk', 0);
  getLiansuoGongmingDefense = (worn: number): number => this.col(CHAIN, worn, 'defense', 0);
  getLiansuoGongmingHit = (worn: number): number => this.col(CHAIN, worn, 'hit', 0);
  getLiansuoGongmingDodge = (worn: number): number => this.col(CHAIN, worn, 'dodge', 0);
  getLiansuoGongmingCrit = (worn: number): number => this.col(CHAIN, worn, 'crit', 0);
  getLiansuoGongmingCrit_def = (worn: number): number => this.col(CHAIN, worn, 'crit_def', 0);

  private level<T>(type: number, lv: number, column: string, missing: T): T {
    return this.col(LEVEL, type * PART_KEY + lv, column, missing);
  }
  private awakeLvs(type: number): number[] {
    return this.ids(AWAKE).flatMap((id) => (Math.floor(id / PART_KEY) === type ? id % PART_KEY : []));
  }
  private awakeAttr(type: number, awakeLv: number, place: number): MaybeAttr {
    return this.col<MaybeAttr>(AWAKE, type * PART_KEY + awakeLv, `attr_${place}`, none);
  }
  /** What the levels of all parts together have reached. */
  private resonance(column: string): number {
    const row = rowByThreshold<Record<string, number>>(RESONANCE, 'id', GodEquipMgr.ins().getGodEquipTotalLv());
    return row?.[column] ?? 0;
  }
}

const forProfession = (own: readonly string[], profession: number): string | undefined => own[profession - 1] ?? own[0];
