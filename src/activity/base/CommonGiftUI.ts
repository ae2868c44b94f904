/*
 * Sells the packs of one activity: a strip of rows chooses a pack, and the rest of the panel is
 * drawn from that choice. Opening binds the buttons and makes the strip; a refresh then rereads
 * the ids on sale, settles the selection, and redraws rewards, prices, exhibit and buy button,
 * which all read the selection back from the strip. A purchase goes to `payRecharge` for money, or
 * for gold through a request during which the pack's id is held in a set. The activities in
 * `petGifts` take their end time and bought state from `PetGiftMgr` instead of the usual managers.
 */
import { NetTimer } from '../../app/NetTimer';
import { PanelUILayer } from '../../app/PanelUILayer';
import { SN } from '../../boot/SN';
import { show } from '../../common/item/cellParts';
import { RewardAuxItem_IR } from '../../common/item/rewardCells';
import { rewardStrip } from '../../common/item/rewardStrip';
import { IconStrip } from '../../common/lists/IconStrip';
import { showcase } from '../../common/model/showcase';
import { toCountDownTimeStr_Detail, toCountDownTimeStr_Long } from '../../common/timeTexts';
import { DAY } from '../../common/timeUnits';
import { followLabel, setImageAndAnchor } from '../../common/uiLayout';
import * as Activity from '../../ids/activities';
import * as Net from '../../ids/netMessages';
import { keepStatics } from '../../platform/single';
import type { Button, Group, Image, Label, Scroller } from '../../platform/ui/controls';
import { withProps } from '../../platform/withProps';
import { CommonGiftCfg } from '../../shop/gift/CommonGiftCfg';
import { CommonGiftMgr } from '../../shop/gift/CommonGiftMgr';
import { CommonGiftUtil } from '../../shop/gift/CommonGiftUtil';
import { purchasePushes } from '../../shop/gift/packs';
import { ExclusiveGiftType, PetGiftMgr } from '../../shop/gift/PetGiftMgr';
import { payGold, payRecharge } from '../../shop/pay';
import { act } from './act';
import { openChanges } from './CommonActivityHubUI';
import { CommonGiftItem_IR, type GradeEntry } from './CommonGiftItem_IR';
import { CommonShowGrpUtil } from './CommonShowGrpUtil';
import { KaifuActivityMgr } from './KaifuActivityMgr';
import { leaveWith } from './leaveWith';

/** Where the picture of a qishou pack stands. */
const QISHOU_SPOT = { x: 180, y: 340 };
/** The gap between the words before a price and the price itself, in money or in gold. */
const MONEY_GAP = '   ';
const GOLD_GAP = ' ';
/** The packs that an activity sells, one of them shown at a time. */
export class CommonGiftUI extends PanelUILayer<{ activityId: number }> {
  /** After these messages other packs may be on sale, or fewer. */
  protected override readonly redrawsOn = [...purchasePushes, ...openChanges];
  /** The activity whose packs the player has looked at last. */
  static CUR_COMMONGIFT_ACTIVITY_ID = 0;
  /**
   * The skin is picked by activity, so a control marked optional may be missing and its use has to
   * allow for that.
   */
  declare closeBtn: Button;
  declare bgImg?: Image;
  declare titleImg?: Image;
  declare biaoyuImg?: Image;
  declare descLabel?: Label;
  declare descImg?: Image;
  declare gradeScroller: Scroller;
  declare gradePreBtn: Button;
  declare gradeNextBtn: Button;
  declare rewardScroller: Scroller;
  declare showImg?: Image;
  declare mcGrp: Group;
  declare particleGrp?: Group;
  /** Several things on show, with an arrow at each side. */
  declare showGrp?: Group;
  declare showScroller?: Scroller;
  declare preBtn?: Button;
  declare nextBtn?: Button;
  declare priceImg?: Image;
  declare priceLabel?: Label;
  declare oldPriceLabel?: Label;
  /** The line through the former price. */
  declare oldPriceLine?: Image;
  declare costImg1?: Image;
  declare costImg2?: Image;
  declare purchaseBtn: Button;
  declare hasBuyImg?: Image;
  declare timeTickLabel?: Label;
  /**
   * Read once, while the panel is constructed: the base constructor must have set `data` by then,
   * and a later change of `data` does not reach it. The skin name depends on it too.
   */
  protected readonly activityId = this.data.activityId;
  protected readonly tab: new () => CommonGiftItem_IR = CommonGiftItem_IR;
  /**
   * Made in `initRewardTabScroller`. Until then `gradeIdSel` throws, and since the field is
   * private, a subclass that overrides that method has to call the inherited one.
   */
  private grades!: IconStrip<GradeEntry>;
  /** Packs whose purchase has no answer yet. */
  private readonly asked = new Set<number>();

