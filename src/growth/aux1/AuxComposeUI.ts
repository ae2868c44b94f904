/*
 * Lists what composeRows returns for the auxType that the panel was opened with. The list is bound
 * once to a single collection, and refresh then swaps that collection's contents, so the binding
 * stays as it is across redraws.
 */
import { PanelUILayer } from '../../app/PanelUILayer';
import type { BgComp } from '../../boot/ui/BgComp';
import { NetMsg_AUX2_compoundNty, NetMsg_BAG_onItemChange } from '../../ids/netMessages';
import { ArrayCollection, type Scroller } from '../../platform/ui/controls';
import { composeItem_IR } from './composeItem_IR';
import { composeRows } from './composing';

/** Makes companions and their things from chips. */
export class AuxComposeUI extends PanelUILayer<{ auxType: number }> {
  readonly pskinName = 'AuxComposeUISkin';
  protected override readonly redrawsOn = [NetMsg_AUX2_compoundNty, NetMsg_BAG_onItemChange];
  declare bgComp?: BgComp;
  declare composeScroller: Scroller;
  private readonly rows = new ArrayCollection<{ id: number; auxType: number }>();

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.bindList(this.composeScroller, { dp: this.rows, ir: composeItem_IR, irsn: 'aux_composeitem01' });
  }
  protected override refresh(): void {
    const { auxType } = this.data;
    // Each id is paired with the auxType because composeRows returns bare ids, so a row's data
    // tells which line it belongs to.
    this.rows.source = composeRows(auxType).map((id) => ({ id, auxType }));
  }
}
