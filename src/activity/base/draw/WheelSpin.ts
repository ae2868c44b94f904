import type { ItemRecord, RewardList } from '../../../common/item/records';
import { MathUtil } from '../../../engine/MathUtil';
import type { Timer } from '../../../platform/Clock';
import type { SceneNode } from '../../../platform/SceneNode';
import type { TweenOf } from '../../../platform/Tween';
import { withProps } from '../../../platform/withProps';

const ROUNDS = 2;
/** Milliseconds from place to place. */
const TICK = 100;
/** Milliseconds: the prize grows, stays and shrinks. */
const CHEER = 300;
/** How far the frame stands out on each side. */
const RIM = 8;

interface Wheel {
  /** Owns the timers and tweens of the run, which end with it. */
  panel: { every(ms: number, run: () => void, count: number): Timer; tween(target: SceneNode): TweenOf<SceneNode> };
  cells: readonly SceneNode[];
  frame: SceneNode;
  pointer?: SceneNode | undefined;
  /** The side of the frame, where it is not a little larger than the cell. */
  frameSize?: (slot: number) => number;
}

/** The mark that runs round the prizes. */
export class WheelSpin {
  /** The marked place, from 0; -1 for none. */
  marked = -1;
  private timer?: Timer;
  private cheering?: TweenOf<SceneNode>;

  constructor(private readonly wheel: Wheel) {
    this.hide();
  }

  mark(slot: number): void {
    if (slot === this.marked) return;
    this.marked = slot;
    const { cells, frame, pointer, frameSize } = this.wheel;
    const { x, y, width, height, anchorOffsetX, anchorOffsetY } = cells[slot]!;
    const [across, down] = frameSize ? [frameSize(slot), frameSize(slot)] : [width + 2 * RIM, height + 2 * RIM];
    const left = x - anchorOffsetX;
    const top = y - anchorOffsetY;
    withProps(frame, { x: left - (across - width) / 2, y: top - (down - height) / 2, width: across, height: down });
    if (pointer) pointer.rotation = (360 / cells.length) * slot;
  }
  /** Twice round; nothing is won yet. */
  spin(done: () => void): void {
    this.run(ROUNDS * this.wheel.cells.length, done);
  }
  /** Runs to the last of the prizes that the wheel shows, and lets it sparkle; if it shows none of them, anywhere. `shown`: the prizes by place. */
  spinTo(won: readonly ItemRecord[], shown: RewardList, done: () => void): void {
    const { length } = this.wheel.cells;
    const places = won.map((prize) => shown.slice(0, length).findLastIndex((place) => place?.[0] === prize.itemId && place[1] === prize.count));
    const slot = places.findLast((place) => place >= 0);
    if (slot !== undefined) this.marked = -1;
    const steps = (slot ?? MathUtil.randInRange(0, length - 1)) + 1;
    this.run(ROUNDS * length + steps, () => (slot === undefined ? done() : this.cheer(slot, done)));
  }
  stop(): void {
    this.timer?.stop();
    this.cheering?.stop();
    for (const cell of this.wheel.cells) cell.scaleX = cell.scaleY = 1;
    this.hide();
  }
  hide(): void {
    const { frame, pointer } = this.wheel;
    frame.visible = false;
    if (pointer) pointer.visible = false;
  }

  /** Marks so many places one after the other. */
  run(steps: number, done: () => void): void {
    let left = steps;
    const step = (): void => {
      (this.wheel.pointer ?? this.wheel.frame).visible = true;
      this.mark((this.marked + 1) % this.wheel.cells.length);
      if (!--left) done();
    };
    this.timer = this.wheel.panel.every(TICK, step, steps);
  }
  private cheer(slot: number, done: () => void): void {
    this.cheering = this.wheel.panel
      .tween(this.wheel.cells[slot]!)
      .to({ scaleX: 1.2, scaleY: 1.2 }, CHEER)
      .wait(CHEER)
      .to({ scaleX: 1, scaleY: 1 }, CHEER)
      .call(done);
  }
}
