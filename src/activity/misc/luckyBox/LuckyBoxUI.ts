/*
 * Shows the daily boxes, the items they may bring and the price of the next one. A tap checks the
 * state in LuckyBoxMgr, has the gold checked by payGold and sends the request. The server's push
 * then updates the manager and triggers refresh, so the panel never marks a box as open by itself.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import type { BgComp } from '../../../boot/ui/BgComp';
import { show } from '../../../common/item/cellParts';
import { NetMsg_LUCKYBOX_onXingyunbaoxiangNty, NetMsg_LUCKYBOX_Xingyunbaoxiang } from '../../../ids/netMessages';
import { ArrayCollection, type Image, type Label, type Parts, type Scroller } from '../../../platform/ui/controls';
import { TileLayout } from '../../../platform/ui/layouts';
import { payGold } from '../../../shop/pay';
import { LuckyBoxItem_IR } from './boxItems';
import { LuckyBoxCfg } from './LuckyBoxCfg';
import { LuckyBoxMgr } from './LuckyBoxMgr';

/** Boxes that are there anew each day; the next one always costs more. */
export class LuckyBoxUI extends PanelUILayer {
  readonly pskinName = 'luckyBoxUISkin';
  protected override readonly redrawsOn = [NetMsg_LUCKYBOX_onXingyunbaoxiangNty];
  declare bgComp: BgComp;
  declare rewardScroller: Scroller;
  declare boxImgList: Parts<Image>;
  declare countLabel: Label;
  declare costLabel: Label;
  private readonly items = new ArrayCollection<number>();

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    const layout = new TileLayout({ requestedColumnCount: 6, horizontalGap: 4, verticalGap: 4 });
    this.bindList(this.rewardScroller, { dp: this.items, ir: LuckyBoxItem_IR, irsn: 'lucky_box_reward_item', layout });
    // Places count from 1 while the image list counts from 0, here as in refresh.
    this.boxImgList.forEach((box, i) => this.bindTap(box, () => this.open(i + 1)));
  }
  protected override refresh(): void {
    const cfg = LuckyBoxCfg.ins();
    const mgr = LuckyBoxMgr.ins();
    const opened = mgr.getBoxNum();
    const max = cfg.getMaxOpenCount();
    this.items.replaceAll(cfg.getDisPlayItemIds());
    this.countLabel.text = `${opened}/${max}`;
    // After the last box no row has a price, and a dash is shown.
    this.costLabel.text = String(cfg.getConsume(opened + 1) ?? '-');
    this.boxImgList.forEach((box, i) => {
      // The skin may hold more box images than the table has rows; those left over are hidden.
      show(i < max, box);
      box.source = mgr.isGot(i + 1) ? 'lucky_box_open' : 'lucky_box';
    });
  }
  private open(place: number): void {
    const opened = LuckyBoxMgr.ins().getBoxNum();
    // An opened box ignores the tap without a word, so this comes before the tip that all are
    // open.
    if (LuckyBoxMgr.ins().isGot(place)) return;
    if (opened >= LuckyBoxCfg.ins().getMaxOpenCount()) return SN.AMTK('lucky_box_all_open');
    const send = (): void => this.requestOnce(NetMsg_LUCKYBOX_Xingyunbaoxiang, { place }, undefined, 'box'); // the price is that of the next one
    // The price follows the number of opened boxes, not the place: with one box open, a tap on the
    // third pays the price of the second.
    payGold(LuckyBoxCfg.ins().getConsume(opened + 1), send);
  }
}
