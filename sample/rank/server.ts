/*
 * Builds each ranking anew when it is asked for, from invented strangers and the real players of
 * the server. Strangers get values from their place by power, while a player's row comes from the
 * systems that hold his progress. ranking merges and sorts both; the handlers send its rows or,
 * through standing, a single place, and raceBy hands the same lookup to activities. Worship is the
 * only state kept here.
 */
import { sameId } from '../../src/engine/ids';
import type { Messages } from '../../src/ids/messages';
import { Item_Coin } from '../../src/ids/moneyItems';
import * as Rank from '../../src/ids/rankTypes';
import * as Aux from '../../src/ids/auxTypes';
import { lineExp, lineStage } from '../aux1/server/lines';
import { companionsPower } from '../aux2/server';
import { stagesWon } from '../battle/server/battle';
import { gain } from '../common/server';
import { treasureStars } from '../dungeon/server';
import { hurtOf } from '../festivalBoss/server';
import { drawsRaced } from '../festivalRank/server';
import { roleAttrs as flyAttrs } from '../fly/server';
import { roleAttrs as godEquipAttrs } from '../godEquip/server';
import { roleAttrs as kunAttrs } from '../kun/server';
import { roleAttrs as lingjieAttrs } from '../lingjie/server';
import { roleAttrs as magicAttrs } from '../magic/server';
import { roleAttrs as magicDeviceAttrs } from '../magicDevice/server';
import { roleAttrs as minggeAttrs } from '../mingge/server/mingge';
import { roleAttrs as professionAttrs } from '../profession/server';
import { starsDrawn } from '../qixing/server';
import { powerOf, worthOf } from '../role/server/role';
import { roleAttrs as shenqiAttrs } from '../shenqi/server';
import { pathsWon } from '../teamTrial/server';
import { towersWon } from '../tower/server/tower';
import { floorsWon } from '../tslx/server';
import { spentGold, totalRecharge } from '../../sandbox/ledger';
import { personOf, residents, strangers } from '../../sandbox/people';
import type { Handlers, Race } from '../../sandbox/server/handlers';
import { type Fields, perRole, type Player } from '../../sandbox/server/Player';
import { rowIds } from '../../sandbox/server/tables';

type Person = ReturnType<typeof strangers>[number];
/**
 * The intersections with object strip undefined from the optional fields, so that the row type can
 * be reached.
 */
type Values = Fields<Messages['RankDatasNty']['rankDatas'] & object>['rankMetaDatas'] & object;
const WORSHIP_COINS = 5000;
/** Milliseconds until the strongest, who was worshipped, comes by. */
const COMES = 1500;
/** What the first of the strangers has in each small count, such as stages or draws. */
const BEST = 24;
/** The stage of the first of them in a growth line, which has one more. */
const BEST_STAGE = 4;
/** And the exp within that stage. */
const BEST_EXP = 45;
/** Rankings by the stage of a growth line. */
const lines: Readonly<Record<number, number>> = {
  [Rank.RankType_Mount]: Aux.AuxType_mount,
  [Rank.RankType_Jingling]: Aux.AuxType_jingling,
  [Rank.RankType_Shenbing]: Aux.AuxType_shenbing,
  [Rank.RankType_Wing]: Aux.AuxType_wing,
  [Rank.RankType_Fazhen]: Aux.AuxType_fazhen,
  [Rank.RankType_Xianwei]: Aux.AuxType_xianwei,
  [Rank.RankType_Tongling]: Aux.AuxType_tongling,
  [Rank.RankType_Shouhun]: Aux.AuxType_shouhun,
};
type Count = (player: Player, param1: number) => number;
/**
 * Being listed here also decides what strangers get in rowOf and that param3 shows power. The
 * functions are called inside arrows because qixing/server imports this module in turn: naming
 * starsDrawn directly could read it before it is set, depending on which module loads first.
 */
const smallCounts: Readonly<Record<number, Count>> = {
  [Rank.RankType_Guanqia]: (player) => stagesWon(player),
  [Rank.RankType_XiaoLeiYinSi]: (player) => towersWon(player).temple,
  [Rank.RankType_EightyOne]: (player) => towersWon(player).trials,
  [Rank.RankType_LongWang]: (player) => treasureStars(player),
  [Rank.RankType_Demon]: (player) => towersWon(player).demon,
  [Rank.RankType_Liudaolunhui]: (player) => pathsWon(player),
  [Rank.RankType_TSLX]: (player) => floorsWon(player),
  [Rank.RankType_QiXing]: (player) => starsDrawn(player),
  [Rank.RankType_XiyouXunbao]: (player) => drawsRaced(player),
};
/** Rankings of a companion show the one that their first has; it is a row of its table. */
const companions: Readonly<Record<number, readonly [auxType: number, table: string]>> = {
  [Rank.RankType_Xiantong]: [Aux.AuxType_xiantong, 'xiantong'],
  [Rank.RankType_Xingjun]: [Aux.AuxType_xingjun, 'xingjun'],
  [Rank.RankType_Tianxian]: [Aux.AuxType_tianxian, 'tianxian'],
  [Rank.RankType_Faxiang]: [Aux.AuxType_faxiang, 'faxiang'],
};
/**
 * The power of the companions decides the place, and the table name is needed only for the reply.
 */
