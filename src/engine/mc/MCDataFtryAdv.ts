/*
 * Brings in one action of a clip in two steps, guarded by a state so that repeated calls start no
 * second load. The frames come from a data file that the pool loads for all its actions and are
 * looked up in `MCCnfMgr`; only then is the sheet requested. The pool reports the data file
 * through `onPoolMCData`, and a finished sheet is reported back to the pool, which starts the
 * waiting clips.
 */
import { Clock } from '../../platform/Clock';
import { ClipDataFactory } from '../../platform/display/ClipData';
import { Resources } from '../../platform/res/Resources';
import type { Texture } from '../../platform/res/Texture';
import { MCCnfMgr } from './MCCnfMgr';
import { MCPool } from './MCPool';

type LoadState = 'UNLOAD' | 'MCDATA_LOADING' | 'MCDATA_LOADED' | 'TEX_LOADING' | 'TEX_LOADED' | 'RELEASE';

/** Loads one action of a clip when it is first played: its frames, then its sheet. */
export class MCDataFtryAdv extends ClipDataFactory {
  #state: LoadState = 'UNLOAD';

  constructor(
    private pool: MCPool | null,
    readonly fileName: string,
    private readonly texturePath: string,
  ) {
    super();
  }

  getState(): LoadState {
    return this.#state;
  }
  /** The clip's data file is in and has this action. */
  hasData(): boolean {
    this.set ??= MCCnfMgr.ins().getMCCnf(this.fileName) ?? null;
    return !!this.set;
  }
  /** Sheets that nobody has shown for a while are freed under way. */
  isTextureValid(): boolean {
    return !!this.texture && !this.texture.bitmapData.disposed;
  }

  loadMCData(): void {
    if (this.#state !== 'UNLOAD') return;
    if (this.hasData()) return this.loadTexture();
    this.#state = 'MCDATA_LOADING';
    this.pool?.loadPoolMCData();
  }
  /** The clip's data file has come, or has failed. */
  onPoolMCData(loaded: boolean): void {
    if (this.#state !== 'MCDATA_LOADING') return;
    // Back to the start in both cases: after success `loadMCData` passes its first check and goes
    // on to the sheet, after a failure a later play can ask again.
    this.#state = 'UNLOAD';
    if (loaded) this.loadMCData();
  }

  loadTexture(): void {
    // A freed sheet sends the action back to the start, and as its frames are still in, the next
    // check moves it on to load the sheet in this same call.
    if (this.#state === 'TEX_LOADED' && !this.isTextureValid()) {
      this.#state = 'UNLOAD';
      this.texture = null;
    }
    if (this.#state === 'UNLOAD' && this.hasData()) this.#state = 'MCDATA_LOADED';
    if (this.#state !== 'MCDATA_LOADED') return;
    this.#state = 'TEX_LOADING';
    MCPool.getAssets(this.texturePath, (texture) => Clock.ins().callLater(() => this.#onTexture(texture)));
  }
  #onTexture(texture: Texture | undefined): void {
    // The pool was released while the sheet was under way. `release` had no texture to free then,
    // so it is freed on arrival.
    if (this.#state === 'RELEASE') return this.#destroy(texture);
    this.#state = texture ? 'TEX_LOADED' : 'UNLOAD';
    if (!texture) return this.pool?.tryAgainLater();
    this.texture = texture;
    this.pool?.onTextureLoadComplete(this.fileName);
  }

  release(): void {
    // A sheet still loading is left to `#onTexture`, which sees the state set below.
    const loaded = this.#state === 'TEX_LOADED' ? this.texture : null;
    this.#state = 'RELEASE';
    this.pool = null;
    this.#destroy(loaded);
  }
  #destroy(texture: Texture | null | undefined): void {
    if (texture && !MCCnfMgr.ins().isResident(this.texturePath)) Resources.ins().destroyRes(texture.bitmapData.resKey);
  }
}
