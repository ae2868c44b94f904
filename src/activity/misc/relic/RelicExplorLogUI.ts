/*
 * Shows the list of finds in the ruins. On opening, the panel binds an empty collection to the
 * scroller, then asks the server for the log and puts the answer into that same collection, so the
 * rows appear once the reply is there. A row turns one entry into a sentence and a time.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import type { BgComp } from '../../../boot/ui/BgComp';
import { timestampStr } from '../../../common/dateTexts';
import { fillMarkup } from '../../../common/fillMarkup';
import { BagCfg } from '../../../common/item/BagCfg';
import type { Messages } from '../../../ids/messages';
import { NetMsg_RELICEXPLOR_ViewRelicsLog } from '../../../ids/netMessages';
import { ArrayCollection, ItemRenderer, type Label, type Scroller } from '../../../platform/ui/controls';
import { VerticalLayout } from '../../../platform/ui/layouts';
import { RelicExplorCfg } from './RelicExplorCfg';

type Find = Messages['ViewRelicsLogRes']['logs'][number];

/** What the player has found in the ruins. */
export class RelicExplorLogUI extends PanelUILayer {
  readonly pskinName = 'relicExplorLogUISkin';
  declare bgComp: BgComp;
  declare logScroller: Scroller;
  private readonly finds = new ArrayCollection<Find>();

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.bindList(this.logScroller, { dp: this.finds, ir: RelicExplorLog_IR, irsn: 'lpn_logitem', layout: new VerticalLayout({ gap: 4 }) });
    // The collection is refilled, not exchanged, because the list was bound to this very object a
    // step earlier.
    this.requestMsg(NetMsg_RELICEXPLOR_ViewRelicsLog, undefined, ({ logs }) => this.finds.replaceAll(logs));
  }
}

export class RelicExplorLog_IR extends ItemRenderer<Find> {
  declare descLabel: Label;
  declare timeLabel: Label;

  override dataChanged(): void {
    const { time, smallGuanqia, itemId, count } = this.data;
    // An entry names only the quarter's row, so the area is looked up from it first: row 201 leads
    // to area 2, and that to its name.
    const area = RelicExplorCfg.ins().getName(RelicExplorCfg.ins().getAreaOf(smallGuanqia));
    this.descLabel.htmlText = fillMarkup(SN.GS('relicexplor_log'), [area, BagCfg.ins().getItemName(itemId), count]);
    this.timeLabel.text = timestampStr(time);
  }
}
