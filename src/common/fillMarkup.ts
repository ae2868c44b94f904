import { escapeText } from '../platform/text/markup';

/** A marked-up text with PARAM1, PARAM2 ... filled in, all at once. The values stay plain text, whatever they hold; a missing one leaves nothing. */
export const fillMarkup = (text: string, values: readonly (string | number)[]): string =>
  text.replace(/PARAM(\d+)/g, (_placeholder, n: string) => escapeText(String(values[Number(n) - 1] ?? '')));

/** The same with words as placeholders: `fillWords(text, { NAME: name, SCORE: 5 })`. */
export function fillWords(text: string, values: Readonly<Record<string, string | number>>): string {
  const longestFirst = Object.keys(values).toSorted((a, b) => b.length - a.length);
  return text.replace(new RegExp(longestFirst.join('|'), 'g'), (word) => escapeText(String(values[word])));
}
