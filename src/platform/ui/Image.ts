import { Bitmap } from '../display/Bitmap';

export { RectShape } from '../display/RectShape';

/** A picture by the name of a sheet image or by path. */
export class Image extends Bitmap {
  /** Images that are built while this is on load their picture only once they can be seen. */
  static LAZY_SOURCE = false;
  source = '';

  get so(): string {
    return this.source;
  }
  set so(value: string) {
    this.source = value;
  }
}
