import { Activity_FestivalHefuLianyao, Activity_HefuLianyao, Activity_WonderfulHefuLianyao } from '../../../ids/activities';
import { singleState } from '../../../platform/single';
import { KaifuActivityMgr } from '../../kaifu/KaifuActivityMgr';

/** The activities that draw from the refining pot. */
const ACTIVITIES = [Activity_HefuLianyao, Activity_WonderfulHefuLianyao, Activity_FestivalHefuLianyao];

/** The refining pot. pending: the draws */
export class HefuLianyaoMgr {
  static ins = singleState(() => new HefuLianyaoMgr());

  clear(): void {}
  checkLianyaoOpen(): boolean {
    return ACTIVITIES.some((id) => KaifuActivityMgr.ins().isActivityOpen(id));
  }
}
