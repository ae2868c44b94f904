import { SN } from '../../boot/SN';
import type { Messages } from '../../ids/messages';

/** The last place that the list keeps. */
const LISTED = 20;
type Row = Messages['ActivityRankRow'];

/** The ranking of a festival: its top, the own place, and who leads. */
export abstract class NationalRankMgr {
  private ranks: readonly Row[] = [];
  private myRank = 0;
  private myScore = 0;
  private userInfo1st = SN.PBMSG('UserInfo');

  clear(): void {
    this.setRankInfo([], 0, 0, 0, SN.PBMSG('UserInfo'));
  }
  setRankInfo(ranks: readonly Row[], myRank: number, myScore: number, _myTimes: number, userInfo1st: Messages['UserInfo']): void {
    this.setRanks(ranks);
    this.myRank = myRank;
    this.myScore = myScore;
    this.userInfo1st = userInfo1st;
  }
  /** Their value is the fighting capacity. */
  setRanks(ranks: readonly Row[]): void {
    this.ranks = ranks.filter(({ rank }) => rank <= LISTED).map((row) => ({ ...row, param1: row.fc }));
  }
  getRankMetadata = (): readonly Row[] => this.ranks;
  /** The player's own place, as the server counts it, also outside the list. */
  getSelfRank = (): number => this.myRank;
  /** The score, whatever its name says. */
  getSelfTimes = (): number => this.myScore;
  getFirstUserInfo = (): Messages['UserInfo'] => this.userInfo1st;
}
