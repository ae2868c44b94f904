import { single } from '../../platform/single';

/** The badges of all buttons, by dot type. pending: the tree */
export class DotMgr {
  static ins = single(() => new DotMgr());
  /** A manager has changed what rules ask; they are asked again when their badge is next shown. */
  triggerDotEvent(_event: number, _p1 = 0, _p2 = 0, _p3 = 0): void {}
  isDotActive(_dotType: number): boolean {
    return false;
  }
  /** For the rest of the run: once-only badges. */
  closeDotForever(_dotType: number): void {}
  cancelCloseDotForever(_dotType: number): void {}
}
