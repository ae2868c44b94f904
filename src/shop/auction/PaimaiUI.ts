import { PanelUILayer } from '../../app/PanelUILayer';
import { SN } from '../../boot/SN';
import { tapMeansAmongOthers } from '../../boot/tapMeans';
import type { BgComp } from '../../boot/ui/BgComp';
import { sortBy } from '../../common/lists/sortBy';
import { openPanel } from '../../common/openPanel';
import { LocalMsg_PAIMAI_ListChange } from '../../ids/localMessages';
import { NetMsg_PAIMAI_onAuctionTimeNty } from '../../ids/netMessages';
import { Panel_PaimaiLogUI } from '../../ids/panels';
import { ArrayCollection, type Label, type List, type Scroller } from '../../platform/ui/controls';
import { TileLayout } from '../../platform/ui/layouts';
import { PaimaiCfg } from './PaimaiCfg';
import { type AuctionItem, PaimaiMgr } from './PaimaiMgr';
import { PaimaiItem_IR } from './PaimaiItem_IR';

/** The auction house: bids, and things at a fixed price. */
export class PaimaiUI extends PanelUILayer {
  readonly pskinName = 'paimaiUISkin';
  protected override readonly redrawsOnLocal = [LocalMsg_PAIMAI_ListChange];
  declare bgComp?: BgComp;
  declare itemScroller: Scroller;
  declare logLabel: Label;
  private readonly items = new ArrayCollection<AuctionItem>();
  private list?: List<AuctionItem>;

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.bindLink(this.logLabel, () => openPanel(Panel_PaimaiLogUI));
    const layout = new TileLayout({ requestedColumnCount: 1, verticalGap: 6 });
    this.list = this.bindList(this.itemScroller, { dp: this.items, ir: PaimaiItem_IR, irsn: 'paimai_item', layout });
  }
  protected override refresh(): void {
    const open = PaimaiMgr.ins()
      .getListInfo()
      .filter(({ isDue }) => !isDue);
    const items = sortBy(open, ({ auctionItemId }) => PaimaiCfg.ins().getOrderById(auctionItemId));
    tapMeansAmongOthers(this.itemScroller, ...items.map(({ auctionItemId }) => auctionItemId)); // others buy, and the rest of the list moves
    this.items.replaceAll(items);
  }
  protected override regNetMsgHdlrs(): void {
    this.addNetMsgHdlr(NetMsg_PAIMAI_onAuctionTimeNty, () => {
      this.close();
      SN.AMTK('拍卖行已关闭');
    });
  }
  override update_1s(dt: number): void {
    super.update_1s(dt);
    this.items.source.forEach((_item, i) => (this.list?.getRendererAt(i) as PaimaiItem_IR | undefined)?.refreshTime());
  }
}
