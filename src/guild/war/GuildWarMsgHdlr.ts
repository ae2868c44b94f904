import { MsgHdlr, request } from '../../boot/MsgHdlr';
import * as Net from '../../ids/netMessages';

/** pending: all but the paid revive */
export class GuildWarMsgHdlr extends MsgHdlr {
  static override requests = {
    [Net.NetMsg_GUILDWAR_Revive]: request('GuildwarReviveReq'),
  };
}
