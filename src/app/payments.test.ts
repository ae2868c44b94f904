import { beforeEach, expect, test, vi } from 'vitest';
import { enterTestScene, tips } from '../../testing/client';
import { settle } from '../../testing/files';
import { server } from '../../testing/server';
import { serveServices } from '../../testing/services';
import { Op_Pay, OPTimeCtrl } from '../boot/OPTimeCtrl';
import { PlatformUtil } from '../boot/PlatformUtil';
import { LoginLogic } from '../boot/login/LoginLogic';
import { IntfcProxy } from '../engine/IntfcProxy';
import { Panel_RechargeGuideUI } from '../ids/panels';
import { Clock } from '../platform/Clock';
import { Ev_Tap } from '../platform/events';
import { payState } from '../boot/platform/pay';
import { md5 } from '../platform/md5';
import { outside, setOutside } from '../platform/outside';
import { withProps } from '../platform/withProps';
import type { RechargeGuideUI } from '../shop/recharge/RechargeGuideUI';
import { StrUtil } from '../boot/StrUtil';
import { MainGAProxy } from './MainGAProxy';
import * as payRecords from './payRecords';
import { UILayerMgr } from './UILayerMgr';

const said = (): string[] => tips.splice(0);
const text = (key: string): string => StrUtil.ins().getString(key);

beforeEach(() => {
  vi.spyOn(console, 'log').mockImplementation(() => {});
  Object.assign(outside.page.gaproxy, payRecords);
  IntfcProxy.getCnfMgr().registerTables({ rechargedetail: { 6: { price: 6, name: '元宝', product_id: 'gold6' }, 7: { price: 1.1 } } });
  LoginLogic.setCurServer(3, '昆仑墟', '', 0);
});
async function answer(seconds = 0.1): Promise<void> {
  Clock.ins().advance(seconds * 1000);
  await settle();
}

test('what the channel is given: cents, and a text that comes back with the payment', () => {
  expect(payRecords.genPayInfo(6, 'o1')).toMatchObject({ amount: 600, productId: 'gold6', appExtInfo: '3,0,6,0,,gold6,0,0,0,0', gameOrderId: 'o1' });
  expect(payRecords.genTestRechargeParam(7, 'o1', [7, 9])).toMatchObject({ ReqAmount: 110, AppExt: '3,0,7,0,,7,0,0,7,9', Sign: 'no_sign' });
  expect([payRecords.genUploadRoleInfo(2).upgradeTime, payRecords.genUploadRoleInfo(1, true).upgradeTime]).toEqual([-1, '-1']);
});

test('without a channel the platform is told that an order is paid; a second tap orders nothing', async () => {
  const posts = serveServices({ recharge: { ok: 1 } });
  PlatformUtil.simulatorRecharge(6);
  PlatformUtil.simulatorRecharge(6);
  expect(server.sent.map(({ name }) => name)).toEqual(['GenPayOrderIdReq']);
  said();
  server.last('GenPayOrderIdReq').reply({ orderId: 'o9' });
  expect(server.last('ChangePayOrderIdReq').message).toMatchObject({ orderId: 'o9', orderState: 200 });
  await answer();
  expect([posts[0].form.OrderId, said()]).toEqual(['o9', [text('php_req_success')]]);
});

test('the platform may answer a notice with a plain word', async () => {
  setOutside({ post: () => Promise.resolve({ ok: true, status: 200, text: 'success' }) });
  const ended = vi.fn();
  PlatformUtil.simulatorRecharge(6, undefined, ended);
  server.last('GenPayOrderIdReq').reply({ orderId: 'o9' });
  await answer();
  expect([ended.mock.calls, said()]).toEqual([[[true]], [text('php_req_success')]]);
});

