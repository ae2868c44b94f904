/*
 * Carries the thanksgiving recharge between server and ThanksGivingRechargeMgr. A push replaces
 * both the recharged sum and the last taken reward, while the reply to a claim changes the taken
 * reward alone.
 */
import { MsgHdlr, push, request } from '../../../boot/MsgHdlr';
import { SN } from '../../../boot/SN';
import { DotEvent_ThanksGivingRecharge } from '../../../ids/dotEvents';
import { LocalMsg_THANKSGIVING_EveryDayRechargeDrawn } from '../../../ids/localMessages';
import { NetMsg_THANKSGIVINGRECHARGE_GanenEveryDayRecharge, NetMsg_THANKSGIVINGRECHARGE_onThanksGivingRechargeNty } from '../../../ids/netMessages';
import { ThanksGivingRechargeMgr } from './ThanksGivingRechargeMgr';

export class ThanksGivingRechargeMsgHdlr extends MsgHdlr {
  static override requests = {
    [NetMsg_THANKSGIVINGRECHARGE_GanenEveryDayRecharge]: request(
      'GanenEveryDayRechargeReq',
      ({ cfgId }: { cfgId: number }) => ({ rechargeAwardId: cfgId }),
      ({ rechargeAwardId }) => {
        // Must come before the local message: the panel redraws on that message and reads the
        // taken id from the manager. The id is the one in the reply, not the cfgId that was asked
        // for.
        ThanksGivingRechargeMgr.ins().setHasDrawId(rechargeAwardId);
        SN.DLM(LocalMsg_THANKSGIVING_EveryDayRechargeDrawn);
      },
      { dotsFirst: [[DotEvent_ThanksGivingRecharge]] },
    ),
  };
  static override pushes = {
    [NetMsg_THANKSGIVINGRECHARGE_onThanksGivingRechargeNty]: push(
      'GanenEveryDayRechargeNty',
      ({ totalRechargeRmb, rechargeAwardId }) => ThanksGivingRechargeMgr.ins().initThanksGivingRechargeInfo(totalRechargeRmb, rechargeAwardId),
      [[DotEvent_ThanksGivingRecharge]],
    ),
  };
}
