/*
 * Lets the player choose among the day's gifts and buy the selected one or the bundle of all.
 * giftId is the shared state: select() sets it and then redraws the details, the buttons and the
 * places, so a tap and a server message take the same path. DailyBuyCfg tells what is on offer
 * today and DailyBuyMgr what is bought. Once everything is bought, the page sends a recharge
 * message of its own after a short delay.
 */
import { openChanges } from '../../activity/base/CommonActivityHubUI';
import { PanelUILayer } from '../../app/PanelUILayer';
import { SN } from '../../boot/SN';
import { show } from '../../common/item/cellParts';
import { CommonRewardItem1_IR_PARTICLE, RewardAuxItem_IR, type RewardEntry } from '../../common/item/rewardCells';
import { rewardStrip } from '../../common/item/rewardStrip';
import { confirm } from '../../common/tip/confirm';
import { addMcToGrp } from '../../common/uiEffect';
import { setGrey } from '../../common/uiTouch';
import * as Net from '../../ids/netMessages';
import type { Button, Group, Image, Label, Parts, Scroller } from '../../platform/ui/controls';
import { payRecharge } from '../pay';
import { RechargeCfg } from '../recharge/RechargeCfg';
import { VipUtil } from '../recharge/VipUtil';
import { DailyBuyCfg } from './DailyBuyCfg';
import { DailyBuyMgr } from './DailyBuyMgr';

const SPARKLES = 114;
/** Milliseconds from the last purchase until whoever listens for recharges hears of it. */
const TELL_DELAY = 800;

/** A gift of the day to choose from. */
interface Slot {
  button: Button;
  icon: Image;
  bought: Image;
  sel: Image;
}

/** The three gifts of the day, one by one or together. */
export class SubDailyBuyUI extends PanelUILayer {
  readonly pskinName = 'subDailyBuyUISkin';
  protected override readonly redrawsOn = [...openChanges, Net.NetMsg_RECHARGE_RechargeRmbNty, Net.NetMsg_KAIFUACTIVITY_onActivityGiftNty];
  declare giftBtnList: Parts<Button, 3>;
  declare giftImgList: Parts<Image, 3>;
  declare giftBuyImgList: Parts<Image, 3>;
  declare giftSelImgList: Parts<Image, 3>;
  declare rewardScroller: Scroller;
  declare displayScroller: Scroller;
  declare displayGrp: Group;
  declare giftEffectGrp: Group;
  declare bargainEffectGrp: Group;
  declare buyBtn: Button;
  declare hasBuyImg: Image;
  declare limitLabel: Label;
  declare limitImg: Image;
  declare oneKeyBtn: Button;
  declare oneKeyHasBuyImg: Image;
  declare recommendImg: Image;
  declare priceLabel: Label;
  declare oldPriceLabel: Label;
  /** The selected gift, 0 on a day without any. */
  private giftId = 0;
  private toldAll = false;

  protected override initCommon(): void {
    // The ids are read at the tap and not when binding, so a place still selects the right gift
    // after the day's gifts have changed.
    this.slots.forEach(({ button }, i) => this.bindTap(button, () => this.select(DailyBuyCfg.ins().getAllIds()[i])));
    this.bindTap(this.buyBtn, () => this.buy(this.giftId));
    this.bindTap(this.oneKeyBtn, () => this.buy(DailyBuyCfg.ins().getOneKeyId()));
    addMcToGrp(this.giftEffectGrp, 'UI_166');
    addMcToGrp(this.bargainEffectGrp, 'UI_167');
    this.displayScroller.scrollPolicyH = this.displayScroller.scrollPolicyV = 'off';
  }
  private get slots(): Slot[] {
    const buttons = this.giftBtnList;
    const icons = this.giftImgList;
    const bought = this.giftBuyImgList;
    const sels = this.giftSelImgList;
    // The four lists of the skin belong together by position: entry 0 of each makes up the first
    // place.
    return buttons.map((button, i) => ({ button, icon: icons[i], bought: bought[i], sel: sels[i] }));
  }

