/*
 * Offers gift packs and rewards for recharging on days in a row. A payment goes to the packs
 * first, with its recharge id, and then the state of the streaks is pushed. The packs send their
 * own state, so entering has to tell of both.
 */
import * as Activity from '../../src/ids/activities';
import { serverDay, runs as isRunning } from '../activity/server/calendar';
import { taken } from '../activity/server/claims';
import { reach } from '../activity/server/goals';
import { soldPacks } from '../activity/server/soldPacks';
import { rechargedDaysIn, streaks } from '../../sandbox/ledger';
import type { Player } from '../../sandbox/server/Player';
import { number } from '../../sandbox/server/tables';

const { Activity_FestivalSchoolOpenGift: GIFT, Activity_FestivalSchoolOpenContinueRecharge: CONTINUOUS } = Activity;
const packs = soldPacks(GIFT, 'kaixue_gift');
export const runs = { festival: [GIFT, CONTINUOUS] };
const TABLE = 'kaixue_continue_recharge';
/**
 * Each row brings its own rmb threshold, so the streak is worked out for each row by itself.
 */
export const rewards = {
  [GIFT]: packs.claim,
  [CONTINUOUS]: reach(TABLE, 'days', (player, id) => streaks(player, rechargedDaysIn(player, CONTINUOUS), number(TABLE, id, 'rmb')).best, { tell }),
};

/**
 * A declaration, because rewards above already reads it while the module loads.
 */
function tell(player: Player): void {
  if (!isRunning(player, CONTINUOUS)) return;
  player.push('KaixueContinueRechargeNty', {
    continueRmb: [...rechargedDaysIn(player, CONTINUOUS)].map(([ck, cv]) => ({ ck, cv })),
    receiveCfgIds: taken(player, CONTINUOUS),
    day: serverDay(player),
  });
}
export function entered(player: Player): void {
  tell(player);
  packs.tell(player);
}
export const switched = (player: Player): void => tell(player);
export function paid(player: Player, rechargeId: number): void {
  packs.paid(player, rechargeId);
  tell(player);
}
