import { SceneNode } from '../SceneNode';

/** A node that layouts place: fixed to the sides or the centre of its parent, or as a share of it. Not-a-number: not set. */
export class Widget extends SceneNode {
  #left = NaN;
  #right = NaN;
  #top = NaN;
  #bottom = NaN;
  #horizontalCenter = NaN;
  #verticalCenter = NaN;
  #percentWidth = NaN;
  #percentHeight = NaN;
  #includeInLayout = true;

  get left(): number {
    return this.#left;
  }
  set left(value: number) {
    this.#left = value;
    this.sizeChanged();
  }
  get right(): number {
    return this.#right;
  }
  set right(value: number) {
    this.#right = value;
    this.sizeChanged();
  }
  get top(): number {
    return this.#top;
  }
  set top(value: number) {
    this.#top = value;
    this.sizeChanged();
  }
  get bottom(): number {
    return this.#bottom;
  }
  set bottom(value: number) {
    this.#bottom = value;
    this.sizeChanged();
  }
  get horizontalCenter(): number {
    return this.#horizontalCenter;
  }
  set horizontalCenter(value: number) {
    this.#horizontalCenter = value;
    this.sizeChanged();
  }
  get verticalCenter(): number {
    return this.#verticalCenter;
  }
  set verticalCenter(value: number) {
    this.#verticalCenter = value;
    this.sizeChanged();
  }
  /** Per cent of the parent's size. */
  get percentWidth(): number {
    return this.#percentWidth;
  }
  set percentWidth(value: number) {
    this.#percentWidth = value;
    this.sizeChanged();
  }
  get percentHeight(): number {
    return this.#percentHeight;
  }
  set percentHeight(value: number) {
    this.#percentHeight = value;
    this.sizeChanged();
  }
  get includeInLayout(): boolean {
    return this.#includeInLayout;
  }
  set includeInLayout(value: boolean) {
    this.#includeInLayout = value;
    this.sizeChanged();
  }
}
