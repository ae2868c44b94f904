/*
 * Runs the life of the particles in one layer. A step prepares emitter copies, removes the dead,
 * emits new particles into the room that is left, lets the affectors work and finally moves
 * everything. Particles wander between the active list and a free list, while copies of emitters
 * are active particles too but return to `EmittedEmitters`. The renderer reads the active list
 * when the system asks for a drawing.
 */
import { RAD } from '../../platform/math';
import { Matrix2D } from '../../platform/Matrix2D';
import type { PSAffector } from './affectors/PSAffector';
import { createAffector, createEmitter, createRenderer } from './components';
import { EmittedEmitters } from './EmittedEmitters';
import type { PSEmitter } from './emitters/PSEmitter';
import * as PSVec3Util from './math/PSVec3Util';
import { type PSVec3, PSVec3_UNIT_X, PSVec3_UNIT_Y } from './math/values';
import { ParticleType, PSParticle } from './PSParticle';
import type { PSParticleSystem } from './PSParticleSystem';
import type { PSRenderer } from './PSRenderer';

/** One layer of a system: emitters, affectors, a renderer, and the particles that live now. */
export class PSUnit {
  /** More particles than one layer of an effect should need. */
  static readonly WARNING_CAPACITY = 1000;
  /** From the unit's space to the system's. */
  readonly matrix = new Matrix2D();
  /** No new particles; those that live go on. */
  stopEmitted = false;
  /** Read from definitions but unused: particles always move with their unit. */
  local = true;
  #name = '';
  #enabled = true;
  #oriEnabled = true;
  readonly #axis: PSVec3 = [1, 0, 0];
  #angle = 0;
  readonly #position: PSVec3 = [0, 0, 0];
  /**
   * Until a quota is set, one particle at a time can be emitted by a step.
   */
  #particleQuota = 1;
  #emitterQuota = 0;
  readonly #size: PSVec3 = [64, 64, 64];
  #renderer: PSRenderer | null = null;
  readonly #affectors: PSAffector[] = [];
  readonly #emitters: PSEmitter[] = [];
  /** Oldest first. */
  readonly #active: PSParticle[] = [];
  readonly #free: PSParticle[] = [];
  readonly #emitted = new EmittedEmitters(this);

  constructor(private readonly system: PSParticleSystem) {}

