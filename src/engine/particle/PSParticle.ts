import { Matrix2D } from '../../platform/Matrix2D';
import { withProps } from '../../platform/withProps';
import type { PSEmitter } from './emitters/PSEmitter';
import * as PSColor4FUtil from './math/PSColor4FUtil';
import * as PSVec3Util from './math/PSVec3Util';
import type { PSColor4F, PSVec3 } from './math/values';

export enum ParticleType {
  Visual = 0,
  /** A moving source of other particles. */
  Emitter = 1,
}

export class PSParticle {
  /** In its unit; y points up. */
  readonly position: PSVec3 = [0, 0, 0];
  /** Units a second. */
  readonly direction: PSVec3 = [1, 0, 0];
  /** Seconds left. */
  timeLive = 0;
  totalLive = 1;
  /** Seconds since it was emitted, over all its lives. */
  timeLiveCum = 0;
  /** Begins its life again instead of dying. */
  liveForever = false;
  /** Degrees. */
  angle = 0;
  readonly color: PSColor4F = [1, 1, 1, 1];
  width = 64;
  height = 64;
  depth = 64;
  /** The part of the texture that is drawn, as shares of its size. */
  left = 0;
  top = 0;
  right = 0;
  bottom = 0;
  /** Its own turning speed, when that is random. */
  rotationRandomValue = 0;
  startFrame = 0;
  scale = 1;
  /** Its age as a share of its life. */
  timeFactor = 1;
  type = ParticleType.Visual;
  /** How it is drawn. */
  readonly matrix = new Matrix2D();
  emitter: PSEmitter | null = null;

  /** Lives on for `dt` seconds. */
  age(dt: number): void {
    this.timeLiveCum += dt;
    this.timeLive -= dt;
    if (this.liveForever && this.timeLive < 0) this.timeLive = this.totalLive;
    this.timeFactor = this.totalLive > 0 ? (this.totalLive - this.timeLive) / this.totalLive : 1;
  }

  copy(target: PSParticle): void {
    PSVec3Util.copy(this.position, target.position);
    PSVec3Util.copy(this.direction, target.direction);
    PSColor4FUtil.copy(this.color, target.color);
    const { timeLive, totalLive, liveForever, angle, width, height, depth, left, top, right, bottom } = this;
    withProps(target, { timeLive, totalLive, liveForever, angle, width, height, depth, left, top, right, bottom });
    const { rotationRandomValue, startFrame, scale, timeFactor, type } = this;
    withProps(target, { rotationRandomValue, startFrame, scale, timeFactor, type });
  }
}
