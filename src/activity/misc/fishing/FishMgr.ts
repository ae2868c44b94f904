import { GlobalUtil } from '../../../common/GlobalUtil';
import { TakenList } from '../../../common/claim/TakenList';
import type { Messages } from '../../../ids/messages';
import { keepStaticsOfRole, singleState } from '../../../platform/single';

export const Fish_Idle = 1;
export const Fish_Cast = 2;
export const Fish_Caught = 3;
/** Fishings before the client may fish by itself. */
const BEFORE_AUTO = 5;

type Personal = Omit<Messages['FishingActivityPersonalNty'], 'ids'>;
type RankRow = Messages['FishingScoreRankInfo'];
const makeState = () => ({
  isStart: 0,
  count: 0,
  buyCount: 0,
  totalCount: 0,
  score: 0,
  recharge: 0,
  ids: new TakenList(),
  fishStatus: Fish_Idle,
  notShow: false,
  rankInfo: [] as readonly RankRow[],
  selfRank: 0,
  selfScore: 0,
});

/** The player's fishings of this week, and the ranking as last asked for. */
export class FishMgr {
  static ins = singleState(() => new FishMgr());
  /** How the client fishes by itself: the rod, whether gold pays for it without a question once tickets run out, and whether more fishings are bought. */
  static autoFishType = 1;
  static isAutoByTicket = false;
  static isAutoByBait = false;
  private state = makeState();

  clear(): void {
    this.state = makeState();
  }
  setIsStart(isStart: number): void {
    this.state.isStart = isStart;
  }
  isActivityOpen = (): boolean => !!this.state.isStart;
  initData(personal: Personal, ids: readonly number[]): void {
    this.state = { ...this.state, ...personal };
    this.state.ids.init(ids);
  }
  getLeftCount = (): number => GlobalUtil.ins().getValue('fishing_activity_free_count') + this.state.buyCount - this.state.count;
  getCount = (): number => this.state.count;
  getBuyCount = (): number => this.state.buyCount;
  getTotalCount = (): number => this.state.totalCount;
  getScore = (): number => this.state.score;
  /** Yuan recharged while it runs. */
  getRmb = (): number => this.state.recharge;
  /** A reward for recharging is taken. */
  isGot = (id: number): boolean => this.state.ids.has(id);
  getToAutoCount = (): number => Math.max(0, BEFORE_AUTO - this.state.totalCount);

  initRankInfo(rows: readonly RankRow[]): void {
    this.state.rankInfo = rows;
  }
  getRankInfo = (): readonly RankRow[] => this.state.rankInfo;
  initSelfRank(rank: number): void {
    this.state.selfRank = rank;
  }
  getSelfRank = (): number => this.state.selfRank;
  initSelfScore(score: number): void {
    this.state.selfScore = score;
  }
  getSelfScore = (): number => this.state.selfScore;

  getFishStatus = (): number => this.state.fishStatus;
  setFishStatus(status: number): void {
    this.state.fishStatus = status;
  }
  /** The player no longer wants to be asked before gold pays for a rod. */
  setNotShow(notShow: boolean): void {
    this.state.notShow = notShow;
  }
  isNotShow = (): boolean => this.state.notShow;
}
keepStaticsOfRole(FishMgr);
