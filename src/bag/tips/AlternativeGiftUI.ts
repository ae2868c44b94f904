import type { BgComp } from '../../boot/ui/BgComp';
import { SN } from '../../boot/SN';
import { LocalMsg_ALTERNATIVEGIFT_SelItem } from '../../ids/localMessages';
import { NetMsg_BAG_onItemChange, NetMsg_BAG_UseSelItem } from '../../ids/netMessages';
import { ArrayCollection, type Button, type Label, type List, type Scroller } from '../../platform/ui/controls';
import { HorizontalLayout } from '../../platform/ui/layouts';
import { CountPanel } from '../../common/CountPanel';
import { clampCount } from '../../common/countButtons';
import { BagCfg } from '../../common/item/BagCfg';
import { BagMgr } from '../../common/item/BagMgr';
import { AlternativeGiftItem_IR, type Choice } from './AlternativeGiftItem_IR';

/** Of a gift of this kind the player takes one thing. Its open data is the gift's item id. */
export class AlternativeGiftUI extends CountPanel<number> {
  readonly pskinName = 'alternativeGiftUISkin';
  declare bgComp?: BgComp;
  declare itemScroller: Scroller;
  declare itemList: List<Choice>;
  declare cntLabel: Label;
  /** Gifts in the bag. */
  declare heldLabel?: Label;
  declare recvBtn: Button;
  private selItemId = 0;
  private readonly choices = new ArrayCollection<Choice>();

  protected override get maxCount(): number {
    return BagMgr.ins().getItemCountByItemId(this.data);
  }

  protected override initCommon(): void {
    super.initCommon();
    this.bindFrame(this.bgComp);
    this.bindTap(this.recvBtn, () => this.receive());
    const layout = new HorizontalLayout({ gap: 5, paddingLeft: 1, paddingRight: 1, paddingTop: 1 });
    this.bindList(this.itemList, { dp: this.choices, ir: AlternativeGiftItem_IR, irsn: 'alternativegift_item01', layout });
    this.itemScroller.scrollPolicyV = 'off';
  }
  protected override regLocalMsgHdlrs(): void {
    this.addLocalMsgListener(LocalMsg_ALTERNATIVEGIFT_SelItem, ({ itemId }) => {
      this.selItemId = itemId;
      this.refresh();
    });
  }
  /** What the server says of the bag may come after its answer. */
  protected override regNetMsgHdlrs(): void {
    this.addNetMsgHdlr(NetMsg_BAG_onItemChange, ({ itemId }) => {
      if (itemId === this.data && !this.maxCount) return this.close();
      this.count = clampCount(this.count, this.maxCount);
      this.refresh();
    });
  }
  protected override refresh(): void {
    const contents = BagCfg.ins().getItemReward(this.data) ?? [];
    this.choices.replaceAll(contents.map(([itemId, count]) => [itemId, count, itemId === this.selItemId]));
    if (this.heldLabel) this.heldLabel.text = String(this.maxCount);
    this.countChanged();
  }
  protected override countChanged(): void {
    this.cntLabel.text = String(this.count);
  }

  private receive(): void {
    const { selItemId, count } = this;
    if (!selItemId) return SN.AMTK('alternative_gift_sel_tip');
    this.requestOnce(
      NetMsg_BAG_UseSelItem,
      { itemId: this.data, count, selItemId },
      () => {
        if (!this.maxCount) return this.close();
        this.count = 1;
        this.refresh();
      },
      'box',
    );
  }
}
