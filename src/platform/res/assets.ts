import { keepStatics } from '../single';
import type { Texture } from './Texture';

/** Finds the picture for what an image names as its source: a sheet image's name or a path. */
export interface AssetSource {
  /** At once when it is loaded already; undefined when there is no such picture. */
  getAsset(source: string, done: (texture: Texture | undefined, source: string) => void): void;
}
/** The start-up puts the game's own in. */
export const assets: { source: AssetSource } = { source: { getAsset: () => {} } };
keepStatics(assets);
