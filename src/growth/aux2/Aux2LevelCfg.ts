/*
 * Reads what levels, stars and stages cost and give, from tables and global constants whose names
 * begin with the line's stem. One family of getters takes only a level and goes through `level` to
 * the shared table; the other takes a companion as well and goes through `value` to rows of its
 * own. The caller must pick the family that fits its line. Nothing is summed here: each getter
 * answers for a single row, and Aux2BaseMgr adds the shared ones up over a companion's levels.
 */
import { GlobalUtil } from '../../common/GlobalUtil';
import { Aux2SkillCfg } from './Aux2SkillCfg';

/** What a companion can be raised in: level, star or stage. */
export type ValueLine = 'upgrade' | 'upstar' | 'upstage';
/** One value of a line; `per_...` is given for each step of exp inside it. */
export interface ValueRow {
  exp: number;
  item_cost: number;
  /** Once the exp is full. */
  break_cost: number;
  hp: number;
  atk: number;
  defense: number;
  per_hp: number;
  per_atk: number;
  per_def: number;
}

/**
 * The levels of one companion line. Pets, partners and xiantong share one table of levels, a row each;
 * the others have rows of their own for each companion (`type`) and value (`lv`), and stars and stages in the same form.
 */
export abstract class Aux2LevelCfg extends Aux2SkillCfg {
  /**
   * Takes a level, whereas the method of the same name in Aux2BaseMgr takes a type id and gives a
   * total.
   */
  getUpHp(lv: number): number {
    return this.level(lv, 'hp');
  }
  getUpAtk(lv: number): number {
    return this.level(lv, 'atk');
  }
  getUpDef(lv: number): number {
    return this.level(lv, 'defense');
  }
  /**
   * Aux2BaseMgr passes this as the `need` of each level when it sums attributes.
   */
  getUpExp(lv: number): number {
    return this.level(lv, 'exp');
  }
  /**
   * For one step of exp inside the level, not for the whole level; the manager puts 0 in its place
   * when asked for levels only.
   */
  getPerHp(lv: number): number {
    return this.level(lv, 'per_hp');
  }
  getPerAtk(lv: number): number {
    return this.level(lv, 'per_atk');
  }
  getPerDef(lv: number): number {
    return this.level(lv, 'per_def');
  }
  getUpItemCost(lv: number): number {
    return this.level(lv, 'item_cost');
  }
  /**
   * Read from the shared table alone: ValueRow has no coin column.
   */
  getUpCoinCost(lv: number): number {
    return this.level(lv, 'coin_cost');
  }
  /**
   * Counts rows, so it equals the top level only while levels run from 1 without a gap: rows 1 to
   * 80 give 80. `getUpgradeMaxLv` asks for the highest `lv` instead.
   */
  getUpMaxLv(): number {
    return this.ids(`${this.stem}_upgrade`).length;
  }

  getUpgradeItemId(): number {
    return this.global('_upgrade_item_id');
  }
  /**
   * Comes from the companion's own row, while the maximum comes from the table of levels, so the
   * two must be kept in step.
   */
  getUpgradeMinLv(typeId: number): number {
    return this.first('upgrade', typeId);
  }
  getUpgradeMaxLv(typeId: number): number {
    return this.last('upgrade', typeId);
  }
  /**
   * The companion is part of the key, so the same level may cost one more exp than another.
   */
  getUpgradeExp(typeId: number, lv: number): number {
    return this.value('upgrade', typeId, lv, 'exp');
  }
  getUpgradeItemCost(typeId: number, lv: number): number {
    return this.value('upgrade', typeId, lv, 'item_cost');
  }
  getUpgradeHp(typeId: number, lv: number): number {
    return this.value('upgrade', typeId, lv, 'hp');
  }
  getUpgradeAtk(typeId: number, lv: number): number {
    return this.value('upgrade', typeId, lv, 'atk');
  }
  getUpgradeDef(typeId: number, lv: number): number {
    return this.value('upgrade', typeId, lv, 'defense');
  }
  getUpgradePerHp(typeId: number, lv: number): number {
    return this.value('upgrade', typeId, lv, 'per_hp');
  }
  getUpgradePerAtk(typeId: number, lv: number): number {
    return this.value('upgrade', typeId, lv, 'per_atk');
  }
  getUpgradePerDef(typeId: number, lv: number): number {
    return this.value('upgrade', typeId, lv, 'per_def');
  }

