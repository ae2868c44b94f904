/*
 * Connects the intimacy messages to PartnerIntimacyMgr. A reply to feeding or to breaking through
 * overwrites the entry of one partner, while the push swaps the whole table. All three entries
 * name DotEvent_IntimacyUp.
 */
import { MsgHdlr, push, request } from '../../boot/MsgHdlr';
import { AuxType_partner } from '../../ids/auxTypes';
import { DotEvent_IntimacyUp } from '../../ids/dotEvents';
import * as Net from '../../ids/netMessages';
import { PartnerIntimacyMgr } from './PartnerIntimacyMgr';

interface Step {
  auxId: number;
  auxType: number;
  costType: number;
}
/** Stores a raised intimacy. Only partners have any so far. */
function raised({ auxType, auxId, lv, exp }: { auxType: number; auxId: number; lv: number; exp: number }): void {
  // Values of another aux type are dropped silently. The reply's level and exp are stored as they
  // come, so they must be totals and not gains.
  if (auxType === AuxType_partner) PartnerIntimacyMgr.ins().setIntimacy(auxId, lv, exp);
}

export class IntimacyMsgHdlr extends MsgHdlr {
  static override requests = {
    [Net.NetMsg_INTIMACY_UpIntimacy]: request('UpIntimacyReq', (p: Step) => p, raised, [[DotEvent_IntimacyUp]]),
    [Net.NetMsg_INTIMACY_BreakUpIntimacy]: request('BreakUpIntimacyReq', (p: Step) => p, raised, [[DotEvent_IntimacyUp]]),
  };
  static override pushes = {
    [Net.NetMsg_INTIMACY_onIntimacyInfoNty]: push(
      'IntimacyInfoNty',
      ({ auxType, intimacy }) => auxType === AuxType_partner && PartnerIntimacyMgr.ins().initData(intimacy),
      [[DotEvent_IntimacyUp]],
    ),
  };
}
