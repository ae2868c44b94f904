import type { Container } from 'pixi.js';
import { EventDispatcher } from './EventDispatcher';
import type { DisplayFilter } from './filters';
import { RAD } from './math';
import type { SceneNode } from './SceneNode';

export interface Point {
  x: number;
  y: number;
}
export interface Rect extends Point {
  width: number;
  height: number;
}

/** Where a node lies in its parent and how it is drawn there. Angles in degrees. */
export abstract class NodeLook extends EventDispatcher {
  /** The renderer's object, only while the node is on the stage. */
  view: Container | null = null;
  #x = 0;
  #y = 0;
  #scaleX = 1;
  #scaleY = 1;
  #rotation = 0;
  #skewX = 0;
  #skewY = 0;
  #anchorX = 0;
  #anchorY = 0;
  #alpha = 1;
  #tint = 0xffffff;
  #blendMode = 'normal';
  #filters: readonly DisplayFilter[] = [];
  #clip: Rect | null = null;
  #mask: SceneNode | null = null;
  #cached = false;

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
  /** Turns the vertical axis alone; both skews together turn the node as `rotation` does. */
  get skewX(): number {
    return this.#skewX;
  }
  set skewX(value: number) {
    this.#skewX = value;
    if (this.view) this.view.skew.x = -value * RAD;
  }
  /** Turns the horizontal axis alone. */
  get skewY(): number {
    return this.#skewY;
  }
  set skewY(value: number) {
    this.#skewY = value;
    if (this.view) this.view.skew.y = value * RAD;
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
  /** Multiplies the colours of the node and of all below it. */
  get tint(): number {
    return this.#tint;
  }
  set tint(value: number) {
    this.#tint = value;
    if (this.view) this.view.tint = value;
  }

  /** One of "normal", "add", "erase", "lighter-in"; it holds for everything below. */
  get blendMode(): string {
    return this.#blendMode;
  }
  set blendMode(value: string) {
    if (value === this.#blendMode) return;
    this.#blendMode = value;
    this.lookChanged();
  }
  /** They hold for everything below. */
  get filters(): readonly DisplayFilter[] {
    return this.#filters;
  }
  set filters(value: readonly DisplayFilter[] | null) {
    this.#filters = value ?? [];
    this.lookChanged();
  }
  /** Nothing is drawn or touched outside of this rectangle. */
  get clip(): Rect | null {
    return this.#clip;
  }
  set clip(value: Rect | null) {
    this.#clip = value;
    this.lookChanged();
  }
  /** Only what lies under this other node's picture is drawn and touched; it must be on the stage itself. */
  get mask(): SceneNode | null {
    return this.#mask;
  }
  set mask(value: SceneNode | null) {
    this.#mask = value;
    this.lookChanged();
  }

  /** Drawn once into a picture of its own until something in it changes: spares slow devices, when that is seldom. */
  get cacheAsBitmap(): boolean {
    return this.#cached;
  }
  set cacheAsBitmap(value: boolean) {
    this.#cached = value;
    this.lookChanged();
  }

  /** Its blending, filters, clip, mask or caching have changed; the next frame shows it. */
  protected abstract lookChanged(): void;

  /** For the renderer: gives a new view the whole look. */
  dress(view: Container): void {
    view.position.set(this.#x, this.#y);
    if (this.#scaleX !== 1 || this.#scaleY !== 1) view.scale.set(this.#scaleX, this.#scaleY);
    if (this.#anchorX || this.#anchorY) view.pivot.set(this.#anchorX, this.#anchorY);
    if (this.#rotation) view.angle = this.#rotation;
    if (this.#skewX || this.#skewY) view.skew.set(-this.#skewX * RAD, this.#skewY * RAD);
    if (this.#alpha !== 1) view.alpha = this.#alpha;
    if (this.#tint !== 0xffffff) view.tint = this.#tint;
  }

  localToParent(x: number, y: number): Point {
    const dx = (x - this.#anchorX) * this.#scaleX;
    const dy = (y - this.#anchorY) * this.#scaleY;
    if (!this.#turned()) return { x: this.#x + dx, y: this.#y + dy };
    const along = (this.#rotation + this.#skewY) * RAD;
    const up = (this.#rotation + this.#skewX) * RAD;
    return { x: this.#x + dx * Math.cos(along) - dy * Math.sin(up), y: this.#y + dx * Math.sin(along) + dy * Math.cos(up) };
  }
  parentToLocal(x: number, y: number): Point {
    let dx = x - this.#x;
    let dy = y - this.#y;
    if (this.#turned()) {
      const along = (this.#rotation + this.#skewY) * RAD;
      const up = (this.#rotation + this.#skewX) * RAD;
      const area = Math.cos(along - up);
      [dx, dy] = [(dx * Math.cos(up) + dy * Math.sin(up)) / area, (dy * Math.cos(along) - dx * Math.sin(along)) / area];
    }
    return { x: dx / this.#scaleX + this.#anchorX, y: dy / this.#scaleY + this.#anchorY };
  }
  #turned(): boolean {
    return this.#rotation !== 0 || this.#skewX !== 0 || this.#skewY !== 0;
  }
}
