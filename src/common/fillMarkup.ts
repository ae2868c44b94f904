import { escapeText } from '../platform/text/markup';

/** A marked-up text with PARAM1, PARAM2 ... filled in, all at once. The values stay plain text, whatever they hold; a missing one leaves nothing. */
export const fillMarkup = (text: string, values: readonly (string | number)[]): string =>
  text.replace(/PARAM(\d+)/g, (_placeholder, n: string) => escapeText(String(values[Number(n) - 1] ?? '')));
