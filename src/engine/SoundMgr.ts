import { Sound_BtnTap } from '../ids/sounds';
import { Clock } from '../platform/Clock';
import type { Sound, SoundChannel } from '../platform/outside';
import { Resources } from '../platform/res/Resources';
import { Retry } from '../platform/res/Retry';
import { keepStatics } from '../platform/single';

/** An effect that comes later than so many ms after its cause is not played. */
const TOO_LATE = 1000;
/** Effects that nobody has played for so many ms are unloaded. */
const MAX_EFFECT_LIFE = 60000;

interface Music {
  id: number;
  channel: SoundChannel | null;
  /** Its file has failed; it is asked for again after a while, or by the next use. */
  isLost?: boolean;
}
interface Effect {
  sound: Sound | null;
  isLoading: boolean;
  /** When it was last started or asked for. */
  time: number;
  /** To be played when it comes. */
  isWanted: boolean;
}

/** One music at a time and any number of short effects, by their ids. */
export class SoundMgr {
  static RESOURCE_ROOT = '';
  #music: Music = { id: 0, channel: null };
  readonly #musicRetry = new Retry();
  readonly #effects = new Map<number, Effect>();
  readonly #residents = new Set([Sound_BtnTap]);
  #silent = false;

  constructor() {
    Clock.ins().always(1000, () => this.#unloadEffects());
  }

  static getResourcePath(id: number): string {
    return `${SoundMgr.RESOURCE_ROOT}resource/sound/${id}.mp3`;
  }
  /** At once when it is loaded; `done` gets no sound when it can't be had. */
  static getAsset(path: string, done: (sound: Sound | undefined, path: string) => void, thisObj?: unknown): void {
    const resources = Resources.ins();
    if (resources.hasRes(path)) resources.getResAsync(path, done, thisObj);
    else resources.getResByUrl(path, done, thisObj, 'sound');
  }

  preloadBGMusic(id: number): void {
    SoundMgr.getAsset(SoundMgr.getResourcePath(id), () => {});
  }
  playBGMusic(id: number): void {
    if (this.#silent || (id === this.#music.id && !this.#music.isLost)) return;
    this.stopBGMusic();
    this.#music = { id, channel: null };
    this.#loadMusic(this.#music);
  }
  #loadMusic(music: Music): void {
    SoundMgr.getAsset(SoundMgr.getResourcePath(music.id), (sound) => {
      if (music !== this.#music) return; // another one was chosen meanwhile
      music.isLost = !sound;
      if (sound && !this.#silent) music.channel = sound.play(true);
      else if (sound || !this.#musicRetry.later(() => this.#loadMusic(music))) this.stopBGMusic();
    });
  }
  stopBGMusic(): void {
    this.#musicRetry.stop();
    this.#music.channel?.stop();
    this.#music = { id: 0, channel: null };
  }

  preloadEffect(id: number): void {
    this.#loadEffect(id, this.#effect(id));
  }
  playEffect(id: number): void {
    if (this.#silent) return;
    const effect = this.#effect(id);
    effect.time = Clock.ins().now;
    if (effect.sound) return void effect.sound.play(false);
    effect.isWanted = true;
    this.#loadEffect(id, effect);
  }
  #effect(id: number): Effect {
    const effect = this.#effects.get(id) ?? { sound: null, isLoading: false, time: Clock.ins().now, isWanted: false };
    this.#effects.set(id, effect);
    return effect;
  }
  #loadEffect(id: number, effect: Effect): void {
    if (effect.sound || effect.isLoading) return;
    effect.isLoading = true;
    SoundMgr.getAsset(SoundMgr.getResourcePath(id), (sound) => {
      effect.isLoading = false;
      effect.sound = sound ?? null;
      const inTime = Clock.ins().now - effect.time <= TOO_LATE;
      if (effect.isWanted && inTime && !this.#silent) sound?.play(false);
      effect.isWanted = false;
    });
  }
  #unloadEffects(): void {
    for (const [id, effect] of this.#effects) {
      if (!effect.sound || this.#residents.has(id) || Clock.ins().now - effect.time <= MAX_EFFECT_LIFE) continue;
      effect.sound = null;
      Resources.ins().destroyRes(SoundMgr.getResourcePath(id));
    }
  }

  /** Never unloaded. */
  regResidentEffect(id: number): void {
    this.#residents.add(id);
  }
  unregResidentEffect(id: number): void {
    this.#residents.delete(id);
  }

  /** Nothing new starts; a music that is already playing goes on. */
  setSilent(flag: boolean): void {
    this.#silent = flag;
  }
  isSilent(): boolean {
    return this.#silent;
  }
}
keepStatics(SoundMgr);
