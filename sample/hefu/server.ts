import { sameId } from '../../src/engine/ids';
import * as Act from '../../src/ids/activities';
import type { Messages } from '../../src/ids/messages';
import { planOf } from '../activity/server/calendar';
import { handlers as claims, taken } from '../activity/server/claims';
import { arenaPlace } from '../arena/server/arena';
import { createDay } from '../gift/server';
import { powerGained } from '../role/server/role';
import { potDraws } from '../hefuDraw/server';
import { personOf, strangers } from '../../sandbox/people';
import { daysWith, rechargedByDay, spentGold, totalRecharge } from '../../sandbox/ledger';
import type { Handlers } from '../../sandbox/server/handlers';
import { type Fields, perRole, type Player } from '../../sandbox/server/Player';
import { column, number, rowIds } from '../../sandbox/server/tables';

/** All of them, from the recharge ranking to the packs of the channels. */
export const runs = { merged: Object.values(Act).filter((id) => id >= Act.Activity_HefuRechargeRank && id <= Act.Activity_HefuFandorGift) };
export const rewards = {
  [Act.Activity_HefuArenaRank]: 'hefu_arena_rankreward',
  [Act.Activity_HefuFestivalRecharge]: 'hefu_total_recharge_reward',
};

/** What a role has done since the merge. */
const progress = perRole(() => ({
  /** By the kind of task. */
  tasks: [1, 2, 3, 4, 5, 6].map((ck) => ({ ck, cv: ck % 2 ? 5 : 1 })),
}));
const daysOf = (player: Player): number => daysWith(rechargedByDay(player));

/** How far the role is in the activities after the merge; whoever moves it on calls this. */
export function tellHefu(player: Player): void {
  const { tasks } = progress(player);
  const loginDay = createDay(player);
  const gold = spentGold(player);
  player.push('HefuRechargeNty', { rmb: totalRecharge(player) });
  player.push('HefuTotalRechargeNty', { rmb: totalRecharge(player), gift: taken(player, Act.Activity_HefuFestivalRecharge) });
  player.push('HefuTotalConsumeNty', { gold });
  player.push('HefuArenaRankNty', { maxRank: arenaPlace(player) });
  player.push('HefuTotalLoginNty', { loginDay });
  player.push('HefuFandorDailyLoginNty', { loginDay });
  player.push('HefuContinuousRechargeNty', { maxContinuousDay: daysOf(player) });
  player.push('HefuFightingSprintNty', { upFc: powerGained(player) });
  player.push('HefuConsumeGiftNty', { gold });
  player.push('HefuActivityTaskNty', { infos: tasks });
}
export const entered = tellHefu;
export const paid = tellHefu;
export const spent = tellHefu;

type Row = Fields<Messages['ActivityRankRow']>;
/** The best value of each ranking; the others have less and less. */
const best: Record<number, number> = {
  [Act.Activity_HefuRechargeRank]: 2000,
  [Act.Activity_HefuFestivalConsumeRank]: 20_000,
  [Act.Activity_HefuLianyaoRank]: 200,
  [Act.Activity_FestivalRechargeRank]: 2400,
  [Act.Activity_WonderfulStrongestFaxiangRank]: 640_000,
};
function ownValue(player: Player, activityId: number): number {
  if ([Act.Activity_HefuRechargeRank, Act.Activity_FestivalRechargeRank].includes(activityId)) return totalRecharge(player);
  if (activityId === Act.Activity_HefuFestivalConsumeRank) return spentGold(player);
  if (activityId === Act.Activity_HefuLianyaoRank) return potDraws(player);
  return activityId === Act.Activity_HefuScoreRank ? scoreOf(player, player.role.roleId) : 0;
}
function rankingOf(player: Player, activityId: number): { activityId: number; myRank: number; myScore: number; ranks: Row[] } {
  const me = player.role.roleId;
  const myScore = ownValue(player, activityId);
  const others = strangers(player).map(({ id, name, fighting = 0 }, i) => ({
    roleId: id,
    name,
    fc: fighting,
    score: activityId === Act.Activity_HefuScoreRank ? scoreOf(player, id) : Math.round((best[activityId] ?? 100) / (i + 1)),
  }));
  const own = { roleId: me, name: player.role.roleName, fc: personOf(player, me)?.fighting ?? 0, score: myScore };
  const ranks = [...others, ...(myScore ? [own] : [])]
    .toSorted((a, b) => b.score - a.score)
    .map((row, i) => ({ ...row, rank: i + 1, serverId: player.server.id }));
  return { activityId, myRank: ranks.findIndex(({ roleId }) => sameId(roleId, me)) + 1, myScore, ranks };
}

