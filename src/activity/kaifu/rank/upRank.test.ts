/*
 * Checks the upgrade ranking from three sides: which table row a place falls into, how a
 * companion's look is derived, and what the panel writes in its rows. The first test works on
 * registered tables, the second on a plain function call, and the third drives the panel with
 * server messages.
 */
import { expect, test } from 'vitest';
import { runActivities } from '../../../../testing/activities';
import { enterTestScene, openPanel } from '../../../../testing/client';
import { texts } from '../../../../testing/overlays';
import { rowsOf } from '../../../../testing/rows';
import { server } from '../../../../testing/server';
import { RankUtil } from '../../../common/rank/RankUtil';
import { IntfcProxy } from '../../../engine/IntfcProxy';
import { calcCompSkinId, Look_Stage } from '../../../growth/aux1/auxTypes';
import { AuxType_fazhen } from '../../../ids/auxTypes';
import { Panel_UpRankRankUI } from '../../../ids/panels';
import { RankType_Fazhen, RankType_Mount } from '../../../ids/rankTypes';
import { UpRankCfg } from './UpRankCfg';
import { UpRankRankItem_IR, type UpRankRankUI } from './UpRankRankUI';

const MOUNTS = 1034;

test('places win by the tiers of the plan that runs; the first is told apart', () => {
  // Row 1 belongs to plan 2 and row 5 to another activity, so neither may match even though their
  // ranges cover place 1. That leaves row 2 for place 1, row 4 for place 5 and nothing for place
  // 11. getAllIds leaves out row 2, the first place.
  const tier = (from: number, to: number, plan = 1): object => ({ activityId: MOUNTS, plan, ranking: [from, to] });
  IntfcProxy.getCnfMgr().registerTables({
    kaifu_upgraderank: { 1: tier(1, 20, 2), 2: tier(1, 1), 3: tier(2, 3), 4: tier(4, 10), 5: { ...tier(1, 9), activityId: 1035 } },
  } as never);
  runActivities(MOUNTS);
  const cfg = UpRankCfg.ins();
  expect([cfg.getAllIds(MOUNTS), [1, 5, 11].map((place) => cfg.getId(MOUNTS, place))]).toEqual([
    [3, 4],
    [2, 4, undefined],
  ]);
});

test('a companion without a look of its own is seen in the stage that its player leads with', () => {
  // The empty skins list leaves only param1 to go by, so the expected skin is built from stage 7.
  const leader = { skins: [] } as never;
  expect(RankUtil.toSkinData(RankType_Fazhen, leader, 0, { param1: 7 })).toEqual({ [AuxType_fazhen]: calcCompSkinId(Look_Stage, 7) });
});

test('the ranking tells stages and exp, and of vacant places what they ask for', () => {
  enterTestScene();
  const panel = openPanel<UpRankRankUI>(Panel_UpRankRankUI, { rankType: RankType_Mount });
  // Only place 2 is filled, so places 1 and 3 must appear as vacant with the stage they require.
  // The entry carries no stage or exp, which is why both show as 0.
  server.push('RankDatasNty', { rankDatas: { rankType: RankType_Mount, rankMetaDatas: [{ rank: 2, name: '乙' }] } });
  server.last('RankInfoReq').reply();
  const rows = rowsOf(panel.rankScroller, UpRankRankItem_IR).map(({ nameLabel, cntLabel }) => texts(nameLabel, cntLabel));
  expect(rows).toEqual([
    ['虚位以待', '需坐骑达到5阶'],
    ['乙', '0阶0经验'],
    ['虚位以待', '需坐骑达到3阶'],
  ]);
});
