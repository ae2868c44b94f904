/*
 * Decides which goals of the opening races a player has reached, and tells the client how far the
 * player is. Each family joins three activities, their tables and a function that lists levels by
 * quality; goalsOf makes reward rules of it and tellFamily makes notices, both from the same
 * levels and recharges. For the limited targets the table row picks the test, by its task type.
 * Entering, paying, claiming and beating a boss all end in tellRaces, which sends everything anew.
 */
import { rechargedIn } from '../../sandbox/ledger';
import * as Act from '../../src/ids/activities';
import * as Rank from '../../src/ids/rankTypes';
import * as Aux from '../../src/ids/auxTypes';
import { claim, taken } from '../activity/server/claims';
import { perRun, runs as isRunning } from '../activity/server/calendar';
import { forRecharges, reach } from '../activity/server/goals';
import { companionsOf } from '../aux2/server';
import { raceBy } from '../rank/server';
import { flyLvOf } from '../fly/server';
import { shenqiStages } from '../shenqi/server';
import type { Goals, Handlers, Race } from '../../sandbox/server/handlers';
import { type Player } from '../../sandbox/server/Player';
import { number, rowIds } from '../../sandbox/server/tables';

/** Kinds of targets that the server counts itself. */
const Task_Level = 2;
/**
 * Both numbers serve twice: as the task type in the tables and as the ck in the task notice.
 */
const Task_Recharge = 3;
/** Kinds of targets that tell a list: a quality, and the levels that companions of it have. */
const DETAILED = [1, 6, 7, 11];

type Levels = { ck: number; cv: number }[];
/**
 * Fixes the kind of companion and the field first, and gives a function that reads the player
 * later. A companion without the field counts as 1: quality 4 with no lv gives ck 4, cv 1. A
 * stored 0 stays 0.
 */
const levelsOf =
  (auxType: number, table: string, level: 'lv' | 'skillUpStar' = 'lv') =>
  (player: Player): Levels =>
    companionsOf(player, auxType).map(({ typeId, [level]: cv = 1 }) => ({ ck: number(table, typeId, 'quality'), cv }));
interface Family {
  /** The activities of a family, and their tables. */
  up: number;
  limit: number;
  recharge: number;
  /**
   * The order matters: the target tests read the limit table by its position, index 1.
   */
  tables: readonly [up: string, limit: string, recharge: string];
  levels: (player: Player) => Levels;
}
const families: readonly Family[] = [
  {
    up: Act.Activity_KaifuChangeProUp,
    limit: Act.Activity_KaifuChangeProLimit,
    recharge: Act.Activity_KaifuChangeProRecharge,
    tables: ['zhuanzhi_upgrade', 'zhuanzhi_xianshi_mubiao', 'zhuanzhi_recharge'],
    levels: levelsOf(Aux.AuxType_faxiang, 'faxiang', 'skillUpStar'),
  },
  {
    up: Act.Activity_KaifuXingjunUp,
    limit: Act.Activity_KaifuXingjunLimit,
    recharge: Act.Activity_KaifuXingjunRecharge,
    tables: ['xingjun_paihang_upgrade', 'xingjun_xianshi_mubiao', 'xingjun_recharge'],
    levels: levelsOf(Aux.AuxType_xingjun, 'xingjun'),
  },
  {
    up: Act.Activity_KaifuFlyUp,
    limit: Act.Activity_KaifuFlyLimit,
    recharge: Act.Activity_KaifuFlyRecharge,
    tables: ['feisheng_paihang_upgrade', 'feisheng_xianshi_mubiao', 'feisheng_recharge'],
    // There is one level and no companions here, so a single entry of quality 1 lets the shared
    // sums work. The total is then just the level.
    levels: (player) => [{ ck: 1, cv: flyLvOf(player) }],
  },
  {
    up: Act.Activity_KaifuTianxianUp,
    limit: Act.Activity_KaifuTianxianLimit,
    recharge: Act.Activity_KaifuTianxianRecharge,
    tables: ['tianxian_paihang_upgrade', 'tianxian_xianshi_mubiao', 'tianxian_recharge'],
    levels: levelsOf(Aux.AuxType_tianxian, 'tianxian'),
  },
];

/**
 * The four families bring their twelve ids themselves, so a new family needs no line here for
 * those; its rank and shop activities have to be listed by hand.
 */
