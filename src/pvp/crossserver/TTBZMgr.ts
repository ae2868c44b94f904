import type { Messages } from '../../ids/messages';
import { single } from '../../platform/single';

/** The TTBZ event. pending: all but its tick */
export class TTBZMgr {
  static ins = single(() => new TTBZMgr());
  update_1s(_dt: number): void {}
  /** The end of an event that the player missed, until the HUD has shown it. */
  getTTBZEndNty(): Messages['TiantingEndNty'] | null {
    return null;
  }
  clearTTBZEndNty(): void {}
}