  get pskinName(): string {
    return CommonGiftUtil.ActivityId2SkinName(this.activityId);
  }
  /** The button that buys; skins that call it otherwise override this. */
  protected get buyBtn(): Button {
    return this.purchaseBtn;
  }
  /** The row of the pack that is shown, 0 while nothing is sold. */
  protected get gradeIdSel(): number {
    return this.grades.selected;
  }

  protected override initCommon(): void {
    CommonGiftUI.CUR_COMMONGIFT_ACTIVITY_ID = this.activityId;
    this.bindLeaving();
    leaveWith(this, act(this.activityId), { stays: () => this.getEndTime() > 0 }); // some gifts come with another activity
    this.bindTap(this.buyBtn, () => this.onPurchaseBtnTab());
    this.initRewardTabScroller();
    this.initDetailGrp();
    this.initShowGrp();
    // This dot only calls for a visit, so it goes out on opening, whether or not anything is
    // bought.
    const visitDot = CommonGiftUtil.ActivityId2DotType(this.activityId);
    if (visitDot && this.isDotActive(visitDot)) this.closeDotForever(visitDot);
  }
  protected bindLeaving(): void {
    this.bindTap(this.closeBtn, () => this.close());
  }
  protected initRewardTabScroller(): void {
    const { activityId, gradeScroller: scroller, gradePreBtn: preBtn, gradeNextBtn: nextBtn } = this;
    this.grades = new IconStrip(this, {
      scroller,
      preBtn,
      nextBtn,
      ir: this.tab,
      irsn: 'festival_giftitem',
      gap: 3,
      pads: { paddingLeft: 1, paddingRight: 40, paddingTop: 46 },
      // The row compares `sel` with 1, so the boolean is turned into a number; `true` itself would
      // leave the chosen row with the picture of the others.
      item: (id, sel) => ({ id, sel: Number(sel), activityId }),
      picked: (id) => this.selectGrade(id),
    });
  }
  protected initDetailGrp(): void {
    const { activityId, bgImg, titleImg, biaoyuImg } = this;
    if (bgImg) bgImg.source = CommonGiftUtil.ActivityId2BgImgUrl(activityId);
    if (titleImg) setImageAndAnchor(titleImg, CommonGiftUtil.ActivityId2TitleImgUrl(activityId), 0.5, 0.5);
    if (biaoyuImg) setImageAndAnchor(biaoyuImg, CommonGiftUtil.ActivityId2BiaoyuImgUrl(activityId), 1, 0.5);
    const bottom = CommonGiftUtil.ActivityId2BottomStr(activityId);
    show(!!bottom, this.descLabel, this.descImg);
    if (this.descLabel && bottom) this.descLabel.text = SN.GS(bottom);
  }
  protected initShowGrp(): void {
    // `CommonShowGrpUtil` keeps one instance for each activity, and this call makes the given
    // scroller the one that the instance fills from now on.
    if (this.showScroller) CommonShowGrpUtil.ins(this.activityId).initShowGrp(this.showScroller, this.preBtn, this.nextBtn);
  }
  override update(dt: number): void {
    super.update(dt);
    // `refreshShowGrp` fills the row but leaves its arrows as they were. They are brought up to
    // date here; without this call they would stay wrong until the player scrolls.
    CommonShowGrpUtil.ins(this.activityId).delayUpdate(dt);
  }

