import { H5NetMgr, NetState_Connected } from '../../boot/H5NetMgr';
import { LoginLogic } from '../../boot/login/LoginLogic';
import { SN } from '../../boot/SN';
import { Clock } from '../../platform/Clock';
import { withProps } from '../../platform/withProps';
import { RoleMgr } from '../../role/RoleMgr';

const CHAT = 2;

/** The second connection, over which chat travels. pending: connecting again after a loss */
export class ChatLoginLogic {
  /** The chat server listens on the port after the game server's. */
  static authEntry(): void {
    const { host, port } = LoginLogic.getCurServer();
    if (host) ChatLoginLogic.connectToChatSrv(host, Number(port) + 1);
  }
  static connectToChatSrv(host: string, port: number): void {
    console.log('ChatLoginLogic.connectToChatSrv', host, port);
    H5NetMgr.ins(CHAT).connect(host, port, () => ChatLoginLogic.entry());
  }
  static entry(): void {
    console.log('ChatLoginLogic.entry');
    const info = RoleMgr.ins().getChatServerInfo();
    if (!info) return;
    const message = withProps(SN.PBMSG('ChatLoginReq'), { roleId: RoleMgr.ins().getRoleId(), key: info.key, token: info.token });
    H5NetMgr.ins(CHAT).sendPbObj('ChatLoginReq', message, answered);
  }
  static disconnect(): void {
    if (H5NetMgr.ins(CHAT).getNetState() === NetState_Connected) H5NetMgr.ins(CHAT).disconnect();
  }
  static delayReconnect(seconds: number): void {
    Clock.ins().after(seconds * 1000, () => {
      if (H5NetMgr.ins(CHAT).getNetState() !== NetState_Connected) ChatLoginLogic.authEntry();
    });
  }
}

function answered(status: number): void {
  console.log('ChatLoginRes', status);
  if (!status) return;
  SN.AMT(`chat login fail status:${status}`);
  ChatLoginLogic.disconnect();
}
