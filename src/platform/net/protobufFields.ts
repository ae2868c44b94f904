import protobuf, { type Field as SchemaField, type Reader, type Writer } from 'protobufjs';
import type { Untyped } from '../untyped';

export type Message = Record<string, Untyped>;

/** How one value travels, alone or in a list. */
export interface Coder {
  wire: number;
  empty(): unknown;
  read(from: Reader): unknown;
  write(out: Writer, value: Untyped): void;
}

/** One field of a message type. */
export interface Field {
  readonly name: string;
  /** What the field holds when nothing was sent. */
  empty(): unknown;
  write(out: Writer, value: Untyped): void;
  /** False for a wire type that the field does not have. */
  read(from: Reader, wire: number, into: Message): boolean;
}

/** The library has a method for each scalar type of the schema, under the type's name. */
type ByKind = Untyped;

const LENGTH_DELIMITED = 2;
const wireTypes: Record<string, number> = protobuf.types.basic;
const defaults: Record<string, unknown> = protobuf.types.defaults;
const isWide = (kind: string): boolean => kind.endsWith('64');

/** A 64-bit value is a number while that is exact, else its decimal digits. */
function readWide(from: Reader, kind: string): number | string {
  const value: { toNumber(): number; toString(): string } = (from as ByKind)[kind]();
  const number = value.toNumber();
  return Number.isSafeInteger(number) ? number : value.toString();
}

function scalarReader(kind: string): Coder['read'] {
  if (isWide(kind)) return (from) => readWide(from, kind);
  if (kind === 'bytes') return (from) => from.bytes().slice(); // the buffer is somebody else's
  return (from) => (from as ByKind)[kind]();
}

function emptyValue(kind: string, standard: unknown): () => unknown {
  if (kind === 'bytes') return () => new Uint8Array();
  const value = isWide(kind) ? Number(standard) : standard;
  return () => value;
}

export function scalarCoder(kind: string, standard: unknown = defaults[kind]): Coder {
  return {
    wire: wireTypes[kind],
    empty: emptyValue(kind, standard),
    read: scalarReader(kind),
    write: (out, value) => (out as ByKind)[kind](value),
  };
}

export function makeField(field: SchemaField, coder: Coder): Field {
  if (field.map) return new MapField(field as SchemaField & { keyType: string }, coder);
  return field.repeated ? new ListField(field, coder) : new SingleField(field, coder);
}

const writeTag = (out: Writer, id: number, wire: number): Writer => out.uint32(((id << 3) | wire) >>> 0);

class SingleField implements Field {
  readonly name: string;
  readonly empty: () => unknown;
  /** Sent even when it holds its default. */
  readonly #hasPresence: boolean;
  readonly #id: number;

  constructor(
    field: SchemaField,
    private readonly coder: Coder,
  ) {
    this.name = field.name;
    this.empty = coder.empty;
    this.#id = field.id;
    this.#hasPresence = field.hasPresence;
  }

  write(out: Writer, value: Untyped): void {
    if (!this.#hasPresence && value === this.empty()) return;
    this.coder.write(writeTag(out, this.#id, this.coder.wire), value);
  }
  read(from: Reader, wire: number, into: Message): boolean {
    if (wire !== this.coder.wire) return false;
    into[this.name] = this.coder.read(from);
    return true;
  }
}

class ListField implements Field {
  readonly name: string;
  readonly #id: number;
  readonly #packed: boolean;

  constructor(
    field: SchemaField,
    private readonly coder: Coder,
  ) {
    this.name = field.name;
    this.#id = field.id;
    this.#packed = field.packed && coder.wire !== LENGTH_DELIMITED;
  }

  empty(): unknown {
    return [];
  }
  write(out: Writer, values: Untyped[]): void {
    if (!this.#packed) {
      for (const value of values) this.coder.write(writeTag(out, this.#id, this.coder.wire), value);
    } else if (values.length) {
      writeTag(out, this.#id, LENGTH_DELIMITED).fork();
      for (const value of values) this.coder.write(out, value);
      out.ldelim();
    }
  }
  /** Takes packed and single values, whatever the schema says. */
  read(from: Reader, wire: number, into: Message): boolean {
    const list = into[this.name] as unknown[];
    if (wire === this.coder.wire) list.push(this.coder.read(from));
    else if (wire !== LENGTH_DELIMITED) return false;
    else for (const end = from.uint32() + from.pos; from.pos < end;) list.push(this.coder.read(from));
    return true;
  }
}

class MapField implements Field {
  readonly name: string;
  readonly #id: number;
  readonly #key: Coder;
  readonly #keyOf: (text: string) => unknown;

  constructor(
    field: SchemaField & { keyType: string },
    private readonly coder: Coder,
  ) {
    this.name = field.name;
    this.#id = field.id;
    this.#key = scalarCoder(field.keyType);
    this.#keyOf =
      field.keyType === 'bool' ? (text) => text === 'true' : field.keyType === 'string' || isWide(field.keyType) ? (text) => text : Number;
  }

  empty(): unknown {
    return Object.create(null);
  }
  write(out: Writer, map: Record<string, unknown>): void {
    for (const [key, value] of Object.entries(map)) {
      writeTag(out, this.#id, LENGTH_DELIMITED).fork();
      this.#key.write(writeTag(out, 1, this.#key.wire), this.#keyOf(key));
      this.coder.write(writeTag(out, 2, this.coder.wire), value);
      out.ldelim();
    }
  }
  read(from: Reader, wire: number, into: Message): boolean {
    if (wire !== LENGTH_DELIMITED) return false;
    let key = this.#key.empty();
    let value = this.coder.empty();
    for (const end = from.uint32() + from.pos; from.pos < end;) {
      const tag = from.uint32();
      if (tag >>> 3 === 1) key = this.#key.read(from);
      else if (tag >>> 3 === 2) value = this.coder.read(from);
      else from.skipType(tag & 7);
    }
    into[this.name][key as string] = value;
    return true;
  }
}
