import type { BLEND_MODES, Texture as GpuTexture } from 'pixi.js';
import { type Brush, type Colour, RenderContext } from '../display/RenderContext';
import type { DrawCommand, NodeDrawing } from '../display/renderNodes';
import type { DisplayFilter } from '../filters';
import type { Matrix2D } from '../Matrix2D';
import type { Texture } from '../res/Texture';
import { single } from '../single';
import { lookOf } from './looks';
import type { Quads } from './Quads';
import { gpuPart, gpuTexture } from './textures';

/** All others draw over what lies beneath, as pictures without a blend mode do, and need no batch of their own. */
const blends: Record<string, BLEND_MODES> = { lighter: 'add', 'destination-out': 'erase' };

/** Turns what render nodes draw into the quads of a view. */
class QuadBrush implements Brush {
  readonly #context = new RenderContext(this);
  readonly #parts = new PictureParts();
  #blend: BLEND_MODES = 'inherit';
  #view!: Quads;

  paint(drawing: NodeDrawing, view: Quads): void {
    this.#view = view;
    this.#parts.forget();
    this.#context.drawGroup(drawing.getRenderNode());
  }
  blend(operation: string): void {
    this.#blend = blends[operation] ?? 'inherit';
  }
  image(texture: Texture, command: Readonly<DrawCommand>, matrix: Matrix2D, { red, green, blue, alpha }: Colour, filter: DisplayFilter | null): void {
    const quad = this.#view.next(this.#parts.find(texture, command));
    quad.place(matrix, command);
    quad.tint = (byte(alpha) << 24) | (byte(blue) << 16) | (byte(green) << 8) | byte(red);
    quad.look = lookOf(filter);
    quad.blend = this.#blend;
  }
}
const brush = single(() => new QuadBrush());
export const paintNodes = (drawing: NodeDrawing, view: Quads): void => brush().paint(drawing, view);

const byte = (part: number): number => (part > 0 ? (part < 1 ? (part * 255 + 0.5) | 0 : 255) : 0);

/** Thousands of particles show the same few parts of a picture. */
class PictureParts {
  #texture: Texture | null = null;
  readonly #known: { from: Readonly<DrawCommand>; part: GpuTexture }[] = [];

  /** The commands that it knows them by are used again with other numbers. */
  forget(): void {
    this.#texture = null;
  }
  find(texture: Texture, command: Readonly<DrawCommand>): GpuTexture {
    if (texture !== this.#texture) this.#known.length = 0;
    this.#texture = texture;
    for (const { from, part } of this.#known) if (isSamePart(from, command)) return part;
    const isWhole = command[2] === texture.width && command[3] === texture.height && !command[0] && !command[1];
    const part = isWhole ? gpuTexture(texture) : gpuPart(texture, command[0], command[1], command[2], command[3]);
    this.#known.push({ from: command, part });
    return part;
  }
}
const isSamePart = (a: Readonly<DrawCommand>, b: Readonly<DrawCommand>): boolean => a[0] === b[0] && a[1] === b[1] && a[2] === b[2] && a[3] === b[3];
