import { expect, test, vi } from 'vitest';
import { LocalMsg_SDKLoginResult } from '../../ids/localMessages';
import { Clock } from '../../platform/Clock';
import { outside } from '../../platform/outside';
import { LoginLogic } from '../login/LoginLogic';
import { PlatformUtil } from '../PlatformUtil';
import { SN } from '../SN';
import { PhpStatisticsUtil } from '../stat/PhpStatisticsUtil';
import { applyVersionReply } from './versionReply';

const quiet = (): void => {
  for (const level of ['error', 'log'] as const) vi.spyOn(console, level).mockImplementation(() => {});
};
const hosts = { CHANNELS_HOST: 'https://one.test', CHANNELS_HOST_2: 'https://two.test', PLAT_URL: 'own/', MANAGER_URL: 'kept/' };

test.each([
  ['fandor57', 7460, 'https://one.test/zorvfd57/plat/', 'https://one.test/zorvfd57/manager/', 'https://one.test/zorvfd57/manager/'],
  ['fandor57', 7461, 'https://one.test/zorvfd57/plat/', 'https://two.test/zorvfd/manager/', 'kept/'],
  ['nobody', 1, 'own/', 'kept/', 'kept/'],
])('the services of %s on server %i', (PLAT_NAME, serverId, plat, manager, setting) => {
  outside.page.SERVER_CNF = { ...hosts, PLAT_NAME };
  LoginLogic.setCurServer(serverId, '', '', 0);
  expect([PlatformUtil.getPlatUrl(), PlatformUtil.getManagerUrl(), outside.page.SERVER_CNF.MANAGER_URL]).toEqual([plat, manager, setting]);
});

test('a page without settings has no services', () => {
  expect([PlatformUtil.getPlatUrl(), PlatformUtil.getManagerUrl()]).toEqual(['', '']);
});

test('the version reply sets, replaces and clears', () => {
  const { page } = outside;
  Object.assign(page, { SHENHE: 1, CAN_GM: 1, CREATE_ROLE_BG: 'old.jpg', SERVER_CNF: { PLAT_URL: 'a/', PLAT_NAME: 'kept' } });
  const reply = {
    PLAT_URL: 'b/',
    PLAT_NAME: '',
    RES_JSON: '6df53806',
    GAMEEUIPART_CNT: 1,
    GAMEEUIPART1_JSON: 'x',
    MAPID_TRANSFORM: [5, 7],
    WX_PAY_OPEN_LV: 80,
  };
  applyVersionReply({ ...reply, HIDE_RECHARGE: 1, LOADING_SCENE_TIMEOUT: 9 });
  expect(page).toMatchObject({ SHENHE: undefined, CAN_GM: undefined, CREATE_ROLE_BG: 'old.jpg', MAPID_TRANSFORM: { 1: 5, 2: 7 } });
  expect([page.SERVER_CNF, page.RES_HASH_KEY, page.WX_PAY_OPEN_LV]).toEqual([
    { PLAT_URL: 'b/', PLAT_NAME: 'kept' },
    { RES_JSON: '6df53806' },
    undefined,
  ]);
  expect([PlatformUtil.canShowRecharge(), PlatformUtil.getLoadingSceneTimeout(), PlatformUtil.mapIdTransform(2)]).toEqual([false, 9, 7]);
});

test.each([
  [0, 'li', 'li', 0],
  [2, '', 'zhu', 4],
  [1, '', 'zhu', 4],
])('an app’s log-in that ends with %i', (code, userId, known, server) => {
  quiet();
  const heard: number[] = [];
  SN.GLMD().addMsgListener(LocalMsg_SDKLoginResult, ({ code: told }) => void heard.push(told));
  LoginLogic.setLastUserId('zhu');
  PlatformUtil.setUserId('zhu');
  LoginLogic.setCurServer(4, 'four', 'host', 1);
  PlatformUtil.SDKLoginCallback({ code: String(code), userId, token: 't' });
  expect([PlatformUtil.getUserId(), LoginLogic.getCurServerId(), heard]).toEqual([known, server, [code]]);
});

test('a web log-in that nothing can use yet waits on the page', () => {
  quiet();
  const data = { code: 0, uid: 'li', token: 't' };
  PlatformUtil.SDKLoginCallback_H5(data);
  expect([outside.page.h5sdk_login_ret_data, PlatformUtil.getUserId(), PlatformUtil.getChannelUserName()]).toEqual([data, 'li', 'li']);
});

test.each([
  ['loginAsync', PlatformUtil.SDKLogin_WX],
  ['loginAsync_mixxyx', PlatformUtil.SDKLogin_MixXYX],
])('of two log-ins by %s that try again, the first to succeed leads on and the other stays out of the game', (name, logIn) => {
  quiet();
  let code = 1;
  const host = {
    [name]: (done: (answer: object) => void) => done({ code, logincode: 't', res: { token: 't' } }),
    report: () => {},
    reportStep: () => {},
  };
  const switchToAccountScene = vi.fn();
  Object.assign(outside.page, { SERVER_CNF: { MIXXYX_LOGIN_RECONNECT: true }, platform: host });
  Object.assign(outside.page.gaproxy, { switchToAccountScene });
  const goOn = vi.fn();
  logIn(goOn);
  Clock.ins().advance(500);
  logIn(goOn);
  code = 0;
  Clock.ins().advance(5000);
  expect([goOn.mock.calls.length, switchToAccountScene.mock.calls.length]).toEqual([1, 0]);
});

test('what was held back goes out when a mixed mini-game host has named the player', () => {
  quiet();
  const res = { token: 't', openid: 'li' };
  const host = { loginAsync_mixxyx: (done: (answer: object) => void) => done({ code: 0, res }), report: vi.fn(), reportStep: vi.fn() };
  Object.assign(outside.page, { SERVER_CNF: { SDK: 'mixxyx' }, platform: host });
  PlatformUtil.SDKReport_XYX(2);
  PhpStatisticsUtil.post_BeforeRegister('loading_file');
  expect([host.report.mock.calls, host.reportStep.mock.calls]).toEqual([[], []]);
  PlatformUtil.SDKLogin_MixXYX(() => {});
  expect([host.report.mock.calls, host.reportStep.mock.calls]).toMatchObject([[[{ step: 2 }]], [[{ ac: 'loading_file' }]]]);
});

test('the loading views around the client close once', () => {
  const page = { closeLoadingView: vi.fn(), callNative: vi.fn(), closeLoadPage: vi.fn() };
  Object.assign(outside.page, page);
  PlatformUtil.closeLoadingView();
  PlatformUtil.closeLoadingView();
  Clock.ins().advance(1000);
  for (const hook of Object.values(page)) expect(hook).toHaveBeenCalledTimes(1);
  expect(page.callNative).toHaveBeenCalledWith('{"type":"closeNativeLoadingView"}');
});
