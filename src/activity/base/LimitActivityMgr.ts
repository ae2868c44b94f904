import { TakenList } from '../../common/claim/TakenList';
import type { RewardList } from '../../common/item/records';
import type { Messages } from '../../ids/messages';
import { singleState } from '../../platform/single';
import type { Untyped } from '../../platform/untyped';
import { limitTimes, planOf, UPDATE_TYPE_DEL, UPDATE_TYPE_UPDATE } from './ActivityTimes';
import { PerActivity } from './PerActivity';

type Info = Messages['LimitActivityTime'];
type Row = Readonly<Record<string, Untyped>>;

/** Column of a recharge row: the yuan that reach it. */
const THRESHOLD = 'rmb';

function readRows({ activityId, config }: Info): Map<number, Row> {
  try {
    return new Map(Object.entries<Row>(JSON.parse(config || '{}')).map(([id, row]) => [Number(id), row]));
  } catch (error) {
    console.warn('LimitActivityMgr.readRows', activityId, error);
    return new Map();
  }
}

/** The limited activities, which the server tells apart from all others. Their rows stand in no table: they come with the activity. */
export class LimitActivityMgr {
  static ins = singleState(() => new LimitActivityMgr());
  static readonly UPDATE_TYPE_UPDATE = UPDATE_TYPE_UPDATE;
  private readonly rows = new Map<number, Map<number, Row>>();
  private readonly recharges = new PerActivity(() => ({ rmb: 0, taken: new TakenList() }));
  /** A pack stands there as often as it was bought. */
  private gifts: readonly number[] = [];

  clear(): void {
    this.rows.clear();
    this.recharges.clear();
    this.gifts = [];
  }
  initActivityTimeInfo(infos: readonly Info[]): void {
    limitTimes().init(infos);
    this.rows.clear();
    this.keepRows(infos);
  }
  setActivityTimeInfo(opType: number, infos: readonly Info[]): void {
    limitTimes().change(opType, infos);
    if (opType !== UPDATE_TYPE_DEL) this.keepRows(infos);
  }
  /** An update that only moves the end of an activity may come without rows. */
  private keepRows(infos: readonly Info[]): void {
    for (const info of infos) if (info.config || !this.rows.has(info.activityId)) this.rows.set(info.activityId, readRows(info));
  }
  isActivityOpen = (activityId: number): boolean => !!limitTimes().get(activityId);
  /** Server seconds. */
  getActivityEndTime = (activityId: number): number => limitTimes().get(activityId)?.endTime ?? 0;
  getLimitActivityIds = (): number[] => limitTimes().ids();

  private rowsOf(activityId: number): readonly (readonly [id: number, row: Row])[] {
    return [...(this.rows.get(activityId) ?? [])].sort(([a], [b]) => a - b);
  }
  /** The rows of the activity, ascending. */
  getConfigIds = (activityId: number): number[] => this.rowsOf(activityId).map(([id]) => id);
  getConfigByTblKey<T = Untyped>(activityId: number, id: number, column: string): T | undefined {
    return this.rows.get(activityId)?.get(id)?.[column];
  }
  /** A column of the first row of a type; `typeColumn` says which column tells the type. */
  getConfigByTypeKey<T = Untyped>(activityId: number, type: number, typeColumn: string, column: string): T | undefined {
    return this.rowsOf(activityId).find(([, row]) => row[typeColumn] === type)?.[1][column];
  }
  getConfigTypeIdsByTypeKey = (activityId: number, typeColumn: string): number[] => [
    ...new Set(this.rowsOf(activityId).map(([, row]) => row[typeColumn])),
  ];
  /** Rows of the running plan; one without a plan holds in each. */
  getConfigIdsByTypeAndPlan(activityId: number, type: number, typeColumn: string): number[] {
    const plan = planOf(activityId);
    return this.rowsOf(activityId)
      .filter(([, row]) => row[typeColumn] === type && (row.plan ?? plan) === plan)
      .map(([id]) => id);
  }
  getConfigReward = (activityId: number, id: number): RewardList => this.getConfigByTblKey(activityId, id, 'reward') ?? [];
  /** Markup. */
  getConfigRewardDesc = (activityId: number, id: number): string => this.getConfigByTblKey(activityId, id, 'desc') ?? '';

  /** In yuan. */
  getRechargeRmb = (activityId: number): number => this.recharges.get(activityId).rmb;
  setTotalRechargeRmb(activityId: number, rmb: number): void {
    this.recharges.get(activityId).rmb = rmb;
  }
  isGetRechargeReward = (activityId: number, id: number): boolean => this.recharges.get(activityId).taken.has(id);
  setTotalRechargeList = (activityId: number, ids: readonly number[]): void => this.recharges.get(activityId).taken.init(ids);
  canGetRechargeReward(activityId: number, id: number): boolean {
    const need = this.getConfigByTblKey<number>(activityId, id, THRESHOLD);
    return need !== undefined && this.getRechargeRmb(activityId) >= need && !this.isGetRechargeReward(activityId, id);
  }
  hasRechargeRewardDraw = (activityId: number): boolean => this.getConfigIds(activityId).some((id) => this.canGetRechargeReward(activityId, id));
  /** Stores the gifts that the player has bought. */
  setLimitGiftInfos(giftIds: readonly number[]): void {
    this.gifts = giftIds;
  }
  getLimitGiftCount = (giftId: number): number => this.gifts.filter((id) => id === giftId).length;
}
