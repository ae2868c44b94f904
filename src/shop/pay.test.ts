import { beforeEach, describe, expect, test, vi } from 'vitest';
import { enterTestScene, startClient, tips } from '../../testing/client';
import { question, setMoney, tap } from '../../testing/overlays';
import { server } from '../../testing/server';
import * as payRecords from '../app/payRecords';
import { UILayerMgr } from '../app/UILayerMgr';
import { BaseParam } from '../boot/BaseParam';
import { PlatformUtil } from '../boot/PlatformUtil';
import { StrUtil } from '../boot/StrUtil';
import { IntfcProxy } from '../engine/IntfcProxy';
import { AttrType_ArenaPoints, AttrType_Coin, AttrType_GoldBind } from '../ids/attrTypes';
import { Panel_CoinNotEnough } from '../ids/panels';
import { outside } from '../platform/outside';
import { withProps } from '../platform/withProps';
import { payGold, payMoney, payRecharge, sellWhile } from './pay';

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
  sellWhile(undefined, () => ({ ask: '花费50元宝？', price: 50, send }));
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
/** Whether a tap some seconds later orders the product; the server names the order. */
function orders(rechargeId: number, purchase?: Parameters<typeof payRecharge>[1]): boolean {
  const before = server.sent.length;
  wait(6);
  payRecharge(rechargeId, purchase);
  const isSent = server.sent.length > before;
  if (isSent) server.last('GenPayOrderIdReq').reply({ orderId: `order ${rechargeId}` });
  return isSent;
}
const paid = (counts: Record<number, number>): void =>
  server.push('RechargeRmbNty', { rechargeInfo: { counts: Object.entries(counts).map(([id, cv]) => ({ ck: Number(id), cv })) } });

describe('with a payment kit', () => {
  const GOLD = 6;
  const GIFT = 1030;
  const PART = 41;
  const BUNDLE = 42;
  function begin(): void {
    vi.spyOn(console, 'log').mockImplementation(() => {});
    outside.page.SERVER_CNF = { SDK: 'h5' };
    withProps(outside.page.gaproxy, payRecords);
    IntfcProxy.getCnfMgr().registerTables({ rechargedetail: { [GOLD]: { price: 6 }, [GIFT]: { price: 30, type: 1 } } }); // gold comes with the gift, too
  }
  beforeEach(begin);

  test('an offer is ordered again only when the server has told of the payment, or the channel that there is none', () => {
    expect([orders(GIFT), orders(GIFT), said()]).toEqual([true, false, [text('sdkpay_isdealing')]]);
    PlatformUtil.SDKPayCallback_H5({ code: 2 }); // cancelled
    expect(orders(GIFT)).toBe(true);
    PlatformUtil.SDKPayCallback_H5({ code: 0 });
    wait(120);
    paid({ [GOLD]: 1 }); // somebody else's payment
    wait(20);
    expect(orders(GIFT)).toBe(false);
    paid({ [GOLD]: 1, [GIFT]: 1 });
    const again = (): boolean => (payRecharge(GIFT), server.sent.at(-1)?.name === 'GenPayOrderIdReq');
    expect([again(), orders(GIFT)]).toEqual([false, true]); // the push with the offer itself follows
  });

  test('a payment for which the player took nine minutes is waited for like any other', () => {
    expect(orders(GIFT)).toBe(true);
    wait(540);
    PlatformUtil.SDKPayCallback_H5({ code: 0 });
    wait(100);
    expect(orders(GIFT)).toBe(false);
  });

  test('plain gold is sold at once again; a bundle and its parts are not sold together', () => {
    expect([orders(GOLD, { once: [] }), orders(GOLD, { once: [] })]).toEqual([true, true]);
    expect([orders(PART), orders(BUNDLE, { once: [BUNDLE, PART] }), orders(GIFT)]).toEqual([true, false, true]);
  });

  test('the answer to one payment ends no other', () => {
    expect([orders(GIFT), orders(PART)]).toEqual([true, true]);
    PlatformUtil.SDKPayCallback({ code: 2 }, `order ${GIFT}`);
    expect([orders(PART), orders(GIFT)]).toEqual([false, true]);
    PlatformUtil.SDKPayCallback_H5({ code: 2 }); // of which of the two?
    expect([orders(PART), orders(GIFT)]).toEqual([false, false]);
  });

  test('a payment of which the kit has said nothing does not speak for the next one, once the server has told of it', () => {
    expect(orders(GIFT)).toBe(true);
    paid({ [GIFT]: 1 });
    expect(orders(PART)).toBe(true);
    PlatformUtil.SDKPayCallback_H5({ code: 2 });
    expect(orders(PART)).toBe(true);
  });

  test('what is paid is not paid again when the player loads the page anew; what was cancelled can be', () => {
    expect([orders(GIFT), orders(PART)]).toEqual([true, true]);
    PlatformUtil.SDKPayCallback({ code: 0 }, `order ${GIFT}`);
    PlatformUtil.SDKPayCallback({ code: 2 }, `order ${PART}`);
    const { store } = outside;
    startClient();
    outside.store = store;
    begin();
    expect([orders(GIFT), orders(PART)]).toEqual([false, true]);
    paid({ [GIFT]: 1 });
    expect(orders(GIFT)).toBe(true);
  });
  test('two tabs of the browser keep their payments apart', () => {
    expect(orders(GIFT)).toBe(true);
    const { store } = outside;
    const inOtherTab = JSON.stringify([{ role: 'other', rechargeId: PART, once: [PART], before: 0, until: outside.deviceTime() / 1000 + 500 }]);
    store.set('MADE_PAYMENTS', inOtherTab);
    PlatformUtil.SDKPayCallback({ code: 0 }, `order ${GIFT}`);
    const noted = (): number[] => JSON.parse(store.get('MADE_PAYMENTS')!).map(({ rechargeId }: { rechargeId: number }) => rechargeId);
    expect(noted()).toEqual([PART, GIFT]);
    paid({ [GIFT]: 1 });
    expect(noted()).toEqual([PART]);
    store.set('MADE_PAYMENTS', inOtherTab.replace('"other"', JSON.stringify(BaseParam.LAST_LOGINCLIENT_ROLEID))); // the role was there meanwhile
    expect(orders(PART)).toBe(false);
    paid({ [PART]: 1 });
    expect([noted(), orders(PART)]).toEqual([[], true]);
  });
  test.each(['[{"role"', '{}', '[null]'])('what the device remembers of payments is damaged: %s', (note) => {
    vi.spyOn(console, 'warn').mockImplementation(() => {});
    outside.store.set('MADE_PAYMENTS', note);
    expect(orders(GIFT)).toBe(true);
  });
});
