/*
 * Keeps the server side of the opening activities around mingge and xiantong: which ones run,
 * which goals are earned, and what the player is told. Goals are judged afresh from the bag, the
 * companions, the recharge ledger and the claimed ids; only the number of hunts is counted here,
 * in a record of its own. The two tell functions push the current state on entering, after a
 * payment and after a claim, and push nothing while their upgrade activity is not running.
 */
import { rechargedIn } from '../../sandbox/ledger';
import * as Act from '../../src/ids/activities';
import { AuxType_xiantong } from '../../src/ids/auxTypes';
import { RankType_Mingge, RankType_Xiantong } from '../../src/ids/rankTypes';
import { claim, taken } from '../activity/server/claims';
import { perRun, runs as isRunning } from '../activity/server/calendar';
import { forRecharges, reach } from '../activity/server/goals';
import { companionsOf } from '../aux2/server';
import { minggesOf, qualityOf } from '../mingge/server/bag';
import { minggesWorn } from '../mingge/server/mingge';
import { raceBy } from '../rank/server';
import type { Goals, Handlers } from '../../sandbox/server/handlers';
import type { Player } from '../../sandbox/server/Player';
import { column, number, rowIds } from '../../sandbox/server/tables';

export const runs = {
  opening: [
    Act.Activity_KaifuMinggeUp,
    Act.Activity_KaifuMinggeRank,
    Act.Activity_KaifuMinggeShop,
    Act.Activity_KaifuMinggeRecharge,
    Act.Activity_KaifuMinggeSevenStar,
    Act.Activity_KaifuXiantongUp,
    Act.Activity_KaifuXiantongRank,
    Act.Activity_KaifuXiantongShop,
    Act.Activity_KaifuXiantongRecharge,
    Act.Activity_KaifuXianJun,
  ],
};
/** Of tasks that are worth a number of something, the kinds; the first column names what is counted, or how many. */
const Task_Hunts = 1;
const Task_Owned = 2;
const Task_Levels = 3;
const Task_Others = 9;
const Task_Worn = 10;
const STARS = 'kaifu_mingge_qixinglianzhu';
function isStarReached(player: Player, id: number): boolean {
  const first = number(STARS, id, 'param_1');
  const second = number(STARS, id, 'param_2');
  // Only the exact quality counts here, unlike in reached, where finer ones count too. With
  // param_1 4 and param_2 3, three of quality 4 pass, but two of quality 4 and one of quality 5 do
  // not.
  const ofQuality = (all: readonly { itemId: number }[]): boolean => all.filter((one) => qualityOf(one) === first).length >= second;
  // The checks are wrapped in functions so that only the one for the row's own task type runs.
  const kinds: Record<number, () => boolean> = {
    [Task_Hunts]: () => done(player).hunts >= first,
    [Task_Owned]: () => ofQuality(minggesOf(player)),
    [Task_Levels]: () => minggesOf(player).reduce((sum, { lv }) => sum + lv, 0) >= first,
    [Task_Worn]: () => ofQuality(minggesWorn(player)),
    // This row is the one left out, so with eight rows the other seven must have been claimed, not
    // merely reached.
    [Task_Others]: () => taken(player, Act.Activity_KaifuMinggeSevenStar).length === rowIds(STARS).length - 1,
  };
  // The task type must have a key above, since the call throws for an unknown one.
  return kinds[number(STARS, id, 'task_type')]!();
}
/** Kinds of xianjun tasks that the sample game has. */
const Task_Level = 1;
const Task_Orange = 2;
const Task_Recharge = 3;
const Task_AllOthers = 13;
const XIANJUN = 'kaifu_xiantong_xingjundianhuan';
/**
 * A companion without a level counts as 1, so levels 6, 4 and a missing one give 11. Without
 * companions the sum is 0.
 */
const xiantongLv = (player: Player): number => companionsOf(player, AuxType_xiantong).reduce((sum, { lv = 1 }) => sum + lv, 0);
function isXianjunReached(player: Player, id: number): boolean {
  const [first, second, third] = [1, 2, 3].map((n) => number(XIANJUN, id, `param_${n}`)) as [number, number, number];
  const kinds: Record<number, () => boolean> = {
    [Task_Level]: () => xiantongLv(player) >= first,
    // Needs param_2 companions of exactly quality param_1 with at least param_3 stars, where a
    // missing star count is taken as 1. With 4, 2 and 3, two companions of quality 4 and three
    // stars or more are enough.
    [Task_Orange]: () =>
      companionsOf(player, AuxType_xiantong).filter(
        ({ typeId, skillUpStar = 1 }) => number('xiantong', typeId, 'quality') === first && skillUpStar >= third,
      ).length >= second,
    [Task_Recharge]: () => rechargedIn(player, Act.Activity_KaifuXianJun) >= first,
    [Task_AllOthers]: () => taken(player, Act.Activity_KaifuXianJun).length === rowIds(XIANJUN).length - 1,
  };
  return kinds[number(XIANJUN, id, 'task_type')]!();
}
/**
 * Pairs an activity with the table of its gifts and the check that decides whether a row is
 * earned. The results of forRecharges are spread because they bring their own activity keys, while
 * reach gives a single entry.
 */
