import { SN } from '../../../boot/SN';
import { EventMgr } from '../../../common/event/EventMgr';
import { ScoreLadder } from '../../../common/event/ScoreLadder';
import { Activity_KuafuCQZD } from '../../../ids/activities';
import { Func_CQZD } from '../../../ids/functions';
import type { Messages } from '../../../ids/messages';
import { singlePerLogin } from '../../../platform/single';
import { CQZDCfg } from './CQZDCfg';

/** The CQZD event, as the server last told it. */
export class CQZDMgr extends EventMgr<Messages['CqzdEndNty']> {
  static ins = singlePerLogin(() => new CQZDMgr());
  private info = SN.PBMSG('CqzdInfoNty');
  readonly ladder = new ScoreLadder(CQZDCfg.ins());
  private top1RoleId = 0;

  initCqzdInfo(info: Messages['CqzdInfoNty']): void {
    this.noticeOpening(this.info.isOpen, info.isOpen, Activity_KuafuCQZD, Func_CQZD);
    this.info = info;
    this.setReviveCountdown(info.reenterCountdown);
  }
  isOpen = (): boolean => this.info.isOpen;
  /** Server time. */
  getCloseTime = (): number => this.info.closeTime;
  /** Seconds until the role may come to the map again. */
  getReenterCountdown = (): number => this.getReviveCountdown();

  initCqzdScoreRewardNty(progress: Messages['CqzdScoreRewardNty']): void {
    this.ladder.set(progress);
  }
  getScore = (): number => this.ladder.score;
  /** The last score reward that was taken, 0 for none. */
  getCurAwardId = (): number => this.ladder.curAwardId;
  hasAllRewardDraw = (): boolean => this.ladder.allTaken;

  /** Stores who holds the summit, 0 for nobody. */
  setTop1RoleId(roleId: number): void {
    this.top1RoleId = roleId;
  }
  getTop1RoleId = (): number => this.top1RoleId;

  initCqzdEndNty(end: Messages['CqzdEndNty']): void {
    this.end = end;
  }
  /** The end of an event that the player missed, until the HUD has shown it. */
  getCqzdEndNty = (): Messages['CqzdEndNty'] | null => this.end;
  clearCqzdEndNty(): void {
    this.end = null;
  }
}
