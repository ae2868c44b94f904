import type { Messages } from '../../ids/messages';
import { single } from '../../platform/single';

/** The CQZD event. pending: all but its tick */
export class CQZDMgr {
  static ins = single(() => new CQZDMgr());
  setTop1RoleId(_roleId: number): void {}
  update_1s(_dt: number): void {}
  /** The end of an event that the player missed, until the HUD has shown it. */
  getCqzdEndNty(): Messages['CqzdEndNty'] | null {
    return null;
  }
  clearCqzdEndNty(): void {}
}
