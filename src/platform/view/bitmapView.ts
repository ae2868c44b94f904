import { Bitmap } from '../display/Bitmap';
import type { MovieClip } from '../display/MovieClip';
import { clamp } from '../math';
import type { Rect, SceneNode } from '../SceneNode';
import type { Texture } from '../res/Texture';
import type { Quads } from './Quads';
import { gpuPart, gpuTexture } from './textures';

export function paintClip(clip: MovieClip, view: Quads): void {
  const frame = clip.shownFrame;
  if (frame?.texture) view.draw(gpuTexture(frame.texture), frame.x, frame.y, frame.texture.width, frame.texture.height);
}

/** A picture that is cut to its clip while it is painted, such as a bar, stays in the batch of its neighbours. */
export const cutsItself = (node: SceneNode): boolean => node instanceof Bitmap && node.fillMode === 'scale' && !node.children.length;

export function paintBitmap(node: Bitmap, view: Quads): void {
  const { texture, width, height, fillMode, scale9Grid, clip } = node;
  if (!texture) return;
  if (fillMode === 'repeat') paintRepeated(texture, width, height, view);
  else if (fillMode === 'clip') paintPart(texture, 0, 0, width, height, view);
  else if (clip && cutsItself(node)) paintCut(texture, gridOf(texture, scale9Grid, width, height), clip, view);
  else if (scale9Grid) paintGrid(texture, ...gridOf(texture, scale9Grid, width, height), view);
  else {
    const kx = width / texture.sourceWidth;
    const ky = height / texture.sourceHeight;
    view.draw(gpuTexture(texture), texture.offsetX * kx, texture.offsetY * ky, texture.width * kx, texture.height * ky);
  }
}

/** As much of the picture, in its own size, as there is room for. */
function paintPart(texture: Texture, x: number, y: number, width: number, height: number, view: Quads): void {
  const w = Math.min(texture.width, width - texture.offsetX);
  const h = Math.min(texture.height, height - texture.offsetY);
  if (w > 0 && h > 0) view.draw(gpuPart(texture, 0, 0, w, h), x + texture.offsetX, y + texture.offsetY);
}

function paintRepeated(texture: Texture, width: number, height: number, view: Quads): void {
  const { sourceWidth, sourceHeight } = texture;
  for (let y = 0; y < height; y += sourceHeight) for (let x = 0; x < width; x += sourceWidth) paintPart(texture, x, y, width - x, height - y, view);
}

/** Where one direction is cut: in the picture, and on the screen. */
type Cuts = readonly [from: readonly number[], to: readonly number[]];

/** Corners keep their size while there is room for them. */
function cuts(from: number, middle: number, whole: number, size: number): Cuts {
  const to = whole - from - middle;
  const shrink = Math.min(1, size / Math.max(from + to, 1));
  return [
    [0, from, from + middle, whole],
    [0, from * shrink, size - to * shrink, size],
  ];
}

/** Nine parts, or without a grid one. */
function gridOf(texture: Texture, grid: Rect | null, width: number, height: number): [across: Cuts, down: Cuts] {
  if (grid) return [cuts(grid.x, grid.width, texture.width, width), cuts(grid.y, grid.height, texture.height, height)];
  const whole = (offset: number, size: number, scale: number): Cuts => [
    [0, size],
    [offset * scale, (offset + size) * scale],
  ];
  return [whole(texture.offsetX, texture.width, width / texture.sourceWidth), whole(texture.offsetY, texture.height, height / texture.sourceHeight)];
}

function paintCut(texture: Texture, [across, down]: [Cuts, Cuts], clip: Rect, view: Quads): void {
  paintGrid(texture, between(across, clip.x, clip.x + clip.width), between(down, clip.y, clip.y + clip.height), view);
}
/** What lies between two places on the screen. The picture is cut at whole pixels, so that it has few different parts. */
function between([from, to]: Cuts, low: number, high: number): Cuts {
  const inPicture = (at: number): number => {
    const next = to.findIndex((place) => place > at);
    if (next <= 0) return from.at(next)!;
    return from[next - 1] + ((from[next] - from[next - 1]) * (at - to[next - 1])) / (to[next] - to[next - 1]);
  };
  const first = Math.floor(inPicture(low));
  const last = Math.ceil(inPicture(high));
  return [from.map((at) => clamp(at, first, last)), to.map((at) => clamp(at, low, high))];
}

/** What is stretched is taken from the middle of its first pixel to that of its last, or it would blend with its neighbours. */
const inset = (from: number, size: number, to: number): [number, number] => (to > size ? [from + 0.5, Math.max(size - 1, 0.001)] : [from, size]);

/** Each part of the picture into its place on the screen. */
export function paintGrid(texture: Texture, [fromX, toX]: Cuts, [fromY, toY]: Cuts, view: Quads, tint?: number): void {
  for (let row = 1; row < fromY.length; row++)
    for (let column = 1; column < fromX.length; column++) {
      const left = toX[column - 1];
      const top = toY[row - 1];
      const width = toX[column] - left;
      const height = toY[row] - top;
      const [x, w] = inset(fromX[column - 1], fromX[column] - fromX[column - 1], width);
      const [y, h] = inset(fromY[row - 1], fromY[row] - fromY[row - 1], height);
      if (w <= 0 || h <= 0 || width <= 0 || height <= 0) continue;
      const quad = view.draw(gpuPart(texture, x, y, w, h), left, top, width, height);
      if (tint !== undefined) quad.tint = tint;
    }
}
