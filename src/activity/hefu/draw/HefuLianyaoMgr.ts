import { Activity_FestivalHefuLianyao, Activity_HefuLianyao, Activity_WonderfulHefuLianyao } from '../../../ids/activities';
import type { Messages } from '../../../ids/messages';
import { singleState } from '../../../platform/single';
import { KaifuActivityMgr } from '../../kaifu/KaifuActivityMgr';

/** The activities that draw from the refining pot. */
const ACTIVITIES = [Activity_HefuLianyao, Activity_WonderfulHefuLianyao, Activity_FestivalHefuLianyao];

/** The refining pot. pending: the draws */
export class HefuLianyaoMgr {
  static ins = singleState(() => new HefuLianyaoMgr());

  private personal?: Messages['LianYaoHuPersonalNty'];
  private lucky?: Messages['LianYaoHuLotteryNty'];

  clear(): void {
    delete this.personal;
    delete this.lucky;
  }
  initLianyaoInfo(info: Messages['LianYaoHuPersonalNty']): void {
    this.personal = info;
  }
  initOtherInfo(info: Messages['LianYaoHuLotteryNty']): void {
    this.lucky = info;
  }
  checkLianyaoOpen(): boolean {
    return ACTIVITIES.some((id) => KaifuActivityMgr.ins().isActivityOpen(id));
  }
}
