/*
 * Counts the holders of one picture, loads it for the first and destroys it when the last lets go.
 * Each `retain` needs one `release`. Loading is asynchronous, so the count may have changed when
 * the answer comes, and `#onLoaded` decides by the count at that moment.
 */
import { Clock } from '../../platform/Clock';
import { assets } from '../../platform/res/assets';
import { Resources } from '../../platform/res/Resources';
import { Retry } from '../../platform/res/Retry';
import type { Texture } from '../../platform/res/Texture';
import { keepStatics } from '../../platform/single';
import { PSTextureMgr } from './PSTextureMgr';

enum LoadState {
  UNLOAD_STATE = 0,
  LOADING_STATE = 1,
  LOADED_STATE = 3,
}

/** A picture that is in memory only while a renderer holds it. */
export class PSTexture {
  /** Put before every path. */
  static RESOURCE_ROOT = '';
  texture: Texture | null = null;
  retainCount = 0;
  #state = LoadState.UNLOAD_STATE;
  readonly #retry = new Retry();

  constructor(private readonly path: string) {}

  getTexturePath(): string {
    return PSTexture.RESOURCE_ROOT + this.path;
  }
  /** Loads it, also after a load that failed. */
  retain(): void {
    this.retainCount++;
    this.#load();
  }
  #load(): void {
    if (this.#state !== LoadState.UNLOAD_STATE) return;
    this.#state = LoadState.LOADING_STATE;
    assets.source.getAsset(this.getTexturePath(), (texture, url) => this.#onLoaded(texture, url));
  }
  #onLoaded(texture: Texture | undefined, url: string): void {
    const isWanted = this.retainCount > 0;
    this.texture = (isWanted && texture) || null;
    this.#state = this.texture ? LoadState.LOADED_STATE : LoadState.UNLOAD_STATE;
    // The state is back at unloaded by now, otherwise the repeated `#load` would return at once.
    if (!texture && isWanted) this.#retry.later(() => this.#load());
    // Nobody holds it any more, but whoever retains it before the next frame keeps the resource
    // from being destroyed.
    if (texture && !isWanted) Clock.ins().nextFrame(() => this.retainCount || this.#destroy(url));
  }

  release(): void {
    this.retainCount--;
    if (this.retainCount < 0) console.warn('PSTexture.release retainCount < 0', this.path, this.retainCount);
    if (this.retainCount) return;
    this.#retry.stop();
    // Read before the texture is dropped, as the key is needed to destroy the resource afterwards.
    const key = this.texture?.bitmapData.resKey;
    this.texture = null;
    this.#state = LoadState.UNLOAD_STATE;
    if (key) this.#destroy(key);
  }
  #destroy(key: string): void {
    // Residents are looked up by the path without `RESOURCE_ROOT`, so they must be registered in
    // that form.
    if (!PSTextureMgr.ins().isResident(this.path)) Resources.ins().destroyRes(key);
  }
}
keepStatics(PSTexture);
