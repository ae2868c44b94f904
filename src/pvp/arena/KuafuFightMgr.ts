import type { Messages } from '../../ids/messages';
import { single } from '../../platform/single';

/** The cross-server fight. pending: all but its tick */
export class KuafuFightMgr {
  static ins = single(() => new KuafuFightMgr());
  /** The role rides a chariot there. */
  setHasBecameCar(_flag: boolean): void {}
  /** Seconds until the dead role may act again. */
  getReviveCountdown = (): number => 0;
  /** From 1; 0 before the server has told it. */
  getCamp = (): number => 0;
  update_1s(_dt: number): void {}
  /** The end of an event that the player missed, until the HUD has shown it. */
  getKuafuFightEndNty(): Messages['KFHegemonyEndNty'] | null {
    return null;
  }
  clearKuafuFightEndNty(): void {}
}
