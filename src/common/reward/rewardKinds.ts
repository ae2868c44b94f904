import { FightType_Demon, FightType_EightyOne, FightType_JZWD } from '../../ids/fightTypes';
import * as Net from '../../ids/netMessages';
import { single } from '../../platform/single';
import { BOX_STARS } from '../../pve/dungeon/LongWangMgr';
import type { RewardList } from '../item/records';

export const RewardType_TreasureDungeon = 1;
export const RewardType_FirstPass = 2;
export const RewardType_GuildIncense = 3;
export const RewardType_Guaji = 4;
export const RewardType_Salary = 5;
export const RewardType_ArenaSeason = 6;
export const RewardType_WorldLv = 7;
export const RewardType_DemonFirstPass = 8;
export const RewardType_TreasureLeader = 9;
export const RewardType_Expedition = 10;
export const RewardType_EightDayTarget = 11;
export const RewardType_FestivalBoss = 12;
export const RewardType_JZWD = 13;
export const RewardType_Assist = 14;

/** Which reward the panel shows. */
export interface RewardAsk {
  rewardId: number;
  rewardType: number;
  /** Whom the player has assisted. */
  assistType?: number;
  rewardIndex?: number;
}
/** What is in it, and how far the player has come. */
export interface RewardState {
  rewardDate: RewardList;
  passCount?: number;
  curCount?: number;
  /** Drawn already. */
  isGet?: boolean;
}
/** Each feature registers the sources of its reward types in its `feature.ts`. */
export type RewardSource = (ask: RewardAsk) => RewardState;
export const rewardSources = single((): Record<number, RewardSource> => ({}));

interface Claim {
  request: readonly [id: number, params: (ask: Required<Pick<RewardAsk, 'rewardId' | 'rewardIndex'>>) => object | undefined];
  /** A button says that the player has not come far enough; otherwise there is none. */
  notReached?: true;
}
const passed = (fightType: number): Claim['request'] => [Net.NetMsg_DUNGEON_onDungeonAward, ({ rewardId }) => ({ fightType, param1: rewardId })];

/** Rewards that are drawn in the panel; the others are only looked at. */
export const claims: Readonly<Record<number, Claim>> = {
  [RewardType_TreasureDungeon]: {
    request: [Net.NetMsg_DUNGEON_DragonGet, ({ rewardId, rewardIndex }) => ({ id: rewardId, type: BOX_STARS * rewardIndex })],
  },
  [RewardType_FirstPass]: { request: passed(FightType_EightyOne) },
  [RewardType_GuildIncense]: { request: [Net.NetMsg_GUILD_CommonRewardGet, ({ rewardId }) => ({ awardId: rewardId })], notReached: true },
  [RewardType_Salary]: { request: [Net.NetMsg_LILIAN_GuanzhiRewardDraw, () => undefined] },
  [RewardType_DemonFirstPass]: { request: passed(FightType_Demon) },
  [RewardType_JZWD]: { request: passed(FightType_JZWD), notReached: true },
};
