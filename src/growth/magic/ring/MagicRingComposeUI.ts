/*
 * Lists the things that chips can be turned into, with those that can be made now at the front.
 * Both the panel and its rows get chip id and amount from chipsOf, so the order of the list and
 * the price in a row rest on the same numbers. A row sends the request, and the panel names the
 * compound notice and the bag change as its reasons to redraw.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import type { BgComp } from '../../../boot/ui/BgComp';
import { ComposeRow_IR } from '../../../common/growth/ComposeRow_IR';
import { isCovered } from '../../../common/growth/Line';
import { BagCfg } from '../../../common/item/BagCfg';
import { sortBy } from '../../../common/lists/sortBy';
import { AuxType_devilring } from '../../../ids/auxTypes';
import { NetMsg_AUX2_compoundNty, NetMsg_BAG_onItemChange } from '../../../ids/netMessages';
import { ArrayCollection, type Scroller } from '../../../platform/ui/controls';
import { MagicCfg } from '../magic/MagicCfg';
import { MagicUtil } from '../magic/MagicUtil';

/** Sort weight that puts what lacks chips after all that can be made. */
const NOT_YET = 100_000;
const chipsOf = (id: number): readonly [chipId: number, need: number] => [MagicCfg.ins().getComposeChipId(id), MagicCfg.ins().getComposeChipNum(id)];

/** A thing for rings that chips can become. */
export class MagicRingComposeItem_IR extends ComposeRow_IR {
  protected get chips(): readonly [itemId: number, need: number] {
    return chipsOf(this.data.id);
  }
  protected get source(): number {
    return MagicCfg.ins().getComposeChipSrc(this.data.id);
  }
  override dataChanged(): void {
    super.dataChanged();
    const { id } = this.data;
    // The name is that of the thing made, while the quality passed along is that of its chip.
    this.nameLabel.htmlText = MagicUtil.getNameTextFlow(BagCfg.ins().getItemName(id), BagCfg.ins().getItemQuality(this.chips[0]));
  }
  protected compose(): void {
    this.requestOnce(NetMsg_AUX2_compoundNty, { auxType: AuxType_devilring, itemId: this.data.id });
  }
}

/** Makes rings and what they need from chips. */
export class MagicRingComposeUI extends PanelUILayer {
  readonly pskinName = 'magicRingComposeUISkin';
  protected override readonly redrawsOn = [NetMsg_AUX2_compoundNty, NetMsg_BAG_onItemChange];
  declare bgComp?: BgComp;
  declare composeScroller: Scroller;
  private readonly rows = new ArrayCollection<{ id: number }>();

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.bindList(this.composeScroller, { dp: this.rows, ir: MagicRingComposeItem_IR, irsn: 'magicring_composeitem01' });
    this.composeScroller.scrollPolicyH = 'off';
  }
  protected override refresh(): void {
    // Within each group the ids decide: a covered 205 weighs 205, an uncovered 101 weighs 100101
    // and comes later. This holds while ids stay below NOT_YET.
    const ids = sortBy(MagicCfg.ins().getAllComposeCnfIds(), (id) => id + (isCovered([chipsOf(id)]) ? 0 : NOT_YET));
    // Rows read their id from this.data, hence the wrapping object.
    this.rows.source = ids.map((id) => ({ id }));
  }
}
