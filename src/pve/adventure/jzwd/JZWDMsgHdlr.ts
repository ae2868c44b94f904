/*
 * Connects the tower to the server: one request asks for other opponents, and one push brings the
 * tower's state, which is written into JZWDMgr.
 */
import { MsgHdlr, push, request } from '../../../boot/MsgHdlr';
import { DotEvent_JiuzhouInfo } from '../../../ids/dotEvents';
import { NetMsg_JZWD_onJiuzhouInfoNty, NetMsg_JZWD_ResetJiuzhouOpponent } from '../../../ids/netMessages';
import { JZWDMgr } from './JZWDMgr';

/** The tower of the nine provinces. Its fights, purchases and claims are those of all dungeons. */
export class JZWDMsgHdlr extends MsgHdlr {
  static override requests = { [NetMsg_JZWD_ResetJiuzhouOpponent]: request('ResetJiuzhouOpponentReq') };
  static override pushes = {
    [NetMsg_JZWD_onJiuzhouInfoNty]: push(
      'JiuzhouInfoNty',
      ({ count, info, reward, times, buyCount, resetCount }) => {
        const mgr = JZWDMgr.ins();
        // Here count is the number of the highest stage passed, running through all floors, and
        // not an amount of floors.
        mgr.setPassGuanqiaId(count);
        mgr.setInfos(info);
        mgr.setRewardList(reward);
        mgr.setTimes(times);
        mgr.setBuyCount(buyCount);
        mgr.setResetCount(resetCount);
      },
      [[DotEvent_JiuzhouInfo]],
    ),
  };
}
