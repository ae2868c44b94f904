/*
 * Runs the egg hunt: a board of eggs and as many hidden rewards, smashed with one of two kinds of
 * hammer. The draw rules lead to smash, which pays with the hammer, breaks eggs and lays out a new
 * board once the big reward is out. The count of hammers used feeds the goals, and payments are
 * rewarded beside them. All of this reaches the client through tell.
 */
import { RewardNum, UseItemType } from '../../../src/activity/misc/egg/values';
import * as Activity from '../../../src/ids/activities';
import { taken } from '../../activity/server/claims';
import { take } from '../../common/server';
import { pairs } from '../../../sandbox/growth';
import { type DrawRules, refuse } from '../../../sandbox/server/handlers';
import type { Player } from '../../../sandbox/server/Player';
import { column, globals, number, rowIds } from '../../../sandbox/server/tables';
import { perRun } from '../../activity/server/calendar';
import { forPayments, paymentInfos, reach } from '../../activity/server/goals';

const { Activity_KaifuCDLR_1152: HUNT, Activity_KaifuCDLR_1154: GOALS, Activity_KaifuCDLRRecharge: RECHARGE } = Activity;
const BIG = 'lucky_egg_hunt_big_reward';
const SMALL = 'lucky_egg_hunt_small_reward';
const PAYMENTS = 'lucky_egg_hunt_single_recharge';

export const runs = { opening: [HUNT, GOALS, RECHARGE] };

/**
 * The round shifts the egg types by one and moves on to the next big reward, starting over after
 * the last. In round 0 egg 1 has type 1, in round 1 type 2.
 */
const layOut = (round: number) => ({
  eggs: Array.from({ length: RewardNum }, (_, i) => ({ index: i + 1, type: 1 + ((i + round) % RewardNum), isBreak: false })),
  /** The first is the big one. */
  rewards: [1 + (round % rowIds(BIG).length), ...rowIds(SMALL).slice(0, RewardNum - 1)].map((ck) => ({ ck, cv: 0 })),
});
/**
 * In broken stands how often each kind of hammer was used, not how many eggs fell. It outlives the
 * board, so the goals go on counting over rounds.
 */
const hunt = perRun([HUNT], () => ({
  round: 0,
  board: layOut(0),
  broken: new Map<number, number>(),
}));

function tell(player: Player): void {
  const { board, broken } = hunt(player);
  player.push('ActivityTaskBaseNty', { activityId: GOALS, progress: pairs(broken), gift: taken(player, GOALS) });
  player.push('SingleRechargeBaseNty', { activityId: RECHARGE, infos: paymentInfos(player, RECHARGE, PAYMENTS) });
  player.push('KaifuLuckyEggHuntNty', { eggs: board.eggs, rewardIds: board.rewards });
}
export const entered = tell;
export const paid = tell;

/** Any of the rewards that are left. */
function breakOne(player: Player): [itemId: number, count: number] {
  const { rewards } = hunt(player).board;
  const left = rewards.filter(({ cv }) => !cv);
  // Something is left as long as an egg is whole, because each broken egg uses up exactly one
  // reward.
  const won = left[Math.floor(Math.random() * left.length)]!;
  won.cv = 1;
  // Compares the entry itself and not its ck, since a small reward can have the same number as the
  // big one.
  const [reward] = column<[[number, number]]>(won === rewards[0] ? BIG : SMALL, won.ck, 'reward');
  return reward;
}
function smash(player: Player, hammer: number, index: number): [itemId: number, count: number][] {
  const own = hunt(player);
  // The hammer lshch hits the eggs that are still whole, whatever the index; the other hits only
  // the egg asked for.
  const hit = own.board.eggs.filter((egg) => !egg.isBreak && (hammer === UseItemType.lshch || egg.index === index));
  if (!hit.length) refuse('tries');
  // Paid only after it is clear that there is an egg to hit, and one hammer pays for all the hits.
  take(player, globals[hammer === UseItemType.lshch ? 'egg_hunt_item_2' : 'egg_hunt_item_1']!, 1);
  own.broken.set(hammer, (own.broken.get(hammer) ?? 0) + 1);
  const prizes = hit.map((egg) => {
    egg.isBreak = true;
    return breakOne(player);
  });
  // Waits until all hits are done, or the later ones would draw from the new board. The rest of
  // the old board is dropped even if eggs are still whole.
  if (own.board.rewards[0]!.cv) own.board = layOut(++own.round);
  return prizes;
}
/**
 * Takes nothing here, because smash takes the hammer itself.
 */
export const draws: Record<number, DrawRules> = { [HUNT]: { table: SMALL, take: () => {}, prizes: smash, drawn: tell } };
export const rewards = {
  [GOALS]: reach('lucky_egg_hunt_goal', 'count', (player, id) => hunt(player).broken.get(number('lucky_egg_hunt_goal', id, 'type')) ?? 0),
  ...forPayments(RECHARGE, PAYMENTS, { prizes: 'reward', tell }),
};
