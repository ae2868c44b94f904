import { DisplayEvent, Ev_Tap } from './events';

export type Listener = (event: DisplayEvent) => void;

interface Bin {
  listener: Listener;
  receiver: unknown;
  priority: number;
}

/** More listeners than this on one type of one object are worth a warning. */
const MANY_LISTENERS = 50;

export class EventDispatcher {
  /** Switched on after the first preload. */
  static INSERT_WARNING = false;
  #bubbling: Map<string, Bin[]> | undefined;
  #capturing: Map<string, Bin[]> | undefined;

  /** The same listener with the same receiver is added once. */
  on(type: string, listener: Listener, receiver?: unknown, capture = false, priority = 0): void {
    const bins: Map<string, Bin[]> = capture ? (this.#capturing ??= new Map()) : (this.#bubbling ??= new Map());
    const list = bins.get(type) ?? [];
    if (list.some((bin) => bin.listener === listener && bin.receiver === receiver)) return;
    const at = list.findIndex((bin) => bin.priority < priority);
    bins.set(type, list.toSpliced(at < 0 ? list.length : at, 0, { listener, receiver, priority }));
    if (EventDispatcher.INSERT_WARNING && list.length >= MANY_LISTENERS) {
      console.warn('EventDispatcher.$insertEventBin list is too large', type, list.length + 1);
    }
  }

  off(type: string, listener: Listener, receiver?: unknown, capture = false): void {
    const bins = capture ? this.#capturing : this.#bubbling;
    const list = bins?.get(type);
    if (list)
      bins!.set(
        type,
        list.filter((bin) => bin.listener !== listener || bin.receiver !== receiver),
      );
  }

  once(type: string, listener: Listener): void {
    const first: Listener = (event) => {
      this.off(type, first);
      listener(event);
    };
    this.on(type, first);
  }

  /** Adds a tap listener. */
  aett(listener: Listener, receiver?: unknown, capture = false, priority = 0): void {
    this.on(Ev_Tap, listener, receiver, capture, priority);
  }

  hasListener(type: string): boolean {
    return !!(this.#bubbling?.get(type)?.length || this.#capturing?.get(type)?.length);
  }

  /** Removes every listener, capturing ones too. */
  clearEventListener(): void {
    this.#bubbling = this.#capturing = undefined;
  }

  /** Sends an event; nodes of the display list pass it on to their parents when it bubbles. */
  emit(event: DisplayEvent | string, data?: unknown): void {
    const sent = typeof event === 'string' ? new DisplayEvent(event, false, data) : event;
    sent.target ??= this;
    this.notify(sent, false);
  }

  /** Calls the listeners of this object alone; one that throws does not silence the others. */
  protected notify(event: DisplayEvent, capture: boolean): void {
    const list = (capture ? this.#capturing : this.#bubbling)?.get(event.type);
    if (!list) return;
    event.currentTarget = this;
    for (const { listener, receiver } of list) {
      try {
        listener.call(receiver, event);
      } catch (error) {
        console.error('listener of', event.type, error);
      }
    }
  }
}
