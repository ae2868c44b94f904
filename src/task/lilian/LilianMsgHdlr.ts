/*
 * Ties the network messages of the daily routine to the managers that keep their data. Requests
 * are what the panels send, by message id; pushes arrive from the server and are stored through
 * the init or initFindBackData of a manager. Entries may also name dot events, so that the badges
 * can follow the new state. Panels don't get the data from here: they redraw on a push id and read
 * the managers.
 */
import { type DotEventArgs, MsgHdlr, push, request } from '../../boot/MsgHdlr';
import * as Dot from '../../ids/dotEvents';
import * as Net from '../../ids/netMessages';
import { LilianGuanzhiMgr } from './LilianGuanzhiMgr';
import { LilianZhuoguiMgr } from './LilianZhuoguiMgr';
import { LilianRetrieveMgr } from './retrieve/LilianRetrieveMgr';
import { LilianGuajiMgr, LilianTeamMgr } from './waves';

/**
 * Shared by the find-back request and by two pushes, as all three concern the same badge event.
 */
const office: readonly DotEventArgs[] = [[Dot.DotEvent_LilianGuanzhi]];

export class LilianMsgHdlr extends MsgHdlr {
  /**
   * After the message name come, all optional, the function that shapes the parameters, the one
   * that takes the answer, and the dot events. The functions that return p unchanged serve to type
   * what a caller must pass.
   */
  static override requests = {
    [Net.NetMsg_LILIAN_GuajiWave]: request('LilianGuajiWaveReq'),
    [Net.NetMsg_LILIAN_GuajiReward]: request('LilianGuajiRewardReq'),
    [Net.NetMsg_LILIAN_TeamWave]: request('LilianTeamWaveReq'),
    [Net.NetMsg_LILIAN_TeamReward]: request('LilianTeamRewardReq'),
    [Net.NetMsg_LILIAN_ZhuoguiHunt]: request('LilianZhuoguiHuntReq'),
    [Net.NetMsg_LILIAN_ZhuoguiReward]: request('LilianZhuoguiRewardReq'),
    [Net.NetMsg_LILIAN_GuanZhiPracticeFindBackData]: request(
      'GuanZhiPracticeFindBackDataReq',
      undefined,
      ({ findBackData }) => LilianGuanzhiMgr.ins().initFindBackData(findBackData),
      office,
    ),
    [Net.NetMsg_LILIAN_Retrieve]: request('LilianRetrieveReq', (p: { activityId: number[]; count?: number }) => p),
    [Net.NetMsg_LILIAN_GuanzhiRewardDraw]: request('GuanzhiRewardDrawReq', undefined, undefined, [
      [Dot.DotEvent_lilianUI_subLilianGuanzhiUI_drawBtn],
    ]),
    [Net.NetMsg_LILIAN_GuanzhiUpgrade]: request('LilianGuanzhiUpgradeReq'),
    [Net.NetMsg_LILIAN_FindBackSystemRwd]: request('FindBackSystemRwdReq', (p: { activityId: number; times: number; costType: number }) => p),
    [Net.NetMsg_LILIAN_RetrievePreviewConfirm]: request('RetrievePreviewConfirmReq', (p: { costType: number; activityIds: number[] }) => p),
  };
  /**
   * Both find-back lists arrive under the name findBackData but have different owners: the one
   * pushed here goes to LilianRetrieveMgr, the one requested above to LilianGuanzhiMgr.
   */
  static override pushes = {
    [Net.NetMsg_LILIAN_onGuajiInfoNty]: push('LilianGuajiInfoNty', ({ wave, rwdIdx }) => LilianGuajiMgr.ins().init(wave, rwdIdx), [
      [Dot.DotEvent_lilianUI_subGuajiLilianUI_drawBtn],
    ]),
    [Net.NetMsg_LILIAN_onTeamInfoNty]: push('LilianTeamInfoNty', ({ wave, rwdIdx }) => LilianTeamMgr.ins().init(wave, rwdIdx), [
      [Dot.DotEvent_lilianUI_subLilianTeamUI_drawBtn],
    ]),
    [Net.NetMsg_LILIAN_onZhuoguiInfoNty]: push('LilianZhuoguiInfoNty', (info) => LilianZhuoguiMgr.ins().init(info), [
      [Dot.DotEvent_LilianZhuoguiCntRecover],
    ]),
    [Net.NetMsg_LILIAN_onGuanzhiInfoNty]: push('LilianGuanzhiInfoNty', (info) => LilianGuanzhiMgr.ins().init(info), office),
    [Net.NetMsg_LILIAN_FindBackSystemNty]: push(
      'FindBackSystemNty',
      ({ findBackData }) => LilianRetrieveMgr.ins().initFindBackData(findBackData),
      office,
    ),
  };
}
