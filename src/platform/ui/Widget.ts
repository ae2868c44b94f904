import { SceneNode } from '../SceneNode';

/** A node that layouts place: fixed to the sides or the centre of its parent, or as a share of it. NaN: not set. */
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
  #givenWidth = NaN;
  #givenHeight = NaN;

  get left(): number {
    return this.#left;
  }
  set left(value: number) {
    if (Object.is(value, this.#left)) return;
    this.#left = value;
    this.sizeChanged();
  }
  get right(): number {
    return this.#right;
  }
  set right(value: number) {
    if (Object.is(value, this.#right)) return;
    this.#right = value;
    this.sizeChanged();
  }
  get top(): number {
    return this.#top;
  }
  set top(value: number) {
    if (Object.is(value, this.#top)) return;
    this.#top = value;
    this.sizeChanged();
  }
  get bottom(): number {
    return this.#bottom;
  }
  set bottom(value: number) {
    if (Object.is(value, this.#bottom)) return;
    this.#bottom = value;
    this.sizeChanged();
  }
  get horizontalCenter(): number {
    return this.#horizontalCenter;
  }
  set horizontalCenter(value: number) {
    if (Object.is(value, this.#horizontalCenter)) return;
    this.#horizontalCenter = value;
    this.sizeChanged();
  }
  get verticalCenter(): number {
    return this.#verticalCenter;
  }
  set verticalCenter(value: number) {
    if (Object.is(value, this.#verticalCenter)) return;
    this.#verticalCenter = value;
    this.sizeChanged();
  }
  /** Per cent of the parent's size. */
  get percentWidth(): number {
    return this.#percentWidth;
  }
  set percentWidth(value: number) {
    if (Object.is(value, this.#percentWidth)) return;
    this.#percentWidth = value;
    this.sizeChanged();
  }
  get percentHeight(): number {
    return this.#percentHeight;
  }
  set percentHeight(value: number) {
    if (Object.is(value, this.#percentHeight)) return;
    this.#percentHeight = value;
    this.sizeChanged();
  }
  /** Layouts leave it where it is, and give it no room. */
  get includeInLayout(): boolean {
    return this.#includeInLayout;
  }
  set includeInLayout(value: boolean) {
    if (value === this.#includeInLayout) return;
    this.#includeInLayout = true; // so that the layout hears of both changes
    this.sizeChanged();
    this.#includeInLayout = value;
  }

  /** What the layout above has given it, else its own size, else that of what it shows. */
  override get width(): number {
    return Number.isNaN(this.#givenWidth) ? super.width : this.#givenWidth;
  }
  override set width(value: number) {
    if (Object.is(value, this.explicitWidth)) return;
    super.width = value;
    this.resized();
  }
  override get height(): number {
    return Number.isNaN(this.#givenHeight) ? super.height : this.#givenHeight;
  }
  override set height(value: number) {
    if (Object.is(value, this.explicitHeight)) return;
    super.height = value;
    this.resized();
  }
  /** The size it would have without a layout. */
  get ownWidth(): number {
    return super.width;
  }
  get ownHeight(): number {
    return super.height;
  }
  /** The size that a layout or code has fixed, NaN when it follows from the content. */
  get fixedWidth(): number {
    return Number.isNaN(this.#givenWidth) ? this.explicitWidth : this.#givenWidth;
  }
  get fixedHeight(): number {
    return Number.isNaN(this.#givenHeight) ? this.explicitHeight : this.#givenHeight;
  }

  /** For layouts; NaN leaves it its own size. */
  giveSize(width: number, height: number): void {
    if (Object.is(width, this.#givenWidth) && Object.is(height, this.#givenHeight)) return;
    const before = this.ownHeight;
    this.#givenWidth = width;
    this.#givenHeight = height;
    this.resized();
    this.contentChanged();
    if (this.ownHeight !== before) this.sizeChanged(); // it wraps differently now
  }
  /** Its width or height was set, by a layout or by code. */
  protected resized(): void {}
}
