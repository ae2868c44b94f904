import { spentGold } from '../../../sandbox/ledger';
import { Activity_BgBreakGoldEgg } from '../../../src/ids/activities';
import { gain } from '../../common/server';
import { type Handlers, refuse } from '../../../sandbox/server/handlers';
import { perRole, type Player } from '../../../sandbox/server/Player';
import { number, rowIds } from '../../../sandbox/server/tables';

const SHOWN = 'kaifu_gold_egg_displayreward';
const GOLD_PER_EGG = 200;
/** That of the server's first weeks has no name. */
export const runs = { opening: [1085], festival: [Activity_BgBreakGoldEgg] };

const eggs = perRole(() => ({ indexList: [] as number[] }));
const earned = (player: Player): number => Math.min(Math.floor(spentGold(player) / GOLD_PER_EGG), number('kaifu_gold_egg_times_new', 1, 'count'));
function tell(player: Player): void {
  const { indexList } = eggs(player);
  player.push('GoldEggNty', { gold: spentGold(player), totalCount: earned(player), usedCount: indexList.length, indexList });
}
export const entered = tell;
export const spent = tell;
export const handlers: Handlers = {
  BreakGoldEggReq: ({ index }, player) => {
    const { indexList } = eggs(player);
    if (indexList.includes(index) || indexList.length >= earned(player)) refuse('tries');
    indexList.push(index);
    tell(player);
    const prizes = rowIds(SHOWN);
    gain(player, [[number(SHOWN, prizes[index % prizes.length]!, 'itemId'), 1]]);
  },
};
