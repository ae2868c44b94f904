import { IntfcProxy } from '../../../engine/IntfcProxy';
import { single } from '../../../platform/single';
import { BaseParam } from '../../BaseParam';
import { BCUtil } from '../../BCUtil';
import { PlatformUtil } from '../../PlatformUtil';

/** A game server, as the platform lists it. */
export interface ServerRecord {
  id: number;
  name: string;
  host: string;
  port: number;
  /** In maintenance; only told when one server is asked for. */
  maintain?: unknown;
  ver?: number | string;
}
export interface LastServer extends ServerRecord {
  /** Whose last server it is. */
  account: string;
}
const nowhere = (): ServerRecord => ({ id: 0, name: '', host: '', port: 0 });

const chosen = single(() => ({
  current: nowhere(),
  /** What the player picked, whatever test settings made of it. */
  oriServerId: 0,
  last: null as LastServer | null,
  lastUserId: '',
}));

/** Without a channel the player need not type his name again. */
export function init(): void {
  if (!PlatformUtil.hasSDK()) PlatformUtil.setChannelUserName(BCUtil.getLastAccount());
}

export const getCurServer = (): ServerRecord => chosen().current;
export const getCurServerId = (): number => chosen().current.id;
export const getCurServerName = (): string => chosen().current.name;
export function setCurServer(id: number, name: string, host: string, port: number): void {
  chosen().current = { id: Number(id), name, host, port: Number(port) }; // some services write numbers as text
  BaseParam.CUR_SERVER_ID = Number(id);
}
export const clearCurServer = (): void => setCurServer(0, '', '', 0);
export const getOriServerId = (): number => chosen().oriServerId;
export const setOriServerId = (id: number): void => void (chosen().oriServerId = Number(id));

/** Nothing until the platform has named one, or the player has entered one. */
export const getLastServer = (): LastServer | null => chosen().last;
export function setLastServer(id: number, name: string, host: string, port: number, ver?: ServerRecord['ver']): void {
  chosen().last = { id: Number(id), name, host, port: Number(port), ver, account: getCurLoginServerAccount() };
}
export const clearLastServer = (): void => void (chosen().last = null);

export const getLastUserId = (): string => chosen().lastUserId;
export const setLastUserId = (id: string): void => void (chosen().lastUserId = id);
/** The account under which the platform files the player; mini-games know only an open id. */
export const getCurLoginServerAccount = (): string => PlatformUtil.getChannelUserName() || PlatformUtil.getOpenId();

const latest = (): ServerRecord | null => IntfcProxy.getGameData().latest_server_data;
export const getLatestServerId = (): number => latest()?.id ?? 0;
export const getLatestServerVer = (): number | string => latest()?.ver ?? '';
export const getLastServerVer = (): number | string => chosen().last?.ver ?? '';
