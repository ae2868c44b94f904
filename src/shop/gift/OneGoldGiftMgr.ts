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
  isCanBuy = (id: number | undefined): boolean => !this.isBought(id);

  /** Today's gift; `undefined` on a day without one. */
  getGiftId(): number | undefined {
    return OneGoldGiftCfg.ins().getCnfIdByPlan(Activity_KaifuOneGoldGift, KaifuActivityMgr.ins().getKaifuActivityPlanId(Activity_KaifuOneGoldGift));
  }
  /** The activity runs and today's gift is not bought; a day without a gift counts as open too. */
  isOpen = (): boolean => KaifuActivityMgr.ins().isActivityOpen(Activity_KaifuOneGoldGift) && this.isCanBuy(this.getGiftId());
  isHasBuy = (): boolean => this.isBought(this.getGiftId());

  private isBought(id: number | undefined): boolean {
    return id !== undefined && this.fromServer.gifts.includes(id);
  }
}