test('who closes the recharge guide has paid nothing and is told so', () => {
  enterTestScene();
  const pay = vi.fn();
  const proxy = { ...payRecords, isNeedRechargeGuide: () => true, gotoRechargeGuide: new MainGAProxy().gotoRechargeGuide };
  withProps(outside.page.gaproxy, proxy);
  const payMethodAsync = (_info: object, done: (method: object) => void): void => done({ ret: 0, data: { pay_method: 2, appid: 'a' } });
  withProps(outside.page, {
    SERVER_CNF: { SDK: 'wx', WX_GAME: true, WX_ASK_PAY_METHOD: true },
    platform: { payMethodAsync, payAsyncByOtherMethod: pay },
  });
  const ended = vi.fn();
  const guide = (): RechargeGuideUI => {
    Clock.ins().advance(5000);
    PlatformUtil.SDKPay(6, undefined, ended);
    server.last('GenPayOrderIdReq').reply({ orderId: `o${server.sent.length}` });
    return UILayerMgr.ins().getUILayer(Panel_RechargeGuideUI) as RechargeGuideUI;
  };
  guide().close();
  Clock.ins().step(20);
  expect([ended.mock.calls, said(), pay.mock.calls.length]).toEqual([[[false]], [text('sdkpay_cancel')], 0]);
  guide().rechargeBtn.emit(Ev_Tap);
  Clock.ins().step(20);
  expect([ended.mock.calls.length, pay.mock.calls.length]).toEqual([1, 1]);
});

test('a refused order can be tried again at once', () => {
  PlatformUtil.SDKPay(6);
  server.last('GenPayOrderIdReq').refuse(5);
  PlatformUtil.SDKPay(6);
  expect(server.sent).toHaveLength(2);
});

test.each([
  ['Windows NT', 1, 'sdkpay_fail_h5cp'],
  ['Android', 1, 'sdkpay_fail'],
  ['Android', 0, 'sdkpay_success'],
  ['Android', 5, undefined],
  ['Android', '', undefined],
])('a web payment on %s that ends with %j', (userAgent, code, tip) => {
  Object.assign(outside.page, { SERVER_CNF: { SDK: 'h5' }, navigator: { userAgent } });
  OPTimeCtrl.ins().logTime(Op_Pay);
  PlatformUtil.SDKPayCallback_H5({ code });
  expect([said(), OPTimeCtrl.ins().canTodo(Op_Pay)]).toEqual([tip ? [text(tip)] : [], true]);
});

/** A mini-game host that notes what it is asked. */
function miniGame(settings: object): string[] {
  const asked: string[] = [];
  const note = (name: string) => (): void => void asked.push(name);
  Object.assign(outside.page, settings, {
    SERVER_CNF: { SDK: 'wx', WX_GAME: true, WX_PAY_LOGININFO: 'known', WX_PREPARE_PAY: 'prepare' },
    platform: { payAsync: note('pay'), showModal: note('service'), getAid: () => 0 },
  });
  return asked;
}
test.each([
  ['off', {}, {}, ['pay']],
  ['on', { WXKDPAY: 1 }, { known: { status: 0 }, prepare: { status: 0 } }, ['service']],
  ['on, but the player is unknown', { WXKDPAY: 1 }, { known: { status: '0' } }, ['pay']],
  ['on, but it is down', { WXKDPAY: 1 }, { known: { status: 0 } }, ['pay']],
])('payment by customer service is %s', async (_what, flags, services, asked) => {
  serveServices(services);
  const host = miniGame(flags);
  PlatformUtil.SDKPay_WX_XYXKD(6, 'o1');
  await answer();
  await answer();
  expect(host).toEqual(asked);
});
test('where phones of one maker may not pay, nothing is paid', () => {
  const host = miniGame({ WX_FORBID_IOS_RECHARGE: 1, navigator: { userAgent: 'iPhone' } });
  PlatformUtil.SDKPay_WX_XYXKD(6, 'o1');
  expect([host, said()]).toEqual([[], [text('wx_ios_can_not_recharge')]]);
});

test('a payment that is still on its way has not ended', () => {
  const ended = vi.fn();
  payState().open.set('o1', ended);
  for (const code of [3, 0]) PlatformUtil._sdkpay_wx_xyx_callback({ code, pay_info: {} } as never, 'o1');
  expect(ended.mock.calls).toEqual([[true]]);
});

test.each([
  ['key', md5('gold6&me&me&me&o1&o1&o1&600&600&ext&key')],
  [undefined, ''],
])('a payment of which only the client hears is told to the platform, signed with %s', (WX_KEY, Sign) => {
  const posts = serveServices({ notice: {} });
  outside.page.SERVER_CNF = { SDK: 'wx', WX_KEY };
  PlatformUtil.setOpenId('me');
  const pay_info = { productId: 'gold6', gameOrderId: 'o1', amount: 600, appExtInfo: 'ext', callbackUrl: 'notice' };
  PlatformUtil._sdkpay_wx_xyx_callback({ code: 0, pay_info });
  expect(posts[0].form).toMatchObject({ Sign, Code: '0' });
});
