/*
 * Checks the rankings through the handlers, as a client would use them. Single places are read
 * from the reply to GetRankInfoReq, while whole rankings are read from the pushed RankDatasNty,
 * since RankInfoReq itself returns nothing.
 */
import { expect, test } from 'vitest';
import { AuxType_mount } from '../../src/ids/auxTypes';
import { Cost_AutoBuyGold } from '../../src/ids/costs';
import * as Rank from '../../src/ids/rankTypes';
import { sandboxPlayer, sandboxPlayers } from '../../testing/sandboxRole';
import { handlers as lines } from '../aux1/server/lines';
import { handlers } from './server';

test('a role is ranked by what it really has, and has no place without anything', () => {
  const player = sandboxPlayer(() => {});
  const own = (rankType: number): unknown => handlers.GetRankInfoReq!({ rankType, param1: 0 }, player);
  // A place of 0 means no row at all, which is what a count of 0 leads to.
  expect(own(Rank.RankType_Guanqia)).toMatchObject({ rankValue: 0 });
  expect(own(Rank.RankType_Xingjun)).toMatchObject({ rankValue: 0 });
  // A growth line has a row from the start. Place 9 puts eight others before it, the last of whom
  // has stage 1 and 10 exp.
  expect(own(Rank.RankType_Mount)).toMatchObject({ rankValue: 9, param1: 1 });
  // The reply to each upgrade gives the stage reached, and the loop goes on until that is 3.
  for (let lv = 1; lv < 3;) lv = (lines.AuxUpgradeReq!({ auxType: AuxType_mount, costType: Cost_AutoBuyGold } as never, player) as { lv: number }).lv;
  expect(own(Rank.RankType_Mount)).toMatchObject({ param1: 3 });
});

test('the players of a server see each other in its rankings', () => {
  const [lan, yun] = sandboxPlayers('兰若', '云起');
  handlers.RankInfoReq!({ rankType: Rank.RankType_Fc, startIndex: 1, endIndex: 20, param1: 0 }, lan!.player);
  const { rankDatas } = lan!.told.get('RankDatasNty') as { rankDatas: { rankMetaDatas: { name: string }[] } };
  // Only the presence of both names matters here, not their places or who else is listed.
  expect(rankDatas.rankMetaDatas.map(({ name }) => name)).toEqual(expect.arrayContaining([lan!, yun!].map(({ player }) => player.role.roleName)));
});

test('within a stage whoever has more exp stands first', () => {
  const [lan] = sandboxPlayers('兰若');
  handlers.RankInfoReq!({ rankType: Rank.RankType_Mount, startIndex: 1, endIndex: 20, param1: 0 }, lan!.player);
  const { rankDatas } = lan!.told.get('RankDatasNty') as { rankDatas: { rankMetaDatas: { param1: number; param4: number }[] } };
  // Stage and exp become one number, so stage 4 with 45 exp is 4045. This keeps the order as long
  // as exp stays below 1000.
  const values = rankDatas.rankMetaDatas.map(({ param1, param4 }) => 1000 * param1 + param4);
  expect(values).toEqual(values.toSorted((a, b) => b - a));
});
