/*
 * Connects the messages of the spirit veins with their manager. The pushes replace the stored own
 * vein and list of holders as a whole and name the dot event that goes with them, while most
 * answers to requests are left to the panel that asked. The protection tip is shared by the push
 * and by the check before a fight.
 */
import { NetTimer } from '../../../app/NetTimer';
import { MsgHdlr, push, request } from '../../../boot/MsgHdlr';
import { SN } from '../../../boot/SN';
import { DotEvent_LingmaiMineInfo } from '../../../ids/dotEvents';
import * as Net from '../../../ids/netMessages';
import { LingmaiMgr } from './LingmaiMgr';

/** The vein is protected until then, a server second. */
export function tellProtection(until: number): boolean {
  // Rounded up, so 0.3 seconds left still protect and read as 1. Once the time has passed the
  // answer is false and no tip appears.
  const left = Math.ceil(until - NetTimer.ins().getServerTime());
  if (left > 0) SN.AMT(SN.GS('lingmai_protected_time_tip').replace('NUM', String(left)));
  return left > 0;
}

/** The messages of the spirit veins. */
export class LingmaiMsgHdlr extends MsgHdlr {
  /**
   * Only the answer with the logs is stored here.
   */
  static override requests = {
    [Net.NetMsg_LINGMAI_ViewMineRank]: request('ViewMineRankReq', ({ rankType }: { rankType: number }) => ({ rankType })),
    [Net.NetMsg_LINGMAI_CleanChallengeCd]: request('CleanChallengeCdReq'),
    [Net.NetMsg_LINGMAI_LeaveMine]: request('LeaveMineReq'),
    [Net.NetMsg_LINGMAI_OccupyMine]: request('OccupyMineReq', ({ isOccupy }: { isOccupy: boolean }) => ({ isOccupy })),
    [Net.NetMsg_LINGMAI_MineList]: request('MineListReq'),
    [Net.NetMsg_LINGMAI_ViewMineContendLog]: request('ViewMineContendLogReq', undefined, ({ logs }) => LingmaiMgr.ins().setLogInfos(logs)),
  };
  /**
   * The yield is not stored: a page that wants to tell it has to listen for the push itself.
   */
  static override pushes = {
    [Net.NetMsg_LINGMAI_MineUserInfoNty]: push('MineUserInfoNty', ({ info }) => LingmaiMgr.ins().initMyInfo(info), [[DotEvent_LingmaiMineInfo]]),
    [Net.NetMsg_LINGMAI_MineInfoNty]: push('MineInfoNty', ({ infos }) => LingmaiMgr.ins().initMountainInfo(infos), [[DotEvent_LingmaiMineInfo]]),
    [Net.NetMsg_LINGMAI_MineAwardNty]: push('MineAwardNty'),
    [Net.NetMsg_LINGMAI_onMineProtectTimeNty]: push('MineProtectTimeNty', ({ time }) => void tellProtection(time)),
  };
}
