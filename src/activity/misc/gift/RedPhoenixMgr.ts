/*
 * Holds the recharged sum and the state of each tier as last pushed. Both are replaced together,
 * so they belong to the same message.
 */
import type { Messages } from '../../../ids/messages';
import { singleState } from '../../../platform/single';

/**
 * A function, so that each reset gets a fresh object.
 */
const nothing = () => ({ rechargeNum: 0, giftIds: [] as readonly Messages['CommonKV1'][] });

export class RedPhoenixMgr {
  static ins = singleState(() => new RedPhoenixMgr());
  private fromServer = nothing();

  clear(): void {
    this.fromServer = nothing();
  }
  initRedPhoenixInfo(rechargeNum: number, giftIds: readonly Messages['CommonKV1'][]): void {
    this.fromServer = { rechargeNum, giftIds };
  }
  /** Yuan. */
  getRechargeNum = (): number => this.fromServer.rechargeNum;
  /** 1: to be claimed; 0: taken; -1: not reached. */
  getStatusById = (id: number): number => Number(this.fromServer.giftIds.find(({ ck }) => Number(ck) === id)?.cv ?? -1);
}
