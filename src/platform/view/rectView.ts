import { Texture } from 'pixi.js';
import type { RectShape } from '../display/RectShape';
import type { Quads } from './Quads';

/** A colour number with its alpha, in the order of bytes that quads take. */
export const tintOf = (rgb: number, alpha = 1): number =>
  Math.round(alpha * 255) * 2 ** 24 + ((rgb & 255) << 16) + (rgb & 0xff00) + ((rgb >> 16) & 255);

export function paintRect(node: RectShape, view: Quads): void {
  view.draw(Texture.WHITE, 0, 0, node.width, node.height).tint = tintOf(node.fillColor, node.fillAlpha);
}
