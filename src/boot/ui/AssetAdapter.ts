import type { AssetSource } from '../../platform/res/assets';
import { type ResType, Resources } from '../../platform/res/Resources';
import type { Texture } from '../../platform/res/Texture';
import type { Untyped } from '../../platform/untyped';
import { PlatformUtil } from '../PlatformUtil';

type Loaded = (data: Untyped, url: string) => void;

/** Finds what an image names as its source: a key of the resource configuration, or a path under the resource root. */
export class AssetAdapter implements AssetSource {
  static getAssetUrl(path: string): string {
    const root = PlatformUtil.getResourceRoot();
    const own = /^(\.\/)?(resource\/.*)/s.exec(path)?.[2];
    return root && own ? root + own : path;
  }
  /** Particles wait until all else is there. */
  getAsset(source: string, done: (texture: Texture | undefined, url: string) => void, thisObj?: unknown): void {
    const url = AssetAdapter.getAssetUrl(source);
    load(url, done, thisObj, url.includes('particle') ? -Infinity : -1);
  }
  /** For whole lists of files, after what is to be seen; without a callback it only warms the file. */
  static getAssetByUrl(url: string, done: Loaded | null = null, thisObj?: unknown): void {
    load(AssetAdapter.getAssetUrl(url), done, thisObj);
  }
}

function load(url: string, done: Loaded | null, thisObj: unknown, priority?: number): void {
  const resources = Resources.ins();
  if (resources.hasRes(url)) resources.getResAsync(url, (data, key) => done?.call(thisObj, data, key));
  else resources.getResByUrl(url, done, thisObj, typeOf(url), priority);
}
function typeOf(url: string): ResType {
  const has = (ending: string): boolean => url.indexOf(ending) > 0;
  if (has('.png') || has('.jpg')) return 'image';
  if (has('.mp3')) return 'sound';
  return has('.json') ? 'json' : 'bin';
}
