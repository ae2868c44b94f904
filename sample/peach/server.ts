/*
 * Runs a peach tree that two activities share. Fertilizing raises the grade of peaches, picking
 * turns them into prizes by grade, and the number of picks unlocks the rewards. Requests change
 * the tree in place and push it whole. Claimed rewards are not part of the tree but are read from
 * the claims of both activities.
 */
import { PeachType } from '../../src/activity/misc/peach/PeachPartyUtil';
import { Activity_BgPeachParty, Activity_KaifuPeachParty } from '../../src/ids/activities';
import { AttrType_Gold } from '../../src/ids/attrTypes';
import { perRun } from '../activity/server/calendar';
import { taken } from '../activity/server/claims';
import { reach } from '../activity/server/goals';
import { gain } from '../common/server';
import { changeAmount } from '../role/server/role';
import { type Goals, type Handlers, refuse } from '../../sandbox/server/handlers';
import type { Player } from '../../sandbox/server/Player';
import { column, number, rowIds } from '../../sandbox/server/tables';

type Pair = [itemId: number, count: number];
const BASE = 'peach_party_base';
const TIMES = 'peach_party_times_reward';
const PEACHES = 'peach_party_peach_reward';
const PLAN = 1;
const FREE = 3;
/** The picks that a new role has behind it, so that the first reward is near. */
const PICKED = 44;

/**
 * Eight peaches with the slots 0 to 7 and the starting grades 1, 2, 3, 1, 2, 3, 1, 2.
 */
const tree = perRun([Activity_KaifuPeachParty, Activity_BgPeachParty], () => ({
  pickTimes: PICKED,
  peach: Array.from({ length: 8 }, (_, ck) => ({ ck, cv: 1 + (ck % 3) })),
  freeFertilizationTimes: FREE,
}));
const tell = (player: Player): void => {
  const gifts = [Activity_KaifuPeachParty, Activity_BgPeachParty].flatMap((id) => taken(player, id));
  player.push('PeachUserInfoNty', { info: { ...tree(player), gifts } });
};
export const entered = tell;

export const runs = { opening: [Activity_KaifuPeachParty], festival: [Activity_BgPeachParty] };
/** Both share one tree and its gifts. */
const picks = (other: number): Goals =>
  reach(TIMES, 'times', (player, id) => (taken(player, other).includes(id) ? 0 : tree(player).pickTimes), { prizes: 'display', tell });
/**
 * Each activity is given the other's id: a reward claimed there counts as 0 picks here, so it
 * cannot be had twice.
 */
export const rewards = { [Activity_KaifuPeachParty]: picks(Activity_BgPeachParty), [Activity_BgPeachParty]: picks(Activity_KaifuPeachParty) };

/**
 * Every grade a peach can reach needs a row in this table, as the search result is used unchecked.
 */
const prizesOf = (grade: number): Pair[] =>
  column(
    PEACHES,
    rowIds(PEACHES).find((id) => number(PEACHES, id, 'lv') === grade)!,
    'display_reward',
  );
const pay = (player: Player, price: string): void => changeAmount(player, AttrType_Gold, -number(BASE, PLAN, price));

export const handlers: Handlers = {
  /** Fertilizes the peaches: one in two grows. */
  FertilizationReq: (_request, player) => {
    const own = tree(player);
    // Peaches of the highest grade are left out, so none grows past it.
    const growing = own.peach.filter(({ cv }) => cv < PeachType.xian);
    // Refused before a free turn or gold is used up.
    if (!growing.length) refuse('unmet');
    if (own.freeFertilizationTimes > 0) own.freeFertilizationTimes--;
    else pay(player, 'fertilizationCost');
    // Goes by place in the list of growing peaches, not by slot: of 5 growing, the first, third
    // and fifth gain a grade. A single one always grows.
    growing.forEach((peach, i) => (peach.cv += i % 2 === 0 ? 1 : 0));
    tell(player);
  },
  /** Picks a peach; a new one grows in its place. */
  PickPeachReq: ({ index }, player) => {
    const own = tree(player);
    // An index of -1 picks the whole tree, for one price of its own.
    const picked = own.peach.filter(({ ck }) => index === -1 || ck === index);
    pay(player, index === -1 ? 'oneKeyPickCost' : 'pickCost');
    // Read before the next line resets the grades, on which the prizes depend.
    const prizes = picked.flatMap(({ cv }) => prizesOf(cv));
    for (const peach of picked) peach.cv = 1;
    // Every peach counts: picking all 8 takes 44 to 52.
    own.pickTimes += picked.length;
    tell(player);
    gain(player, prizes);
  },
};
