import { single } from '../../platform/single';

/** Loads pictures before the panels that a new level opens. pending */
export class ImagePreloadMgr {
  static ins = single(() => new ImagePreloadMgr());
  loadImage(_lv: number): void {}
}
