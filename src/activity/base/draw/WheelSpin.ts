import type { Timer } from '../../../platform/Clock';
import type { SceneNode } from '../../../platform/SceneNode';
import { withProps } from '../../../platform/withProps';

export const SLOTS = 12;
const TICK = 100;
/** How far the frame stands out on each side. */
const RIM = 8;

interface Wheel {
  cells: readonly SceneNode[];
  frame: SceneNode;
  /** Wheels with a pointer place their cells by the middle. */
  pointer?: SceneNode;
  /** A timer that ends with the panel. */
  every(ms: number, run: () => void, count: number): Timer;
}

/** The mark that runs round the prizes. */
export class WheelSpin {
  /** From 0; -1 for none. */
  marked = -1;

  constructor(private readonly wheel: Wheel) {}

  mark(slot: number): void {
    if (slot === this.marked) return;
    this.marked = slot;
    const { cells, frame, pointer } = this.wheel;
    const { x, y, width, height } = cells[slot];
    const [left, top] = pointer ? [x - width / 2, y - height / 2] : [x, y];
    withProps(frame, { x: left - RIM, y: top - RIM, width: width + 2 * RIM, height: height + 2 * RIM });
    if (pointer) pointer.rotation = (360 / SLOTS) * slot;
  }
  /** Steps on that often, and then says so. */
  run(steps: number, done: () => void): void {
    let left = steps;
    const step = (): void => {
      (this.wheel.pointer ?? this.wheel.frame).visible = true;
      this.mark((this.marked + 1) % SLOTS);
      if (!--left) done();
    };
    this.wheel.every(TICK, step, steps);
  }
}
