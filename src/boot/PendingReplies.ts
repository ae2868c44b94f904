import type { Erased } from '../platform/untyped';
import type { Refused } from './NetMsgHdlr';

/** The reply is whatever message the server names; `request` of `MsgHdlr` gives it its type. */
export type ReplyCallback = (status: number, reply: Erased) => void;
export interface Pending {
  readonly name: string;
  readonly callback: ReplyCallback;
  readonly refused?: Refused;
}

/** Whoever waits for a reply, by the request's sequence number. */
export class PendingReplies {
  /** Above this many something asks and asks, or the server is silent. */
  static WARN_COUNT = 100;
  readonly #bySequence = new Map<number, Pending>();

  add(sequence: number, one: Pending): void {
    refuse(this.take(sequence), 0); // so old that its number comes round again
    this.#bySequence.set(sequence, one);
    this.checkCallback(one.name);
  }
  private checkCallback(name: string): void {
    if (this.#bySequence.size === PendingReplies.WARN_COUNT) console.warn('H5NetMgr.checkCallback many requests wait', name);
  }
  take(sequence: number): Pending | undefined {
    const one = this.#bySequence.get(sequence);
    this.#bySequence.delete(sequence);
    return one;
  }
  /** No reply will come any more. */
  refuseAll(): void {
    const waiting = [...this.#bySequence.values()];
    this.#bySequence.clear();
    for (const one of waiting) refuse(one, 0);
  }
}

export function refuse(one: Pending | undefined, status: number): void {
  try {
    one?.refused?.(status);
  } catch (error) {
    console.error('refusal of', one?.name, error);
  }
}
