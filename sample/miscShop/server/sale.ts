/*
 * Runs a daily sale in three stages and sells its goods. Entering announces the current stage and
 * the stock, then sets a timer that calls entered again when the stage ends, so the announcements
 * continue by themselves. Purchases are counted per role in bought, from which the remaining stock
 * is derived.
 */
import { DAY } from '../../../src/common/timeUnits';
import { Activity_KaifuSeckillBuy } from '../../../src/ids/activities';
import { gain } from '../../common/server';
import { changeAmount } from '../../role/server/role';
import { refuse } from '../../../sandbox/server/handlers';
import { later, perRole, type Player } from '../../../sandbox/server/Player';
import { seconds, startOfToday } from '../../../sandbox/server/state';
import { number, rowIds } from '../../../sandbox/server/tables';

export const runs = { opening: [Activity_KaifuSeckillBuy] };
/** The number of its shop. */
export const SALE = 62;
const GOODS = 'kaifu_rank_spike_shop';
const STAGES = 3;

const bought = perRole(() => new Map<number, number>());
const left = (player: Player, id: number, column: string): number => number(GOODS, id, column) - (bought(player).get(id) ?? 0);
const tell = (player: Player): void =>
  player.push('LimitSpikeShopNty', {
    shopId: SALE,
    productList: rowIds(GOODS).map((id) => ({ id, lave: left(player, id, 'limit_count'), allLave: left(player, id, 'refresh_count') })),
  });
/**
 * The counts are renewed at dawn and not at a change of stage.
 */
export const dawned = bought.renew;
const turns = perRole(() => ({ next: undefined as NodeJS.Timeout | undefined }));
/** Begins a stage of the sale, which lasts a third of the day. */
export function entered(player: Player): void {
  const today = startOfToday();
  const length = DAY / STAGES;
  // At 10:00 the stage is 36000 / 28800 rounded down, so 1; it is sent as 2 and ends at 16:00.
  const stage = Math.floor((seconds() - today) / length);
  const endTime = today + (stage + 1) * length;
  player.push('LimitSpikeShopStartNty', { shopId: SALE, startTime: today + stage * length, endTime, stage: stage + 1 });
  tell(player);
  // Entering again before the stage ends would otherwise leave two timers running.
  clearTimeout(turns(player).next);
  turns(player).next = later(player, endTime - seconds(), () => entered(player));
}
export function buyOnSale(player: Player, id: number, count: number): { lave: number } {
  const price = number(GOODS, id, 'price');
  // A row without a price cannot be bought, and the count has to fit into what is left: with a
  // limit of 3 and 1 bought, at most 2.
  if (!price || count < 1 || left(player, id, 'limit_count') < count) refuse('tries');
  // Payment comes first, so if it throws, nothing is counted or handed out.
  changeAmount(player, number(GOODS, id, 'attr_type'), -price * count);
  bought(player).set(id, (bought(player).get(id) ?? 0) + count);
  tell(player);
  gain(player, [[number(GOODS, id, 'itemId'), number(GOODS, id, 'count') * count]]);
  return { lave: left(player, id, 'limit_count') };
}
