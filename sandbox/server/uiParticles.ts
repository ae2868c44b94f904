import {
  always,
  between,
  burst,
  type Colour,
  curve,
  fading,
  lasting,
  layer,
  light,
  once,
  picture,
  sized,
  steady,
  turning,
  UP,
} from './particleParts';

const gold: Colour = [1, 0.82, 0.38];
const amber: Colour = [1, 0.5, 0.15];
const ember: Colour = [0.9, 0.2, 0.05];
const white: Colour = [1, 1, 0.92];
const sky: Colour = [0.5, 0.85, 1];
const rose: Colour = [1, 0.55, 0.75];

const middle = { type: 'Point', ...burst(1) };

/** A slot was raised: a flash, a ring, sparks that fall. */
const raised = once(
  1.2,
  layer(1, light('ring'), { ...middle, liveTime: steady(0.5), ...fading(gold) }, [sized(0, 30, 1, 140)]),
  layer(1, light('star'), { ...middle, liveTime: steady(0.6), ...fading(white) }, [sized(0, 40, 0.25, 170, 1, 60), turning(steady(60), steady(0))]),
  layer(
    28,
    light('spark'),
    {
      type: 'Sphere',
      sphereRadius: 12,
      sphereAutoDirection: true,
      ...burst(28),
      liveTime: between(0.4, 0.95),
      size: between(8, 20),
      velocity: between(70, 190),
      ...fading(gold, amber),
    },
    [
      { type: 'LinearForce', force: [0, -220, 0] },
      { type: 'Scale', scaleSize: steady(-12) },
    ],
  ),
);

/** A new level: a fountain whose drops bounce. */
const fountain = once(
  3,
  layer(1, light('rays'), { ...middle, liveTime: steady(2), ...fading(gold, gold, 0.8) }, [
    sized(0, 60, 0.3, 330, 1, 360),
    turning(steady(40), steady(0)),
  ]),
  layer(
    130,
    light('spark'),
    {
      type: 'Point',
      direction: UP,
      angle: steady(14),
      emissionRate: 90,
      cycleTime: [0, 1.4],
      liveTime: between(1.1, 1.5),
      size: between(10, 22),
      velocity: between(250, 350),
      ...fading(white, amber),
    },
    [
      { type: 'LinearForce', force: [0, -520, 0] },
      { type: 'Deflector', planePoint: [0, -50, 0], planeNormal: UP, bounce: between(0.3, 0.6) },
    ],
  ),
);

/** The furnace burns, and embers tremble upward. */
const fire = once(
  1.8,
  layer(
    40,
    light('flame'),
    {
      type: 'Box',
      boxWidth: 70,
      boxHeight: 8,
      direction: UP,
      angle: steady(8),
      emissionRate: 45,
      cycleTime: [0, 1.1],
      liveTime: between(0.35, 0.6),
      size: between(44, 74),
      velocity: between(70, 130),
      ...fading(amber, ember),
    },
    [
      { type: 'TexAnim', row: 2, col: 2, timeStep: 0.07, animType: 1, randomStart: true },
      { type: 'Scale', scaleX: steady(-70), scaleY: steady(-10) },
    ],
  ),
  layer(
    20,
    light('spark'),
    {
      type: 'Box',
      boxWidth: 60,
      direction: UP,
      emissionRate: 16,
      cycleTime: [0, 1],
      liveTime: between(0.4, 0.75),
      size: between(5, 10),
      velocity: between(110, 190),
      ...fading(gold, ember),
    },
    [{ type: 'Randomiser', maxDeviation: [0.3, 0, 0] }],
  ),
);

/** Behind a new look: slow beams, and stars that whirl into the middle. */
const glory = always(
  4,
  layer(1, light('spark'), { ...middle, liveTime: steady(4), ...lasting(gold, 0.5) }, [sized(0, 380, 0.5, 430, 1, 380)]),
  layer(1, light('rays'), { ...middle, liveTime: steady(18), size: steady(460), velocity: steady(0), ...lasting(gold, 0.7) }, [
    turning(steady(20), steady(0)),
  ]),
  layer(
    60,
    light('star'),
    {
      type: 'Circle',
      circleXRadius: 210,
      circleZRadius: 210,
      circleXWidth: 30,
      circleZWidth: 30,
      emissionRate: 18,
      liveTime: steady(3),
      ...fading(white, gold),
    },
    [sized(0, 0, 0.2, 34, 1, 14), { type: 'Vortex', speed: curve(0, 40, 1, 190) }, { type: 'Suction', suction: curve(0, 20, 1, 90) }],
  ),
);

/** Something waits to be taken: a light runs round and round. */
const ready = always(
  2,
  layer(
    60,
    light('spark'),
    {
      type: 'Circle',
      circleRandom: false,
      circleStep: 10,
      circleXRadius: 44,
      circleZRadius: 44,
      emissionRate: 60,
      liveTime: steady(0.7),
      ...fading(gold, amber),
    },
    [sized(0, 20, 1, 4)],
  ),
  layer(2, light('ring'), { type: 'Point', emissionRate: 0.8, liveTime: steady(1.1), ...fading(gold, gold, 0.7) }, [sized(0, 60, 1, 125)]),
);

const twinkle = always(
  2,
  layer(8, light('star'), { type: 'Box', boxSize: [64, 64, 0], emissionRate: 6, liveTime: between(0.5, 1), ...fading(white, gold) }, [
    sized(0, 0, 0.5, 34, 1, 0),
    turning(between(-60, 60), steady(0)),
  ]),
);

