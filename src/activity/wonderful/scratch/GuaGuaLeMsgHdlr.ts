/*
 * Stores the server's scratch-card messages in GuaGuaLeMgr. The reply to a scratch goes through
 * setData, which leaves the gold spent untouched, while the pushed notice goes through initData,
 * which sets that as well.
 */
import { MsgHdlr, push, request } from '../../../boot/MsgHdlr';
import { DotEvent_Guaguale } from '../../../ids/dotEvents';
import { NetMsg_GUAGUALE_Guaguale, NetMsg_GUAGUALE_onGuagualeNty } from '../../../ids/netMessages';
import { GuaGuaLeMgr } from './GuaGuaLeMgr';

const changed = [[DotEvent_Guaguale]] as const;

export class GuaGuaLeMsgHdlr extends MsgHdlr {
  static override requests = {
    [NetMsg_GUAGUALE_Guaguale]: request(
      'GuagualeReq',
      (p: { idx: number }) => p,
      (reply) => GuaGuaLeMgr.ins().setData(reply),
      { dotsFirst: () => changed },
    ),
  };
  static override pushes = {
    [NetMsg_GUAGUALE_onGuagualeNty]: push('GuagualeNty', (info) => GuaGuaLeMgr.ins().initData(info), changed),
  };
}
