import { MsgHdlr, request } from '../../../boot/MsgHdlr';
import * as Net from '../../../ids/netMessages';

/** pending: all but the paid revive */
export class TTBZMsgHdlr extends MsgHdlr {
  static override requests = {
    [Net.NetMsg_TTBZ_TiantingRevive]: request('TiantingReviveReq'),
  };
}
