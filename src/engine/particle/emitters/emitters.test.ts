/*
 * Runs emitters inside real units and checks how many particles come, where they begin and how
 * they fly. Random numbers are queued beforehand, which makes each place and direction computable
 * by hand; the values have to stand in the order in which the emitter draws them, position first
 * and then the angle. Counts are read from the growth of the unit's active list.
 */
import { expect, test } from 'vitest';
import { drawNext, fixed, makeUnit, type Part, rounded } from '../../../../testing/particles';
import type { PSUnit } from '../PSUnit';

/** How many come with each of some steps; none dies. */
function counts(unit: PSUnit, steps: readonly number[]): number[] {
  return steps.map((dt) => {
    const before = unit.getActiveParticleList().length;
    unit.emitParticles(dt);
    return unit.getActiveParticleList().length - before;
  });
}

// At 10 a second, steps of 0.04 add 0.4 each: 0.4, 0.8, then 1.2 gives one particle and carries
// 0.2 over. In the cycle cases `endTime` 9 lies past the cycle's end, so the step that crosses it
// still emits its 2.
test.each<[string, object, number[], number[]]>([
  ['flows evenly', { emissionRate: 10 }, [0.04, 0.04, 0.04, 0.04, 0.04, 0.04, 0.04, 0.04], [0, 0, 1, 0, 1, 0, 0, 1]],
  ['bursts', { emissionRate: 7.9, forceEmit: true, startTime: 0.5 }, [0.4, 0.2, 1], [0, 7, 0]],
  ['has a window', { emissionRate: 10, cycleTime: [1, 2] }, [0.5, 0.5, 1, 0.5], [0, 5, 10, 0]],
  ['begins again after a cycle', { emissionRate: 1, endTime: 9 }, [2, 2, 1], [2, 2, 1]],
  ['stops after its only cycle', { emissionRate: 1, endTime: 9, cycle: false }, [2, 2, 1], [2, 2, 0]],
  ['is switched off', { emissionRate: 10, enable: false }, [1, 1], [0, 0]],
])('an emitter that %s', (_, emitter, steps, expected) => {
  expect(counts(makeUnit([{ type: 'Point', ...emitter }]), steps)).toEqual(expected);
});

test('emitters share the room that is left', () => {
  const burst = (emissionRate: number, startTime: number): Part => ({ type: 'Point', forceEmit: true, emissionRate, startTime });
  const unit = makeUnit([burst(8, 0), burst(3, 1), burst(1, 1)], [], 10);
  // After the 8 there is room for 2, while the others want 3 and 1. Shares of 1.5 and 0.5, rounded
  // down, leave a single particle.
  expect(counts(unit, [0.5, 0.5])).toEqual([8, 1]);
});

/** The first particles of an emitter at (1, 2, 3), with what is drawn for them. */
function first(count: number, emitter: Part, ...drawn: number[]): PSUnit {
  // `forceEmit` and the rate come after the spread, so no case can override them, and the burst
  // comes in a step of 0 seconds.
  const unit = makeUnit([{ position: [1, 2, 3], velocity: fixed(10), ...emitter, forceEmit: true, emissionRate: count }]);
  drawNext(...drawn);
  unit.emitParticles(0);
  return unit;
}
const ring = { type: 'Circle', circleXRadius: 10, circleZRadius: 20 };
const line = { type: 'Line', lineStartPoint: [1, 0, 0], lineDirection: [1, 0, 0] };

// For the quarter ring, 0.25 of 360 is 90 degrees and the inset is 0.5 * 10 = 5, so y is 2 - (20 -
// 5) = -13. The stepped ring has a fourth particle because 480 degrees wraps round to 120.
test.each<[string, Part, number[], number[][]]>([
  ['a point', { type: 'Point' }, [0.5], [[1, 2, 3]]],
  ['a box', { type: 'Box', boxSize: [10, 20, 40] }, [0, 0.5, 0.75, 0.5], [[-4, 2, 13]]],
  ['a ring, a quarter down from the right', { ...ring, circleXWidth: 0, circleZWidth: 10 }, [0.25, 0, 0.5, 0.5], [[1, -13, 3]]],
  ['a fan of a ring', { ...ring, circleFanStartAngle: 90, circleFanEndAngle: 270 }, [0.5, 0, 0, 0.5], [[-9, 2, 3]]],
  [
    'a ring in steps',
    { ...ring, circleRandom: false, circleStep: 120, circleXRadius: 0 },
    [0.5],
    [-17.320508, 17.320508, 0, -17.320508].map((y) => [1, y + 2, 3]),
  ],
  ['a line', line, [0.25, 0.5], [[2.25, 2, 3]]],
  ['a line in steps', { ...line, lineRandomized: false, lineIncrement: 0.5 }, [0.5], [2.5, 3, 2.5].map((x) => [x, 2, 3])],
  ['a sphere', { type: 'Sphere', sphereRadius: 10 }, [0.5, 0, 0.5, 0.5], [[1, -8, 3]]],
  ['a sphere, from whose middle no direction leads', { type: 'Sphere', sphereRadius: 10 }, [0.5], [[11, 2, 3]]],
])('particles begin on %s', (_, emitter, drawn, expected) => {
  const unit = first(expected.length, emitter, ...drawn);
  expect(unit.getActiveParticleList().map(({ position }) => rounded(position))).toEqual(expected);
});

// The directions come out with the length 10, the velocity that `first` sets. An angle of 90 with
// a draw of 0 means a turn by -90 degrees, from up to the right.
test.each<[string, Part, number[], number[]]>([
  ['as the emitter says', { type: 'Point', direction: [0, 5, 0] }, [0.5], [0, 10, 0]],
  ['to its side', { type: 'Point', direction: [0, 1, 0], angle: fixed(90) }, [0], [10, 0, 0]],
  ['outward from a ring', { ...ring, circleAutoDirection: true }, [0.25, 0, 0], [0, -10, 0]],
  ['outward from a sphere', { type: 'Sphere', sphereAutoDirection: true }, [0.5, 1, 0.5, 0.5], [0, 10, 0]],
])('particles fly %s', (_, emitter, drawn, expected) => {
  expect(rounded(first(1, emitter, ...drawn).getActiveParticleList()[0].direction)).toEqual(expected);
});

test('size is speed too, unless a velocity follows', () => {
  const speed = (emitter: object): number => {
    const unit = makeUnit([{ type: 'Point', forceEmit: true, emissionRate: 1, ...emitter }]);
    unit.emitParticles(0);
    return rounded(unit.getActiveParticleList()[0].direction)[0];
  };
  const size = fixed(30);
  const velocity = fixed(5);
  // The order of the keys matters: `size` sets the velocity as well, and whichever key comes later
  // wins.
  expect([{ size }, { size, velocity }, { velocity, size }].map(speed)).toEqual([30, 5, 30]);
});
