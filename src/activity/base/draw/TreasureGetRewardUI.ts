/*
 * Shows a list of prizes, counts down until it closes by itself, and can offer another draw. What
 * it offers is settled from the data when the panel is made; refresh then picks the buttons, the
 * prices and the height of the countdown. A tap on an offer first closes the panel through draw()
 * and only then asks for the next draw or purchase. For dice, the callback of the request lists
 * the new prizes in this kind of panel again.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import { StrUtil } from '../../../boot/StrUtil';
import { BagCfg } from '../../../common/item/BagCfg';
import { BagMgr } from '../../../common/item/BagMgr';
import type { ItemRecord } from '../../../common/item/records';
import { onRewardList2Notify } from '../../../common/item/uiItemTip';
import { getAttrTypeImg } from '../../../common/item/uiPrice';
import { sortBy } from '../../../common/lists/sortBy';
import { listPrizes } from './listPrizes';
import { drawOnce } from './Playback';
import { backOutAct } from '../../../common/uiMotion';
import * as Activity from '../../../ids/activities';
import { AttrType_Gold, AttrType_GoldBind } from '../../../ids/attrTypes';
import { DrawCost_Gold, DrawCost_GoldBind } from '../../../ids/drawCosts';
import { LocalMsg_TREASURE_RewardPanelClosed } from '../../../ids/localMessages';
import {
  NetMsg_ACTIVITY_onTreasureAward,
  NetMsg_BAG_onItemChange,
  NetMsg_WONDERFULACTIVITY_onCsmTreasureHuntNty,
  NetMsg_WONDERFULACTIVITY_onCsmTreasureHuntRoll,
} from '../../../ids/netMessages';
import { Panel_TreasureGetRewardUI } from '../../../ids/panels';
import { Sound_RewardPanel } from '../../../ids/sounds';
import { Ev_Tap } from '../../../platform/events';
import { ArrayCollection, type Button, type Group, type Image, type Label, type Scroller } from '../../../platform/ui/controls';
import { TileLayout } from '../../../platform/ui/layouts';
import { payMoney } from '../../../shop/pay';
import { LuckyPurchaseNewCfg } from '../../misc/luckyPurchase/LuckyPurchaseNewCfg';
import { LuckyPurchaseNewMgr } from '../../misc/luckyPurchase/LuckyPurchaseNewMgr';
import { diceLeft } from '../../wonderful/draw/diceHunt';
import { WonderfulActivityMgr } from '../../wonderful/WonderfulActivityMgr';
import { type AgainButton, againButtons, againBy, isLianyao, offerOf } from './drawAgain';
import { TreasureGetReward_IR } from './TreasureGetReward_IR';

interface Data {
  /** `COMMON_REWARD_ID` for a list that no draw has brought. */
  activityId: number;
  /**
   * Missing or 0 counts as gold; lists that are not draws ignore it.
   */
  treasureCostType?: number;
  /** How many draws. */
  treasureCountType?: number;
  gainTipsNty?: readonly ItemRecord[];
  isItem?: boolean;
  /** For the dice hunt: 1 throws one die, 2 throws ten. */
  dicingTimes?: number;
  planId?: number;
}

/** Seconds until the list closes by itself. */
const STAYS = 5;
const STAYS_LONG = 20;
/** Where the seconds until the panel closes stand: under one button, or under a row of them. */
const TICK_Y = 560;
const TICK_Y_WITH_OFFERS = 533;
/** Where the list of prizes pops up from, and the middle of the list. */
export const PRIZES_POP = [320, 471, 275, 300] as const;
export const PRIZES_GRID = {
  requestedColumnCount: 5,
  horizontalGap: 9,
  verticalGap: 1,
  paddingLeft: 1,
  paddingRight: 1,
  paddingTop: 1,
  paddingBottom: 1,
};

