import { beforeEach, expect, test, vi } from 'vitest';
import { enterTestScene, tips } from '../../testing/client';
import { question, sentNames, setMoney, tap } from '../../testing/overlays';
import { server } from '../../testing/server';
import { UILayerMgr } from '../app/UILayerMgr';
import { PlatformUtil } from '../boot/PlatformUtil';
import { StrUtil } from '../boot/StrUtil';
import { IntfcProxy } from '../engine/IntfcProxy';
import { AttrType_ArenaPoints, AttrType_Coin, AttrType_GoldBind } from '../ids/attrTypes';
import { Panel_CoinNotEnough } from '../ids/panels';
import { outside } from '../platform/outside';
import { payGold, payMoney, payRecharge } from './pay';
import { RechargeMgr } from './recharge/RechargeMgr';

const GOLD = 6;
const GIFT = 1030;

beforeEach(() => {
  enterTestScene();
  tips.length = 0;
});
const said = (): string[] => tips.splice(0);
const text = (key: string): string => StrUtil.ins().getString(key);

test('gold leaves only if there is enough, and nothing is sent for a price that no row tells', () => {
  setMoney(50, 5);
  const sent: string[] = [];
  for (const price of [50, 0, 51, -1, undefined, NaN]) payGold(price, () => sent.push(String(price)));
  payGold(5, () => sent.push('bound'), { purse: AttrType_GoldBind });
  expect(sent).toEqual(['50', '0', 'bound']);
  payGold(6, () => sent.push('too much'), { purse: AttrType_GoldBind });
  expect([sent.length, said()]).toEqual([3, [text('role_goldbind_not_enough')]]);
});

test('the gold is looked at when the player has said yes', () => {
  const send = vi.fn();
  payGold(50, send, { ask: '花费50元宝？' });
  setMoney(50);
  expect(send).not.toHaveBeenCalled();
  tap(question().confirmBtn);
  expect(send).toHaveBeenCalledOnce();
});

test('missing coins are told before a purchase; the server judges what is neither gold nor coins', () => {
  server.push('RoleAttrChangedNty', { attrs: [{ ck: AttrType_Coin, cv: 99 }] });
  const send = vi.fn();
  payMoney(AttrType_Coin, 100, send);
  expect([send.mock.calls.length, UILayerMgr.ins().hasUILayer(Panel_CoinNotEnough)]).toEqual([0, true]);
  payMoney(AttrType_Coin, 99, send);
  payMoney(AttrType_ArenaPoints, 100, send);
  expect(send).toHaveBeenCalledTimes(2);
});

/** Time passes for the throttle of payments. */
function wait(seconds: number): void {
  const now = outside.deviceTime();
  vi.spyOn(outside, 'deviceTime').mockReturnValue(now + seconds * 1000);
}
/** How many orders a further tap makes. */
function tapAgain(rechargeId: number): number {
  const before = sentNames().filter((name) => name === 'GenPayOrderIdReq').length;
  wait(5);
  payRecharge(rechargeId);
  return sentNames().filter((name) => name === 'GenPayOrderIdReq').length - before;
}
function payByChannel(rechargeId: number, code: number): void {
  payRecharge(rechargeId);
  PlatformUtil.SDKPayCallback_H5({ code });
}

test('an offer that is paid can be paid again only once the server has told of the payment; gold at once', () => {
  vi.spyOn(console, 'log').mockImplementation(() => {});
  outside.page.SERVER_CNF = { SDK: 'h5' };
  IntfcProxy.getCnfMgr().registerTables({ rechargedetail: { [GOLD]: { price: 6, type: 1 }, [GIFT]: { price: 30, type: 9 } } });
  payByChannel(GOLD, 0);
  expect(tapAgain(GOLD)).toBe(1);

  wait(5);
  payByChannel(GIFT, 2); // cancelled
  expect(tapAgain(GIFT)).toBe(1);
  PlatformUtil.SDKPayCallback_H5({ code: 0 });
  wait(120);
  said();
  expect([tapAgain(GIFT), said()]).toEqual([0, [text('sdkpay_isdealing')]]);
  vi.spyOn(RechargeMgr.ins(), 'getAccumRechargeRmb').mockReturnValue(30);
  expect(tapAgain(GIFT)).toBe(1);
});
