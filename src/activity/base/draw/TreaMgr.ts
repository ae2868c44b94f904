/*
 * Describes a prize wheel by its key: prizes, prices, skin, rules text and sparkling places. A
 * table maps the key to a function that gathers these from the configuration. The manager calls it
 * on request, fills in the activity id where the function names none, and turns names of global
 * constants into prices. Nothing is cached here, so a change of plan or day shows in the next
 * answer. Wheel panels take skin and prices from it while they are built and ask again for the
 * prizes.
 */
import { GlobalUtil } from '../../../common/GlobalUtil';
import type { RewardList } from '../../../common/item/records';
import { GodEquipFeedBackCfg } from '../../../growth/god/equip/GodEquipFeedBackCfg';
import { HeTiTreasureCfg } from '../../../growth/tianming/syzygy/HeTiTreasureCfg';
import * as Activity from '../../../ids/activities';
import { single } from '../../../platform/single';
import { AwakeTreasureCfg } from '../../../role/profession/AwakeTreasureCfg';
import { FestivalActiveTreasureCfg } from '../../festival/draw/FestivalActiveTreasureCfg';
import { TotalRechargeTreasureCfg } from '../../festival/draw/TotalRechargeTreasureCfg';
import { HefuConsumeTreasureCfg } from '../../hefu/draw/HefuConsumeTreasureCfg';
import { HefuTreasureCfg } from '../../hefu/draw/HefuTreasureCfg';
import { QiShouTreasureCfg } from '../../misc/treasure/QiShouTreasureCfg';
import { QueenComeTreasureCfg } from '../../misc/treasure/QueenComeTreasureCfg';
import { act } from '../act';
import { KaifuActivityMgr } from '../KaifuActivityMgr';
import { TreasureRwCfg } from './TreasureRwCfg';
import { XiyouTreasureCfg } from './XiyouTreasureCfg';
import { XiyouTreasureMgr } from './XiyouTreasureMgr';

/** What one wheel shows and costs. */
export interface WheelData {
  /** Sent with every draw; not always the key of the record. */
  activityId: number;
  /**
   * The index in this list is the place on the wheel, and effectArr refers to the same index.
   */
  rewardData: RewardList;
  /** Prices by cost type and count, "1-10". */
  cost: Readonly<Record<string, number | undefined>>;
  skName: string;
  descKey: string;
  /** The places whose prizes sparkle, from 0. */
  effectArr: readonly number[];
}

/**
 * Cost type and count of each price, in the order in which the wheels list their constants. The
 * two are matched by position alone, so a slot put in the middle would shift the prices of the
 * wheels that list names.
 */
const COST_SLOTS = ['1-1', '1-10', '1-50', '2-1', '2-10'];
/** The larger places of most wheels. */
const QUARTERS = [0, 3, 6, 9];
/**
 * Without names all five slots come out as 0, which TreaBaseUI reads as not sold.
 */
const free: readonly string[] = [];
/**
 * Two names fill "1-1" and "1-10"; the other three slots become 0.
 */
const flyCost = ['fly_equip_xunbao_one_gold_cost', 'fly_equip_xunbao_ten_gold_cost'];
/**
 * Expands to names such as "qishou_treasure_one_gold_cost". The order must stay that of
 * COST_SLOTS. The heti wheels use the same prices.
 */
const qishouCost = ['one_gold', 'ten_gold', 'fifty_gold', 'ten_goldbind', 'fifty_goldbind'].map((way) => `qishou_treasure_${way}_cost`);

/**
 * What a table entry returns. Without an activityId the key itself is used; cost is either a list
 * of constant names in slot order or a finished record of prices.
 */
type MakeWheel = (key: number) => Omit<WheelData, 'activityId' | 'cost'> & { activityId?: number; cost: readonly string[] | WheelData['cost'] };

/**
 * The two fly wheels differ only in how they count the day. It is handed in as a function, so that
 * it is worked out at each request and not once when the table is built.
 */
const flyWheel =
  (day: (key: number) => number): MakeWheel =>
  (key) => ({
    rewardData: TreasureRwCfg.ins().getAllRewardByDate('fly_equip_xunbao', act(key).plan(), day(key)),
    cost: flyCost,
    skName: 'flyTreasureUISkin',
    descKey: `flyequip_xunbao_desc${act(key).plan()}`,
    effectArr: QUARTERS,
  });
