/*
 * Lists the unworn talismans of one kind, strongest first, beside the one that is worn. `things`
 * supplies the offers and `refreshWorn` the worn part, and both draw through `showFuzhou`. Putting
 * on and taking off send the same message with a different `type`. Neither handles the reply here:
 * the panel redraws when the server pushes new talisman or bag data.
 */
import { PanelRow } from '../../../app/PanelRow';
import { SN } from '../../../boot/SN';
import { ChooserUI } from '../../../common/growth/ChooserUI';
import { fillAttrs } from '../../../common/growth/attrLines';
import { fcOfEach } from '../../../common/growth/fcSums';
import { show } from '../../../common/item/cellParts';
import type { BagItem } from '../../../common/item/records';
import { sortBy } from '../../../common/lists/sortBy';
import { GREEN_COLOR1_STR } from '../../../common/uiColors';
import * as Net from '../../../ids/netMessages';
import type { Button, Group, Image, Label } from '../../../platform/ui/controls';
import { Fuzhou_Equip, Fuzhou_TakeOff } from '../xiuchan/lists';
import { XiuchanCfg } from '../xiuchan/XiuchanCfg';
import { XiuchanMgr } from '../xiuchan/XiuchanMgr';
import { XiuchanUtil } from '../xiuchan/XiuchanUtil';
import { isBetter } from './lines';
import { XiuchanFuzhouBagMgr } from './XiuchanFuzhouBagMgr';

interface Offer {
  /** The kind of talisman. */
  selIndex: number;
  item: BagItem;
}
/**
 * The parts that `initFuzhouItem` needs and four labels. The row and the panel both have them, so
 * each can pass itself to `showFuzhou`.
 */
type Parts = Parameters<typeof XiuchanUtil.initFuzhouItem>[0] & Record<'attr1Label' | 'attr2Label' | 'attr3Label' | 'fcLabel', Label>;

/**
 * The two ids differ in use: `id` finds this very talisman and its own attributes, `itemId` finds
 * the picture that all of its sort share.
 */
function showFuzhou(parts: Parts, { id, itemId }: BagItem): void {
  const attrs = XiuchanFuzhouBagMgr.ins().getFuzhouAttrs(id);
  XiuchanUtil.initFuzhouItem(parts, itemId, false);
  fillAttrs([parts.attr1Label, parts.attr2Label, parts.attr3Label], attrs, { sep: '+', colour: GREEN_COLOR1_STR });
  // Summed from the same attributes as the lines above, so the figure and the lines can not drift
  // apart.
  parts.fcLabel.text = `${SN.GS('fc')}+${fcOfEach(attrs)}`;
}

/** A talisman to put on. */
export class FuzhouSelItem_IR extends PanelRow<Offer> {
  declare iconImg: Image;
  declare baseImg: Image;
  declare bgImg: Image;
  declare nameLabel: Label;
  declare attr1Label: Label;
  declare attr2Label: Label;
  declare attr3Label: Label;
  declare fcLabel: Label;
  declare dotImg: Image;
  declare equipBtn: Button;

  protected override onUIComplete(): void {
    super.onUIComplete();
    this.bindTap(this.equipBtn, () => {
      const { selIndex, item } = this.data;
      // `selIndex` goes out as `id`, while the talisman itself travels as `equipId`. `requestOnce`
      // keeps a second tap from sending again while the first is unanswered.
      this.requestOnce(Net.NetMsg_XIUCHAN_Fuzhou, { id: selIndex, type: Fuzhou_Equip, equipId: item.id });
    });
  }
  override dataChanged(): void {
    showFuzhou(this, this.data.item);
    // Lit only when this one is strictly stronger than the worn one; an equal one gets no dot.
    show(isBetter(this.data.selIndex, this.data.item), this.dotImg);
  }
}

/** Chooses the talisman that the role wears of one kind. */
export class XiuchanFuzhouSelUI extends ChooserUI<Offer, { selIndex: number }> {
  readonly pskinName = 'xiuchanFuzhouSelUISkin';
  protected readonly cell = { ir: FuzhouSelItem_IR, irsn: 'xiuchan_fuzhou_item02', columns: 1 };
  protected override readonly redrawsOn = [Net.NetMsg_XIUCHAN_onXiuchanFuzhouInfoNty, Net.NetMsg_XIUCHAN_onXiuchanFuzhouBagNty];
  declare equipGrp: Group;
  declare iconImg: Image;
  declare baseImg: Image;
  declare bgImg: Image;
  declare nameLabel: Label;
  declare attr1Label: Label;
  declare attr2Label: Label;
  declare attr3Label: Label;
  declare fcLabel: Label;
  declare equipLabel: Label;
  declare takeOffBtn: Button;

  protected override initCommon(): void {
    super.initCommon();
    this.bindTap(this.takeOffBtn, () => this.requestOnce(Net.NetMsg_XIUCHAN_Fuzhou, { id: this.data.selIndex, type: Fuzhou_TakeOff }));
  }
  protected override things(): Offer[] {
    const { selIndex } = this.data;
    const bag = XiuchanFuzhouBagMgr.ins();
    // Strength decides and quality breaks ties. Strength 500 with quality 3 gives 5,003,000, which
    // beats strength 499 with quality 5 at 4,995,000. This order holds for whole strengths and
    // while quality stays below 10, since ten steps of quality weigh as much as one point of
    // strength.
    const order = ({ id, itemId }: BagItem): number => bag.getFuzhouFc(id) * 10_000 + XiuchanCfg.ins().getFuzhouQuality(itemId) * 1000;
    // The key is negated to bring the highest to the front. Each offer carries the kind along,
    // because the row needs it for its request and its dot.
    return sortBy(bag.getUnEquipedItemsByType(selIndex), (item) => -order(item)).map((item) => ({ selIndex, item }));
  }
  protected override refreshWorn(): void {
    const { selIndex } = this.data;
    // Undefined when nothing of this kind is worn, which hides the group below and leaves its
    // labels as they were.
    const worn = XiuchanFuzhouBagMgr.ins().getItemById(XiuchanMgr.ins().getFuzhouEquipIdByType(selIndex));
    show(!!worn, this.equipGrp);
    if (worn) showFuzhou(this, worn);
    // The hint shows only when nothing is worn and nothing can be offered either. With spare
    // talismans in the bag the list speaks for itself.
    show(!worn && !XiuchanFuzhouBagMgr.ins().getUnEquipedItemsByType(selIndex).length, this.equipLabel);
    this.equipLabel.text = SN.GS('fuzhou_fuzhou_not_equip_tip') + XiuchanCfg.ins().getFuzhouTypeName(selIndex);
  }
}
