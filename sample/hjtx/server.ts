/*
 * Plays the server's side of two dice boards, each with its own state for the run of its activity.
 * On the first a throw is paid for, moves the role along a laid out row of cells and gives the
 * prize of each cell it passes; reaching the last cell begins a new layer, and the number of
 * layers unlocks the layer rewards. On the second a role has a daily number of throws round a ring
 * and gets the reward of the cell where it lands. Both push their new state to the client after a
 * throw.
 */
import { PosNum, RollTime, WalkSpeed, WhyGridId } from '../../src/activity/misc/hjtx/values';
import { Activity_KaifuHJTX, Activity_KaifuHuanjingMonopoly } from '../../src/ids/activities';
import { AttrType_Gold } from '../../src/ids/attrTypes';
import { perRun, runs as isRunning } from '../activity/server/calendar';
import { gain, give } from '../common/server';
import { changeAmount } from '../role/server/role';
import { type Handlers, type OwnClaims, refuse } from '../../sandbox/server/handlers';
import { later, type Player } from '../../sandbox/server/Player';
import { column, number, rowIds } from '../../sandbox/server/tables';

const CELLS = 'hjtx_reward';
const COSTS = 'hjtx_dice_cost';
const LAYERS = 'hjtx_pass_reward';
const MONOPOLY = 'kaifu_huanjing_monopoly_reward';
const FREE_THROWS = 5;
/** On the board, which has no others. */
const DAILY_THROWS = 5;
/** The cell with a question mark. */
const UNKNOWN = 11;

export const runs = { opening: [Activity_KaifuHJTX, Activity_KaifuHuanjingMonopoly] };

const throwDie = (): number => 1 + Math.floor(Math.random() * 6);
/**
 * The question mark's row is taken out of the pool, so it lies on its own cell and nowhere else.
 * Steps of five rows spread the others, and each layer shifts them by one: with ten rows, cell 3
 * of layer 2 takes rows[17 % 10], which is rows[7].
 */
function layOut(layer: number): number[] {
  const rows = rowIds(CELLS).filter((id) => id !== WhyGridId);
  return Array.from({ length: PosNum }, (_, cell) => (cell === UNKNOWN ? WhyGridId : rows[(cell * 5 + layer) % rows.length]!));
}
const illusion = perRun([Activity_KaifuHJTX], () => ({
  curSite: 0,
  curLayer: 0,
  freeCount: FREE_THROWS,
  count: 0,
  cfgIds: layOut(0),
  rewardIds: [] as number[],
}));
const monopoly = perRun([Activity_KaifuHuanjingMonopoly], () => ({ index: 1, dice: 0, throws: DAILY_THROWS }));

const tellRewards = (player: Player): void => player.push('HuanjingtanxianRewardNty', { rewardIds: illusion(player).rewardIds });
function tellMonopoly(player: Player): void {
  const { index, dice } = monopoly(player);
  player.push('HuanjingMonopolyNty', { index, dice });
}
/**
 * A new day refills the throws of the monopoly board alone; freeCount of the other board stays as
 * it is.
 */
export const dawned = (player: Player): void => void (monopoly(player).throws = DAILY_THROWS);
export function entered(player: Player): void {
  player.push('HuanjingtanxianNty', illusion(player));
  tellRewards(player);
  tellMonopoly(player);
}

/** What the role pays for its next throw. */
function pay(player: Player): void {
  const own = illusion(player);
  // The first row whose id is above the throws already made sets the price, and past the last row
  // that row goes on holding. Free throws raise count too, so they also move the role towards
  // later rows.
  const tier = rowIds(COSTS).find((id) => id > own.count) ?? rowIds(COSTS).at(-1)!;
  if (own.freeCount > 0) own.freeCount--;
  else changeAmount(player, AttrType_Gold, -number(COSTS, tier, 'gold_cost'));
  own.count++;
}
export const ownClaims: OwnClaims = {
  [Activity_KaifuHJTX]: { table: LAYERS, claim: (player, cfgId) => handlers.HuanjingtanxianRewardReq!({ cfgId }, player) },
};
export const handlers: Handlers = {
  HuanjingtanxianReq: (_request, player) => {
    if (!isRunning(player, Activity_KaifuHJTX)) refuse('closed');
    pay(player);
    const own = illusion(player);
    const point = throwDie();
    // A throw stops at the last cell and loses its surplus. With 16 cells, a 5 thrown on cell 13
    // ends on 15 and passes cells 14 and 15.
    const end = Math.min(own.curSite + point, PosNum - 1);
    const passed = own.cfgIds.slice(own.curSite + 1, end + 1);
    const prizes = passed.map((id): [number, number] => [number(CELLS, id, 'item_id'), number(CELLS, id, 'item_count')]);
    // The last cell and the start are one place: with 16 cells, 15 % 15 gives 0. The prizes were
    // read above, before the new layout replaces cfgIds.
    own.curSite = end % (PosNum - 1);
    if (own.curSite === 0) own.cfgIds = layOut(++own.curLayer);
    give(player, prizes);
    player.push('HuanjingtanxianNty', own);
    const { curSite, curLayer, freeCount, count } = own;
    return { curSite, curLayer, freeCount, count, point, itemList: prizes.map(([itemId, cnt]) => ({ itemId, count: cnt })) };
  },
  HuanjingtanxianRewardReq: ({ cfgId }, player) => {
    const own = illusion(player);
    // curLayer counts finished layers from 0, and each reward can be taken once in a run.
    if (own.rewardIds.includes(cfgId) || own.curLayer < number(LAYERS, cfgId, 'layer_cnt')) refuse('unmet');
    own.rewardIds.push(cfgId);
    tellRewards(player);
    gain(player, column(LAYERS, cfgId, 'reward'));
  },
  HuanjingMonopolyRollReq: (_request, player) => {
    if (!isRunning(player, Activity_KaifuHuanjingMonopoly)) refuse('closed');
    const own = monopoly(player);
    if (!own.throws) refuse('tries');
    own.throws--;
    const dice = throwDie();
    own.dice = dice;
    // Cells count from 1, so one is taken off before the remainder and put back after it. With 24
    // cells, a 5 thrown on 22 gives 26 % 24 + 1 = 3.
    own.index = ((own.index + dice - 1) % rowIds(MONOPOLY).length) + 1;
    tellMonopoly(player);
    const gains = give(player, column(MONOPOLY, own.index, 'reward'));
    later(player, (RollTime + dice * WalkSpeed) / 1000, () => player.push('GainTipsNty', gains)); // once the piece has come there
  },
};
