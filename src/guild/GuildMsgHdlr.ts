import { MsgHdlr, push, request } from '../boot/MsgHdlr';
import * as Net from '../ids/netMessages';
import { GuildMapTaskMgr } from './activity/GuildMapTaskMgr';

interface MapTask {
  /** `MapTask_...` */
  type: number;
}

/** pending: all but the tasks of the guild's map */
export class GuildMsgHdlr extends MsgHdlr {
  static override requests = {
    [Net.NetMsg_GUILD_GetGuildInfo]: request('GetGuildInfoReq'),
    [Net.NetMsg_GUILD_GetCollectionAward]: request('GetCollectionAwardReq'),
    [Net.NetMsg_GUILD_GuildMapTaskAward]: request('GuildMapTaskAwardReq', (p: MapTask) => p),
    [Net.NetMsg_GUILD_GuildMapTaskReset]: request('GuildMapTaskResetReq', (p: MapTask) => p),
    [Net.NetMsg_GUILD_GuildMapTaskComplete]: request('GuildMapTaskCompleteReq', (p: MapTask) => p),
  };
  static override pushes = {
    [Net.NetMsg_GUILD_onGuildMapTaskNty]: push('GuildMapTaskNty', (record) => GuildMapTaskMgr.ins().init(record)),
  };
}
