import { PbUtil } from '../../boot/PbUtil';
import { TakenList } from '../../common/claim/TakenList';
import * as Activity from '../../ids/activities';
import type { Messages } from '../../ids/messages';
import { singleState } from '../../platform/single';
import { UpCritCfg } from '../wonderful/UpCritCfg';
import { ActivityListUtil } from './ActivityListUtil';
import { type ActivityTime, dayOf, otherTimes, timeOf, UPDATE_TYPE_ADD, UPDATE_TYPE_DEL, UPDATE_TYPE_UPDATE } from './ActivityTimes';
import { PerActivity } from './PerActivity';

type Push<Name extends keyof Messages> = Messages[Name];
type Boss = Push<'LiuyiInfoNty'>['infos'][number];
type RankRow = Push<'ViewHolidayRankRes'>['ranks'][number];
type Recharges = readonly Push<'SingleRechargeEntry'>[];

const makeState = () => ({
  /** The level that chooses today's big gift. */
  level: 1,
  isReceive: false,
  everydayRecharge: { giftIds: [] as readonly number[], receiveIds: [] as readonly number[] },
  happyTotalRechargeRmb: 0,
  festivalDay: 0,
  festivalRmb: 0,
  festivalGold: new Map<number, number>(),
  /** Days in a row with a recharge: now, and the best of them. */
  curContinuousDay: 0,
  maxContinuousDay: 0,
  holidayBosses: [] as readonly Boss[],
  challengeCount: 0,
  turnTreasure: { count: 0, rmb: 0 },
  /** Gift id to the purchases that are left. */
  weekendGifts: new Map<number, number>(),
  taken: new PerActivity(() => new TakenList()),
  ranks: new PerActivity((): readonly RankRow[] => []),
  singleRecharges: new PerActivity((): Recharges => []),
  /** The taken rows of many newer activities: their tasks, single recharges and draws. */
  commonTaken: new PerActivity(() => new TakenList()),
  commonProgress: new PerActivity(() => new Map<number, number>()),
  commonRecharges: new PerActivity((): Recharges => []),
  commonDraws: new PerActivity((): readonly number[] => []),
});
const rowOf = (infos: Recharges, cfgId: number): Recharges[number] | undefined => infos.find(({ id }) => id === cfgId);

/** Activities that the server schedules outside its opening: which of them run, and the progress that several families keep alike. */
export class ActivityMgr {
  static ins = singleState(() => new ActivityMgr());
  static readonly UPDATE_TYPE_ADD = UPDATE_TYPE_ADD;
  static readonly UPDATE_TYPE_DEL = UPDATE_TYPE_DEL;
  static readonly UPDATE_TYPE_UPDATE = UPDATE_TYPE_UPDATE;
  private state = makeState();

  clear(): void {
    this.state = makeState();
  }
  update_1min(_dt: number): void {}

  initActivityTimes(infos: readonly ActivityTime[]): void {
    otherTimes().init(infos);
  }
  setActivityTimeInfo(updateType: number, infos: readonly ActivityTime[]): void {
    otherTimes().change(updateType, infos);
  }
  /** Knows the activities of this list alone. Who does not know an activity's family asks `act` or `ActivityListUtil.checkActivityOpen`. */
  isActivityOpen = (activityId: number): boolean => !!otherTimes().get(activityId);
  /** The plan of any activity; 0 while it does not run, as its times and day. */
  getActivityPlanId = (activityId: number): number => timeOf(activityId)?.planId ?? 0;
  /** Server seconds. */
  getActivityStartTime = (activityId: number): number => timeOf(activityId)?.startTime ?? 0;
  getActivityEndTime = (activityId: number): number => timeOf(activityId)?.endTime ?? 0;
  /** 1 on its first day. */
  getActivityOpenDay = (activityId: number): number => dayOf(activityId);

