/*
 * Builds, once when the module loads, a table of particle descriptions keyed by effect name.
 * Entries that differ only in colour, count or reach come from shared builders, while the missile
 * and the closing rings are single fixed objects. In a blow, the reach sets both the size of the
 * flash and the speed of the sparks: a reach of 90 gives sizes 90 to 270 and speeds 180 to 360.
 */
import { always, between, burst, type Colour, fading, layer, light, once, sized, steady, UP } from './particleParts';

const steel: Colour = [0.85, 0.95, 1];
const ice: Colour = [0.45, 0.85, 1];
const fire: Colour = [1, 0.6, 0.25];
const gold: Colour = [1, 0.85, 0.4];
const violet: Colour = [0.8, 0.55, 1];
const leaf: Colour = [0.55, 1, 0.6];

/** A flash, and sparks that fly away from a blow. */
const blow = (colour: Colour, count: number, reach: number): object =>
  once(
    0.5,
    layer(1, light('star'), { type: 'Point', ...burst(1), liveTime: steady(0.3), ...fading(colour) }, [sized(0, reach, 1, 3 * reach)]),
    layer(count, light('spark'), {
      type: 'Sphere',
      sphereRadius: 16,
      sphereAutoDirection: true,
      ...burst(count),
      liveTime: between(0.25, 0.45),
      size: between(22, 48),
      velocity: between(2 * reach, 4 * reach),
      ...fading(colour),
    }),
  );
/** It leaves a trail. */
const missile = always(
  0.4,
  layer(24, light('spark'), {
    type: 'Point',
    emissionRate: 90,
    liveTime: between(0.1, 0.2),
    size: between(36, 60),
    velocity: between(0, 60),
    ...fading(steel, ice),
  }),
);
/** Rings of light close in, again and again. */
const closing = always(
  1,
  layer(4, light('ring'), { type: 'Point', emissionRate: 2.5, liveTime: steady(0.9), ...fading(gold) }, [sized(0, 210, 1, 50)]),
);
/**
 * The 16 given to the layer covers what can be alive at once: 12 a second, living 1.2 seconds at
 * most, make about 14. A higher rate or longer life needs a larger number.
 */
const rising = (colour: Colour): object =>
  always(
    2,
    layer(16, light('spark'), {
      type: 'Box',
      boxWidth: 60,
      boxHeight: 10,
      emissionRate: 12,
      direction: UP,
      liveTime: between(0.6, 1.2),
      size: between(8, 20),
      velocity: between(40, 90),
      ...fading(colour),
    }),
  );

/** What skills and buffs of the sample game show. */
export const battleParticles: Record<string, object> = {
  UI_212: blow(steel, 12, 90),
  UI_213: missile,
  UI_214: blow(ice, 16, 90),
  UI_215: closing,
  UI_216: blow(fire, 20, 120),
  UI_217: blow(gold, 40, 170),
  UI_218: blow(violet, 40, 170),
  skills_buff_2: rising(leaf),
  skills_buff_6: rising(gold),
};
