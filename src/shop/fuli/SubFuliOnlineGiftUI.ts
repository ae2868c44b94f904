import { SN } from '../../boot/SN';
import { TitledRow_IR } from '../../common/claim/TitledRow_IR';
import { show } from '../../common/item/cellParts';
import { toCountDownTimeStr } from '../../common/timeTexts';
import { NetMsg_WELFARE_onWelfareOnlineGifInfoNty } from '../../ids/netMessages';
import { FuliOnlineGiftCfg } from './FuliOnlineGiftCfg';
import { FuliOnlineGiftMgr } from './FuliOnlineGiftMgr';
import { GoalTabUI } from './GoalTabUI';
import { onlineGiftLine } from './goalLines';

/** The time until a gift can be taken; only the next gift tells it. */
function countdownOf(giftId: number): string {
  const cfg = FuliOnlineGiftCfg.ins();
  const online = FuliOnlineGiftMgr.ins().getOnlineTime();
  const left = cfg.getDrawTime(giftId) - online;
  if (left <= 0 || (giftId > 1 && online < cfg.getDrawTime(giftId - 1))) return '';
  return SN.GS('online_time_draw_tip').replace('TIME', toCountDownTimeStr(left).replace(':', ' : '));
}

export class FuliOnlineGiftItem_IR extends TitledRow_IR {
  protected override refresh(): void {
    super.refresh();
    this.timeTickLabel.htmlText = countdownOf(this.data.id);
    show(true, this.timeTickLabel);
  }
}

/** Gifts for the time spent online today. */
export class SubFuliOnlineGiftUI extends GoalTabUI {
  readonly pskinName = 'subFuliOnlineGiftUISkin';
  protected readonly line = onlineGiftLine;
  protected override readonly redrawsOn = [NetMsg_WELFARE_onWelfareOnlineGifInfoNty];
  protected override readonly ir = FuliOnlineGiftItem_IR;
  protected override readonly irsn = 'fuli_onlinegiftitem01';
  /** Gifts whose time had not come when they were drawn. */
  private waiting = new Set<number>();

  protected override refresh(): void {
    super.refresh();
    this.noteWaiting();
  }
  private noteWaiting(): void {
    this.waiting = new Set(this.line.ids().filter((id) => this.line.state(id) === 'locked'));
  }
  /** The others change by the server's word alone, and their buttons may be under a finger. */
  override update_1s(dt: number): void {
    super.update_1s(dt);
    if (!this.shown) return;
    this.rows.source.forEach((row, i) => this.waiting.has(row.id) && this.rows.replaceItemAt({ ...row }, i));
    this.noteWaiting();
  }
}
