import { LoginLogic } from '../login/LoginLogic';
import { getPlatName } from './hostFlags';
import { serverCnf } from './page';

/** Channels on a common host: plat name to their folder there. */
const folders: Record<string, string> = {
  pelmar: 'zorvpm',
  ostrel: 'zorvos',
  quenby: 'zorvfdqb',
  qerrin: 'zorvfdqr',
  fdf20: 'zorvfdf20',
  fandor: 'zorvfd',
  fandor57: 'zorvfd57',
};
/** From this server on one channel's players are managed on the second host. */
const SECOND_HOST_FROM = 7461;

/** In front of the names of the platform's web services. */
export function getPlatUrl(): string {
  const folder = folders[getPlatName()];
  if (folder) serverCnf().PLAT_URL = `${channelsHost()}/${folder}/plat/`;
  return serverCnf().PLAT_URL ?? '';
}
export function getManagerUrl(): string {
  if (getPlatName() === 'fandor57' && LoginLogic.getCurServerId() >= SECOND_HOST_FROM) return `${serverCnf().CHANNELS_HOST_2 ?? ''}/zorvfd/manager/`;
  const folder = folders[getPlatName()];
  if (folder) serverCnf().MANAGER_URL = `${channelsHost()}/${folder}/manager/`;
  return serverCnf().MANAGER_URL ?? '';
}
const channelsHost = (): string => serverCnf().CHANNELS_HOST ?? '';
/** Where the roles of the older half of a channel are listed. */
export const getFandorRoleListUrl = (): string => `${channelsHost()}/zorvfd/manager/web/api/game_role_list.php`;

export const getLastLoginServerUrl = (): string => serverCnf().LASTLOGIN_URL ?? `${getManagerUrl()}web/api/last_login.php`;
export const getGameRoleListUrl = (): string => serverCnf().ROLELIST_URL ?? `${getManagerUrl()}web/api/game_role_list.php`;
export const getLoginNoticeUrl = (): string => `${getManagerUrl()}web/api/login_game_notice.php`;
/** Told of every payment. */
export const getManagerRechargeUrl = (): string => serverCnf().RECHARGE_PATH ?? `${getManagerUrl()}web/api/recharge.php`;
export const getWXPreparePayURL = (): string => serverCnf().WX_PREPARE_PAY ?? '';
export const getWXPayLoginInfoURL = (): string => serverCnf().WX_PAY_LOGININFO ?? '';
export const getWXPayCallbackUrl = (): string => serverCnf().WX_PAY_CALLBACK_URL ?? '';
export const getWXSDKAppId = (): string => serverCnf().WX_APP_ID ?? '';
/** The service that serves changed tables, without its ending. */
export const getCnfUpdateName = (): string => serverCnf().CNFUPDATE_PATH ?? 'cnfupdate';
