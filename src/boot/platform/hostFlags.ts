/*
 * Turns the settings of the host page, the flags on the page and what an app told of its device
 * into plain answers for the rest of the client. Nothing is cached here: a question reads its
 * source again when asked, so a remote reply or an app's message that comes late still changes
 * later answers. Missing settings fall back to a default instead of failing. The one function that
 * writes puts its flag on the page, where the matching question finds it.
 */
import { outside } from '../../platform/outside';
import { device } from './device';
import { osName } from './osName';
import { isSet, pageFlags, serverCnf } from './page';

/**
 * Names are compared whole and with case, and a page without the list hides nothing.
 */
const hides = (part: string): boolean => !!serverCnf().HIDDEN?.includes(part);

export const hasNativeSDK = (): boolean => serverCnf().SDK === 'native';
export const hasH5SDK = (): boolean => serverCnf().SDK === 'h5';
export const hasWXSDK = (): boolean => serverCnf().SDK === 'wx';
export const hasMixXYXSDK = (): boolean => serverCnf().SDK === 'mixxyx';
/** With any of them features pay by `SDKPay`, else by `simulatorRecharge`. */
export const hasSDK = (): boolean => !!serverCnf().SDK;
export const hasMiniGameSDK = (): boolean => hasWXSDK() || hasMixXYXSDK();
export const isWxGame = (): boolean => !!serverCnf().WX_GAME;
/**
 * Needs `WX_GAME`, not the `wx` kit: a page that sets only `SDK` to "wx" gets false here, even on
 * an iPhone.
 */
export const isWXIOS = (): boolean => isWxGame() && osName() === 'iOS';

/** An app tells its own by `SDKInfoCallback`. */
export const getSDKType = (): number => Number(device().DEV_SDK_TYPE) || serverCnf().SDK_TYPE || 0;
export const getTestSDKType = (): number => serverCnf().TEST_SDK_TYPE ?? 0;
export const getSDKName = (): string => device().DEV_SDK_NAME || serverCnf().SDK_NAME || '';
/**
 * The app's values are kept as text, hence the conversion: "12" gives 12, while "", "0" or a text
 * that is no number falls through to the page's own id, then to 0.
 */
export const getChannelId = (): number => Number(device().DEV_CHANNEL_ID) || serverCnf().CHANNEL_ID || 0;
export const getDevVer = (): string => device().APP_VERSION || serverCnf().DEV_VER || '';
export const getPlatName = (): string => serverCnf().PLAT_NAME ?? '';

export const isDevMode = (): boolean => !!serverCnf().DEV_MODE;
export const isInDevPlat = (): boolean => !!serverCnf().DEV_PLAT;
export const isBEditorMode = (): boolean => !!serverCnf().BEDITOR;
/** A store looks at this build before it lets it in. */
export const isShenhe = (): boolean => isSet(pageFlags().SHENHE);
export const isIosShenhe = (): boolean => isShenhe() && !!serverCnf().IOS_SHENHE;

/**
 * Shown unless the page says otherwise; going through `isSet` keeps the text "0", which alone
 * would count as true, from hiding it.
 */
export const canShowRecharge = (): boolean => !isSet(pageFlags().HIDE_RECHARGE);
export const canShowLingbao = (): boolean => !isSet(pageFlags().HIDE_LINGBAO);
export const canShowLoginNotice = (): boolean => !isSet(pageFlags().HIDE_NOTICE) && !isShenhe();
export const canShowUserProto = (): boolean => !hides('userProto') && !isShenhe();
export const isServerListShow = (): boolean => !hides('serverList');
export const isChatGrpShow = (): boolean => !hides('chat');
export const isMapGrpShow = (): boolean => !hides('map');
export const isForenoticeGrpShow = (): boolean => !hides('forenotice');
/** A mini-game's player is whoever holds the phone. */
export const canLogout = (): boolean => !hides('logout') && !hasMiniGameSDK();
export const canShareApp = (): boolean => !!serverCnf().CAN_SHARE;

export const useCacheAsBitmap = (): boolean => isWxGame();
export const canSwitchSceneSmooth = (): boolean => true;
export const isNeedRefreshWhenAnotherLogin = (): boolean => !!serverCnf().REFRESH_ON_OTHER_LOGIN;
export const isNoPhpStat = (): boolean => !!serverCnf().NO_PHP_STAT;
export const isCnfZip = (): boolean => !!serverCnf().CNF_ZIP;
export const isUseSkel = (): boolean => !!serverCnf().USE_SKEL;
export const isUseParticleInCreateRole = (): boolean => !!serverCnf().USE_PARTICLE_IN_CREATE_ROLE;
/** Mini-game builds load most things in a scene of their own. */
export const isUseLoadingWXScene = (): boolean => !!serverCnf().LOADING_WX_SCENE;
export const isLoadThemeSep = (): boolean => !!serverCnf().THEME_SEP;
/** A page that came encrypted may open no other sockets. */
export const isH5NetMgrWSS = (): boolean => serverCnf().WSS ?? outside.page.location?.protocol === 'https:';
export const isH5NetMgrNGINXWSS = (): boolean => !!serverCnf().NGINXWSS;
export const isRandCreateRole = (): boolean => isSet(pageFlags().RAND_CREATE_ROLE);
export const isNewUserAutoCreateRole = (): boolean => isSet(pageFlags().NEW_USER_AUTO_CREATE_ROLE);
/**
 * Written to the page object itself, so the next `isNewUserAutoCreateRole` sees it.
 */
export const setNewUserAutoCreateRole = (flag: boolean): void => void (pageFlags().NEW_USER_AUTO_CREATE_ROLE = flag);
/**
 * Turned round: without the setting, old servers take new roles too.
 */
export const canCreateRoleAtOldSrv = (): boolean => !serverCnf().NEW_ROLES_ON_LATEST_SERVER;
export const isMixXYXLoginReconnect = (): boolean => !!serverCnf().MIXXYX_LOGIN_RECONNECT;
export const canWeiduanRewardDraw = (): boolean => !!serverCnf().WEIDUAN;