  getFestivalActivityIds = (): number[] => otherTimes().ids(5000, 5999);
  getWonderfulActivityIds = (): number[] => otherTimes().ids(4000, 4999);
  getHefuActivityIds = (): number[] => otherTimes().ids(7000, 7999);
  getWeekActivityIds = (): number[] => otherTimes().ids(8000, 8999);
  getTjhlActivityIds = (): number[] => otherTimes().ids(Activity.Activity_BgTjhlExchange, Activity.Activity_BgTjhlMountGift);
  /** The draw of fly equipment that runs, of the two that there are. */
  getFlyTreasureId = (): number =>
    this.isActivityOpen(Activity.Activity_WonderfulFlyTreasure) ? Activity.Activity_WonderfulFlyTreasure : Activity.Activity_TreasureFlyEquip;
  /** Advancement of this growth line strikes twice more often today. */
  isUpCritOpen(auxType: number): boolean {
    if (!ActivityListUtil.isUpCritOpen()) return false;
    return UpCritCfg.ins().getFirstType(ActivityListUtil.getUpCritPlan(), ActivityListUtil.getUpCritOpenDay()) === auxType;
  }

  /** The rows of an activity that the role has taken. */
  getActivityIdList = (activityId: number): number[] => this.state.taken.get(activityId).all();
  isInActivityIdList = (activityId: number, cfgId: number): boolean => this.state.taken.get(activityId).has(cfgId);
  initActivityGifts({ infos }: Push<'HolidayGiftNty'>): void {
    for (const { activityId, gift } of infos) this.state.taken.get(activityId).init(gift);
  }
  /** The player has claimed a row. */
  setGift(activityId: number, cfgId: number): void {
    this.state.taken.get(activityId).add(cfgId);
  }

  getFestivalDay = (): number => this.state.festivalDay;
  setFestivalDay(days: number): void {
    this.state.festivalDay = days;
  }
  /** In yuan. */
  getFestivalRmb = (): number => this.state.festivalRmb;
  setFestivalRmb(rmb: number): void {
    this.state.festivalRmb = rmb;
  }
  /** Gold spent during that activity. */
  getFestivalGold = (activityId: number): number => this.state.festivalGold.get(activityId) ?? 0;
  initFestivalGold({ infos }: Push<'HolidayTotalConsumeNty'>): void {
    this.state.festivalGold = PbUtil.KvArray2Map(infos);
  }
  getCurContinuousDay = (): number => this.state.curContinuousDay;
  getMaxContinuousDay = (): number => this.state.maxContinuousDay;
  setContinuousDays({ curContinuousDay, maxContinuousDay }: Push<'HolidayContinuousRechargeNty'>): void {
    this.state.curContinuousDay = curContinuousDay;
    this.state.maxContinuousDay = maxContinuousDay;
  }
  /** How often the row was recharged. The row comes first here. */
  getRechargeTime = (cfgId: number, activityId: number): number => rowOf(this.state.singleRecharges.get(activityId), cfgId)?.rechargeTime ?? 0;
  getRewardTimes = (cfgId: number, activityId: number): number => rowOf(this.state.singleRecharges.get(activityId), cfgId)?.rewardTime ?? 0;
  initSingleRecharges({ activityId, infos }: Push<'HolidaySingleRechargeNty'>): void {
    this.state.singleRecharges.set(activityId, infos);
  }
  getRankList = (activityId: number): readonly RankRow[] => this.state.ranks.get(activityId);
  initRankList({ activityId, ranks }: Push<'ViewHolidayRankRes'>): void {
    this.state.ranks.set(activityId, ranks);
  }