  protected override refresh(): void {
    if (CommonGiftUtil.isCloseLayer(this.activityId)) return void this.after(0, () => this.close()); // it may be opening just now
    const ids = CommonGiftCfg.ins().getAllIds(this.activityId);
    // The selection stays while its id is still listed, even once the pack is bought. Otherwise
    // the first pack not yet bought is taken, then the first of all, then 0. With ids 11, 12, 13
    // and 11 bought, a selected 13 stays, a vanished 14 gives way to 12, and with all three bought
    // it gives way to 11.
    this.grades.show(ids, ids.includes(this.gradeIdSel) ? this.gradeIdSel : (ids.find((id) => !this.isBought(id)) ?? ids[0] ?? 0));
    show(ids.length > 1, this.gradeScroller);
    // Has to follow `grades.show`, which settles the id that all the parts below read.
    this.refreshGrade();
    this.refreshTimeTick();
  }
  /**
   * Another row changes neither the ids on sale nor the end time, so the strip is not filled again
   * and the countdown runs on.
   */
  private selectGrade(id: number): void {
    this.grades.selected = id;
    this.refreshGrade();
  }
  private refreshGrade(): void {
    this.refreshRewardScroller();
    this.refreshDetailGrp();
    this.refreshMcGrp();
    this.refreshPurchaseBtn();
  }
  protected refreshRewardScroller(): void {
    const rewards = CommonGiftCfg.ins().getReward(this.gradeIdSel, this.activityId);
    rewardStrip(this.rewardScroller, rewards, { irsn: 'reward_auxitem10', ir: RewardAuxItem_IR, gap: 15, centre: [5, 84, 15] });
  }

  protected refreshDetailGrp(): void {
    const cfg = CommonGiftCfg.ins();
    const id = this.gradeIdSel;
    const { activityId, priceLabel, oldPriceLabel } = this;
    if (this.priceImg) this.priceImg.source = cfg.getWorthImage(id, activityId);
    // The two price labels are drawn together or not at all. The worth picture is set before this
    // check, so a skin without prices still gets it.
    if (!priceLabel || !oldPriceLabel) return;
    const isSold = id > 0;
    // A pack with a recharge id is paid in money, one without it in gold. `buySelected` decides by
    // the same test, so the price shown and the way of paying agree.
    const forMoney = cfg.getRechargeId(id, activityId) > 0;
    /** A price that is a text has its unit already. */
    const text = (key: string, price: number | string = ''): string =>
      SN.GS(key) + (forMoney ? MONEY_GAP : GOLD_GAP) + price + (forMoney && typeof price === 'number' ? SN.GS('yuan') : '');
    // A money price of the number 30 gives the words, three spaces, 30 and the unit; the same
    // price as a string gets no unit added. A gold price of 500 gives the words, one space and
    // 500.
    priceLabel.text = text('discount_shop_now_price', cfg.getPrice(id, activityId));
    oldPriceLabel.text = text('discount_shop_old_price', cfg.getOldPrice(id, activityId));
    // Measured after the text is set, so that the line fits this pack's former price and not that
    // of the pack shown before.
    if (this.oldPriceLine) this.oldPriceLine.width = oldPriceLabel.textWidth;
    show(isSold, priceLabel, oldPriceLabel, this.oldPriceLine);
    show(isSold && !forMoney, this.costImg1, this.costImg2);
    if (this.costImg1) followLabel(priceLabel, this.costImg1);
    if (this.costImg2) followLabel(oldPriceLabel, this.costImg2);
  }

  protected refreshMcGrp(): void {
    // `showGrp` is made visible only by `refreshShowGrp`, so without this step the row of the pack
    // shown before would remain beside a single exhibit.
    this.releaseMcGrp();
    const cfg = CommonGiftCfg.ins();
    const id = this.gradeIdSel;
    const { activityId, showImg, mcGrp, particleGrp } = this;
    const image = cfg.getShowImageUrl(id, activityId);
    const exhibit = { image, model: cfg.getModel(id, activityId), particle: cfg.getParticle(id, activityId) };
    const places = { image: showImg, model: mcGrp, particle: particleGrp };
    // Three steps, each taken only if the one before has nothing to show: a single exhibit, the
    // row of several, then `refreshDafult`.
    if (!showcase(places, exhibit, { y: cfg.getYOffset(id, activityId) })) return this.refreshShowGrp();
    // Comes after `showcase`, so that this spot has the last word on where the picture stands.
    if (image && showImg && activityId === Activity.Activity_KaifuQishouGift) withProps(showImg, QISHOU_SPOT);
  }
  private refreshShowGrp(): void {
    const showcases = CommonShowGrpUtil.ins(this.activityId);
    const records = this.showGrp ? showcases.getShowListDatas(this.gradeIdSel) : [];
    if (records.length === 0) return this.refreshDafult();
    show(true, this.showGrp);
    showcases.refreshShowScroller(records);
  }
  /** Takes away what is on show. */
  protected releaseMcGrp(): void {
    showcase({ image: this.showImg, model: this.mcGrp, particle: this.particleGrp }, {});
    show(false, this.mcGrp, this.showGrp);
  }
  /** Shows a pack that brings no figure. */
  protected refreshDafult(): void {}

