/*
 * Fits the shared panel of ranking rewards to the merged server's bosses by supplying the event,
 * the row class and the request for the player's own place.
 */
import { NetMsg_HEFUBOSS_ViewHefuBossRank } from '../../../ids/netMessages';
import { ActivityBossRankRewardItem_IR, ActivityBossRankRewardUI } from '../../base/boss/ActivityBossRankRewardUI';
import { hefuBosses } from './hefuBosses';

export class HefuBossRankRewardItem_IR extends ActivityBossRankRewardItem_IR {}

export class HefuBossRankRewardUI extends ActivityBossRankRewardUI {
  protected readonly event = hefuBosses;
  protected readonly rowIR = HefuBossRankRewardItem_IR;

  /**
   * Uses the same request as the ranking itself, but leaves its rankList aside.
   */
  protected reqSelfRankInfo(bossId: number): void {
    this.requestMsg(NetMsg_HEFUBOSS_ViewHefuBossRank, { bossId }, ({ myRank, myScore }) => this.showSelf(myRank, myScore));
  }
}
