type Colour = readonly [red: number, green: number, blue: number];
const between = (from: number, to: number): object => ({ type: 'random', value: [from, to] });
const steel: Colour = [0.85, 0.95, 1];
const ice: Colour = [0.45, 0.85, 1];
const fire: Colour = [1, 0.6, 0.25];
const gold: Colour = [1, 0.85, 0.4];
const violet: Colour = [0.8, 0.55, 1];
const leaf: Colour = [0.55, 1, 0.6];

function effect(seconds: number, colour: Colour, emitter: object, cycle = false): object {
  const shades = { startColor: [...colour, 1], endColor: [...colour, 0] };
  const Units = [
    {
      name: 'lights',
      particleQuota: 60,
      Renderer: { type: 'Billboard', textureName: 'spark' },
      Emitters: [{ name: 'lights', ...shades, ...emitter }],
    },
  ];
  return { cycle, cycleTotalTime: seconds, Units };
}
/** Sparks fly away from a blow. */
const burst = (colour: Colour, count: number, reach: number): object =>
  effect(0.5, colour, {
    type: 'Sphere',
    sphereRadius: 12,
    sphereAutoDirection: true,
    forceEmit: true,
    emissionRate: count,
    liveTime: between(0.2, 0.45),
    size: between(14, 44),
    velocity: between(reach, 3 * reach),
  });
/** Light comes down from above. */
const bolt = effect(0.5, ice, {
  type: 'Line',
  lineStartPoint: [0, 320, 0],
  lineDirection: [0, -320, 0],
  lineRandomized: true,
  forceEmit: true,
  emissionRate: 50,
  liveTime: between(0.15, 0.4),
  size: between(16, 40),
  velocity: between(0, 20),
});
/** It leaves a trail. */
const missile = effect(0.4, steel, {
  type: 'Point',
  emissionRate: 90,
  liveTime: between(0.05, 0.15),
  size: between(24, 40),
  velocity: between(0, 30),
});
const rising = (colour: Colour): object =>
  effect(
    2,
    colour,
    {
      type: 'Box',
      boxWidth: 60,
      boxHeight: 10,
      emissionRate: 12,
      direction: [0, 1, 0],
      liveTime: between(0.6, 1.2),
      size: between(8, 20),
      velocity: between(40, 90),
    },
    true,
  );

/** What skills and buffs of the sample game show. */
export const battleParticles: Record<string, object> = {
  UI_212: burst(steel, 14, 90),
  UI_213: missile,
  UI_214: burst(ice, 18, 80),
  UI_215: burst(gold, 30, 60),
  UI_216: burst(fire, 22, 120),
  UI_217: burst(gold, 50, 200),
  UI_218: burst(violet, 50, 200),
  UI_219: bolt,
  skills_buff_2: rising(leaf),
  skills_buff_6: rising(gold),
};
