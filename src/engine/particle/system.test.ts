/*
 * Plays particle systems and single units with given time steps and compares what is alive, where
 * it is and when it stops. Some tests replace the unit's `update` to watch the timing of the
 * system alone; others let real units run on definitions built from `point` and `burst`. Steps
 * given to `update` are seconds, those of the clock milliseconds.
 */
import { expect, test, vi } from 'vitest';
import { fixed, makeUnit, rounded } from '../../../testing/particles';
import { Clock } from '../../platform/Clock';
import { Stage } from '../../platform/Stage';
import { withProps } from '../../platform/withProps';
import { parse, parseEmitter } from './parser/PSParserJson';
import { PSCnfMgr } from './PSCnfMgr';
import { PSFtry } from './PSFtry';
import { ParticleType } from './PSParticle';
import { PSParticleSystem } from './PSParticleSystem';
import type { PSUnit } from './PSUnit';

const point = { type: 'Point', liveTime: fixed(9) };
const burst = { ...point, forceEmit: true, emissionRate: 2 };
const alive = (unit: PSUnit): number => unit.getActiveParticleList().length;

/** The steps of a system's unit, in ms. */
function watchSteps(system: PSParticleSystem): number[] {
  const steps: number[] = [];
  vi.spyOn(system.createUnit(), 'update').mockImplementation((dt) => void steps.push(Math.round(dt * 1000)));
  return steps;
}

test('on the stage it steps once a frame at most, and no more often than every 30 ms', () => {
  const system = new PSParticleSystem();
  const steps = watchSteps(system);
  Clock.ins().step(40);
  Stage.ins().addChild(system);
  // 16 ms are too few and wait for the next frame: 16 + 16 gives 32, while 40 passes at once. The
  // steps of 40 before joining and after leaving the stage do not count.
  for (const ms of [16, 16, 16, 16, 40, 40]) Clock.ins().step(ms);
  system.removeSelf();
  Clock.ins().step(40);
  expect(steps).toEqual([32, 32, 40, 40]);
});

test('time that is skipped passes in short steps, and none while all stand still', () => {
  const system = new PSParticleSystem();
  const steps = watchSteps(system);
  system.setScaleTime(2);
  system.setSkipTime(0.1);
  // The flag holds for all systems, so it has to be taken back; the skipped time is still owed
  // afterwards.
  PSParticleSystem.PAUSE_UPDATE = true;
  system.update(0.05);
  PSParticleSystem.PAUSE_UPDATE = false;
  system.update(0.05);
  // The skipped 0.1 s at double speed are 200 ms, cut into pieces of at most 60; the 100 is the
  // update of 0.05 s itself.
  expect(steps).toEqual([60, 60, 60, 20, 100]);
});

test('without a cycle it stops after its time; a reset plays it again, unless somebody has disabled it', () => {
  const system = new PSParticleSystem();
  const steps = watchSteps(system);
  const play = (): number => {
    steps.length = 0;
    for (let i = 0; i < 6; i++) system.update(0.5);
    return steps.length;
  };
  system.setCycleTotalTime(1);
  const played = [play(), play()];
  system.reset();
  played.push(play());
  system.reset();
  system.setEnable(false);
  system.reset();
  // After two steps the time is exactly 1 and a third still passes, hence 3. The second run finds
  // it finished; the last one stays at 0 because `reset` does not undo `setEnable(false)`.
  expect([...played, play()]).toEqual([3, 0, 3, 0]);
});

test('bursts come again with every cycle when that is wanted', () => {
  const system = parse({ cycle: true, cycleTotalTime: 1 });
  const unit = system.createUnit();
  unit.setParticleQuota(99);
  for (const emitter of [burst, { ...burst, enable: false }]) parseEmitter(unit, emitter);
  system.setReactForceEmitter(true);
  const counts = [0.6, 0.6, 0.6, 0.6].map((dt) => {
    system.update(dt);
    return alive(unit);
  });
  // The cycle of 1 s ends within the second and the fourth step, and each time two more come. The
  // disabled emitter adds nothing.
  expect(counts).toEqual([2, 4, 4, 6]);
});

test('a particle moves for as long as it lives, and is gone with the step after', () => {
  const unit = makeUnit([{ ...burst, emissionRate: 1, velocity: fixed(100), liveTime: fixed(0.5) }]);
  const places = [0.2, 0.2, 0.2, 0.2].map((dt) => {
    unit.update(dt);
    return unit.getActiveParticleList().flatMap(({ position }) => rounded(position)[0]);
  });
  // The third step moves for the last 0.1 s of life alone, 10 instead of 20.
  expect(places).toEqual([[20], [40], [50], []]);
});

