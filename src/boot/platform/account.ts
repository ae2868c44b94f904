import { single } from '../../platform/single';
import { device } from './device';
import { osName } from './osName';
import { serverCnf } from './page';

/** Who the channel's log-in says the player is. Token and session key are credentials: they only travel, and no log shows them. */
const account = single(() => ({
  token: '',
  userId: '',
  channelUserId: '',
  channelUserName: '',
  kdUid: '',
  mobile: '',
  urlCheckLogin: '',
  openId: '',
  sessionKey: '',
  roleId: '' as number | string,
  roleName: '',
}));
type Text = string | number | null | undefined;
const text = (value: Text): string => String(value ?? '');

export const getToken = (): string => account().token;
/** An empty one makes the next log-in ask the channel again. */
export const setToken = (token: Text): void => void (account().token = text(token));
export const getUserId = (): string => account().userId;
export const setUserId = (id: Text): void => void (account().userId = text(id));
export const getChannelUserId = (): string => account().channelUserId;
export const setChannelUserId = (id: Text): void => void (account().channelUserId = text(id));
/** The account that the game servers know. */
export const getChannelUserName = (): string => account().channelUserName;
export const setChannelUserName = (name: Text): void => void (account().channelUserName = text(name));
export const getKDUid = (): string => account().kdUid;
export const setKDUid = (id: Text): void => void (account().kdUid = text(id));
export const getMobile = (): string => account().mobile;
export const setMobile = (mobile: Text): void => void (account().mobile = text(mobile));
export const getUrlCheckLogin = (): string => account().urlCheckLogin;
export const setUrlCheckLogin = (url: Text): void => void (account().urlCheckLogin = text(url));
export const getOpenId = (): string => account().openId;
export const setOpenId = (id: Text): void => void (account().openId = text(id));
export const isOpenIdValid = (): boolean => !!account().openId;
export const getWXSessionKey = (): string => account().sessionKey;
export const setWXSessionKey = (key: Text): void => void (account().sessionKey = text(key));
/** The role that enters the game. */
export const getRoleId = (): number | string => account().roleId;
export const setRoleId = (id: number | string): void => void (account().roleId = id);
export const getRoleName = (): string => account().roleName;
export const setRoleName = (name: string): void => void (account().roleName = name);
/** Where the game server checks the log-in of a web channel. */
export const H5SdkType2UrlCheckLogin = (sdkType: number): string => serverCnf().CHECK_LOGIN_URLS?.[sdkType] ?? getUrlCheckLogin();

const systemTypes: Record<string, number> = { Android: 1, iOS: 2 };
/** 1 the device's own number, 2 that of its network part, 0 none. */
export const getImeiType = (): number => (device().DEVICE_ID ? 1 : device().MAC_ADDRESS ? 2 : 0);
export const getImei = (): string => device().DEVICE_ID || device().MAC_ADDRESS;
/** 1 and 2 for phones, else 0. */
export const getSystemType = (): number => systemTypes[getSystemTypeStr()] ?? 0;
export const getSystemTypeStr = (): string => device().SYSTEM_TYPE || osName();
export const getDeviceModel = (): string => device().DEVICE_MODEL;
export const getDeviceVersion = (): string => device().DEVICE_VERSION;
export const getTotalMem = (): string => device().TOTAL_MEM;
export const getAvailMem = (): string => device().AVAIL_MEM;
export const getPackageName = (): string => device().PACKAGE_NAME;
