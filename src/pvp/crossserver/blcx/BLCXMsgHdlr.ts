import { MsgHdlr, request } from '../../../boot/MsgHdlr';
import * as Net from '../../../ids/netMessages';

/** pending: all but the paid revive */
export class BLCXMsgHdlr extends MsgHdlr {
  static override requests = {
    [Net.NetMsg_BLCX_Revive]: request('BlcxReviveReq'),
  };
}
