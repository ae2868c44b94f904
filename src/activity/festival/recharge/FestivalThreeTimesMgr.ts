import { Activity_FestivalThreeTimesRecharge, Activity_WonderfulThreeTimesRecharge } from '../../../ids/activities';
import { singleState } from '../../../platform/single';
import { act } from '../../base/act';
import { FWActivityUtil } from '../../base/FWActivityUtil';

/** The one recharge of an activity that brings three times its gold. */
export class FestivalThreeTimesMgr {
  static ins = singleState(() => new FestivalThreeTimesMgr());
  /** The product that was bought threefold; 0 while none was. */
  private rechargeId = 0;

  clear(): void {
    this.rechargeId = 0;
  }
  initData(rechargeId: number): void {
    this.rechargeId = rechargeId;
  }
  isThreeRech = (): boolean => this.rechargeId > 0;
  /** The activity that runs: the festival's, else that of the wonderful activities. */
  getActivityId = (): number =>
    act(Activity_FestivalThreeTimesRecharge, Activity_WonderfulThreeTimesRecharge, Activity_FestivalThreeTimesRecharge).id;
  isOpen = (showTip = false): boolean => FWActivityUtil.isOpen(Activity_FestivalThreeTimesRecharge, Activity_WonderfulThreeTimesRecharge, showTip);
}
