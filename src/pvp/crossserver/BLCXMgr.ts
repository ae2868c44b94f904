import type { Messages } from '../../ids/messages';
import { single } from '../../platform/single';

/** The BLCX event. pending: all but its tick */
export class BLCXMgr {
  static ins = single(() => new BLCXMgr());
  update_1s(_dt: number): void {}
  setCurLayer(_layer: number): void {}
  /** The end of an event that the player missed, until the HUD has shown it. */
  getEndNty(): Messages['BlcxEndNty'] | null {
    return null;
  }
  clearEndNty(): void {}
}