  setName(name: string): void {
    this.#name = name;
  }
  setEnable(flag: boolean): void {
    // While it is off, the live particles are neither aged nor drawn, and they go on from there
    // when it is switched on again.
    this.#enabled = flag;
  }
  /** What a reset goes back to. */
  setOriEnable(flag: boolean): void {
    this.#oriEnabled = flag;
  }
  setLocal(flag: boolean): void {
    this.local = flag;
  }
  setAxis(axis: Readonly<PSVec3>): void {
    PSVec3Util.copy(axis, this.#axis);
    this.#place();
  }
  setAngle(degrees: number): void {
    this.#angle = degrees;
    this.#place();
  }
  setPosition(position: Readonly<PSVec3>): void {
    PSVec3Util.copy(position, this.#position);
    this.#place();
  }
  /** Rotation about the screen's x or y axis only foreshortens the unit. */
  #place(): void {
    const sin = Math.sin(this.#angle * RAD);
    const cos = Math.cos(this.#angle * RAD);
    const [x, y] = this.#position;
    // Screen y points down, hence `-y`. About the x axis 60 degrees give a `cos` of 0.5 and half
    // the height. An axis that is neither unit x nor unit y turns the layer in the plane of the
    // screen, anticlockwise for positive angles.
    if (PSVec3Util.equal(this.#axis, PSVec3_UNIT_X)) this.matrix.set(1, 0, 0, cos, x, -y);
    else if (PSVec3Util.equal(this.#axis, PSVec3_UNIT_Y)) this.matrix.set(cos, 0, 0, 1, x, -y);
    else this.matrix.set(cos, -sin, sin, cos, x, -y);
  }
  /** The most that live at once, emitters among them. */
  setParticleQuota(count: number): void {
    this.#particleQuota = count;
  }
  /** How many copies of emitters it keeps. */
  setEmitterQuota(count: number): void {
    this.#emitterQuota = count;
  }
  setDefaultWidth(width: number): void {
    this.#size[0] = width;
  }
  setDefaultHeight(height: number): void {
    this.#size[1] = height;
  }
  setDefaultDepth(depth: number): void {
    this.#size[2] = depth;
  }
  getDefaultWidth(): number {
    return this.#size[0];
  }
  getDefaultHeight(): number {
    return this.#size[1];
  }
  getCycleTimeFactor(): number {
    return this.system.getCycleTimeFactor();
  }
  getCycleTotalTime(): number {
    return this.system.getCycleTotalTime();
  }

  createEmitter(type: string): PSEmitter | null {
    // Calls the imported function, not this method. A null result is passed on and nothing is
    // registered.
    const emitter = createEmitter(type, this);
    if (emitter) this.#emitters.push(emitter);
    return emitter;
  }
  createAffector(type: string): PSAffector | null {
    const affector = createAffector(type, this);
    // The order of creation is the order in which affectors run, both on new particles and in each
    // step.
    if (affector) this.#affectors.push(affector);
    return affector;
  }
  createRenderer(type: string): PSRenderer | null {
    const renderer = createRenderer(type, this);
    if (renderer) this.#renderer = renderer;
    return renderer;
  }
  getRenderer(): PSRenderer | null {
    return this.#renderer;
  }
  getEmitterByName(name: string): PSEmitter | undefined {
    return this.#emitters.find((emitter) => emitter.getName() === name);
  }
  getActiveParticleList(): readonly PSParticle[] {
    // The live list itself, not a copy: the next step or reset changes it.
    return this.#active;
  }

  /** `dt` in seconds, in every step. */
  update(dt: number): void {
    if (!this.#enabled) return;
    // Comes before the emission, which takes its copies of emitters from there.
    this.prepare();
    this.expire(dt);
    // After `expire`, so the places of the dead can be filled in the same step, and new particles
    // do not age in the step that creates them. They are still affected and moved in it.
    this.emitParticles(dt);
    for (const affector of this.#affectors) affector.processParticles(dt);
    this.applyMotion(dt);
  }
  prepare(): void {
    this.#emitted.prepare(this.#emitters, this.#emitterQuota);
  }

  /** Takes out those whose life ends within the step, and ages the others. */
  expire(dt: number): void {
    const particles = this.#active;
    let first = particles.length;
    for (let i = first - 1; i >= 0; i--) {
      const particle = particles[i];
      // A life equal to `dt` is not over yet: the particle stays with 0 seconds left, stands still
      // and goes in the next step that takes time.
      if (!particle.liveForever && particle.timeLive < dt) this.#retire(particle);
      else {
        particle.age(dt);
        particle.emitter?.colorParticle(particle);
        // Survivors are packed towards the end, which keeps their order. If B of A, B, C dies, C
        // stays at 2 and A goes to 1; then both move down to 0 and 1 and the length becomes 2.
        particles[--first] = particle;
      }
    }
    if (!first) return;
    for (let i = first; i < particles.length; i++) particles[i - first] = particles[i];
    particles.length -= first;
  }
  #retire(particle: PSParticle): void {
    if (particle.type === ParticleType.Emitter) this.#emitted.retire(particle as PSEmitter);
    else this.#free.push(particle);
  }

  /** Shares the room that is left among all emitters. */
  emitParticles(dt: number): void {
    if (this.stopEmitted) return;
    const { active } = this.#emitted;
    let wanted = 0;
    // All counts are gathered before anything is emitted, because the shares depend on their sum.
    for (const emitter of this.#emitters) wanted += emitter.getEmissionCount(dt, emitter.isEmitted());
    for (const emitter of active) wanted += emitter.getEmissionCount(dt, false);
    const room = this.#particleQuota - this.#active.length;
    if (room <= 0 || !wanted) return;
    // With enough room everybody gets what was wanted. With room for 10 and wishes of 15 and 5,
    // the shares are 7 and 2; rounding down keeps the sum within the room.
    const share = (emitter: PSEmitter): number => Math.floor((emitter.getLastCount() * room) / Math.max(wanted, room));
    // Emitters that others send out serve as models here and emit only through their copies in
    // `active`.
    for (const emitter of this.#emitters) if (!emitter.isEmitted()) this.triggerEmitter(emitter, share(emitter));
    for (const emitter of active) this.triggerEmitter(emitter, share(emitter));
  }
  /**
   * Does not check the particle quota; `emitParticles` has already limited `count`.
   */
  triggerEmitter(emitter: PSEmitter, count: number): void {
    const name = emitter.getEmittedName();
    for (let i = 0; i < count; i++) {
      const particle = name ? this.#sendEmitter(name) : this.createParticle();
      // No free copy of that emitter is left, so the rest of the count is dropped.
      if (!particle) return;
      emitter.initParticle(particle);
      // After the emitter, so that affectors test and adjust a particle that already has its
      // starting values.
      for (const affector of this.#affectors) if (affector.isFitParticle(particle)) affector.initParticle(particle);
    }
  }
  createParticle(): PSParticle {
    // A reused particle keeps the values of its former life, apart from `timeLiveCum`; the
    // emitter's `initParticle` has to set the others.
    const particle = this.#free.pop() ?? new PSParticle();
    particle.timeLiveCum = 0;
    this.#active.push(particle);
    const free = this.#free.length;
    const active = this.#active.length;
    // Only warns; the particle is handed out all the same.
    if (free + active > PSUnit.WARNING_CAPACITY)
      console.warn('createParticle ActiveParticleList is too large', this.system.name, this.#name, free, active);
    return particle;
  }
  #sendEmitter(name: string): PSEmitter | undefined {
    const copy = this.findFreeEmittedEmitter(name)?.pop();
    if (!copy) return undefined;
    // Retiring, moving and drawing tell copies from pictures by this type.
    copy.type = ParticleType.Emitter;
    this.#emitted.active.push(copy);
    // In both lists: the first lets it emit, this one lets it age and move and counts it against
    // the particle quota.
    this.#active.push(copy);
    return copy;
  }
  findFreeEmittedEmitter(name: string): PSEmitter[] | undefined {
    return this.#emitted.findFree(name);
  }
  removeFromActiveEmittedEmitters(emitter: PSEmitter): void {
    this.#emitted.remove(emitter);
  }
  /** Those that have switched themselves off. */
  enableEmitters(): void {
    for (const emitter of this.#emitters) emitter.restart();
  }

  applyMotion(dt: number): void {
    for (const particle of this.#active) {
      if (particle.timeLive <= 0) continue;
      // The last move covers only the time left: with 0.01 seconds to live, a step of 0.03 moves
      // it for 0.01.
      const step = Math.min(dt, particle.timeLive);
      const { position, direction } = particle;
      for (let i = 0; i < 3; i++) position[i] += direction[i] * step;
      if (particle.type === ParticleType.Emitter) (particle as PSEmitter).setPosition(position);
    }
  }

  render(): void {
    // Also when the unit is off, or its last pictures would stay on the screen.
    this.#renderer?.reset();
    if (this.#enabled) this.#renderer?.render();
  }
  clearTexture(): void {
    this.#renderer?.clearTexture();
  }
  reset(): void {
    this.#enabled = this.#oriEnabled;
    this.stopEmitted = false;
    // `#retire` leaves the active list alone, so it can be walked here and emptied afterwards.
    for (const particle of this.#active) this.#retire(particle);
    this.#active.length = 0;
    for (const affector of this.#affectors) affector.reset();
    for (const emitter of this.#emitters) emitter.reset();
    this.#renderer?.reset();
  }
}
