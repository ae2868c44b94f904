import type { Texture as GpuTexture } from 'pixi.js';
import { Clock } from '../Clock';
import type { Rect } from '../SceneNode';
import { single } from '../single';

/** What the renderer can draw from; null in tests. */
export type Pixels = ImageBitmap | HTMLImageElement | HTMLCanvasElement | null;

/** A node that shows a picture. */
export interface BitmapUser {
  /** The picture is gone from memory. */
  loseBitmap(): void;
}

/** What is known of the resources behind all pictures. */
const shown = single(() => ({ disposable: new Set<string>(), lastAttach: new Map<string, number>() }));

/** One loaded image in memory. */
export class BitmapData {
  /** Set by the renderer, which keeps its own copy on the graphics card. */
  static onDispose: (data: BitmapData) => void = () => {};
  /** A resource has been loaded and will probably be shown. */
  static onLoad: (data: BitmapData) => void = () => {};
  /** The resource whose destruction frees it: the image's name, or the sheet's. */
  resKey = '';
  disposed = false;
  /** Off, it shows its pixels when it is drawn larger; set before it is first drawn. */
  smoothing = true;
  readonly #users = new Set<BitmapUser>();

  constructor(
    readonly source: Pixels,
    readonly width: number,
    readonly height: number,
  ) {}
  get so(): Pixels {
    return this.source;
  }

  /** The user is on the stage and begins to show the picture. */
  static attach(user: BitmapUser, data: BitmapData): void {
    if (data.resKey) {
      shown().disposable.delete(data.resKey);
      shown().lastAttach.set(data.resKey, Clock.ins().now);
    }
    data.#users.add(user);
  }
  /** The user left the stage or shows something else. */
  static detach(user: BitmapUser, data: BitmapData): void {
    data.#users.delete(user);
    if (data.resKey && !data.#users.size) shown().disposable.add(data.resKey);
  }
  static dispose(data: BitmapData): void {
    data.disposed = true;
    for (const user of data.#users) user.loseBitmap();
    data.#users.clear();
    if (data.resKey) shown().disposable.add(data.resKey);
    BitmapData.onDispose(data);
    if (data.source && 'close' in data.source) data.source.close();
  }

  /** The resources of which nobody on the stage shows anything. */
  static getDisposeResKeys(): ReadonlySet<string> {
    return shown().disposable;
  }
  static clearDisposeResKeys(): void {
    shown().disposable.clear();
  }
  static removeDisposeResKey(key: string): void {
    shown().disposable.delete(key);
  }
  /** Engine time in ms; 0 when it was never shown. */
  static getResKeyLastAddTick(key: string): number {
    return shown().lastAttach.get(key) ?? 0;
  }
}

/** A part of an image, as it is drawn. */
export class Texture {
  /** Where a trimmed part lies in its untrimmed size. */
  offsetX = 0;
  offsetY = 0;
  scale9Grid: Rect | null = null;
  /** The renderer's object, once it has been drawn. */
  view: GpuTexture | null = null;
  constructor(
    readonly bitmapData: BitmapData,
    readonly x = 0,
    readonly y = 0,
    readonly width = bitmapData.width,
    readonly height = bitmapData.height,
    readonly sourceWidth = width,
    readonly sourceHeight = height,
  ) {}
}
