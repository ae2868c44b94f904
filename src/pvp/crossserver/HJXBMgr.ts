import type { Messages } from '../../ids/messages';
import { single } from '../../platform/single';

/** The HJXB event. pending: all but what maps ask */
export class HJXBMgr {
  static ins = single(() => new HJXBMgr());
  setCurLayer(_layer: number): void {}
  /** The key that opens every chest. */
  getUniversalKeyItemId(): number {
    return 0;
  }
  /** The end of an event that the player missed, until the HUD has shown it. */
  getHJXBEndNty(): Messages['KFHuanjingEndNty'] | null {
    return null;
  }
  clearHJXBEndNty(): void {}
}
