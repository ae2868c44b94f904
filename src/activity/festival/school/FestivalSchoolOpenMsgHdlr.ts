/*
 * Takes in the messages of the school festival and hands their data to managers, several of which
 * lie in the folders of other activities. It keeps no data itself. Four of the five pushes also
 * name an event, and the two that carry only a `rechargeId` to their managers share the same one.
 */
import { MsgHdlr, push, request } from '../../../boot/MsgHdlr';
import { DotEvent_KaixueActiveLottry, DotEvent_KaixueContinueRecharge, DotEvent_RechargeRmb } from '../../../ids/dotEvents';
import * as Net from '../../../ids/netMessages';
import { FestivalActiveTreasureMgr } from '../../base/draw/FestivalActiveTreasureMgr';
import { LBNTerRechargeMgr } from '../../misc/luckyBox/LBNTerRechargeMgr';
import { NationalActiveTreasureMgr } from '../draw/NationalActiveTreasureMgr';
import { OptionalTreasureMgr } from '../draw/OptionalTreasureMgr';
import { FestivalThreeTimesMgr } from '../recharge/FestivalThreeTimesMgr';
import { SchoolOpenContinueRechargeMgr } from './SchoolOpenContinueRechargeMgr';

/** The festival of a new school year, from which others have taken some of their activities. */
export class FestivalSchoolOpenMsgHdlr extends MsgHdlr {
  /**
   * The payload goes out as it is, so a caller must use the message's own field names. No reply
   * handler is given here.
   */
  static override requests = {
    [Net.NetMsg_FESTIVALSCHOOLOPEN_KaixueZixuanLottryType]: request('KaixueZixuanLottryTypeReq', (p: { lottryTypes: number[]; actId: number }) => p),
  };
  /**
   * The push for OptionalTreasureMgr is the one that names no event, so whatever depends on its
   * data can't count on one from here.
   */
  static override pushes = {
    [Net.NetMsg_FESTIVALSCHOOLOPEN_onKaixueRechargeNty]: push(
      'KaixueRechargeNty',
      ({ rechargeId }) => FestivalThreeTimesMgr.ins().initData(rechargeId),
      [[DotEvent_RechargeRmb]],
    ),
    [Net.NetMsg_FESTIVALSCHOOLOPEN_onKaixueContinueRechargeNty]: push(
      'KaixueContinueRechargeNty',
      (data) => SchoolOpenContinueRechargeMgr.ins().initData(data),
      [[DotEvent_KaixueContinueRecharge]],
    ),
    [Net.NetMsg_FESTIVALSCHOOLOPEN_onKaixueZixuanLottryNty]: push('KaixueZixuanLottryNty', (data) => OptionalTreasureMgr.ins().initData(data)),
    [Net.NetMsg_FESTIVALSCHOOLOPEN_onKaixueActiveLottryNty]: push(
      'KaixueActiveLottryNty',
      (data) => {
        // Both managers get the very same object, so a change that one made to it would reach the
        // other. Leaving one out would keep its data from being updated by this message.
        for (const mgr of [FestivalActiveTreasureMgr.ins(), NationalActiveTreasureMgr.ins()]) mgr.initData(data);
      },
      [[DotEvent_KaixueActiveLottry]],
    ),
    [Net.NetMsg_FESTIVALSCHOOLOPEN_onKaifuTripleRechargeGiftNty]: push(
      'KaifuTripleRechargeGiftNty',
      ({ rechargeId }) => LBNTerRechargeMgr.ins().initData(rechargeId),
      [[DotEvent_RechargeRmb]],
    ),
  };
}
