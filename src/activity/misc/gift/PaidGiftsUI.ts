import { SN } from '../../../boot/SN';
import { tapMeans } from '../../../boot/tapMeans';
import type { BgComp } from '../../../boot/ui/BgComp';
import { ClaimRow_IR } from '../../../common/claim/ClaimRow_IR';
import { Activity_KaifuQiguo, Activity_KaifuRebateGift } from '../../../ids/activities';
import { NetMsg_QIGUO_onQiGuoTreeGiftNty, NetMsg_REBATEGIFT_onRebateGiftNty } from '../../../ids/netMessages';
import { ClaimTab } from '../../base/ClaimTab';
import { type PaidGifts, rebateGifts, treeGifts } from './paidGifts';

/** Its button names the price. */
export class PaidGift_IR extends ClaimRow_IR<PaidGifts> {
  protected override refresh(): void {
    super.refresh();
    this.drawBtn.label = this.data.line.price(this.data.id) + SN.GS('yuan');
    tapMeans(this.drawBtn, this.data.id);
  }
}

abstract class PaidGiftsUI extends ClaimTab<void> {
  declare bgComp?: BgComp;
  protected abstract override readonly line: PaidGifts;

  protected override getItemIR(): new () => PaidGift_IR {
    return PaidGift_IR;
  }
  protected override getItemSkinName(): string {
    return 'paidGiftRowSkin';
  }
  protected override initCommon(): void {
    super.initCommon();
    this.bindFrame(this.bgComp);
  }
}

/** Packs for money, a part of whose gold comes back. */
export class RebateGiftUI extends PaidGiftsUI {
  protected readonly activityId = Activity_KaifuRebateGift;
  protected readonly line = rebateGifts;
  protected override readonly redrawsOn = [NetMsg_REBATEGIFT_onRebateGiftNty];

  protected override getSkinName(): string {
    return 'rebateGiftUISkin';
  }
}

/** A tree that bears a gift for each of some days. */
export class QiGuoTreeGiftUI extends PaidGiftsUI {
  protected readonly activityId = Activity_KaifuQiguo;
  protected readonly line = treeGifts;
  protected override readonly redrawsOn = [NetMsg_QIGUO_onQiGuoTreeGiftNty];

  protected override getSkinName(): string {
    return 'qiGuoTreeGiftUISkin';
  }
}
