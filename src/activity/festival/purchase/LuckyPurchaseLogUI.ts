/*
 * Fetches the purchase log once the panel is set up and spreads it into lines of time and buyer.
 * The list is bound first and shares the collection that the reply fills later.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import type { BgComp } from '../../../boot/ui/BgComp';
import { timestampStr } from '../../../common/dateTexts';
import { NetMsg_LUCKYPURCHASE_Log } from '../../../ids/netMessages';
import { ArrayCollection, ItemRenderer, type Label, type Scroller } from '../../../platform/ui/controls';
import { VerticalLayout } from '../../../platform/ui/layouts';

interface Purchase {
  time: number;
  name: string;
}

/** All that was bought, newest first: a line for each piece. */
export class LuckyPurchaseLogUI extends PanelUILayer {
  readonly pskinName = 'luckyPurchaseLogUISkin';
  declare bgComp: BgComp;
  declare logScroller: Scroller;
  private readonly purchases = new ArrayCollection<Purchase>();

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    const layout = new VerticalLayout({ gap: 2 });
    this.bindList(this.logScroller, { dp: this.purchases, ir: LuckyPurchaseLogItem_IR, irsn: 'luckypurchae_log_item', layout });
    this.requestMsg(NetMsg_LUCKYPURCHASE_Log, undefined, ({ logs }) => {
      // Sorts a copy, so the message keeps its order; entries with the same tick stay in the order
      // the server sent.
      const newest = logs.toSorted((a, b) => b.tick - a.tick);
      // An entry with num 3 becomes three equal lines, and one with num 0 leaves none.
      this.purchases.source = newest.flatMap(({ tick, name, num }) => Array.from({ length: num }, () => ({ time: tick, name })));
    });
  }
}

export class LuckyPurchaseLogItem_IR extends ItemRenderer<Purchase> {
  declare dateLabel: Label;
  declare nameLabel: Label;

  /**
   * The row has no count of its own, because a larger purchase already arrives as several rows.
   */
  override dataChanged(): void {
    this.dateLabel.text = timestampStr(this.data.time);
    this.nameLabel.text = this.data.name;
  }
}
