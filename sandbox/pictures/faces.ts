/*
 * Builds the round faces and the place marks that chat lines show, keyed by picture name. A face
 * is put together from one pair of eyes and one mouth, both chosen by the same number. Still faces
 * use their position in the code list for it, so a changed order there changes the looks; moving
 * ones use their code and rock from side to side over their frames.
 */
import { FACEANIMS, FACES } from '../../src/social/chat/faceCodes';
import { at, disc, fade, fill, type Pen, shape, stroke, write } from './draw';
import type { KitPart } from './kit';

const INK = '#4a2a10';
/** Drawn around the middle of a face 40 wide. */
type Trait = (pen: Pen) => void;
/**
 * Runs a drawing for the left and then the right side. Only what the drawing multiplies by side is
 * mirrored.
 */
const both =
  (drawing: (pen: Pen, side: number) => void): Trait =>
  (pen) =>
    [-1, 1].forEach((side) => drawing(pen, side));
const eyes: Trait[] = [
  both((pen, side) => fill(disc(pen, side * 7, -4, 2.4, 3.2), INK)),
  both((pen, side) => stroke(shape(pen, [side * 7 - 3, -3], [side * 7, -7, side * 7 + 3, -3]), INK, 2)),
  both((pen, side) => stroke(shape(pen, [side * 4, -5], [side * 10, -3]), INK, 2.2)),
  both((pen, side) => fill(shape(pen, [side * 7, 0], [side * 7 - 6, -8, side * 7, -5], [side * 7 + 6, -8, side * 7, 0]), '#e0344a')),
  both((pen, side) => {
    fill(disc(pen, side * 7, -4, 4.6), '#ffffff');
    fill(disc(pen, side * 7, -3, 2), INK);
  }),
];
const mouths: Trait[] = [
  (pen) => stroke(shape(pen, [-7, 6], [0, 14, 7, 6]), INK, 2),
  (pen) => fill(shape(pen, [-8, 5], [0, 20, 8, 5]), '#a8322a'),
  (pen) => stroke(shape(pen, [-6, 10], [0, 4, 6, 10]), INK, 2),
  (pen) => fill(disc(pen, 0, 9, 3.4, 4.2), '#a8322a'),
  (pen) => stroke(shape(pen, [-6, 8], [6, 8]), INK, 2),
  (pen) => stroke(shape(pen, [-8, 7], [-4, 11, 0, 7], [4, 11, 8, 7]), INK, 2),
  (pen) => {
    stroke(shape(pen, [-7, 6], [0, 13, 7, 6]), INK, 2);
    // The tongue comes after the line of the mouth so that it hangs over it.
    fill(disc(pen, 3, 11, 3, 4), '#ee6a6a');
  },
  (pen) => stroke(shape(pen, [-5, 9], [2, 5, 7, 8]), INK, 2),
];

const face = (size: number, kind: number, turn = 0): KitPart => ({
  size: [size, size],
  // The face has a radius of 19 in a square of 42 units, so a margin of 2 units remains at each
  // size.
  draw: (pen) =>
    at(
      pen,
      size / 2,
      size / 2,
      () => {
        fill(disc(pen, 0, 0, 19), fade(pen, [0, -19, 0, 19], '#ffe98a', '#f5b13a'));
        for (const side of [-1, 1]) fill(disc(pen, side * 12, 4, 3, 2), 'rgba(240, 100, 80, 0.5)');
        pen.lineCap = 'round';
        // Five pairs of eyes and eight mouths have no common factor, so 40 kinds in a row all
        // differ: kind 13 takes eyes 3 and mouth 5.
        eyes[kind % eyes.length]!(pen);
        mouths[kind % mouths.length]!(pen);
      },
      turn,
      size / 42,
    ),
});
const rank = (place: number): KitPart => ({
  size: [30, 30],
  draw: (pen) => {
    // Places count from 1, and there are colours for 1 to 3 only.
    fill(disc(pen, 15, 15, 14), ['#e8b53c', '#b8c4c8', '#c8874a'][place - 1]!);
    write(pen, String(place), 15, 16, 18, '#ffffff', '#4a2a10');
  },
});

/** What stands among the words of chat lines. */
export const faces: Record<string, KitPart> = Object.fromEntries([
  ...FACES.map((code, i) => [`face${code}`, face(Number(code) > 100 ? 60 : 32, i)]),
  ...FACEANIMS.flatMap(([code, frames]) =>
    Array.from({ length: frames }, (_, frame) => [`faceani${code}_${frame}`, face(60, code, Math.sin((frame * 2 * Math.PI) / frames) * 0.35)]),
  ),
  ...[1, 2, 3].map((place) => [`rank${place}`, rank(place)]),
]);
