import protobuf, { type Field as SchemaField, type Reader, type Type, type Writer } from 'protobufjs';
import { type Coder, type Field, makeField, type Message, scalarCoder } from './protobufFields';

/** Message types made from schema text while the client runs; no text is ever run as code. */
export class Schema {
  readonly #root = new protobuf.Root();
  readonly #files = new Set<string>();
  readonly #types = new Map<Type, MessageType>();
  readonly #byName = new Map<string, MessageType>();

  /** A file that is already in is left alone; a broken one is logged and the others stay usable. */
  addFile(name: string, text: string): void {
    if (this.#files.has(name)) return;
    this.#files.add(name);
    try {
      protobuf.parse(text, this.#root, { keepCase: true });
    } catch (error) {
      console.error('schema file', name, error);
    }
  }

  /** To be called after the last file: names are looked up over all of them. */
  resolve(): void {
    try {
      this.#root.resolveAll();
    } catch (error) {
      console.error('schema', error); // only the field that names an unknown type is lost
    }
  }

  has(name: string): boolean {
    return this.#find(name) !== undefined;
  }
  /** A message with every field at its default. */
  create(name: string): Message {
    return this.#get(name).create();
  }
  encode(name: string, message: Message): Uint8Array {
    return this.#get(name).write(new protobuf.Writer(), message).finish();
  }
  /** Throws on a cut message. */
  decode(name: string, bytes: Uint8Array): Message {
    return this.#get(name).read(new protobuf.Reader(bytes), bytes.length);
  }

  #get(name: string): MessageType {
    const found = this.#find(name);
    if (!found) throw new Error(`no message ${name} in the schema`);
    return found;
  }
  #find(name: string): MessageType | undefined {
    const known = this.#byName.get(name);
    if (known) return known;
    const type = this.#root.get(name);
    if (!(type instanceof protobuf.Type)) return undefined;
    const made = this.typeOf(type);
    this.#byName.set(name, made);
    return made;
  }
  /** The one form of a type, also for the messages within messages. */
  typeOf(type: Type): MessageType {
    const made = this.#types.get(type) ?? new MessageType(type, this);
    this.#types.set(type, made);
    return made;
  }
}

/** One message type, its fields laid out on first use. */
class MessageType {
  #list: Field[] | undefined;
  readonly #byId: Field[] = [];

  constructor(
    private readonly type: Type,
    private readonly schema: Schema,
  ) {}

  create(): Message {
    const message: Message = {};
    for (const field of this.#fields()) message[field.name] = field.empty();
    return message;
  }

  write(out: Writer, message: Message): Writer {
    for (const field of this.#fields()) {
      const value = message[field.name];
      if (value != null) field.write(out, value);
    }
    return out;
  }

  read(from: Reader, size: number): Message {
    const end = from.pos + size;
    const message = this.create();
    while (from.pos < end && end <= from.len) {
      const tag = from.uint32();
      if (!this.#byId[tag >>> 3]?.read(from, tag & 7, message)) from.skipType(tag & 7);
    }
    if (from.pos !== end) throw new RangeError(`cut message ${this.type.name}`);
    return message;
  }

  #fields(): Field[] {
    return (this.#list ??= this.type.fieldsArray.flatMap((field) => this.#lay(field)));
  }
  #lay(field: SchemaField): Field[] {
    try {
      field.resolve();
    } catch {
      return []; // told when the schema was resolved
    }
    const made = makeField(field, this.#coder(field));
    this.#byId[field.id] = made;
    return [made];
  }
  #coder(field: SchemaField): Coder {
    const { resolvedType } = field;
    if (!(resolvedType instanceof protobuf.Type)) return scalarCoder(resolvedType ? 'int32' : field.type, field.typeDefault);
    const sub = this.schema.typeOf(resolvedType);
    return {
      wire: 2,
      empty: () => null,
      read: (from) => sub.read(from, from.uint32()),
      write: (out, value) => sub.write(out.fork(), value).ldelim(),
    };
  }
}