export const runs = {
  opening: [
    Act.Activity_KaifuUpRankMount,
    ...families.flatMap(({ up, limit, recharge }) => [up, limit, recharge]),
    Act.Activity_KaifuChangeProRank,
    Act.Activity_KaifuChangeProShop,
    Act.Activity_KaifuJindiHunt,
    Act.Activity_KaifuXunbaoHunt,
    Act.Activity_KaifuFaxiangRank,
    Act.Activity_KaifuXingjunRank,
    Act.Activity_KaifuXingjunShop,
    Act.Activity_KaifuFlyRank,
    Act.Activity_KaifuFlyShop,
    Act.Activity_KaifuTianxianRank,
    Act.Activity_KaifuTianxianShop,
    Act.Activity_KaifuShenqiUp,
    Act.Activity_KaifuShenqiRank,
    Act.Activity_KaifuShenqiShop,
    Act.Activity_KaifuShenqiRecharge,
  ],
};
/**
 * Adds the levels of all qualities; the starting 0 is what a player without companions gets.
 */
const totalLv = (player: Player, { levels }: Family): number => levels(player).reduce((sum, { cv }) => sum + cv, 0);
/** The number that a row asks for; the ascension calls it otherwise. */
const needOf = (table: string, id: number): number => number(table, id, 'condition') || number(table, id, 'condition1');
/** What each kind of target asks for, by the two numbers of its row. */
type Target = (player: Player, family: Family, first: number, second: number) => boolean;
/**
 * One companion must meet both numbers. With levels 6 at quality 5 and 3 at quality 4, asking for
 * quality 4 and level 6 succeeds, but quality 4 and level 7 fails although the sum is 9.
 */
const isOneReached: Target = (player, { levels }, quality, lv) => levels(player).some(({ ck, cv }) => ck >= quality && cv >= lv);
/**
 * Only companions of at least the quality add their levels. With 6 at quality 5 and 3 at quality
 * 4, quality 4 gives 9 and quality 5 gives 6.
 */
const isSumReached: Target = (player, { levels }, quality, lv) => levels(player).reduce((sum, { ck, cv }) => sum + (ck >= quality ? cv : 0), 0) >= lv;
/**
 * Here the two numbers stand the other way round: first how many, then of which quality.
 */
const areOwned: Target = (player, { levels }, count, quality) => levels(player).filter(({ ck }) => ck >= quality).length >= count;
const targets: Readonly<Record<number, Target>> = {
  1: isSumReached,
  // Uses the first number alone, as do the recharges below; the second is passed but ignored.
  [Task_Level]: (player, family, lv) => totalLv(player, family) >= lv,
  [Task_Recharge]: (player, { limit }, yuan) => rechargedIn(player, limit) >= yuan,
  // The same type reads its row differently: for the Xingjun family as a count and a quality, for
  // the others as a quality and a sum of levels.
  6: (player, family, ...numbers) => (family.limit === Act.Activity_KaifuXingjunLimit ? areOwned : isSumReached)(player, family, ...numbers),
  7: isOneReached,
  11: isOneReached,
  // The row that asks for all the others cannot count itself, hence the minus one: with 8 rows, 7
  // must have been taken.
  14: (player, { limit, tables }) => taken(player, limit).length === rowIds(tables[1]).length - 1,
};
/**
 * Every task type in a limit table needs an entry in targets, since a missing one would be called
 * as undefined and throw.
 */
function isTargetReached(player: Player, family: Family, id: number): boolean {
  const [, table] = family.tables;
  return targets[number(table, id, 'task_type')]!(player, family, needOf(table, id), number(table, id, 'condition2'));
}
/**
 * The keys are activity ids, so the results of all families can be merged into one record without
 * touching each other.
 */
const goalsOf = (family: Family): Record<number, Goals> => {
  const [up, limit, recharge] = family.tables;
  return {
    [family.up]: { table: up, earned: (player, id) => totalLv(player, family) >= needOf(up, id) },
    [family.limit]: { table: limit, earned: (player, id) => isTargetReached(player, family, id) },
    ...forRecharges(family.recharge, recharge),
  };
};
/**
 * The boss count is declared further down as a constant. That works because the function here
 * reads it only when a goal is checked, after the module has loaded; reading it directly at this
 * place would throw.
 */
