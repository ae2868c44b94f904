import { withProps } from '../withProps';

/** How a piece of text looks; what is missing is the label's own. */
export interface TextStyle {
  textColor?: number;
  strokeColor?: number;
  stroke?: number;
  bold?: boolean;
  italic?: boolean;
  underline?: boolean;
  size?: number;
  fontFamily?: string;
  /** Where a tap leads; the label sends it with `Ev_Link`. */
  href?: string;
  target?: string;
  /** The registered name of a face picture that stands in place of text. */
  facesrc?: string;
}
/** A piece of text with its own look, or a face picture. */
export interface TextRun {
  text: string;
  style?: TextStyle;
}

// A quote that is never closed ends with its tag.
const tagOrText = /<(\/?)([a-z]\w*)((?:\s(?:"[^"<]*"|'[^'<]*'|[^<>"'])*)?|\s[^<>]*)(\/?)>|<|[^<]+/gi;
const attribute = /([\w-]+)\s*=\s*(?:"([^"]*)"?|'([^']*)'?|(\S*))/g;
const entity = /&(lt|gt|amp|quot|apos|nbsp|#39);/g;
const entities: Record<string, string> = { lt: '<', gt: '>', amp: '&', quot: '"', apos: "'", nbsp: '\u00a0', '#39': "'" };

const plain = (text: string): string => text.replace(entity, (_all, name: string) => entities[name]);

/** "#0b9f00", "0x0b9f00" or a decimal number. */
export function parseColor(text: string): number | undefined {
  const [, mark, digits] = /^\s*(#|0x)?([0-9a-f]+)\s*$/i.exec(text) ?? [];
  if (!digits) return undefined;
  if (digits.length === 3 && mark) return parseInt(digits.replace(/./g, '$&$&'), 16);
  return parseInt(digits, mark || digits.length === 6 ? 16 : 10);
}
const parseSize = (text: string): number | undefined => (parseFloat(text) >= 0 ? parseFloat(text) : undefined);
const parseFlag = (text: string): boolean => !/^\s*(false|0|no|normal|none)?\s*$/i.test(text);

type Reader = (value: string) => TextStyle;
const color: Reader = (value) => ({ textColor: parseColor(value) });
const bold: Reader = (value) => ({ bold: parseFlag(value) });
const italic: Reader = (value) => ({ italic: parseFlag(value) });
const readers: Record<string, Reader> = {
  color,
  textcolor: color,
  strokecolor: (value) => ({ strokeColor: parseColor(value) }),
  stroke: (value) => ({ stroke: parseSize(value) }),
  b: bold,
  bold,
  i: italic,
  italic,
  u: (value) => ({ underline: parseFlag(value) }),
  size: (value) => ({ size: parseSize(value) }),
  fontfamily: (value) => ({ fontFamily: value }),
  href: (value) => ({ href: value }),
  target: (value) => ({ target: value }),
  facesrc: (value) => ({ facesrc: value }),
};
const tagStyles: Record<string, TextStyle> = { b: { bold: true }, i: { italic: true }, u: { underline: true } };

function parseStyle(tag: string, attributes: string): TextStyle {
  const style: TextStyle = { ...tagStyles[tag] };
  for (const [, name, double, single, bare] of attributes.matchAll(attribute)) {
    const set = Object.hasOwn(readers, name.toLowerCase()) ? readers[name.toLowerCase()](plain(double ?? single ?? bare)) : {};
    for (const [key, value] of Object.entries(set)) if (value !== undefined) withProps(style, { [key]: value });
  }
  return style;
}

/** Text with font, a, u, b, i, br and face tags as runs. Broken markup gives what can be made of it. */
export function parseMarkup(text: string): TextRun[] {
  const runs: TextRun[] = [];
  const open: { tag: string; style: TextStyle }[] = [];
  const write = (part: string): void => {
    const style = open.at(-1)?.style;
    const last = runs.at(-1);
    if (last && last.style === style) last.text += part;
    else runs.push(style ? { text: part, style } : { text: part });
  };
  for (const [all, close, name, attributes, empty] of String(text ?? '').matchAll(tagOrText)) {
    const tag = name?.toLowerCase();
    if (!tag) write(plain(all));
    else if (tag === 'br') write('\n');
    else if (close) {
      const at = open.findLastIndex((one) => one.tag === tag);
      if (at >= 0) open.length = at;
    } else {
      const style = parseStyle(tag, empty ? attributes : attributes.replace(/\/$/, ''));
      if (style.facesrc !== undefined) runs.push({ text: '', style });
      else if (!empty && !attributes.endsWith('/')) open.push({ tag, style: { ...open.at(-1)?.style, ...style } });
    }
  }
  return runs;
}

const unsafe: Record<string, string> = { '<': '&lt;', '>': '&gt;', '&': '&amp;', '"': '&quot;', "'": '&#39;' };
/** Names and chat of other players, before they enter markup: they stay what the player typed. */
export const escapeText = (text: string): string => String(text ?? '').replace(/[<>&"']/g, (sign) => unsafe[sign]);
