import { DisplayEvent, Ev_Tap } from './events';
import { keepStatics } from './single';

export type Listener = (event: DisplayEvent) => void;

interface Bin {
  listener: Listener;
  receiver: unknown;
  priority: number;
  /** Taken out while an event was on its way to it. */
  gone: boolean;
}
type Bins = Map<string, readonly Bin[]>;

/** More listeners than this on one type of one object are worth a warning. */
const MANY_LISTENERS = 50;

export class EventDispatcher {
  /** Switched on after the first preload. */
  static INSERT_WARNING = false;
  #bubbling: Bins | undefined;
  #capturing: Bins | undefined;

  /** The same listener with the same receiver is added once; higher priorities hear first. */
  on(type: string, listener: Listener, receiver?: unknown, capture = false, priority = 0): void {
    const bins: Bins = capture ? (this.#capturing ??= new Map()) : (this.#bubbling ??= new Map());
    const list = bins.get(type) ?? [];
    if (list.some((bin) => bin.listener === listener && bin.receiver === receiver)) return;
    const at = list.findIndex((bin) => bin.priority < priority);
    const longer = list.toSpliced(at < 0 ? list.length : at, 0, { listener, receiver, priority, gone: false });
    bins.set(type, longer);
    if (EventDispatcher.INSERT_WARNING && longer.length > MANY_LISTENERS) {
      console.warn('EventDispatcher.$insertEventBin list is too large', type, longer.length);
    }
  }

  off(type: string, listener: Listener, receiver?: unknown, capture = false): void {
    const bins = capture ? this.#capturing : this.#bubbling;
    const list = bins?.get(type);
    const bin = list?.find((one) => one.listener === listener && one.receiver === receiver);
    if (!bin) return;
    bin.gone = true;
    const left = list!.filter((one) => one !== bin);
    if (left.length) bins!.set(type, left);
    else bins!.delete(type);
  }

  once(type: string, listener: Listener, receiver?: unknown): void {
    const first: Listener = (event) => {
      this.off(type, first);
      listener.call(receiver, event);
    };
    this.on(type, first);
  }

  /** Adds a tap listener. */
  aett(listener: Listener, receiver?: unknown, capture = false, priority = 0): void {
    this.on(Ev_Tap, listener, receiver, capture, priority);
  }

  hasListener(type: string): boolean {
    return !!(this.#bubbling?.has(type) || this.#capturing?.has(type));
  }

  /** How many listen; a closed panel leaves none on what outlives it. */
  get listeners(): number {
    let count = 0;
    for (const bins of [this.#bubbling, this.#capturing]) bins?.forEach((list) => (count += list.length));
    return count;
  }

  /** Removes every listener, capturing ones too. */
  clearEventListener(): void {
    for (const bins of [this.#bubbling, this.#capturing]) bins?.forEach((list) => list.forEach((bin) => (bin.gone = true)));
    this.#bubbling = this.#capturing = undefined;
  }

  /** Sends an event; nodes of the display list pass it on to their parents when it bubbles. */
  emit(event: DisplayEvent | string, data?: unknown): void {
    const sent = typeof event === 'string' ? new DisplayEvent(event, false, data) : event;
    sent.target ??= this;
    this.notify(sent, true);
    this.notify(sent, false);
  }

  /** Calls the listeners of this object alone; one that throws does not silence the others. */
  protected notify(event: DisplayEvent, capture: boolean): void {
    const list = (capture ? this.#capturing : this.#bubbling)?.get(event.type);
    if (!list) return;
    event.currentTarget = this;
    for (const { listener, receiver, gone } of list) {
      if (gone) continue;
      try {
        listener.call(receiver, event);
      } catch (error) {
        console.error('listener of', event.type, error);
      }
    }
  }
}
keepStatics(EventDispatcher);
