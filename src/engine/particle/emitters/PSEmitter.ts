import { keepStatics } from '../../../platform/single';
import * as PSVec3Util from '../math/PSVec3Util';
import { randInRangeFloat } from '../math/random';
import type { PSVec3 } from '../math/values';
import { calcDynAttr } from '../PSDynAttr';
import type { PSParticle } from '../PSParticle';
import type { PSUnit } from '../PSUnit';
import { PSEmitterSettings } from './PSEmitterSettings';

/** How many particles begin, where, and how. It is a particle record itself, so that another emitter can send out copies of it. */
export abstract class PSEmitter extends PSEmitterSettings {
  static readonly DEF_ATTR = { SIZE: 64, WIDTH: 64, HEIGHT: 64, DEPTH: 64 };
  static lastId = 0;
  readonly id = ++PSEmitter.lastId;
  #lastCount = 0;

  constructor(protected readonly unit: PSUnit) {
    super();
    this.setEndTime(unit.getCycleTotalTime());
  }

  abstract getEmitterType(): string;
  /** How many it wanted in the latest step. */
  getLastCount(): number {
    return this.#lastCount;
  }

  /** How many it wants in this step; `emitted`: it is only the model of copies. */
  getEmissionCount(dt: number, emitted: boolean): number {
    this.#lastCount = 0;
    if (!this.enabled) return 0;
    const { state } = this;
    state.time += dt;
    if (emitted) return 0;
    if (state.forceEmit) {
      if (state.time >= state.startTime) this.#burst();
      return this.#lastCount;
    }
    if (state.time >= state.startTime && state.time <= state.endTime) this.#flow(dt);
    if (state.time > this.unit.getCycleTotalTime()) this.#endCycle();
    return this.#lastCount;
  }
  #burst(): void {
    this.#lastCount = Math.floor(this.state.emissionRate);
    this.enabled = false;
  }
  #flow(dt: number): void {
    const due = this.state.remainder + this.state.emissionRate * dt;
    this.#lastCount = Math.floor(due);
    this.state.remainder = due - this.#lastCount;
  }
  #endCycle(): void {
    if (this.state.cycle) this.state.time = 0;
    else this.enabled = false;
  }

  /** Begins anew with its window. */
  reset(): void {
    this.enabled = this.oriEnabled;
    this.#lastCount = 0;
    this.setEmitterTime(0);
    this.setRemainder(0);
  }
  /** After it has switched itself off. */
  restart(): void {
    if (!this.enabled) this.reset();
  }

  /** Gives a particle, new or used before, all that it begins with. */
  initParticle(particle: PSParticle): void {
    const factor = this.unit.getCycleTimeFactor();
    particle.emitter = this;
    PSVec3Util.set(particle.direction, 0, 0, 0);
    this.initParticlePos(particle);
    this.initParticleDirection(particle);
    PSVec3Util.multiply(particle.direction, calcDynAttr(this.dyn.velocity, factor, 0), particle.direction);
    this.initParticleDimensions(particle);
    particle.totalLive = particle.timeLive = calcDynAttr(this.dyn.liveTime, factor, 1);
    particle.liveForever = this.state.forever;
    particle.timeLiveCum = particle.timeFactor = particle.angle = particle.rotationRandomValue = particle.startFrame = 0;
    particle.left = particle.top = 0;
    particle.right = particle.bottom = particle.scale = 1;
    this.colorParticle(particle);
  }
  initParticlePos(particle: PSParticle): void {
    PSVec3Util.copy(this.place, particle.position);
  }
  /** A direction of the length 1; the velocity gives it its own. */
  initParticleDirection(particle: PSParticle): void {
    PSVec3Util.copy(this.heading, particle.direction);
    this.spread(particle.direction, particle.direction);
  }
  initParticleDimensions(particle: PSParticle): void {
    const factor = this.unit.getCycleTimeFactor();
    const { size, width, height, depth } = this.dyn;
    const { SIZE, WIDTH, HEIGHT, DEPTH } = PSEmitter.DEF_ATTR;
    if (size) particle.width = particle.height = particle.depth = calcDynAttr(size, factor, SIZE);
    else {
      particle.width = calcDynAttr(width, factor, WIDTH);
      particle.height = calcDynAttr(height, factor, HEIGHT);
      particle.depth = calcDynAttr(depth, factor, DEPTH);
    }
  }
  /** From the start to the end colour over its life. */
  colorParticle({ color, timeFactor }: PSParticle): void {
    const { startColor, endColor } = this;
    for (let i = 0; i < 4; i++) color[i] = startColor[i] + (endColor[i] - startColor[i]) * timeFactor;
  }

  /** In degrees, to either side of the direction. */
  generateAngle(): number {
    return calcDynAttr(this.dyn.angle, this.unit.getCycleTimeFactor(), 0);
  }
  protected spread(direction: Readonly<PSVec3>, out: PSVec3): void {
    const angle = this.generateAngle();
    PSVec3Util.rotate(direction, out, randInRangeFloat(-angle, angle));
  }
}
keepStatics(PSEmitter);
