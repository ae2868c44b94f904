import { parseAffector, parseEmitter } from '../src/engine/particle/parser/PSParserJson';
import type { PSParticle } from '../src/engine/particle/PSParticle';
import { PSParticleSystem } from '../src/engine/particle/PSParticleSystem';
import type { PSUnit } from '../src/engine/particle/PSUnit';
import { setOutside } from '../src/platform/outside';

type Part = { type: string; [key: string]: unknown };
export const fixed = (value: number): object => ({ type: 'fixed', value });

/** A unit of a system whose one cycle takes 3 seconds, with parts as definitions have them. */
export function makeUnit(emitters: Part[], affectors: Part[] = [], quota = 100): PSUnit {
  const unit = new PSParticleSystem().createUnit();
  unit.setParticleQuota(quota);
  for (const emitter of emitters) parseEmitter(unit, emitter);
  for (const affector of affectors) parseAffector(unit, affector);
  return unit;
}

/** A burst of one particle with a life of 1 second, which is half over unless told otherwise. */
export function makeParticle(affectors: Part[], props: Partial<PSParticle> = {}): { unit: PSUnit; particle: PSParticle } {
  const unit = makeUnit([{ type: 'Point', forceEmit: true, emissionRate: 1, liveTime: fixed(props.totalLive ?? 1) }], affectors);
  unit.emitParticles(0);
  const particle = unit.getActiveParticleList()[0];
  Object.assign(particle, { timeLive: particle.totalLive / 2, timeFactor: 0.5 }, props);
  return { unit, particle };
}

/** The numbers that are drawn next, over and over. */
export function drawNext(...numbers: number[]): void {
  let drawn = 0;
  setOutside({ random: () => numbers[drawn++ % numbers.length] });
}

/** For comparing places and directions. */
export const rounded = (numbers: readonly number[]): number[] => numbers.map((number) => Math.round(number * 1e6) / 1e6 + 0);
