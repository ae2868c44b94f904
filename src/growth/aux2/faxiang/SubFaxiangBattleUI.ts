/*
 * Shows the five slots as one vertical list, with the faxiang that stands in each and whether the
 * slot is open. The rows are rebuilt from the manager whenever one of the listed messages arrives
 * or the tab is entered, so nothing about the line-up is kept here.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { AuxType_faxiang } from '../../../ids/auxTypes';
import * as Net from '../../../ids/netMessages';
import { ArrayCollection, type Scroller } from '../../../platform/ui/controls';
import { VerticalLayout } from '../../../platform/ui/layouts';
import { Aux2Mgr } from '../Aux2Mgr';
import { type FaxiangSlot, FaxiangSlotItem_IR } from './FaxiangSlotItem_IR';

/** From each slot a faxiang helps in one round of a fight. */
const SLOTS = [1, 2, 3, 4, 5];

/** The slots of the faxiang, and who stands in them. */
export class SubFaxiangBattleUI extends PanelUILayer {
  readonly pskinName = 'subFaxiangBattleUISkin';
  protected override readonly redrawsOn = [
    Net.NetMsg_AUX2_onAux2BriefInfoNty,
    Net.NetMsg_AUX2_onFaxiangZhanweiInfoNty,
    Net.NetMsg_AUX2_Upgrade,
    Net.NetMsg_BAG_onItemChange,
  ];
  declare slotScroller: Scroller;
  private readonly slots = new ArrayCollection<FaxiangSlot>();

  protected override initCommon(): void {
    this.bindList(this.slotScroller, {
      dp: this.slots,
      ir: FaxiangSlotItem_IR,
      irsn: 'faxiang_slotitem',
      layout: new VerticalLayout({ gap: 8 }),
    });
  }
  /**
   * The tab can be entered before its skin is complete; the redraw is then skipped.
   */
  override onSubTabIn(): void {
    if (this.skinComplete) this.refresh();
  }
  protected override refresh(): void {
    const mgr = Aux2Mgr.ins().getMgr(AuxType_faxiang);
    const battles = mgr.getBattleIds();
    // Slots count from 1 but the line-up from 0: slot 2 reads `battles[1]`. A `typeId` of 0 marks
    // an empty slot.
    this.slots.source = SLOTS.map((index) => ({ index, typeId: battles[index - 1] ?? 0, isOpen: mgr.getZhanweiIds().includes(index) }));
  }
}
