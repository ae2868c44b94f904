/*
 * Lists discounted packs, each with its price on the buy button. The tab's data names the
 * activity, and tjhlPacks turns that id into the line that ClaimTab works with, so one page serves
 * them all.
 */
import { SN } from '../../../boot/SN';
import { Activity_BgTjhlFlyGift } from '../../../ids/activities';
import { NetMsg_KAIFUACTIVITY_KaifuGiftBuy, NetMsg_KAIFUACTIVITY_onActivityGiftNty } from '../../../ids/netMessages';
import type { Button } from '../../../platform/ui/controls';
import type { TabData } from '../../base/activityTabs';
import { ClaimTab } from '../../base/ClaimTab';
import { TjhlDiscountGiftCfg } from './TjhlDiscountGiftCfg';
import { tjhlPacks } from './tjhlLines';
import { TjhlRow_IR } from './TjhlRow_IR';

export class TjhlDiscountGiftItem_IR extends TjhlRow_IR {
  declare buyBtn: Button;
  declare goBtn?: undefined;
  declare notDrawBtn?: undefined;
  /**
   * These rows have neither goBtn nor notDrawBtn, so the buy button takes this place.
   */
  protected override get notYet(): Button {
    return this.buyBtn;
  }
  protected override refresh(): void {
    super.refresh();
    // A pack without a price reads as 0. The brackets matter: without them `??` would take the sum
    // as its fallback, and a known price would lose its unit.
    this.buyBtn.label = (TjhlDiscountGiftCfg.ins().getPrice(this.data.id) ?? 0) + SN.GS('gold');
  }
}

/** Packs at a discount; several activities sell them, each its own. */
export class SubTjhlDiscountGiftUI extends ClaimTab<TabData | void> {
  /**
   * Missing data or an id of 0 falls back to the fly gift. Fields are set in order, so this must
   * stay above `line`, which reads it.
   */
  protected readonly activityId = this.data?.activityId || Activity_BgTjhlFlyGift;
  protected readonly line = tjhlPacks(this.activityId);
  protected override readonly redrawsOn = [NetMsg_KAIFUACTIVITY_KaifuGiftBuy, NetMsg_KAIFUACTIVITY_onActivityGiftNty];

  protected override getSkinName(): string {
    return 'subTjhlDiscountGiftUISkin';
  }
  protected override getItemIR(): new () => TjhlDiscountGiftItem_IR {
    return TjhlDiscountGiftItem_IR;
  }
  protected override getItemSkinName(): string {
    return 'tjhl_discount_gift_item01';
  }
}
