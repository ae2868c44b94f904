/*
 * Declares the request that breaks an egg and the push that brings the state of the eggs. Counts
 * and broken places reach BreakGoldEggMgr through the push; the request passes its `index` on as
 * it is. Both name the same badge event.
 */
import { MsgHdlr, push, request } from '../../../boot/MsgHdlr';
import { DotEvent_GoldEgg } from '../../../ids/dotEvents';
import { NetMsg_BREAKGOLDEGG_BreakGoldEgg, NetMsg_BREAKGOLDEGG_onGoldEggNty } from '../../../ids/netMessages';
import { BreakGoldEggMgr } from './BreakGoldEggMgr';

export class BreakGoldEggMsgHdlr extends MsgHdlr {
  static override requests = {
    [NetMsg_BREAKGOLDEGG_BreakGoldEgg]: request('BreakGoldEggReq', (p: { index: number }) => p, undefined, [[DotEvent_GoldEgg]]),
  };
  static override pushes = {
    [NetMsg_BREAKGOLDEGG_onGoldEggNty]: push(
      'GoldEggNty',
      ({ gold, totalCount, usedCount, indexList }) => BreakGoldEggMgr.ins().initData(gold, totalCount, usedCount, indexList),
      [[DotEvent_GoldEgg]],
    ),
  };
}
