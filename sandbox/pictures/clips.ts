/*
 * Paints animation frames side by side into one PNG and writes the matching data that tells where
 * each frame lies. The key decides between an effect and a figure and sets the cell size; for a
 * figure, the label gives the action, the side it is seen from and whether it sits. Sheet and data
 * are made by separate calls but share frameOf, read and times, so sizes and frame counts must
 * keep coming from there, or the data would point beside the pictures.
 */
import type { ClipSet } from '../../src/platform/display/ClipData';
import { at, draw } from './draw';
import { effectOf } from './effects';
import { figureOf, type Pose, rest } from './figures';
import { ogres } from './ogre';

interface Action {
  frames: number;
  /**
   * Gives only the parts that differ from `rest`, which drawFigure fills in.
   */
  pose(time: number): Partial<Pose>;
}
/**
 * A full swing that ends where it began, so a loop closes without a jump; `hill` rises once and
 * comes back to 0.
 */
const wave = (time: number): number => Math.sin(time * Math.PI * 2);
const hill = (time: number): number => Math.sin(time * Math.PI);
const actions: Record<string, Action> = {
  stand: { frames: 8, pose: (time) => ({ bob: wave(time) }) },
  run: { frames: 8, pose: (time) => ({ step: wave(time), bob: Math.abs(wave(time)), lean: 0.5 }) },
  attack: { frames: 8, pose: (time) => ({ strike: hill(time), lean: hill(time) * 0.7, step: hill(time) * 0.5 }) },
  beatked: { frames: 4, pose: (time) => ({ lean: -hill(time), step: -hill(time) * 0.4 }) },
  die: { frames: 8, pose: (time) => ({ fall: time, lean: -time }) },
  debut: { frames: 8, pose: (time) => ({ bob: (1 - time) * 12, strike: hill(time), step: 1 - time }) },
};
const FRAME = { width: 176, height: 168, x: 88, y: 146 };
const EFFECT = { width: 144, height: 144, x: 72, y: 72, frames: 12 };

/** "runback2": running, seen from behind, sitting on the second kind of mount. */
function read(label: string): { action: Action; back: boolean; seated: boolean } {
  // A label without "front" or "back" does not match at all and gives `stand`, whatever its name;
  // so does an unknown name. An attack is not seated, even with a digit.
  const [, name = 'stand', side, variant] = /^([a-z]+?)(front|back)(\d?)$/.exec(label) ?? [];
  return { action: actions[name] ?? actions.stand!, back: side === 'back', seated: !!variant && name !== 'attack' };
}
const isEffect = (key: string): boolean => /^(UI|skills|buff)_/.test(key);
/** "player_1r" rides, "mount_3b" is the large drawing for panels. */
const variant = (key: string): string => /\d(b?r?)$/.exec(key)?.[1] ?? '';
const LARGE = 1.7;
/** "pet_3l" and "shenbing_7213l" stand alone on their panels. */
const standsAlone = (key: string): boolean => /^(pet|partner|shenbing)_\d+l$/.test(key);
/**
 * "player_1r" stays at 1, "mount_3b" gets 1.7. The lookup in `ogres` takes the whole key, suffix
 * included.
 */
const scaleOf = (key: string): number => (variant(key).startsWith('b') || key in ogres || standsAlone(key) ? LARGE : 1);
function frameOf(key: string): typeof EFFECT {
  if (isEffect(key)) return EFFECT;
  const scale = scaleOf(key);
  const { width, height, x, y } = FRAME;
  // Cells need whole pixels to line up in the sheet: 176 * 1.7 = 299.2 becomes 299. The 0 for
  // frames makes clipData take the count from the action.
  return { width: Math.round(width * scale), height: Math.round(height * scale), x: x * scale, y: y * scale, frames: 0 };
}
/**
 * The end point 1 is left out: 8 frames run from 0 to 0.875.
 */
const times = (frames: number): number[] => Array.from({ length: frames }, (_, i) => i / frames);

/** All frames of an action, side by side. */
export function clipSheet(key: string, label: string): Buffer {
  const { width, height, x, y } = frameOf(key);
  const moments = times(isEffect(key) ? EFFECT.frames : read(label).action.frames);
  const paint = isEffect(key) ? effectOf(key) : undefined;
  return draw(width * moments.length, height, (pen) => {
    for (const [i, time] of moments.entries()) {
      pen.save();
      pen.beginPath();
      pen.rect(i * width, 0, width, height); // who falls must not reach into the next frame
      pen.clip();
      at(pen, i * width + x, y, () => (paint ? paint(pen, time) : drawFigure(pen, key, label, time)));
      pen.restore();
    }
  }).toBuffer('image/png');
}
function drawFigure(pen: Parameters<ReturnType<typeof figureOf>>[0], key: string, label: string, time: number): void {
  const { action, back, seated } = read(label);
  const kind = variant(key);
  const pose = { ...rest, ...action.pose(time), back, seated: seated || kind.endsWith('r') };
  // The last of 8 frames of `die` has a fall of 0.875, so about 0.34 of the opacity remains. The
  // restore in clipSheet undoes this for the next frame.
  pen.globalAlpha = 1 - pose.fall * 0.75;
  const figure = figureOf(key.slice(0, key.length - kind.length));
  at(pen, pose.fall * 42, 0, () => figure(pen, pose), -pose.fall * 1.4, scaleOf(key));
}

/** The data file of a clip: where the frames of each action lie. */
export function clipData(key: string, labels: readonly string[]): Record<string, ClipSet> {
  return Object.fromEntries(
    labels.map((label) => {
      // Only effects bring their own frame count. UI_1001 also gets anim1 to anim6 on frames 7 to
      // 12.
      const set = frameSet(label, frameOf(key), frameOf(key).frames || read(label).action.frames, isEffect(key) ? 12 : 10);
      return [label, { ...set, labels: [...(set.labels ?? []), ...(moreLabels[key] ?? [])] }];
    }),
  );
}
/** Frame labels beside those of the actions: the faces of a die. */
const moreLabels: Readonly<Record<string, ClipSet['labels']>> = {
  UI_1001: Array.from({ length: 6 }, (_, i) => ({ name: `anim${i + 1}`, frame: 7 + i, end: 7 + i })),
};
/**
 * Labels count frames from 1, but the names in `res` from 0: frame 2 shows "1", which starts one
 * width to the right.
 */
function frameSet(label: string, { width, height, x, y }: typeof EFFECT, count: number, frameRate: number): ClipSet {
  return {
    frameRate,
    frames: times(count).map((_, i) => ({ res: String(i), x: -x, y: -y })),
    labels: [{ name: label, frame: 1, end: count }],
    res: Object.fromEntries(times(count).map((_, i) => [i, { x: i * width, y: 0, w: width, h: height }])),
  };
}
