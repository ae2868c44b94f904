type Listener = (data: never) => void;
/** A number, or the name of a server message. */
export type MsgId = number | string;

/** Stands in the place of a listener that has ended while its list was walked. */
const ended: Listener = () => {};

/** The listener lists under both registries; a listener is in a list at most once. */
export class Listeners {
  readonly #byId = new Map<MsgId, Listener[]>();
  /** How many live walks run, one within the other, and the lists in which listeners have ended since. */
  #walks = 0;
  readonly #withEnded = new Set<MsgId>();

  /** The new length of the list, or false when the listener is in it already. */
  add(id: MsgId, listener: Listener): number | false {
    const list = this.#byId.get(id);
    if (!list) this.#byId.set(id, [listener]);
    else if (list.includes(listener)) return false;
    else list.push(listener);
    return list?.length ?? 1;
  }

  /** False only when nobody ever listened to the id. */
  remove(id: MsgId, listener: Listener): boolean {
    const list = this.#byId.get(id);
    if (!list) return false;
    const at = list.indexOf(listener);
    if (at >= 0) list.splice(at, 1);
    return true;
  }

  /** Removes it, but so that whoever stands behind it still hears a message that is being told just now. */
  retire(id: MsgId, listener: Listener): void {
    const list = this.#byId.get(id);
    if (!this.#walks || !list?.includes(listener)) return void this.remove(id, listener);
    list[list.indexOf(listener)] = ended;
    this.#withEnded.add(id);
  }

  has(id: MsgId, listener: Listener): boolean {
    return this.#byId.get(id)?.includes(listener) ?? false;
  }

  clear(id: MsgId): void {
    this.#byId.get(id)?.splice(0);
    this.#byId.delete(id);
  }

  /** Walks the live list: a listener that moves into a place already visited, or is added meanwhile, is not called this time. */
  dispatchLive(id: MsgId, data: unknown): void {
    const list = this.#byId.get(id);
    if (!list) return;
    const waiting = new Set(list);
    this.#walks++;
    for (let i = 0; i < list.length; i++) if (waiting.delete(list[i])) call(id, list[i], data);
    if (!--this.#walks) this.#sweep();
  }
  #sweep(): void {
    for (const id of this.#withEnded) this.#byId.set(id, this.#byId.get(id)?.filter((listener) => listener !== ended) ?? []);
    this.#withEnded.clear();
  }

  /** Walks a copy: every listener that was there at the start is called. */
  dispatchCopy(id: MsgId, data: unknown): void {
    for (const listener of Array.from(this.#byId.get(id) ?? [])) call(id, listener, data);
  }

  count(): number {
    let sum = 0;
    for (const list of this.#byId.values()) sum += list.length;
    return sum;
  }
}

/** One broken listener does not silence the others. */
function call(id: MsgId, listener: Listener, data: unknown): void {
  try {
    listener(data as never);
  } catch (error) {
    console.error('listener of message', id, error);
  }
}
