import { MsgHdlr, push, request } from '../../boot/MsgHdlr';
import * as Net from '../../ids/netMessages';

/** pending: the other messages, the time correction before a request, and telling `GuildBarbecueMgr` */
export class GuildBarbecueMsgHdlr extends MsgHdlr {
  static override requests = {
    [Net.NetMsg_GUILDBARBECUE_Pickup]: request('CollectBarbecueReq'),
  };
  static override pushes = {
    [Net.NetMsg_GUILDBARBECUE_onActInfoNty]: push('GuildBarbecueActInfoNty'),
  };
}
