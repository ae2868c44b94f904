import type { Bitmap } from '../display/Bitmap';
import type { MovieClip } from '../display/MovieClip';
import type { Rect } from '../SceneNode';
import type { Texture } from '../res/Texture';
import type { Quads } from './Quads';
import { gpuTexture } from './textures';

export function paintClip(clip: MovieClip, view: Quads): void {
  const frame = clip.shownFrame;
  if (frame?.texture) view.draw(gpuTexture(frame.texture), frame.x, frame.y);
}

export function paintBitmap({ texture, width, height, fillMode, scale9Grid }: Bitmap, view: Quads): void {
  if (!texture) return;
  if (fillMode === 'repeat') paintRepeated(texture, width, height, view);
  else if (fillMode === 'clip') paintPart(texture, 0, 0, width, height, view);
  else if (scale9Grid) paintNine(texture, scale9Grid, width, height, view);
  else {
    const [kx, ky] = [width / texture.sourceWidth, height / texture.sourceHeight];
    view.draw(gpuTexture(texture), texture.offsetX * kx, texture.offsetY * ky, texture.width * kx, texture.height * ky);
  }
}

/** As much of the picture, in its own size, as there is room for. */
function paintPart(texture: Texture, x: number, y: number, width: number, height: number, view: Quads): void {
  const [w, h] = [Math.min(texture.width, width - texture.offsetX), Math.min(texture.height, height - texture.offsetY)];
  if (w > 0 && h > 0) view.draw(gpuTexture(texture, 0, 0, w, h), x + texture.offsetX, y + texture.offsetY);
}

function paintRepeated(texture: Texture, width: number, height: number, view: Quads): void {
  const { sourceWidth, sourceHeight } = texture;
  for (let y = 0; y < height; y += sourceHeight) for (let x = 0; x < width; x += sourceWidth) paintPart(texture, x, y, width - x, height - y, view);
}

/** Where one direction is cut, in the picture and on the screen: corners keep their size while there is room for them. */
function cuts(from: number, middle: number, whole: number, size: number): [number[], number[]] {
  const to = whole - from - middle;
  const shrink = Math.min(1, size / Math.max(from + to, 1));
  return [
    [0, from, from + middle, whole],
    [0, from * shrink, size - to * shrink, size],
  ];
}

function paintNine(texture: Texture, grid: Rect, width: number, height: number, view: Quads): void {
  const [fromX, toX] = cuts(grid.x, grid.width, texture.width, width);
  const [fromY, toY] = cuts(grid.y, grid.height, texture.height, height);
  for (let row = 0; row < 3; row++)
    for (let column = 0; column < 3; column++) {
      const [w, h] = [fromX[column + 1] - fromX[column], fromY[row + 1] - fromY[row]];
      const [toW, toH] = [toX[column + 1] - toX[column], toY[row + 1] - toY[row]];
      if (w > 0 && h > 0 && toW > 0 && toH > 0) view.draw(gpuTexture(texture, fromX[column], fromY[row], w, h), toX[column], toY[row], toW, toH);
    }
}
