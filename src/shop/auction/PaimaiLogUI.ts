import { PanelUILayer } from '../../app/PanelUILayer';
import type { BgComp } from '../../boot/ui/BgComp';
import { toCountDownTimeStr_MDHM } from '../../common/dateTexts';
import type { ItemCell } from '../../common/item/ItemCell';
import * as UIUtil from '../../common/UIUtil';
import type { Messages } from '../../ids/messages';
import { NetMsg_PAIMAI_PaimaiLogList } from '../../ids/netMessages';
import { ArrayCollection, ItemRenderer, type Label, type Scroller } from '../../platform/ui/controls';
import { TileLayout } from '../../platform/ui/layouts';
import { PaimaiUtil } from './PaimaiUtil';

type Entry = Messages['AuctionLogEntry'];

/** What was sold, to whom and for how much. */
export class PaimaiLogItem_IR extends ItemRenderer<Entry> {
  declare itemComp: ItemCell;
  declare resultLabel: Label;
  declare goldLabel: Label;
  declare nameLabel: Label;
  declare timeLabel: Label;

  override dataChanged(): void {
    const { type, itemId, num, gold, name, serverId, time } = this.data;
    UIUtil.initBagItem2ById(this.itemComp, itemId);
    this.itemComp.nameLabel.visible = false;
    this.itemComp.cntLabel.text = num > 1 ? String(num) : '';
    this.resultLabel.text = PaimaiUtil.paimaiResultByType(type);
    this.goldLabel.text = String(gold);
    this.nameLabel.text = `${name}.S${serverId}`;
    this.timeLabel.text = toCountDownTimeStr_MDHM(time);
  }
}

/** The finished sales. */
export class PaimaiLogUI extends PanelUILayer {
  readonly pskinName = 'paimaiLogUISkin';
  declare bgComp?: BgComp;
  declare logScroller: Scroller;
  private readonly logs = new ArrayCollection<Entry>();

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    const layout = new TileLayout({ requestedColumnCount: 1, verticalGap: 6 });
    this.bindList(this.logScroller, { dp: this.logs, ir: PaimaiLogItem_IR, irsn: 'paimaiLog_item', layout });
    this.requestMsg(NetMsg_PAIMAI_PaimaiLogList, undefined, ({ logs }) => this.logs.replaceAll(logs));
  }
}