  /** Shows the gifts of today; they change at midnight. */
  protected override refresh(): void {
    const ids = DailyBuyCfg.ins().getAllIds();
    // Keeps the player's choice over a redraw as long as that gift is still offered, and otherwise
    // takes the first one. On a day without gifts ids[0] is `undefined`, which select() turns into
    // 0.
    this.select(ids.includes(this.giftId) ? this.giftId : ids[0]);
    if (DailyBuyMgr.ins().isGetAllGift()) this.tellOnce();
  }
  private select(id = 0): void {
    // Has to be set before the three redraws, which all read it.
    this.giftId = id;
    this.refreshGift();
    this.refreshButtons();
    this.refreshSlots();
  }
  private refreshGift(): void {
    const cfg = DailyBuyCfg.ins();
    const scale = this.rewardScroller.scaleX;
    // The third value of a reward decides whether it sparkles. The effect takes the scroller's own
    // scale, so that it fits cells that the skin has resized.
    const toEntry = (data: RewardEntry) => ({ data, reward_effect: data[2] ? SPARKLES : 0, reward_effect_scale: scale });
    const strip = { ir: CommonRewardItem1_IR_PARTICLE, irsn: 'reward_item04', gap: 8, centre: [6, 92, 8] } as const;
    rewardStrip(this.rewardScroller, cfg.getReward(this.giftId).map(toEntry), strip);
    const byChance = cfg.getRandDisplayReward(this.giftId);
    show(byChance.length > 0, this.displayGrp);
    rewardStrip(this.displayScroller, byChance, { ir: RewardAuxItem_IR, irsn: 'reward_auxitem03', gap: 8 });
    // At id 0 the labels are still filled below, but stay hidden.
    show(this.giftId > 0, this.priceLabel, this.oldPriceLabel);
    this.priceLabel.text = RechargeCfg.ins().getPrice(cfg.getRechargeId(this.giftId)) + SN.GS('yuan');
    this.oldPriceLabel.text = cfg.getOldPrice(this.giftId) + SN.GS('yuan');
  }
  private refreshButtons(): void {
    const cfg = DailyBuyCfg.ins();
    const mgr = DailyBuyMgr.ins();
    const bundle = cfg.getOneKeyId();
    // A gift counts as sold when it was bought itself or when the bundle was, which brings all of
    // them.
    const isSold = mgr.isGet(this.giftId) || mgr.isKeyBuy();
    const isKeySold = mgr.isGetAllGift();
    show(this.giftId > 0 && !isSold, this.buyBtn, this.limitLabel, this.limitImg);
    show(isSold, this.hasBuyImg);
    show(bundle > 0 && !isKeySold, this.oneKeyBtn);
    show(isKeySold, this.oneKeyHasBuyImg);
    // The recommendation goes away as soon as isSingleBuy() holds, while the bundle's button stays
    // visible, grey and without touch.
    show(bundle > 0 && !isKeySold && !mgr.isSingleBuy(), this.recommendImg, this.bargainEffectGrp);
    setGrey(this.oneKeyBtn, mgr.isSingleBuy());
    this.oneKeyBtn.touchEnabled = !mgr.isSingleBuy();
    this.oneKeyBtn.label = cfg.getBtnDesc(bundle);
  }
  /** A day may have fewer gifts than there are places. */
  private refreshSlots(): void {
    const ids = DailyBuyCfg.ins().getAllIds();
    this.slots.forEach(({ button, icon, bought, sel }, i) => {
      // With two gifts today, the third place gets id 0 and all its parts are hidden.
      const id = ids[i] ?? 0;
      show(id > 0, button, icon);
      // The check for id > 0 is needed here: on a day without gifts giftId is 0 too, and empty
      // places would otherwise appear selected.
      show(id > 0 && id === this.giftId, sel);
      show(id > 0 && (DailyBuyMgr.ins().isGet(id) || DailyBuyMgr.ins().isKeyBuy()), bought);
      icon.source = DailyBuyCfg.ins().getGiftIcon(id);
    });
  }

  private buy(id: number): void {
    const cfg = DailyBuyCfg.ins();
    const rechargeId = cfg.getRechargeId(id);
    // The bundle also brings the single gifts, so their recharge ids go along as `once`: for gifts
    // 1 to 3 and a bundle 4, those of all four.
    const brings = id === cfg.getOneKeyId() ? [...cfg.getAllIds(), id] : [id];
    // While the fivefold recharge is available, the tap only asks whether to go there and pays
    // nothing. Otherwise an id without a recharge product does nothing.
    if (VipUtil.canFiveTimesRecharge()) confirm({ msg: SN.GS('dailybuy_is_goto_fivetimes_recharge'), confirmFunc: VipUtil.openRechargeUI });
    else if (rechargeId) payRecharge(rechargeId, { once: brings.map(cfg.getRechargeId) });
  }
  /** Listeners redraw as after a recharge, this page too. */
  private tellOnce(): void {
    if (this.toldAll) return;
    // Set before the delay starts. This page redraws on the very message it sends, so without the
    // flag each redraw would schedule another one without end.
    this.toldAll = true;
    this.after(TELL_DELAY, () => SN.DNM(Net.NetMsg_RECHARGE_RechargeRmbNty, {}));
  }
}
