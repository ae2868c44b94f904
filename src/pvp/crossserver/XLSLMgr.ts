import type { Messages } from '../../ids/messages';
import { single } from '../../platform/single';

/** The XLSL event. pending: all but its tick */
export class XLSLMgr {
  static ins = single(() => new XLSLMgr());
  update_1s(_dt: number): void {}
  /** The end of an event that the player missed, until the HUD has shown it. */
  getXLSLEndNty(): Messages['KFXiuluoEndNty'] | null {
    return null;
  }
  clearXLSLEndNty(): void {}
}