  protected isBought(id: number): boolean {
    return petGifts[this.activityId] ? PetGiftMgr.ins().isBought(id) : CommonGiftMgr.ins().isInCommonGift(this.activityId, id);
  }
  protected refreshPurchaseBtn(): void {
    const id = this.gradeIdSel;
    // With id 0 both the button and the bought mark are hidden; otherwise exactly one of them is
    // asked to show.
    show(id > 0 && !this.isBought(id), this.buyBtn);
    show(id > 0 && this.isBought(id), this.hasBuyImg);
    // The lock belongs to the pack and not to the button: while 12 waits for its answer, choosing
    // 13 makes the button live again, and going back to 12 makes it dead.
    this.buyBtn.touchEnabled = !this.asked.has(id);
  }
  protected onPurchaseBtnTab(): void {
    // The end itself counts as over: with an end of 1000, a tap at 999 still buys and one at 1000
    // gets only the tip.
    if (NetTimer.ins().getServerTime() >= this.getEndTime()) SN.AMTK('gift_time_end_tip');
    else this.buySelected();
  }
  protected buySelected(): void {
    const cfg = CommonGiftCfg.ins();
    // Held in a constant, so that the gold callback buys the pack that was chosen at the tap, even
    // if the player has picked another row since.
    const id = this.gradeIdSel;
    const rechargeId = cfg.getRechargeId(id, this.activityId);
    if (rechargeId > 0) payRecharge(rechargeId);
    else payGold(cfg.getPrice(id, this.activityId), () => this.buyWithGold(id));
  }
  /**
   * The id is noted before the request goes out, so a second tap finds the button dead. Only
   * `answered` removes it; if that never ran, the pack would stay locked for as long as this panel
   * lives.
   */
  private buyWithGold(cfgId: number): void {
    this.asked.add(cfgId);
    this.refreshPurchaseBtn();
    this.askFor(cfgId, () => {
      this.asked.delete(cfgId);
      this.refreshPurchaseBtn();
    });
  }
  /** Asks for a pack that gold pays for; `answered` runs after a refusal too. */
  protected askFor(cfgId: number, answered: () => void): void {
    // `answered` is passed for both outcomes. An override that sends another message must do the
    // same, or a refusal would leave the pack locked.
    this.requestMsg(Net.NetMsg_KAIFUACTIVITY_KaifuGiftBuy, { activityId: this.activityId, cfgId }, answered, answered);
  }

  /** Server seconds. */
  private getEndTime(): number {
    // The check on leaving, the check before a purchase and the countdown all read this one end
    // time, so they cannot disagree about when the sale is over.
    const petGift = petGifts[this.activityId];
    return petGift ? PetGiftMgr.ins().getEndTime(petGift) : KaifuActivityMgr.ins().getActivityEndTime(this.activityId);
  }
  protected refreshTimeTick(): void {
    const isDaily = this.activityId === Activity.Activity_KaifuXiantongDailyGift;
    // The daily gift counts only the part of a day that is left: with two days and three hours to
    // go it shows three hours, where the others show the whole span.
    const text = (seconds: number): string => (isDaily ? toCountDownTimeStr_Detail(seconds % DAY) : toCountDownTimeStr_Long(seconds));
    this.countdown(this.timeTickLabel, () => this.getEndTime(), text);
  }
}
keepStatics(CommonGiftUI);

/**
 * Read only when a panel runs, so it may stand below the class. The lookups test the value itself,
 * so an entry of 0 would count as no entry.
 */
const petGifts: Readonly<Record<number, number>> = {
  [Activity.Activity_KaifuPetGift]: ExclusiveGiftType.PetGift,
  [Activity.Activity_KaifuLimitTimePushGift]: ExclusiveGiftType.LimitTimePushGift,
};
