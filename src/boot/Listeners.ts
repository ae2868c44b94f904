type Listener = (data: never) => void;

/** The listener lists under both registries; a listener is in a list at most once. */
export class Listeners {
  readonly #byId = new Map<number, Listener[]>();

  add(id: number, listener: Listener): number | false {
    const list = this.#byId.get(id);
    if (!list) this.#byId.set(id, [listener]);
    else if (list.includes(listener)) return false;
    else list.push(listener);
    return list?.length ?? 1;
  }

  /** False only when nobody ever listened to the id. */
  remove(id: number, listener: Listener): boolean {
    const list = this.#byId.get(id);
    if (!list) return false;
    const at = list.indexOf(listener);
    if (at >= 0) list.splice(at, 1);
    return true;
  }

  has(id: number, listener: Listener): boolean {
    return this.#byId.get(id)?.includes(listener) ?? false;
  }

  clear(id: number): void {
    this.#byId.delete(id);
  }

  /** In order over the live list: whoever moves into a place already visited waits for the next time. */
  dispatchLive(id: number, data: unknown): void {
    const list = this.#byId.get(id);
    if (!list) return;
    const end = list.length;
    for (let i = 0; i < Math.min(end, list.length); i++) call(id, list[i], data);
  }

  /** In order over a copy: who listens at the beginning is called. */
  dispatchCopy(id: number, data: unknown): void {
    for (const listener of [...(this.#byId.get(id) ?? [])]) call(id, listener, data);
  }

  count(): number {
    let sum = 0;
    for (const list of this.#byId.values()) sum += list.length;
    return sum;
  }
}

/** One broken listener does not silence the others. */
function call(id: number, listener: Listener, data: unknown): void {
  try {
    listener(data as never);
  } catch (error) {
    console.error('listener of message', id, error);
  }
}