/** What a role has reached in each activity that counts for its score: a place, days, or points. */
function resultsOf(player: Player, roleId: number): { ck: number; cv: number }[] {
  const isMe = sameId(roleId, player.role.roleId);
  const place = (activityId: number): number => rankingOf(player, activityId).ranks.find((row) => sameId(row.roleId!, roleId))?.rank ?? 0;
  return [
    { ck: Act.Activity_HefuRechargeRank, cv: place(Act.Activity_HefuRechargeRank) },
    { ck: Act.Activity_HefuFestivalConsumeRank, cv: place(Act.Activity_HefuFestivalConsumeRank) },
    { ck: Act.Activity_HefuTotalLogin, cv: isMe ? createDay(player) : 5 },
    { ck: Act.Activity_HefuContinuousRecharge, cv: isMe ? daysOf(player) : 4 },
    { ck: Act.Activity_HefuArenaRank, cv: isMe ? arenaPlace(player) : place(Act.Activity_HefuRechargeRank) },
    { ck: Act.Activity_HefuActiveTask_7003, cv: 30 },
  ];
}
const scoreOf = (player: Player, roleId: number): number => resultsOf(player, roleId).reduce((sum, { ck, cv }) => sum + worth(player, ck, cv), 0);
/** Tables that give points for a place or for days; all else is points. */
const priced: Record<number, readonly [table: string, covers: (table: string, id: number, value: number) => boolean]> = {
  [Act.Activity_HefuRechargeRank]: ['hefu_recharge_rankreward', inBand],
  [Act.Activity_HefuFestivalConsumeRank]: ['hefu_consume_rankreward', inBand],
  [Act.Activity_HefuArenaRank]: ['hefu_arena_rankreward', (table, id, place) => place > 0 && number(table, id, 'rank') >= place],
  [Act.Activity_HefuContinuousRecharge]: ['hefu_continuous_rechargereward', (table, id, days) => number(table, id, 'day') <= days],
};
function inBand(table: string, id: number, place: number): boolean {
  const [from, to] = column<[number, number]>(table, id, 'ranking');
  return from <= place && place <= to;
}
function worth(player: Player, activityId: number, value: number): number {
  if (!priced[activityId]) return value;
  const [table, covers] = priced[activityId];
  const rows = rowIds(table).filter((id) => number(table, id, 'plan') === planOf(player, activityId) && covers(table, id, value));
  const row = activityId === Act.Activity_HefuContinuousRecharge ? rows.at(-1) : rows[0];
  return row === undefined ? 0 : number(table, row, 'score');
}

export const handlers: Handlers = {
  GetHefuTotalChargeAwardReq: ({ cfgId }, player) => {
    claims.ActivityGetReq!({ activityId: Act.Activity_HefuFestivalRecharge, cfgId }, player);
    tellHefu(player);
  },
  ViewHefuRankReq: ({ activityId }, player) => rankingOf(player, activityId),
  CommonCrossRankReq: ({ activityId }, player) => rankingOf(player, activityId),
  ViewScoreDetailReq: ({ roleId }, player) => ({ roleId, infos: resultsOf(player, roleId) }),
};
