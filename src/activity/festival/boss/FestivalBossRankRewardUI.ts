/*
 * Shows what the places in a festival boss's ranking win, with the data of `festivalBosses` on the
 * shared panel, and asks for the player's own place.
 */
import { NetMsg_RANK_GetRankInfo } from '../../../ids/netMessages';
import { RankType_FestivalBoss } from '../../../ids/rankTypes';
import { ActivityBossRankRewardItem_IR, ActivityBossRankRewardUI } from '../../base/boss/ActivityBossRankRewardUI';
import { festivalBosses } from './festivalBosses';

export class FestivalBossRankRewardItem_IR extends ActivityBossRankRewardItem_IR {}

export class FestivalBossRankRewardUI extends ActivityBossRankRewardUI {
  protected readonly event = festivalBosses;
  protected readonly rowIR = FestivalBossRankRewardItem_IR;

  protected reqSelfRankInfo(bossId: number): void {
    const ask = { rankType: RankType_FestivalBoss, param1: bossId };
    // The boss passed on is the one named in the answer, not the `bossId` of the question.
    this.requestMsg(NetMsg_RANK_GetRankInfo, ask, ({ rankValue, param1 }) => this.showSelf(rankValue, param1));
  }
}
