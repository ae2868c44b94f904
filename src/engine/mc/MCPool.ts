/*
 * Shares one data file and one sheet per action among all clips of a key. A clip asks by label;
 * the action for it is made on first use and asks the pool for the data file if its frames are
 * missing. When the file comes, its frames are registered in `MCCnfMgr` and the waiting actions go
 * on to their sheets; when a sheet comes, the clips that want it are replayed. Failures lead to a
 * later retry, and a release undoes the registrations.
 */
import type { ClipData, ClipSet } from '../../platform/display/ClipData';
import { assets } from '../../platform/res/assets';
import { Resources } from '../../platform/res/Resources';
import { Retry } from '../../platform/res/Retry';
import type { Texture } from '../../platform/res/Texture';
import { keepStatics } from '../../platform/single';
import { DisplayPool } from '../DisplayPool';
import { MCAdv } from './MCAdv';
import { MCCnfMgr } from './MCCnfMgr';
import { MCDataFtryAdv } from './MCDataFtryAdv';

type PoolState = 'UNLOAD' | 'MCDATA_LOADING' | 'MCDATA_LOADED' | 'RELEASE';
/**
 * Name `hero`, hash `d0` and ending `.json` give `resource/movieclip/hero_v_d0.json`; with an
 * empty hash the `_v_` part is left out.
 */
const pathOf = (name: string, hash: string, ending: string): string =>
  `resource/movieclip/${name}${MCPool.USE_HASH && hash ? `_v_${hash}` : ''}${ending}`;

/** The clips of one key, and what they share: the frames and sheets of their actions. */
export class MCPool extends DisplayPool<MCAdv> {
  static USE_HASH = true;
  /** By label. */
  readonly #actions = new Map<string, MCDataFtryAdv>();
  #state: PoolState = 'UNLOAD';
  /** What its data file had, which may be more than the manifest lists. */
  readonly #registered: string[] = [];
  readonly #retry = new Retry();

  /** The pictures of all actions, to load them ahead. */
  static getImageList(key: string): string[] {
    return MCCnfMgr.ins()
      .getFilelist(key)
      .map((file) => MCPool.getTexturePath(key, file));
  }
  static getTexturePath(key: string, fileName: string): string {
    return pathOf(fileName, MCCnfMgr.ins().getHash(key, fileName), '.png');
  }
  /** Calls back with nothing when the picture can't be had. */
  static getAssets(path: string, done: (texture: Texture | undefined) => void): void {
    assets.source.getAsset(path, done);
  }

  getState(): PoolState {
    return this.#state;
  }
  labelname_2_filename(label: string): string {
    return `${this.name}_${label}`;
  }
  createMovieClipData(fileName: string): ClipData | undefined {
    // Cuts the key and the underscore off again: `hero_standfront` in the pool `hero` gives
    // `standfront`.
    const action = this.#action(fileName.slice(this.name.length + 1));
    return action.hasData() ? action.build() : undefined;
  }
  loadMCData(label: string): void {
    this.#action(label).loadMCData();
  }
  loadTexture(label: string): void {
    this.#action(label).loadTexture();
  }
  isTextureValid(label: string): boolean {
    return this.#action(label).isTextureValid();
  }
  #action(label: string): MCDataFtryAdv {
    const known = this.#actions.get(label);
    if (known) return known;
    const fileName = this.labelname_2_filename(label);
    const action = new MCDataFtryAdv(this, fileName, MCPool.getTexturePath(this.name, fileName));
    this.#actions.set(label, action);
    return action;
  }

  /** One file has the frames of all actions. */
  loadPoolMCData(): void {
    // Several actions may ask while the file is under way, but only the first request loads it.
    // After a failure the state is `UNLOAD` again, so the next request tries anew.
    if (this.#state !== 'UNLOAD') return;
    this.#state = 'MCDATA_LOADING';
    const path = pathOf(this.name, MCCnfMgr.ins().getCnfHash(this.name), '.json');
    assets.source.getAsset(path, (data, url) => {
      this.#onMCData(data as unknown as Record<string, ClipSet> | undefined);
      // The frames have been handed to `MCCnfMgr` by now, so the file itself need not stay among
      // the resources.
      Resources.ins().destroyRes(url);
    });
  }
  #onMCData(sets: Record<string, ClipSet> | undefined): void {
    // A file that comes after the release must register nothing, for nobody would remove it again.
    if (this.#state === 'RELEASE') return;
    this.#state = sets ? 'MCDATA_LOADED' : 'UNLOAD';
    for (const [label, set] of Object.entries(sets ?? {})) {
      const fileName = this.labelname_2_filename(label);
      // Only what this pool registered itself is noted, so that its release leaves the entries of
      // others alone.
      if (MCCnfMgr.ins().regMCCnf(fileName, set)) this.#registered.push(fileName);
    }
    // Must follow the registration, because each waiting action looks for its frames at once.
    for (const action of this.#actions.values()) action.onPoolMCData(!!sets);
    if (!sets) this.tryAgainLater();
  }
  /** Whoever stands on the map plays nothing anew by himself, and would stay invisible. */
  tryAgainLater(): void {
    this.#retry.later(() => this.#loadMissing());
  }
  #loadMissing(): void {
    // Clips off the stage, without an action or with a valid sheet need no load.
    for (const clip of this._active) if (clip.onStage && clip.action && !clip.isTextureValid(clip.action)) clip.loadMCData(clip.action);
  }
  onTextureLoadComplete(fileName: string): void {
    this.#retry.renew();
    // Compares with the action a clip asked for last, so a sheet that comes after the clip has
    // changed its action does not switch it back.
    for (const clip of this._active) if (this.labelname_2_filename(clip.action) === fileName) clip.replayAnimation();
  }

  protected override createObj(key: string): MCAdv {
    return new MCAdv(key, this);
  }
  protected override recycleObj(clip: MCAdv): void {
    super.recycleObj(clip);
    clip.forget();
  }
  override release(): void {
    super.release();
    this.#state = 'RELEASE';
    this.#retry.stop();
    for (const action of this.#actions.values()) action.release();
    // Otherwise the next pool of this key would find its frames registered already and be refused
    // with a warning.
    for (const fileName of this.#registered) MCCnfMgr.ins().unregMCCnf(fileName);
  }
}
keepStatics(MCPool);
