import { Clock } from './Clock';
import { single } from './single';
import type { Erased } from './untyped';

export type Ease = (t: number) => number;
export const linear: Ease = (t) => t;
export const sineIn: Ease = (t) => 1 - Math.cos((Math.PI * t) / 2);
export const sineOut: Ease = (t) => Math.sin((Math.PI * t) / 2);
export const sineInOut: Ease = (t) => (1 - Math.cos(Math.PI * t)) / 2;
export const quadOut: Ease = (t) => t * (2 - t);
/** Shoots past the end and comes back. */
export const backOut: Ease = (t) => 1 + 2.70158 * (t - 1) ** 3 + 1.70158 * (t - 1) ** 2;

interface Step {
  ms: number;
  begin?: () => void;
  at?: (part: number) => void;
}

const running = single(() => new Map<object, Tween[]>());

/** A chain of steps on one object: `Tween.get(panel).to({ alpha: 1 }, 300).call(done)`. */
export class Tween {
  /** False once it has ended or was stopped. */
  running = true;
  #steps: Step[] = [];
  #index = 0;
  #spent = 0;
  #begun = false;
  readonly #stopFrame: () => void;

  static get<T extends object>(target: T, options: { loop?: boolean } = {}): TweenOf<T> {
    const tween = new Tween(target, options.loop ?? false);
    running().set(target, [...(running().get(target) ?? []), tween]);
    return tween as unknown as TweenOf<T>;
  }

  static removeTweens(target: object): void {
    for (const tween of running().get(target) ?? []) tween.stop();
  }

  static isTweening(target: object): boolean {
    return running().has(target);
  }

  private constructor(
    private readonly target: Record<string, Erased>,
    private readonly loop: boolean,
  ) {
    this.#stopFrame = Clock.ins().onFrame((dt) => this.#advance(dt * 1000));
  }

  /** The properties change in the order in which they are given. */
  to(props: Record<string, number>, ms: number, ease: Ease = linear): this {
    const { target } = this;
    const keys = Object.keys(props);
    const goals = Object.values(props);
    let from: number[] = [];
    return this.#add({
      ms,
      begin: () => (from = keys.map((key) => target[key] as number)),
      at: (part) => {
        const way = ease(part);
        for (let i = 0; i < keys.length; i++) target[keys[i]] = part === 1 ? goals[i] : from[i] + (goals[i] - from[i]) * way;
      },
    });
  }

  wait(ms: number): this {
    return this.#add({ ms });
  }

  call(fn: () => void): this {
    return this.#add({ ms: 0, begin: fn });
  }

  stop(): void {
    this.running = false;
    this.#stopFrame();
    const left = (running().get(this.target) ?? []).filter((other) => other !== this);
    if (left.length) running().set(this.target, left);
    else running().delete(this.target);
    this.#steps = [];
  }

  #add(step: Step): this {
    this.#steps.push(step);
    return this;
  }

  /** Time that one step leaves over goes to the next, so a chain lasts as long as its steps together. */
  #advance(ms: number): void {
    let left = ms;
    for (let steps = 0; steps < 1000; steps++) {
      const step = this.#steps[this.#index];
      if (!step) {
        if (!this.loop || !this.#steps.some((one) => one.ms > 0)) return this.stop();
        this.#index = 0;
        continue;
      }
      if (!this.#begin(step)) return;
      if (this.#spent + left < step.ms) {
        this.#spent += left;
        step.at?.(this.#spent / step.ms);
        return;
      }
      left -= step.ms - this.#spent;
      this.#spent = 0;
      this.#begun = false;
      this.#index++;
      step.at?.(1);
    }
  }

  /** False when the step has stopped this tween. */
  #begin(step: Step): boolean {
    if (!this.#begun) {
      this.#begun = true;
      step.begin?.();
    }
    return this.#steps.length > 0;
  }
}

type Numbers<T> = { [K in keyof T as T[K] extends number ? K : never]?: number };
/** The same chain, with the properties of its target. */
export interface TweenOf<T> {
  readonly running: boolean;
  to(props: Numbers<T>, ms: number, ease?: Ease): TweenOf<T>;
  wait(ms: number): TweenOf<T>;
  call(fn: () => void): TweenOf<T>;
  stop(): void;
}
