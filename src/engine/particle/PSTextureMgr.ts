import { single } from '../../platform/single';
import { PSTexture } from './PSTexture';

/** One object for each picture that particles show. */
export class PSTextureMgr {
  static ins = single(() => new PSTextureMgr());
  static i = this.ins;
  readonly #textures = new Map<string, PSTexture>();
  readonly #residents = new Set<string>();

  getPSTexture(path: string): PSTexture {
    let texture = this.#textures.get(path);
    if (!texture) this.#textures.set(path, (texture = new PSTexture(path)));
    return texture;
  }
  /** Stays in memory once it is loaded. */
  regResident(path: string): void {
    this.#residents.add(path);
  }
  isResident(path: string): boolean {
    return this.#residents.has(path);
  }
}
