import * as Activity from '../../src/ids/activities';
import { serverDay, runs as isRunning } from '../activity/server/calendar';
import { taken } from '../activity/server/claims';
import { soldPacks } from '../activity/server/soldPacks';
import { rechargedByDay } from '../../sandbox/ledger';
import type { Player } from '../../sandbox/server/Player';
import { column } from '../../sandbox/server/tables';
import { gain } from '../common/server';

const { Activity_FestivalSchoolOpenGift: GIFT, Activity_FestivalSchoolOpenContinueRecharge: CONTINUOUS } = Activity;
const packs = soldPacks(GIFT, 'kaixue_gift');
export const runs = { festival: [GIFT, CONTINUOUS] };
export const rewards = { [GIFT]: packs.claim, [CONTINUOUS]: claimStreak };

function tell(player: Player, ...now: number[]): void {
  if (!isRunning(player, CONTINUOUS)) return;
  player.push('KaixueContinueRechargeNty', {
    continueRmb: [...rechargedByDay(player)].map(([ck, cv]) => ({ ck, cv })),
    receiveCfgIds: [...taken(player, CONTINUOUS), ...now],
    day: serverDay(player),
  });
}
function claimStreak(player: Player, id: number): void {
  tell(player, id);
  gain(player, column('kaixue_continue_recharge', id, 'reward'));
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
