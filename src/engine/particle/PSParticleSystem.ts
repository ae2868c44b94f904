import { Clock } from '../../platform/Clock';
import { GroupNode, NodeDrawing } from '../../platform/display/renderNodes';
import { keepStatics } from '../../platform/single';
import * as PSRectUtil from './math/PSRectUtil';
import type { PSRect } from './math/values';
import { PSUnit } from './PSUnit';

/** A particle effect from the pool; it plays while it is on the stage. Times in seconds. */
export class PSParticleSystem extends NodeDrawing {
  /** Pauses all systems. */
  static PAUSE_UPDATE = false;
  static readonly PER_FRAME_TIME = 0.03;
  /** By which the factory knows it; users may give it another name. */
  key = '';
  // as defined, whatever its users change
  oriScaleX = 1;
  oriScaleY = 1;
  oriScaleTime = 1;
  oriCycle = false;
  /** The room that it takes, if its definition tells. */
  bound: PSRect | null = null;
  readonly #units: PSUnit[] = [];
  readonly #node = new GroupNode();
  #liveTime = 0;
  #cycleTotalTime = 3;
  #cycle = false;
  #enabled = true;
  /** It has switched itself off after its only cycle. */
  #finished = false;
  #scaleTime = 1;
  #scaleSpeed = 1;
  #skipTime = 0;
  #reactForceEmitter = false;
  /** Engine time in ms. */
  #lastTick = 0;
  #endTick: (() => void) | null = null;

  createUnit(): PSUnit {
    const unit = new PSUnit(this);
    this.#units.push(unit);
    return unit;
  }

  /** Otherwise it plays one cycle and stops. */
  setCycle(flag: boolean): void {
    this.#cycle = flag;
  }
  getCycleTotalTime(): number {
    return this.#cycleTotalTime;
  }
  setCycleTotalTime(seconds: number): void {
    this.#cycleTotalTime = seconds;
  }
  getLiveTime(): number {
    return this.#liveTime;
  }
  /** How much of the cycle is over, from 0 to just under 1. */
  getCycleTimeFactor(): number {
    return this.#cycleTotalTime > 0 ? (this.#liveTime / this.#cycleTotalTime) % 1 : 0;
  }
  setEnable(flag: boolean): void {
    this.#enabled = flag;
    if (flag) this.#finished = false;
  }
  /** 2 plays it at double speed. */
  setScaleTime(factor: number): void {
    this.#scaleTime = factor;
  }
  getScaleSpeed(): number {
    return this.#scaleSpeed;
  }
  setScaleSpeed(value: number): void {
    this.#scaleSpeed = value;
  }
  getSkipTime(): number {
    return this.#skipTime;
  }
  /** Its next step goes so far ahead. */
  setSkipTime(seconds: number): void {
    this.#skipTime = seconds;
  }
  getReactForceEmitter(): boolean {
    return this.#reactForceEmitter;
  }
  /** Bursts come again with every cycle. */
  setReactForceEmitter(flag: boolean): void {
    this.#reactForceEmitter = flag;
  }
  setBound(bound: Readonly<PSRect>): void {
    this.bound = PSRectUtil.copy(bound);
  }

  protected override enterStage(): void {
    super.enterStage();
    if (this.onStage) this.startTick();
  }
  protected override leaveStage(): void {
    this.stopTick();
    super.leaveStage();
  }
  startTick(): void {
    if (this.#endTick) return;
    this.#lastTick = Clock.ins().now;
    this.#endTick = Clock.ins().onFrame(() => this.#tick());
  }
  stopTick(): void {
    this.#endTick?.();
    this.#endTick = null;
  }
  /** Short frames are merged into one step. */
  #tick(): void {
    const { now } = Clock.ins();
    const elapsed = (now - this.#lastTick) / 1000;
    if (elapsed <= PSParticleSystem.PER_FRAME_TIME) return;
    this.#lastTick = now;
    this.update(elapsed);
  }

  update(seconds: number): void {
    if (PSParticleSystem.PAUSE_UPDATE) return;
    while (this.#skipTime > 0) {
      this.#step(Math.min(this.#skipTime, PSParticleSystem.PER_FRAME_TIME));
      this.#skipTime = Math.max(this.#skipTime - PSParticleSystem.PER_FRAME_TIME, 0);
    }
    this.#step(seconds);
  }
  #step(seconds: number): void {
    this.contentChanged();
    if (!this.#enabled || this.#finished) return;
    const dt = seconds * this.#scaleTime;
    this.#liveTime += dt;
    if (this.#liveTime > this.#cycleTotalTime) this.#endCycle();
    for (const unit of this.#units) unit.update(dt);
  }
  #endCycle(): void {
    this.#liveTime = 0;
    if (!this.#cycle) this.#finished = true;
    else if (this.#reactForceEmitter) for (const unit of this.#units) unit.enableEmitters();
  }

  /** Plays it again, unless somebody has disabled it. */
  reset(): void {
    this.#liveTime = this.#skipTime = 0;
    this.#reactForceEmitter = this.#finished = false;
    for (const unit of this.#units) unit.reset();
  }
  /** For the pool: as it was defined. It keeps its pictures until the pool is freed, or the next round of a fight would load them again. */
  restore(): void {
    this.reset();
    this.setEnable(true);
    this.setCycle(this.oriCycle);
    this.setScaleTime(this.oriScaleTime);
    this.scaleX = this.oriScaleX;
    this.scaleY = this.oriScaleY;
  }
  clearTexture(): void {
    for (const unit of this.#units) unit.clearTexture();
  }

  override getRenderNode(): GroupNode {
    const { nodes } = this.#node;
    let count = 0;
    for (const unit of this.#units) {
      unit.render();
      const renderer = unit.getRenderer();
      if (renderer) nodes[count++] = renderer.getRenderNode();
    }
    nodes.length = count;
    return this.#node;
  }
}
keepStatics(PSParticleSystem);
