import { PhpUtil } from '../../engine/PhpUtil';
import { outside } from '../../platform/outside';
import { masked } from '../../engine/mask';
import { setUrlCheckLogin } from './account';
import { getPlatUrl } from './endpoints';
import { getDevVer, getPlatName, getSDKName, getSDKType } from './hostFlags';
import { osName } from './osName';
import { serverCnf } from './page';

/** What the platform says about this version of the client, field by field. */
export type VersionReply = Record<string, unknown> & { URL_CHECK_LOGIN?: string };
const TRIES = 5;

/** Tried until there is an answer; one that is not good brings no record. */
export function getRemoteResVerAsync(callback: (reply: VersionReply | null) => void, thisObj?: unknown): void {
  const plat_name = getPlatName();
  const url = `${getPlatUrl()}remoteresver${plat_name && `_${plat_name}`}.php`;
  const form = { sdk_type: getSDKType(), os: osName(), dev_ver: getDevVer(), plat_name, sdk_name: getSDKName() };
  console.log('getRemoteResVerAsync', plat_name);
  const answered = (answer: { code?: unknown; remoteresver?: VersionReply } | undefined): void => {
    console.log('getRemoteResVerAsync data:', masked(answer));
    callback.call(thisObj, answer?.code === 200 ? (answer.remoteresver ?? null) : null);
  };
  PhpUtil.post_reconnect(url, form, answered, null, TRIES);
}

const words = (text: string): string[] => text.trim().split(/\s+/);
const hashes = words('RES_JSON LOGINMOD_RES_JSON THM_JSON GAMEEUI_JSON GAMEEUILOGIN_JSON');
const endpoints = words(
  'PLAT_URL MANAGER_URL PLAT_NAME RESOURCE_ROOT RECHARGE_PATH WX_PREPARE_PAY WX_PAY_LOGININFO WX_PAY_CALLBACK_URL CNFUPDATE_PATH',
);
const besideEndpoints = ['LOADING_SCENE_TIMEOUT', 'RELOAD_TIME'];
/** A reply without them clears what the page has. */
const always = words(`
  RAND_CREATE_ROLE CREATE_ROLE_TICK CR_LOAD_RES_TICK SHENHE WXKDPAY WXKDPAY_IOSMODE TEST_RECHARGE_PRICE HIDE_NOTICE HIDE_RECHARGE
  WX_FORBID_IOS_RECHARGE NEW_USER_AUTO_CREATE_ROLE TRD_MONEY_SHOW NOTICE_BTN_POS_X HIDE_LINGBAO CAN_GM WXMJ CREATE_ROLE_GIFT_BG_IMG`);
const ifThePageHasThem = ['WX_PAY_OPEN_LV', 'WX_PAY_REG_MIN'];
const ifGiven = words(`
  XYX_COLLECTION_GIFT_TYPE XYX_AUTOPOP_COLLECTIONGIFT_LV EUI_LAZY_SOURCE_MODE CREATE_ROLE_BG
  PORTRAIT_URL1 PORTRAIT_URL2 PORTRAIT_URL3 PORTRAIT_URL4`);

function copy(from: VersionReply, to: Record<string, unknown>, fields: readonly string[]): void {
  for (const field of fields) if (from[field]) to[field] = from[field];
}

/** Puts the reply's fields where the client reads them. */
export function applyVersionReply(reply: VersionReply): void {
  const { page } = outside;
  copy(reply, (page.RES_HASH_KEY ??= {}), hashes);
  copySkinParts(reply);
  if (page.SERVER_CNF) {
    copy(reply, serverCnf() as Record<string, unknown>, endpoints);
    copy(reply, page, besideEndpoints);
  }
  const maps = reply.MAPID_TRANSFORM;
  if (Array.isArray(maps)) page.MAPID_TRANSFORM = Object.fromEntries(maps.map((mapId, i) => [i + 1, mapId]));
  for (const flag of always) page[flag] = reply[flag];
  copy(reply, page, [...ifGiven, ...ifThePageHasThem.filter((flag) => page[flag])]);
  if (reply.URL_CHECK_LOGIN) setUrlCheckLogin(reply.URL_CHECK_LOGIN);
}
/** A large bundle of skins comes in several files. */
function copySkinParts(reply: VersionReply): void {
  const count = Number(reply.GAMEEUIPART_CNT);
  if (!(count > 1)) return;
  outside.page.GAMEEUIPART_CNT = reply.GAMEEUIPART_CNT;
  const parts = Array.from({ length: count }, (_, i) => `GAMEEUIPART${i + 1}_JSON`);
  copy(reply, outside.page.RES_HASH_KEY, parts);
}