/** A light on each side of a rectangle, all in one direction. */
function edge(width: number, height: number, colour: Colour): object[] {
  const x = width / 2;
  const y = height / 2;
  const sides = [
    [-x, y, width, 0],
    [x, y, 0, -height],
    [x, -y, -width, 0],
    [-x, -y, 0, height],
  ];
  return sides.map(([left, top, right, up]) => ({
    type: 'Line',
    lineStartPoint: [left, top, 0],
    lineDirection: [right, up, 0],
    lineRandomized: false,
    lineIncrement: Math.hypot(right!, up!) / 18,
    emissionRate: 18,
    liveTime: steady(0.45),
    ...fading(colour),
  }));
}
const framed = always(2, layer(48, light('spark'), edge(80, 80, sky), [sized(0, 20, 1, 4)]));
const taskDone = always(
  2,
  layer(48, light('spark'), edge(372, 62, gold), [sized(0, 30, 1, 6)]),
  layer(
    14,
    light('star'),
    {
      type: 'Box',
      boxSize: [346, 44, 0],
      emissionRate: 6,
      direction: UP,
      liveTime: between(0.6, 1.1),
      velocity: between(5, 20),
      ...fading(white, gold),
    },
    [sized(0, 0, 0.5, 26, 1, 0)],
  ),
);

/** The role has become stronger: light gathers, then leaves upward. */
const stronger = once(
  1.3,
  layer(
    24,
    light('spark'),
    {
      type: 'Line',
      lineStartPoint: [-50, 0, 0],
      lineDirection: [100, 0, 0],
      direction: UP,
      angle: steady(50),
      ...burst(24),
      liveTime: between(0.6, 1.1),
      size: between(8, 18),
      velocity: between(60, 140),
      ...fading(gold, rose),
    },
    [{ type: 'Elasticity', timeStart: 0.25, distanceFactor: 0.06, offsetRadius: 20 }],
  ),
);

/** Rockets that leave sparks on their way. */
const fireworks = always(
  3,
  layer(
    140,
    light('spark'),
    [
      {
        type: 'Box',
        name: 'rocket',
        boxWidth: 160,
        emittedName: 'sparks',
        emissionRate: 2,
        direction: UP,
        angle: steady(18),
        liveTime: between(0.9, 1.2),
        velocity: between(230, 300),
      },
      {
        type: 'Sphere',
        name: 'sparks',
        sphereRadius: 2,
        sphereAutoDirection: true,
        emissionRate: 45,
        liveTime: between(0.5, 1),
        size: between(6, 14),
        velocity: between(10, 45),
        ...fading(white, rose),
      },
    ],
    [{ type: 'LinearForce', force: [0, -110, 0] }],
    { emitterQuota: 4 },
  ),
);

/** Leaves that come down over the scene in which roles are made. */
const leaves = always(
  12,
  layer(
    24,
    picture('leaf'),
    {
      type: 'Box',
      boxSize: [760, 500, 0], // high, so that the first ones show at once
      position: [60, 260, 0],
      direction: [-0.3, -1, 0],
      angle: steady(12),
      emissionRate: 2.2,
      liveTime: between(9, 11),
      size: between(16, 30),
      velocity: between(70, 110),
      startColor: [1, 0.75, 0.35, 1],
      endColor: [0.95, 0.45, 0.25, 0.9],
    },
    [
      turning(between(-110, 110)),
      { type: 'Randomiser', maxDeviation: [0.04, 0.01, 0] },
      { type: 'Color', alpha: curve(0, 0, 0.08, 1, 0.9, 1, 1, 0) },
    ],
  ),
);
/** Lights that wander along a curve through the mist. */
const wisps = always(
  8,
  layer(
    10,
    light('spark'),
    {
      type: 'Box',
      boxSize: [700, 60, 0],
      emissionRate: 1,
      liveTime: steady(8),
      size: steady(300),
      direction: [1, 0, 0],
      velocity: between(8, 24),
      ...lasting([0.6, 0.75, 0.9], 0.13),
      liveForever: false,
    },
    [
      { type: 'Color', alpha: curve(0, 0, 0.3, 1, 0.7, 1, 1, 0) },
      { type: 'Scale', scaleX: steady(30), scaleY: steady(-10) },
    ],
  ),
  layer(
    16,
    light('star'),
    { type: 'Box', boxSize: [40, 40, 0], position: [-330, -20, 0], emissionRate: 2, liveTime: between(5, 7), ...fading(white, sky) },
    [
      sized(0, 0, 0.1, 26, 0.9, 22, 1, 0),
      {
        type: 'Spline',
        points: [
          [0, 0, 0],
          [150, 90, 0],
          [300, -20, 0],
          [450, 110, 0],
          [660, 40, 0],
        ],
      },
    ],
  ),
);

/** What panels, signs and tips show, by the names that the client uses. */
export const uiParticles: Record<string, object> = {
  UI_106: glory,
  UI_109: stronger,
  UI_112: raised,
  UI_113: ready,
  UI_114: twinkle,
  UI_118: taskDone,
  UI_122: framed,
  UI_131: fountain,
  UI_136: twinkle,
  UI_139: glory,
  UI_140: fire,
  UI_149: twinkle,
  UI_300: leaves,
  UI_301: wisps,
  UI_430: fireworks,
  'UI_jingmai-dianji': raised,
};
