import type { Rect } from '../SceneNode';

/** What the renderer can draw from; null in tests. */
export type Pixels = ImageBitmap | HTMLImageElement | HTMLCanvasElement | null;

/** One loaded image in memory. */
export class BitmapData {
  /** The resource whose destruction frees it: the image's name, or the sheet's. */
  resKey = '';
  constructor(
    readonly source: Pixels,
    readonly width: number,
    readonly height: number,
  ) {}
  get so(): Pixels {
    return this.source;
  }
}

/** A part of an image, as it is drawn. */
export class Texture {
  /** Where a trimmed part lies in its untrimmed size. */
  offsetX = 0;
  offsetY = 0;
  scale9Grid: Rect | null = null;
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
