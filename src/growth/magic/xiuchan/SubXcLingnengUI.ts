/*
 * Lists the energies and shows how many quickening points are still free. The ids are fixed when
 * the panel is made; server messages change only what the rows show, so a redraw refreshes the
 * same collection instead of building a new one.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { NetMsg_XIUCHAN_Lingneng } from '../../../ids/netMessages';
import { ArrayCollection, type Label, type Scroller } from '../../../platform/ui/controls';
import { XiuchanCfg } from './XiuchanCfg';
import { XiuchanLingnengItem_IR } from './XiuchanLingnengItem_IR';
import { XiuchanMgr } from './XiuchanMgr';

/** The energies, and the points that quicken them. */
export class SubXcLingnengUI extends PanelUILayer {
  readonly pskinName = 'subXcLingnengUISkin';
  protected override readonly redrawsOn = ['XiuchanLingnengNty', NetMsg_XIUCHAN_Lingneng];
  declare lingnengScroller: Scroller;
  /** Points that are not assigned, and all. */
  declare fuguiLabel: Label;
  private readonly ids = new ArrayCollection(XiuchanCfg.ins().getLingnengIds());

  protected override initCommon(): void {
    this.bindList(this.lingnengScroller, { dp: this.ids, ir: XiuchanLingnengItem_IR, irsn: 'xiuchanLingnengItemSkin' });
  }
  protected override refresh(): void {
    const total = XiuchanMgr.ins().getFuguiTotalCnt();
    // With 10 points in all and 3 in use the label reads 7/10.
    this.fuguiLabel.text = `${total - XiuchanMgr.ins().getFuguiUseCnt()}/${total}`;
    // The ids themselves stay the same, so the rows have to be told explicitly to draw again.
    this.ids.refresh();
  }
}
