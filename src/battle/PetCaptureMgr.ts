import { single } from '../platform/single';

/** Pets that can be captured on the map. pending: all but its tick */
export class PetCaptureMgr {
  static ins = single(() => new PetCaptureMgr());
  update_1s(_dt: number): void {}
  /** A pet has shown itself. */
  canCapture(): boolean {
    return false;
  }
  /** A card for life captures by itself. */
  canAutoPetCapture(): boolean {
    return false;
  }
  /** What the server said to the last capture. */
  isCaptureSuc(): boolean {
    return false;
  }
  /** 0 for none. */
  getPetId(): number {
    return 0;
  }
}
