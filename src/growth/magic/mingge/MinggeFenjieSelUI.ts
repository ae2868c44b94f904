/*
 * Shows every mingge that isn't worn, ordinary and golden in one list, so that each can be taken
 * apart from its row. The rows send the requests; this panel gathers the list anew in refresh when
 * the bag or the worn gear changes, or when a request is answered.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import type { BgComp } from '../../../boot/ui/BgComp';
import { show } from '../../../common/item/cellParts';
import type { BagItem } from '../../../common/item/records';
import { sortBy } from '../../../common/lists/sortBy';
import { NetMsg_MINGGE_DecomposeMingge, NetMsg_MINGGE_onMinggeBagNty, NetMsg_MINGGE_onMinggeEquipNty } from '../../../ids/netMessages';
import { ArrayCollection, type Label, type Scroller } from '../../../platform/ui/controls';
import { Mingge_Golden, Mingge_Ordinary, MinggeBagMgr } from './MinggeBagMgr';
import { MinggeCfg } from './MinggeCfg';
import { MinggeFenjieSelItem_IR } from './MinggeFenjieSelItem_IR';

/** Takes spare mingge apart, for fragments. The weakest come first. */
export class MinggeFenjieSelUI extends PanelUILayer {
  readonly pskinName = 'minggeFenjieSelUISkin';
  protected override readonly redrawsOn = [NetMsg_MINGGE_DecomposeMingge, NetMsg_MINGGE_onMinggeBagNty, NetMsg_MINGGE_onMinggeEquipNty];
  declare bgComp: BgComp;
  declare itemScroller: Scroller;
  declare noneLabel?: Label;
  /**
   * Bound to the list once in initCommon and only refilled afterwards, so refresh must change its
   * contents and not put another collection in its place.
   */
  private readonly spare = new ArrayCollection<BagItem>();

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.bindList(this.itemScroller, { dp: this.spare, ir: MinggeFenjieSelItem_IR, irsn: 'mingge_fenjieitem01' });
  }
  protected override refresh(): void {
    const mingges = [Mingge_Ordinary, Mingge_Golden].flatMap((kind) => MinggeBagMgr.ins().getUnequipedMinggeList(kind));
    // Sorted by the capacity from levels, the same number that the rows show. Sorting by the total
    // would make the order disagree with the visible figures for awakened mingge.
    this.spare.replaceAll(sortBy(mingges, (mingge) => MinggeCfg.ins().getLevelFc(mingge)));
    show(!mingges.length, this.noneLabel);
  }
}
