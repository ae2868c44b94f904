/*
 * Serves the activities after a merge of servers: it reports progress, ranks the role among
 * strangers and turns results into a total score. Amounts come from the ledger and other features
 * on each call, so nothing is stored here. rankingOf gives places, resultsOf gathers places and
 * days, worth prices them by table, and scoreOf adds them up. That total is itself the value of
 * one more ranking, so the functions call each other in a circle that ends because resultsOf asks
 * only for other rankings.
 */
import { sameId } from '../../src/engine/ids';
import * as Act from '../../src/ids/activities';
import type { Messages } from '../../src/ids/messages';
import { planOf } from '../activity/server/calendar';
import { claim, taken } from '../activity/server/claims';
import { forRecharges } from '../activity/server/goals';
import { arenaPlace } from '../arena/server/arena';
import { powerGained } from '../role/server/role';
import { tasksOf } from '../hefuLists/server';
import { potDraws } from '../hefuDraw/server';
import { personOf, strangers } from '../../sandbox/people';
import { loginDaysIn, rechargedDaysIn, rechargedIn, spentIn, streaks } from '../../sandbox/ledger';
import type { Goals, Handlers, Race } from '../../sandbox/server/handlers';
import type { Fields, Player } from '../../sandbox/server/Player';
import { column, number, rowIds } from '../../sandbox/server/tables';
import { companionsPower } from '../aux2/server';
import { AuxType_faxiang } from '../../src/ids/auxTypes';

/** All of them, from the recharge ranking to the packs of the channels. */
export const runs = { merged: Object.values(Act).filter((id) => id >= Act.Activity_HefuRechargeRank && id <= Act.Activity_HefuFandorGift) };
export const rewards: Record<number, Goals> = {
  [Act.Activity_HefuArenaRank]: {
    table: 'hefu_arena_rankreward',
    // A smaller place is better: third place earns the rows for rank 3 and for all larger ranks.
    earned: (player, id) => arenaPlace(player) <= number('hefu_arena_rankreward', id, 'rank'),
  },
  ...forRecharges(Act.Activity_HefuFestivalRecharge, 'hefu_total_recharge_reward'),
};

const streakOf = (player: Player): number => streaks(player, rechargedDaysIn(player, Act.Activity_HefuContinuousRecharge)).best;

/** How far the role is in the activities after the merge; whoever moves it on calls this. */
export function tellHefu(player: Player): void {
  player.push('HefuRechargeNty', { rmb: rechargedIn(player, Act.Activity_HefuRechargeRank) });
  player.push('HefuTotalRechargeNty', {
    rmb: rechargedIn(player, Act.Activity_HefuFestivalRecharge),
    gift: taken(player, Act.Activity_HefuFestivalRecharge),
  });
  player.push('HefuTotalConsumeNty', { gold: spentIn(player, Act.Activity_HefuFestivalConsumeRank) });
  player.push('HefuArenaRankNty', { maxRank: arenaPlace(player) });
  player.push('HefuTotalLoginNty', { loginDay: loginDaysIn(player, Act.Activity_HefuTotalLogin) });
  player.push('HefuFandorDailyLoginNty', { loginDay: loginDaysIn(player, Act.Activity_HefuDailyLogin) });
  player.push('HefuContinuousRechargeNty', { maxContinuousDay: streakOf(player) });
  player.push('HefuFightingSprintNty', { upFc: powerGained(player) });
  player.push('HefuConsumeGiftNty', { gold: spentIn(player, Act.Activity_HefuRechargeHaoli) });
  player.push('HefuActivityTaskNty', { infos: tasksOf(player) });
}
/**
 * The same function answers all four events, so any of them sends the whole progress again.
 */
export const entered = tellHefu;
export const paid = tellHefu;
export const spent = tellHefu;
export const practised = tellHefu;

type Row = Fields<Messages['ActivityRankRow']>;
/** The best value of each ranking; the others have less and less. */
const best: Record<number, number> = {
  [Act.Activity_HefuRechargeRank]: 2000,
  [Act.Activity_HefuFestivalConsumeRank]: 20_000,
  [Act.Activity_HefuLianyaoRank]: 200,
  [Act.Activity_FestivalRechargeRank]: 2400,
  [Act.Activity_WonderfulStrongestFaxiangRank]: 640_000,
};
/**
 * An activity without a rule here counts as 0, which keeps the role out of its ranking.
 */
