/** Bytes that are parsed at once: a few milliseconds on a slow phone. */
const PIECE = 2 ** 17;
const codes = (signs: string): number[] => Array.from(signs, (sign) => sign.charCodeAt(0));
const [QUOTE, BACKSLASH, COLON, COMMA, BRACE, BRACE_END, BRACKET, BRACKET_END] = codes('"\\:,{}[]');

/**
 * Parses the text of a record in pieces, so that frames can go by in between; for a large one that is quicker, too. Each piece is made a list of keys and
 * values in its place, since records that begin with a high number take twice the time. So nobody else can use the text any more.
 */
export class JsonPieces {
  readonly value: Record<string, unknown> = {};
  /** The brace or the comma before the next piece. */
  #at = 0;

  constructor(private readonly text: Uint8Array) {}
  static canRead(text: Uint8Array): boolean {
    return text[0] === BRACE;
  }

  /** Parses one more, and tells whether others follow. */
  next(): boolean {
    const { text, value } = this;
    const start = this.#at;
    const end = this.#makeList(start);
    const goesOn = text[end] === COMMA;
    text[start] = BRACKET;
    text[end] = BRACKET_END;
    const list = JSON.parse(new TextDecoder().decode(text.subarray(start, end + 1)));
    for (let i = 0; i < list.length; i += 2) value[list[i]] = list[i + 1];
    this.#at = end;
    return goesOn;
  }
  /** Gives back where the piece ends: at a comma between two entries, or at the brace behind the last one. */
  #makeList(start: number): number {
    const { text } = this;
    let depth = 0;
    for (let i = start + 1; i < text.length; i++) {
      const sign = text[i];
      if (sign === QUOTE) i = this.#endOfString(i);
      else if (sign === BRACE || sign === BRACKET) depth++;
      else if (depth && (sign === BRACE_END || sign === BRACKET_END)) depth--;
      else if (sign === BRACE_END || (sign === COMMA && !depth && i - start > PIECE)) return i;
      else if (sign === COLON && !depth) text[i] = COMMA;
    }
    return text.length;
  }
  #endOfString(i: number): number {
    for (i++; i < this.text.length && this.text[i] !== QUOTE; i++) if (this.text[i] === BACKSLASH) i++;
    return i;
  }
}
