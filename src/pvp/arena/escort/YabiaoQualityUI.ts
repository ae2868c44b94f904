/*
 * Lets the player choose when to send the next cart. The panel lists all qualities and marks the
 * current one; one button pays gold for another cart, the other starts the escort and closes the
 * panel on the reply. Quality, price and counts are read from `YabiaoMgr` at each redraw, so a
 * reply or push only has to store its values first.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import type { BgComp } from '../../../boot/ui/BgComp';
import type { ItemCell } from '../../../common/item/ItemCell';
import * as UIUtil from '../../../common/UIUtil';
import * as Net from '../../../ids/netMessages';
import { ArrayCollection, type Button, type Group, type Image, type Label, type Parts, type Scroller } from '../../../platform/ui/controls';
import { PanelRow } from '../../../app/PanelRow';
import { payGold } from '../../../shop/pay';
import { showCart } from './Car';
import { escortsLeft } from './escortCounts';
import { YabiaoCfg } from './YabiaoCfg';
import { YabiaoMgr } from './YabiaoMgr';
import { YabiaoUtil } from './YabiaoUtil';

/** The `type` of a request for another cart that is paid with gold. */
const Cost_Gold = 1;
/**
 * `id` is the quality that the row shows, `quality` that of the player's cart. The second is the
 * same in all rows, so a row can tell by itself whether it is selected.
 */
interface QualityRow {
  id: number;
  quality: number;
}

/** The cart of the next escort; gold brings another one. */
export class YabiaoQualityUI extends PanelUILayer {
  readonly pskinName = 'yabiaoQualityUISkin';
  protected override readonly redrawsOn = [Net.NetMsg_YABIAO_onYabiaoNty, Net.NetMsg_YABIAO_onYabiaoUpdateNty];
  declare bgComp: BgComp;
  declare carScroller: Scroller;
  declare cntLabel: Label;
  declare costLabel: Label;
  declare refreshBtn: Button;
  declare startBtn: Button;
  private readonly carts = new ArrayCollection<QualityRow>();
  private readonly mgr = YabiaoMgr.ins();

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.bindList(this.carScroller, { dp: this.carts, ir: YabiaoItem_IR, irsn: 'yabiao_item01' });
    this.bindTap(this.refreshBtn, () => this.change());
    this.bindTap(this.startBtn, () => this.start());
  }
  protected override refresh(): void {
    const quality = this.mgr.getQuality();
    // The rows are built anew because each holds a copy of the current quality; old rows would
    // keep the old mark.
    this.carts.source = YabiaoCfg.ins()
      .getAllQuality()
      .map((id) => ({ id, quality }));
    this.cntLabel.text = escortsLeft();
    this.costLabel.text = String(this.mgr.getRefreshCost() ?? '');
    // With the best cart there is nothing left to pay for.
    this.refreshBtn.enabled = quality < YabiaoCfg.ins().getMaxQuality();
  }
  private change(): void {
    // The price is read at the tap, and the request waits in the callback of `payGold`.
    payGold(this.mgr.getRefreshCost(), () => this.requestOnce(Net.NetMsg_YABIAO_RefreshYabiao, { costType: Cost_Gold }, () => this.refresh()));
  }
  private start(): void {
    // Checked again although the road checks it before opening this panel: the state may change
    // while the panel is open.
    if (!this.mgr.getCanConvoy()) return SN.AMTK('yabiao_no_escort_count');
    this.requestOnce(Net.NetMsg_YABIAO_StartYabiao, undefined, () => this.close());
  }
}

/** A quality of carts with its reward. */
export class YabiaoItem_IR extends PanelRow<QualityRow> {
  declare selectImg: Image;
  declare doubleLabel: Label;
  declare nameLabel: Label;
  declare mcGrp: Group;
  declare rewardCompList: Parts<ItemCell, 4>;

  protected override onUIComplete(): void {
    // Bound once for each cell, while `this.data` is read at the tap, so the tip follows the row's
    // present quality. An index past the rewards cannot be tapped, as `dataChanged` hides those
    // cells.
    this.rewardCompList.forEach((cell, i) => cell.iconImg.aett(() => UIUtil.loadCommonItemTip(YabiaoCfg.ins().getDisplayReward(this.data.id)[i][0])));
  }
  override dataChanged(): void {
    const { id, quality } = this.data;
    const rewards = YabiaoCfg.ins().getDisplayReward(id);
    this.selectImg.visible = id === quality;
    this.doubleLabel.visible = YabiaoUtil.checkInDoubleTime();
    this.nameLabel.text = YabiaoCfg.ins().getBiaocheName(id);
    this.nameLabel.textColor = YabiaoUtil.getBiaocheColor(id);
    this.rewardCompList.forEach((cell, i) => {
      // With two rewards, cells 0 and 1 are filled, and 2 and 3 are hidden.
      cell.visible = i < rewards.length;
      if (cell.visible) UIUtil.initRewardItem21(cell, rewards[i]);
    });
    showCart(this.mcGrp, id, 0.6);
  }
}
