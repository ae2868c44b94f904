import type { Container } from 'pixi.js';
import { Clock } from './Clock';
import { EventDispatcher } from './EventDispatcher';
import { type DisplayEvent, Ev_AddedToStage, Ev_RemovedFromStage } from './events';
import type { DisplayFilter } from './filters';

export interface Point {
  x: number;
  y: number;
}
export interface Rect extends Point {
  width: number;
  height: number;
}

/** Draws the tree. Without one (tests, a closed panel) nodes have no view and cost next to nothing. */
export interface ViewBackend {
  /** The node has entered the stage, its parent first. */
  show(node: SceneNode): void;
  hide(node: SceneNode): void;
  /** The order of its children has changed. */
  order(node: SceneNode): void;
  /** What it draws has changed; called once, just before the frame is drawn. */
  redraw(node: SceneNode): void;
}

let lastId = 0;
const RAD = Math.PI / 180;

/** A node of the display list: place, look, children, events. Angles in degrees. */
export class SceneNode extends EventDispatcher {
  static backend: ViewBackend | null = null;

  parent: SceneNode | null = null;
  readonly children: SceneNode[] = [];
  /** The renderer's object, only while the node is on the stage. */
  view: Container | null = null;
  name = '';
  onStage = false;
  touchEnabled = true;
  touchChildren = true;
  /** Whether the children are kept in the order of their `zorder`. */
  #sorts = false;
  #sortPending = false;
  #redrawPending = false;
  readonly #id = ++lastId;
  #x = 0;
  #y = 0;
  #scaleX = 1;
  #scaleY = 1;
  #rotation = 0;
  #anchorX = 0;
  #anchorY = 0;
  #alpha = 1;
  #visible = true;
  #zorder = 0;
  #width = NaN;
  #height = NaN;
  #tint = 0xffffff;
  #blendMode = 'normal';
  #filters: readonly DisplayFilter[] = [];
  #clip: Rect | null = null;
  #mask: SceneNode | null = null;

  /** A number of its own for each node. */
  getObjID(): number {
    return this.#id;
  }

