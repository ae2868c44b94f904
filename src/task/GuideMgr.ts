/*
 * Answers that no guide is running and ignores layers opening and closing.
 */
import { single } from '../platform/single';

/** pending: the tutorial itself */
export class GuideMgr {
  static ins = single(() => new GuideMgr());
  inGuide(): boolean {
    return false;
  }
  onUILayerCreate(_skinBaseName: string): void {}
  onUILayerClose(_skinBaseName: string): void {}
}
