import * as Activity from '../../../src/ids/activities';
import { FightType_ChallengeActivity16 } from '../../../src/ids/fightTypes';
import { ups } from '../../../src/activity/wonderful/happy/happyTabs';
import { taken } from '../../activity/server/claims';
import { ladderOf } from '../../activity/server/ladder';
import { totalRecharge } from '../../../sandbox/ledger';
import type { Player } from '../../../sandbox/server/Player';

export const runs = {
  opening: [Activity.Activity_HappyChallenge, Activity.Activity_HappyTotalRecharge, Activity.Activity_HappyMountUp, Activity.Activity_HappyWingUp],
};
export const rewards: Record<number, string> = {
  [Activity.Activity_HappyTotalRecharge]: 'happy_totalrecharge',
  ...Object.fromEntries(Object.entries(ups).map(([activityId, [table]]) => [activityId, table])),
};
/** The client adds to these lists, and keeps none that it was not told of. */
export const takenHappy = (player: Player): { activityId: number; gift: number[] }[] =>
  Object.keys(rewards).map((id) => ({ activityId: Number(id), gift: taken(player, Number(id)) }));

const ladder = ladderOf('happy_challengeactivity', 'HappyDungeonNty');
export const fights = { [FightType_ChallengeActivity16]: ladder.fights };

const tellRecharged = (player: Player): void => player.push('KuanghuanTotalRechargeInfoNty', { rmb: totalRecharge(player) });
export const paid = tellRecharged;
export function entered(player: Player): void {
  tellRecharged(player);
  ladder.tell(player);
}
