/*
 * Lists the prizes waiting in the bag of HefuLianyaoMgr, with a button that calls takeBag. The
 * panel keeps no copy of them: each personal push makes refresh build the strip again from the
 * manager, so collected prizes go once the server has sent the new bag.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import type { BgComp } from '../../../boot/ui/BgComp';
import { show } from '../../../common/item/cellParts';
import { CommomBagItem_IR } from '../../../common/item/rewardCells';
import { rewardStrip } from '../../../common/item/rewardStrip';
import { NetMsg_UPDATE_LianYaoHuPersonalNty } from '../../../ids/netMessages';
import type { Button, Label, Scroller } from '../../../platform/ui/controls';
import { HefuLianyaoMgr } from './HefuLianyaoMgr';
import { takeBag } from './LianyaoGoalCell';

/** What the refining pot has given and the player has not yet collected. */
export class HefuLianyaoMyRewardUI extends PanelUILayer {
  readonly pskinName = 'hefuLianyaoMyRewardUISkin';
  protected override readonly redrawsOn = [NetMsg_UPDATE_LianYaoHuPersonalNty];
  declare bgComp: BgComp;
  declare rewardScroller: Scroller;
  declare getBtn: Button;
  /**
   * Optional, so the panel also works with a skin that lacks it.
   */
  declare noneLabel?: Label;

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.addDotImg(this.getBtn);
    this.bindTap(this.getBtn, takeBag);
  }
  protected override refresh(): void {
    const bag = HefuLianyaoMgr.ins().getBagInfos();
    // In a bag entry ck is the item and cv the amount: ck 101 with cv 3 becomes itemId 101 with
    // itemCount 3.
    const prizes = bag.map(({ ck, cv }) => ({ itemId: ck, itemCount: cv }));
    rewardStrip(this.rewardScroller, prizes, { ir: CommomBagItem_IR, irsn: 'reward_item25', columns: 5, gap: 8 });
    // Button, dot and label hang on the same test: an empty bag disables the button, drops the dot
    // and shows the label.
    this.getBtn.enabled = bag.length > 0;
    this.switchDotImg(this.getBtn, bag.length > 0);
    show(!bag.length, this.noneLabel);
  }
}