function ownValue(player: Player, activityId: number): number {
  if ([Act.Activity_HefuRechargeRank, Act.Activity_FestivalRechargeRank].includes(activityId)) return rechargedIn(player, activityId);
  if (activityId === Act.Activity_HefuFestivalConsumeRank) return spentIn(player, activityId);
  if (activityId === Act.Activity_HefuLianyaoRank) return potDraws(player);
  if (activityId === Act.Activity_WonderfulStrongestFaxiangRank) return companionsPower(player, AuxType_faxiang);
  // Leads back into rankingOf through resultsOf. Adding the score ranking to the places that
  // resultsOf looks up would make this recursion endless.
  return activityId === Act.Activity_HefuScoreRank ? scoreOf(player, player.role.roleId) : 0;
}
function rankingOf(player: Player, activityId: number): { activityId: number; myRank: number; myScore: number; ranks: Row[] } {
  const me = player.role.roleId;
  const myScore = ownValue(player, activityId);
  // Strangers share out the best value by position: from 2000 they get 2000, 1000, 667 and so on,
  // starting from 100 where no best value is set. In the score ranking they are scored like the
  // player.
  const others = strangers(player).map(({ id, name, fighting = 0 }, i) => ({
    roleId: id,
    name,
    fc: fighting,
    score: activityId === Act.Activity_HefuScoreRank ? scoreOf(player, id) : Math.round((best[activityId] ?? 100) / (i + 1)),
  }));
  const own = { roleId: me, name: player.role.roleName, fc: personOf(player, me)?.fighting ?? 0, score: myScore };
  // A role with nothing to show is left out, so myRank becomes 0. With 1500 recharged it comes
  // second, between 2000 and 1000. On a tie the strangers stay ahead, since the sort keeps the
  // order of equals.
  const ranks = [...others, ...(myScore ? [own] : [])]
    .toSorted((a, b) => b.score - a.score)
    .map((row, i) => ({ ...row, rank: i + 1, serverId: player.server.id }));
  return { activityId, myRank: ranks.findIndex(({ roleId }) => sameId(roleId, me)) + 1, myScore, ranks };
}

const byScore = (activityId: number, table: string): Record<number, Race> => ({
  [activityId]: {
    table,
    need: 'cond',
    // Worked out anew when asked, so the place and the score belong to the same moment.
    standing(player) {
      const { myRank, myScore } = rankingOf(player, activityId);
      return [myRank, myScore];
    },
  },
});
export const races: Record<number, Race> = {
  ...byScore(Act.Activity_HefuRechargeRank, 'hefu_recharge_rankreward'),
  ...byScore(Act.Activity_HefuFestivalConsumeRank, 'hefu_consume_rankreward'),
  ...byScore(Act.Activity_HefuScoreRank, 'hefu_master_rankreward'),
  ...byScore(Act.Activity_HefuLianyaoRank, 'hefu_lianyao_rank_reward'),
  ...byScore(Act.Activity_FestivalRechargeRank, 'holiday_recharge_rank_reward'),
  ...byScore(Act.Activity_WonderfulStrongestFaxiangRank, 'new_wonderful_strongest_faxiang_rank'),
};

/** What a role has reached in each activity that counts for its score: a place, days, or points. */
function resultsOf(player: Player, roleId: number): { ck: number; cv: number }[] {
  const isMe = sameId(roleId, player.role.roleId);
  // Gives 0 for a role that isn't in the ranking, which no band starting at 1 covers.
  const place = (activityId: number): number => rankingOf(player, activityId).ranks.find((row) => sameId(row.roleId!, roleId))?.rank ?? 0;
  // What can't be counted for a stranger is filled in: 5 login days, a streak of 4, and the place
  // in the recharge ranking instead of the arena. The last entry is 30 for everyone.
  return [
    { ck: Act.Activity_HefuRechargeRank, cv: place(Act.Activity_HefuRechargeRank) },
    { ck: Act.Activity_HefuFestivalConsumeRank, cv: place(Act.Activity_HefuFestivalConsumeRank) },
    { ck: Act.Activity_HefuTotalLogin, cv: isMe ? loginDaysIn(player, Act.Activity_HefuTotalLogin) : 5 },
    { ck: Act.Activity_HefuContinuousRecharge, cv: isMe ? streakOf(player) : 4 },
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
/**
 * Both ends belong to the band, so [2, 3] covers second and third place.
 */
function inBand(table: string, id: number, place: number): boolean {
  const [from, to] = column<[number, number]>(table, id, 'ranking');
  return from <= place && place <= to;
}
/**
 * Results without a price table are points as they are, so 5 login days give 5. The others look
 * only at rows of the activity's current plan, and a result that no row covers gives 0.
 */
function worth(player: Player, activityId: number, value: number): number {
  if (!priced[activityId]) return value;
  const [table, covers] = priced[activityId];
  const rows = rowIds(table).filter((id) => number(table, id, 'plan') === planOf(player, activityId) && covers(table, id, value));
  // A streak meets each row up to its length, so the last match is the best one: rows for 1, 3 and
  // 5 days with a streak of 4 give the row for 3. Places take the first match. Both depend on the
  // order of the table's rows.
  const row = activityId === Act.Activity_HefuContinuousRecharge ? rows.at(-1) : rows[0];
  return row === undefined ? 0 : number(table, row, 'score');
}

export const handlers: Handlers = {
  GetHefuTotalChargeAwardReq: ({ cfgId }, player) => {
    claim({ activityId: Act.Activity_HefuFestivalRecharge, cfgId }, player);
    // Sent after the claim, so that the list of taken gifts includes the new one.
    tellHefu(player);
  },
  ViewHefuRankReq: ({ activityId }, player) => rankingOf(player, activityId),
  CommonCrossRankReq: ({ activityId }, player) => rankingOf(player, activityId),
  // Shows the very entries that scoreOf adds up, before worth turns them into points.
  ViewScoreDetailReq: ({ roleId }, player) => ({ roleId, infos: resultsOf(player, roleId) }),
};
