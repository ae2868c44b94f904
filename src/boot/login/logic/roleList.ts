import { IntfcProxy } from '../../../engine/IntfcProxy';
import { PhpUtil } from '../../../engine/PhpUtil';
import { Clock } from '../../../platform/Clock';
import { withProps } from '../../../platform/withProps';
import { BCUtil } from '../../BCUtil';
import { PlatformUtil } from '../../PlatformUtil';
import { REVIEW_DELAY_MS } from '../../values';
import { getCurLoginServerAccount } from './servers';
import { type Answered, listOf } from './services';

/** One of the account's roles over all servers; numbers come as text. */
export interface ListedRole {
  role_name: string;
  lv: number | string;
  /** Profession. */
  career: string;
  loginout_time: string;
  sid?: number | string;
}
/** Seconds for which a list serves. */
const KEEP_TIME = 60;

const newestFirst = (roles: ListedRole[]): ListedRole[] =>
  roles.toSorted((a, b) => Math.trunc(Number(b.loginout_time)) - Math.trunc(Number(a.loginout_time)));

function keep(roles: ListedRole[]): ListedRole[] {
  const data = IntfcProxy.getGameData();
  data.gamerolelist_data = newestFirst(roles);
  data.gamerolelist_time = BCUtil.getLocalTime();
  return data.gamerolelist_data;
}
export function clearGameRoleList(): void {
  withProps(IntfcProxy.getGameData(), { gamerolelist_data: null, gamerolelist_time: 0 });
}

export function getGameRoleListAsync(callback: Answered<ListedRole[]>, thisObj?: unknown): void {
  const { gamerolelist_data: known, gamerolelist_time: time } = IntfcProxy.getGameData();
  const tell = (roles: ListedRole[] | null): void => callback.call(thisObj, roles);
  if (PlatformUtil.isShenhe()) return void Clock.ins().after(REVIEW_DELAY_MS, () => tell(keep([])));
  if (known && BCUtil.getLocalTime() - time < KEEP_TIME) return tell(known);
  const url = PlatformUtil.getGameRoleListUrl();
  const account = getCurLoginServerAccount();
  const sdkName = PlatformUtil.getSDKName();
  const platName = PlatformUtil.getPlatName();
  console.log('getGameRoleListAsync1', url, account, sdkName, platName);
  /** Not what comes when somebody else has logged in meanwhile. */
  const answered = (roles: ListedRole[] | null): void => tell(roles && account === getCurLoginServerAccount() ? keep(roles) : null);
  if (platName !== 'fandor57') return _getGameRoleListAsync(answered, null, url, account, sdkName, platName);
  const lists = [
    [PlatformUtil.getFandorRoleListUrl(), 'fandor'],
    [url, platName],
  ].map(([from, plat]) => new Promise<ListedRole[] | null>((done) => _getGameRoleListAsync(done, null, from, account, sdkName, plat)));
  void Promise.all(lists).then(([first, second]) => answered(first || second ? [...(first ?? []), ...(second ?? [])] : null));
}

/** One service's list, newest log-out first; nothing when it does not answer with one. */
function _getGameRoleListAsync(
  callback: Answered<ListedRole[]>,
  thisObj: unknown,
  url: string,
  account: string,
  sdk_type: string,
  plat_name: string,
): void {
  console.log('_getGameRoleListAsync', url, account, sdk_type, plat_name);
  const answered = (answer: { gamerolelist?: unknown } | undefined): void => {
    const roles = listOf<ListedRole>(answer?.gamerolelist);
    callback.call(thisObj, roles && newestFirst(roles));
  };
  const failed = (failure?: unknown): void => {
    console.log('_getGameRoleListAsync error event:', failure);
    callback.call(thisObj, null);
  };
  PhpUtil.post_mt(`${url}?ac=get_role_list`, { account, sdk_type, plat_name }, answered, failed, null, 1);
}
