import { NetTimer } from '../../app/NetTimer';
import { H5NetMgr, NetState_Connected, NetState_None, NetType_Chat } from '../../boot/H5NetMgr';
import { LoginLogic } from '../../boot/login/LoginLogic';
import { SN } from '../../boot/SN';
import { Clock } from '../../platform/Clock';
import { forThisLogin, keepStatics } from '../../platform/single';
import { withProps } from '../../platform/withProps';
import { RoleMgr } from '../../role/RoleMgr';

/** Seconds before the first attempt to connect again; each further one waits twice as long. */
const FIRST_RECONNECT_DELAY = 2;

/** The second connection, over which chat travels. When it alone is lost, it comes back by itself. */
export class ChatLoginLogic {
  static readonly MAX_RECONNECT_COUNT = 5;
  /** Attempts since chat last worked. */
  static reconnect_count = 0;
  /** Server seconds of the last log-in: the server tells older messages again. */
  static loginTime = 0;

  /** The game server has told the key to its chat. */
  static start(): void {
    ChatLoginLogic.reconnect_count = 0;
    ChatLoginLogic.authEntry();
  }
  /** The chat server listens on the port after the game server's. */
  static authEntry(): void {
    const { host, port } = LoginLogic.getCurServer();
    if (host) ChatLoginLogic.connectToChatSrv(host, Number(port) + 1);
  }
  static connectToChatSrv(host: string, port: number): void {
    console.log('ChatLoginLogic.connectToChatSrv', host, port);
    H5NetMgr.ins(NetType_Chat).connect(host, port, () => ChatLoginLogic.entry());
  }
  static entry(): void {
    console.log('ChatLoginLogic.entry');
    const info = RoleMgr.ins().getChatServerInfo();
    if (!info) return;
    ChatLoginLogic.loginTime = NetTimer.ins().getServerTime();
    const message = withProps(SN.PBMSG('ChatLoginReq'), { roleId: RoleMgr.ins().getRoleId(), key: info.key, token: info.token });
    H5NetMgr.ins(NetType_Chat).sendPbObj('ChatLoginReq', message, answered);
  }
  /** The chat can be used now. Without the connection the player is told, and it is tried again at once. */
  static isReady(): boolean {
    const state = H5NetMgr.ins(NetType_Chat).getNetState();
    if (state === NetState_Connected) return true;
    SN.AMTK('chat_not_connected');
    if (state === NetState_None) ChatLoginLogic.start();
    return false;
  }
  static disconnect(): void {
    if (H5NetMgr.ins(NetType_Chat).getNetState() === NetState_Connected) H5NetMgr.ins(NetType_Chat).disconnect();
  }

  /** The connection went away by itself, or never stood. */
  static lost(): void {
    if (ChatLoginLogic.reconnect_count >= ChatLoginLogic.MAX_RECONNECT_COUNT) return;
    ChatLoginLogic.delayReconnect(FIRST_RECONNECT_DELAY * 2 ** ChatLoginLogic.reconnect_count++);
  }
  /** Connects again after a while. Without the game there is no chat: then the next log-in opens both. */
  static delayReconnect(seconds: number): void {
    const again = forThisLogin(() => {
      if (H5NetMgr.ins().isConnected() && !H5NetMgr.ins(NetType_Chat).isConnected()) ChatLoginLogic.authEntry();
    });
    Clock.ins().after(seconds * 1000, again);
  }
}
keepStatics(ChatLoginLogic);

function answered(status: number, reply: object | undefined): void {
  console.log('ChatLoginRes', reply);
  if (!status) {
    ChatLoginLogic.reconnect_count = 0;
    return;
  }
  console.log('ChatLoginRes status != 0', status);
  SN.AMT(`chat login fail status:${status}`);
  ChatLoginLogic.disconnect();
}
