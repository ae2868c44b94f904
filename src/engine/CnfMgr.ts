/** A table: row id to row; compact tables keep their column names under `tblkeys`. */
export type CnfTable = Record<string, any>;

/** pending: groups as JSON or zip, compact rows */
export class CnfMgr {
  static CNFGRP_RESKEY = 'cnfgrp';
  readonly #tables: Record<string, CnfTable> = Object.create(null);

  /** The one table object that all readers share. */
  getConfig(name: string): CnfTable | undefined {
    return this.#tables[name];
  }
  getVal(name: string, id: number | string, column: string): any {
    return this.#tables[name]?.[id]?.[column];
  }
  /** A column of a row already in hand. */
  rawgetVal(_table: CnfTable, row: unknown, column: string): any {
    return (row as CnfTable | undefined)?.[column];
  }
  getMapConfig(mapId: number): CnfTable | undefined {
    return this.getConfig(`map_${mapId}`);
  }
  registerTables(tables: Record<string, CnfTable>): void {
    Object.assign(this.#tables, tables);
  }
}
