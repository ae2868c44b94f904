/*
 * Runs the exploration of ruins, where fights in the quarters of an area fill counters until the
 * area's box may be claimed. A fight is paid for when its foes are asked for, and counts only when
 * it is won; a sweep pays and counts in one step. Counters, received boxes and the log live in one
 * record per role and activity run, which both the opening and the festival activity use.
 */
import { Activity_BgRelicExplor, Activity_KaifuRelicExplor } from '../../src/ids/activities';
import { AttrType_Gold } from '../../src/ids/attrTypes';
import { FightType_RelicExplor } from '../../src/ids/fightTypes';
import { perRun } from '../activity/server/calendar';
import { gain } from '../common/server';
import { changeAmount } from '../role/server/role';
import { type FightHost, type Handlers, type OwnClaims, refuse } from '../../sandbox/server/handlers';
import type { Player } from '../../sandbox/server/Player';
import { seconds } from '../../sandbox/server/state';
import { column, number, rowIds } from '../../sandbox/server/tables';

type Pair = [itemId: number, count: number];
const AREAS = 'relics_adventure_big_guanqia';
const QUARTERS = 'relics_adventure_small_guanqia';
const BOXES = 'relics_adventure_box_reward';
const POINTS = 37;
const FINDS = [1001, 1003, 1005];
const FOES = [101, 102, 103];
const LOGS = 50;

/** One exploration is missing to the first box. */
const ruins = perRun([Activity_KaifuRelicExplor, Activity_BgRelicExplor], () => ({
  info: rowIds(AREAS).map((bigGuanqia) => ({
    bigGuanqia,
    isRecGift: false,
    smallGuanqia: rowIds(QUARTERS)
      .filter((id) => number(QUARTERS, id, 'big_id') === bigGuanqia)
      .map((ck, i) => ({ ck, cv: bigGuanqia === 1 ? number(QUARTERS, ck, 'area_time') - (i ? 0 : 1) : 0 })),
  })),
  logs: [] as { time: number; smallGuanqia: number; itemId: number; count: number }[],
}));
/**
 * A quarter names its area in `big_id`; the result is undefined when no area has that id.
 */
const areaOf = (player: Player, quarter: number) => ruins(player).info.find(({ bigGuanqia }) => bigGuanqia === number(QUARTERS, quarter, 'big_id'));
const tell = (player: Player): void => player.push('RelicsGuanqiaInfoNty', { info: ruins(player).info });

/** Pays for an exploration; the gold is gone, won or not. */
function pay(player: Player, quarter: number): void {
  const cost = number(QUARTERS, quarter, 'each_cost');
  // A cost of 0 means that the quarter cannot be explored, and the refusal comes before any gold
  // is taken.
  if (!cost) refuse('top');
  changeAmount(player, AttrType_Gold, -cost);
}
function explore(player: Player, quarter: number): void {
  const found = areaOf(player, quarter)?.smallGuanqia.find(({ ck }) => ck === quarter);
  if (found) found.cv++;
  // Only the first prize is logged; the points that come with it are not.
  const [[itemId, count]] = prizes(player, quarter);
  // The newest entry stands first, and the cut at 50 drops the oldest.
  ruins(player).logs = [{ time: seconds(), smallGuanqia: quarter, itemId, count }, ...ruins(player).logs].slice(0, LOGS);
  tell(player);
}
/**
 * Area 2 gives two of item 1003 and 20 of item 37. An area beyond the third has no find of its
 * own, so both entries are item 37.
 */
const prizes = (_player: Player, quarter: number): [Pair, Pair] => {
  const area = number(QUARTERS, quarter, 'big_id');
  return [
    [FINDS[area - 1] ?? POINTS, 2],
    [POINTS, 10 * area],
  ];
};
const quarters: FightHost = {
  foes(player, quarter) {
    pay(player, quarter);
    // Areas 1 to 3 have their own foe, and any further area falls back to 101.
    return [FOES[number(QUARTERS, quarter, 'big_id') - 1] ?? FOES[0]!];
  },
  prizes,
  fought: (player, quarter, won) => won && explore(player, quarter),
  swept(player, quarter) {
    pay(player, quarter);
    // A sweep has no fight to lose, so it counts at once, as a won fight does.
    explore(player, quarter);
    return prizes(player, quarter);
  },
};

export const runs = { opening: [Activity_KaifuRelicExplor], festival: [Activity_BgRelicExplor] };
export const fights = { [FightType_RelicExplor]: quarters };
export const entered = tell;
/**
 * A claim through the activity takes the same handler as a direct request, so both obey the same
 * conditions.
 */
const boxes: OwnClaims[number] = { table: BOXES, claim: (player, boxId) => handlers.RecRelicsBoxRewardReq!({ boxId }, player) };
export const ownClaims: OwnClaims = { [Activity_KaifuRelicExplor]: boxes, [Activity_BgRelicExplor]: boxes };
export const handlers: Handlers = {
  RecRelicsBoxRewardReq: ({ boxId }, player) => {
    const area = ruins(player).info.find(({ bigGuanqia }) => bigGuanqia === number(BOXES, boxId, 'big_id'));
    // Every quarter must reach its own `area_time`; surplus in one does not make up for another.
    if (!area || area.isRecGift || area.smallGuanqia.some(({ ck, cv }) => cv < number(QUARTERS, ck, 'area_time'))) refuse('unmet');
    area.isRecGift = true;
    tell(player);
    gain(player, column(BOXES, boxId, 'display_reward'));
  },
  ViewRelicsLogReq: (_request, player) => ({ logs: ruins(player).logs }),
};
