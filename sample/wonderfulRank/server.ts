import { spentGold } from '../../sandbox/ledger';
import { Activity_WonderfulCrossServerConsumeRank, Activity_WonderfulCrossServerFcRank } from '../../src/ids/activities';
import { DAY } from '../../src/common/timeUnits';
import { markTaken, taken } from '../activity/server/claims';
import { powerGained } from '../role/server/role';
import { gain } from '../common/server';
import { type Handlers, refuse } from '../../sandbox/server/handlers';
import { type Player } from '../../sandbox/server/Player';
import { seconds } from '../../sandbox/server/state';
import { column, number } from '../../sandbox/server/tables';
import { strangers } from '../../sandbox/people';

export const runs = { merged: [Activity_WonderfulCrossServerConsumeRank, Activity_WonderfulCrossServerFcRank] };

const GROWTH = 'wonderful_crossserverpkfcreward';
const SERVERS = 3;
const started = seconds();

/** The people of all servers, from the first place on. */
const field = (player: Player, first: number, step: number) =>
  Array.from({ length: SERVERS }, (_, i) => strangers(player).map(({ name }) => ({ name, serverId: i + 1 })))
    .flat()
    .map((person, i) => ({ ...person, value: first - step * i }));
function ranking(player: Player, own: number, first: number, step: number) {
  const me = { name: player.role.roleName, serverId: player.server.id, value: own };
  const all = [...field(player, first, step), me].toSorted((a, b) => b.value - a.value);
  return { rank: all.indexOf(me) + 1, rows: all.map((row, i) => ({ ...row, rank: i + 1 })) };
}
const spenders = (player: Player) => ranking(player, spentGold(player), 9800, 400);
const fighters = (player: Player) => ranking(player, powerGained(player), 186_000, 7600);

function tell(player: Player, now: number[] = []): void {
  player.push('CrossServerConsumeNty', { rank: spenders(player).rank, gold: spentGold(player), endTime: started + 3 * DAY });
  const gifts = [...taken(player, Activity_WonderfulCrossServerFcRank), ...now];
  player.push('CrossServerPkNty', { upFc: powerGained(player), gifts, rank: fighters(player).rank });
}
export const entered = (player: Player): void => tell(player);
export const spent = entered;

interface Page {
  startIndex: number;
  endIndex: number;
}
const page = <Row>(rows: readonly Row[], { startIndex, endIndex }: Page): Row[] => rows.slice(startIndex - 1, endIndex);
export const handlers: Handlers = {
  CrossServerCsmRankInfoReq: (ask, player) => ({ ranks: page(spenders(player).rows, ask).map(({ value: gold, ...row }) => ({ ...row, gold })) }),
  CrossServerPkRankInfoReq: (ask, player) => ({ ranks: page(fighters(player).rows, ask).map(({ value: fc, ...row }) => ({ ...row, fc })) }),
  CrossServerPkRwdReq: ({ cfgId }, player) => {
    const gifts = taken(player, Activity_WonderfulCrossServerFcRank);
    if (gifts.includes(cfgId) || number(GROWTH, cfgId, 'fight') > powerGained(player)) refuse('unmet');
    markTaken(player, Activity_WonderfulCrossServerFcRank, cfgId);
    tell(player);
    gain(player, column(GROWTH, cfgId, 'reward'));
  },
};