/** The prizes of a draw, and other rewards that want to be looked at. Their names float up when it closes. */
export class TreasureGetRewardUI extends PanelUILayer<Data> {
  static readonly COMMON_REWARD_ID = 0;
  readonly pskinName = 'treasureGetRewardUISkin';
  /** Vouchers and dice that a draw has used up may be told after its prizes. */
  protected override readonly redrawsOn = [NetMsg_BAG_onItemChange, NetMsg_WONDERFULACTIVITY_onCsmTreasureHuntNty];
  declare grp: Group;
  declare bgImg?: Image;
  declare closeBtn?: Button;
  declare itemScroller: Scroller;
  declare tickLabel: Label;
  /** The countdown with its caption. */
  declare tickGrp?: Group;
  declare drawBtn1: Button;
  declare drawBtn10: Button;
  declare treasure10Btn: Button;
  declare treasure50Btn: Button;
  declare lucky10Btn: Button;
  declare lucky50Btn: Button;
  declare nTreasure1Btn: Button;
  declare nTreasure10Btn: Button;
  declare lianyao9Btn: Button;
  declare lianyao99Btn: Button;
  declare dicingOneBtn: Button;
  declare dicingTenBtn: Button;
  declare luckyPurchaseNewGrp: Group;
  declare oneCostLabel0: Label;
  declare oneIntegralLabel0: Label;
  declare onePurchaseBtn0: Button;
  declare tenCostLabel0: Label;
  declare tenIntegralLabel0: Label;
  declare tenPurchaseBtn0: Button;
  declare cost10Img: Image;
  declare cost10Label: Label;
  declare cost50Img: Image;
  declare cost50Label: Label;
  /**
   * The initialisers from here on read this.data, so the base constructor must have set it. Their
   * order matters too: offer is computed from activityId, treasureCostType and treasureCountType
   * and must stay below them.
   */
  readonly activityId = this.data.activityId;
  readonly treasureCostType = this.costType();
  readonly treasureCountType = (this.isDraw && this.data.treasureCountType) || 1;
  readonly isItem = this.isDraw && !!this.data.isItem;
  dicingTimes = this.data.dicingTimes ?? 1;
  /**
   * A copy, so that later changes to the array in the data don't alter what is listed here and
   * announced on closing.
   */
  readonly rewardList: readonly ItemRecord[] = [...(this.data.gainTipsNty ?? [])];
  tick = isLianyao(this.activityId) ? STAYS_LONG : STAYS;
  private readonly offer = this.isDraw ? offerOf(this.activityId, this.treasureCostType, this.treasureCountType) : { buttons: [] };

  /**
   * notDrawn stands below the class because it reads COMMON_REWARD_ID from it. That works as this
   * getter first runs when a panel is made, after the module has been evaluated.
   */
  private get isDraw(): boolean {
    return !notDrawn.includes(this.data.activityId);
  }
  private costType(): number {
    return (this.isDraw && !paidWithGold.includes(this.data.activityId) && this.data.treasureCostType) || DrawCost_Gold;
  }

  /**
   * The currency where an offer names none of its own: bound gold for that cost type, plain gold
   * for whatever else.
   */
  private get purse(): number {
    return this.treasureCostType === DrawCost_GoldBind ? AttrType_GoldBind : AttrType_Gold;
  }

