/*
 * Ties four of the happy activities to the role's progress: recharges, the stages of two lines of
 * growth, and a ladder of fights. The reward goals are built from tables and also decide which
 * lists of taken gifts are told. On entering, the client gets the recharged sum and the state of
 * the ladder; after a payment, only the sum.
 */
import * as Activity from '../../../src/ids/activities';
import { FightType_ChallengeActivity16 } from '../../../src/ids/fightTypes';
import { ups } from '../../../src/activity/wonderful/happy/happyTabs';
import { taken } from '../../activity/server/claims';
import { ladderOf } from '../../activity/server/ladder';
import { rechargedIn } from '../../../sandbox/ledger';
import type { Player } from '../../../sandbox/server/Player';
import { forRecharges, reach } from '../../activity/server/goals';
import { lineStage } from '../../aux1/server/lines';
import type { Goals } from '../../../sandbox/server/handlers';

export const runs = {
  opening: [Activity.Activity_HappyChallenge, Activity.Activity_HappyTotalRecharge, Activity.Activity_HappyMountUp, Activity.Activity_HappyWingUp],
};
/**
 * The goals for growth come from the client's own list of tabs, and each reads the stage of its
 * line when asked. An entry added here also appears in takenHappy.
 */
export const rewards: Record<number, Goals> = {
  ...forRecharges(Activity.Activity_HappyTotalRecharge, 'happy_totalrecharge'),
  ...Object.fromEntries(
    Object.entries(ups).map(([activityId, [table, auxType]]) => [activityId, reach(table, 'level', (player) => lineStage(player, auxType))]),
  ),
};
/** The client adds to these lists, and keeps none that it was not told of. */
export const takenHappy = (player: Player): { activityId: number; gift: number[] }[] =>
  Object.keys(rewards).map((id) => ({ activityId: Number(id), gift: taken(player, Number(id)) }));

/**
 * One ladder serves both the fights and the message on entering, so they share its progress.
 */
const ladder = ladderOf(Activity.Activity_HappyChallenge, 'happy_challengeactivity', 'HappyDungeonNty');
export const fights = { [FightType_ChallengeActivity16]: ladder.fights };

const tellRecharged = (player: Player): void =>
  player.push('KuanghuanTotalRechargeInfoNty', { rmb: rechargedIn(player, Activity.Activity_HappyTotalRecharge) });
export const paid = tellRecharged;
export function entered(player: Player): void {
  tellRecharged(player);
  ladder.tell(player);
}