  /**
   * The argument is not read here: one constant serves all companions of the line.
   */
  getUpStarItemId(_typeId = 0): number {
    return this.global('_upstar_item_id');
  }
  getUpStarBreakItemId(_typeId = 0): number {
    return this.global('_upstar_break_item_id');
  }
  /**
   * 0 if the companion's row names no minimum, unlike levels, which then start at 1.
   */
  getUpstarMinLv(typeId: number): number {
    return this.first('upstar', typeId);
  }
  getUpstarMaxLv(typeId: number): number {
    return this.last('upstar', typeId);
  }
  getUpstarExp(typeId: number, star: number): number {
    return this.value('upstar', typeId, star, 'exp');
  }
  getUpstarItemCost(typeId: number, star: number): number {
    return this.value('upstar', typeId, star, 'item_cost');
  }
  getUpstarBreakItemCost(typeId: number, star: number): number {
    return this.value('upstar', typeId, star, 'break_cost');
  }
  getUpstarHp(typeId: number, star: number): number {
    return this.value('upstar', typeId, star, 'hp');
  }
  getUpstarAtk(typeId: number, star: number): number {
    return this.value('upstar', typeId, star, 'atk');
  }
  getUpstarDef(typeId: number, star: number): number {
    return this.value('upstar', typeId, star, 'defense');
  }
  getUpstarPerHp(typeId: number, star: number): number {
    return this.value('upstar', typeId, star, 'per_hp');
  }
  getUpstarPerAtk(typeId: number, star: number): number {
    return this.value('upstar', typeId, star, 'per_atk');
  }
  getUpstarPerDef(typeId: number, star: number): number {
    return this.value('upstar', typeId, star, 'per_def');
  }

  getUpStageItemId(_typeId = 0): number {
    return this.global('_upstage_item_id');
  }
  getUpStageBreakItemId(_typeId = 0): number {
    return this.global('_upstage_break_item_id');
  }
  getUpstageMinLv(typeId: number): number {
    return this.first('upstage', typeId);
  }
  getUpstageMaxLv(typeId: number): number {
    return this.last('upstage', typeId);
  }
  /**
   * Stages work as stars do, with the stage in the `lv` column of their own table.
   */
  getUpstageExp(typeId: number, stage: number): number {
    return this.value('upstage', typeId, stage, 'exp');
  }
  getUpstageItemCost(typeId: number, stage: number): number {
    return this.value('upstage', typeId, stage, 'item_cost');
  }
  getUpstageBreakItemCost(typeId: number, stage: number): number {
    return this.value('upstage', typeId, stage, 'break_cost');
  }
  getUpstageHp(typeId: number, stage: number): number {
    return this.value('upstage', typeId, stage, 'hp');
  }
  getUpstageAtk(typeId: number, stage: number): number {
    return this.value('upstage', typeId, stage, 'atk');
  }
  getUpstageDef(typeId: number, stage: number): number {
    return this.value('upstage', typeId, stage, 'defense');
  }
  getUpstagePerHp(typeId: number, stage: number): number {
    return this.value('upstage', typeId, stage, 'per_hp');
  }
  getUpstagePerAtk(typeId: number, stage: number): number {
    return this.value('upstage', typeId, stage, 'per_atk');
  }
  getUpstagePerDef(typeId: number, stage: number): number {
    return this.value('upstage', typeId, stage, 'per_def');
  }

  /** A global constant whose key begins with the line's stem. */
  protected global(suffix: string): number {
    // The suffix must bring its own underscore, as the two parts are simply joined: stem `abc` and
    // `_upstar_item_id` make `abc_upstar_item_id`.
    return GlobalUtil.ins().getValue(this.stem + suffix);
  }
  /** Of a companion's own row; 0 past the last one. */
  protected value(line: ValueLine, typeId: number, lv: number, column: keyof ValueRow): number {
    // Type and level must both match. With rows up to level 10, asking for 11 finds none and gives
    // 0, so a cost of 0 may mean that there is no such row; compare with `last` before treating it
    // as free.
    return this.at<ValueRow>(`${this.stem}_${line}`, { type: typeId, lv })?.[column] ?? 0;
  }
  protected last(line: ValueLine, typeId: number): number {
    // The highest `lv` among this companion's rows, so gaps or a start at 0 don't shift it as they
    // would a count.
    return this.top(`${this.stem}_${line}`, { type: typeId }, 'lv');
  }
  private first(line: ValueLine, typeId: number): number {
    // The column name is built from the line, such as `upstar_min_lv`; renaming a ValueLine
    // therefore changes both this column and the table names.
    return this.kind(typeId, `${line}_min_lv`, line === 'upgrade' ? 1 : 0);
  }
  private level(lv: number, column: string): number {
    // The level itself is the row's id. `column` is a plain string, so the compiler doesn't catch
    // a misspelt one here, as it does in `value`.
    return this.col(`${this.stem}_upgrade`, lv, column, 0);
  }
}
