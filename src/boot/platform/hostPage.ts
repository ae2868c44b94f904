import { outside } from '../../platform/outside';
import { single } from '../../platform/single';
import { gaproxy } from '../gaproxy';
import { isOpenIdValid, setToken } from './account';
import { hostBridge } from './DebugPlatform';
import { hasH5SDK, hasMiniGameSDK, hasNativeSDK, hasSDK } from './hostFlags';
import { callNative } from './native';
import { serverCnf } from './page';

export const loadFailAndReloadPage = (): void => outside.reload();
/** A dialog of the host. */
export function showPlatformModal(title: string, content: string, confirmed?: () => void, cancelled?: () => void): void {
  const success = ({ confirm }: { confirm?: boolean }): void => (confirm ? confirmed : cancelled)?.();
  hostBridge().showModal({ title, content, success });
}
/** False where the page may not use the clipboard. */
export const copyUrl = (url: string): boolean => outside.copy(url);
export const getApkUrl = (): string => serverCnf().APK_URL ?? '';
/** The micro client's. */
export const downloadApk = (): void => void outside.page.open?.(getApkUrl());
/** The player came by an icon on his desktop or from his favourites. */
export const isStartedByShortcut = (): boolean => !!serverCnf().SHORTCUT_SCENES?.includes(hostBridge().getLaunchScene());

/** A picture that the page lays over the game, to be scanned: its address, size, and offset from the middle of the game. */
interface QRCode {
  showCode(url: string, width: number, height: number, right: number, down: number): void;
  hideCode(): void;
}
/** Nothing where the page has no such picture. */
export const makeQRCode = (): QRCode | undefined => outside.page.QRCode && new outside.page.QRCode();

/** Tells the channel's kit, in the form of each. */
function tellSdk(type: string, data: object = {}): void {
  if (hasNativeSDK()) callNative(JSON.stringify({ type, ...data }));
  else if (hasH5SDK()) outside.page.h5sdk?.[type]?.(data);
}
/** The share dialog; nobody tells whether the player went through with it. */
export function shareApp(): void {
  if (hasMiniGameSDK()) hostBridge().shareApp({});
  else tellSdk('share');
}
export const SDKCheckMobile = (): void => tellSdk('checkMobile');
export const SDKOpenBindMobile = (): void => tellSdk('bindMobile');
export const SDKPayCheck = (): void => tellSdk('payCheck');
/** Of the channel alone: the caller leaves the game. A web channel answers when it is done. */
export function SDKLogout(): void {
  setToken('');
  tellSdk('logout');
}

/** Why the channel is told about the role. */
export const RoleReport_Login = 1;
export const RoleReport_NewRole = 2;
export const RoleReport_LevelUp = 3;

export function SDKUploadRoleInfo(kind: number): void {
  if (!hasSDK()) return;
  const info = gaproxy().genUploadRoleInfo(kind, hasNativeSDK());
  if (hasMiniGameSDK()) hostBridge().uploadRoleInfo(info);
  else tellSdk('uploadRoleInfo', { info });
}

/** How far a mini-game's player has come, as its host counts. */
export const Step_Loaded = 2;
export const Step_CreateRole = 3;

const heldSteps = single(() => new Set<number>());
/** Held back until the open id is known. */
export function SDKReport_XYX(step: number): void {
  heldSteps().add(step);
  if (isOpenIdValid()) SDKReport_XYX_flushCache();
}
export function SDKReport_XYX_flushCache(): void {
  for (const step of heldSteps()) hostBridge().report({ step });
  heldSteps().clear();
}
