import type { Texture } from '../platform/res/Texture';
import { single } from '../platform/single';

/** What the host, the remote version reply and the channel say. pending: nearly all */
export class PlatformUtil {
  static setToken = (_token: string): void => {};
  static isNeedRefreshWhenAnotherLogin = (): boolean => false;
  static mapIdTransform = (mapId: number): number => mapId;
  static isDevMode = (): boolean => false;
  static isInDevPlat = (): boolean => false;
  static isShenhe = (): boolean => false;
  static isWxGame = (): boolean => false;
  static isWXIOS = (): boolean => false;
  static getSDKName = (): string => '';
  static getSDKType = (): number => 0;
  static getPlatName = (): string => '';
  /** The platform's web services, and the one that serves changed tables. */
  static getPlatUrl = (): string => '';
  static getCnfUpdateName = (): string => '';
  static getWXKDPAY_IOSMODE = (): number => 0;
  static getWXPayOpenLv = (): number => 0;
  static getWXPayRegMin = (): number => 0;
  static hasWXSDK = (): boolean => false;
  static hasSDK = (): boolean => false;
  static canShowRecharge = (): boolean => true;
  static canSwitchSceneSmooth = (): boolean => true;
  static isCnfZip = (): boolean => false;
  /** 3: the role has reached a new level. */
  static SDKUploadRoleInfo = (_kind: number): void => {};
  static SDKPayCheck = (): void => {};
  static canLogout = (): boolean => false;
  static SDKLogout = (): void => {};

  static isIosShenhe = (): boolean => false;
  static hasMixXYXSDK = (): boolean => false;
  static isUseSkel = (): boolean => false;
  /** Mini-game builds load most things in a scene of their own. */
  static isUseLoadingWXScene = (): boolean => false;
  static noUseLocalRes = (): void => {};
  /** Seconds. */
  static getLoadingSceneTimeout = (): number => 60;
  static SDKReport_XYX = (_step: number): void => {};
  /** In front of every path of the game's files; empty for the page's own folder. */
  static getResourceRoot = (): string => '';
  static getMainThemeUrl = (): string => 'resource/default.thm.json';
  static getLogoImg = (): string => '';
  static getLoadingBgImg = (): string => 'resource/start/loadingBg.jpg';
  static getLoadingBgImg2 = (): string => '';
  /** Milliseconds. */
  static getCreateLoadingBgDelay = (): number => 0;
  /** The page's own loading view. */
  static closeLoadingView = (): void => {};

  static #loadingBgs = single((): { first: Texture | null; second: Texture | null } => ({ first: null, second: null }));
  /** The picture of the splash, which all later loading screens share. */
  static getLoadingBgTex = (): Texture | null => PlatformUtil.#loadingBgs().first;
  static setLoadingBgTex = (texture: Texture): void => void (PlatformUtil.#loadingBgs().first = texture);
  static getLoadingBgTex2 = (): Texture | null => PlatformUtil.#loadingBgs().second;
  static setLoadingBgTex2 = (texture: Texture): void => void (PlatformUtil.#loadingBgs().second = texture);
}
