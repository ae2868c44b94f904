import type { AttrPair } from '../../common/growth/fcSums';
import type { Price } from '../../common/growth/Line';
import type { RowKeys } from '../../common/rowIndex';
import { TableCfg } from '../../common/TableCfg';

/** A neidan, the inner core that a pet wears: one that the player has, or one that is only described. */
export interface Neidan {
  itemId: number;
  lv: number;
  /** The stage of the neidan, 0 for none. */
  stage: number;
}
export type Cost = readonly [itemId: number, count: number];

const ATTRS = 3;

/** What ordinary and exclusive neidans have in common. An attribute that a row leaves out keeps its place as [0, 0]. */
export abstract class NeidanBaseCfg extends TableCfg {
  /** The table of the neidans; the others tell the steps in which levels and stages rise. */
  protected abstract readonly table: string;
  protected abstract readonly levels: string;
  protected abstract readonly stages: string;

  getNeidanName(itemId: number): string {
    return this.col(this.table, itemId, 'name', '');
  }
  getNeidanIconUrl(itemId: number): string {
    return this.image('item', this.col(this.table, itemId, 'icon'));
  }
  getNeidanQuality(itemId: number): number {
    return this.col(this.table, itemId, 'quality', 1);
  }
  /** A base attribute of a neidan, counted from 1. */
  getNeidanBaseAttr(itemId: number, index: number): AttrPair | undefined {
    return this.getAllNeidanBaseAttr(itemId).find(([attrType], i) => attrType && i === index - 1);
  }
  getAllNeidanBaseAttr(itemId: number): AttrPair[] {
    return this.listed(this.row(this.table, itemId));
  }
  /** Empty for a neidan without a skill. */
  getNeidanSkillDescByStage(itemId: number, stage: number): string {
    const values = this.col<readonly number[]>(this.table, itemId, 'skill_vals', []);
    return this.col(this.table, itemId, 'skill_desc', '').replace('PARAM1', String(values[stage] ?? values.at(-1) ?? ''));
  }

  /** What the neidan gives at its level and stage. */
  abstract attrsOf(neidan: Neidan): AttrPair[];
  abstract lvRange(itemId: number): readonly [min: number, max: number];
  abstract stageRange(itemId: number): readonly [min: number, max: number];
  /** What the next level takes; nothing at the top. */
  abstract lvPrice(neidan: Neidan): Price;
  abstract stagePrice(neidan: Neidan): Price;
  isStageable(_itemId: number): boolean {
    return true;
  }

  /** The attributes of a row, as many as it has. */
  protected listed(row: object | undefined): AttrPair[] {
    const attrs = this.attrs(row, ATTRS);
    return attrs.slice(0, attrs.findLastIndex(([attrType]) => attrType) + 1);
  }
  protected lowest(table: string, keys: RowKeys, column: string): number {
    const top = this.top(table, keys, column);
    let lowest = 0;
    while (lowest < top && !this.at(table, { ...keys, [column]: lowest })) lowest++;
    return lowest;
  }
  protected cost(table: string, keys: RowKeys, column: string): Cost | undefined {
    const cost = this.at<Record<string, Cost | readonly []>>(table, keys)?.[column];
    return cost?.length ? cost : undefined;
  }
}
export const priceOf = (...costs: readonly (Cost | undefined)[]): Price => costs.filter((cost) => !!cost);
