import { SN } from '../boot/SN';
import { IntfcProxy } from '../engine/IntfcProxy';
import { CalcEval } from './CalcEval';

/** The base of the table readers: one column of one row. Without a default a missing row answers `undefined`. */
export abstract class TableCfg {
  protected col<T = any>(table: string, id: number | string, column: string): T | undefined;
  protected col<T>(table: string, id: number | string, column: string, none: T): T;
  protected col<T>(table: string, id: number | string, column: string, none?: T): T | undefined {
    return SN.CNFVAL(table, id, column) ?? none;
  }

  /** A whole row as a record, whichever form the table has. */
  protected row<Row extends object>(table: string, id: number | string): Row | undefined {
    const rows = SN.CNF(table);
    const columns = rows?.tblkeys as string[] | undefined;
    const row = rows?.[id];
    return row && columns ? (Object.fromEntries(columns.map((column, i) => [column, row[i]])) as Row) : row;
  }

  /** Row ids, ascending; the column names of compact tables are no rows. */
  protected ids(table: string): number[] {
    return Object.keys(SN.CNF(table) ?? {})
      .map(Number)
      .filter((id) => !Number.isNaN(id));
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
