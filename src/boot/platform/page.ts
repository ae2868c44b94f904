import { outside } from '../../platform/outside';

/** Endpoints and names that the host page sets; the remote version reply overrides them. */
export interface ServerCnf {
  PLAT_URL?: string;
  MANAGER_URL?: string;
  PLAT_NAME?: string;
  RESOURCE_ROOT?: string;
  RECHARGE_PATH?: string;
  CNFUPDATE_PATH?: string;
  /** A game server behind this host speaks without encryption, and then every server of the run does. */
  PLAIN_SOCKET_HOST?: string;
}
export const serverCnf = (): ServerCnf => (outside.page.SERVER_CNF ??= {});
