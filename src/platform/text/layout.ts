import type { TextRun, TextStyle } from './markup';
import { type Font, measuring, WIDE } from './measure';

/** Text of one look on one line, or a face picture; `x` counts from the line's beginning. */
export interface Piece {
  text: string;
  style: TextStyle | undefined;
  x: number;
  width: number;
  size: number;
}
export interface Line {
  pieces: Piece[];
  width: number;
  height: number;
  /** A face counts as one. */
  chars: number;
}
export interface TextLayout {
  lines: Line[];
  width: number;
  height: number;
}
const newLine = (height = 0): Line => ({ pieces: [], width: 0, height, chars: 0 });

// Signs that end a phrase stay with the character or the word before them.
const ENDS = '，。、；：！？）》」』】”’…％';
const parts = new RegExp(`[${WIDE}][${ENDS}]*|[^\\s${WIDE}]+[${ENDS}]*|\\n|\\s`, 'gu');

/** Fills lines of at most `limit` pixels. */
class LineFiller {
  readonly lines: Line[] = [];
  line = newLine();
  /** A blank at the end took the last room; it is not drawn. */
  #full = false;
  /** Width of the blank that the line ends with. */
  #lastBlank = 0;
  constructor(
    private readonly font: Font,
    private readonly limit: number,
  ) {}

  face(style: TextStyle): void {
    const size = style.size ?? this.font.size;
    if (this.#full || this.line.width + size > this.limit) this.#wrap(size);
    this.#put({ text: '', style, x: 0, width: size, size }, 1);
    this.#lastBlank = 0;
  }
  text({ text, style }: TextRun): void {
    const font: Font = style ? { ...this.font, ...style } : this.font;
    for (const part of text.match(parts) ?? []) {
      if (part === '\n') {
        if (!this.line.height) this.line.height = font.size;
        this.break();
      } else this.#word(part, style, font);
    }
  }
  break(height = 0): void {
    this.lines.push(this.line);
    this.line = newLine(height);
    this.#full = false;
    this.#lastBlank = 0;
  }

  #word(word: string, style: TextStyle | undefined, font: Font): void {
    const width = measuring.width(word, font);
    if (this.#full || this.line.width + width > this.limit) {
      if (word === ' ') {
        this.#full = true;
        return;
      }
      if (width > this.limit && Array.from(word).length > 1) {
        for (const char of word) this.#word(char, style, font); // longer than a whole line: cut where the line ends
        return;
      }
      this.#wrap();
    }
    this.#append(word, width, style, font.size);
    this.#lastBlank = word === ' ' ? width : 0;
  }
  /** What comes next has no room in a line that holds something. */
  #wrap(height = 0): void {
    if (!this.line.pieces.length) return;
    this.#dropBlank();
    this.break(height);
  }
  /** Before a break, so that centred lines stand in the middle. */
  #dropBlank(): void {
    const last = this.line.pieces.at(-1)!;
    if (!this.#lastBlank) return;
    last.text = last.text.slice(0, -1);
    last.width -= this.#lastBlank;
    this.line.width -= this.#lastBlank;
  }
  #append(text: string, width: number, style: TextStyle | undefined, size: number): void {
    const last = this.line.pieces.at(-1);
    if (!last || last.style !== style || !last.text) return this.#put({ text, style, x: 0, width, size }, text.length);
    last.text += text;
    last.width += width;
    this.line.width += width;
    this.line.chars += text.length;
  }
  #put(piece: Piece, chars: number): void {
    piece.x = this.line.width;
    this.line.pieces.push(piece);
    this.line.width += piece.width;
    this.line.height = Math.max(this.line.height, piece.size);
    this.line.chars += chars;
  }
}

/** Lays text out in lines; without a limit only line breaks end one. */
export function layoutText(runs: readonly TextRun[], font: Font, limit = Infinity, lineSpacing = 0): TextLayout {
  const filler = new LineFiller(font, limit);
  for (const run of runs) {
    if (run.style?.facesrc !== undefined) filler.face(run.style);
    else filler.text(run);
  }
  if (filler.line.pieces.length) filler.break();
  const { lines } = filler;
  return {
    lines,
    width: lines.reduce((far, line) => Math.max(far, line.width), 0),
    height: lines.reduce((sum, line) => sum + line.height, 0) + Math.max(lines.length - 1, 0) * lineSpacing,
  };
}
