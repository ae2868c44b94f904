/*
 * Holds the latest treasure ranking from the server for the page and the detail panel. A reply
 * replaces the whole state at once, so places, own rank and leader belong to the same answer.
 */
import { SN } from '../../../boot/SN';
import { Activity_FestivalTreasureRank, Activity_WonderfulTreasureRank } from '../../../ids/activities';
import type { Messages } from '../../../ids/messages';
import { singleState } from '../../../platform/single';
import { runningOf } from '../../base/ActivityTimes';

type Row = Messages['WonderfulViewTreasureRankRes']['ranks'][number];
/**
 * A function and not a constant, so that each reset has an object and a UserInfo of its own.
 */
const nobody = () => ({ ranks: [] as readonly Row[], myRank: 0, myScore: 0, firstUserInfo: SN.PBMSG('UserInfo') });

/** The race of the treasure hunters. */
export class TreasureRankMgr {
  static ins = singleState(() => new TreasureRankMgr());
  private fromServer = nobody();

  /**
   * Own rank and draws go back to 0 and the list to empty, as before the first reply.
   */
  clear(): void {
    this.fromServer = nobody();
  }
  /**
   * The value in fc is copied to param1, the field by which the detail rows tell a held place from
   * a vacant one. A missing leader becomes an empty UserInfo.
   */
  initSelfRankInfo(ranks: readonly Row[], myRank: number, myScore: number, firstUserInfo: Messages['UserInfo'] | null): void {
    this.fromServer = {
      ranks: ranks.map((row) => ({ ...row, param1: row.fc })),
      myRank,
      myScore,
      firstUserInfo: firstUserInfo ?? SN.PBMSG('UserInfo'),
    };
  }
  /**
   * Sorts into a new array, so the stored list keeps the server's order: ranks 3, 1, 2 are
   * returned as 1, 2, 3.
   */
  getRankMetadata = (): Row[] => this.fromServer.ranks.toSorted((a, b) => a.rank - b.rank);
  getSelfRank = (): number => this.fromServer.myRank;
  /** The player's own draws. */
  getSelfParam1 = (): number => this.fromServer.myScore;
  getFirstUserInfo = (): Messages['UserInfo'] => this.fromServer.firstUserInfo;
  /** Among the wonderful activities, else at the festival. */
  getActivityId = (): number => runningOf([Activity_WonderfulTreasureRank, Activity_FestivalTreasureRank, Activity_WonderfulTreasureRank]);
}
