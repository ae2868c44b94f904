import { SceneNode } from '../platform/SceneNode';

/** Moves on a curve from its start by way of a control point to its end, as `factor` goes from 0 to 1. */
export class Bezier2Container extends SceneNode {
  #factor = 0;

  constructor(
    private readonly _x0: number,
    private readonly _y0: number,
    private readonly _x1: number,
    private readonly _y1: number,
    private readonly _x2: number,
    private readonly _y2: number,
  ) {
    super();
    this.factor = 0;
  }

  get factor(): number {
    return this.#factor;
  }
  set factor(t: number) {
    this.#factor = t;
    const start = (1 - t) ** 2;
    const control = 2 * t * (1 - t);
    const end = t ** 2;
    this.x = start * this._x0 + control * this._x1 + end * this._x2;
    this.y = start * this._y0 + control * this._y1 + end * this._y2;
  }
}
