interface KV {
  ck: number;
  cv: number;
}

/** Key and value pairs as they travel, and the schema. */
export class PbUtil {
  /** pending: the schema */
  static create(_name: string): object {
    return {};
  }
  static KvArray2Dict(pairs: readonly KV[]): Record<number, number> {
    return Object.fromEntries(pairs.map(({ ck, cv }) => [ck, cv]));
  }
  static KvArray2Array(pairs: readonly KV[], keyField: string, valueField: string): Record<string, number>[] {
    return pairs.map(({ ck, cv }) => ({ [keyField]: ck, [valueField]: cv }));
  }
  static Array2KvArray(records: readonly Record<string, any>[], keyField: string, valueField: string): KV[] {
    return records.map((record) => ({ ck: record[keyField], cv: record[valueField] }));
  }
}
