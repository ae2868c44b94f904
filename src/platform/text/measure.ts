export interface Font {
  size: number;
  bold: boolean;
  italic: boolean;
  fontFamily: string;
}
/** Width in pixels of a word, a blank or a single Chinese character. */
export type Measure = (text: string, font: Font) => number;

/** Chinese, Japanese and Korean characters and full-width signs: all as wide as high. */
export const WIDE = '\\u1100-\\u11ff\\u2e80-\\ud7ff\\uf900-\\ufaff\\ufe30-\\ufe4f\\uff00-\\uff60\\uffe0-\\uffe6';
const wide = new RegExp(`[${WIDE}]|\\p{Extended_Pictographic}`, 'gu');

/** The same widths everywhere, without a screen: a full em, or half of one. */
export const fixedWidths: Measure = (text, { size }) => {
  const full = text.match(wide)?.length ?? 0;
  const all = full ? Array.from(text).length : text.length;
  return (full + (all - full) / 2) * size;
};

/** The page puts the browser's own in. */
export const measuring: { width: Measure } = { width: fixedWidths };
