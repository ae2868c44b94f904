import { GlobalUtil } from '../../../common/GlobalUtil';
import type { RewardList } from '../../../common/item/records';
import { TableCfg } from '../../../common/TableCfg';
import { Activity_FestivalOptionalTreasure_5017, Activity_FestivalOptionalTreasure_5043 } from '../../../ids/activities';
import { single } from '../../../platform/single';
import { planOf } from '../../base/ActivityTimes';

/** A prize with its chance in ten thousandths. */
export type ChancedReward = readonly [itemId: number, count: number, chance: number];
interface TypeRow {
  /** The activity whose pool it belongs to. */
  act: number;
  quality: number;
  name: string;
  reward: readonly ChancedReward[];
  /** The number of the particle system on its prizes; 0 for none. */
  effect: number;
}
interface PoolRow {
  plan: number;
  /** Won with the first ten draws; 0 for none. */
  first_item: number;
  skin: string;
}
const POOLS = 'zixuan_xunbao';
const TYPES = 'zixuan_xunbao_type';
/** Places on the tree. */
const PLACES = 10;
const isTree = (activityId: number): boolean => activityId === Activity_FestivalOptionalTreasure_5043;

/** A draw whose prizes the player chooses: one type of each quality. */
export class OptionalTreasureCfg extends TableCfg {
  static ins = single(() => new OptionalTreasureCfg());

  getTreasureVoucherId = (): number => GlobalUtil.ins().getValue('zixuan_lottery_voucher');
  /** The pool of prizes of an activity: only the tree has one of its own. */
  private poolOf = (activityId: number): number => (isTree(activityId) ? activityId : Activity_FestivalOptionalTreasure_5017);
  /** The gift of the first ten draws, 0 for none. */
  getFirstItemId = (activityId: number): number => this.pool(this.poolOf(activityId), planOf(activityId))?.first_item ?? 0;
  /** The skin of the tree. */
  getPskinNameByPlanId = (plan: number): string => this.pool(Activity_FestivalOptionalTreasure_5043, plan)?.skin ?? 'subOptionalWishTreeUISkin';
  /** A plan without a row has that of the first. */
  private pool = (act: number, plan: number): PoolRow | undefined =>
    this.at<PoolRow>(POOLS, { act, plan }) ?? this.at<PoolRow>(POOLS, { act, plan: 1 });
  getTypesByQuality(quality: number, activityId: number): number[] {
    const pool = this.poolOf(activityId);
    return this.ids(TYPES).filter((id) => this.col(TYPES, id, 'act') === pool && this.col(TYPES, id, 'quality') === quality);
  }
  getTitleImg = (quality: number): string => `resource/ui/meishuzi/zixuan_quality${quality}.png`;
  getName = (type: number, _activityId?: number): string => this.typeRow(type)?.name ?? '';
  getReward = (type: number, _activityId?: number): readonly ChancedReward[] => this.typeRow(type)?.reward ?? [];
  getDisplayReward = (types: readonly number[], _activityId?: number): RewardList =>
    types.flatMap((type) => this.getReward(type).map(([itemId, count]) => [itemId, count] as const));
  /** The prizes by the places of the tree, from 1. */
  getShowRewards(types: readonly number[], _activityId?: number): Record<number, { id: number; cnt: number; effect: number }> {
    const prizes = types.flatMap((type) => this.getReward(type).map(([id, cnt]) => ({ id, cnt, effect: this.typeRow(type)?.effect ?? 0 })));
    return Object.fromEntries(prizes.slice(0, PLACES).map((prize, i) => [i + 1, prize]));
  }
  private typeRow = (type: number): TypeRow | undefined => this.row(TYPES, type);
}
