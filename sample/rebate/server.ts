import { spentGold } from '../../sandbox/ledger';
import { Activity_KaifuHappyRebate } from '../../src/ids/activities';
import { taken } from '../activity/server/claims';
import { gain } from '../common/server';
import { type Player } from '../../sandbox/server/Player';
import { column } from '../../sandbox/server/tables';

export const runs = { opening: [Activity_KaifuHappyRebate] };

const tell = (player: Player, now: number[] = []): void =>
  player.push('KfHappyRebateShopNty', { ids: [...taken(player, Activity_KaifuHappyRebate), ...now], gold: spentGold(player) });
export const entered = (player: Player): void => tell(player);
export const spent = entered;
export const rewards = {
  [Activity_KaifuHappyRebate]: (player: Player, cfgId: number): void => {
    gain(player, column('consume_rebate', cfgId, 'display_reward'));
    tell(player, [cfgId]);
  },
};
