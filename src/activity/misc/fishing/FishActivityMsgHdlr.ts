/*
 * Ties the fishing messages to FishMgr, which holds all the state; nothing is stored here. Answers
 * to the cast and the pull move the rod's status on, and the ranking reply and the two notices
 * fill in the data that the fishing panels read.
 */
import { MsgHdlr, push, request } from '../../../boot/MsgHdlr';
import { SN } from '../../../boot/SN';
import { DotEvent_FishingActivityInfo } from '../../../ids/dotEvents';
import * as Net from '../../../ids/netMessages';
import { Fish_Cast, Fish_Caught, Fish_Idle, FishMgr } from './FishMgr';

const mgr = (): FishMgr => FishMgr.ins();
const dots = [[DotEvent_FishingActivityInfo]] as const;

export class FishActivityMsgHdlr extends MsgHdlr {
  /**
   * The status changes on the server's answer, not on the tap. A refused pull goes back to
   * Fish_Idle only when its status is not 0; without that the fishing button would go on meaning a
   * pull, with no way to cast again.
   */
  static override requests = {
    [Net.NetMsg_FISHACTIVITY_StartFishingActivity]: request(
      'StartFishingActivityReq',
      (p: { isBuy: boolean; type: number; useGold: boolean }) => p,
      () => mgr().setFishStatus(Fish_Cast),
    ),
    [Net.NetMsg_FISHACTIVITY_EndFishingActivity]: request(
      'EndFishingActivityReq',
      (p: { rate: number }) => p,
      () => mgr().setFishStatus(Fish_Caught),
      { refused: (_params, status) => status && mgr().setFishStatus(Fish_Idle) }, // the server knows of no rod in the water
    ),
    [Net.NetMsg_FISHACTIVITY_ViewFishingActivityRank]: request('ViewFishingActivityRankReq', undefined, ({ ranks, myRank, myScore }) => {
      mgr().initRankInfo(ranks);
      mgr().initSelfRank(myRank);
      mgr().initSelfScore(myScore);
    }),
    [Net.NetMsg_FISHACTIVITY_BuyFishingActivityCount]: request('BuyFishingActivityCountReq'),
  };
  static override pushes = {
    [Net.NetMsg_FISHACTIVITY_onFishingActivityInfoNty]: push('FishingActivityInfoNty', ({ isStart }) => mgr().setIsStart(isStart), {
      // The options stand where the other notice hands over its list of dots, so the dots are
      // raised by hand here.
      after(data) {
        MsgHdlr.raiseDots(dots);
        SN.DNM(Net.NetMsg_CREATEACTIVITY_onCreateActivityInfoNty, data); // the town draws its icons anew
      },
    }),
    [Net.NetMsg_FISHACTIVITY_onFishingActivityPersonalNty]: push(
      'FishingActivityPersonalNty',
      ({ ids, ...personal }) => mgr().initData(personal, ids),
      dots,
    ),
  };
}
