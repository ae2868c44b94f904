/*
 * Credits points for a payment while the spending rank activity runs. The row is found by the
 * activity's current plan together with the recharge id, so the same purchase can be worth
 * different points under another plan.
 */
import { Activity_KaifuConsumeRank } from '../../../src/ids/activities';
import { AttrType_HaoliPoints } from '../../../src/ids/attrTypes';
import { planOf } from '../../activity/server/calendar';
import { changeAmount } from '../../role/server/role';
import type { Player } from '../../../sandbox/server/Player';
import { number, rowIds } from '../../../sandbox/server/tables';

export const runs = { opening: [Activity_KaifuConsumeRank] };

const POINTS = 'haolijifen';
export function paid(player: Player, rechargeId: number): void {
  const plan = planOf(player, Activity_KaifuConsumeRank);
  const row = rowIds(POINTS).find((id) => number(POINTS, id, 'plan') === plan && number(POINTS, id, 'recharge_id') === rechargeId);
  // A payment without a matching row gives no points.
  if (row) changeAmount(player, AttrType_HaoliPoints, number(POINTS, row, 'points'));
}