const ofCompanions = Object.entries(companions).map(([rankType, [auxType]]) => [rankType, (player: Player) => companionsPower(player, auxType)]);
/** What the role itself has in the others: mostly the power that comes from one growth system. */
const own: Readonly<Record<number, Count>> = {
  [Rank.RankType_TotalFc]: (player) => powerOf(player),
  [Rank.RankType_Shenqi]: (player) => worthOf(shenqiAttrs(player)),
  [Rank.RankType_ShenqiUp]: (player) => worthOf(shenqiAttrs(player)),
  [Rank.RankType_Mingge]: (player) => worthOf(minggeAttrs(player)),
  [Rank.RankType_MinggeUp]: (player) => worthOf(minggeAttrs(player)),
  [Rank.RankType_ChangePro]: (player) => worthOf(professionAttrs(player)),
  [Rank.RankType_Fly]: (player) => worthOf(flyAttrs(player)),
  [Rank.RankType_FlyUp]: (player) => worthOf(flyAttrs(player)),
  [Rank.RankType_GodEquip]: (player) => worthOf(godEquipAttrs(player)),
  [Rank.RankType_GodEquipUp]: (player) => worthOf(godEquipAttrs(player)),
  [Rank.RankType_Magic]: (player) => worthOf(magicAttrs(player)),
  [Rank.RankType_MagicDevice]: (player) => worthOf(magicDeviceAttrs(player)),
  [Rank.RankType_Lingjie]: (player) => worthOf(lingjieAttrs(player)),
  [Rank.RankType_StrangeFire]: (player) => worthOf(kunAttrs(player)),
  [Rank.RankType_TianxianUp]: (player) => companionsPower(player, Aux.AuxType_tianxian),
  [Rank.RankType_FaxiangUp]: (player) => companionsPower(player, Aux.AuxType_faxiang),
  // The one count that uses param1, which here says which boss is meant.
  [Rank.RankType_FestivalBoss]: (player, bossId) => hurtOf(player, bossId),
  [Rank.RankType_Recharge]: (player) => totalRecharge(player),
  [Rank.RankType_Consume]: (player) => spentGold(player),
  ...smallCounts,
  ...(Object.fromEntries(ofCompanions) as Record<number, Count>),
};

/** Everybody of the server, the strongest first. */
const ranked = (player: Player): Person[] =>
  [...strangers(player), ...residents(player).map(selfOf)].toSorted((a, b) => (b.fighting ?? 0) - (a.fighting ?? 0));
/**
 * Gives a player the same shape as a stranger, so that both can stand in one list.
 */
const selfOf = (player: Player): Person => personOf(player, player.role.roleId) as Person;

/**
 * param1 is required because every ranking is sorted by it. who serves to find a player and name
 * the row, and is taken out before sending.
 */
