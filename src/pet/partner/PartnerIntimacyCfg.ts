import { sumOneAttr } from '../../common/growth/levelSums';
import { TableCfg } from '../../common/TableCfg';
import { single } from '../../platform/single';

const TABLE = 'partner_intimacy';
type Column = 'hp' | 'atk' | 'defense';

/** What intimacy with a partner costs, level by level, and what it gives. */
export class PartnerIntimacyCfg extends TableCfg {
  static ins = single(() => new PartnerIntimacyCfg());

  getMaxLv(): number {
    return this.ids(TABLE).at(-1) ?? 0;
  }
  /** The exp that fills the level. */
  getExp(lv: number): number {
    return this.value(lv, 'exp');
  }
  getUpItemCost(lv: number): number {
    return this.value(lv, 'item_cost');
  }
  /** Items for the break to the next level, once this one is full. */
  getBreakItemCost(lv: number): number {
    return this.value(lv, 'break_cost');
  }
  getUpCoinCost(lv: number): number {
    return this.value(lv, 'coin_cost');
  }

  getHp(lv: number, exp: number): number {
    return this.getAttr(lv, exp, 'hp');
  }
  getAtk(lv: number, exp: number): number {
    return this.getAttr(lv, exp, 'atk');
  }
  getDef(lv: number, exp: number): number {
    return this.getAttr(lv, exp, 'defense');
  }
  /** What a level and its exp give, not rounded. The flat part of a level counts from the next one on. */
  private getAttr(lv: number, exp: number, column: Column): number {
    const run = { from: this.ids(TABLE)[0] ?? 0, level: lv, exp, need: (level: number) => this.getExp(level), steps: 'share' } as const;
    return sumOneAttr(
      run,
      (level) => this.value(level, `per_${column}`),
      (level) => this.value(level - 1, column),
    );
  }
  private value(lv: number, column: string): number {
    return this.col(TABLE, lv, column, 0);
  }
}
