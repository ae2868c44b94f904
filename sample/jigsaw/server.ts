import { Activity_KaifuJigsaw } from '../../src/ids/activities';
import { AttrType_Gold } from '../../src/ids/attrTypes';
import { perRun, runs as isRunning } from '../activity/server/calendar';
import { gain } from '../common/server';
import { pairs } from '../../sandbox/growth';
import { changeAmount } from '../role/server/role';
import { type Handlers, type OwnClaims, refuse } from '../../sandbox/server/handlers';
import type { Player } from '../../sandbox/server/Player';
import { column, number, rowIds } from '../../sandbox/server/tables';

export const runs = { opening: [Activity_KaifuJigsaw] };

const PICTURES = 'lcqt_award';
const TASKS = 'lcpt_recharge';
/** Pieces that everybody can light at first. */
const GIVEN = 2;
const own = perRun([Activity_KaifuJigsaw], () => ({
  puzzles: rowIds(PICTURES).map((row) => ({ row, puzzleId: number(PICTURES, row, 'puzzle_id'), lit: 0, activations: GIVEN, rewarded: false })),
  recharges: new Map<number, number>(),
  tasks: [] as number[],
}));
type Puzzle = ReturnType<typeof own>['puzzles'][number];
const buyable = ({ row, lit, activations }: Puzzle): number => column<number[]>(PICTURES, row, 'debris_ids').length - lit - activations;
const puzzleOf = (player: Player, puzzleId: number): Puzzle => own(player).puzzles.find((puzzle) => puzzle.puzzleId === puzzleId) ?? refuse('unmet');

function tell(player: Player): void {
  const { puzzles, recharges, tasks } = own(player);
  if (!isRunning(player, Activity_KaifuJigsaw)) return;
  const all = puzzles.map((puzzle) => ({ ...puzzle, buyable: buyable(puzzle) }));
  player.push('LianChongPuzzleNty', { puzzles: all, recharges: pairs(recharges), tasks });
}
export const entered = tell;
/** Each recharge of a product with tasks lights one more piece. */
export function paid(player: Player, rechargeId: number): void {
  const { puzzles, recharges } = own(player);
  if (!isRunning(player, Activity_KaifuJigsaw) || !rowIds(TASKS).some((id) => number(TASKS, id, 'rmb') === rechargeId)) return;
  recharges.set(rechargeId, (recharges.get(rechargeId) ?? 0) + 1);
  const open = puzzles.find((puzzle) => buyable(puzzle) > 0);
  if (open) open.activations++;
  tell(player);
}

export const ownClaims: OwnClaims = {
  [Activity_KaifuJigsaw]: [
    { table: PICTURES, claim: (player, row) => handlers.GetPuzzleRewardReq!({ puzzleId: number(PICTURES, row, 'puzzle_id') }, player) },
    { table: TASKS, claim: (player, cfgId) => handlers.GetCumulativeRechargeReq!({ cfgId }, player) },
  ],
};
export const handlers: Handlers = {
  ActiveLianChongPuzzleReq: ({ puzzleId }, player) => {
    const puzzle = puzzleOf(player, puzzleId);
    if (puzzle.activations <= 0) refuse('tries');
    puzzle.activations--;
    puzzle.lit++;
    tell(player);
  },
  LianChongBuQianReq: ({ puzzleId, buyCount }, player) => {
    const puzzle = puzzleOf(player, puzzleId);
    if (buyCount < 1 || buyCount > buyable(puzzle)) refuse('tries');
    changeAmount(player, AttrType_Gold, -number(PICTURES, puzzle.row, 'buqian_cost') * buyCount);
    puzzle.activations += buyCount;
    tell(player);
  },
  GetPuzzleRewardReq: ({ puzzleId }, player) => {
    const puzzle = puzzleOf(player, puzzleId);
    if (puzzle.rewarded || puzzle.lit < column<number[]>(PICTURES, puzzle.row, 'debris_ids').length) refuse('unmet');
    puzzle.rewarded = true;
    tell(player);
    gain(player, column(PICTURES, puzzle.row, 'puzzle_reward'));
  },
  GetCumulativeRechargeReq: ({ cfgId }, player) => {
    const { recharges, tasks } = own(player);
    const done = recharges.get(number(TASKS, cfgId, 'rmb')) ?? 0;
    if (tasks.includes(cfgId) || done < (number(TASKS, cfgId, 'count') || Infinity)) refuse('unmet');
    tasks.push(cfgId);
    tell(player);
    gain(player, column(TASKS, cfgId, 'recharge_reward'));
  },
};
