/*
 * Sends the claim of a recharge reward by its row id and passes the server's push on to
 * DimensityComeMgr.
 */
import { MsgHdlr, push, request } from '../../../boot/MsgHdlr';
import { DotEvent_DimensityCome } from '../../../ids/dotEvents';
import { NetMsg_DIMENSITYCOME_MoShiBefall, NetMsg_DIMENSITYCOME_onDimensityComeNty } from '../../../ids/netMessages';
import { DimensityComeMgr } from './DimensityComeMgr';

export class DimensityComeMsgHdlr extends MsgHdlr {
  /**
   * The claim has no reply step, so the taken list here changes only when the push arrives.
   */
  static override requests = {
    [NetMsg_DIMENSITYCOME_MoShiBefall]: request('MoShiBefallReq', (p: { cfgId: number }) => p),
  };
  static override pushes = {
    [NetMsg_DIMENSITYCOME_onDimensityComeNty]: push(
      'MoShiBefallNty',
      ({ totalRmb, rechargeAwards }) => DimensityComeMgr.ins().initDimensityComeInfo(totalRmb, rechargeAwards),
      [[DotEvent_DimensityCome]],
    ),
  };
}
