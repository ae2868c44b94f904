/*
 * Ties the marriage messages to MarryMgr, which the panels then read. Requests list what a caller
 * must pass and, for two of them, what the answer changes in the manager; pushes bring news that
 * nobody asked for and store it there.
 */
import { MsgHdlr, push, request } from '../../boot/MsgHdlr';
import { SN } from '../../boot/SN';
import { DotEvent_marryUI_subMarryHouseUI_upBtn } from '../../ids/dotEvents';
import * as Net from '../../ids/netMessages';
import { MarryMgr } from './MarryMgr';

export class MarryMsgHdlr extends MsgHdlr {
  /**
   * Entries without a function for the answer leave MarryMgr as it is. The answer to the house
   * draw puts an empty log there, so a caller that wants to name the total must read it before
   * sending.
   */
  static override requests = {
    [Net.NetMsg_MARRY_ProposalTarList]: request('ProposalTarListReq', undefined, ({ infos }) => MarryMgr.ins().initProposalTarInfos(infos)),
    /** `selfPos`: the place that the proposer takes, 1 or 2. */
    [Net.NetMsg_MARRY_Proposal]: request('MarryProposalReq', (p: { mateId: number; marryId: number; selfPos: number }) => p),
    [Net.NetMsg_MARRY_ProposalEcho]: request('MarryProposalEchoReq', (p: { mateId: number; accept: boolean }) => p),
    [Net.NetMsg_MARRY_Divorce]: request('MarryDivorceReq'),
    [Net.NetMsg_MARRY_PresentFlower]: request('MarryPresentFlowerReq', (p: { roleId: number; presentId: number }) => p),
    /** The flowers were seen; 0 stands for all that have come. */
    [Net.NetMsg_MARRY_RecvFlower]: request('MarryRecvFlowerReq', (p: { logId: number }) => p),
    [Net.NetMsg_MARRY_HouseUpgrade]: request('MarryHouseUpgradeReq'),
    [Net.NetMsg_MARRY_HouseDecorate]: request('MarryHouseDecorateReq', (p: { marryId: number }) => p),
    [Net.NetMsg_MARRY_HouseUpDraw]: request('HouseUpDrawReq', undefined, () => MarryMgr.ins().initHouseUpLog(SN.PBMSG('HouseUpLogNty'))),
  };
  /**
   * Each push replaces what was stored before and merges nothing, so a list without entries clears
   * the old one. Level and experience of the house arrive with the marriage info.
   */
  static override pushes = {
    [Net.NetMsg_MARRY_MarryInfoNty]: push('MarryInfoNty', (info) => MarryMgr.ins().initInfo(info), [[DotEvent_marryUI_subMarryHouseUI_upBtn]]),
    [Net.NetMsg_MARRY_onProposalNty]: push('MarryProposalNty', ({ infos }) => MarryMgr.ins().initProposalInfos(infos)),
    [Net.NetMsg_MARRY_onRecvFlowerLogNty]: push('RecvFlowerLogNty', ({ logs }) => MarryMgr.ins().initRecvFlowerLogs(logs)),
    [Net.NetMsg_MARRY_onMarryCardNty]: push('MarryCardNty', ({ count }) => MarryMgr.ins().initMarryCardCnt(count)),
    [Net.NetMsg_MARRY_onHouseUpLogNty]: push('HouseUpLogNty', (log) => MarryMgr.ins().initHouseUpLog(log)),
  };
}