/**
 * The same wheel in two skins; prizes, rules text and sparkling places depend on the key.
 */
const consumeWheel =
  (skName: string): MakeWheel =>
  (key) => {
    const cfg = HefuConsumeTreasureCfg.ins();
    return { rewardData: cfg.getAllReward(key), cost: free, skName, descKey: cfg.getDescKey(key), effectArr: cfg.getEffect(key) };
  };
const activeWheel: MakeWheel = (key) => ({
  rewardData: FestivalActiveTreasureCfg.ins().getAllReward(key),
  cost: free,
  skName: 'subFestivalActiveTreasureUISkin',
  descKey: 'festival_active_treasure_desc',
  effectArr: FestivalActiveTreasureCfg.ins().getEffect(key),
});
/**
 * getWheel brings the prizes and the sparkling places. It is spread first, so the fields written
 * after it win if both name the same one.
 */
const rechargeWheel: MakeWheel = (key) => ({
  ...TotalRechargeTreasureCfg.ins().getWheel(key),
  cost: free,
  skName: 'subTotalRechargeTreasureUISkin',
  descKey: 'total_recharge_treasure_desc',
});
const feedBackWheel: MakeWheel = () => ({
  rewardData: GodEquipFeedBackCfg.ins().getAllReward(),
  cost: free,
  skName: 'godEquipFeedBackUISkin',
  descKey: 'godequip_feedback_desc',
  effectArr: GodEquipFeedBackCfg.ins().getEffect(),
});
const hetiWheel =
  (skName: string): MakeWheel =>
  () => ({
    rewardData: HeTiTreasureCfg.ins().getAllReward(),
    cost: qishouCost,
    skName,
    descKey: 'heti_treasure_desc',
    effectArr: HeTiTreasureCfg.ins().getEffect(),
  });

/**
 * The entries are functions, so building this table reads no prizes or prices; that happens when a
 * wheel is asked for.
 */
const wheels: Readonly<Record<number, MakeWheel>> = {
  [Activity.Activity_TreasureAwakeTreasure]: () => ({
    rewardData: AwakeTreasureCfg.ins().getAllReward(),
    cost: [
      'juexingxunbao_one_times_cost',
      'juexingxunbao_ten_times_cost',
      'juexingxunbao_fifty_times_cost',
      'juexingxunbao_ten_times_cost_goldbind',
      'juexingxunbao_fifty_times_cost_goldbind',
    ],
    skName: 'awakeTreasureUISkin',
    descKey: 'awake_xunbao_desc',
    effectArr: QUARTERS,
  }),
  [Activity.Activity_TreasureFlyEquip]: flyWheel(() => KaifuActivityMgr.ins().getOpenServerDays()),
  [Activity.Activity_WonderfulFlyTreasure]: flyWheel((key) => act(key).day()),
  // The prices come from the wheel's own table, so the record is built here, with the keys "1-1",
  // "1-10" and "1-50". Other slots are absent and read as undefined instead of 0.
  [Activity.Activity_KaifuXiyouTreasure]: () => {
    const cfg = XiyouTreasureCfg.ins();
    return {
      activityId: XiyouTreasureMgr.ins().getActivityId(),
      rewardData: cfg.getAllReward(),
      cost: Object.fromEntries([1, 10, 50].map((count) => [`1-${count}`, cfg.getCost(count)])),
      skName: 'xiyouTreasureUISkin',
      descKey: cfg.getTreasureDescKey(),
      effectArr: QUARTERS,
    };
  },
  // The key and the id that is sent differ here: draws go out under Activity_Treasure2001, while
  // the panel still takes its times from the key it was opened with.
  [Activity.Activity_KaifuQueenCome]: () => ({
    activityId: Activity.Activity_Treasure2001,
    rewardData: QueenComeTreasureCfg.ins().getAllReward(),
    cost: ['one', 'ten', 'fifty', 'ten', 'fifty'].map((count) => `treasure_${count}_times_cost_discount`),
    skName: 'queenTreasureUISkin',
    descKey: 'queen_treasure_desc',
    effectArr: QUARTERS,
  }),
  [Activity.Activity_KaifuTurnTreasure]: () => ({
    rewardData: TreasureRwCfg.ins().getAllRewardByPosition('zhuanyizhuan'),
    cost: free,
    skName: 'turnTreasureUISkin',
    descKey: 'turn_treasure_desc',
    effectArr: [0],
  }),
  [Activity.Activity_HefuTreasure]: (key) => ({
    rewardData: HefuTreasureCfg.ins().getAllReward(),
    cost: ['hefu_xunbao_one_gold_cost', 'hefu_xunbao_ten_gold_cost'],
    skName: 'hefuTreasureUISkin',
    descKey: `hefu_treasure_desc${act(key).plan()}`,
    effectArr: HefuTreasureCfg.ins().getEffect(),
  }),
  [Activity.Activity_HefuConsumeTreasure]: consumeWheel('subHefuConsumeTreasureUISkin'),
  [Activity.Activity_WonderfulHefuConsumeTreasure]: consumeWheel('subWonderfulConsumeTreasureUISkin'),
  [Activity.Activity_FestivalNationalActiveTreasure]: activeWheel,
  [Activity.Activity_WonderfulActiveTreasure]: activeWheel,
  [Activity.Activity_FestivalTotalRechargeTreasure]: rechargeWheel,
  [Activity.Activity_WonderfulTotalRechargeTreasure]: rechargeWheel,
  [Activity.Activity_KaifuGodEquipFeedBack]: feedBackWheel,
  [Activity.Activity_TreasureQiShouTreasure]: () => {
    const cfg = QiShouTreasureCfg.ins();
    cfg.getPlanId();
    return {
      rewardData: cfg.getAllReward(),
      cost: qishouCost,
      skName: 'qishouDialUISkin',
      descKey: 'qishou_treasure_desc',
      effectArr: cfg.getEffect(),
    };
  },
  [Activity.Activity_KaifuHeTiTreasure]: hetiWheel('hetiTreasureUISkin'),
  [Activity.Activity_WonderfulHeTiTreasure]: hetiWheel('subHeTiTreasureUISkin'),
};

