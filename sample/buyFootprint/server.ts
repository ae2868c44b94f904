/*
 * Keeps what each role has dug and bought, and answers the two requests that change it. Both
 * handlers check first, then change the state, then send the whole of it again through tellDigs,
 * which also runs on entering and on practice. The digs allowed are worked out anew from today's
 * activity and the bought ones.
 */
import { Activity_KaifuQiguo } from '../../src/ids/activities';
import { AttrType_Gold } from '../../src/ids/attrTypes';
import { planOf } from '../activity/server/calendar';
import { gain } from '../common/server';
import { activityOf } from '../lilian/server';
import { changeAmount } from '../role/server/role';
import { type Handlers, refuse } from '../../sandbox/server/handlers';
import { perRole, type Player } from '../../sandbox/server/Player';
import { column, globals, number, rowIds } from '../../sandbox/server/tables';

const TREASURES = 'footprint_treasure_reward';
const FOR_SALE = 15;
/**
 * The map leads from the index of a dug place to the row id of the treasure found there, so its
 * size is also the number of digs used.
 */
const digs = perRole(() => ({ bought: 0, dug: new Map<number, number>() }));

/** The digs that a player has: one for each step of today's activity, and what was bought. */
const totalOf = (player: Player): number =>
  digs(player).bought + column<number[]>('footprint_treasure_activity', 1, 'value').filter((need) => need <= activityOf(player)).length;

function tellDigs(player: Player): void {
  const { bought, dug } = digs(player);
  const reward = [...dug].map(([ck, cv]) => ({ ck, cv }));
  player.push('FootPrintTreasureNty', { buyCount: FOR_SALE - bought, totalCount: totalOf(player), usedCount: dug.size, reward });
}
export const dawned = digs.renew;
export const entered = tellDigs;
export const practised = tellDigs;

export const handlers: Handlers = {
  FootPrintExcavateReq: ({ index }, player) => {
    const { dug } = digs(player);
    const plan = planOf(player, Activity_KaifuQiguo);
    const treasures = rowIds(TREASURES).filter((id) => number(TREASURES, id, 'plan') === plan);
    // Places count from 0 and are as many as the plan's treasures: with 12 treasures, index 11
    // passes and 12 is refused.
    if (dug.has(index) || index >= treasures.length || dug.size >= totalOf(player)) refuse('unmet');
    const found = [...dug.values()];
    // Treasures found earlier drop out of the draw, so none comes up twice.
    const hidden = treasures.filter((id) => !found.includes(id));
    const treasure = hidden[Math.floor(Math.random() * hidden.length)]!;
    dug.set(index, treasure);
    tellDigs(player);
    gain(player, column(TREASURES, treasure, 'reward'));
  },
  FootPrintBuyCountReq: ({ count }, player) => {
    // With 12 bought, a count of 3 still passes, while 4 would make 16 and is refused.
    if (count < 1 || digs(player).bought + count > FOR_SALE) refuse('tries');
    changeAmount(player, AttrType_Gold, -count * globals.footprint_buy_count_cost!);
    digs(player).bought += count;
    tellDigs(player);
  },
};
