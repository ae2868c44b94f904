/*
 * Exchanges items for the reward of a festival table row, each row up to its `count` per role. The
 * counts live in a map per role, which is pushed whole on entering and after each exchange.
 */
import { Activity_FestivalConvert } from '../src/ids/activities';
import { Status_Code9 } from '../src/ids/statuses';
import { gain, take } from './common';
import { type Handlers, refuse } from './server/handlers';
import { perRole, type Player } from './server/Player';
import { column, number } from './server/tables';

const EXCHANGES = 'festival_exchange_reward';
const exchanged = perRole(() => new Map<number, number>());
const tell = (player: Player): void => player.push('HolidayExchangeNty', { exchangeCount: [...exchanged(player)].map(([ck, cv]) => ({ ck, cv })) });

export const entered = tell;
export const runs = { festival: [Activity_FestivalConvert] };
export const handlers: Handlers = {
  HolidayExchangeRewardReq: ({ cfgId }, player) => {
    const times = exchanged(player).get(cfgId) ?? 0;
    // With a `count` of 2, the requests that find 0 or 1 pass and the third is refused before any
    // item is taken.
    if (times >= number(EXCHANGES, cfgId, 'count')) refuse(Status_Code9);
    for (const [itemId, count] of column<[number, number][]>(EXCHANGES, cfgId, 'items') ?? []) take(player, itemId, count);
    exchanged(player).set(cfgId, times + 1);
    gain(player, column(EXCHANGES, cfgId, 'reward'));
    tell(player);
  },
};
