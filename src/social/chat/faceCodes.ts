import { escapeText } from '../../platform/text/markup';

const codes = (from: number, to: number): string[] => Array.from({ length: to - from + 1 }, (_, i) => String(from + i).padStart(2, '0'));
/** What players type behind a "#" for a face. */
export const FACES: readonly string[] = [...codes(1, 40), ...codes(101, 140)];
/** Animated ones, with their number of pictures. */
export const FACEANIMS: readonly (readonly [code: number, frames: number])[] = [
  [201, 7],
  [202, 7],
  [203, 6],
  [204, 6],
  [205, 9],
  [206, 7],
  [207, 6],
  [208, 8],
  [209, 8],
];
/** Widths: of codes up to 100, of those above, and of animated faces. */
const DEF_FACE_SIZE = 25;
const DEF_FACE_SIZE2 = 60;
const DEF_FACEANI_SIZE = 60;

/** Three digits before the two that begin them. */
const codePattern = `#(${[...FACEANIMS.map(([code]) => code), ...FACES.toReversed()].join('|')})`;
const anyCode = new RegExp(codePattern);
/** A colour in a tag and an entity are no faces. */
const codeInMarkup = new RegExp(`<[^<>]*>|&#\\d+;|${codePattern}`, 'g');

function face(code: string): string {
  if (FACEANIMS.some(([one]) => String(one) === code)) return `<face facesrc="faceani${code}" size="${DEF_FACEANI_SIZE}"/>`;
  return `<face facesrc="face${code}" size="${Number(code) > 100 ? DEF_FACE_SIZE2 : DEF_FACE_SIZE}"/>`;
}

/** A typed text as markup with its faces. Every second piece is a code; the others are only text. */
export const faceMarkup = (text: string): string =>
  text
    .split(anyCode)
    .map((piece, i) => (i % 2 ? face(piece) : escapeText(piece)))
    .join('');
/** Adds the faces to a text that the server has marked up itself. */
export const facesInMarkup = (markup: string): string => markup.replace(codeInMarkup, (all, code?: string) => (code ? face(code) : all));
