/*
 * Takes what an app or a web channel's kit calls back with and turns it into account data, a
 * change of screen and local messages. The two init functions hang the callbacks on the page, so
 * they must run before a kit answers. A log-in answer frees the log-in for another try, stores the
 * account, goes on to the server choice if the client is far enough, and last tells the listeners
 * its code. Switching, logging out and leaving act only on code 0.
 */
import { LocalMsg_SDKLoginResult, LocalMsg_ShareComplete } from '../../ids/localMessages';
import { outside } from '../../platform/outside';
import { withProps } from '../../platform/withProps';
import { BaseParam } from '../BaseParam';
import { BCUtil } from '../BCUtil';
import { gaproxy } from '../gaproxy';
import { Layer_EnterGame, Layer_Login } from '../login/layers';
import { LoginLogic } from '../login/LoginLogic';
import { Op_SDKLogin, OPTimeCtrl } from '../OPTimeCtrl';
import { SN } from '../SN';
import { PhpStatisticsUtil } from '../stat/PhpStatisticsUtil';
import * as account from './account';
import { codeOf, type SdkAnswer } from './answerCode';
import { device, type DeviceInfo } from './device';
import { getSDKType } from './hostFlags';
import { mayEnterGame, switchToEnterGame } from './hostLogin';
import { pageFlags } from './page';
import { SDKPayCallback, SDKPayCallback_H5 } from './pay';
import { setHideGameVer, setLoadingBgImg } from './resourcePaths';

interface Account {
  KDUid?: string;
  mobile?: string;
  userId?: string;
  channelUserId?: string;
  channelUserName?: string;
  token?: string;
  urlCheckLogin?: string;
}
/**
 * `uid` plays the part of `userId` here, and there is no address for the log-in check because that
 * is looked up by SDK type.
 */
interface WebAccount {
  KDUid?: string;
  mobile?: string;
  uid?: string;
  channelUserId?: string;
  token?: string;
  openid?: string;
}
/** The player closed the log-in. */
const CANCELLED = 2;

/**
 * All six are handed over even when the answer lacks them, then as undefined. The open id and the
 * check address are left to the callers.
 */
function keepAccount({ KDUid, mobile, userId, channelUserId, channelUserName, token }: Account): void {
  account.setKDUid(KDUid);
  account.setMobile(mobile);
  account.setUserId(userId);
  account.setChannelUserId(channelUserId);
  account.setChannelUserName(channelUserName);
  account.setToken(token);
}
/** What was chosen belongs to the player before. */
function noteUser(userId: string): void {
  // Must come before the new id is stored, or every player would look like the last one.
  if (userId !== LoginLogic.getLastUserId()) {
    LoginLogic.clearLastServer();
    LoginLogic.clearGameRoleList();
    LoginLogic.clearCurServer();
  }
  LoginLogic.setLastUserId(userId);
}

/** Where there is no channel: whoever gives the name plays. */
export function loginByName(name: string): void {
  account.setChannelUserName(name);
  account.setUserId(name);
  BCUtil.setLastAccount(name);
  noteUser(name);
  switchToEnterGame();
}

/** The app's log-in has ended. */
export function SDKLoginCallback(data: SdkAnswer & Account): void {
  console.log('SDKLoginCallback1');
  // Done before looking at the code, so that a failed or cancelled log-in doesn't hold up the next
  // one.
  OPTimeCtrl.ins().clearTime(Op_SDKLogin);
  const code = codeOf(data);
  if (code === 0) {
    keepAccount(data);
    account.setUrlCheckLogin(data.urlCheckLogin);
    // Reads the id back from the account, so it has to follow `keepAccount`.
    noteUser(account.getUserId());
    PhpStatisticsUtil.flushCache();
    if (mayEnterGame()) switchToEnterGame();
  } else if (code !== CANCELLED && BaseParam.GAME_APP_INIT) gaproxy().switchToAccountScene(Layer_Login);
  SN.DLM(LocalMsg_SDKLoginResult, { code });
}

