import type { AttrPair } from '../../../common/growth/fcSums';
import { sumLevels } from '../../../common/growth/levelSums';
import { TableCfg } from '../../../common/TableCfg';

/** Things that are filled with exp level by level: one table of levels has the costs of all, and columns of attributes for each. */
export abstract class FilledLevelsCfg extends TableCfg {
  /** The name of the table with the levels. */
  protected abstract readonly levels: string;

  getMaxLv(): number {
    return Math.max(0, ...this.ids(this.levels));
  }
  /** Items for one step; 0 where the table has no such level. */
  getCostItemNum(lv: number): number {
    return this.col(this.levels, lv, 'item_cost', 0);
  }
  getCostCoinNum(lv: number): number {
    return this.col(this.levels, lv, 'coin_cost', 0);
  }
  /** What a level gives counts from its first moment; its exp adds by and by. */
  getAttrArr(id: number, level: number, exp: number): AttrPair[] {
    const given = (column: string) => (lv: number) => this.col<AttrPair[]>(this.levels, lv, `${column}_${id}`, []);
    const run = { from: 0, level: Math.min(level, this.getMaxLv()), exp, need: (lv: number) => this.expOf(lv), steps: 'share' as const };
    return sumLevels(run, given('per_attr'), given('attr')).sort(([one], [other]) => one - other);
  }
  /** The exp that fills the level. */
  protected expOf(lv: number): number {
    return this.col(this.levels, lv, 'exp', 0);
  }
}
