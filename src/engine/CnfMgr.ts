import { tellLack } from '../platform/lacks';
import { Resources } from '../platform/res/Resources';
import { keepStatics } from '../platform/single';
import type { Untyped } from '../platform/untyped';
import { readArchive } from './archive';

/** A table: row id to row. In a compact table `tblkeys` names the columns and each row is a list of values. */
export type CnfTable = Record<string, Untyped>;
type Stored = CnfTable | string;

/** The tables of the game. They arrive in groups, most of them as text, and are parsed when somebody first reads them. */
export class CnfMgr {
  static CNFGRP_RESKEY = 'cnfgrp';
  readonly #groups = new Set<string>();
  /** What was text is the parsed table, which all readers share, once somebody has read it, and nothing when it was damaged. */
  readonly #tables = new Map<string, Stored | undefined>();
  inited = false;
  miniinited = false;

  /** The groups of the start are in. */
  init(): void {
    this.inited = true;
  }
  miniinit(): void {
    this.miniinited = true;
  }

  registerCnfGrp(groupKey: string, group: Record<string, Stored>): void {
    if (this.#groups.has(groupKey)) return console.warn('CnfMgr.registerCnfGrp cnfgrp is already reg', groupKey);
    this.#groups.add(groupKey);
    for (const [name, table] of Object.entries(group)) this.registerConfig(name, table);
  }
  registerCnfGrpJson(resKey: string): void {
    const group = Resources.ins().getRes(resKey);
    if (group) this.registerCnfGrp(resKey, group);
    else console.warn('CnfMgr.registerCnfGrpJson cnfgrp is null', resKey);
    Resources.ins().destroyRes(resKey); // or the text of each table would stay
  }
  /** The archive of group 7 is "cnfgrp7_zip" or "wxcnfgrp7_zip"; its entry is "cnfgrp7.json" in both. */
  registerCnfGrpZip(resKey: string): void {
    const number = /cnfgrp(.*?)_zip/.exec(resKey)?.[1] ?? '';
    const group = readArchive(resKey, 'CnfMgr.registerCnfGrpZip data is null', (zip) => zip.readJson(`cnfgrp${number}.json`));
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

  getConfig(name: string): CnfTable | undefined {
    if (this.inited && !this.#tables.has(name)) tellLack('table', name);
    return this.#read(name);
  }
  /** Few maps have one. */
  getMapConfig(mapId: number): CnfTable | undefined {
    return this.#read(`map_${mapId}`);
  }
  #read(name: string): CnfTable | undefined {
    const stored = this.#tables.get(name);
    if (typeof stored !== 'string') return stored;
    const table = parse(name, stored);
    this.#tables.set(name, table);
    return table;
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
    table.tblkeyidxs = Object.create(null);
    (table.tblkeys as string[]).forEach((column, i) => (table.tblkeyidxs[column] = i));
  }
}
keepStatics(CnfMgr);

function parse(name: string, text: string): CnfTable | undefined {
  try {
    return JSON.parse(text);
  } catch (error) {
    console.error('table', name, error);
    return undefined;
  }
}
