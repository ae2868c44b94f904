import { CalcEval } from '../common/CalcEval';
import { single } from '../platform/single';
import { MonsterCfg } from './MonsterCfg';

export const ATTR_LIST = ['hp', 'atk', 'defense', 'speed', 'hit', 'dodge', 'crit', 'crit_def'] as const;
export type MonsterAttrs = Record<(typeof ATTR_LIST)[number], number>;

/** How a monster's level follows from those of the players and of the map. */
const lvRules: Readonly<Record<number, (levels: readonly number[], sceneLv: number) => number>> = {
  1: ([first]) => first,
  2: (levels) => Math.floor(levels.reduce((sum, lv) => sum + lv, 0) / levels.length),
  3: (levels) => Math.max(...levels),
  4: (levels) => Math.min(...levels),
  5: (_levels, sceneLv) => sceneLv,
};

/** The attributes of monsters. */
export class MonsterUtil {
  static ins = single(() => new MonsterUtil());
  static readonly ATTR_LIST = ATTR_LIST;

  calcAttr = (formula: string, lv: number): number => Math.floor(CalcEval.complexEval(formula.replace('LV', String(lv))));
  calcLv(monsterId: number, levels: readonly number[], sceneLv: number): number {
    return lvRules[MonsterCfg.ins().getFormulaLvType(monsterId)]?.(levels, sceneLv) ?? 1;
  }
  genBaseAttrs(monsterId: number, levels: readonly number[], sceneLv: number): MonsterAttrs {
    const lv = this.calcLv(monsterId, levels, sceneLv);
    const attr = (column: string): number => this.calcAttr(MonsterCfg.ins().getAttrFormula(monsterId, column), lv);
    return Object.fromEntries(ATTR_LIST.map((column) => [column, attr(column)])) as MonsterAttrs;
  }
}
