/*
 * Shows the rebate rows with their state and, through the inherited shop page, the goods on sale
 * beside them. HappyRebateUtil tells which activity is running and whether a row can be drawn;
 * HappyRebateMgr supplies the gold. Each refresh rebuilds the rows for the activity of that
 * moment, and a tap on a row either claims it or opens a preview of its rewards.
 */
import { PanelRow } from '../../../app/PanelRow';
import type { BgComp } from '../../../boot/ui/BgComp';
import { SN } from '../../../boot/SN';
import { show } from '../../../common/item/cellParts';
import { openPanel } from '../../../common/openPanel';
import { toCountDownTimeStr_Long } from '../../../common/timeTexts';
import * as Net from '../../../ids/netMessages';
import { Panel_FireworksGiftPreViewUI } from '../../../ids/panels';
import { Shop_HappyRebate } from '../../../ids/shops';
import { ArrayCollection, type Button, type Image, type Label, type Scroller } from '../../../platform/ui/controls';
import { HorizontalLayout } from '../../../platform/ui/layouts';
import { openChanges } from '../../base/CommonActivityHubUI';
import { leaveWith } from '../../base/leaveWith';
import { ShopPage, ShopPageItem_IR } from '../../kaifu/rank/ShopPage';
import { HappyRebateGiftCfg, HappyRebateShopCfg } from './HappyRebateCfg';
import { HappyRebateMgr } from './HappyRebateMgr';
import { HappyRebateUtil } from './HappyRebateUtil';

interface Entry {
  id: number;
  /**
   * Carried in each row, so that its state and its claim refer to the same activity the list was
   * built for.
   */
  activityId: number;
}
/** How much comes back for how much gold; the button shows the rewards while they can't be taken. */
export class HappyRebateGiftItem_IR extends PanelRow<Entry> {
  declare rateImg?: Image;
  declare rateLabel: Label;
  declare goldLabel: Label;
  declare drawBtn: Button;
  /** In skins that have one, it shows the rewards while they can't be taken. */
  declare viewBtn?: Button;
  declare hasDrawImg: Image;
  declare dotImg: Image;

  protected override onUIComplete(): void {
    show(false, this.rateImg);
    // Both buttons lead to the same method, which decides by the row's state and not by the button
    // that was tapped.
    for (const button of [this.drawBtn, this.viewBtn]) this.bindTap(button, () => this.draw());
  }
  override dataChanged(): void {
    const { id, activityId } = this.data;
    const cfg = HappyRebateGiftCfg.ins();
    const ready = HappyRebateUtil.canDraw(id, activityId);
    // Rounded because the product is not exact in floating point: 0.29 * 100 gives
    // 28.999999999999996, which is shown as 29%.
    this.rateLabel.text = `${Math.round(cfg.getRebateById(id) * 100)}%`;
    this.goldLabel.text = String(cfg.getGodCountById(id));
    this.drawBtn.label = SN.GS(ready ? 'btn_draw_once' : 'jiangliyulan');
    // With a view button the two take turns: draw while ready, view otherwise. In a skin without
    // one the draw button always stays and serves as the preview, under the label set above.
    show(ready || !this.viewBtn, this.drawBtn);
    show(!ready, this.viewBtn);
    show(ready, this.dotImg);
    // Reached but not ready to be drawn means that the row has been taken; a row that is not
    // reached shows neither this mark nor the dot.
    show(HappyRebateUtil.isReached(id, activityId) && !ready, this.hasDrawImg);
  }
  private draw(): void {
    const { id, activityId } = this.data;
    // Judged again at the moment of the tap, since the state may have changed after the row was
    // drawn.
    if (HappyRebateUtil.canDraw(id, activityId)) this.requestOnce(Net.NetMsg_ACTIVITY_ActivityGet, { activityId, cfgId: id });
    else openPanel(Panel_FireworksGiftPreViewUI, { rewardData: HappyRebateGiftCfg.ins().getRewardById(id) });
  }
}

export class HappyRebateShopItem_IR extends ShopPageItem_IR {
  protected readonly shopId = Shop_HappyRebate;
  protected override readonly nameLength = Infinity;
  protected override readonly hasCaptions = true;

  protected override getActivityId(): number {
    return HappyRebateUtil.running().id;
  }
  protected override getDiscountText(old: number, price: number): string {
    // The price in tenths of the old one, rounded down: 75 instead of 100 gives 7. Without an old
    // price there is no text, which also keeps the division away from zero.
    return old > 0 ? `${Math.floor((price / old) * 10)} ${SN.GS('zhe')}` : '';
  }
}

/** Part of the gold that is spent comes back; beside that some goods are cheaper. */
export class HappyRebateUI extends ShopPage<void> {
  protected override readonly redrawsOn = [
    ...openChanges, // the rebate of the opening may go over into the later one
    Net.NetMsg_ACTIVITY_ActivityGet,
    Net.NetMsg_HAPPYREBATE_onKfHappyRebateShopNty,
    Net.NetMsg_HAPPYREBATE_onBgHappyRebateShopNty,
  ];
  protected readonly shopId = Shop_HappyRebate;
  protected override readonly skin = 'happyRebateUISkin';
  protected override readonly rowSkin = 'happyrebate_shopitem';
  protected readonly row = HappyRebateShopItem_IR;
  declare bgComp?: BgComp;
  declare goldLabel: Label;
  declare giftScroller: Scroller;
  private readonly gifts = new ArrayCollection<Entry>();

  /**
   * Asked anew at each read, so a redraw after the rebate has gone over into the later one already
   * works with the new id.
   */
  protected override get activityId(): number {
    return HappyRebateUtil.running().id;
  }
  protected override getTimeText(seconds: number): string {
    return toCountDownTimeStr_Long(seconds);
  }
  protected override getItemIds(): readonly number[] {
    // Goods belong to a plan, so the list follows the plan of the running activity.
    return HappyRebateShopCfg.ins().getAllShopIdsByPlan(HappyRebateUtil.running().plan());
  }
  protected override initCommon(): void {
    super.initCommon();
    this.bindFrame(this.bgComp);
    leaveWith(this, HappyRebateUtil.running());
    const layout = new HorizontalLayout({ gap: 8 });
    this.bindList(this.giftScroller, { dp: this.gifts, ir: HappyRebateGiftItem_IR, irsn: 'happyrebate_giftitem', layout });
  }
  protected override refresh(): void {
    super.refresh();
    // Read once, so that the gold and all the rows below belong to one activity.
    const { activityId } = this;
    this.goldLabel.text = String(HappyRebateMgr.ins().getCurrRecharge(activityId));
    this.gifts.replaceAll(HappyRebateUtil.getAllGiftIds().map((id) => ({ id, activityId })));
  }
}