/** The web channel's log-in has ended, perhaps before there is a scene that could go on from it. */
export function SDKLoginCallback_H5(data: SdkAnswer & WebAccount): void {
  console.log('SDKLoginCallback_H5_1');
  OPTimeCtrl.ins().clearTime(Op_SDKLogin);
  const code = codeOf(data);
  if (code === 0) {
    console.log('SDKLoginCallback_H5_2');
    keepWebAccount(data);
    // When it is too early to change screens, the whole answer is left on the page instead.
    if (mayEnterGame()) {
      console.log('SDKLoginCallback_H5_3');
      switchToEnterGame();
    } else pageFlags().h5sdk_login_ret_data = data;
    PhpStatisticsUtil.flushCache();
  } else if (code !== CANCELLED && BaseParam.GAME_APP_INIT) switchToEnterGame();
  SN.DLM(LocalMsg_SDKLoginResult, { code });
}
function keepWebAccount(data: WebAccount): void {
  // `channelUserId` wins over `uid`: with "a7" and "u1" both ids become "a7" and the name "u1";
  // with `uid` "u1" alone all three are "u1".
  const userId = data.channelUserId ?? data.uid ?? '';
  keepAccount({ ...data, userId, channelUserId: userId, channelUserName: data.uid });
  account.setUrlCheckLogin(account.H5SdkType2UrlCheckLogin(getSDKType()));
  account.setOpenId(data.openid);
}

/** Another player has taken over the app. */
export function SDKSwitchUserCallback(data: SdkAnswer & Account & { validUser?: unknown }): void {
  console.log('SDKSwitchUserCallback');
  if (codeOf(data) !== 0) return;
  keepAccount(data);
  // The new account is stored by now; without `validUser` the player lands at the log-in, not at
  // the server choice.
  gaproxy().doExitGame(true, data.validUser ? Layer_EnterGame : Layer_Login);
}

/** The app tells about the device. */
export function SDKInfoCallback(info: Partial<DeviceInfo> & { DEV_LOADING_BG?: string; DEV_HIDE_GAME_VER?: unknown }): void {
  console.error('SDKInfoCallback');
  const known = device();
  // Takes only fields the record already has, and a missing or null one keeps its old value.
  // Numbers become text: 12 is kept as "12".
  for (const field of Object.keys(known) as (keyof DeviceInfo)[]) if (info[field] != null) known[field] = String(info[field]);
  if (info.DEV_LOADING_BG) setLoadingBgImg(info.DEV_LOADING_BG);
  // Only undefined means that nothing was told; an explicit false shows the version again.
  if (info.DEV_HIDE_GAME_VER !== undefined) setHideGameVer(!!info.DEV_HIDE_GAME_VER);
}

const SDKInitCallback_H5 = ({ code }: SdkAnswer): void => console.log('SDKInitCallback_H5', code);
/** The channel has a newer page. */
const SDKUpdateCallback_H5 = (): void => outside.reload();
function SDKCheckTokenCallback_H5(data: SdkAnswer): void {
  if (codeOf(data) !== 0) account.setToken('');
}
function SDKSwitchCallback_H5(data: SdkAnswer & WebAccount): void {
  if (codeOf(data) !== 0) return;
  keepWebAccount(data);
  gaproxy().doExitGame(true, Layer_EnterGame);
}
function SDKLogoutCallback_H5(data: SdkAnswer): void {
  if (codeOf(data) !== 0) return;
  account.setToken('');
  gaproxy().doExitGame(true, Layer_Login);
}
function SDKExitCallback_H5(data: SdkAnswer): void {
  if (codeOf(data) === 0) outside.reload();
}
function SDKShareCallback_H5(data: SdkAnswer): void {
  if (codeOf(data) === 0) SN.DLM(LocalMsg_ShareComplete);
}

/** The web channel's kit calls them by these names. */
export function initH5SDKInterface(): void {
  withProps(outside.page, {
    h5sdk_init_callback: SDKInitCallback_H5,
    h5sdk_login_callback: SDKLoginCallback_H5,
    h5sdk_update_callback: SDKUpdateCallback_H5,
    h5sdk_check_token_callback: SDKCheckTokenCallback_H5,
    h5sdk_switch_callback: SDKSwitchCallback_H5,
    h5sdk_logout_callback: SDKLogoutCallback_H5,
    h5sdk_exit_callback: SDKExitCallback_H5,
    h5sdk_pay_callback: SDKPayCallback_H5,
    h5sdk_share_callback: SDKShareCallback_H5,
  });
}
/** An app calls them with a record or its JSON text. */
export function initNativeInterface(): void {
  // The shorthand makes the function names the page's names, so renaming one changes what the app
  // must call. Only the first argument is passed on: a payment answer carries no order id here,
  // and so ends a payment only while exactly one is open.
  for (const [name, callback] of Object.entries({ SDKLoginCallback, SDKSwitchUserCallback, SDKPayCallback, SDKInfoCallback }))
    outside.page[name] = (data: unknown) => callback(typeof data === 'string' ? JSON.parse(data) : data);
}
