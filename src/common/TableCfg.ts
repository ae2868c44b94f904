import { SN } from '../boot/SN';
import { IntfcProxy } from '../engine/IntfcProxy';
import type { Untyped } from '../platform/untyped';
import { CalcEval } from './CalcEval';
import { getCnfIds, rowRecord } from './cnfRows';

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

  /** Row ids, ascending. */
  protected ids(table: string): number[] {
    return getCnfIds(SN.CNF(table));
  }

  /** A formula column: the first "LV" stands for the level. */
  protected formula(table: string, id: number | string, column: string, lv: number): number {
    return CalcEval.complexEval(this.col(table, id, column, '').replace('LV', String(lv)));
  }

  /** The path of a picture that a column names; nothing is drawn when the column is empty. */
  protected image(folder: string, name: string | number | undefined): string {
    return name ? IntfcProxy.getRESHash().getResPath(`resource/image/${folder}/${name}.png`) : '';
  }
}
