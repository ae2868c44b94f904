import { type Canvas, createCanvas, type SKRSContext2D } from '@napi-rs/canvas';

export type Pen = SKRSContext2D;
export type Gradient = ReturnType<Pen['createLinearGradient']>;
export type Drawing = (pen: Pen, width: number, height: number) => void;

/** The look of the sample game: dark jade, gold edges, parchment. */
export const colours = {
  jadeDeep: '#0f2b2a',
  jade: '#1f5a50',
  jadeLight: '#4f9c86',
  goldDeep: '#7a5420',
  gold: '#d6a94f',
  goldLight: '#fbe7a8',
  paper: '#f8f0db',
  paperDark: '#e8d8b4',
  ink: '#3a2a1a',
  red: '#b43a2e',
} as const;
/** Of items from white to the highest. */
export const qualities = ['#9aa39f', '#58a85c', '#3f86d0', '#9a5bd0', '#e08a2c', '#d8473c', '#e3b53c', '#d85c9c', '#49c4c0'] as const;

export function draw(width: number, height: number, drawing: Drawing): Canvas {
  const canvas = createCanvas(width, height);
  drawing(canvas.getContext('2d'), width, height);
  return canvas;
}

/** A gradient from one point to another; colours at even distances. */
export function fade(pen: Pen, [x0, y0, x1, y1]: [number, number, number, number], ...stops: string[]): Gradient {
  const gradient = pen.createLinearGradient(x0, y0, x1, y1);
  stops.forEach((colour, i) => gradient.addColorStop(stops.length > 1 ? i / (stops.length - 1) : 0, colour));
  return gradient;
}
export function glow(pen: Pen, x: number, y: number, radius: number, ...stops: string[]): Gradient {
  const gradient = pen.createRadialGradient(x, y, 0, x, y, radius);
  stops.forEach((colour, i) => gradient.addColorStop(i / (stops.length - 1), colour));
  return gradient;
}

export function box(pen: Pen, x: number, y: number, width: number, height: number, radius = 0): Pen {
  pen.beginPath();
  pen.roundRect(x, y, width, height, radius);
  return pen;
}
export function disc(pen: Pen, x: number, y: number, radius: number, radiusY = radius, turn = 0): Pen {
  pen.beginPath();
  pen.ellipse(x, y, radius, radiusY, turn, 0, Math.PI * 2);
  return pen;
}
/** A closed or open line through points; every third and fourth number of a part bend it. */
export function shape(pen: Pen, start: [number, number], ...parts: number[][]): Pen {
  pen.beginPath();
  pen.moveTo(...start);
  for (const [a = 0, b = 0, c, d, e, f] of parts) {
    if (e !== undefined) pen.bezierCurveTo(a, b, c!, d!, e, f!);
    else if (c !== undefined) pen.quadraticCurveTo(a, b, c, d!);
    else pen.lineTo(a, b);
  }
  return pen;
}
export function fill(pen: Pen, style: string | Gradient): Pen {
  pen.fillStyle = style;
  pen.fill();
  return pen;
}
export function stroke(pen: Pen, style: string | Gradient, width = 2): Pen {
  pen.strokeStyle = style;
  pen.lineWidth = width;
  pen.stroke();
  return pen;
}
/** Draws moved, turned and scaled. */
export function at(pen: Pen, x: number, y: number, drawing: () => void, turn = 0, scaleX = 1, scaleY = scaleX): void {
  pen.save();
  pen.translate(x, y);
  pen.rotate(turn);
  pen.scale(scaleX, scaleY);
  drawing();
  pen.restore();
}

/** Text in the middle of a point, shrunk to the width, with an outline. */
export function write(pen: Pen, text: string, x: number, y: number, size: number, style: string | Gradient, edge = '', width = Infinity): void {
  pen.textAlign = 'center';
  pen.textBaseline = 'middle';
  pen.font = `bold ${size}px "WenQuanYi Zen Hei", "Noto Sans CJK SC", "PingFang SC", "Microsoft YaHei", sans-serif`;
  const fit = Math.min(1, width / pen.measureText(text).width);
  at(
    pen,
    x,
    y,
    () => {
      pen.lineJoin = 'round';
      if (edge) {
        pen.strokeStyle = edge;
        pen.lineWidth = Math.max(2, size / 6);
        pen.strokeText(text, 0, 0);
      }
      pen.strokeStyle = pen.fillStyle = style; // the Chinese font has no bold of its own
      pen.lineWidth = size / 28;
      pen.strokeText(text, 0, 0);
      pen.fillText(text, 0, 0);
    },
    0,
    fit,
  );
}

/** The same numbers for the same name, in [0, 1). */
export function dice(name: string): () => number {
  let state = 2166136261;
  for (const letter of name) state = Math.imul(state ^ letter.codePointAt(0)!, 16777619);
  return () => {
    state = Math.imul(state ^ (state >>> 15), 2246822519) + 0x9e3779b9;
    return ((state ^ (state >>> 13)) >>> 0) / 2 ** 32;
  };
}
export const pick = <Item>(roll: () => number, items: readonly Item[]): Item => items[Math.floor(roll() * items.length)]!;
export const hsl = (hue: number, saturation: number, light: number, alpha = 1): string => `hsla(${hue}, ${saturation}%, ${light}%, ${alpha})`;
