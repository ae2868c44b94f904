/*
 * Checks the affectors by their numbers. Most tests use `affect`, which makes a particle and an
 * affector from plain settings and runs a single `effectParticle`, so the clock and the exclusions
 * of the base class play no part there. One test runs a whole unit to cover these two, and
 * `drawNext` fixes the random draws where they matter.
 */
import { expect, test } from 'vitest';
import { drawNext, fixed, makeAffector, makeParticle, makeUnit, type Part, rounded } from '../../../../testing/particles';
import type { PSVec3 } from '../math/values';
import type { PSParticle } from '../PSParticle';

/** What an affector makes of a particle in one step. */
function affect(affector: Part, dt: number, props: Partial<PSParticle> = {}): PSParticle {
  const particle = makeParticle(props);
  makeAffector(affector).effectParticle(particle, dt);
  return particle;
}

// By default the plane lies at 0 and faces [0, -1, 0]. At 200 a second for 0.05 s a particle can
// cover 10, so from -5 it arrives and from -50 it does not. In the second row it gets to the plane
// after 0.025 s, hence 4 + 2.5 = 6.5, and half of each speed is left.
test.each<[string, object, PSVec3, PSVec3, PSVec3, PSVec3]>([
  ['bounces', {}, [0, -5, 0], [0, 200, 0], [0, 0, 0], [0, -200, 0]],
  ['loses speed', { bounce: fixed(0.5) }, [4, -5, 0], [100, 200, 0], [6.5, 0, 0], [50, -100, 0]],
  ['flies away from the plane', {}, [0, 5, 0], [0, -200, 0], [0, 5, 0], [0, -200, 0]],
  ['does not reach the plane yet', {}, [0, -50, 0], [0, 200, 0], [0, -50, 0], [0, 200, 0]],
  ['meets a plane elsewhere', { planePoint: [0, -20, 0], planeNormal: [0, 2, 0] }, [0, -15, 0], [0, -200, 0], [0, -20, 0], [0, 200, 0]],
])('a particle at a plane %s', (_, keys, position, direction, newPosition, newDirection) => {
  const particle = affect({ type: 'Deflector', ...keys }, 0.05, { position, direction });
  expect([rounded(particle.position), rounded(particle.direction)]).toEqual([newPosition, newDirection]);
});

test('a spring lets go at first, then pulls, and damps particles that fly outward', () => {
  const spring = { type: 'Elasticity', distanceFactor: 0.01, offsetRadius: 10 };
  const pulled = (timeLive: number, speed: number): number =>
    rounded(affect(spring, 0.1, { timeLive, position: [100, 0, 0], direction: [speed, 0, 0] }).direction)[0];
  // A draw of 0.5 is the middle of -1 to 1, so the target is the exact centre. The pull is then
  // 0.01 * 100 * 100 * 0.1 = 10: an age of 0.3 s is still free, 20 becomes 10, and 50, above the
  // limit of 32, is damped to 47.5 and becomes 37.5.
  drawNext(0.5);
  expect([pulled(1.7, 50), pulled(1, 20), pulled(1, 50)]).toEqual([50, 10, 37.5]);
});

test('directions or positions jitter in proportion to the unit', () => {
  // A draw of 0 gives -1 between -1 and 1, and 0.75 gives 1 between -2 and 2.
  drawNext(0, 0.75);
  const trembling = { type: 'Randomiser', maxDeviation: [1, 2, 9], randomRange: 10 };
  expect(affect(trembling, 0.1, { direction: [0, 0, 0] }).direction).toEqual([-64, 64, 0]);
  expect(affect({ ...trembling, randomDirection: false }, 0.1).position).toEqual([-64, 64, 0]);
});

// Each life is 2 s, so 90 degrees a second allow 180 at most: 170 + 45 is cut to 180. The particle
// that lives for ever reaches 390.5, past its 360, and goes on at 30.
test.each([
  ['turns steadily', fixed(90), {}, 45],
  ['stops at the end of its life', fixed(90), { angle: 170 }, 180],
  ['turns back', fixed(-90), { angle: -170 }, -180],
  ['turns for ever', fixed(180), { liveForever: true, angle: 300.5 }, 30],
  ['turns at its own speed', { type: 'random', value: [0, 100] }, { rotationRandomValue: 20 }, 10],
  ['turns ever faster', { type: 'curved', value: [0, 0, 1, 100] }, {}, 25],
])('a particle %s', (_, speed, props, angle) => {
  expect(affect({ type: 'Rotation', speed }, 0.5, props).angle).toBe(angle);
});

// Sizes begin at 10. Shrinking by 500 a second for 0.05 s would give -15, which is held at 0.
test.each([
  ['grows', { scaleSize: fixed(10) }, 0.05, {}, [10.5, 10.5, 10.5]],
  ['grows no longer than it lives', { scaleSize: fixed(10) }, 0.05, { timeLive: 0.01 }, [10.1, 10.1, 10.1]],
  ['shrinks to nothing', { scaleX: fixed(-500), scaleY: fixed(-10) }, 0.05, {}, [0, 9.5, 10]],
  ['has a size for each age', { scaleY: { type: 'curved', value: [0, 0, 1, 80] }, fixed: true }, 0, {}, [10, 40, 10]],
])('a particle %s', (_, keys, dt, props, size) => {
  const { width, height, depth } = affect({ type: 'Scale', ...keys }, dt, props);
  expect(rounded([width, height, depth])).toEqual(size);
});