/** The prize wheels by key, an activity id. Plans and days pass while the game runs, so each panel gets its wheel afresh. */
export class TreaMgr {
  static ins = single(() => new TreaMgr());

  /** What the activity's wheel shows and costs; nothing for an activity without a wheel. */
  getTreaInfo(key: number): WheelData | undefined {
    // A key that is not in the table gives undefined here instead of failing.
    const wheel = wheels[key]?.(key);
    if (!wheel) return undefined;
    const { cost, activityId = key } = wheel;
    // The spread comes first, so that the settled id and prices replace what the entry returned. A
    // list is taken for constant names, anything else for finished prices.
    return { ...wheel, activityId, cost: Array.isArray(cost) ? this.getCostObj(cost) : (cost as WheelData['cost']) };
  }
  getData(key: number): WheelData {
    // The empty wheel lets callers read fields without a check: it has no prizes, and each price
    // is undefined.
    return this.getTreaInfo(key) ?? { activityId: key, rewardData: [], cost: {}, skName: '', descKey: '', effectArr: [] };
  }
  /**
   * This and the getters below build the whole wheel at each call; who needs several fields does
   * better to call getData once.
   */
  getActivityId = (key: number): number => this.getData(key).activityId;
  getRewardData = (key: number): RewardList => this.getData(key).rewardData;
  getSkinName = (key: number): string => this.getData(key).skName;
  getDescKey = (key: number): string => this.getData(key).descKey;
  getEffectArr = (key: number): readonly number[] => this.getData(key).effectArr;
  /**
   * Gives 0 for a slot without a name, but undefined for a pair that the record lacks, such as
   * "2-50"; callers have to take both as no price.
   */
  getCost = (key: number, costType: number, count: number): number | undefined => this.getData(key).cost[`${costType}-${count}`];
  /** Prices from global constants, in the order of the slots; an empty name costs nothing. */
  getCostObj(names: readonly string[]): Record<string, number> {
    // With the two names of the hefu wheel, "1-1" gets the value of the first and "1-10" that of
    // the second; from index 2 on there is no name, so the rest is 0 and no constant is looked up.
    // Names beyond the fifth would be ignored.
    return Object.fromEntries(COST_SLOTS.map((slot, i) => [slot, names[i] ? GlobalUtil.ins().getValue(names[i]) : 0]));
  }
}