  protected override initCommon(): void {
    this.bindTap(this.closeBtn, () => this.leave(), false);
    this.bgImg?.on(Ev_Tap, () => this.leave());
    // Both buttons just close the panel; refreshTreasureGrp shows one or the other.
    for (const button of [this.drawBtn1, this.drawBtn10]) this.bindTap(button, () => this.draw());
    for (const button of againButtons) this.bindTap(this[button], () => this.onTreasureBtnTab(button));
    this.treasure50Btn.touchChildren = false;
    this.bindTap(this.dicingOneBtn, () => this.onDicingBtnTab(1));
    this.bindTap(this.dicingTenBtn, () => this.onDicingBtnTab(2));
    if (this.activityId === Activity.Activity_KaifuLuckyPurchaseNew) this.initLuckyPurchaseNewBtn();
    this.initItemScroller();
    backOutAct(this.grp, ...PRIZES_POP, 0.3, 300);
    SN.playEffect(Sound_RewardPanel);
  }
  private initItemScroller(): void {
    const quality = ({ itemId }: ItemRecord): number => BagCfg.ins().getItemQuality(itemId);
    // Sorting on the negated quality puts the best prizes first; other lists keep the order in
    // which they came. Either way rewardList itself stays as it is.
    const prizes = isLianyao(this.activityId) ? sortBy(this.rewardList, (prize) => -quality(prize)) : [...this.rewardList];
    this.bindList(this.itemScroller, {
      dp: new ArrayCollection(prizes),
      ir: TreasureGetReward_IR,
      irsn: 'reward_item25',
      layout: new TileLayout(PRIZES_GRID),
    });
  }
  protected override refresh(): void {
    this.refreshTreasureGrp();
    this.refreshTickLabel();
    this.refreshDicingBtn();
  }

  /** The buttons that suit the activity, and what they cost. */
  private refreshTreasureGrp(): void {
    const { buttons } = this.offer;
    const rolls = this.activityId === Activity.Activity_WonderfulConsumeTreasure;
    const buys = this.activityId === Activity.Activity_KaifuLuckyPurchaseNew;
    for (const button of againButtons) this[button].visible = buttons.includes(button);
    this.dicingOneBtn.visible = this.dicingTenBtn.visible = rolls;
    this.luckyPurchaseNewGrp.visible = buys;
    // Dice, lucky purchase and repeat draws all count as offers. With any of them drawBtn10
    // replaces drawBtn1 and the countdown moves up from 560 to 533; a plain list has drawBtn1
    // alone.
    const offers = rolls || buys || buttons.length > 0;
    this.drawBtn1.visible = !offers;
    this.drawBtn10.visible = offers;
    (this.tickGrp ?? this.tickLabel).y = offers ? TICK_Y_WITH_OFFERS : TICK_Y;
    // Prices go by position in the offer: the first button fills the cost10 controls, the second
    // the cost50 ones. With fewer buttons the price left over is hidden.
    this.showPrice(buttons[0], this.cost10Img, this.cost10Label);
    this.showPrice(buttons[1], this.cost50Img, this.cost50Label);
  }
  private showPrice(button: AgainButton | undefined, img: Image, label: Label): void {
    img.visible = label.visible = !!button;
    if (!button) return;
    const { count, price, currency = this.purse } = againBy(button, this.activityId, this.treasureCostType);
    const byVoucher = this.hasVouchers(count);
    // The voucher getter must exist here, since hasVouchers is true only after it has returned an
    // id. For 10 draws the label then reads *10 instead of a price.
    img.source = byVoucher ? BagCfg.ins().getMoneyIconUrl(this.offer.voucher!()) : getAttrTypeImg(currency);
    label.text = byVoucher ? `*${count}` : String(price ?? '');
  }
  private hasVouchers(count: number): boolean {
    // Vouchers pay for a draw in full or not at all. With voucherDraws at 10, a draw of 50 fails
    // the first test however many the bag holds; without a limit only the bag decides, so 9
    // vouchers don't cover 10 draws.
    const { voucherDraws = Infinity } = this.offer;
    const voucher = count <= voucherDraws && this.offer.voucher?.();
    return !!voucher && BagMgr.ins().getItemCountByItemId(voucher) >= count;
  }
  private refreshTickLabel(): void {
    // Rounded down, so 4.98 shows 4. The last step can take tick below zero, where -0.01 would
    // round to -1; the lower bound keeps it at 0.
    this.tickLabel.text = String(Math.max(Math.floor(this.tick), 0));
  }
  private refreshDicingBtn(): void {
    // The limits match the dice thrown: with 9 left, one die can be thrown but not ten.
    this.dicingOneBtn.enabled = diceLeft() >= 1;
    this.dicingTenBtn.enabled = diceLeft() >= 10;
  }
  private initLuckyPurchaseNewBtn(): void {
    // The controls named for one belong to buyId 10 and those named for ten to buyId 50. Cost and
    // score are written once, as refresh doesn't touch them.
    for (const [buyId, cost, score, button] of [
      [10, this.oneCostLabel0, this.oneIntegralLabel0, this.onePurchaseBtn0],
      [50, this.tenCostLabel0, this.tenIntegralLabel0, this.tenPurchaseBtn0],
    ] as const) {
      cost.text = String(LuckyPurchaseNewCfg.ins().getBuyCost(buyId) ?? '');
      score.text = StrUtil.ins().getParamStr('lucky_purchase_get_x_score', LuckyPurchaseNewCfg.ins().getScore(buyId));
      this.bindTap(button, () => {
        this.draw();
        LuckyPurchaseNewMgr.ins().reqBuy(buyId);
      });
    }
  }

