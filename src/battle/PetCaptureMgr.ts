import { single } from '../platform/single';

/** Pets that can be captured on the map. pending: all but its tick */
export class PetCaptureMgr {
  static ins = single(() => new PetCaptureMgr());
  update_1s(_dt: number): void {}
}
