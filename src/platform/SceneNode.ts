import { Clock } from './Clock';
import { type DisplayEvent, Ev_AddedToStage, Ev_RemovedFromStage, Ev_Tap } from './events';
import { NodeLook, type Point } from './NodeLook';

export type { Point, Rect } from './NodeLook';

/** Draws the tree. Without one (tests, a closed panel) nodes have no view and cost next to nothing. */
export interface ViewBackend {
  /** The node has entered the stage, its parent first. */
  show(node: SceneNode): void;
  hide(node: SceneNode): void;
  /** The order of its children has changed. */
  order(node: SceneNode): void;
  /** It is drawn from now on, or no longer. */
  toggled(node: SceneNode): void;
  /** What it draws has changed. */
  changed(node: SceneNode): void;
  /** How it is drawn has changed. */
  restyled(node: SceneNode): void;
}

let lastId = 0;

/** By insertion: from one frame to the next few change their places, and not by far. Tells whether any has. */
function sortBy<T>(items: T[], keys: number[]): boolean {
  let moved = false;
  for (let i = 1; i < items.length; i++) {
    if (keys[i - 1] <= keys[i]) continue;
    const item = items[i];
    const key = keys[i];
    let at = i;
    for (; at > 0 && keys[at - 1] > key; at--) {
      items[at] = items[at - 1];
      keys[at] = keys[at - 1];
    }
    items[at] = item;
    keys[at] = key;
    moved = true;
  }
  return moved;
}

/** A node of the display list: place and look, children, events. */
export class SceneNode extends NodeLook {
  static backend: ViewBackend | null = null;

  parent: SceneNode | null = null;
  readonly children: SceneNode[] = [];
  name = '';
  onStage = false;
  touchEnabled = true;
  touchChildren = true;
  readonly #id = ++lastId;
  #sorts = false;
  #sortPending = false;
  #visible = true;
  #veiled = false;
  #cameAt = -Infinity;
  #wentAt = -Infinity;
  #zorder = 0;
  #width = NaN;
  #height = NaN;

  /** A number of its own for each node. */
  getObjID(): number {
    return this.#id;
  }

