import { Activity_HappyBargainShop, Activity_HappyDiscountShop, Activity_KaifuIntegralHappy } from '../../../src/ids/activities';
import { AttrType_HappyConsumePoints } from '../../../src/ids/attrTypes';
import { runs as isRunning } from '../../activity/server/calendar';
import { changeAmount } from '../../role/server/role';
import { perRole, type Player } from '../../../sandbox/server/Player';
import { number } from '../../../sandbox/server/tables';

export const runs = { opening: [Activity_HappyDiscountShop, Activity_HappyBargainShop, Activity_KaifuIntegralHappy] };

const BASE = 'happy_consume_base';
const consumed = perRole(() => ({ gold: 0 }));
const tell = (player: Player): void => player.push('HappyConsumeNty', consumed(player));
export const entered = tell;
export function spent(player: Player, gold: number): void {
  if (!isRunning(player, Activity_KaifuIntegralHappy)) return;
  const own = consumed(player);
  const step = number(BASE, 1, 'coin');
  const earned = Math.floor((own.gold + gold) / step) - Math.floor(own.gold / step);
  own.gold += gold;
  changeAmount(player, AttrType_HappyConsumePoints, earned * number(BASE, 1, 'score'));
  tell(player);
}
