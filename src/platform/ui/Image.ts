import type { Rect } from '../SceneNode';
import { Widget } from './Widget';

/** A picture by the name of a sheet image or by path. */
export class Image extends Widget {
  /** Images that are built while this is on load their picture only once they can be seen. */
  static LAZY_SOURCE = false;
  source = '';
  scale9Grid: Rect | null = null;
  fillMode: 'scale' | 'repeat' | 'clip' = 'scale';

  get so(): string {
    return this.source;
  }
  set so(value: string) {
    this.source = value;
  }
}

/** A filled rectangle. */
export class RectShape extends Widget {
  fillColor = 0;
  fillAlpha = 1;
  strokeColor = 0;
  strokeWeight = 0;
  /** Diameter of the corners. */
  ellipseWidth = 0;
}