test('an immortal particle begins again, and remembers how long it has lived', () => {
  const unit = makeUnit([{ ...burst, emissionRate: 1, liveForever: true, liveTime: fixed(0.5), endColor: [1, 1, 1, 0] }]);
  const [particle] = [0, 0.4, 0.4].flatMap((dt) => {
    unit.update(dt);
    return unit.getActiveParticleList();
  });
  // `particle` is the object from the first step, read after all three: its life of 0.5 s has run
  // out once, so the factor is 0 and alpha 1 again, while 0.8 s are counted in total.
  expect([particle.timeLive, particle.timeFactor, particle.timeLiveCum, particle.color[3]]).toEqual([0.5, 0, 0.8, 1]);
});

test('emitters that others send out emit where they have moved, and come back', () => {
  const rocket = { ...burst, emissionRate: 2, emittedName: 'sparks', velocity: fixed(100), liveTime: fixed(1) };
  const sparks = { ...point, name: 'sparks', emissionRate: 1, velocity: fixed(0) };
  const unit = makeUnit([rocket, sparks]);
  unit.setEmitterQuota(2);
  const free = (): number => unit.findFreeEmittedEmitter('sparks')!.length;
  const launch = (): unknown[] =>
    [0.5, 0.5, 0.5, 0.5].map((dt) => {
      unit.update(dt);
      return [free(), ...unit.getActiveParticleList().map(({ type, position }) => (type === ParticleType.Visual ? position[0] : 'rocket'))];
    });
  // Rockets fly for 1 s at 100, so both sparks appear at 100 and stay there. In the fourth row
  // both emitters are free again.
  const flight = [
    [0, 'rocket', 'rocket'],
    [0, 'rocket', 'rocket'],
    [0, 'rocket', 'rocket', 100, 100],
    [2, 100, 100],
  ];
  expect(launch()).toEqual(flight);
  unit.reset();
  expect(launch()).toEqual(flight);
  unit.reset();
  unit.update(0.5);
  unit.reset();
  expect([free(), alive(unit)]).toEqual([2, 0]);
});

/** What comes out of the pool after half a minute in which nobody needed it. */
function useAgain(ftry: PSFtry, used: PSParticleSystem): PSParticleSystem {
  used.removeSelf();
  Clock.ins().advance(31000, 1000);
  return ftry.create('spark');
}

test('a system comes back from the pool as it was defined', () => {
  const Units = [{ particleQuota: 9, Emitters: [burst] }];
  PSCnfMgr.ins().regPSCnfGrp('spark', JSON.stringify({ Units, cycle: true, cycleTotalTime: 1, scale: [2, 3], scaleTime: 4 }));
  const ftry = new PSFtry();
  const system = Stage.ins().addChild(ftry.create('spark'));
  const look = (): unknown[] => [system.name, system.x, system.scaleX, system.scaleY, system.getLiveTime()];
  const fresh = look();
  withProps(system, { name: 'mine', x: 5, scaleX: 1, scaleY: 1 });
  system.setCycle(false);
  system.setScaleTime(1);
  system.update(0.5);
  expect(useAgain(ftry, system)).toBe(system);
  expect(look()).toEqual(fresh);
  // 0.8, then 1.2 is past the cycle of 1 and the count restarts at 0, then 0.4; the excess of 0.2
  // is not carried over.
  for (const seconds of [0.2, 0.1, 0.1]) system.update(seconds);
  expect(system.getLiveTime()).toBeCloseTo(0.4); // four times as fast, and in its second cycle
});

test('a name that nothing defines gives a system that shows nothing, and so does a damaged definition, which is logged', () => {
  const error = vi.spyOn(console, 'error').mockImplementation(() => {});
  PSCnfMgr.ins().regPSCnfGrp('damaged', '{');
  PSCnfMgr.ins().regPSCnfGrp('odd', { Units: 7 });
  // `__proto__` must count as unknown too, not find something that plain objects inherit.
  const nodes = ['unknown', 'damaged', 'odd', '__proto__'].map((name) => new PSFtry().create(name).getRenderNode().nodes);
  expect(nodes).toEqual([[], [], [], []]);
  expect(error.mock.calls.map(([what, name]) => [what, name])).toEqual([
    ['particle definition', 'damaged'],
    ['particle system', 'odd'],
  ]);
});
