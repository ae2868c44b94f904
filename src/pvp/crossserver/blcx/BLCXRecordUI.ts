import { PanelUILayer } from '../../../app/PanelUILayer';
import type { BgComp } from '../../../boot/ui/BgComp';
import { timestampStr } from '../../../common/dateTexts';
import type { Messages } from '../../../ids/messages';
import { NetMsg_BLCX_Record } from '../../../ids/netMessages';
import { ArrayCollection, ItemRenderer, type Label, type Scroller } from '../../../platform/ui/controls';
import { VerticalLayout } from '../../../platform/ui/layouts';
import { BLCXUtil } from './BLCXUtil';

type Log = Messages['BlcxRecordRes']['logs'][number];

/** What was done to the wall and the gate, newest first. */
export class BLCXRecordUI extends PanelUILayer {
  readonly pskinName = 'blcxRecordUISkin';
  declare bgComp?: BgComp;
  declare recordScroller: Scroller;

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    const dp = new ArrayCollection<Log>();
    this.bindList(this.recordScroller, { dp, ir: BLCXRecord_IR, irsn: 'blcx_recorditem', layout: new VerticalLayout({ gap: 2 }) });
    this.requestMsg(NetMsg_BLCX_Record, undefined, ({ logs }) => dp.replaceAll(logs.toSorted((a, b) => b.tick - a.tick)));
  }
}

export class BLCXRecord_IR extends ItemRenderer<Log> {
  declare timeLabel: Label;
  declare logLabel: Label;

  override dataChanged(): void {
    const { tick, name, serverId, hurt } = this.data;
    this.timeLabel.text = timestampStr(tick);
    this.logLabel.htmlText = BLCXUtil.logFormat(name, serverId, hurt);
  }
}
