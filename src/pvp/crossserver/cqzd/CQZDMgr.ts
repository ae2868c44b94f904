import type { Messages } from '../../../ids/messages';
import { singlePerLogin } from '../../../platform/single';

/** The CQZD event. pending: all but its tick */
export class CQZDMgr {
  static ins = singlePerLogin(() => new CQZDMgr());
  private top1RoleId = 0;
  setTop1RoleId(roleId: number): void {
    this.top1RoleId = roleId;
  }
  getScore = (): number => 0;
  /** The last score reward that was taken, 0 for none. */
  getCurAwardId = (): number => 0;
  hasAllRewardDraw = (): boolean => false;
  /** Server time. */
  getCloseTime = (): number => 0;
  getTop1RoleId = (): number => this.top1RoleId;
  update_1s(_dt: number): void {}
  /** The end of an event that the player missed, until the HUD has shown it. */
  getCqzdEndNty(): Messages['CqzdEndNty'] | null {
    return null;
  }
  clearCqzdEndNty(): void {}
}
