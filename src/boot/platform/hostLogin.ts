import { PhpUtil } from '../../engine/PhpUtil';
import { Scene_Account } from '../../ids/scenes';
import { Clock } from '../../platform/Clock';
import { tellLack } from '../../platform/lacks';
import { outside } from '../../platform/outside';
import { BaseParam } from '../BaseParam';
import { gaproxy } from '../gaproxy';
import { Layer_EnterGame } from '../login/layers';
import { PhpStatisticsUtil } from '../stat/PhpStatisticsUtil';
import { RETRY_MS } from '../values';
import * as account from './account';
import { type HostLogin, hostBridge, type MixLogin } from './DebugPlatform';
import { getPlatUrl, getWXSDKAppId } from './endpoints';
import { hasH5SDK, hasNativeSDK, isMixXYXLoginReconnect } from './hostFlags';
import { SDKReport_XYX_flushCache } from './hostPage';
import { callNative } from './native';

const MIX_RETRY_MS = 3000;

/** Whoever has logged in chooses a server next. */
export function switchToEnterGame(): void {
  if (BaseParam.RUNNING_SCENE_TYPE === Scene_Account) gaproxy().switchAccountSceneLayer(Layer_EnterGame);
  else gaproxy().switchToAccountScene(Layer_EnterGame);
}
/** Where a log-in that nobody waits for may change the screen. */
export const mayEnterGame = (): boolean => BaseParam.GAME_APP_INIT || BaseParam.RUNNING_SCENE_TYPE === Scene_Account;

/** Opens the channel's own log-in; its answer comes to one of the callbacks. */
export function SDKLogin(): void {
  const { callNative: app, h5sdk: kit } = outside.page;
  if (hasNativeSDK() && app) callNative(JSON.stringify({ type: 'login' }));
  else if (hasH5SDK() && kit?.login) kit.login();
  else tellLack('kit', hasNativeSDK() ? 'window.callNative' : 'window.h5sdk.login');
}

/** The mini-game host's log-in, tried until it succeeds. */
export function SDKLogin_WX(callback: (() => void) | null = null, thisObj?: unknown): void {
  console.log('SDKLogin_WX1');
  if (account.getToken()) return switchToEnterGame();
  console.log('SDKLogin_WX2');
  hostBridge().loginAsync(({ code, msg, logincode }: HostLogin) => {
    console.log('SDKLogin_WX_login_callback', code);
    if (code !== 0) {
      tellFailure(msg);
      return tryAgain(RETRY_MS, () => SDKLogin_WX(callback, thisObj));
    }
    account.setToken(logincode);
    account.setUrlCheckLogin('');
    if (callback) callback.call(thisObj);
    else if (BaseParam.GAME_APP_INIT) switchToEnterGame();
  });
}

/** The callback hears whether it worked; without one the player goes on by himself. */
export function SDKLogin_MixXYX(callback?: ((good: boolean) => void) | null, thisObj?: unknown): void {
  const mayRetry = isMixXYXLoginReconnect();
  console.log('SDKLogin_MixXYX');
  if (account.getToken()) return switchToEnterGame();
  hostBridge().loginAsync_mixxyx(({ code, msg, res }: MixLogin) => {
    console.log('SDKLogin_MixXYX_callback1', code);
    if (code !== 0) {
      console.log('SDKLogin_MixXYX_callback2');
      tellFailure(msg);
      if (mayRetry) tryAgain(MIX_RETRY_MS, () => SDKLogin_MixXYX(callback, thisObj));
      else callback?.call(thisObj, false);
      return;
    }
    console.log('SDKLogin_MixXYX_callback3');
    if (res) keepMixAccount(res);
    goOn(callback, thisObj);
  });
}
function keepMixAccount(res: NonNullable<MixLogin['res']>): void {
  account.setKDUid(res.kdUid);
  account.setMobile(res.mobile);
  account.setUserId(res.userId);
  account.setChannelUserId(res.channelUserId);
  account.setChannelUserName(res.channelUserName);
  account.setToken(res.token);
  account.setOpenId(res.openid);
  PhpStatisticsUtil.flushCache();
  SDKReport_XYX_flushCache();
}
function goOn(callback: ((good: boolean) => void) | null | undefined, thisObj: unknown): void {
  if (callback) {
    console.log('SDKLogin_MixXYX_callback3_1');
    return callback.call(thisObj, true);
  }
  console.log('SDKLogin_MixXYX_callback3_2');
  if (!mayEnterGame()) return;
  console.log('SDKLogin_MixXYX_callback3_3');
  switchToEnterGame();
}
/** Not for whoever has logged in by another tap meanwhile: he may be in the world by then. */
function tryAgain(ms: number, logIn: () => void): void {
  Clock.ins().after(ms, () => account.getToken() || logIn());
}
function tellFailure(msg = ''): void {
  if (BaseParam.GAME_APP_INIT && msg) gaproxy().addMsgTip(msg);
}

/** Changes a mini-game's log-in code into the player's open id and session key; an empty answer when that failed. */
export function getWxOpenIdAsync(logincode: string, callback: (answer: { openid?: string; session_key?: string }) => void, thisObj?: unknown): void {
  const answered = (answer?: object): void => callback.call(thisObj, answer ?? {});
  PhpUtil.post(`${getPlatUrl()}wxopenid.php`, { appid: getWXSDKAppId(), js_code: logincode }, answered, () => answered());
}
