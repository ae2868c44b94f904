import { EventMgr } from '../../../common/event/EventMgr';
import { ScoreLadder } from '../../../common/event/ScoreLadder';
import type { Messages } from '../../../ids/messages';
import { singlePerLogin } from '../../../platform/single';
import { BLCXCfg } from './BLCXCfg';

/** The BLCX siege. pending: the server's word on it, and what its panels ask */
export class BLCXMgr extends EventMgr<Messages['BlcxEndNty']> {
  static ins = singlePerLogin(() => new BLCXMgr());
  readonly ladder = new ScoreLadder(BLCXCfg.ins());
  private layer = 0;
  setCurLayer(layer: number): void {
    this.layer = layer;
  }
  getCurLayer = (): number => this.layer;
  /** 1 defends, 2 attacks. */
  getCamp = (): number => 0;

  /** Server times: the siege begins, and moves on to the second map; 0 for none. */
  getReadyTime = (): number => 0;
  getSwitchMapTime = (): number => 0;
  isWallDestroy = (): boolean => false;
  getWallHp = (): number => 0;
  getWallMaxHp = (): number => 0;
  getDoorHp = (): number => 0;
  getDoorMaxHp = (): number => 0;

  getScore = (): number => this.ladder.score;
  /** The last score reward that was taken, 0 for none. */
  getCurAwardId = (): number => this.ladder.curAwardId;
  hasAllRewardDraw = (): boolean => this.ladder.allTaken;
  /** Server numbers with their scores. */
  getRankInfos = (): readonly Messages['CommonKV1'][] => [];

  /** The end of an event that the player missed, until the HUD has shown it. */
  getEndNty = (): Messages['BlcxEndNty'] | null => this.end;
  clearEndNty(): void {
    this.end = null;
  }
}
