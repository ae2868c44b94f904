import { expect, test, vi } from 'vitest';
import { enterTestScene, openPanel } from '../../../testing/client';
import { tap } from '../../../testing/overlays';
import { hold, server } from '../../../testing/server';
import { MathUtil } from '../../engine/MathUtil';
import { Panel_CoinExchangeUI } from '../../ids/panels';
import { Clock } from '../../platform/Clock';
import { SceneNode } from '../../platform/SceneNode';
import { Stage } from '../../platform/Stage';
import { RoleMgr } from '../../role/RoleMgr';
import { CoinEffMgr } from '../../common/CoinEffMgr';
import type { CoinExchangeUI } from './CoinExchangeUI';
import { patchTable } from '../../common/cnfPatch';

test('coins appear one after the other, rest, and fly to their counter', () => {
  vi.spyOn(MathUtil, 'randInRange').mockImplementation((min) => min);
  const root = Stage.ins().addChild(new SceneNode());
  CoinEffMgr.ins().attach(root);
  CoinEffMgr.ins().play(0, 3);
  const coins = [...root.children[0].children];
  const appeared = (): number => coins.filter(({ visible }) => visible).length;
  Clock.ins().step(20);
  expect([coins[0].x, coins[0].y, appeared()]).toEqual([170, 350, 1]);
  Clock.ins().advance(200);
  expect(appeared()).toBe(3);
  Clock.ins().advance(1080);
  // half-way in time: outward first, while the height falls evenly
  expect([Math.round(coins[0].x), Math.round(coins[0].y)]).toEqual([60, 186]);
  Clock.ins().advance(300);
  expect([coins[0].x, coins[0].y, coins[0].parent, coins[1].parent === null]).toEqual([31, 22, null, false]);
});

const open = (): CoinExchangeUI => {
  enterTestScene();
  return openPanel(Panel_CoinExchangeUI);
};
const texts = ({ coinNumLabel, costNumLabel, leftTimesLabel, nextVipDescLabel }: CoinExchangeUI): unknown[] => [
  coinNumLabel.text,
  costNumLabel.text,
  leftTimesLabel.text,
  nextVipDescLabel.visible && nextVipDescLabel.text,
];

test('an exchange costs a ticket or gold, and a higher VIP level allows more', () => {
  vi.spyOn(RoleMgr.ins(), 'getVip').mockReturnValue(1);
  const panel = open();
  expect(texts(panel)).toEqual(['12000', 'x 20', '剩余 3 次', 'VIP2每天可多购买2次']);
  hold(1004, 2);
  const before = server.sent.length;
  const exchange = (): number => {
    tap(panel.exchangeBtn);
    return server.sent.length - before;
  };
  expect([exchange(), exchange()]).toEqual([1, 1]);
  server.push('CoinExchangeNty', { times: 1 });
  server.last('CoinExchangeReq').reply();
  expect(texts(panel)).toEqual(['12000', '2/1', '剩余 2 次', 'VIP2每天可多购买2次']);
  hold(1004, 1);
  expect(exchange()).toBe(2);
  server.push('CoinExchangeNty', { times: 2 });
  server.last('CoinExchangeReq').reply();
  expect(exchange()).toBe(2); // the tickets are gone, though the bag is told later, and this was still meant for one
  hold(1004, 0);
  expect(exchange()).toBe(2);
});

test('at the highest VIP level nothing more is promised, and a broken formula shows no coins', () => {
  vi.spyOn(RoleMgr.ins(), 'getVip').mockReturnValue(6);
  patchTable('normal_reward', { 1: { coin_formula: 'LV*alert(1)' } });
  expect(texts(open())).toEqual(['0', 'x 20', '剩余 15 次', false]);
});
