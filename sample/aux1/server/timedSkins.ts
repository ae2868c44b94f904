import { DAY } from '../../../src/common/timeUnits';
import { AuxType_shenbing } from '../../../src/ids/auxTypes';
import { perRole, type Player } from '../../../sandbox/server/Player';
import { seconds } from '../../../sandbox/server/state';
import { globals, number } from '../../../sandbox/server/tables';

/** Weapon skins that the role has for a time, each with the second at which it ends: 0 for one that stays. They are not taken away again. */
const lent = perRole(() => new Map<number, number>());

function push(player: Player): void {
  const infos = [...lent(player)].map(([skinId, expiredTime]) => ({ skinId, expiredTime }));
  if (infos.length) player.push('LimitSkinInfoNty', { firstType: AuxType_shenbing, infos });
}
export function lendSkin(player: Player, auxType: number, skinId: number): void {
  const lasts = auxType === AuxType_shenbing ? number('shenbingskin', skinId, 'limit_time') : 0;
  if (!lasts) return;
  lent(player).set(skinId, seconds() + lasts);
  push(player);
}

export const entered = push;
/** Prolongs all of them, or keeps them for ever. */
export function paid(player: Player, rechargeId: number): void {
  const { limit_skin_renew_recharge_id, limit_skin_forever_recharge_id, limit_skin_renew_day = 0 } = globals;
  if (rechargeId !== limit_skin_renew_recharge_id && rechargeId !== limit_skin_forever_recharge_id) return;
  for (const [skinId, end] of lent(player)) {
    if (end) lent(player).set(skinId, rechargeId === limit_skin_renew_recharge_id ? end + limit_skin_renew_day * DAY : 0);
  }
  push(player);
}
