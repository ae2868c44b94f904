import { PbUtil } from '../../boot/PbUtil';
import { TakenList } from '../../common/claim/TakenList';
import { Activity_HefuLianyao } from '../../ids/activities';
import type { Messages } from '../../ids/messages';
import { singleState } from '../../platform/single';
import { ActivityMgr } from '../base/ActivityMgr';
import { PerActivity } from '../base/PerActivity';
import { HefuTotalRechargeCfg } from './HefuTotalRechargeCfg';

type Ranking = Omit<Messages['ViewHefuRankRes'], 'activityId'>;
type ZeroYuanGift = Messages['HefuZeroYuanGiftInfo'];

const vacant = (): Ranking => ({ myRank: 0, myScore: 0, ranks: [] });
const makeState = () => ({
  totalLoginDays: 0,
  dailyLoginDays: 0,
  maxContinuousDay: 0,
  maxArenaRank: 0,
  /** How far the tasks are, by their kind. */
  tasks: new Map<number, number>(),
  upFc: 0,
  consumeGiftGold: 0,
  zeroYuanGifts: [] as readonly ZeroYuanGift[],
  growthFund: { invested: false, planId: 0, taken: new TakenList() },
  totalRecharge: { rmb: 0, taken: new TakenList() },
  ranks: new PerActivity(vacant),
  crossRanks: new PerActivity(vacant),
  /** What each activity brought to the role whose score was asked for last. */
  detail: new Map<number, number>(),
});

/** What the role has of the activities after a merge of servers. */
export class HefuActivityMgr {
  static ins = singleState(() => new HefuActivityMgr());
  private state = makeState();

  clear(): void {
    this.state = makeState();
  }

  getLoginDay = (): number => this.state.totalLoginDays;
  setLoginDay(days: number): void {
    this.state.totalLoginDays = days;
  }
  /** Days with a log-in, of the activity that counts them for itself. */
  getLoginDay2 = (): number => this.state.dailyLoginDays;
  setLoginDay2(days: number): void {
    this.state.dailyLoginDays = days;
  }
  /** The longest run of days with a recharge. */
  getMaxContinuousDay = (): number => this.state.maxContinuousDay;
  setMaxContinuousDay(days: number): void {
    this.state.maxContinuousDay = days;
  }
  /** The best place in the arena, 1 being the first; 0 for who had none. */
  getMaxArenaRank = (): number => this.state.maxArenaRank;
  setMaxArenaRank(place: number): void {
    this.state.maxArenaRank = place;
  }
  getActiveTaskInfo = (taskType: number): number => this.state.tasks.get(taskType) ?? 0;
  initActiveTasks({ infos }: Messages['HefuActivityTaskNty']): void {
    this.state.tasks = PbUtil.KvArray2Map(infos);
  }
  getFightSprintUpFc = (): number => this.state.upFc;
  setFightSprintUpFc(upFc: number): void {
    this.state.upFc = upFc;
  }
  getConsumeGiftGold = (): number => this.state.consumeGiftGold;
  setConsumeGiftGold(gold: number): void {
    this.state.consumeGiftGold = gold;
  }

  /** The packs in the order in which they are offered. */
  getZeroYuanGiftIds = (): number[] => this.state.zeroYuanGifts.map(({ giftId }) => giftId);
  /** `buyTime` is 0 for who has not bought it, `isRcdGoldToday` until the refund of today is taken. */
  getZeroYuanGiftInfos = (giftId: number): Readonly<ZeroYuanGift> =>
    this.state.zeroYuanGifts.find((gift) => gift.giftId === giftId) ?? { giftId, buyTime: 0, rcdGoldDays: 0, isRcdGoldToday: 0 };
  initZeroYuanGifts({ infos }: Messages['HefuZeroYuanGiftInfoNty']): void {
    this.state.zeroYuanGifts = infos;
  }

  /** The growth fund is bought. */
  getIsInvested = (): boolean => this.state.growthFund.invested;
  getGrowthFundPlan = (): number => this.state.growthFund.planId;
  isInGrowthFundGift = (id: number): boolean => this.state.growthFund.taken.has(id);
  initGrowthFund({ invested, planId, gift }: Messages['HefuGrowthFundNty']): void {
    this.state.growthFund = { invested, planId, taken: new TakenList() };
    this.state.growthFund.taken.init(gift);
  }

  /** In yuan. */
  getTotalRechargeRmb = (): number => this.state.totalRecharge.rmb;
  isGotTotalRechargeAward = (id: number): boolean => this.state.totalRecharge.taken.has(id);
  isCanGetTotalRechargeAward(id: number): boolean {
    const money = HefuTotalRechargeCfg.ins().getRmb(id);
    return money !== undefined && this.getTotalRechargeRmb() >= money;
  }
  initTotalRecharge({ rmb, gift }: Messages['HefuTotalRechargeNty']): void {
    this.state.totalRecharge.rmb = rmb;
    this.state.totalRecharge.taken.init(gift);
  }
  addTotalRechargeGift(id: number): void {
    this.state.totalRecharge.taken.add(id);
  }

  getMyRank = (activityId: number): number => this.state.ranks.get(activityId).myRank;
  getMyScore = (activityId: number): number => this.state.ranks.get(activityId).myScore;
  getRankList = (activityId: number): Ranking['ranks'] => this.state.ranks.get(activityId).ranks;
  initRank({ activityId, ...ranking }: Messages['ViewHefuRankRes']): void {
    this.state.ranks.set(activityId, ranking);
  }
  setMyScore(activityId: number, myScore: number): void {
    this.state.ranks.set(activityId, { ...this.state.ranks.get(activityId), myScore });
  }
  getCommonCrossRankRanks = (activityId: number): Ranking['ranks'] => this.state.crossRanks.get(activityId).ranks;
  /** The player's place in a ranking between servers, 0 for none. */
  getCommonCrossRankMyRank = (activityId: number): number => this.state.crossRanks.get(activityId).myRank;
  getCommonCrossRankMyScore = (activityId: number): number => this.state.crossRanks.get(activityId).myScore;
  initCommonCrossRank({ activityId, ...ranking }: Messages['CommonCrossRankRes']): void {
    this.state.crossRanks.set(activityId, ranking);
  }

  /** What the role whose score was asked for last has reached in an activity: mostly a place, 0 for none. */
  getHefuDetailRank = (activityId: number): number => this.state.detail.get(activityId) ?? 0;
  initScoreDetail({ infos }: Messages['ViewScoreDetailRes']): void {
    this.state.detail = PbUtil.KvArray2Map(infos);
  }

  /** The refining pot runs; while it does, other pages tell their dates in place of a countdown. */
  checkHefuLianyaoActivityOpen = (): boolean => ActivityMgr.ins().isActivityOpen(Activity_HefuLianyao);
}
