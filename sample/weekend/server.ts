/*
 * Runs the weekend's board game and its gift packs for one player. A throw or a jump is paid for
 * first, then goOn walks the piece, hands out what was passed, sends the board and returns the
 * reply. Rounds completed on the way count for both the round rewards and the ranking. One board
 * record holds the piece, the claims and the remaining gifts and packs; the tell functions turn
 * its maps into pairs for the client, so they must run after a change.
 */
import { doubleStepsLeft } from '../../src/activity/wonderful/weekend/doubleSteps';
import { PosNum } from '../../src/activity/wonderful/weekend/values';
import { Activity_PlayWeekendMonopoly, Activity_WeekendGiftReward } from '../../src/ids/activities';
import { AttrType_Gold } from '../../src/ids/attrTypes';
import type { Messages } from '../../src/ids/messages';
import { endOf, perRun, runs as isRunning, startOf } from '../activity/server/calendar';
import { gain, give, take } from '../common/server';
import { personOf, strangers } from '../../sandbox/people';
import { changeAmount } from '../role/server/role';
import { type Handlers, type OwnClaims, type Race, refuse } from '../../sandbox/server/handlers';
import type { Fields, Player } from '../../sandbox/server/Player';
import { column, globals, number, rowIds } from '../../sandbox/server/tables';

type Pair = readonly [itemId: number, count: number];
type Walked = Fields<Messages['WeekendZilJumpRes']>;
const CELLS = 'weekend_zillionaire';
const SPECIALS = 'weekend_zillionaire_gen_reward';
const EVENTS = 'weekend_zillionaire_caishen';
const GIFTS = 'weekend_zillionaire_gift';
const LOOPS = 'weekend_zillionaire_turns_reward';
const PACKS = 'weekend_gift';
const PACKS_EACH = 2;
/** How often a throw meets the god of wealth: every fourth one. */
const EVENT_EVERY = 4;

export const runs = {
  opening: [Activity_PlayWeekendMonopoly, Activity_WeekendGiftReward],
  merged: [Activity_PlayWeekendMonopoly, Activity_WeekendGiftReward],
};

/**
 * Takes every fifth row and wraps around: with 24 rows the first cells get rows 0, 5, 10, 15, 20
 * and 1. A row count divisible by 5 would repeat only a fifth of the rows.
 */
const layOut = (): number[] => Array.from({ length: PosNum }, (_, cell) => rowIds(CELLS)[(cell * 5) % rowIds(CELLS).length]!);
/**
 * The packs belong to the other activity, but their counts live in this record and so follow the
 * board game's run. The specials map a cell to its row in the specials table.
 */
const board = perRun([Activity_PlayWeekendMonopoly], () => ({
  site: 0,
  step: 0,
  loop: 0,
  freeCount: globals.weekend_zillionaire_free_count!,
  throws: 0,
  cfgIds: layOut(),
  specials: new Map([
    [5, 1],
    [16, 2],
  ]),
  rewardIds: [] as number[],
  gifts: new Map(rowIds(GIFTS).map((id) => [id, PACKS_EACH])),
  packs: new Map(rowIds(PACKS).map((id) => [id, number(PACKS, id, 'limit_count')])),
}));
const pairs = (map: ReadonlyMap<number, number>): { ck: number; cv: number }[] => [...map].map(([ck, cv]) => ({ ck, cv }));

function tellTime(player: Player): void {
  const startTime = startOf(player, Activity_PlayWeekendMonopoly);
  player.push('WeekendZilActivityInfoNty', { startTime, endTime: endOf(player, Activity_PlayWeekendMonopoly) });
}
/**
 * The pairs must come after the spread, since they replace the map of the same name.
 */
const tellBoard = (player: Player): void => player.push('WeekendZilNty', { ...board(player), specials: pairs(board(player).specials) });
const tellGifts = (player: Player): void =>
  player.push('WeekendZilGiftRewardNty', { rewardIds: board(player).rewardIds, gifts: pairs(board(player).gifts) });
const tellPacks = (player: Player): void => player.push('WeekendGiftNty', { infos: pairs(board(player).packs) });

export function entered(player: Player): void {
  for (const tell of [tellTime, tellBoard, tellGifts, tellPacks]) tell(player);
}
/**
 * Sets the free throws back to the daily number instead of adding to it, so unused ones do not
 * pile up.
 */
export const dawned = (player: Player): void => void Object.assign(board(player), { freeCount: globals.weekend_zillionaire_free_count! });
export const switched = tellTime;

const itemOf = (table: string, id: number): Pair => [number(table, id, 'item_id'), number(table, id, 'item_count')];
/** Moves the piece over so many cells; what lies on them comes along. */
function walk(player: Player, cells: number): Pair[] {
  const own = board(player);
  const doubles = rowIds('weekend_zillionaire_steps_double_reward');
  const prizes: Pair[] = [];
  // Every cell passed pays, not just the last. From cell 3 a throw of 3 visits 4, 5 and 6 and also
  // picks up the special on 5, four prizes in all.
  for (let i = 0; i < cells; i++) {
    own.site = (own.site + 1) % PosNum;
    own.step++;
    // A round is complete on reaching cell 0, even when the piece goes on from there.
    if (own.site === 0) own.loop++;
    // The step is counted before this question, so the factor belongs to the cell just entered.
    // Only the cell's own prize is doubled; a special keeps its count.
    const factor = doubleStepsLeft(doubles, globals.weekend_zillionaire_double_step!, own.step) ? 2 : 1;
    const [itemId, count] = itemOf(CELLS, own.cfgIds[own.site]!);
    prizes.push([itemId, count * factor]);
    if (own.specials.has(own.site)) prizes.push(itemOf(SPECIALS, own.specials.get(own.site)!));
    // A special is gone once picked up, so the next round finds the cell without it.
    own.specials.delete(own.site);
  }
  return prizes;
}
/** The board first, then what was taken. */
function goOn(player: Player, cells: number, more: readonly Pair[] = []): Walked {
  const prizes = [...walk(player, cells), ...more];
  give(player, prizes);
  tellBoard(player);
  // Read after the walk, so the reply shows where the piece stands now.
  const { site, step, loop, freeCount } = board(player);
  return { site, step, loop, freeCount, itemList: prizes.map(([itemId, count]) => ({ itemId, count })) };
}

