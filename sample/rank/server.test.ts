import { expect, test } from 'vitest';
import { AuxType_mount } from '../../src/ids/auxTypes';
import { Cost_AutoBuyGold } from '../../src/ids/costs';
import * as Rank from '../../src/ids/rankTypes';
import { sandboxPlayer } from '../../testing/sandboxRole';
import { handlers as lines } from '../aux1/server/lines';
import { handlers } from './server';

test('a role is ranked by what it really has, and has no place without anything', () => {
  const player = sandboxPlayer(() => {});
  const own = (rankType: number): unknown => handlers.GetRankInfoReq!({ rankType, param1: 0 }, player);
  expect(own(Rank.RankType_Guanqia)).toMatchObject({ rankValue: 0 });
  expect(own(Rank.RankType_Xingjun)).toMatchObject({ rankValue: 0 });
  expect(own(Rank.RankType_Mount)).toMatchObject({ rankValue: 9, param1: 1 });
  for (let lv = 1; lv < 3;) lv = (lines.AuxUpgradeReq!({ auxType: AuxType_mount, costType: Cost_AutoBuyGold } as never, player) as { lv: number }).lv;
  expect(own(Rank.RankType_Mount)).toMatchObject({ param1: 3 });
});
