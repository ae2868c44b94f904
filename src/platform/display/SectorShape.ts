import { Widget } from '../ui/Widget';

/** A filled part of a disc, from the top clockwise; its centre is the node's own place. */
export class SectorShape extends Widget {
  #angle = 0;

  constructor(readonly radius: number) {
    super();
  }
  /** In degrees. */
  get angle(): number {
    return this.#angle;
  }
  set angle(value: number) {
    if (value === this.#angle) return;
    this.#angle = value;
    this.contentChanged();
  }
}
