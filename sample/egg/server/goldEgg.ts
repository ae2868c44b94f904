/*
 * Lets a player break one gold egg for each 200 gold spent during the activity, up to a limit from
 * a table. Spending and entering both lead to tell, which sends the current count; a request to
 * break an egg checks that count, notes the egg and hands out a prize.
 */
import { spentIn } from '../../../sandbox/ledger';
import { Activity_BgBreakGoldEgg } from '../../../src/ids/activities';
import { perRun, planOf } from '../../activity/server/calendar';
import { holds } from '../../activity/server/claims';
import { gain } from '../../common/server';
import { type Handlers, refuse } from '../../../sandbox/server/handlers';
import type { Player } from '../../../sandbox/server/Player';
import { number, rowIds } from '../../../sandbox/server/tables';

const SHOWN = 'kaifu_gold_egg_displayreward';
const GOLD_PER_EGG = 200;
/** The one of the server's first weeks has no name. */
const EGGS = [1085, Activity_BgBreakGoldEgg] as const;
export const runs = { opening: [EGGS[0]], festival: [EGGS[1]] };

const eggs = perRun(EGGS, () => ({ indexList: [] as number[] }));
/** The prizes on show: all of the first weeks' plan, or those of the day. */
const shownTo = (player: Player): number[] =>
  rowIds(SHOWN).filter((row) =>
    planOf(player, Activity_BgBreakGoldEgg)
      ? holds(player, Activity_BgBreakGoldEgg, SHOWN, row)
      : number(SHOWN, row, 'plan') === planOf(player, EGGS[0]),
  );
/**
 * Spending 620 gives 3 eggs, as a started 200 does not count. The table's count caps the result.
 */
const earned = (player: Player): number =>
  Math.min(Math.floor(spentIn(player, ...EGGS) / GOLD_PER_EGG), number('kaifu_gold_egg_times_new', 1, 'count'));
function tell(player: Player): void {
  const { indexList } = eggs(player);
  player.push('GoldEggNty', { gold: spentIn(player, ...EGGS), totalCount: earned(player), usedCount: indexList.length, indexList });
}
export const entered = tell;
export const spent = tell;
export const handlers: Handlers = {
  BreakGoldEggReq: ({ index }, player) => {
    const { indexList } = eggs(player);
    // Refuses an egg that is already broken, and any egg once as many are broken as were earned.
    if (indexList.includes(index) || indexList.length >= earned(player)) refuse('tries');
    // Changes the kept list in place, so tell already reports this egg as used.
    indexList.push(index);
    tell(player);
    const prizes = shownTo(player);
    // The egg's number decides the prize, without chance: with 5 prizes on show, egg 2 takes the
    // third and egg 5 wraps round to the first.
    gain(player, [[number(SHOWN, prizes[index % prizes.length]!, 'itemId'), 1]]);
  },
};