function ranking(player: Player) {
  const { loop } = board(player);
  const me = { name: player.role.roleName, roleId: player.role.roleId, loop };
  const others = strangers(player).slice(0, 5);
  // The five strangers have 14, 12, 10, 8 and 6 rounds. The player joins only after a first round
  // and is put last before sorting, which keeps the order of equals: with 12 rounds the player
  // ranks third, behind the stranger with 12.
  const ranks = [...others.map(({ id: roleId, name }, i) => ({ name, roleId, loop: 14 - 2 * i })), ...(loop ? [me] : [])]
    .toSorted((a, b) => b.loop - a.loop)
    .map((row, i) => ({ ...row, rank: i + 1 }));
  // A player not in the list is found at -1, which becomes rank 0.
  const myRank = ranks.findIndex(({ roleId }) => roleId === me.roleId) + 1;
  return { ranks, myRank, first: personOf(player, ranks[0]!.roleId)! };
}
export const races: Record<number, Race> = {
  [Activity_PlayWeekendMonopoly]: {
    table: 'weekend_zillionaire_rank',
    need: 'turn_num',
    standing: (player) => [ranking(player).myRank, board(player).loop],
  },
};
/**
 * The handler is looked up when a claim is made, not here, because handlers is defined further
 * down.
 */
export const ownClaims: OwnClaims = {
  [Activity_PlayWeekendMonopoly]: { table: LOOPS, claim: (player, cfgId) => handlers.WeekendZilRewardReq!({ cfgId }, player) },
};
export const handlers: Handlers = {
  WeekendZilThrowReq: ({ point }, player) => {
    const own = board(player);
    if (!isRunning(player, Activity_PlayWeekendMonopoly)) refuse('closed');
    // A chosen face costs an item and leaves the free throws alone. Otherwise a free throw goes
    // first, and gold only when none is left.
    if (point) take(player, globals.weekend_zillionaire_handler_point_item_id!, 1);
    else if (own.freeCount > 0) own.freeCount--;
    else changeAmount(player, AttrType_Gold, -globals.weekend_zillionaire_throw_cost!);
    const face = point || 1 + Math.floor(Math.random() * 6);
    // Chosen throws count too. Events alternate: the fourth throw gives 1 + 1 % 2 = 2, the eighth
    // 1 + 2 % 2 = 1, and those between give 0, no event.
    const event = ++own.throws % EVENT_EVERY ? 0 : 1 + ((own.throws / EVENT_EVERY) % 2);
    return { point: face, event, ...goOn(player, face, event ? [itemOf(EVENTS, event)] : []) };
  },
  WeekendZilJumpReq: ({ costType }, player) => {
    if (!isRunning(player, Activity_PlayWeekendMonopoly)) refuse('closed');
    if (costType === 1) take(player, globals.weekend_zillionaire_jump_item_id!, 1);
    else changeAmount(player, AttrType_Gold, -globals.weekend_zillionaire_jump_cost!);
    // Always ends on cell 0 and completes a round: from cell 4 of 24 it walks 20 cells and
    // collects from each. From cell 0 it goes all the way round.
    return goOn(player, PosNum - board(player).site);
  },
  WeekendZilRankReq: (_request, player) => ranking(player),
  WeekendZilRewardReq: ({ cfgId }, player) => {
    const own = board(player);
    // The row's id doubles as the number of rounds it asks for, so reward 3 needs three rounds.
    if (own.rewardIds.includes(cfgId) || own.loop < cfgId) refuse('unmet');
    own.rewardIds.push(cfgId);
    tellGifts(player);
    gain(player, column(LOOPS, cfgId, 'reward'));
  },
};

export function paid(player: Player, rechargeId: number): void {
  const { gifts } = board(player);
  const giftId = rowIds(GIFTS).find((id) => number(GIFTS, id, 'recharge_id') === rechargeId);
  // A recharge that belongs to no gift, or to one used up, is passed over without a refusal.
  if (!giftId || !gifts.get(giftId)) return;
  gifts.set(giftId, gifts.get(giftId)! - 1);
  gain(player, column(GIFTS, giftId, 'reward'));
  tellGifts(player);
}

export const repeats = [Activity_WeekendGiftReward];
export const rewards = {
  [Activity_WeekendGiftReward]: (player: Player, cfgId: number): void => {
    const { packs } = board(player);
    if (!packs.get(cfgId)) refuse('unmet');
    // The price comes off before the count goes down, so a refusal at this point leaves the pack
    // available.
    changeAmount(player, AttrType_Gold, -number(PACKS, cfgId, 'price'));
    packs.set(cfgId, packs.get(cfgId)! - 1);
    tellPacks(player);
    gain(player, column(PACKS, cfgId, 'reward'));
  },
};
