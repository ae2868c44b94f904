import { AAS_RUNBACK, AAS_RUNFRONT, AAS_STANDBACK, AAS_STANDFRONT, AD_EASTSOUTH } from '../../ids/actorStates';
import { type DisplayEvent, Ev_Tap } from '../../platform/events';
import { SceneNode } from '../../platform/SceneNode';
import { Image, Label } from '../../platform/ui/controls';
import { withProps } from '../../platform/withProps';
import type { MCAdv } from '../mc/MCAdv';
import { VectorUtil } from '../VectorUtil';
import { Entity } from './Entity';
import { type ActorActionState, type ActorDir, EntityUtil } from './EntityUtil';

const SHADOW = 'shadow';
/** The name stands below the feet. */
const NAME_Y = 12;
const NAME_SIZE = 20;
const NAME_ZORDER = 20;
const SPEED = 180;

/** A figure that walks on the map. Its feet are on the point where it stands. */
export class Actor extends Entity {
  /** All that turns with the figure: itself, what it rides, wears and carries. */
  protected readonly _sprite_container = this.addChild(new SceneNode());
  protected _sprite: MCAdv | null = null;
  protected _shadow: Image | null = null;
  protected _name = '';
  protected _nameLabel: Label | null = null;
  /** Map pixels a second. */
  protected _speed = SPEED;
  protected _dir: ActorDir = AD_EASTSOUTH;
  protected _actionState: ActorActionState = AAS_STANDFRONT;
  protected _follew_target: Entity | null = null;
  /** Corners of the walk that are still ahead: x, y, x, y, and which comes next. */
  readonly #way: number[] = [];
  #next = 0;
  #flipped = false;
  #loops = true;
  #played = -1;
  #stepping = false;

  constructor() {
    super();
    this._sprite_container.on(Ev_Tap, this.onTouchTab, this);
  }

  /** Out of sight it leaves the stage, and comes back as it was. */
  override get keepsWhenLeaving(): boolean {
    return this.isAlive;
  }
  override release(): void {
    this.#way.length = this.#next = 0;
    this._follew_target = null;
    this.removeSelf();
    super.release();
  }

  override update(dt: number): void {
    super.update(dt);
    if (!this.isMoving()) return;
    this.#stepping = true; // a walk that goes on at once must not show the figure standing in between
    this.#walk(this._speed * dt);
    this.#stepping = false;
    this.#play();
  }

  moveTo(x: number, y: number): void {
    this.#way.length = this.#next = 0;
    this.findWay(x, y, this.#way);
    if (this.isMoving()) this.#head();
    else this.standAct();
  }
  /** Adds the corners of the way to a point, none when it cannot go there; by itself a figure walks straight. */
  protected findWay(x: number, y: number, way: number[]): void {
    way.push(x, y);
  }
  stopMove(): void {
    if (!this.isMoving()) return;
    this.#way.length = this.#next = 0;
    this.standAct();
  }
  isMoving(): boolean {
    return this.#next < this.#way.length;
  }
  protected onMoveEnd(): void {
    this.standAct();
  }
  followTarget(): void {
    if (this._follew_target) this.moveTo(this._follew_target.x, this._follew_target.y);
  }

  #walk(reach: number): void {
    const way = this.#way;
    for (let left = reach; ;) {
      const x = way[this.#next];
      const y = way[this.#next + 1];
      const distance = VectorUtil.calcLength(x - this.x, y - this.y);
      if (distance > left) return this.#place(this.x + ((x - this.x) * left) / distance, this.y + ((y - this.y) * left) / distance);
      left -= distance;
      this.#place(x, y);
      this.#next += 2;
      if (!this.isMoving()) return this.onMoveEnd();
      this.#head();
    }
  }
  #place(x: number, y: number): void {
    this.x = x;
    this.y = y;
  }
  /** Turns to the next corner and runs. */
  #head(): void {
    const dx = this.#way[this.#next] - this.x;
    const dy = this.#way[this.#next + 1] - this.y;
    if (dx || dy) this.setDir(EntityUtil.dirOf(dx, dy));
    this.setFlipX(!EntityUtil.isEast(this._dir));
    this.setActionState(EntityUtil.isNorth(this._dir) ? AAS_RUNBACK : AAS_RUNFRONT, true);
  }

  standAct(): void {
    this.setActionState(EntityUtil.isNorth(this._dir) ? AAS_STANDBACK : AAS_STANDFRONT, true);
  }
  setActionState(state: ActorActionState, loop: boolean): void {
    this._actionState = state;
    if (!loop || !this.#loops) this.#played = -1; // even the same state begins anew
    this.#loops = loop;
    if (!this.#stepping) this.#play();
  }
  /** Plays the state again, on parts that have changed. */
  resetActionState(state = this._actionState, loop = this.#loops): void {
    this.#played = -1;
    this.setActionState(state, loop);
  }
  #play(): void {
    if (this.#played === this._actionState) return;
    this.#played = this._actionState;
    this._setActionState(this._actionState, this.#loops);
  }
  /** Shows the state on the parts of the figure. */
  protected _setActionState(state: ActorActionState, loop: boolean): void {
    this._sprite?.playAnimation(EntityUtil.actionState2Str(state), loop ? -1 : 1);
  }

  getDir(): ActorDir {
    return this._dir;
  }
  setDir(dir: ActorDir): void {
    this._dir = dir;
  }
  setFlipX(flip: boolean): void {
    if (flip === this.#flipped) return;
    this.#flipped = flip;
    this.resetFlipX();
  }
  get isFlipped(): boolean {
    return this.#flipped;
  }
  resetFlipX(): void {
    this._sprite_container.scaleX = this.#flipped ? -1 : 1;
  }

  /** Builds `_sprite`. */
  protected initSprite(): void {}
  protected initShadowImg(): void {
    this._shadow = this.addChild(new Image());
    withProps(this._shadow, { source: SHADOW, touchEnabled: false, zorder: -1, width: 72, height: 28, anchorOffsetX: 36, anchorOffsetY: 14 });
  }
  protected initNameLabel(): void {
    this._nameLabel ??= this.addChild(new Label());
    withProps(this._nameLabel, { y: NAME_Y, zorder: NAME_ZORDER, size: NAME_SIZE, stroke: 2, touchEnabled: false, drawnWhole: true });
    this._nameLabel.textColor = this.getNameLabelColor();
    this.refreshName();
  }
  protected refreshName(): void {
    if (!this._nameLabel) return;
    this._nameLabel.text = this._name;
    this._nameLabel.x = -this._nameLabel.textWidth / 2;
  }
  protected getNameLabelColor(): number {
    return 0xffffff;
  }

  /** Whether taps on the figure are its own, or go to what lies behind. */
  setTouchEnabled(flag: boolean): void {
    this._sprite_container.touchEnabled = this._sprite_container.touchChildren = flag;
  }
  get isTouchable(): boolean {
    return this._sprite_container.touchChildren;
  }
  /** The figure was tapped. */
  onTouchTab(_event: DisplayEvent): void {}
}
