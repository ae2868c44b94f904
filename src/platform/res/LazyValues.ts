/** Values by name that come as JSON text, as the bytes of such text or as they are. Text is parsed when somebody first reads it, and not kept. */
export class LazyValues<Value> {
  readonly #values = new Map<string, unknown>();

  /** `what` stands in the log before the name of a damaged one, which counts as missing. */
  constructor(private readonly what: string) {}

  has(name: string): boolean {
    return this.#values.has(name);
  }
  set(name: string, value: unknown): void {
    this.#values.set(name, value);
  }
  delete(name: string): void {
    this.#values.delete(name);
  }
  get(name: string): Value | undefined {
    const value = this.#values.get(name);
    if (typeof value !== 'string' && !(value instanceof Uint8Array)) return value as Value | undefined;
    const parsed = this.#parse(name, value);
    this.#values.set(name, parsed);
    return parsed;
  }
  #parse(name: string, text: string | Uint8Array): Value | undefined {
    try {
      return JSON.parse(typeof text === 'string' ? text : new TextDecoder().decode(text)) as Value;
    } catch (error) {
      console.error(this.what, name, error);
      return undefined;
    }
  }
}
