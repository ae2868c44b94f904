import { Activity_KaifuLBNTerRecharge } from '../../../ids/activities';
import { singleState } from '../../../platform/single';
import { KaifuActivityMgr } from '../../base/KaifuActivityMgr';

/** The one recharge beside the lucky boxes that brings three times its gold. */
export class LBNTerRechargeMgr {
  static ins = singleState(() => new LBNTerRechargeMgr());
  /** The product that was bought threefold; 0 while none was. */
  private rechargeId = 0;

  clear(): void {
    this.rechargeId = 0;
  }
  initData(rechargeId: number): void {
    this.rechargeId = rechargeId;
  }
  isThreeRech = (): boolean => this.rechargeId > 0;
  isOpen = (): boolean => KaifuActivityMgr.ins().isActivityOpen(Activity_KaifuLBNTerRecharge) && !this.isThreeRech();
}
