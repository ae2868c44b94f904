/*
 * Lists today's goods of the flash sale above or below one another by stage, and counts down to
 * the end of the activity. The ids come from the config by plan and day, and each row looks up its
 * own details. The list is refreshed on both pushes and also once a second, because a stage starts
 * and ends by the server's clock alone.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import type { BgComp } from '../../../boot/ui/BgComp';
import { sortBy } from '../../../common/lists/sortBy';
import { toCountDownTimeStr_Long } from '../../../common/timeTexts';
import { Activity_BgSeckillBuy, Activity_KaifuSeckillBuy } from '../../../ids/activities';
import * as Net from '../../../ids/netMessages';
import { Panel_SysDescScrollerUI } from '../../../ids/panels';
import { Sound_BtnTap } from '../../../ids/sounds';
import { ArrayCollection, type Image, type Label, type Scroller } from '../../../platform/ui/controls';
import { VerticalLayout } from '../../../platform/ui/layouts';
import { act } from '../../base/act';
import { leaveWith } from '../../base/leaveWith';
import { SeckillBuyCfg } from './SeckillBuyCfg';
import { SeckillBuyItem_IR } from './SeckillBuyItem_IR';
import { SeckillBuyMgr } from './SeckillBuyMgr';
import { SeckillBuyUtil } from './SeckillBuyUtil';

/**
 * Has to be larger than the spread of the ids in one day's list, or goods of different stages
 * would mix.
 */
const BY_STAGE = 1000;
/** The running stage first, then the later ones, then what is over. */
function placeOf(id: number): number {
  const stage = SeckillBuyCfg.ins().getStage(id);
  const now = SeckillBuyMgr.ins().getCurStage();
  // While stage 2 runs, id 3 of that stage gets -997, id 5 of stage 3 stays 5, and id 1 of stage 1
  // gets 1001, so they appear as 3, 5, 1.
  return id + (stage === now ? -BY_STAGE : stage < now ? BY_STAGE : 0);
}

/** A sale in stages: few goods, for all players of the server together. */
export class SeckillBuyUI extends PanelUILayer {
  readonly pskinName = 'seckillBuyUISkin';
  declare bgComp: BgComp;
  declare bgImg: Image;
  declare timeTickLabel: Label;
  declare itemScroller: Scroller;
  protected override readonly descKey = 'seckill_buy_desc';
  protected override readonly descPanel = Panel_SysDescScrollerUI;
  protected override readonly descSound = Sound_BtnTap;
  /**
   * Stays bound to the list for the panel's whole life; refreshes change its contents and never
   * the collection itself.
   */
  private readonly goods = new ArrayCollection<number>();

  protected override initCommon(): void {
    const mgr = SeckillBuyMgr.ins();
    const style = SeckillBuyCfg.ins().getDistinguishId(mgr.getPlanId());
    const irsn = SeckillBuyUtil.getItemRendererSkinName(style);
    this.bindFrame(this.bgComp);
    leaveWith(this, act(Activity_BgSeckillBuy, Activity_KaifuSeckillBuy));
    this.bgImg.source = SeckillBuyUtil.getBgImgByPlanId(style);
    this.bindList(this.itemScroller, { dp: this.goods, ir: SeckillBuyItem_IR, irsn, layout: new VerticalLayout({ gap: 6 }) });
    this.itemScroller.scrollPolicyH = 'off';
    this.every(1000, () => this.refreshGoods());
  }
  protected override regNetMsgHdlrs(): void {
    for (const id of [Net.NetMsg_SECKILLBUY_onLimitSpikeShopStartNty, Net.NetMsg_SECKILLBUY_onLimitSpikeShopNty])
      this.addNetMsgHdlr(id, () => this.refreshGoods());
  }
  protected override refresh(): void {
    this.refreshGoods();
    this.countdown(
      this.timeTickLabel,
      () => SeckillBuyMgr.ins().getActivityEndTime(),
      (seconds) => toCountDownTimeStr_Long(Math.floor(seconds)),
    );
  }
  /** Shows today's goods. Each row is drawn in its place, so that a tap under way goes on. */
  private refreshGoods(): void {
    const mgr = SeckillBuyMgr.ins();
    const ids = sortBy(SeckillBuyCfg.ins().getAllProductIds(mgr.getPlanId(), mgr.getOpenDay()), placeOf);
    // Only a different number of goods replaces the whole list. Otherwise each id is written to
    // its index even when it is unchanged, since that is what makes the row redraw its stock and
    // its button.
    if (this.goods.length !== ids.length) return this.goods.replaceAll(ids);
    ids.forEach((id, i) => this.goods.replaceItemAt(id, i));
  }
}
