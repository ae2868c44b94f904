/*
 * Lists the juexue in one column and leaves all drawing and raising to the cells. The panel's own
 * part is to tell the list when something the cells read may have changed: items, a raised juexue,
 * the system's data or the dots.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { NetMsg_BAG_onItemChange, NetMsg_FMSYSTEM_JuexueUp } from '../../../ids/netMessages';
import { ArrayCollection, type Scroller } from '../../../platform/ui/controls';
import { VerticalLayout } from '../../../platform/ui/layouts';
import { FmSystemCfg } from './FmSystemCfg';
import { FmSystemjxItem_IR } from './FmSystemjxItem_IR';

/** Juexue: the skills that came with the change of profession, each with levels of its own. */
export class SubFmSystemjxUI extends PanelUILayer {
  readonly pskinName = 'subFmSystemjxUISkin';
  declare itemScroller: Scroller;
  /**
   * The ids are read from the config once and do not change while the panel lives, so updates call
   * refresh on the collection to redraw the rows instead of setting a new source.
   */
  private readonly juexues = new ArrayCollection(FmSystemCfg.ins().getJuexueIds());

  protected override initCommon(): void {
    this.bindList(this.itemScroller, { dp: this.juexues, ir: FmSystemjxItem_IR, irsn: 'fmSystemjx_item', layout: new VerticalLayout({ gap: 8 }) });
  }
  protected override regNetMsgHdlrs(): void {
    for (const id of [NetMsg_BAG_onItemChange, NetMsg_FMSYSTEM_JuexueUp]) this.addNetMsgHdlr(id, () => this.juexues.refresh());
    this.addNetMsgHdlr('FmSystemNty', () => this.juexues.refresh());
  }
  protected override onDotsChanged(): void {
    this.juexues.refresh();
  }
}
