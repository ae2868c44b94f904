/*
 * Lists the bonds, one TujianJibanItem_IR row for each configured id. The panel hands over ids
 * alone, and the rows look up names, bonuses and progress themselves.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import type { BgComp } from '../../../boot/ui/BgComp';
import { NetMsg_TUJIAN_onTuJianInfoNty, NetMsg_TUJIAN_TuJianJibanActive } from '../../../ids/netMessages';
import { ArrayCollection, type Scroller } from '../../../platform/ui/controls';
import { TujianCfg } from './TujianCfg';
import { TujianJibanItem_IR } from './TujianJibanItem_IR';

/** The bonds between cards. */
export class TujianJibanUI extends PanelUILayer {
  readonly pskinName = 'tujianJibanUISkin';
  /**
   * The first message follows the activation of a bond, the second a fresh album from the server,
   * which can change which cards and bonds are active.
   */
  protected override readonly redrawsOn = [NetMsg_TUJIAN_TuJianJibanActive, NetMsg_TUJIAN_onTuJianInfoNty];
  declare bgComp: BgComp;
  declare jibanScroller: Scroller;
  /**
   * Bound to the scroller once in initCommon. refresh swaps the source inside it, so the binding
   * stays valid.
   */
  private readonly bonds = new ArrayCollection<number>();

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.bindList(this.jibanScroller, { dp: this.bonds, ir: TujianJibanItem_IR, irsn: 'tujian_jibanitem' });
  }
  protected override refresh(): void {
    this.bonds.source = TujianCfg.ins().getJibanIds();
  }
}