// The particle is at half its life, so a window from 0.6 spares it. The default strength of 64
// moves it 6.4 in 0.1 s.
test.each<[string, object, Partial<PSParticle>, Partial<PSParticle>]>([
  ['is drawn closer', {}, { position: [100, 0, 0] }, { position: [93.6, 0, 0], direction: [1, 0, 0] }],
  ['bends its way', { suctionType: 0, suction: fixed(10) }, { position: [0, 100, 0] }, { position: [0, 100, 0], direction: [1, -1, 0] }],
  ['is swallowed', {}, { position: [10, 0, 0] }, { timeLive: -1 }],
  ['arrives and is still seen', { collideVisible: true }, { position: [10, 0, 0] }, { timeLive: 1, position: [3.6, 0, 0] }],
  ['is too young to be swallowed', { startTime: 0.6 }, { position: [10, 0, 0] }, { timeLive: 1 }],
])('near a suction a particle %s', (_, keys, props, expected) => {
  const { position, direction, timeLive } = affect({ type: 'Suction', ...keys }, 0.1, props);
  expect({ position: rounded(position), direction: rounded(direction), timeLive }).toMatchObject(expected);
});

test.each([
  ['forward', {}, [0, 1, 2, 3, 3]],
  ['backward', { forward: false }, [0, 3, 2, 1, 1]],
  ['round and round', { animType: 1 }, [0, 1, 2, 3, 0]],
  ['not round', { cycle: true, animType: 2 }, [0, 1, 2, 3, 3]],
  ['from a later picture', { startFrame: 2 }, [2, 3, 0, 1, 1]],
  ['without a time, so at once', { timeStep: 0 }, [3, 3, 3, 3, 3]],
])('pictures follow each other %s', (_, keys, expected) => {
  const animation = makeAffector({ type: 'TexAnim', row: 2, col: 2, timeStep: 0.2, ...keys });
  const frames = [0.1, 0.3, 0.5, 0.7, 0.9].map((age) => {
    const particle = makeParticle({ timeLive: 2 });
    animation.initParticle(particle);
    particle.timeLive -= age;
    animation.effectParticle(particle, 0);
    expect([particle.right, particle.bottom]).toEqual([particle.left + 0.5, particle.top + 0.5]);
    // Turns the rectangle back into a frame number: left 0.5 counts 1, top 0.5 counts 2.
    return particle.top * 4 + particle.left * 2;
  });
  expect(frames).toEqual(expected);
});

test('force, whirl and path move particles, and a colour fades', () => {
  expect(affect({ type: 'LinearForce', force: [0, -50, 0] }, 0.1).direction).toEqual([1, -5, 0]);
  const whirled = affect({ type: 'Vortex', center: [10, 0, 0], speed: fixed(90) }, 1, { position: [20, 0, 0] });
  expect([whirled.position, whirled.direction].map(rounded)).toEqual([
    [10, 10, 0],
    [0, 1, 0],
  ]);
  const path = { type: 'Spline', points: [0, 10, 20].map((x) => [x, 0, 0]) };
  // The step covers the life from 0.25 to 0.5, where the curve goes from 4.375 to 10; the 5.625
  // between is added to 5.
  expect(rounded(affect(path, 0.5, { position: [5, 5, 0] }).position)).toEqual([10.625, 5, 0]);
  expect(affect({ type: 'Color', alpha: { type: 'curved', value: [0, 1, 1, 0] } }, 0, { color: [1, 1, 1, 0.5] }).color).toEqual([1, 1, 1, 0.25]);
});

test('an affector works in its part of the cycle, on particles that have lived a while and are not left out', () => {
  const point = { type: 'Point', forceEmit: true, emissionRate: 1, liveTime: fixed(9) };
  const force = { type: 'LinearForce', force: [0, 10, 0], endTime: 1, startTime: 0.5, excludedEmitters: ['calm', 'unknown'] };
  const unit = makeUnit([{ ...point, name: 'calm' }, point], [force]);
  const speeds = [1, 1, 1, 1].map((dt) => {
    unit.update(dt);
    return unit.getActiveParticleList().map(({ direction }) => direction[1]);
  });
  // Only the second step adds speed, 10 a second for one second. The first particle comes from the
  // excluded emitter and stays at 0.
  expect(speeds).toEqual([
    [0, 0],
    [0, 10],
    [0, 10],
    [0, 10],
  ]);
});

test('the start and end of the time window clamp each other', () => {
  // The end is applied first, so the later start of 0.5 is cut to 0.3.
  const affector = makeAffector({ type: 'Scale', endTime: 0.3, startTime: 0.5 });
  expect([affector.getStartTime(), affector.getEndTime()]).toEqual([0.3, 0.3]);
});
