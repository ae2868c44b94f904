import type { Bitmap } from '../display/Bitmap';
import type { Quads } from './Quads';
import { gpuTexture } from './textures';

export function paintBitmap(node: Bitmap, view: Quads): void {
  const texture = node.texture;
  if (!texture) return;
  const [kx, ky] = [node.width / texture.sourceWidth, node.height / texture.sourceHeight];
  view.draw(gpuTexture(texture), texture.offsetX * kx, texture.offsetY * ky, texture.width * kx, texture.height * ky);
}
