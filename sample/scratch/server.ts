/*
 * Runs a scratch card activity in which spending earns tries and each try uncovers one card of a
 * board. A request checks the tries, draws a reward that the board does not show yet, hands it out
 * and pushes the new state; the ninth card adds the great prize. Tries used and the board are kept
 * per role and run, while the tries earned are worked out afresh from the ledger.
 */
import { spentIn } from '../../sandbox/ledger';
import { Activity_KaifuGuaGuaLe } from '../../src/ids/activities';
import { beganOn, perRun } from '../activity/server/calendar';
import { gain, give } from '../common/server';
import { type Handlers, refuse } from '../../sandbox/server/handlers';
import type { Player } from '../../sandbox/server/Player';
import { column, number, rowIds } from '../../sandbox/server/tables';

export const runs = { opening: [Activity_KaifuGuaGuaLe] };

const CARDS = 9;
const COUNTS = 'guaguale_cosume_count';
const REWARDS = 'guaguale_reward';
const GREAT = 'guaguale_dajiang';
/** `board`: the rewards that it has uncovered, by card. */
const kept = perRun([Activity_KaifuGuaGuaLe], () => ({ used: 0, board: new Map<number, number>() }));

const spentNow = (player: Player): number => spentIn(player, Activity_KaifuGuaGuaLe);
/**
 * The highest count among the rows reached, not their sum: with rows of 100 for 1 try and 500 for
 * 3, spending 300 earns 1. The 0 covers a role that has reached none.
 */
const earned = (player: Player): number =>
  Math.max(
    0,
    ...rowIds(COUNTS)
      .filter((id) => number(COUNTS, id, 'cousume') <= spentNow(player))
      .map((id) => number(COUNTS, id, 'count')),
  );
function tell(player: Player): void {
  const { used, board } = kept(player);
  player.push('GuagualeNty', { consume: spentNow(player), num: used, count: used, cards: [...board].map(([ck, cv]) => ({ ck, cv })) });
}
export const entered = tell;
export const spent = tell;

/** What a board brings whose cards are all uncovered. */
function greatPrize(player: Player): [itemId: number, count: number][] {
  const day = beganOn(player, Activity_KaifuGuaGuaLe);
  // Takes the first row whose last day has not passed, so the rows must stand in order of days.
  const row = rowIds(GREAT).find((id) => day <= column<[first: number, last: number]>(GREAT, id, 'open_day')[1]);
  return row ? column(GREAT, row, 'reward') : [];
}

export const handlers: Handlers = {
  GuagualeReq: ({ idx }, player) => {
    const state = kept(player);
    // A full board stays visible until the next request, which starts a new one.
    if (state.board.size >= CARDS) state.board.clear();
    if (idx < 1 || idx > CARDS || state.board.has(idx) || state.used >= earned(player)) refuse('tries');
    // A reward comes up once per board at most, so the table needs at least CARDS rows.
    const left = rowIds(REWARDS).filter((id) => ![...state.board.values()].includes(id));
    const id = left[Math.floor(Math.random() * left.length)]!;
    state.board.set(idx, id);
    state.used++;
    give(player, [[number(REWARDS, id, 'item_id'), number(REWARDS, id, 'item_count')]]);
    if (state.board.size === CARDS) gain(player, greatPrize(player));
    tell(player);
    return { num: state.used, count: state.used, cards: [{ ck: idx, cv: id }] };
  },
};
