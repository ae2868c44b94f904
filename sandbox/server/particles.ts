import { battleParticles } from './battleParticles';
import { mapParticles } from './mapParticles';
import { uiParticles } from './uiParticles';

/** Effects and looks that are particles under the same names as clips: sparks that rise in one of a few colours. */
const colours = [
  [1, 0.85, 0.45],
  [0.5, 0.9, 1],
  [0.85, 0.6, 1],
  [0.6, 1, 0.6],
];
const series = (stem: string, first: number, count: number): string[] => Array.from({ length: count }, (_, i) => `${stem}_${first + i}`);
const looks = ['footprint', 'tongling', 'fazhen', 'shouhun'];
const names = [...series('UI', 100, 500), ...looks.flatMap((stem) => series(stem, 1, 20))];

function sparks([red, green, blue]: number[]): object {
  return {
    cycle: true,
    cycleTotalTime: 2,
    Units: [
      {
        name: 'sparks',
        particleQuota: 24,
        Renderer: { type: 'Billboard', textureName: 'spark' },
        Emitters: [
          {
            type: 'Box',
            name: 'rise',
            emissionRate: 12,
            direction: [0, 1, 0],
            liveTime: { type: 'random', value: [0.8, 1.6] },
            size: { type: 'random', value: [10, 26] },
            velocity: { type: 'random', value: [20, 50] },
            startColor: [red, green, blue, 1],
            endColor: [red, green, blue, 0],
          },
        ],
      },
    ],
  };
}

export function particleGroup(): Record<string, unknown> {
  const texts = colours.map((colour) => JSON.stringify(sparks(colour)));
  const all = { ...Object.fromEntries(names.map((name, i) => [name, texts[i % texts.length]])), ...mapParticles, ...battleParticles, ...uiParticles };
  return { manifest: Object.keys(all), texture: {}, ...all };
}
