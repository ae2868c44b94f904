import { MsgHdlr, push, request } from '../../../boot/MsgHdlr';
import { DotEvent_arenaUI_subKfbzUI } from '../../../ids/dotEvents';
import * as Net from '../../../ids/netMessages';
import type { RaisableBet } from '../bracket/CupBetUI';
import { KfbzMgr } from './KfbzMgr';

/** pending: all but the elimination stage with its bets */
export class KfbzMsgHdlr extends MsgHdlr {
  static override requests = {
    [Net.NetMsg_KFBZ_Bet]: request('KfbzBetReq', (bet: RaisableBet) => bet),
  };
  static override pushes = {
    [Net.NetMsg_KFBZ_onKfbzInfoNty]: push('KfbzInfoNty', (info) => KfbzMgr.ins().init(info), [[DotEvent_arenaUI_subKfbzUI]]),
    [Net.NetMsg_KFBZ_onCrossOverlordEliminationGameNty]: push('CrossOverlordEliminationGameNty', (games) => KfbzMgr.ins().initEliminationGame(games)),
  };
}