  get x(): number {
    return this.#x;
  }
  set x(value: number) {
    this.#x = value;
    if (this.view) this.view.x = value;
  }
  get y(): number {
    return this.#y;
  }
  set y(value: number) {
    this.#y = value;
    if (this.view) this.view.y = value;
  }
  get scaleX(): number {
    return this.#scaleX;
  }
  set scaleX(value: number) {
    this.#scaleX = value;
    if (this.view) this.view.scale.x = value;
  }
  get scaleY(): number {
    return this.#scaleY;
  }
  set scaleY(value: number) {
    this.#scaleY = value;
    if (this.view) this.view.scale.y = value;
  }
  get rotation(): number {
    return this.#rotation;
  }
  set rotation(value: number) {
    this.#rotation = value;
    if (this.view) this.view.angle = value;
  }
  /** The point of the node that lies on (x, y). */
  get anchorOffsetX(): number {
    return this.#anchorX;
  }
  set anchorOffsetX(value: number) {
    this.#anchorX = value;
    if (this.view) this.view.pivot.x = value;
  }
  get anchorOffsetY(): number {
    return this.#anchorY;
  }
  set anchorOffsetY(value: number) {
    this.#anchorY = value;
    if (this.view) this.view.pivot.y = value;
  }
  get alpha(): number {
    return this.#alpha;
  }
  set alpha(value: number) {
    this.#alpha = value;
    if (this.view) this.view.alpha = value;
  }
  get visible(): boolean {
    return this.#visible;
  }
  set visible(value: boolean) {
    if (value === this.#visible) return;
    this.#visible = value;
    if (this.view) this.view.visible = value;
    this.sizeChanged();
  }
  get tint(): number {
    return this.#tint;
  }
  set tint(value: number) {
    this.#tint = value;
    if (this.view) this.view.tint = value;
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
  /** The size that was set, not-a-number when none was. */
  get explicitWidth(): number {
    return this.#width;
  }
  get explicitHeight(): number {
    return this.#height;
  }
  get measuredWidth(): number {
    return this.children.reduce((far, child) => (child.visible ? Math.max(far, child.x + child.width * child.scaleX - child.anchorOffsetX) : far), 0);
  }
  get measuredHeight(): number {
    return this.children.reduce(
      (far, child) => (child.visible ? Math.max(far, child.y + child.height * child.scaleY - child.anchorOffsetY) : far),
      0,
    );
  }

  /** One of "normal", "add", "erase", "lighter-in"; it holds for everything below. */
  get blendMode(): string {
    return this.#blendMode;
  }
  set blendMode(value: string) {
    this.#blendMode = value;
    this.contentChanged();
  }
  get filters(): readonly DisplayFilter[] {
    return this.#filters;
  }
  set filters(value: readonly DisplayFilter[]) {
    this.#filters = value;
    this.contentChanged();
  }
  /** Nothing is drawn or touched outside of this rectangle. */
  get clip(): Rect | null {
    return this.#clip;
  }
  set clip(value: Rect | null) {
    this.#clip = value;
    this.contentChanged();
  }
  get mask(): SceneNode | null {
    return this.#mask;
  }
  set mask(value: SceneNode | null) {
    this.#mask = value;
    this.contentChanged();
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
  get $sortChildren(): boolean {
    return this.#sorts;
  }
  set $sortChildren(value: boolean) {
    this.#sorts = value;
    if (value && this.#sortPending) Clock.ins().callLater(() => this.sortChildren());
  }
  /** One sort for all changes of a frame. */
  sortChildrenDirty(): void {
    if (this.#sortPending) return;
    this.#sortPending = true;
    if (this.#sorts) Clock.ins().callLater(() => this.sortChildren());
  }
  sortChildren(): void {
    if (!this.#sorts || !this.#sortPending) return;
    this.#sortPending = false;
    this.children.sort((a, b) => a.#zorder - b.#zorder);
    if (this.view) SceneNode.backend?.order(this);
  }

  addChild<T extends SceneNode>(child: T): T {
    return this.addChildAt(child, this.children.length);
  }
  addChildAt<T extends SceneNode>(child: T, index: number): T {
    if (child.parent === this) {
      this.setChildIndex(child, index);
      return child;
    }
    child.parent?.removeChild(child);
    child.parent = this;
    this.children.splice(index, 0, child);
    this.sortChildrenDirty();
    if (this.onStage) child.enterStage();
    if (this.view && index < this.children.length - 1) SceneNode.backend?.order(this);
    this.sizeChanged();
    return child;
  }
  removeChild(child: SceneNode): void {
    const at = this.children.indexOf(child);
    if (at < 0) return;
    if (child.onStage) child.leaveStage();
    this.children.splice(this.children.indexOf(child), 1);
    child.parent = null;
    this.sizeChanged();
  }
  removeChildren(): void {
    for (const child of [...this.children]) this.removeChild(child);
  }
  /** Out of its parent, if it has one. */
  removeSelf(): void {
    this.parent?.removeChild(this);
  }
  setChildIndex(child: SceneNode, index: number): void {
    const at = this.children.indexOf(child);
    if (at < 0 || at === index) return;
    this.children.splice(at, 1);
    this.children.splice(index, 0, child);
    if (this.view) SceneNode.backend?.order(this);
  }
  getChildByName(name: string): SceneNode | undefined {
    return this.children.find((child) => child.name === name);
  }
  contains(node: SceneNode | null): boolean {
    for (let at = node; at; at = at.parent) if (at === this) return true;
    return false;
  }

  /** On the stage, and it and all above it are visible. */
  get shown(): boolean {
    if (!this.onStage) return false;
    for (let at: SceneNode | null = this; at; at = at.parent) if (!at.#visible) return false;
    return true;
  }

  protected enterStage(): void {
    if (this.onStage) return;
    this.onStage = true;
    SceneNode.backend?.show(this);
    for (const child of [...this.children]) child.enterStage();
    this.emit(Ev_AddedToStage);
  }
  protected leaveStage(): void {
    if (!this.onStage) return;
    this.onStage = false;
    for (const child of [...this.children]) child.leaveStage();
    SceneNode.backend?.hide(this);
    this.view = null;
    this.emit(Ev_RemovedFromStage);
  }

  /** What it draws is out of date; asks for one redraw before the next frame. */
  contentChanged(): void {
    if (!this.view || this.#redrawPending) return;
    this.#redrawPending = true;
    Clock.ins().callLater(() => {
      this.#redrawPending = false;
      if (this.view) SceneNode.backend?.redraw(this);
    });
  }
  /** Its size or visibility has changed: layouts above it may have to move things. */
  protected sizeChanged(): void {
    this.parent?.childSizeChanged(this);
  }
  protected childSizeChanged(_child: SceneNode): void {}

  /** Capturing listeners above it first, then its own, then upward if it bubbles. */
  override emit(event: DisplayEvent | string, data?: unknown): void {
    if (typeof event === 'string' || !event.bubbles) return super.emit(event, data);
    event.target ??= this;
    const path: SceneNode[] = [];
    for (let at: SceneNode | null = this; at; at = at.parent) path.push(at);
    for (const node of path.toReversed()) if (!event.stopped) node.notify(event, true);
    for (const node of path) if (!event.stopped) node.notify(event, false);
  }

  localToParent(x: number, y: number): Point {
    const [dx, dy] = [(x - this.#anchorX) * this.#scaleX, (y - this.#anchorY) * this.#scaleY];
    if (!this.#rotation) return { x: this.#x + dx, y: this.#y + dy };
    const [cos, sin] = [Math.cos(this.#rotation * RAD), Math.sin(this.#rotation * RAD)];
    return { x: this.#x + dx * cos - dy * sin, y: this.#y + dx * sin + dy * cos };
  }
  parentToLocal(x: number, y: number): Point {
    let [dx, dy] = [x - this.#x, y - this.#y];
    if (this.#rotation) {
      const [cos, sin] = [Math.cos(this.#rotation * RAD), Math.sin(this.#rotation * RAD)];
      [dx, dy] = [dx * cos + dy * sin, dy * cos - dx * sin];
    }
    return { x: dx / this.#scaleX + this.#anchorX, y: dy / this.#scaleY + this.#anchorY };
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
    if (!this.#visible || !this.#scaleX || !this.#scaleY) return null;
    const { x, y } = this.parentToLocal(parentX, parentY);
    const clip = this.#clip;
    if (clip && (x < clip.x || y < clip.y || x >= clip.x + clip.width || y >= clip.y + clip.height)) return null;
    const mask = this.#mask;
    if (mask && !mask.hitsSelf(x - mask.#x, y - mask.#y)) return null;
    if (this.touchChildren) {
      for (let i = this.children.length - 1; i >= 0; i--) {
        const hit = this.children[i].hitTest(x, y);
        if (hit) return hit;
      }
    } else if (this.touchEnabled && this.children.some((child) => child.hitTest(x, y))) return this;
    return this.touchEnabled && this.hitsSelf(x, y) ? this : null;
  }
  /** Whether the point lies on what the node itself draws; a plain container draws nothing. */
  protected hitsSelf(_x: number, _y: number): boolean {
    return false;
  }
}
