/*
 * Connects the server's messages for returning players with HuiguiActivityMgr. Each push unpacks
 * its data into one init method of the manager and names the dot event that belongs to it. The two
 * requests, for a score reward and for the investment, write nothing to the manager here; its
 * state follows from the pushes.
 */
import { MsgHdlr, push, request } from '../../../boot/MsgHdlr';
import * as Dot from '../../../ids/dotEvents';
import * as Net from '../../../ids/netMessages';
import { HuiguiActivityMgr } from './HuiguiActivityMgr';

/**
 * Looks the manager up at each call, so no instance is created or held when the module loads.
 */
const mgr = (): HuiguiActivityMgr => HuiguiActivityMgr.ins();
/**
 * Shared by the request for a score reward and the carnival's push, so both name the same dot
 * event.
 */
const carnivalDot = [[Dot.DotEvent_HuiguiKuanghuan]] as const;

/** The activities for players who have come back; what they recharge comes with all recharges. */
export class HuiguiActivityMsgHdlr extends MsgHdlr {
  static override requests = {
    [Net.NetMsg_HUIGUIACTIVITY_RecKuanghuanScoreAwardReq]: request('RecKuanghuanScoreAwardReq', (p: { cfgId: number }) => p, undefined, {
      dotsFirst: carnivalDot,
    }),
    [Net.NetMsg_HUIGUIACTIVITY_BuyHuiguiInvestmentReq]: request('BuyHuiguiInvestmentReq'),
  };
  static override pushes = {
    [Net.NetMsg_HUIGUIACTIVITY_onHuiguiTotalLoginNty]: push(
      'HuiguiTotalLoginNty',
      ({ gifts, loginDays }) => mgr().initHuiguiLoginRewardInfo(gifts, loginDays),
      [[Dot.DotEvent_HuiguiTotalLogin]],
    ),
    [Net.NetMsg_HUIGUIACTIVITY_onHuiguiInvestmentNty]: push(
      'HuiguiInvestmentNty',
      ({ gifts, buyTime }) => mgr().initReturnInvestmentInfo(gifts, buyTime),
      [[Dot.DotEvent_HuiguiInvestment]],
    ),
    [Net.NetMsg_HUIGUIACTIVITY_onHuiguiKuanghuanNty]: push('HuiguiKuanghuanNty', (data) => mgr().initActiveTaskInfo(data), carnivalDot),
  };
}
