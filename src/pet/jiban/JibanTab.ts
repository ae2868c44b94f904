/*
 * Lists the bonds of one family above their summed worth and redraws both when the server reports
 * a change. Subclasses name the family and the row class; the list is bound once and later only
 * gets a new source.
 */
import { PanelUILayer } from '../../app/PanelUILayer';
import * as UIUtil from '../../common/UIUtil';
import { NetMsg_AUX2_onAux2InstanceInfoNty } from '../../ids/netMessages';
import { ArrayCollection, type Scroller } from '../../platform/ui/controls';
import { VerticalLayout } from '../../platform/ui/layouts';
import type { FcCell } from '../../role/FcCell';
import { type JibanFamily, listedBonds } from './families';
import type { JibanGroupRow } from './JibanGroupRow';

/** All bonds of one family, and what the active ones are worth. */
export abstract class JibanTab extends PanelUILayer {
  declare totalScroller: Scroller;
  declare fcComp: FcCell;
  protected abstract readonly family: JibanFamily;
  protected abstract readonly row: { ir: new () => JibanGroupRow; irsn: string };
  private readonly bonds = new ArrayCollection<number>();

  protected override initCommon(): void {
    this.bindList(this.totalScroller, { dp: this.bonds, ...this.row, layout: new VerticalLayout({ gap: 3 }) });
  }
  protected override regNetMsgHdlrs(): void {
    // Two messages matter: the family's own push, and news of companions, since owning or raising
    // one can change what a row shows without any bond being activated.
    for (const id of [this.family.push, NetMsg_AUX2_onAux2InstanceInfoNty]) this.addNetMsgHdlr(id, () => this.refresh());
  }
  protected override refresh(): void {
    // The list comes from listedBonds, but the sum below counts the active bonds only.
    this.bonds.source = listedBonds(this.family);
    UIUtil.setFcComp(this.fcComp, this.family.mgr().getTotalFc());
  }
}
