/*
 * Builds, once when the module loads, the table of particle descriptions for maps and walkers. The
 * petals and lights are written out as whole objects, while the other effects are assembled from
 * the shared parts. Each quota leaves room for the particles alive at once: petals at 3 a second
 * live up to 8 seconds, which makes 24 within a quota of 27. The staged looks are generated from a
 * few builders and a short list of colours, then spread into the table beside the fixed names.
 */
import { always, between, burst, type Colour, fading, lasting, layer, light, once, picture, sized, steady, UP } from './particleParts';

/** Petals that drift over the whole screen, so many a second. */
const petals = (emissionRate: number): object => ({
  cycle: true,
  cycleTotalTime: 12,
  Units: [
    {
      name: 'petals',
      particleQuota: 9 * emissionRate,
      Renderer: { type: 'Billboard', textureName: 'petal' },
      Emitters: [
        {
          type: 'Box',
          name: 'fall',
          position: [420, -300, 0],
          boxWidth: 1100,
          boxHeight: 900,
          emissionRate,
          direction: [-0.55, -1, 0],
          angle: between(0, 16),
          liveTime: between(5, 8),
          size: between(12, 24),
          velocity: between(38, 74),
          startColor: [1, 0.82, 0.88, 0.95],
          endColor: [1, 0.7, 0.8, 0],
        },
      ],
      Affectors: [{ type: 'Rotation', startAngle: between(0, 360), speed: between(40, 120) }],
    },
  ],
});
/** Lights that rise slowly about a place. */
const lights = {
  cycle: true,
  cycleTotalTime: 6,
  Units: [
    {
      name: 'lights',
      particleQuota: 14,
      Renderer: { type: 'Billboard', textureName: 'spark' },
      Emitters: [
        {
          type: 'Box',
          name: 'rise',
          boxWidth: 120,
          boxHeight: 60,
          emissionRate: 3,
          direction: [0, 1, 0],
          angle: between(0, 20),
          liveTime: between(2.5, 4),
          size: between(8, 18),
          velocity: between(14, 30),
          startColor: [1, 0.9, 0.5, 0.9],
          endColor: [1, 0.75, 0.35, 0],
        },
      ],
    },
  ],
};

/**
 * One particle that stays where it appears. The looping effects that spread this give it a life as
 * long as their cycle, 2 seconds for the circle and 1 for the swords, so the next takes over as
 * the last one ends.
 */
const middle = { type: 'Point', ...burst(1), velocity: steady(0) };
/** Lies under a companion. */
const circle = (colour: Colour): object =>
  always(2, layer(1, picture('circle'), { ...middle, liveTime: steady(2), ...lasting(colour) }, [sized(0, 170, 0.5, 185, 1, 170)]));
/** Rises about a pet. */
const soul = (colour: Colour): object =>
  always(
    2,
    layer(6, light('spark'), {
      type: 'Box',
      boxWidth: 70,
      boxHeight: 20,
      emissionRate: 4,
      direction: UP,
      liveTime: steady(1.2),
      size: between(12, 22),
      velocity: between(15, 35),
      ...fading(colour),
    }),
  );
/** Opens where somebody has trodden. */
const footprint = (colour: Colour): object =>
  once(1.5, layer(1, picture('lotus'), { ...middle, liveTime: steady(1.4), ...fading(colour) }, [sized(0, 20, 0.3, 60, 1, 66)]));
/** Over whoever is in a fight. */
const fighting = always(1, layer(1, picture('swords'), { ...middle, liveTime: steady(1), ...lasting([1, 1, 1]) }, [sized(0, 66, 0.5, 80, 1, 66)]));

/**
 * Stages take these in turn, so the order decides which stage gets which colour.
 */
const colours: readonly Colour[] = [
  [1, 0.7, 0.85],
  [0.55, 0.95, 1],
  [1, 0.88, 0.45],
  [0.85, 0.65, 1],
];
/**
 * Keys run from 1 to this number for each stem; a higher stage has no entry in the table.
 */
const STAGES = 20;
/**
 * Four stems with 20 stages each give 80 entries. The index starts at 0 and the key at 1, so
 * tongling_1 has the first colour, tongling_4 the last, and tongling_5 the first again.
 */
const looks = Object.entries({ tongling: circle, fazhen: circle, shouhun: soul, footprint }).flatMap(([stem, make]) =>
  Array.from({ length: STAGES }, (_, i) => [`${stem}_${i + 1}`, make(colours[i % colours.length]!)]),
);

/** What decorates the maps of the sample game, and those who walk on them. */
export const mapParticles: Record<string, object> = {
  map_petals: petals(3),
  wedding_petals: petals(16),
  map_lights: lights,
  UI_119: fighting,
  ...Object.fromEntries(looks),
};
