import type { PSAffector } from '../src/engine/particle/affectors/PSAffector';
import { createAffector } from '../src/engine/particle/components';
import { affectorParsers, parseAffector, parseEmitter } from '../src/engine/particle/parser/PSParserJson';
import { PSParticle } from '../src/engine/particle/PSParticle';
import { PSParticleSystem } from '../src/engine/particle/PSParticleSystem';
import type { PSUnit } from '../src/engine/particle/PSUnit';
import { setOutside } from '../src/platform/outside';
import { withProps } from '../src/platform/withProps';

/** An emitter or an affector, as definitions have them. */
export type Part = { type: string; [key: string]: unknown };
export const fixed = (value: number): object => ({ type: 'fixed', value });

/** A unit of a system whose cycle takes 3 seconds. */
export function makeUnit(emitters: Part[] = [], affectors: Part[] = [], quota = 100): PSUnit {
  const unit = new PSParticleSystem().createUnit();
  unit.setParticleQuota(quota);
  for (const emitter of emitters) parseEmitter(unit, emitter);
  for (const affector of affectors) parseAffector(unit, affector);
  return unit;
}
export function makeAffector({ type, ...keys }: Part, unit = makeUnit()): PSAffector {
  const affector = createAffector(type, unit)!;
  for (const [key, value] of Object.entries(keys)) affectorParsers.get(type)!(affector, key, value);
  return affector;
}
/** Half of its life of 2 seconds is over. */
export const makeParticle = (props: Partial<PSParticle> = {}): PSParticle =>
  withProps(new PSParticle(), { totalLive: 2, timeLive: 1, timeFactor: 0.5, width: 10, height: 10, depth: 10, ...props });

/** Fixes the next random numbers; the sequence repeats. */
export function drawNext(...numbers: number[]): void {
  let drawn = 0;
  setOutside({ random: () => numbers[drawn++ % numbers.length] });
}
/** For comparing places and directions. */
export const rounded = (numbers: readonly number[]): number[] => numbers.map((number) => Math.round(number * 1e6) / 1e6 + 0);
