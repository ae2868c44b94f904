import { single } from './single';

/** A running timer; `stop` is harmless afterwards. */
export interface Timer {
  readonly running: boolean;
  stop(): void;
}
interface Due extends Timer {
  running: boolean;
  at: number;
  every: number;
  left: number;
  run: () => void;
}
interface FrameListener {
  run: ((dt: number) => void) | null;
}

/** Milliseconds. */
const LONG_FRAME = 100;

/** Frames, timers and deferred calls all hang on this one clock. The page steps it, and so do tests. */
export class Clock {
  static ins = single(() => new Clock());
  /** Milliseconds since the start; above 0 from the first moment on. */
  now = 1;
  /** The same as the player sees it: a frame that takes long shows nothing new until its end, and counts as a short one. */
  seen = 1;
  #timers: Due[] = [];
  #soonest = Infinity;
  readonly #frame: FrameListener[] = [];
  #services = 0;
  #ended = 0;
  #later: (() => void)[] = [];
  #next: (() => void)[] = [];

  /** Runs with every frame, in the order of subscription; `dt` in seconds. Returns the function that unsubscribes. */
  onFrame(run: (dt: number) => void): () => void {
    const listener: FrameListener = { run };
    this.#frame.push(listener);
    return () => {
      if (listener.run) this.#ended++;
      listener.run = null;
    };
  }

  after(ms: number, run: () => void): Timer {
    return this.#add(ms, 1, run);
  }

  /** `count` 0 never ends. */
  every(ms: number, run: () => void, count = 0): Timer {
    return this.#add(ms, count || Infinity, run);
  }

  /** A timer of a long-lived service: never stopped, not counted as a leak. */
  always(ms: number, run: () => void): void {
    this.#services++;
    this.every(ms, run);
  }
  /** The same with every frame. */
  alwaysFrame(run: () => void): void {
    this.#services++;
    this.onFrame(run);
  }

  /** Once, before the frame is drawn. */
  callLater(fn: () => void): void {
    this.#later.push(fn);
  }

  /** At the beginning of the next frame. */
  nextFrame(fn: () => void): void {
    this.#next.push(fn);
  }

  /** One frame: timers, frame listeners, then what was put off until just before drawing. */
  step(ms: number): void {
    this.now += ms;
    this.seen += Math.min(ms, LONG_FRAME);
    if (this.#next.length) for (const fn of this.#next.splice(0)) guard(fn);
    this.#runTimers();
    this.#runFrame(ms / 1000);
    this.flush();
  }

  /** For tests and for catching up: many frames. */
  advance(ms: number, frame = 20): void {
    for (let left = ms; left > 0; left -= frame) this.step(Math.min(frame, left));
  }

  /** Runs the deferred calls, also those that they add. */
  flush(): void {
    for (let round = 0; this.#later.length && round < 100; round++) for (const fn of this.#later.splice(0)) guard(fn);
  }

  /** What still runs, without the services; a closed panel leaves nothing behind. */
  get load(): number {
    return this.#timers.filter((timer) => timer.running).length + this.#frame.length - this.#ended - this.#services;
  }

  #add(ms: number, left: number, run: () => void): Timer {
    const every = Math.max(ms, 0);
    const due: Due = { running: true, at: this.now + every, every: Math.max(every, 1), left, run, stop: () => (due.running = false) };
    this.#timers.push(due);
    this.#soonest = Math.min(this.#soonest, due.at);
    return due;
  }

  #runTimers(): void {
    if (this.now < this.#soonest) return;
    const due = this.#timers.filter((timer) => timer.at <= this.now).sort((a, b) => a.at - b.at);
    for (const timer of due) {
      if (!timer.running) continue;
      timer.at += timer.every * (Math.floor((this.now - timer.at) / timer.every) + 1); // after a long sleep once, not for each missed time
      if (--timer.left <= 0) timer.running = false;
      guard(timer.run);
    }
    this.#timers = this.#timers.filter((timer) => timer.running);
    this.#soonest = this.#timers.reduce((soonest, timer) => Math.min(soonest, timer.at), Infinity);
  }

  #runFrame(dt: number): void {
    const count = this.#frame.length; // those that come meanwhile begin with the next frame
    for (let i = 0; i < count; i++) {
      const { run } = this.#frame[i];
      if (run) guard(run, dt);
    }
    if (!this.#ended) return;
    this.#ended = 0;
    let kept = 0;
    for (const listener of this.#frame) if (listener.run) this.#frame[kept++] = listener;
    this.#frame.length = kept;
  }
}

/** One that fails does not stop the others. */
function guard<Arg>(fn: (arg: Arg) => void, arg?: Arg): void {
  try {
    fn(arg as Arg);
  } catch (error) {
    console.error('in a frame', error);
  }
}
