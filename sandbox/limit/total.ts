import { Activity_LimitActivity_11001 as RECHARGE } from '../../src/ids/activities';
import { taken } from '../activity/claims';
import { gain } from '../common';
import { totalRecharge } from '../recharge';
import type { Player } from '../server/Player';
import { column } from '../server/tables';

export const runs = { opening: [RECHARGE] };

/** `now`: the row that is being taken just now; the client hears of claims by this alone. */
const tell = (player: Player, ...now: number[]): void =>
  player.push('ActivityLimitTotalRechargeNty', { rmb: totalRecharge(player), getList: [...taken(player, RECHARGE), ...now] });
export const entered = (player: Player): void => tell(player);
export const paid = entered;
export const rewards = {
  [RECHARGE]: (player: Player, id: number): void => {
    tell(player, id);
    gain(player, column(`limitactivity_${RECHARGE}`, id, 'reward'));
  },
};
