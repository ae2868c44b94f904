import type { Player } from '../../../sandbox/server/Player';
import { number, rowIds } from '../../../sandbox/server/tables';
import { hasBoughtGold } from '../../recharge/server';
import { perRun, planOf } from './calendar';

interface TripleRecharge {
  /** The product that brought three times its gold; 0 while the offer stands. */
  usedFor: (player: Player) => number;
  /** The gold that a product brings in the offer, which it uses up; 0 without one. */
  multiplied: (player: Player, rechargeId: number) => number;
}
/** One recharge of an activity brings the gold that its table tells. The very first has an offer of its own. */
export function tripleRecharge(activityId: number, table: string): TripleRecharge {
  const offer = perRun([activityId], () => ({ usedFor: 0 }));
  return {
    usedFor: (player) => offer(player).usedFor,
    multiplied(player, rechargeId) {
      if (offer(player).usedFor || !hasBoughtGold(player)) return 0;
      const plan = planOf(player, activityId);
      const row = rowIds(table).find((id) => number(table, id, 'plan') === plan && number(table, id, 'recharge_id') === rechargeId);
      if (!row) return 0;
      offer(player).usedFor = rechargeId;
      return number(table, row, 'gold');
    },
  };
}
