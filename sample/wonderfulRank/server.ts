/*
 * Ranks the player among invented people of three servers, once by gold spent and once by power
 * gained. No list is stored: each question builds it anew from fixed values and the player's
 * present one. The messages, the ranking pages and the standings in races all go through spenders
 * and fighters, so they agree on the rank.
 */
import { spentIn } from '../../sandbox/ledger';
import { Activity_WonderfulCrossServerConsumeRank as SPENDERS, Activity_WonderfulCrossServerFcRank as FIGHTERS } from '../../src/ids/activities';
import { endOf } from '../activity/server/calendar';
import { claim, taken } from '../activity/server/claims';
import { reach } from '../activity/server/goals';
import { powerGained } from '../role/server/role';
import type { Handlers, Race } from '../../sandbox/server/handlers';
import type { Player } from '../../sandbox/server/Player';
import { strangers } from '../../sandbox/people';

export const runs = { merged: [SPENDERS, FIGHTERS] };

const SERVERS = 3;

/** The people of all servers, from the first place on. */
const field = (player: Player, first: number, step: number) =>
  Array.from({ length: SERVERS }, (_, i) => strangers(player).map(({ name }) => ({ name, serverId: i + 1 })))
    .flat()
    .map((person, i) => ({ ...person, value: first - step * i }));
/**
 * The player is added last and the sort is stable, so a tie goes to the stranger: 9400 gold stands
 * behind 9800 and an equal 9400, which makes third place. The rank is found by object identity, so
 * the rows may be copied only after the sort.
 */
function ranking(player: Player, own: number, first: number, step: number) {
  const me = { name: player.role.roleName, serverId: player.server.id, value: own };
  const all = [...field(player, first, step), me].toSorted((a, b) => b.value - a.value);
  return { rank: all.indexOf(me) + 1, rows: all.map((row, i) => ({ ...row, rank: i + 1 })) };
}
const spenders = (player: Player) => ranking(player, spentIn(player, SPENDERS), 9800, 400);
const fighters = (player: Player) => ranking(player, powerGained(player), 186_000, 7600);

function tell(player: Player): void {
  player.push('CrossServerConsumeNty', { rank: spenders(player).rank, gold: spentIn(player, SPENDERS), endTime: endOf(player, SPENDERS) });
  player.push('CrossServerPkNty', { upFc: powerGained(player), gifts: taken(player, FIGHTERS), rank: fighters(player).rank });
}
export const entered = tell;
export const spent = tell;
/**
 * Rewards by a reached value exist just for the power gained; the spenders appear in races alone.
 */
export const rewards = { [FIGHTERS]: reach('wonderful_crossserverpkfcreward', 'fight', (player) => powerGained(player), { tell }) };

/**
 * Both places count from 1 and both belong to the page.
 */
interface Page {
  startIndex: number;
  endIndex: number;
}
/**
 * For 11 to 20 this cuts from 10 to 20 and gives ten rows. An end beyond the list just gives
 * fewer.
 */
const page = <Row>(rows: readonly Row[], { startIndex, endIndex }: Page): Row[] => rows.slice(startIndex - 1, endIndex);
export const races: Record<number, Race> = {
  [SPENDERS]: { table: 'wonderful_crossserverconsume', standing: (player) => [spenders(player).rank, spentIn(player, SPENDERS)] },
  [FIGHTERS]: { table: 'wonderful_crossserverpk', standing: (player) => [fighters(player).rank, powerGained(player)] },
};
export const handlers: Handlers = {
  // The ranking calls its number value for both races; here it gets the field name that this
  // answer uses, and the next handler does the same with fc.
  CrossServerCsmRankInfoReq: (ask, player) => ({ ranks: page(spenders(player).rows, ask).map(({ value: gold, ...row }) => ({ ...row, gold })) }),
  CrossServerPkRankInfoReq: (ask, player) => ({ ranks: page(fighters(player).rows, ask).map(({ value: fc, ...row }) => ({ ...row, fc })) }),
  CrossServerPkRwdReq: ({ cfgId }, player) => void claim({ activityId: FIGHTERS, cfgId }, player),
};
