import { EventDispatcher } from '../EventDispatcher';
import { single } from '../single';

export type ResType = 'image' | 'sheet' | 'json' | 'bin' | 'text' | 'sound';
type Loaded = (data: any, key: string) => void;

/** `data`: { group, loaded, total, url }. */
export const Ev_GroupComplete = 'groupComplete';
export const Ev_GroupError = 'groupError';
export const Ev_GroupProgress = 'groupProgress';
export const Ev_ItemError = 'itemError';
export const Ev_ConfigComplete = 'configComplete';
export const Ev_ConfigError = 'configError';

/** Everything that is loaded by key, group or URL. pending: loading */
export class Resources extends EventDispatcher {
  static ins = single(() => new Resources());

  /** A list of groups and keys; more than one can be loaded. */
  loadConfig(_file: string, _folder: string): void {}
  loadGroup(_name: string, _priority = 0): void {}
  isGroupLoaded(_name: string): boolean {
    return false;
  }
  /** The configuration knows the key. */
  hasRes(_key: string): boolean {
    return false;
  }
  /** What is loaded now: a Texture, parsed JSON, bytes, text. */
  getRes(_key: string): any {
    return undefined;
  }
  getResAsync(_key: string, _done: Loaded): void {}
  /** Higher priorities first; `done` gets undefined when the load failed. */
  getResByUrl(_url: string, _done: Loaded | null, _thisObj?: unknown, _type?: ResType, _priority = -Infinity): void {}
  destroyRes(_key: string): boolean {
    return false;
  }
}