  getCommonRechargeTimes = (activityId: number, cfgId: number): number => rowOf(this.state.commonRecharges.get(activityId), cfgId)?.rechargeTime ?? 0;
  getCommonRewardTimes = (activityId: number, cfgId: number): number => rowOf(this.state.commonRecharges.get(activityId), cfgId)?.rewardTime ?? 0;
  initCommonRecharges({ activityId, infos }: Push<'SingleRechargeBaseNty'>): void {
    this.state.commonRecharges.set(activityId, infos);
  }
  getValInCommonList = (activityId: number, cfgId: number): number => this.state.commonProgress.get(activityId).get(cfgId) ?? 0;
  isReceivedInCommonList = (activityId: number, cfgId: number): boolean => this.state.commonTaken.get(activityId).has(cfgId);
  initCommonTasks({ activityId, progress, gift }: Push<'ActivityTaskBaseNty'>): void {
    this.state.commonProgress.set(activityId, PbUtil.KvArray2Map(progress));
    this.state.commonTaken.get(activityId).init(gift);
  }
  setCommonReceivedCfgId(activityId: number, cfgId: number): void {
    this.state.commonTaken.get(activityId).add(cfgId);
  }
  getCommonDrawListData = (activityId: number): readonly number[] => this.state.commonDraws.get(activityId);
  getCommonDrawTimes = (activityId: number): number => this.getCommonDrawListData(activityId).length;
  initCommonDraws({ activityId, drawIds }: Push<'GenerateLotteryNty'>): void {
    this.state.commonDraws.set(activityId, drawIds);
  }

  /** The gifts for 1 and 48 yuan, and the top one. */
  getEverydayRechargeGiftId = (): readonly number[] => this.state.everydayRecharge.giftIds;
  isInEverydayRechargeGift = (giftId: number): boolean => this.state.everydayRecharge.receiveIds.includes(giftId);
  initEverydayRecharge(info: Push<'EverydayRechargeNty'>): void {
    this.state.everydayRecharge = info;
  }
  addEverydayRecharge(giftId: number): void {
    const { giftIds, receiveIds } = this.state.everydayRecharge;
    this.state.everydayRecharge = { giftIds, receiveIds: [...receiveIds, giftId] };
  }
  /** 1: today's big gift was taken. */
  getIsGetDailyBigGift = (): number => Number(this.state.isReceive);
  getLv = (): number => this.state.level;
  initDailyBigGift({ level, isReceive }: Push<'DailyBigGiftNty'>): void {
    this.state.level = level;
    this.state.isReceive = isReceive;
  }
  getHappyTotalRechargeRmb = (): number => this.state.happyTotalRechargeRmb;
  setHappyTotalRechargeRmb(rmb: number): void {
    this.state.happyTotalRechargeRmb = rmb;
  }
  getGiftIds = (): number[] => [...this.state.weekendGifts.keys()];
  getWeekendGiftLeaveConut = (giftId: number): number => this.state.weekendGifts.get(giftId) ?? 0;
  initWeekendGifts({ infos }: Push<'WeekendGiftNty'>): void {
    this.state.weekendGifts = PbUtil.KvArray2Map(infos);
  }

  getHolidayBossIds = (): number[] => this.state.holidayBosses.map(({ bossId }) => bossId);
  /** 1 alive, 2 and 3 waiting for revival, 4 gone for good; 0 for a boss that the server did not name. */
  getHolidayBossState = (bossId: number): number => this.bossOf(bossId)?.state ?? 0;
  /** Server seconds. */
  getHolidayBossNextRefreshTick = (bossId: number): number => this.bossOf(bossId)?.nextRefreshTick ?? 0;
  getHolidayBossHp = (bossId: number): number => this.bossOf(bossId)?.hp ?? 0;
  /** The boss's full health, at least 1, since bars divide by it. */
  getHolidayBossMaxHp = (bossId: number): number => Math.max(this.bossOf(bossId)?.totalHp ?? 1, 1);
  getChallengeCount = (): number => this.state.challengeCount;
  initHolidayBosses({ infos, challengeCount }: Push<'LiuyiInfoNty'>): void {
    this.state.holidayBosses = infos;
    this.state.challengeCount = challengeCount;
  }
  private bossOf(bossId: number): Boss | undefined {
    return this.state.holidayBosses.find((boss) => boss.bossId === bossId);
  }

  getTrunTreasureCount = (): number => this.state.turnTreasure.count;
  getTrunTreasureRmb = (): number => this.state.turnTreasure.rmb;
  initTurnTreasure(info: Push<'ZhuanyizhuanNty'>): void {
    this.state.turnTreasure = info;
  }
}
