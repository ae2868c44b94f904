import { Activity_KaifuHappyRebate } from '../../src/ids/activities';
import { runs as isRunning } from '../activity/server/calendar';
import { taken } from '../activity/server/claims';
import { gain } from '../common/server';
import { perRole, type Player } from '../../sandbox/server/Player';
import { column } from '../../sandbox/server/tables';

export const runs = { opening: [Activity_KaifuHappyRebate] };

/** What a role has spent before it came here. */
const EARLIER_GOLD = 520;
const consumed = perRole(() => ({ gold: EARLIER_GOLD }));
const tell = (player: Player, now: number[] = []): void =>
  player.push('KfHappyRebateShopNty', { ids: [...taken(player, Activity_KaifuHappyRebate), ...now], gold: consumed(player).gold });
export const entered = (player: Player): void => tell(player);
export function spent(player: Player, gold: number): void {
  if (!isRunning(player, Activity_KaifuHappyRebate)) return;
  consumed(player).gold += gold;
  tell(player);
}
export const rewards = {
  [Activity_KaifuHappyRebate]: (player: Player, cfgId: number): void => {
    gain(player, column('consume_rebate', cfgId, 'display_reward'));
    tell(player, [cfgId]);
  },
};
