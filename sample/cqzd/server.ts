/*
 * Runs a score event in which won fights bring points and 180 points take the summit. The progress
 * of a role lies in `events`; who holds the summit is worked out from the score. Fights end in
 * `fought`, which adds points and, on reaching the summit, schedules `end`. `end` pays the prizes,
 * resets the progress and tells the client, so the event can begin again.
 */
import { closesAt, isOn } from '../activity/server/calendar';
import { Activity_KuafuCQZD } from '../../src/ids/activities';
import { FightType_CQZD } from '../../src/ids/fightTypes';
import { asPairs, gain, summed, takeScoreReward } from '../common/server';
import { hasClosed, sharedPrizes } from '../play/server';
import { personOf, strangers } from '../../sandbox/people';
import type { FightHost, Handlers } from '../../sandbox/server/handlers';
import { later, perRole, type Player } from '../../sandbox/server/Player';
import { COIN, column, placePrize } from '../../sandbox/server/tables';
import { strangers as walkers } from '../world/server';

/** The event runs always, and begins anew some seconds after the role has taken the summit from the first of those who walk on its map. */
const SUMMIT = 180;
/**
 * Points for a won fight: three wins make 60, 120 and 180, which is exactly SUMMIT.
 */
const BEATEN = 60;
/** Seconds that a role holds the summit. */
const HOLDS = 15;
/**
 * The countdown sent to the client after a lost fight; a win sends 0.
 */
const STAYS_AWAY = 15;
const CommonInfo_Top1 = 1;

/**
 * A function and not a constant, so that roles never share one object and `end` can reset with new
 * values.
 */
const event = () => ({ score: 0, curAwardedId: 0 });
const events = perRole(event);
const holds = (player: Player): boolean => events(player).score >= SUMMIT;

function tell(player: Player, reenterCountdown = 0): void {
  player.push('CqzdInfoNty', { isOpen: isOn(player, Activity_KuafuCQZD), closeTime: closesAt(player, Activity_KuafuCQZD), reenterCountdown });
  player.push('CqzdScoreRewardNty', events(player));
  // Until the role holds the summit, the first walker is named as its holder, so `walkers` must
  // not be empty.
  player.push('CommonInfoNty', { kvs1: [{ ck: CommonInfo_Top1, cv: holds(player) ? player.role.roleId : walkers[0]!.id }] });
}
export const isDaily = true;
/**
 * `end` finishes with `tell`, so the client learns the present state on either path.
 */
export const entered = (player: Player): void => (hasClosed(player, Activity_KuafuCQZD, events(player).score) ? end : tell)(player);

function ranksOf(player: Player): { roleId: number; name: string; score: number }[] {
  const { roleId, roleName: name } = player.role;
  const [first] = walkers;
  const others = strangers(player).map((one, i) => ({ roleId: one.id, name: one.name, score: 150 - 15 * i }));
  // The first walker stands at 179, just below the summit, so a role with 180 passes him. The sort
  // is stable and the role comes first in the list, so it wins ties.
  const all = [{ roleId, name, score: events(player).score }, { roleId: first!.id, name: first!.name, score: SUMMIT - 1 }, ...others];
  return all.sort((a, b) => b.score - a.score);
}
/**
 * Counts from zero, and is never -1 because `ranksOf` includes the role. `end` adds one, as
 * `placePrize` gets places from one.
 */
const ownIndex = (player: Player): number => ranksOf(player).findIndex(({ roleId }) => roleId === player.role.roleId);
const PLACES = 'cqzd_rank_reward';
/** The row of whoever holds the summit. */
const HOLDER = 0;
function end(player: Player): void {
  const shared = sharedPrizes(Activity_KuafuCQZD, 'cqzd_score_reward', events(player));
  const forPlace = holds(player) ? column<[number, number][]>(PLACES, HOLDER, 'reward') : placePrize(PLACES, ownIndex(player) + 1);
  const rewards = summed([...forPlace, ...shared]);
  gain(player, rewards);
  player.push('CqzdEndNty', { top1Info: holds(player) ? personOf(player, player.role.roleId) : walkers[0], myRewards: asPairs(rewards) });
  // The reset must follow the prizes and the closing message, which both depend on the old score.
  Object.assign(events(player), event());
  tell(player);
}

export const fights: Record<number, FightHost> = {
  [FightType_CQZD]: {
    foes: () => [101, 102],
    prizes: () => [[COIN, 2000]],
    fought: (player, _id, won) => {
      // Read before the points are added, so that only the win that crosses the summit starts the
      // timer. Going from 120 to 180 does; a further win to 240 does not.
      const held = holds(player);
      if (won) events(player).score += BEATEN;
      if (!held && holds(player)) later(player, HOLDS, () => end(player));
      tell(player, won ? 0 : STAYS_AWAY);
    },
  },
};

export const handlers: Handlers = {
  AwardCqzdScoreReq: (_request, player) => {
    // Throws when the score is too low, and then `tell` is not reached.
    takeScoreReward(player, 'cqzd_score_reward', events(player));
    tell(player);
  },
  ViewCqzdRankReq: (_request, player) => player.push('CqzdRankNty', { ranks: ranksOf(player), myRank: ownIndex(player) }),
};
