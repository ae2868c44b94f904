import type { Messages } from '../../ids/messages';
import { single } from '../../platform/single';
import { BossMapMgr } from '../../pve/BossMapMgr';

/** The XLSL event. pending: the server’s word on it */
export class XLSLMgr extends BossMapMgr {
  static ins = single(() => new XLSLMgr());
  /** Server time until which monsters can't be challenged. */
  getChallengeTime = (): number => 0;
  canGetMoreBox = (): boolean => true;
  /** The end of an event that the player missed, until the HUD has shown it. */
  getXLSLEndNty(): Messages['KFXiuluoEndNty'] | null {
    return null;
  }
  clearXLSLEndNty(): void {}
}
