/*
 * Lists the methods under the amount of foqi that is left. The list is bound once in initCommon;
 * later messages only lead to refresh, which rewrites the amount and has the rows redraw
 * themselves.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import type { BgComp } from '../../../boot/ui/BgComp';
import { getValueStr } from '../../../common/uiFormat';
import { NetMsg_XIUCHAN_Nty30617, NetMsg_XIUCHAN_Nty30618 } from '../../../ids/netMessages';
import { ArrayCollection, type Label, type Scroller } from '../../../platform/ui/controls';
import { XianFaTypeList } from './lists';
import { XcFofaItem_IR } from './XcFofaItem_IR';
import { XiuchanMgr } from './XiuchanMgr';

/** The methods (xianfa) that are learnt with foqi. */
export class XcFofaUI extends PanelUILayer {
  readonly pskinName = 'xcFofaUISkin';
  /**
   * Both messages carry a count of foqi, so either one can change the total and the colour of the
   * prices.
   */
  protected override readonly redrawsOn = [NetMsg_XIUCHAN_Nty30617, NetMsg_XIUCHAN_Nty30618];
  declare bgComp: BgComp;
  declare totalXianqiLabel: Label;
  declare fofaScroller: Scroller;
  private readonly types = new ArrayCollection([...XianFaTypeList]);

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.bindList(this.fofaScroller, { dp: this.types, ir: XcFofaItem_IR, irsn: 'xcFofaItemSkin' });
  }
  protected override refresh(): void {
    this.totalXianqiLabel.text = getValueStr(XiuchanMgr.ins().getFoqiRemnantCount());
    // The entries are fixed type numbers, so new levels do not show until the rows are told to
    // redraw.
    this.types.refresh();
  }
}