export const rewards: Record<number, Goals> = {
  ...Object.assign({}, ...families.map(goalsOf)),
  [Act.Activity_KaifuJindiHunt]: reach('zhuanzhi_jindi_lieren', 'condition', (player) => hunted(player).bosses),
  [Act.Activity_KaifuShenqiUp]: reach('kaifu_shenqi_upgrade', 'level', (player) => shenqiStages(player)),
  ...forRecharges(Act.Activity_KaifuShenqiRecharge, 'kaifu_shenqi_recharge'),
};

export const races: Record<number, Race> = {
  [Act.Activity_KaifuUpRankMount]: raceBy(Rank.RankType_Mount, 'kaifu_upgraderank'),
  [Act.Activity_KaifuChangeProRank]: raceBy(Rank.RankType_ChangePro, 'zhuanzhi_rank'),
  [Act.Activity_KaifuXunbaoHunt]: raceBy(Rank.RankType_FaxiangXunbao, 'zhuanzhi_xunbao_rank'),
  [Act.Activity_KaifuFaxiangRank]: raceBy(Rank.RankType_Faxiang, 'zhuanzhi_faxiang_rank'),
  [Act.Activity_KaifuXingjunRank]: raceBy(Rank.RankType_Xingjun, 'xingjun_rank'),
  [Act.Activity_KaifuFlyRank]: raceBy(Rank.RankType_Fly, 'feisheng_rank'),
  [Act.Activity_KaifuTianxianRank]: raceBy(Rank.RankType_Tianxian, 'tianxian_rank'),
  [Act.Activity_KaifuShenqiRank]: raceBy(Rank.RankType_Shenqi, 'kaifu_shenqi_rank'),
};

function tellFamily(player: Player, family: Family): void {
  const { up, limit, recharge, levels } = family;
  const hadData = levels(player);
  // The same total goes into the upgrade notice and into the level task, so the two agree.
  const cv = totalLv(player, family);
  const got = (activityId: number): number[] => taken(player, activityId);
  player.push('RankActivityUpgradeNty', { activityId: up, upgradeData: [{ ck: 1, cv }], gotGiftIds: got(up) });
  player.push('RankActivityTaskNty', {
    activityId: limit,
    taskData: [
      { ck: Task_Level, cv },
      { ck: Task_Recharge, cv: rechargedIn(player, limit) },
    ],
    complexTaskData: DETAILED.map((taskId) => ({ taskId, hadData })),
    gotGiftIds: got(limit),
  });
  // Recharges are asked for by activity, so this amount is separate from the one in the limit
  // notice.
  player.push('RankActivityRechargeNty', { activityId: recharge, rmb: rechargedIn(player, recharge), rechargeGifts: got(recharge) });
}
/** Bosses of the forbidden land that the role has beaten. */
const hunted = perRun([Act.Activity_KaifuJindiHunt], () => ({ bosses: 0 }));
/**
 * The count goes up before the telling, so the notice already includes this boss.
 */
export function huntedOne(player: Player): void {
  hunted(player).bosses++;
  tellRaces(player);
}

/** How far the player is in the races of the server's opening; whoever raises what they count calls this. */
export function tellRaces(player: Player): void {
  // One activity stands for the whole group: while it is not running, none of the notices go out,
  // including those of the hunt and of Shenqi.
  if (!isRunning(player, Act.Activity_KaifuXingjunUp)) return;
  for (const family of families) tellFamily(player, family);
  const hunt = Act.Activity_KaifuJindiHunt;
  player.push('RankActivityTaskNty', { activityId: hunt, taskData: [{ ck: 1, cv: hunted(player).bosses }], gotGiftIds: taken(player, hunt) });
  player.push('KaifuShenqiRechargeNty', { rmb: rechargedIn(player, Act.Activity_KaifuShenqiRecharge) });
}
export const entered = tellRaces;
/**
 * Needs no amount from the caller, since the recharges are read from the ledger while telling.
 */
export const paid = tellRaces;

export const handlers: Handlers = {
  RankActivityGetReq: (request, player) => {
    // Claims first, so that the lists of taken rewards sent next are read after the claim.
    claim(request, player);
    tellRaces(player); // before the answer
  },
};