  override update(dt: number): void {
    super.update(dt);
    this.tick -= dt;
    this.refreshTickLabel();
    // Running out of time closes the panel the same way as a tap on drawBtn1 or drawBtn10, and
    // asks for no new draw.
    if (this.tick < 0) this.draw();
  }
  private leave(): void {
    this.close();
    onRewardList2Notify(this.rewardList);
  }
  /** Closes it; prizes of the refining pot lie in a bag of their own and are not gained yet. */
  draw(): void {
    // Sent before the panel closes, and only for the activities in scratchCards.
    if (scratchCards.includes(this.activityId)) SN.DLM(LocalMsg_TREASURE_RewardPanelClosed);
    if (isLianyao(this.activityId)) this.close();
    else this.leave();
  }
  private onTreasureBtnTab(button: AgainButton): void {
    // Closes this list and tells its prizes before the next draw is asked for. The fields read
    // below stay on the object, so they can still be used.
    this.draw();
    const { activityId, treasureCostType: costType } = this;
    const { count, price, currency = this.purse } = againBy(button, activityId, costType);
    const send = (): void => drawOnce(NetMsg_ACTIVITY_onTreasureAward, { activityId, param1: costType, param2: count });
    const isPaid = costType === DrawCost_Gold || costType === DrawCost_GoldBind;
    // The vouchers are counted anew at the tap, so a change since the price was drawn is taken
    // into account. Cost types other than the two golds are sent without payment; otherwise
    // payMoney is handed the request as its callback.
    if (!isPaid || this.hasVouchers(count)) send();
    else payMoney(currency, price, send);
  }
  private onDicingBtnTab(dicingTimes: number): void {
    this.draw();
    this.dicingTimes = dicingTimes;
    drawOnce(NetMsg_WONDERFULACTIVITY_onCsmTreasureHuntRoll, { type: dicingTimes }, () => {
      // Read inside the callback and not at the tap, so that the list holds the gains of this
      // throw and not those of an earlier one.
      const gainTipsNty = WonderfulActivityMgr.ins().getGainTips();
      listPrizes(Panel_TreasureGetRewardUI, { activityId: this.activityId, dicingTimes, gainTipsNty });
    });
  }
}

/** Lists that say nothing of how they were paid. */
const notDrawn: readonly number[] = [
  TreasureGetRewardUI.COMMON_REWARD_ID,
  Activity.Activity_FestivalFireworksCelebration,
  Activity.Activity_WonderfulFireworksCelebration,
  Activity.Activity_WonderfulConsumeTreasure,
];
/**
 * For these the cost type in the data is ignored and gold is assumed.
 */
const paidWithGold: readonly number[] = [Activity.Activity_FestivalWishTree, Activity.Activity_WonderfulWishTree];
const scratchCards: readonly number[] = [Activity.Activity_KaifuGuaGuaLe, Activity.Activity_BgGuaGuaLe];
