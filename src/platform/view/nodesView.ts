import type { BLEND_MODES, Texture as GpuTexture } from 'pixi.js';
import { type Brush, RenderContext } from '../display/RenderContext';
import type { DrawCommand, NodeDrawing } from '../display/renderNodes';
import type { Texture } from '../res/Texture';
import { lookOf } from './looks';
import type { Quads } from './Quads';
import { gpuPart } from './textures';

/** All others draw over what lies beneath, as pictures without a blend mode do, and need no batch of their own. */
const blends: Record<string, BLEND_MODES> = { lighter: 'add', 'destination-out': 'erase' };

export function paintNodes(drawing: NodeDrawing, view: Quads): void {
  let blend: BLEND_MODES = 'inherit';
  const parts = new PictureParts();
  const brush: Brush = {
    blend: (operation) => (blend = blends[operation] ?? 'inherit'),
    image(texture, command, matrix, { red, green, blue, alpha }, filter) {
      const quad = view.next(parts.find(texture, command));
      quad.place(matrix, command);
      quad.tint = byte(alpha) * 2 ** 24 + (byte(blue) << 16) + (byte(green) << 8) + byte(red);
      quad.look = lookOf(filter);
      quad.blend = blend;
    },
  };
  new RenderContext(brush).drawGroup(drawing.getRenderNode());
}
const byte = (part: number): number => (part > 0 ? (part < 1 ? (part * 255 + 0.5) | 0 : 255) : 0);

/** Thousands of particles show the same few parts of a picture. */
class PictureParts {
  #texture: Texture | null = null;
  readonly #known: { from: Readonly<DrawCommand>; part: GpuTexture }[] = [];

  find(texture: Texture, command: Readonly<DrawCommand>): GpuTexture {
    if (texture !== this.#texture) this.#known.length = 0;
    this.#texture = texture;
    for (const { from, part } of this.#known) if (isSamePart(from, command)) return part;
    const part = gpuPart(texture, command[0], command[1], command[2], command[3]);
    this.#known.push({ from: command, part });
    return part;
  }
}
const isSamePart = (a: Readonly<DrawCommand>, b: Readonly<DrawCommand>): boolean => a[0] === b[0] && a[1] === b[1] && a[2] === b[2] && a[3] === b[3];
