import type { AtlasData, SkeletonData } from '../../src/platform/skel/Skeleton';
import { at, draw } from '../pictures/draw';
import { person, rest } from '../pictures/figures';

const WIDTH = 460;
const HEIGHT = 720;
const NECK = 250;
/** Figures of the create-role screen and the profession of each. */
const figures: Record<string, string> = { ren_nan2_stand: '1', ren_nv2_stand: '2', xian_nan_stand: '3', xian_nv_stand: '4' };

/** The head covers the seam a little. */
const atlas: AtlasData = {
  body: { x: 0, y: NECK, width: WIDTH, height: HEIGHT - NECK, pivotX: WIDTH / 2, pivotY: HEIGHT - NECK },
  head: { x: 0, y: 0, width: WIDTH, height: NECK + 2, pivotX: WIDTH / 2, pivotY: NECK },
};
const breathing: SkeletonData = {
  bones: [
    { name: 'body', part: 'body' },
    { name: 'head', parent: 'body', part: 'head', y: NECK - HEIGHT },
  ],
  animations: {
    stand: {
      duration: 3,
      bones: {
        body: [{ time: 0 }, { time: 1.5, scaleY: 1.015 }, { time: 3 }],
        head: [
          { time: 0, rotation: -1 },
          { time: 1.5, rotation: 1 },
          { time: 3, rotation: -1 },
        ],
      },
    },
  },
};

/** Everything in the package, by file name. */
export function skeletonPackage(): Record<string, object> {
  const entries = Object.keys(figures).flatMap((name) => [
    [`${name}_ske`, breathing],
    [`${name}_tex`, atlas],
  ]) as [string, object][];
  const files = entries.map(([name, entry]) => [`${name}.json`, entry]);
  return { 'manifest.json': entries.map(([name]) => name), 'texture.json': {}, ...Object.fromEntries(files) };
}
export const skeletonPicture = (name: string): Buffer =>
  draw(WIDTH, HEIGHT, (pen) => at(pen, WIDTH / 2, HEIGHT * 0.95, () => person(`player_${figures[name]}`)(pen, rest), 0, HEIGHT / 125)).toBuffer(
    'image/png',
  );