interface Row extends Partial<Values[number]> {
  who: Person;
  param1: number;
}
/** What strangers have in a ranking follows from their own place among each other. */
function rowOf(rankType: number, who: Person, i: number): Row {
  const { lv = 0, fighting = 0 } = who;
  // The mark in param4 begins above level 60: level 60 gives 0 and level 61 gives 1.
  if (rankType === Rank.RankType_Fc) return { who, param1: fighting, param3: lv, param4: lv > 60 ? 1 : 0 };
  if (rankType === Rank.RankType_Lv) return { who, param1: lv, param3: fighting, param4: lv > 60 ? 1 : 0 };
  // Two neighbours share a stage and exp decides between them: i 0 has stage 4 with 45, i 1 stage
  // 4 with 40, and i 7 stage 1 with 10.
  if (lines[rankType]) return { who, param1: BEST_STAGE - Math.floor(i / 2), param4: BEST_EXP - 5 * i };
  // The counts fall by two a place: 24, 22, 20, and 10 for i 7.
  if (smallCounts[rankType]) return { who, param1: BEST - 2 * i, param3: fighting };
  // In the other rankings a quarter of the power serves as the value, so 184,600 becomes 46,150.
  return { who, param1: Math.floor(fighting / 4), param3: rankType === Rank.RankType_FestivalBoss ? fighting : 9 - i };
}
/** A player's own row has what he really has; without that he has no place. */
function ownRow(player: Player, rankType: number, param1: number): Row[] {
  const who = selfOf(player);
  // The 0 has no effect, as rowOf returns for these two types before it uses the index.
  if (rankType === Rank.RankType_Fc || rankType === Rank.RankType_Lv) return [rowOf(rankType, who, 0)];
  const line = lines[rankType];
  // This row is given whatever the stage and exp are, unlike the counts below, which need a value.
  if (line) return [{ who, param1: lineStage(player, line), param4: lineExp(player, line) }];
  const value = own[rankType]?.(player, param1) ?? 0;
  // An empty list adds nothing to the flatMap in ranking, and so the player has no place. A type
  // that own does not know ends here as well, with 0.
  return value ? [{ who, param1: value, param3: smallCounts[rankType] ? who.fighting : 0 }] : [];
}
/**
 * Strangers are sorted by power first, because rowOf derives their values from that index. The
 * last sort goes by param1 and then param4, with a missing param4 as 0. Full ties keep the order
 * of the list, so a stranger with 24 draws stands before a player with 24.
 */
const ranking = (player: Player, rankType: number, param1: number): Row[] =>
  [
    ...strangers(player)
      .toSorted((a, b) => (b.fighting ?? 0) - (a.fighting ?? 0))
      .map((one, i) => rowOf(rankType, one, i)),
    ...residents(player).flatMap((one) => ownRow(one, rankType, param1)),
  ].toSorted((a, b) => b.param1 - a.param1 || (b.param4 ?? 0) - (a.param4 ?? 0));
/** The place of the player in a ranking, 0 for none, and what it goes by. */
function standing(player: Player, rankType: number, param1 = 0): readonly [place: number, value: number] {
  const all = ranking(player, rankType, param1);
  const place = all.findIndex(({ who }) => sameId(who.id, player.role.roleId));
  // Without a row findIndex gives -1, which turns into place 0, and all[-1] is undefined, so the
  // value is 0 too.
  return [place + 1, all[place]?.param1 ?? 0];
}
/** A race of an activity that goes by a ranking. */
export function raceBy(rankType: number, table: string, param1 = 0): Race {
  // The standing is worked out at each call, so a race follows the ranking as it changes. raceBy
  // has to stay a function declaration: qixing/server calls it while loading, which can be before
  // the constants of this module are set.
  return { table, standing: (player) => standing(player, rankType, param1) };
}
const worship = perRole(() => ({ isWorship: false }));

export const dawned = worship.renew;
export const entered = (player: Player): void => player.push('RankWorshipNty', worship(player));

export const handlers: Handlers = {
  /** The rows come before the reply. */
  RankInfoReq: ({ rankType, startIndex, endIndex, param1 }, player) => {
    const all = ranking(player, rankType, param1);
    // Places are numbered before the cut, so a later page keeps its true ranks. Both indexes count
    // from 1 and are included: 11 to 20 becomes slice(10, 20).
    const rankMetaDatas = all.map(({ who, ...row }, i) => ({ rank: i + 1, name: who.name, ...row })).slice(startIndex - 1, endIndex);
    // The last row of the companion's table is the one shown; other rankings send 0.
    const cfgId = companions[rankType] ? rowIds(companions[rankType][1]).at(-1)! : 0;
    // userInfo1st is the first of the whole ranking, even when the rows sent begin further down.
    player.push('RankDatasNty', { rankDatas: { rankType, userInfo1st: all[0]?.who, cfgId, rankMetaDatas } });
  },
  GetRankInfoReq: ({ rankType, param1 }, player) => {
    const [rankValue, value] = standing(player, rankType, param1);
    // param1 of the reply is the player's value, not the param1 that was asked with.
    return { rankType, rankValue, param1: value };
  },
  RankWorshipReq: (_message, player) => {
    // A second request ends here without coins or messages.
    if (worship(player).isWorship) return;
    worship(player).isWorship = true;
    player.push('RankWorshipNty', { isWorship: true });
    gain(player, [[Item_Coin, WORSHIP_COINS]]);
    // The strongest is looked up when the timer fires, so changes of power during the wait still
    // count.
    setTimeout(() => player.push('Top3LoginedInfoNty', { rank: 1, info: ranked(player)[0] }), COMES);
  },
};
