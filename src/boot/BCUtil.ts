import { outside } from '../platform/outside';
import { getServerIdPart } from './serverIdPart';

const number = (key: string): number => Number(outside.store.get(key)) || 0;
const keep = (key: string, value: number | string): void => outside.store.set(key, String(value));

/** The device's clock, and what it remembers from one run to the next. pending: version text, restart dialog */
export class BCUtil {
  /** Whole seconds. */
  static getLocalTime = (): number => Math.floor(outside.deviceTime() / 1000);
  static getLocalTimeInMs = (): number => outside.deviceTime();

  /** The map on which the role was last; 0 for none. */
  static getLastMapId = (): number => number('last_map_id');
  static setLastMapId = (mapId: number): void => keep('last_map_id', mapId);
  static getNoticeVersion = (): string => outside.store.get('notice_version') ?? '';
  static setNoticeVersion = (version: string | number): void => keep('notice_version', version);
  static getLastPlayerResKey = (): string => outside.store.get('last_player_res_key') ?? '';
  static setLastPlayerResKey = (key: string): void => keep('last_player_res_key', key);
  /** 0 for a new player. */
  static getLastRoleLv = (): number => number('last_role_lv');
  static setLastRoleLv = (level: number): void => keep('last_role_lv', level);
  static saveLoadComplete = (): void => keep('load_complete', 'true');
  static isLoadComplete = (): boolean => outside.store.get('load_complete') === 'true';

  static getOriServerIdPart = getServerIdPart;
  /** pending: the dialog */
  static openRestartModal = (): void => {};
}
