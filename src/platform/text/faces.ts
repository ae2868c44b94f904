import { BitmapData, type BitmapUser, type Texture } from '../res/Texture';
import { single } from '../single';

/** Steps of the animated faces, in ms. */
export const FACE_STEP = 1000 / 8;

class Faces {
  static ins = single(() => new Faces());
  readonly textures = new Map<string, Texture>();
  readonly frameCounts = new Map<string, number>();
}

/** Faces are made known once and count as shown from then on, or their sheet would be freed after the last image that shares it. */
const forEver: BitmapUser = { loseBitmap: () => {} };

export function regFaceTexture(name: string, texture: Texture): void {
  Faces.ins().textures.set(name, texture);
  BitmapData.attach(forEver, texture.bitmapData);
}
/** Its frames are the pictures name_0, name_1 and so on. */
export const regFaceAnim = (name: string, frameCount: number): void => void Faces.ins().frameCounts.set(name, frameCount);

/** What a face shows at a step of the animation; an unknown one shows nothing and keeps its room. */
export function faceTexture(name: string, step: number): Texture | undefined {
  const { textures, frameCounts } = Faces.ins();
  const count = frameCounts.get(name);
  return textures.get(count ? `${name}_${step % count}` : name);
}
