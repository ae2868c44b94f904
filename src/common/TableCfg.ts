import { SN } from '../boot/SN';
import { IntfcProxy } from '../engine/IntfcProxy';
import type { Untyped } from '../platform/untyped';
import { CalcEval } from './CalcEval';
import { getCnfIds, rowRecord } from './cnfRows';
import type { AttrPair } from './growth/fcSums';
import { lettering } from './picture';
import { type RowKeys, rowByKeys, topByKeys } from './rowIndex';

/** The base of the table readers: one column of one row. Without a default a missing row answers `undefined`. */
export abstract class TableCfg {
  protected col<T = Untyped>(table: string, id: number | string, column: string): T | undefined;
  protected col<T>(table: string, id: number | string, column: string, none: T): T;
  protected col<T>(table: string, id: number | string, column: string, none?: T): T | undefined {
    return SN.CNFVAL(table, id, column) ?? none;
  }

  /** A whole row as a record, whichever form the table has. */
  protected row<Row extends object>(table: string, id: number | string): Row | undefined {
    return rowRecord(SN.CNF(table), id);
  }

  /** The row in which columns have these values: `this.at<LevelRow>(LEVELS, { type, lv })`. */
  protected at<Row extends object>(table: string, keys: RowKeys): Row | undefined {
    return rowByKeys(SN.CNF(table), keys);
  }
  /** The highest level of a kind: `this.top(LEVELS, { type }, 'lv')`; 0 for a kind without rows. */
  protected top(table: string, keys: RowKeys, column: string): number {
    return topByKeys(SN.CNF(table), keys, column);
  }
  /** The first `count` attributes of a row. One that the row leaves out is [0, 0], so that the others keep their places. */
  protected attrs(row: object | undefined, count: number): AttrPair[] {
    return Array.from({ length: count }, (_, i) => attrOf(row ?? {}, i + 1));
  }

  /** Row ids, ascending; the list is the caller's own. */
  protected ids(table: string): number[] {
    return [...getCnfIds(SN.CNF(table))];
  }

  /** A formula column: the first "LV" stands for the level. 0 where there is no formula. */
  protected formula(table: string, id: number | string, column: string, lv: number): number {
    return CalcEval.complexEval(this.col(table, id, column, '').replace('LV', String(lv))) || 0;
  }

  /** Words as a picture, whose name stands in a column; nothing is drawn when it is empty. */
  protected lettering(table: string, id: number | string, column: string): string {
    return lettering(this.col(table, id, column, ''));
  }
  /** The path of a picture that a column names; nothing is drawn when the column is empty. */
  protected image(folder: string, name: string | number | undefined): string {
    return name ? IntfcProxy.getRESHash().getResPath(`resource/image/${folder}/${name}.png`) : '';
  }
}

/** Tables name their attributes in four ways: "attrtype1" with "attrval1", "attr_type1" with "attr_val1", or a pair in "attr1" or "attr_1". */
function attrOf(row: Record<string, Untyped>, place: number): AttrPair {
  const pair = row[`attr${place}`] ?? row[`attr_${place}`];
  if (Array.isArray(pair) && pair.length === 2) return [pair[0], pair[1]];
  return [row[`attrtype${place}`] ?? row[`attr_type${place}`] ?? 0, row[`attrval${place}`] ?? row[`attr_val${place}`] ?? 0];
}
