import { Activity_LimitActivity_11001 as RECHARGE } from '../../../src/ids/activities';
import { taken } from '../../activity/server/claims';
import { gain } from '../../common/server';
import { totalRecharge } from '../../../sandbox/ledger';
import type { Player } from '../../../sandbox/server/Player';
import { column } from '../../../sandbox/server/tables';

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
