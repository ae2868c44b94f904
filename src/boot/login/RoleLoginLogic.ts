import { BaseParam } from '../BaseParam';
import { gaproxy } from '../gaproxy';
import { hostBridge } from '../platform/DebugPlatform';
import { PlatformUtil } from '../PlatformUtil';
import { LoginLogic } from './LoginLogic';

/** What follows when a role has come into the world. */
export class RoleLoginLogic {
  /** The platform notes the server, once a log-in. */
  static reqLoginSuccess(): void {
    if (BaseParam.HAS_REQ_LOGIN_SUCCESS) return;
    BaseParam.HAS_REQ_LOGIN_SUCCESS = true;
    const { id, name, host, port } = LoginLogic.getCurServer();
    LoginLogic.setLastServer(id, name, host, port);
    LoginLogic.uploadLastLoginServer(id, name, host, port);
  }
  /** For the ranking of the mini-game host. */
  static uploadRoleLvToWXCloudStorage(): void {
    if (!PlatformUtil.hasWXSDK()) return;
    const { roleLevel } = gaproxy().genUploadRoleInfo(0);
    hostBridge().setUserCloudStorage({ KVDataList: [{ key: 'lv', value: String(roleLevel) }] });
  }
}
