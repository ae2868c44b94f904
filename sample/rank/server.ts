import { sameId } from '../../src/engine/ids';
import type { Messages } from '../../src/ids/messages';
import * as Rank from '../../src/ids/rankTypes';
import { gain } from '../common/server';
import { personOf, strangers } from '../../sandbox/people';
import type { Handlers } from '../../sandbox/server/handlers';
import { type Fields, perRole, type Player } from '../../sandbox/server/Player';
import { rowIds } from '../../sandbox/server/tables';

type Person = ReturnType<typeof strangers>[number];
type Values = Fields<Messages['RankDatasNty']['rankDatas'] & object>['rankMetaDatas'] & object;
const COIN_ITEM = 3;
const WORSHIP_COINS = 5000;
/** Milliseconds until the strongest, who was worshipped, comes by. */
const COMES = 1500;
/** What the first of each small count has. */
const BEST = 24;

/** Rankings by stages, floors or draws. */
const smallCounts: readonly number[] = [
  Rank.RankType_Guanqia,
  Rank.RankType_XiaoLeiYinSi,
  Rank.RankType_EightyOne,
  Rank.RankType_LongWang,
  Rank.RankType_Liudaolunhui,
  Rank.RankType_Demon,
  Rank.RankType_TSLX,
  Rank.RankType_QiXing,
];
/** Rankings of a companion show the one that their first has; it is a row of its table. */
const companions: Readonly<Record<number, string>> = {
  [Rank.RankType_Xiantong]: 'xiantong',
  [Rank.RankType_Xingjun]: 'xingjun',
  [Rank.RankType_Tianxian]: 'tianxian',
  [Rank.RankType_Faxiang]: 'faxiang',
};
/** Everybody of the server, the strongest first. */
const ranked = (player: Player): Person[] =>
  [...strangers(player), personOf(player, player.role.roleId) as Person].toSorted((a, b) => (b.fighting ?? 0) - (a.fighting ?? 0));

function valuesOf(rankType: number, { lv = 0, fighting = 0 }: Person, i: number): Partial<Values[number]> {
  if (rankType === Rank.RankType_Fc) return { param1: fighting, param3: lv, param4: lv > 60 ? 1 : 0 };
  if (rankType === Rank.RankType_Lv) return { param1: lv, param3: fighting, param4: lv > 60 ? 1 : 0 };
  if (rankType >= Rank.RankType_Mount && rankType <= Rank.RankType_Shouhun) return { param1: 9 - i, param4: 40 + 7 * i };
  if (smallCounts.includes(rankType)) return { param1: BEST - 2 * i, param3: fighting };
  if (rankType === Rank.RankType_FestivalBoss) return { param1: Math.floor(fighting / 4), param3: fighting };
  return { param1: Math.floor(fighting / 4), param3: 9 - i };
}
const worship = perRole(() => ({ isWorship: false }));

export const entered = (player: Player): void => player.push('RankWorshipNty', worship(player));

export const handlers: Handlers = {
  /** The rows come before the reply. */
  RankInfoReq: ({ rankType, startIndex, endIndex }, player) => {
    const people = ranked(player);
    const rows = people.map((one, i) => ({ rank: i + 1, name: one.name, ...valuesOf(rankType, one, i) }));
    const cfgId = companions[rankType] ? rowIds(companions[rankType]).at(-1)! : 0;
    player.push('RankDatasNty', { rankDatas: { rankType, userInfo1st: people[0], cfgId, rankMetaDatas: rows.slice(startIndex - 1, endIndex) } });
  },
  GetRankInfoReq: ({ rankType }, player) => {
    const people = ranked(player);
    const place = people.findIndex(({ id }) => sameId(id, player.role.roleId));
    return { rankType, rankValue: place + 1, param1: valuesOf(rankType, people[place]!, place).param1 };
  },
  RankWorshipReq: (_message, player) => {
    if (worship(player).isWorship) return;
    worship(player).isWorship = true;
    player.push('RankWorshipNty', { isWorship: true });
    gain(player, [[COIN_ITEM, WORSHIP_COINS]]);
    setTimeout(() => player.push('Top3LoginedInfoNty', { rank: 1, info: ranked(player)[0] }), COMES);
  },
};
