import type { Messages } from '../../ids/messages';
import { single } from '../../platform/single';
import { BossMapMgr } from '../../pve/BossMapMgr';

/** The XLSL event. pending: the server’s word on it */
export class XLSLMgr extends BossMapMgr {
  static ins = single(() => new XLSLMgr());
  /** The end of an event that the player missed, until the HUD has shown it. */
  getXLSLEndNty(): Messages['KFXiuluoEndNty'] | null {
    return null;
  }
  clearXLSLEndNty(): void {}
}
