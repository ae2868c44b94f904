/*
 * Reads the soul fires and their levels from two tables: one has a row for each fire, the other a
 * row for each fire and level. A level without a row costs 0 and takes 0 experience, so callers
 * may ask beyond the top.
 */
import { SN } from '../../boot/SN';
import { GlobalUtil } from '../../common/GlobalUtil';
import type { AttrPair } from '../../common/growth/fcSums';
import { TableCfg } from '../../common/TableCfg';
import { single } from '../../platform/single';

const FIRES = 'pet_tm_hunhuo';
const LEVELS = 'pet_tm_hunhuo_upgrade';
const ATTRS_OF_LEVEL = 2;

interface LevelRow {
  exp: number;
  count: number;
}

/** The six soul fires and their levels. */
export class SoulFireCfg extends TableCfg {
  static ins = single(() => new SoulFireCfg());

  getUpgradeItemId(): number {
    return GlobalUtil.ins().getValue('pet_tm_hunhuo_upgrade_item');
  }
  getSoulFireNameById(id: number): string {
    return this.col(FIRES, id, 'name', '');
  }
  getSoulFireIconById(id: number): string {
    return this.pictureOf(id, 'icon');
  }
  getSoulFireResKeyById(id: number): string {
    return this.col(FIRES, id, 'res_key', '');
  }
  getSoulFireSkillIconById(id: number): string {
    return this.pictureOf(id, 'icon2');
  }
  getSoulFireSkillNameById(id: number): string {
    return this.col(FIRES, id, 'skill_name', '');
  }
  /** The column holds the key of a text, and that the picture. */
  private pictureOf(id: number, column: string): string {
    const key = this.col(FIRES, id, column, '');
    // A fire without an entry in the column skips the text lookup.
    return key && SN.GS(key);
  }

  /**
   * Fire and level form the key together, so two fires at the same level can differ in cost,
   * experience and attributes.
   */
  private level(id: number, lv: number): LevelRow | undefined {
    return this.at(LEVELS, { hunhuo_id: id, lv });
  }
  getExp(id: number, lv: number): number {
    return this.level(id, lv)?.exp ?? 0;
  }
  /** Items for the next level; 0 where there is none. */
  getUpCostItemCount(id: number, lv: number): number {
    return this.level(id, lv)?.count ?? 0;
  }
  /**
   * Panels ask for lv + 1 here even at the top, where no row exists and undefined goes on to
   * attrs.
   */
  getAttrs(id: number, lv: number): AttrPair[] {
    return this.attrs(this.level(id, lv), ATTRS_OF_LEVEL);
  }
  /**
   * The top is looked up for each fire, so a level must be compared with the top of its own fire.
   */
  getMaxLv(id: number): number {
    return this.top(LEVELS, { hunhuo_id: id }, 'lv');
  }
}
