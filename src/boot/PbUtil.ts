import type { CnfTable } from '../engine/CnfMgr';
import { tableRows } from '../engine/tableRows';
import type { Messages } from '../ids/messages';
import { Schema } from '../platform/net/Schema';
import { single } from '../platform/single';
import { SN } from './SN';

interface KV {
  ck: number;
  cv: number;
}

/** A row of a schema table. */
export interface SchemaFile {
  file: string;
  text: string;
}

/** Adds the files of a schema table; those that are in already stay as they are. */
export function readSchema(table: CnfTable, schema = new Schema()): Schema {
  for (const { file, text } of tableRows<SchemaFile>(table)) schema.addFile(file, text);
  schema.resolve();
  return schema;
}

/** The message schema, and key and value pairs as they travel. */
export class PbUtil {
  static readonly #current = single(() => ({ schema: new Schema() }));

  /** Takes the schema files of a table; from then on messages can be made by name. */
  static initSchema(table: CnfTable | undefined): void {
    if (table) PbUtil.useSchema(readSchema(table, PbUtil.schema()));
    else console.error('PbUtil.initSchema no schema table');
  }
  static schema(): Schema {
    return PbUtil.#current().schema;
  }
  static useSchema(schema: Schema): void {
    PbUtil.#current().schema = schema;
    SN.PBMSG_INITED = true;
  }
  /** All messages. */
  static getProtoCfgs(): CnfTable | undefined {
    return SN.CNF('protos');
  }
  /** What the login module needs. */
  static getProtoCfgs_login(): CnfTable | undefined {
    return SN.CNF('protoslogin');
  }
  /** The schema's version. */
  static getVerTick(): unknown {
    return SN.CNF('pbver')?.[1];
  }

  /** A message with every field at its default. */
  static create<N extends keyof Messages>(name: N): Messages[N] {
    return PbUtil.schema().create(name) as Messages[N];
  }
  static encode<N extends keyof Messages>(name: N, message: Messages[N]): Uint8Array {
    return PbUtil.schema().encode(name, message);
  }
  /** Nothing for a message that is damaged or unknown. */
  static decode<N extends keyof Messages>(name: N, bytes: Uint8Array): Messages[N] | undefined {
    try {
      return PbUtil.schema().decode(name, bytes) as Messages[N];
    } catch (error) {
      console.error('PbUtil.decode', name, error);
      return undefined;
    }
  }

  static KvArray2Dict(pairs: readonly KV[]): Record<number, number> {
    return Object.fromEntries(pairs.map(({ ck, cv }) => [ck, cv]));
  }
  static KvArray2Map(pairs: readonly KV[]): Map<number, number> {
    return new Map(pairs.map(({ ck, cv }) => [ck, cv]));
  }
  static KvArray2Array(pairs: readonly KV[], keyField: string, valueField: string): Record<string, number>[] {
    return pairs.map(({ ck, cv }) => ({ [keyField]: ck, [valueField]: cv }));
  }
  static Array2KvArray<Field extends string>(records: readonly Record<Field, number>[], keyField: Field, valueField: Field): KV[] {
    return records.map((record) => ({ ck: record[keyField], cv: record[valueField] }));
  }
}
