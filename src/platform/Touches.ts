import { Clock } from './Clock';
import { DisplayEvent, Ev_ReleaseOutside, Ev_Tap, Ev_TouchBegin, Ev_TouchCancel, Ev_TouchEnd, Ev_TouchMove } from './events';
import type { Point, SceneNode } from './SceneNode';
import { single } from './single';
import { Stage } from './Stage';
import { withProps } from './withProps';

/** Within this distance a touch still taps its first target, even if that shrank when pressed. */
const TREMBLE = 10;
/** And within this one of the last tap, a quick second tap is meant for the same thing. */
const SAME_PLACE = 40;
interface Down {
  node: SceneNode;
  x: number;
  y: number;
}

/** Turns fingers on the stage into events of the nodes below them. A finger is any number that tells it from the others. */
export class Touches {
  static ins = single(() => new Touches());
  /** Where each finger went down. */
  readonly #down = new Map<number, Down>();
  #last: Point = { x: 0, y: 0 };
  #restsUntil = 0;
  #restsThereUntil = 0;

  /** Something has opened below the fingers: lets go of them, and feels none for so many milliseconds. */
  rest(ms: number): void {
    for (const finger of this.#down.keys()) this.cancel(finger);
    this.#restsUntil = Clock.ins().now + ms;
  }
  /** Something else lies now where the last tap was: feels no other there for so many milliseconds. */
  restThere(ms: number): void {
    this.#restsThereUntil = Clock.ins().now + ms;
  }
  #rests(x: number, y: number): boolean {
    const { now } = Clock.ins();
    return now < this.#restsUntil || (now < this.#restsThereUntil && isNear(this.#last, x, y, SAME_PLACE));
  }

  begin(finger: number, x: number, y: number): void {
    this.cancel(finger); // if nobody told when it lifted
    if (this.#rests(x, y)) return;
    this.#last = { x, y };
    const node = nodeAt(x, y);
    this.#down.set(finger, { node, x, y });
    send(node, Ev_TouchBegin, finger, x, y);
  }

  /** Goes to where the finger went down, as it does for whoever follows it over the whole stage. */
  move(finger: number, x: number, y: number): void {
    const from = this.#down.get(finger);
    if (from) send(onStage(from.node), Ev_TouchMove, finger, x, y);
  }

  /** On the node where it went down it is a tap. */
  end(finger: number, x: number, y: number): void {
    const from = this.#down.get(finger);
    if (!from) return;
    this.#down.delete(finger);
    const node = isNear(from, x, y, TREMBLE) && from.node.onStage ? from.node : nodeAt(x, y);
    send(node, Ev_TouchEnd, finger, x, y);
    if (node !== from.node) send(from.node, Ev_ReleaseOutside, finger, x, y);
    else if (node.onStage) send(node, Ev_Tap, finger, x, y);
  }

  /** The host cancelled the touch. */
  cancel(finger: number): void {
    const from = this.#down.get(finger);
    if (from && this.#down.delete(finger)) send(onStage(from.node), Ev_TouchCancel, finger, 0, 0);
  }
}

const isNear = (place: Point, x: number, y: number, distance: number): boolean =>
  Math.abs(x - place.x) < distance && Math.abs(y - place.y) < distance;
const nodeAt = (x: number, y: number): SceneNode => Stage.ins().hitTest(x, y) ?? Stage.ins();
const onStage = (node: SceneNode): SceneNode => (node.onStage ? node : Stage.ins());
const send = (node: SceneNode, type: string, finger: number, stageX: number, stageY: number): void =>
  node.emit(withProps(new DisplayEvent(type, true), { finger, stageX, stageY }));
