import { outside } from '../../platform/outside';

/** Which log-in and payment kit the page brings: of an app, of a web channel, or of a mini-game host. Without one a plain account name will do. */
export type SdkKind = 'native' | 'h5' | 'wx' | 'mixxyx';

/** Endpoints, names and ways of working that the host page sets; the remote version reply overrides the endpoints. */
export interface ServerCnf {
  /** The platform's web services. */
  PLAT_URL?: string;
  /** Its management services: notices, statistics, recharges. */
  MANAGER_URL?: string;
  PLAT_NAME?: string;
  /** In front of every path of the game's files; empty for the page's own folder. */
  RESOURCE_ROOT?: string;
  /** Of a mini-game that brings its first files along: where all others are. */
  REMOTE_RESOURCE_ROOT?: string;
  /** Where payments are notified; without it under the management services. */
  RECHARGE_PATH?: string;
  CNFUPDATE_PATH?: string;
  WX_PREPARE_PAY?: string;
  WX_PAY_LOGININFO?: string;
  WX_PAY_CALLBACK_URL?: string;

  /** With the scheme: the host of the channels that share one, and the one that manages their newest servers. */
  CHANNELS_HOST?: string;
  CHANNELS_HOST_2?: string;
  LASTLOGIN_URL?: string;
  ROLELIST_URL?: string;
  /** A game server behind this host speaks without encryption, and then every server of the run does. */
  PLAIN_SOCKET_HOST?: string;
  WSS?: boolean;
  NGINXWSS?: boolean;

  SDK?: SdkKind;
  SDK_TYPE?: number;
  SDK_NAME?: string;
  CHANNEL_ID?: number;
  DEV_VER?: string;
  /** Sent in place of `SDK_TYPE` at the log-in. */
  TEST_SDK_TYPE?: number;
  /** SDK type to the address at which the game server checks a log-in. */
  CHECK_LOGIN_URLS?: Record<number, string>;
  WX_APP_ID?: string;
  /** Signs the notices of a mini-game's payments. None is built in. */
  WX_KEY?: string;
  /** The column of the recharge table with this channel's product ids. */
  PRODUCT_ID_KEY?: string;

  /** Files without a content hash, every function open, failures not caught. */
  DEV_MODE?: boolean;
  /** Misuse is logged, and nothing is filtered by channel. */
  DEV_PLAT?: boolean;
  BEDITOR?: boolean;
  WX_GAME?: boolean;
  /** The host's phones pay in different ways, so it is asked. */
  WX_ASK_PAY_METHOD?: boolean;
  IOS_SHENHE?: boolean;
  /** Tables come in archives. */
  CNF_ZIP?: boolean;
  /** The login module has a theme of its own. */
  THEME_SEP?: boolean;
  USE_SKEL?: boolean;
  USE_PARTICLE_IN_CREATE_ROLE?: boolean;
  LOADING_WX_SCENE?: boolean;
  NO_PHP_STAT?: boolean;
  NEW_ROLES_ON_LATEST_SERVER?: boolean;
  MIXXYX_LOGIN_RECONNECT?: boolean;
  REFRESH_ON_OTHER_LOGIN?: boolean;
  /** In the micro client. */
  WEIDUAN?: boolean;
  CAN_SHARE?: boolean;
  /** What stays hidden: "serverList", "userProto", "chat", "map", "forenotice", "logout". */
  HIDDEN?: readonly string[];

  /** Texts that are shown before there is any table, by the client's own: `{ '下载界面文件中...': 'Loading' }`. */
  TEXTS?: Record<string, string>;
  LOGO_IMG?: string;
  LOADING_BG_IMG?: string;
  LOADING_BG_IMG2?: string;
  /** Milliseconds. */
  LOADING_BG_DELAY?: number;
  QR_CODE?: string;
  /** The numbers of a mini-game host for starts from the desktop or from the player's favourites. */
  SHORTCUT_SCENES?: readonly number[];
  APK_URL?: string;
}
/** A page without any is no fault; what is written then is lost. */
export const serverCnf = (): ServerCnf => outside.page.SERVER_CNF ?? {};

/** The page's other settings. Most come with the remote version reply; a flag may be a truth value, a number or a text. */
export interface PageFlags {
  RES_HASH_KEY?: Record<string, string>;
  RESHASH_USE_HASH?: unknown;
  GAMEEUIPART_CNT?: number;
  /** Map id to the one that is loaded in its place. */
  MAPID_TRANSFORM?: Record<number, number>;
  /** Seconds, as all times here. */
  LOADING_SCENE_TIMEOUT?: number;
  RELOAD_TIME?: number;
  CREATE_ROLE_TICK?: number;
  CR_LOAD_RES_TICK?: number;
  CREATE_ROLE_BG?: string;
  CREATE_ROLE_GIFT_BG_IMG?: string;
  RAND_CREATE_ROLE?: unknown;
  NEW_USER_AUTO_CREATE_ROLE?: unknown;
  SHENHE?: unknown;
  HIDE_NOTICE?: unknown;
  HIDE_RECHARGE?: unknown;
  HIDE_LINGBAO?: unknown;
  /** The welfare panel has a page for players of the mini-game. */
  FULIWXFULI?: unknown;
  CAN_GM?: unknown;
  NOTICE_BTN_POS_X?: number;
  EUI_LAZY_SOURCE_MODE?: number;
  TEST_RECHARGE_PRICE?: number;
  WXKDPAY?: unknown;
  WXKDPAY_IOSMODE?: number;
  WX_FORBID_IOS_RECHARGE?: unknown;
  WX_PAY_OPEN_LV?: number;
  WX_PAY_REG_MIN?: number;
  /** How much of the stage's top the device covers. */
  SAFE_TOP?: number;
  /** Three taps on the version: servers in maintenance are not refused here. */
  WHITELISTOPEN?: boolean;
  TEST_HOST?: string;
  TEST_PORT?: number;
  TEST_SRV_ID?: number;
  /** A web log-in that came before anything could use it. */
  h5sdk_login_ret_data?: unknown;

  closeLoadingView?: () => void;
  closeLoadPage?: () => void;
  START_LOADING_UI_RELEASE?: (() => void) | null;
  /** Takes the login module's skins, where the page makes skins itself. */
  REG_LAZY_INIT_SKIN?: (skins: unknown) => void;
}
export const pageFlags = (): PageFlags => outside.page;

/** What the page or a reply sets: 1, "1" and true say yes; 0, "0", "" and nothing say no. */
export const isSet = (flag: unknown): boolean => !!flag && flag !== '0' && flag !== 'false';
