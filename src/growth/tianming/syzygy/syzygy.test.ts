import { beforeEach, expect, test } from 'vitest';
import { enterTestScene } from '../../../../testing/client';
import { playSyzygy, SUPPORTERS } from '../../../../testing/samples/syzygy';
import { server } from '../../../../testing/server';
import { DotMgr } from '../../../app/dot/DotMgr';
import { DotUtil } from '../../../app/dot/DotUtil';
import { LocalMsgDispatcher } from '../../../boot/LocalMsgDispatcher';
import { NetMsgHdlr } from '../../../boot/NetMsgHdlr';
import { Activity_KaifuHeTiTreasure } from '../../../ids/activities';
import { AuxType_pet } from '../../../ids/auxTypes';
import { LocalMsg_SYZYGY_AssistSlot } from '../../../ids/localMessages';
import * as Net from '../../../ids/netMessages';
import { runActivities } from '../../../../testing/activities';
import { HeTiTreasureCfg } from './HeTiTreasureCfg';
import { SyzygyMgr } from './SyzygyMgr';
import { Supporter_Pet, SyzygyUtil } from './SyzygyUtil';

const mgr = (): SyzygyMgr => SyzygyMgr.ins();
const hold = (itemId: number, count: number): void => server.push('BagItemChangeNty', { id: itemId, itemId, count });

beforeEach(() => {
  enterTestScene();
  playSyzygy();
});

test.each([
  ['four of at least orange', SUPPORTERS, 5],
  ['a red one in place of the only orange ones', [6, 5, 2, 8002], 6],
  ['one of purple', [3, 5, 2, 8002], 4],
  ['an empty site', [6, 5, 2, 0], 0],
  ['sites that the server leaves out', [6, 5], 0],
])('the weakest supporter decides the quality: %s', (_case, supporters, quality) => {
  playSyzygy(supporters);
  expect(mgr().getBeastQualityById(1)).toBe(quality);
});

test('a beast inherits a share of each supporter, rounded down before they are added', () => {
  const inherited = new Map(
    mgr()
      .getJichenAttrsByQuality(1, 5)
      .map(({ attrType, attrVal }) => [attrType, attrVal]),
  );
  const types = [2, 11, 15, 9];
  const life = SUPPORTERS.map((typeId, i) => SyzygyUtil.getAttrsByGameObjectType(1, types[i]!, typeId).get(1)!);
  expect(inherited.get(1)).toBe(life.reduce((sum, value) => sum + Math.floor(value / 5), 0));
  expect([...inherited.keys()]).toEqual([...inherited.keys()].toSorted((a, b) => a - b));
  expect(mgr().getJichenAttrsByQuality(1, 3)).toEqual([]);
});

test('who supports any beast is no candidate; who is too low comes last', () => {
  server.push('Aux2InstanceInfoNty', { auxType: AuxType_pet, info: { typeId: 4, lv: 1 } });
  expect(mgr().getIdsByGameObjectType(Supporter_Pet, 1, 3)).toEqual([1, 3]);
  playSyzygy([0, 5, 2, 8001]);
  expect(mgr().getIdsByGameObjectType(Supporter_Pet, 1, 3)).toEqual([6, 1, 3]);
  expect(mgr().getIdsNoLvByGameObjectType(Supporter_Pet, 1, 3)).toEqual([6, 1, 3, 4]);
});

test('a fabao: steps of finished levels, breakthroughs and their bonus', () => {
  const life = (next = false, preview = false): number | undefined =>
    mgr()
      .getFabaoAttrs(1, next, preview)
      .find(({ attrType }) => attrType === 1)?.attrVal;
  const place = (lv: number, exp: number): void => server.push('FaobaoNty', { fabaoInfos: [{ hetiId: 1, lv, exp }] });
  place(1, 0);
  expect([life(), life(true)]).toEqual([500, 560]);
  place(1, 20); // the next step fills the level
  expect([life(), life(true)]).toEqual([620, Math.floor((500 + 180 + 300) * 1.05)]);
  place(1, 30); // full, until the player breaks through
  expect([life(), life(true)]).toEqual([680, 1029]);
  place(5, 0);
  expect(life(true)).toBe(life());
  expect([mgr().getFabaoAttrs(3).length, mgr().getFabaoAttrs(3, false, true)[0]]).toEqual([0, { attrType: 1, attrVal: 1500 }]);
});

test('badges: what can be done for each beast, and no more once it is done', () => {
  DotMgr.ins().initDotTree();
  const lit = DotUtil.isHetiDotActive;
  expect([1, 2, 3].map((id) => [1, 2, 3].map((kind) => lit(id, kind)))).toEqual([
    [false, true, true],
    [true, true, true], // somebody could support it
    [true, false, false], // its item is there
  ]);
  expect([lit(1, 4, 1), lit(2, 4, 3), lit(3, 4, 4)]).toEqual([false, true, false]);
  hold(13403, 0); // the second fabao is full and needs the other item
  expect([lit(1, 3), lit(2, 3)]).toEqual([false, true]);
  hold(13413, 0);
  server.push('HufuNty', { hufuInfos: [{ hetiId: 1, lv: 10 }] });
  expect([lit(3, 1), lit(1, 2)]).toEqual([false, false]);
});

test('a placed supporter is told to the open panels', () => {
  let told = 0;
  LocalMsgDispatcher.ins().addMsgListener(LocalMsg_SYZYGY_AssistSlot, () => told++);
  NetMsgHdlr.ins().requestMsg(Net.NetMsg_SYZYGY_AssistSlot, { hetiId: 1, firstType: AuxType_pet, assistId: 6, site: 1 });
  expect(told).toBe(0);
  server.last('AssistSlotReq').reply();
  expect(told).toBe(1);
});

test('the wheel keeps the plan that it has found, but waits for one', () => {
  const cfg = HeTiTreasureCfg.ins();
  expect(cfg.getAllReward()).toEqual([]);
  runActivities(Activity_KaifuHeTiTreasure);
  expect([cfg.getAllReward()[0], cfg.getEffect()]).toEqual([
    [3021, 1],
    [0, 3, 6, 9],
  ]);
  runActivities();
  expect(cfg.getAllReward()).toHaveLength(12);
  cfg.setPlanId(2);
  expect(cfg.getAllReward()).toEqual([]);
});
