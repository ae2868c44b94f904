import { IntfcProxy } from '../../../engine/IntfcProxy';
import { PhpUtil } from '../../../engine/PhpUtil';
import { Clock } from '../../../platform/Clock';
import { PlatformUtil } from '../../PlatformUtil';
import { osName } from '../../platform/osName';
import { REVIEW_DELAY_MS } from '../../values';
import { getCurLoginServerAccount, getLastServer, type LastServer, type ServerRecord, setLastServer } from './servers';

export type Answered<Data> = (data: Data | null) => void;
/** Servers that belong together in the list. */
export interface ServerGroup {
  id: number;
  name: string;
  sids: number[];
}
/** How the platform files a player's last server. */
interface FiledServer {
  sid: number;
  server_name: string;
  host?: string;
  port?: number | string;
  ver?: number | string;
}
type Form = Record<string, string | number>;

const LATEST_TRIES = 5;
const LAST_TRIES = 10;

const client = (): Form => ({
  sdk_type: PlatformUtil.getSDKType(),
  os: osName(),
  dev_ver: PlatformUtil.getDevVer(),
  plat_name: PlatformUtil.getPlatName(),
  sdk_name: PlatformUtil.getSDKName(),
});
/** How the platform finds a player; here `sdk_type` is the kit's name. */
const playerForm = (): Form => ({
  account: getCurLoginServerAccount(),
  sdk_type: PlatformUtil.getSDKName(),
  plat_name: PlatformUtil.getPlatName(),
});
const serviceUrl = (name: string): string => `${PlatformUtil.getPlatUrl()}${name}_${PlatformUtil.getPlatName()}.php`;
/** A text "200" is no success. */
const good = (answer: { code?: unknown } | undefined): boolean => answer?.code === 200;
/** PHP writes a list that was filtered as a record by its old places. Nothing for what is neither. */
export const listOf = <Item extends object>(found: unknown): Item[] | null =>
  found && typeof found === 'object' ? Object.values(found).filter((item) => item && typeof item === 'object') : null;

/** The callback runs in any case, with nothing when the platform does not answer or says no. */
function ask<Data>(name: string, form: Form, field: string, log: string, callback: Answered<Data>): void {
  const failed = (failure?: unknown): void => {
    console.log(log, failure);
    callback(null);
  };
  PhpUtil.post_mt(serviceUrl(name), form, (answer) => callback(good(answer) ? (answer[field] ?? null) : null), failed, null, 1);
}

/** With `retry` until there is an answer; else the callback may never run. */
export function getLatestServerAsync(retry: boolean, callback: Answered<ServerRecord>, thisObj?: unknown): void {
  console.log('getLatestServerAsync', PlatformUtil.getPlatName());
  const answered = (answer?: { code?: unknown; latestserver?: ServerRecord }): void => {
    console.log('getLatestServerAsync data:', answer);
    const server = (good(answer) && answer?.latestserver?.id && answer.latestserver) || null; // `[]` says that there is none
    if (server) IntfcProxy.getGameData().latest_server_data = server;
    callback.call(thisObj, server);
  };
  if (retry) PhpUtil.post_reconnect(serviceUrl('latestserver'), client(), answered, null, LATEST_TRIES);
  else PhpUtil.post(serviceUrl('latestserver'), client(), answered);
}

export function getServerListAsync(callback: Answered<ServerRecord[]>, thisObj?: unknown): void {
  ask('serverlist', client(), 'serverlist', 'getServerListAsync error event:', (found) => {
    const list = listOf<ServerRecord>(found);
    if (list) IntfcProxy.getGameData().server_list_data = list;
    callback.call(thisObj, list);
  });
}

export function getServerDataBySidAsync(callback: Answered<ServerRecord>, thisObj: unknown, sid: number): void {
  ask<ServerRecord>('sid2serverdata', { sid }, 'serverdata', 'getServerDataBySidAsync error event:', (data) => callback.call(thisObj, data));
}

/** Asked for once a run. */
export function getServerGrpAsync(callback: Answered<ServerGroup[]>, thisObj?: unknown): void {
  const known = IntfcProxy.getGameData().server_grp_data;
  if (known) return callback.call(thisObj, known);
  ask('servergrp', client(), 'servergrp', 'getServerGrpAsync error event:', (found) => {
    const groups = listOf<ServerGroup>(found)?.map((group) => ({ ...group, sids: Object.values(group.sids ?? []).map(Number) })) ?? null;
    if (groups) IntfcProxy.getGameData().server_grp_data = groups;
    callback.call(thisObj, groups);
  });
}

/** The server on which the player was last. */
export function getLastLoginServerAsync(callback: Answered<LastServer>, thisObj?: unknown): void {
  const tell = (server: LastServer | null): void => callback.call(thisObj, server);
  if (PlatformUtil.isShenhe()) return void Clock.ins().after(REVIEW_DELAY_MS, () => tell(null));
  const account = getCurLoginServerAccount();
  const answered = (answer?: { lastloginserver?: FiledServer | null }): void => {
    console.log('getLastLoginServerAsync data:', answer);
    const last = answer?.lastloginserver;
    if (!last?.host || !last.port || account !== getCurLoginServerAccount()) return tell(null);
    setLastServer(last.sid, last.server_name, last.host, Math.trunc(Number(last.port)), last.ver);
    tell(getLastServer());
  };
  PhpUtil.post_mt(`${PlatformUtil.getLastLoginServerUrl()}?ac=getlastloginlist`, playerForm(), answered, () => tell(null), null, LAST_TRIES);
}
export function uploadLastLoginServer(sid: number, server_name: string, host: string, port: number): void {
  PhpUtil.post(`${PlatformUtil.getLastLoginServerUrl()}?ac=add`, { ...playerForm(), sid, server_name, host, port });
}
