import { Clock } from '../Clock';
import { single } from '../single';
import type { Group } from './Group';

/** More rounds than any sound layout needs; two that never agree must not stop the client. */
const MAX_ROUNDS = 20;
const depth = (group: Group): number => {
  let levels = 0;
  for (let at = group.parent; at; at = at.parent) levels++;
  return levels;
};

/** Places what has changed once before the frame is drawn, parents first: their size decides that of their children. */
export class LayoutPass {
  static ins = single(() => new LayoutPass());
  /** Incremented to invalidate cached measurements, since code can move nodes without notice. */
  number = 0;
  #open = 0;
  #waiting = new Set<Group>();

  /** Within this call, as within a pass, measurements are cached until invalidated. */
  measure<T>(run: () => T): T {
    if (!this.#open) this.number++;
    this.#open++;
    try {
      return run();
    } finally {
      this.#open--;
    }
  }

  add(group: Group): void {
    if (!this.#waiting.size) Clock.ins().callLater(() => this.run());
    this.#waiting.add(group);
  }

  run(): void {
    this.measure(() => this.#placeAll());
  }
  #placeAll(): void {
    for (let round = 0; this.#waiting.size && round < MAX_ROUNDS; round++) {
      const groups = [...this.#waiting].map((group) => ({ group, level: depth(group) })).sort((a, b) => a.level - b.level);
      this.#waiting.clear();
      for (const { group } of groups) {
        try {
          group.placeChildren();
        } catch (error) {
          console.error('cannot place', group.constructor.name, group.name, error);
        }
      }
    }
    this.#waiting.clear();
  }
}
