import { tellLack } from '../platform/lacks';
import { LazyValues } from '../platform/res/LazyValues';
import type { Group } from '../platform/res/readGroup';
import { keepStatics } from '../platform/single';
import type { Untyped } from '../platform/untyped';
import { withProps } from '../platform/withProps';
import { takeGroup } from './groups';

/** A table: row id to row. In a compact table `tblkeys` names the columns and each row is a list of values. Only `changeRows` changes it. */
export type CnfTable = Readonly<Record<string, Untyped>>;
/** JSON text and its bytes are parsed when somebody first reads the table. */
type Stored = CnfTable | string | Uint8Array;

/** The tables of the game. They arrive in groups, most of them as text, and are parsed when somebody first reads them. */
export class CnfMgr {
  static CNFGRP_RESKEY = 'cnfgrp';
  readonly #groups = new Set<string>();
  /** All readers share a table. */
  readonly #tables = new LazyValues<CnfTable>('table');
  inited = false;
  miniinited = false;

  /** The groups of the start are in. */
  init(): void {
    this.inited = true;
  }
  miniinit(): void {
    this.miniinited = true;
  }

  registerCnfGrp(groupKey: string, group: Group): void {
    if (this.#groups.has(groupKey)) return console.warn('CnfMgr.registerCnfGrp cnfgrp is already reg', groupKey);
    this.#groups.add(groupKey);
    for (const [name, table] of Object.entries(group)) this.registerConfig(name, table as Stored);
  }
  registerCnfGrpJson(resKey: string): void {
    const group = takeGroup(resKey, 'CnfMgr.registerCnfGrpJson cnfgrp is null');
    if (group) this.registerCnfGrp(resKey, group);
  }
  registerCnfGrpZip(resKey: string): void {
    const group = takeGroup(resKey, 'CnfMgr.registerCnfGrpZip data is null');
    if (group) this.registerCnfGrp(resKey, group);
  }

  registerConfig(name: string, table: Stored): void {
    if (!table) console.warn('CnfMgr_registerConfig config invalid', name);
    else if (this.#tables.has(name)) console.warn('CnfMgr_registerConfig config already exist', name);
    else this.#tables.set(name, table);
  }
  unregisterConfig(name: string): void {
    this.#tables.delete(name);
  }
  /** Puts tables in the place of those of the same names. */
  registerTables(tables: Record<string, Stored>): void {
    for (const [name, table] of Object.entries(tables)) {
      this.unregisterConfig(name);
      this.registerConfig(name, table);
    }
  }

  /** Parses a piece of a table that will soon be read, and tells whether it is whole. */
  prepare(name: string): boolean {
    return this.#tables.prepare(name);
  }
  getConfig(name: string): CnfTable | undefined {
    if (this.inited && !this.#tables.has(name)) tellLack('table', name);
    return this.#tables.get(name);
  }
  /** Few maps have one. */
  getMapConfig(mapId: number): CnfTable | undefined {
    return this.#tables.get(`map_${mapId}`);
  }
  /** One cell; nothing when the table, the row or the column does not exist. */
  getVal(name: string, id: number | string, column: string): Untyped {
    const table = this.getConfig(name);
    return table && this.rawgetVal(table, table[id], column);
  }
  /** A column of a row already in hand. */
  rawgetVal(table: CnfTable, row: unknown, column: string): Untyped {
    if (!table?.tblkeys) return (row as CnfTable | undefined)?.[column];
    CnfMgr.init_tbl_key_idxs(table);
    return (row as unknown[] | undefined)?.[table.tblkeyidxs[column]];
  }

  static init_tbl_key_idxs(table: CnfTable): void {
    if (table.tblkeyidxs) return;
    const places = Object.create(null) as Record<string, number>;
    (table.tblkeys as string[]).forEach((column, i) => (places[column] = i));
    withProps(table, { tblkeyidxs: places });
  }
}
keepStatics(CnfMgr);
