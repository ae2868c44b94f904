import { beforeEach, expect, test } from 'vitest';
import { enterTestScene } from '../../../../testing/client';
import { server } from '../../../../testing/server';
import { IntfcProxy } from '../../../engine/IntfcProxy';
import { NetTimer } from '../../../app/NetTimer';
import { DotMgr } from '../../../app/dot/DotMgr';
import { townDots } from '../../../app/dot/townDots';
import { Clock } from '../../../platform/Clock';
import { NewPeopleTreasureCfg } from './NewPeopleTreasureCfg';
import { NewPeopleTreasureMgr } from './NewPeopleTreasureMgr';

beforeEach(() => {
  enterTestScene();
  DotMgr.ins().initDotTree();
});
const setUp = (): void =>
  IntfcProxy.getCnfMgr().registerTables({ newcomer_lottry_count: { 1: { time: 10, count: 1 }, 2: { time: 30, count: 2 } } } as never);

test.each([
  [599, 0, 600],
  [600, 1, 1800],
  [1799, 1, 1800],
  [1800, 3, 1800],
])('%i seconds online bring %i draws, and the next ones come at %i', (online, draws, next) => {
  setUp();
  expect([NewPeopleTreasureCfg.ins().getCount(online), NewPeopleTreasureCfg.ins().getNextTime(online)]).toEqual([draws, next]);
});

test('the badge lights by itself when time brings a draw', () => {
  setUp();
  server.push('NewcomerLottryNty', { clientStarTime: NetTimer.ins().getServerTime(), onlineTime: 590 });
  const isLit = (): boolean => DotMgr.ins().isDotActive(townDots.newPeopleTreasure);
  expect([isLit(), NewPeopleTreasureMgr.ins().getCount()]).toEqual([false, 0]);
  NetTimer.ins().setServerTime(NetTimer.ins().getServerTime() + 10);
  Clock.ins().advance(10_000);
  expect([isLit(), NewPeopleTreasureMgr.ins().getCount()]).toEqual([true, 1]);
});
