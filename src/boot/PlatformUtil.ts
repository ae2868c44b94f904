/** What the host, the remote version reply and the channel say. pending: nearly all */
export class PlatformUtil {
  static isDevMode = (): boolean => false;
  static isInDevPlat = (): boolean => false;
  static isShenhe = (): boolean => false;
  static isWxGame = (): boolean => false;
  static isWXIOS = (): boolean => false;
  static getSDKName = (): string => '';
  static getSDKType = (): number => 0;
  static getPlatName = (): string => '';
  static getWXKDPAY_IOSMODE = (): number => 0;
  static getWXPayOpenLv = (): number => 0;
  static getWXPayRegMin = (): number => 0;
  static hasWXSDK = (): boolean => false;
  static hasSDK = (): boolean => false;
  static canShowRecharge = (): boolean => true;
  static canSwitchSceneSmooth = (): boolean => true;
  static isCnfZip = (): boolean => false;
}
