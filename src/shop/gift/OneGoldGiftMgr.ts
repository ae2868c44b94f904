import { KaifuActivityMgr } from '../../activity/base/KaifuActivityMgr';
import { Activity_KaifuOneGoldGift } from '../../ids/activities';
import { singleState } from '../../platform/single';
import { OneGoldGiftCfg } from './OneGoldGiftCfg';

const nothing = () => ({ gifts: [] as readonly number[], rmb: 0 });

/** The gifts for one gold that the player has bought. */
export class OneGoldGiftMgr {
  static ins = singleState(() => new OneGoldGiftMgr());
  private fromServer = nothing();

  clear(): void {
    this.fromServer = nothing();
  }
  initData(gifts: readonly number[], rmb: number): void {
    this.fromServer = { gifts, rmb };
  }
  /** Yuan that the player has recharged for it. */
  getRechargeRmb = (): number => this.fromServer.rmb;
  isCanBuy = (id: number | undefined): boolean => id !== undefined && !this.fromServer.gifts.includes(id);

  /** Today's gift; `undefined` on a day without one. */
  getGiftId(): number | undefined {
    return OneGoldGiftCfg.ins().getCnfIdByPlan(Activity_KaifuOneGoldGift, KaifuActivityMgr.ins().getKaifuActivityPlanId(Activity_KaifuOneGoldGift));
  }
  /** The activity runs, and has a gift today that is not bought. */
  isOpen = (): boolean => KaifuActivityMgr.ins().isActivityOpen(Activity_KaifuOneGoldGift) && this.isCanBuy(this.getGiftId());
  isHasBuy = (): boolean => this.getGiftId() !== undefined && !this.isCanBuy(this.getGiftId());
}
