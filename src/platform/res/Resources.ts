import { EventDispatcher } from '../EventDispatcher';
import { outside } from '../outside';
import { single } from '../single';
import type { Untyped } from '../untyped';
import { LoadQueue } from './LoadQueue';
import { readers, type ResType, Sheet } from './readers';
import { itemOf, ResConfig, type ResItem } from './ResConfig';
import { BitmapData, Texture } from './Texture';

export type { ResType } from './readers';
type Loaded = (data: Untyped, key: string) => void;

/** `data`: { group, loaded, total, url }. */
export const Ev_GroupComplete = 'groupComplete';
export const Ev_GroupError = 'groupError';
export const Ev_GroupProgress = 'groupProgress';
export const Ev_ItemError = 'itemError';
/** `data`: { url }. */
export const Ev_ConfigComplete = 'configComplete';
export const Ev_ConfigError = 'configError';

/** Everything that is loaded by key, group or URL. */
export class Resources extends EventDispatcher {
  static ins = single(() => new Resources());
  readonly #config = new ResConfig();
  readonly #queue = new LoadQueue();
  readonly #loaded = new Map<string, unknown>();
  readonly #missing = new Set<string>();
  readonly #loading = new Map<string, Promise<unknown>>();

  /** Of a file with many values the name that it has in an archive; nothing for other resources. Their owner sets it. */
  groupEntry: (key: string) => string | undefined = () => undefined;
  /** Of a file that is asked for by one URL that under which it is published. Their owner sets it. */
  published: (url: string) => string = (url) => url;

  /** A list of groups and keys, whose URLs count from `folder`; more than one can be loaded. */
  loadConfig(file: string, folder: string): void {
    const url = folder + file;
    const use = (data: unknown): void => {
      const good = !!data && this.#config.add(data, folder);
      this.destroyRes(url);
      this.emit(good ? Ev_ConfigComplete : Ev_ConfigError, { url });
    };
    this.getResByUrl(url, use, null, 'json', Infinity);
  }

  /** Emits progress for each file, then completion or failure; always asynchronously. */
  loadGroup(name: string, priority = 0): void {
    void this.#loadGroup(name, priority);
  }
  isGroupLoaded(name: string): boolean {
    return this.#config.group(name)?.every((key) => this.#loaded.has(key)) ?? false;
  }
  getGroupKeys(name: string): readonly string[] {
    return this.#config.group(name) ?? [];
  }

  /** The configuration knows the key, or it is a URL that is loaded. */
  hasRes(key: string): boolean {
    return !!(this.#config.item(key) ?? this.#config.sheetOf(key)) || this.#loaded.has(key);
  }
  /** What is loaded now: a Texture, parsed JSON, bytes, text, a sound. */
  getRes(key: string): Untyped {
    const sheet = this.#config.sheetOf(key);
    return sheet ? (this.#loaded.get(sheet) as Sheet | undefined)?.textures.get(key) : this.#loaded.get(key);
  }
  /** At once when it is loaded; `done` gets undefined when that failed. */
  getResAsync(key: string, done: Loaded, thisObj?: unknown, priority = 0): void {
    const item = this.#config.item(this.#config.sheetOf(key) ?? key) ?? itemOf(key);
    this.#get(key, item, done, thisObj, priority);
  }
  /** The same for a file that no configuration names. Higher priorities first. */
  getResByUrl(url: string, done: Loaded | null, thisObj?: unknown, type?: ResType, priority = -Infinity): void {
    this.#get(url, itemOf(url, type), done, thisObj, priority);
  }

  /** Frees what a key holds; for a sheet all its pictures. The next use loads it again. */
  destroyRes(key: string): boolean {
    const data = this.#loaded.get(key);
    const known = this.#loaded.delete(key);
    if (data instanceof Texture || data instanceof Sheet) BitmapData.dispose(data.bitmapData); // who shows it may ask for it anew
    return known;
  }

  /** For looking into memory: all that is loaded, then the pictures. */
  profile(): void {
    console.log('fileSystem.profileToStr:', this.#config.profile());
    console.log('__tempCache:', [...this.#loaded.keys()]);
    console.log('Image:');
    this.profileTextures();
  }
  /** Ascending by size. */
  profileTextures(): void {
    const pictures = [...this.#loaded].flatMap(([key, data]) => (data instanceof Texture || data instanceof Sheet ? [{ key, ...sizeOf(data) }] : []));
    const kb = (bytes: number): string => `${(bytes / 1024).toFixed(3)}kb`;
    for (const { key, size } of pictures.sort((a, b) => a.size - b.size)) console.log(`image : ${key} size : ${kb(size)}`);
    console.log(`gpu size : ${kb(pictures.reduce((sum, { size }) => sum + size, 0))}`);
  }

  async #loadGroup(group: string, priority: number): Promise<void> {
    await Promise.resolve();
    const keys = this.#config.group(group);
    if (!keys) console.warn('no resource group', group);
    const total = keys?.length ?? 0;
    let loaded = 0;
    let failed = !keys;
    const one = async (key: string): Promise<void> => {
      const item = this.#config.item(key) ?? itemOf(key);
      const good = (await this.#load(item, priority)) !== undefined;
      const data = { group, loaded: ++loaded, total, url: item.url };
      if (!good) this.emit(Ev_ItemError, data);
      failed ||= !good;
      this.emit(Ev_GroupProgress, data);
    };
    await Promise.all((keys ?? []).map(one));
    this.emit(failed ? Ev_GroupError : Ev_GroupComplete, { group, loaded, total, url: '' });
  }

  #get(key: string, item: ResItem, done: Loaded | null, thisObj: unknown, priority: number): void {
    const answer = (): void => {
      try {
        done?.call(thisObj, this.getRes(key), key);
      } catch (error) {
        console.error('user of', key, error);
      }
    };
    if (this.#loaded.has(item.key)) answer();
    else void this.#load(item, priority).then(answer);
  }

  /** Concurrent callers share one load; a failure is reported and not cached. */
  #load(item: ResItem, priority: number): Promise<unknown> {
    const known = this.#loaded.get(item.key);
    if (known !== undefined) return Promise.resolve(known);
    this.#queue.raise(item.url, priority);
    let loading = this.#loading.get(item.key);
    if (!loading) this.#loading.set(item.key, (loading = this.#fetch(item, priority)));
    return loading;
  }
  async #fetch(item: ResItem, priority: number): Promise<unknown> {
    try {
      const from = {
        load: (url: string) => this.#queue.load(url, priority, (file) => outside.load(this.published(file))),
        loadFile: (url: string) => this.#queue.load(url, priority, (file) => outside.loadFile(this.published(file))),
      };
      const entry = this.groupEntry(item.key);
      const data = await (entry ? outside.readGroup(await from.loadFile(item.url), entry) : readers[item.type](item, from));
      this.#loaded.set(item.key, data);
      this.#missing.delete(item.key);
      BitmapData.removeDisposeResKey(item.key); // what was freed before is not this picture
      return data;
    } catch (error) {
      if (!this.#missing.has(item.key)) console.error('load', item.key, error); // what is asked for again and again is told once
      this.#missing.add(item.key);
      return undefined;
    } finally {
      this.#loading.delete(item.key);
    }
  }
}

/** Four bytes a pixel. */
const sizeOf = ({ bitmapData }: Texture | Sheet): { size: number } => ({ size: bitmapData.width * bitmapData.height * 4 });
