import { CanvasSource, Texture } from 'pixi.js';
import type { Label } from '../ui/Label';
import type { Painter } from './painters';
import type { Quads } from './Quads';

const textures = new WeakMap<Quads, Texture>();

/** Draws a label into a canvas of its own. pending: runs, faces, alignment, lines */
export const textPainter: Painter<Label> = {
  paint(label, view) {
    textPainter.free!(label, view);
    if (!label.text) return;
    const canvas = document.createElement('canvas');
    const pen = canvas.getContext('2d')!;
    const font = `${label.bold ? 'bold ' : ''}${label.size}px "${label.fontFamily}", sans-serif`;
    pen.font = font;
    [canvas.width, canvas.height] = [Math.ceil(pen.measureText(label.text).width) || 1, Math.ceil(label.size * 1.3)];
    pen.font = font;
    pen.fillStyle = `#${label.textColor.toString(16).padStart(6, '0')}`;
    pen.textBaseline = 'top';
    pen.fillText(label.text, 0, label.size * 0.1);
    const texture = new Texture({ source: new CanvasSource({ resource: canvas }) });
    textures.set(view, texture);
    view.draw(texture, 0, 0);
  },
  free(_label, view) {
    textures.get(view)?.destroy(true);
    textures.delete(view);
  },
};
