const live = (value: [number, number]): object => ({ type: 'random', value });

/** Petals that drift over the whole screen. */
const petals = {
  cycle: true,
  cycleTotalTime: 12,
  Units: [
    {
      name: 'petals',
      particleQuota: 26,
      Renderer: { type: 'Billboard', textureName: 'petal' },
      Emitters: [
        {
          type: 'Box',
          name: 'fall',
          position: [420, -300, 0],
          boxWidth: 1100,
          boxHeight: 900,
          emissionRate: 3,
          direction: [-0.55, -1, 0],
          angle: live([0, 16]),
          liveTime: live([5, 8]),
          size: live([12, 24]),
          velocity: live([38, 74]),
          startColor: [1, 0.82, 0.88, 0.95],
          endColor: [1, 0.7, 0.8, 0],
        },
      ],
      Affectors: [{ type: 'Rotation', startAngle: live([0, 360]), speed: live([40, 120]) }],
    },
  ],
};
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
          angle: live([0, 20]),
          liveTime: live([2.5, 4]),
          size: live([8, 18]),
          velocity: live([14, 30]),
          startColor: [1, 0.9, 0.5, 0.9],
          endColor: [1, 0.75, 0.35, 0],
        },
      ],
    },
  ],
};

/** What decorates the maps of the sample game. */
export const mapParticles: Record<string, object> = { map_petals: petals, map_lights: lights };
