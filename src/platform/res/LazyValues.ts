import { JsonPieces } from './JsonPieces';

/**
 * Values by name that come as JSON text, as the bytes of such text, which are then theirs, or as they are. Text is parsed when somebody first reads it,
 * and not kept.
 */
export class LazyValues<Value> {
  readonly #values = new Map<string, unknown>();

  /** `what` stands in the log before the name of a damaged one, which counts as missing. */
  constructor(private readonly what: string) {}

  has(name: string): boolean {
    return this.#values.has(name);
  }
  set(name: string, value: unknown): void {
    this.#values.set(name, value instanceof Uint8Array ? readBytes(value) : value);
  }
  delete(name: string): void {
    this.#values.delete(name);
  }
  /** Parses some of a value that will soon be read. False as long as there is more of it. */
  prepare(name: string): boolean {
    const value = this.#values.get(name);
    if (!(value instanceof JsonPieces)) return true;
    return this.#parse(name, () => (value.next() ? value : value.value)) !== value;
  }
  get(name: string): Value | undefined {
    while (!this.prepare(name));
    const value = this.#values.get(name);
    return (typeof value === 'string' ? this.#parse(name, () => JSON.parse(value)) : value) as Value | undefined;
  }
  #parse(name: string, parse: () => unknown): unknown {
    let value: unknown;
    try {
      value = parse();
    } catch (error) {
      console.error(this.what, name, error);
    }
    this.#values.set(name, value);
    return value;
  }
}

const readBytes = (text: Uint8Array): unknown => (JsonPieces.canRead(text) ? new JsonPieces(text) : new TextDecoder().decode(text));
