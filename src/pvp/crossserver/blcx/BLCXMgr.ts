import type { Messages } from '../../../ids/messages';
import { singlePerLogin } from '../../../platform/single';

/** The BLCX siege. pending: the server's word on it, and what its panels ask */
export class BLCXMgr {
  static ins = singlePerLogin(() => new BLCXMgr());
  private layer = 0;
  update_1s(_dt: number): void {}
  setCurLayer(layer: number): void {
    this.layer = layer;
  }
  getCurLayer = (): number => this.layer;
  /** Seconds until the dead role may act again. */
  getReviveCountdown = (): number => 0;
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

  getScore = (): number => 0;
  /** The last score reward that was taken, 0 for none. */
  getCurAwardId = (): number => 0;
  hasAllRewardDraw = (): boolean => false;
  /** Server numbers with their scores. */
  getRankInfos = (): readonly Messages['CommonKV1'][] => [];

  /** The end of an event that the player missed, until the HUD has shown it. */
  getEndNty = (): Messages['BlcxEndNty'] | null => null;
  clearEndNty(): void {}
}
