import type { BLEND_MODES } from 'pixi.js';
import { type Brush, RenderContext } from '../display/RenderContext';
import type { NodeDrawing } from '../display/renderNodes';
import { lookOf } from './looks';
import type { Quads } from './Quads';
import { gpuTexture } from './textures';

/** All others draw over what lies beneath, as pictures without a blend mode do, and need no batch of their own. */
const blends: Record<string, BLEND_MODES> = { lighter: 'add', 'destination-out': 'erase' };

export function paintNodes(drawing: NodeDrawing, view: Quads): void {
  let blend: BLEND_MODES = 'inherit';
  const brush: Brush = {
    blend: (operation) => (blend = blends[operation] ?? 'inherit'),
    image(texture, [sx, sy, sw, sh, x, y, width, height], matrix, { red, green, blue, alpha }, filter) {
      const quad = view.draw(gpuTexture(texture, sx, sy, sw, sh), x, y, width, height);
      quad.place(matrix);
      quad.tint = byte(alpha) * 2 ** 24 + (byte(blue) << 16) + (byte(green) << 8) + byte(red);
      quad.look = lookOf(filter);
      quad.blend = blend;
    },
  };
  new RenderContext(brush).drawGroup(drawing.getRenderNode());
}
const byte = (part: number): number => Math.round(Math.min(Math.max(part, 0), 1) * 255);
