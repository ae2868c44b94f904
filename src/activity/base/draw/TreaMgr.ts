import { GlobalUtil } from '../../../common/GlobalUtil';
import type { RewardList } from '../../../common/item/records';
import { Activity_TreasureAwakeTreasure } from '../../../ids/activities';
import { single } from '../../../platform/single';
import { AwakeTreasureCfg } from '../../../role/profession/AwakeTreasureCfg';

/** What one wheel shows and costs. */
export interface WheelData {
  /** Sent with every draw; not always the key of the record. */
  activityId: number;
  rewardData: RewardList;
  /** Prices by cost type and count, "1-10". */
  cost: Readonly<Record<string, number>>;
  skName: string;
  descKey: string;
  /** Places that sparkle, from 0. */
  effectArr: readonly number[];
}

const COST_SLOTS = ['1-1', '1-10', '1-50', '2-1', '2-10'];
/** Global constants by their place in the list; an empty name is free. */
const getCostObj = (names: readonly string[]): Record<string, number> =>
  Object.fromEntries(COST_SLOTS.map((slot, i) => [slot, names[i] ? GlobalUtil.ins().getValue(names[i]) : 0]));

const wheels: Readonly<Record<number, () => WheelData>> = {
  [Activity_TreasureAwakeTreasure]: () => ({
    activityId: Activity_TreasureAwakeTreasure,
    rewardData: AwakeTreasureCfg.ins().getAllReward(),
    cost: getCostObj([
      'juexingxunbao_one_times_cost',
      'juexingxunbao_ten_times_cost',
      'juexingxunbao_fifty_times_cost',
      'juexingxunbao_ten_times_cost_goldbind',
      'juexingxunbao_fifty_times_cost_goldbind',
    ]),
    skName: 'awakeTreasureUISkin',
    descKey: 'awake_xunbao_desc',
    effectArr: [0, 3, 6, 9],
  }),
};

/** The prize wheels by key, an activity id. pending: the wheels of the other activities */
export class TreaMgr {
  static ins = single(() => new TreaMgr());
  private readonly known = new Map<number, WheelData>();

  getData(key: number): WheelData {
    const data = this.known.get(key) ?? wheels[key]();
    this.known.set(key, data);
    return data;
  }
  getCost(key: number, costType: number, count: number): number {
    return this.getData(key).cost[`${costType}-${count}`];
  }
}