  get visible(): boolean {
    return this.#visible;
  }
  set visible(value: boolean) {
    if (value === this.#visible) return;
    this.#visible = value;
    this.#toggled(value);
    if (this.view) SceneNode.backend?.toggled(this);
    this.sizeChanged();
  }

  /** Something fills the screen in front of it: it is neither drawn nor touched, but goes on as if it were seen. */
  get veiled(): boolean {
    return this.#veiled;
  }
  set veiled(value: boolean) {
    if (value === this.#veiled) return;
    this.#veiled = value;
    this.#toggled(!value);
    if (this.view) SceneNode.backend?.toggled(this);
  }

  /** Its own size when one was set, else that of what it shows; before scaling. */
  get width(): number {
    return Number.isNaN(this.#width) ? this.measuredWidth : this.#width;
  }
  set width(value: number) {
    if (Object.is(value, this.#width)) return;
    this.#width = value;
    this.sizeChanged();
    this.contentChanged();
  }
  get height(): number {
    return Number.isNaN(this.#height) ? this.measuredHeight : this.#height;
  }
  set height(value: number) {
    if (Object.is(value, this.#height)) return;
    this.#height = value;
    this.sizeChanged();
    this.contentChanged();
  }
  get wi(): number {
    return this.width;
  }
  set wi(value: number) {
    this.width = value;
  }
  /** The size that was set, NaN when none was. */
  get explicitWidth(): number {
    return this.#width;
  }
  get explicitHeight(): number {
    return this.#height;
  }
  /** How far what it shows reaches to the right. */
  get measuredWidth(): number {
    return this.children.reduce((far, child) => (child.#visible ? Math.max(far, child.#corner('x')) : far), 0);
  }
  get measuredHeight(): number {
    return this.children.reduce((far, child) => (child.#visible ? Math.max(far, child.#corner('y')) : far), 0);
  }
  #corner(axis: 'x' | 'y'): number {
    const { width, height } = this;
    const a = this.localToParent(0, 0)[axis];
    const b = this.localToParent(width, height)[axis];
    if (!this.rotation && !this.skewX && !this.skewY) return Math.max(a, b);
    return Math.max(a, b, this.localToParent(width, 0)[axis], this.localToParent(0, height)[axis]);
  }

  /** Place among the siblings, in a parent that sorts; equal ones keep their order. */
  get zorder(): number {
    return this.#zorder;
  }
  set zorder(value: number) {
    if (value === this.#zorder) return;
    this.#zorder = value;
    this.parent?.sortChildrenDirty();
  }
  /** Whether the children are kept in the order of their `zorder`. */
  get $sortChildren(): boolean {
    return this.#sorts;
  }
  set $sortChildren(value: boolean) {
    if (value === this.#sorts) return;
    this.#sorts = value;
    if (value && this.#sortPending) Clock.ins().callLater(() => this.sortChildren());
  }
  /** One sort for all changes of a frame. */
  sortChildrenDirty(): void {
    if (this.#sortPending) return;
    this.#sortPending = true;
    if (this.#sorts) Clock.ins().callLater(() => this.sortChildren());
  }
  /** Sorts at once, if a sort is due. */
  sortChildren(): void {
    if (!this.#sorts || !this.#sortPending) return;
    this.#sortPending = false;
    const orders = this.children.map((child) => child.#zorder);
    if (sortBy(this.children, orders)) this.#orderViews();
  }

  addChild<T extends SceneNode>(child: T): T {
    return this.addChildAt(child, this.children.length);
  }
  addChildAt<T extends SceneNode>(child: T, index: number): T {
    if (child.parent === this) {
      this.setChildIndex(child, index);
      return child;
    }
    if (child.contains(this)) throw new Error('a node cannot hold itself');
    child.parent?.removeChild(child);
    child.parent = this;
    this.children.splice(index, 0, child);
    this.sortChildrenDirty();
    if (this.onStage) child.enterStage();
    if (this.children.at(-1) !== child) this.#orderViews(); // it may have moved itself while it entered
    this.sizeChanged();
    return child;
  }
  removeChild(child: SceneNode): void {
    if (child.parent !== this) return;
    if (child.onStage) child.leaveStage();
    const at = this.children.indexOf(child);
    if (at < 0) return; // a listener has taken it out meanwhile
    this.children.splice(at, 1);
    child.parent = null;
    this.sizeChanged();
  }
  removeChildren(): void {
    for (const child of this.children.slice()) this.removeChild(child);
  }
  /** Out of its parent, if it has one. */
  removeSelf(): void {
    this.parent?.removeChild(this);
  }
  /** An index past the end puts it last. */
  setChildIndex(child: SceneNode, index: number): void {
    const at = this.children.indexOf(child);
    if (at < 0 || at === index) return;
    this.children.splice(at, 1);
    this.children.splice(index, 0, child);
    this.#orderViews();
  }
  getChildByName(name: string): SceneNode | undefined {
    return this.children.find((child) => child.name === name);
  }
  contains(node: SceneNode | null): boolean {
    for (let at = node; at; at = at.parent) if (at === this) return true;
    return false;
  }
  #orderViews(): void {
    if (this.view) SceneNode.backend?.order(this);
  }

  /** On the stage, and it and all above it are visible. */
  get shown(): boolean {
    if (!this.onStage) return false;
    for (let at: SceneNode | null = this; at; at = at.parent) if (!at.#visible) return false;
    return true;
  }

  /** What goes and comes back in one frame was never away. */
  #toggled(isThere: boolean): void {
    const { seen } = Clock.ins();
    if (!isThere) this.#wentAt = seen;
    else if (this.#wentAt !== seen) this.#cameAt = seen;
  }
  /** Since when it has been there, by the clock's `seen`. */
  get cameAt(): number {
    return Math.max(this.#cameAt, this.parent?.cameAt ?? -Infinity);
  }
  /** When it last went away. */
  get wentAt(): number {
    return Math.max(this.#wentAt, this.parent?.wentAt ?? -Infinity);
  }
  /** What it holds has moved by itself: something else than before stands under a finger. */
  cameAnew(): void {
    this.#cameAt = Clock.ins().seen;
  }
  /** Whether a tap on it does something. */
  get hearsTaps(): boolean {
    return this.hasListener(Ev_Tap);
  }
  /** Off the stage for a while, it will come back with all it holds: pools take nothing of it. */
  get keepsWhenLeaving(): boolean {
    return false;
  }
  protected enterStage(): void {
    if (this.onStage) return;
    this.onStage = true;
    this.#toggled(true);
    SceneNode.backend?.show(this);
    for (const child of this.children.slice()) if (child.parent === this) child.enterStage();
    this.emit(Ev_AddedToStage);
  }
  protected leaveStage(): void {
    if (!this.onStage) return;
    this.onStage = false;
    this.#toggled(false);
    for (const child of this.children.slice()) child.leaveStage();
    SceneNode.backend?.hide(this);
    this.view = null;
    this.emit(Ev_RemovedFromStage);
  }

  protected override lookChanged(): void {
    if (this.view) SceneNode.backend?.restyled(this);
  }
  /** What it draws is out of date; it is drawn anew with the next frame. */
  contentChanged(): void {
    if (this.view) SceneNode.backend?.changed(this);
  }
  /** Its size or visibility has changed: layouts above it may have to move things. */
  protected sizeChanged(): void {
    this.parent?.childSizeChanged(this);
  }
  protected childSizeChanged(_child: SceneNode): void {}

  /** Capturing listeners from the top down, then the others from here upward if it bubbles. */
  override emit(event: DisplayEvent | string, data?: unknown): void {
    if (typeof event === 'string' || !event.bubbles) return super.emit(event, data);
    event.target ??= this;
    const path: SceneNode[] = [];
    for (let at: SceneNode | null = this; at; at = at.parent) path.push(at);
    for (let i = path.length - 1; i >= 0 && !event.stopped; i--) path[i].notify(event, true);
    for (let i = 0; i < path.length && !event.stopped; i++) path[i].notify(event, false);
  }

  localToGlobal(x: number, y: number): Point {
    const above = this.localToParent(x, y);
    return this.parent ? this.parent.localToGlobal(above.x, above.y) : above;
  }
  globalToLocal(x: number, y: number): Point {
    const above = this.parent ? this.parent.globalToLocal(x, y) : { x, y };
    return this.parentToLocal(above.x, above.y);
  }

  /** The topmost node that takes the touch at a point of the parent's space. */
  hitTest(parentX: number, parentY: number): SceneNode | null {
    const point = this.#inside(parentX, parentY);
    if (!point) return null;
    if (!this.touchChildren) return this.touchEnabled && this.#covers(point) ? this : null;
    this.sortChildren(); // a touch can come before the frame that sorts a new child into its place
    for (let i = this.children.length - 1; i >= 0; i--) {
      const hit = this.children[i].hitTest(point.x, point.y);
      if (hit) return hit;
    }
    return this.touchEnabled && this.hitsSelf(point.x, point.y) ? this : null;
  }
  /** Whether the node or anything below it is drawn at the point, which is in its own space. */
  #covers(point: Point): boolean {
    if (this.hitsSelf(point.x, point.y)) return true;
    return this.children.some((child) => {
      const inChild = child.#inside(point.x, point.y);
      return !!inChild && child.#covers(inChild);
    });
  }
  /** The point in the node's own space, unless the node is hidden or cut off there. */
  #inside(parentX: number, parentY: number): Point | null {
    if (!this.#visible || this.#veiled || !this.scaleX || !this.scaleY) return null;
    const point = this.parentToLocal(parentX, parentY);
    const { clip, mask } = this;
    if (clip && (point.x < clip.x || point.y < clip.y || point.x >= clip.x + clip.width || point.y >= clip.y + clip.height)) return null;
    return !mask || mask.#coversGlobal(this.localToGlobal(point.x, point.y)) ? point : null;
  }
  #coversGlobal({ x, y }: Point): boolean {
    const above = this.parent?.globalToLocal(x, y) ?? { x, y };
    const point = this.#inside(above.x, above.y);
    return !!point && this.#covers(point);
  }
  /** Whether the point, which is in the node's own space, lies within its size. */
  protected hasInside(x: number, y: number): boolean {
    return x >= 0 && y >= 0 && x < this.width && y < this.height;
  }
  /** Whether the point lies on what the node itself draws; a plain container draws nothing. */
  protected hitsSelf(_x: number, _y: number): boolean {
    return false;
  }
}
