/*
 * Presents today's one-gold gift and offers either the purchase or, below the required recharge,
 * the way to the recharge page. The gift's id comes from OneGoldGiftMgr and its looks from
 * OneGoldGiftCfg. A purchase first goes through payGold, then as a request to the server; the
 * server's notice of bought gifts redraws the page.
 */
import { KaifuActivityMgr } from '../../activity/base/KaifuActivityMgr';
import { PanelUILayer } from '../../app/PanelUILayer';
import { SN } from '../../boot/SN';
import { show } from '../../common/item/cellParts';
import { rewardStrip } from '../../common/item/rewardStrip';
import { showcase } from '../../common/model/showcase';
import { toCountDownTimeStr_Long } from '../../common/timeTexts';
import { Activity_KaifuOneGoldGift } from '../../ids/activities';
import { Badge } from '../../ids/badges';
import * as Net from '../../ids/netMessages';
import type { Button, Group, Image, Label, Scroller } from '../../platform/ui/controls';
import { payGold } from '../pay';
import { VipUtil } from '../recharge/VipUtil';
import { OneGoldGiftCfg } from './OneGoldGiftCfg';
import { OneGoldGiftMgr } from './OneGoldGiftMgr';

const PRICE = 1;

/** A gift for one gold, for who has recharged a little. */
export class SubOneGoldGiftUI extends PanelUILayer {
  readonly pskinName = 'subOneGoldGiftUISkin';
  protected override readonly redrawsOn = [Net.NetMsg_ONEGOLDGIFT_onOneGoldNty, Net.NetMsg_KAIFUACTIVITY_onKaifuActivityTimeNty];
  declare timeTickLabel: Label;
  declare showImg: Image;
  declare mcGrp: Group;
  declare worthLabel: Label;
  declare rewardScroller: Scroller;
  declare rmbLabel: Label;
  declare buyBtn: Button;
  declare rechargeBtn: Button;
  declare hasBuyImg: Image;

  protected override initCommon(): void {
    this.bindTap(this.buyBtn, () => payGold(PRICE, () => this.buy()));
    this.bindTap(this.rechargeBtn, VipUtil.openRechargeUI);
    // Opening the page once is enough to put out its visit dot for good.
    if (this.isDotActive(Badge.OneGoldGiftVisit)) this.closeDotForever(Badge.OneGoldGiftVisit);
  }

  protected override refresh(): void {
    const cfg = OneGoldGiftCfg.ins();
    // On a day without a gift, id 0 finds no row and the getters return their fallbacks, so
    // rewards and pictures come out empty.
    const id = OneGoldGiftMgr.ins().getGiftId() ?? 0;
    rewardStrip(this.rewardScroller, cfg.getRewardById(id), { irsn: 'reward_item04', gap: 10, centre: [6, 84, 10] });
    this.worthLabel.text = String(cfg.getJiazhiById(id));
    const exhibit = { image: cfg.getShowImageUrl(id), particle: cfg.getParticle(id), model: cfg.getModel(id) };
    // The table keeps the scale in tenths: 15 becomes 1.5, and a missing value falls back to 10
    // and so to 1.
    const placing = { y: cfg.getYOffset(id), scale: cfg.getScale(id) / 10, mount: cfg.getModelFirstType(id) === 2 };
    showcase({ image: this.showImg, model: this.mcGrp }, exhibit, placing);
    this.refreshButtons();
    this.countdown(this.timeTickLabel, () => KaifuActivityMgr.ins().getActivityEndTime(Activity_KaifuOneGoldGift), toCountDownTimeStr_Long);
  }
  private refreshButtons(): void {
    const mgr = OneGoldGiftMgr.ins();
    const need = OneGoldGiftCfg.ins().getNeedCostNum();
    const isSold = mgr.isHasBuy();
    // Needed besides isSold, because isHasBuy() is false as well on a day without a gift; the
    // buttons would otherwise show with nothing to sell.
    const isOffered = mgr.getGiftId() !== undefined;
    // Reaching the limit exactly is enough: with 6 needed, a player at 6 may buy, while one at 5
    // sees 5/6 and the recharge button.
    const mayBuy = mgr.getRechargeRmb() >= need;
    this.rmbLabel.text = `${mgr.getRechargeRmb()}/${need}${SN.GS('yuan')}`;
    show(isOffered && !isSold && mayBuy, this.buyBtn);
    show(isOffered && !isSold && !mayBuy, this.rechargeBtn);
    show(isSold, this.hasBuyImg);
  }
  private buy(): void {
    // The id is looked up again when the request is sent. It exists as long as the day has a gift,
    // which is also the condition for showing the buy button.
    this.requestOnce(Net.NetMsg_ONEGOLDGIFT_Buy, { id: OneGoldGiftMgr.ins().getGiftId()! }, () => this.refreshButtons());
  }
}
