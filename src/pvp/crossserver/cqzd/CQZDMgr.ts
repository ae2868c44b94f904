import { EventMgr } from '../../../common/event/EventMgr';
import { ScoreLadder } from '../../../common/event/ScoreLadder';
import type { Messages } from '../../../ids/messages';
import { singlePerLogin } from '../../../platform/single';
import { CQZDCfg } from './CQZDCfg';

/** The CQZD event. pending: all but its tick */
export class CQZDMgr extends EventMgr<Messages['CqzdEndNty']> {
  static ins = singlePerLogin(() => new CQZDMgr());
  readonly ladder = new ScoreLadder(CQZDCfg.ins());
  private top1RoleId = 0;
  setTop1RoleId(roleId: number): void {
    this.top1RoleId = roleId;
  }
  getScore = (): number => this.ladder.score;
  /** The last score reward that was taken, 0 for none. */
  getCurAwardId = (): number => this.ladder.curAwardId;
  hasAllRewardDraw = (): boolean => this.ladder.allTaken;
  /** Server time. */
  getCloseTime = (): number => 0;
  getTop1RoleId = (): number => this.top1RoleId;
  /** The end of an event that the player missed, until the HUD has shown it. */
  getCqzdEndNty = (): Messages['CqzdEndNty'] | null => this.end;
  clearCqzdEndNty(): void {
    this.end = null;
  }
}