export const rewards: Record<number, Goals> = {
  [Act.Activity_KaifuMinggeUp]: {
    table: 'kaifu_mingge_upgrade',
    // The arrow puts off reading reached until a goal is checked. That constant is assigned
    // further down, so reading it while this object is built would throw.
    earned: (player, id) => reached(player, 'kaifu_mingge_upgrade', 'cond').includes(id),
  },
  ...forRecharges(Act.Activity_KaifuMinggeRecharge, 'kaifu_mingge_recharge'),
  [Act.Activity_KaifuMinggeSevenStar]: { table: STARS, earned: isStarReached },
  [Act.Activity_KaifuXiantongUp]: reach('kaifu_xiantong_upgrade', 'level', xiantongLv),
  ...forRecharges(Act.Activity_KaifuXiantongRecharge, 'kaifu_xiantong_recharge'),
  [Act.Activity_KaifuXianJun]: { table: XIANJUN, earned: isXianjunReached },
};

/**
 * tellMingges adds to this count and isStarReached compares it with the hunting goals.
 */
const done = perRun([Act.Activity_KaifuMinggeSevenStar], () => ({ hunts: 0 }));
/** Rows name a quality, and how many of it or finer ones are needed. */
const reached = (player: Player, table: string, name: string): number[] =>
  rowIds(table).filter((id) => {
    // An empty condition becomes quality 0 and count 0, which even an empty bag meets. With [3,
    // 2], a bag of qualities 2, 3 and 5 passes, because two of them are 3 or finer.
    const [quality = 0, count = 0] = column<number[]>(table, id, name);
    return minggesOf(player).filter((one) => qualityOf(one) >= quality).length >= count;
  });

/** How far the player is with mingge; whoever changes these calls it. */
export function tellMingges(player: Player, hunts = 0): void {
  // Added before the check below, so hunts still count for the seven star goals when the upgrade
  // activity is not running.
  done(player).hunts += hunts;
  if (!isRunning(player, Act.Activity_KaifuMinggeUp)) return;
  const all = minggesOf(player);
  // Distinct levels, compared as numbers because the default sort would put 10 before 9. Each
  // becomes an equipNum entry with the mingges at that level or above: levels 3, 3 and 5 give
  // three for 3 and one for 5.
  const levels = [...new Set(all.map(({ lv }) => lv))].toSorted((a, b) => a - b);
  player.push('MinggeRankGiftNty', {
    minggeGotGift: taken(player, Act.Activity_KaifuMinggeUp),
    minggeRecharge: taken(player, Act.Activity_KaifuMinggeRecharge),
    minggeGift: reached(player, 'kaifu_mingge_upgrade', 'cond'),
    safetProductIds: reached(player, 'kaifu_mingge_shop', 'cond_cnt'),
    huntCount: done(player).hunts,
    totalLv: all.reduce((sum, { lv }) => sum + lv, 0),
    qualityNum: [1, 2, 3, 4, 5].map((ck) => ({ ck, cv: all.filter((one) => qualityOf(one) === ck).length })),
    equipNum: levels.map((cv) => ({ ck: all.filter(({ lv }) => lv >= cv).length, cv })),
    qixinglianzhu: taken(player, Act.Activity_KaifuMinggeSevenStar),
  });
  player.push('KaifuMinggeRechargeNty', { rmb: rechargedIn(player, Act.Activity_KaifuMinggeRecharge) });
}
/**
 * The one check on the upgrade activity covers all three messages, those for the recharges and the
 * xianjun tasks included. The task list carries just the two sums, level and recharge.
 */
export function tellXiantongs(player: Player): void {
  if (!isRunning(player, Act.Activity_KaifuXiantongUp)) return;
  player.push('XiantongActivityGiftNty', {
    xiantongGift: taken(player, Act.Activity_KaifuXiantongUp),
    xiantongRecharge: taken(player, Act.Activity_KaifuXiantongRecharge),
  });
  player.push('KaifuXiantongRechargeNty', { rmb: rechargedIn(player, Act.Activity_KaifuXiantongRecharge) });
  player.push('XingjundianhuanTaskNty', {
    taskData: [
      { ck: Task_Level, cv: xiantongLv(player) },
      { ck: Task_Recharge, cv: rechargedIn(player, Act.Activity_KaifuXianJun) },
    ],
    giftIds: taken(player, Act.Activity_KaifuXianJun),
  });
}
export function entered(player: Player): void {
  tellMingges(player);
  tellXiantongs(player);
}
/**
 * A payment changes the recharge sums, so it calls for the same messages as entering does.
 */
export const paid = entered;

export const races = {
  [Act.Activity_KaifuMinggeRank]: raceBy(RankType_Mingge, 'kaifu_mingge_rank'),
  [Act.Activity_KaifuXiantongRank]: raceBy(RankType_Xiantong, 'kaifu_xiantong_rank'),
};
export const handlers: Handlers = {
  // The claim has to come first, because the pushed lists are read from what has been taken. If it
  // throws, nothing is pushed.
  MinggeRankGetReq: (request, player) => {
    const claimed = claim(request, player);
    tellMingges(player); // before the answer
    return claimed;
  },
  XiantongActivityGetReq: (request, player) => {
    const claimed = claim(request, player);
    tellXiantongs(player);
    return claimed;
  },
};
