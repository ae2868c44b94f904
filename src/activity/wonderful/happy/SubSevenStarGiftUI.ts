import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import { BagCfg } from '../../../common/item/BagCfg';
import { show } from '../../../common/item/cellParts';
import { RewardAuxItem_IR } from '../../../common/item/rewardCells';
import { rewardStrip } from '../../../common/item/rewardStrip';
import { showcase } from '../../../common/model/showcase';
import type { Looks } from '../../../common/roleLooks';
import { wearing } from '../../../common/model/wearing';
import { Activity_KaifuSevenStarGift } from '../../../ids/activities';
import * as Aux from '../../../ids/auxTypes';
import * as Net from '../../../ids/netMessages';
import { AuxMgr } from '../../../growth/aux1/AuxMgr';
import {
  type BitmapLabel,
  type Button,
  Component,
  type Group,
  type Image,
  type Label,
  type Scroller,
  type ViewStack,
} from '../../../platform/ui/controls';
import { payRecharge } from '../../../shop/pay';
import type { TabData } from '../../base/activityTabs';
import { dayOf } from '../../base/ActivityTimes';
import { SevenStarGiftCfg } from './SevenStarGiftCfg';
import { PAID_GIFTS, SevenStarGiftMgr } from './SevenStarGiftMgr';
import { SevenStarGiftUtil } from './SevenStarGiftUtil';

/** In the font of the stars. */
const STARS = 'llllllll';
/** How high the shadow of a gift is, in each of the two rows. */
const SHADOWS = { upper: 23, lower: 42 };
const UPPER_ROW = 4;
const TITLE_SCALE = 1.5;
/** Looks that fill the place by themselves. */
const LARGE: readonly number[] = [Aux.AuxType_pet, Aux.AuxType_partner, Aux.AuxType_wing, Aux.AuxType_shenbing, Aux.AuxType_jingling];
/** What the buttons say of the chosen gift. */
const State = { OnSale: 0, NotYet: 1, Taken: 2, Claim: 3 };

/** A gift with its stars. */
export class SevenStarGiftCell extends Component {
  /** Taken, and not. */
  declare openGrp: Group;
  declare closeGrp: Group;
  declare selImg: Image;
  declare selImg2: Image;
  declare dotImg: Image;
  declare starLabel: BitmapLabel;
  declare shadowImg: Image;
}

/** Seven gifts that money buys, and a big one for who has them all. */
export class SubSevenStarGiftUI extends PanelUILayer<TabData | void> {
  readonly pskinName = 'subSevenStarGiftUISkin';
  declare giftComp1: SevenStarGiftCell;
  /** From one gift to the next, when both are taken. */
  declare giftLine1: Image;
  declare mcGrp: Group;
  declare rewardScroller: Scroller;
  /** The price of a gift, and in its place the lettering of the big one. */
  declare yuanlibaoImg: Image;
  declare moneyGiftLabel: Label;
  declare sevenStarBigGiftImg: Image;
  declare btnStatusVtk: ViewStack;
  declare buyBtn: Button;
  declare tipBuyLabel: Label;
  declare getRewardBtn: Button;
  declare dotImg: Image;
  private index = 0;

  private get giftIds(): readonly number[] {
    return SevenStarGiftCfg.ins().getAllIds();
  }
  /** 0 without any gift. */
  private get giftId(): number {
    return this.giftIds[this.index] ?? 0;
  }
  private get giftComps(): SevenStarGiftCell[] {
    return this.numbered(this.giftComp1);
  }
  private get isBigGift(): boolean {
    return this.index === PAID_GIFTS;
  }

  protected override initCommon(): void {
    this.initGiftComp();
    this.bindTap(this.buyBtn, () => payRecharge(SevenStarGiftCfg.ins().getRechargeId(this.giftId)));
    this.bindTap(this.getRewardBtn, () => this.claim());
    const next = this.giftIds.findIndex((id) => !SevenStarGiftMgr.ins().isGot(id));
    this.index = Math.max(next, 0);
  }
  private initGiftComp(): void {
    this.giftComps.forEach((comp, i) => {
      comp.starLabel.text = STARS.slice(0, i + 1);
      comp.shadowImg.height = i < UPPER_ROW ? SHADOWS.upper : SHADOWS.lower;
      this.bindTap(comp, () => this.selGift(i));
    });
  }
  selGift(index: number): void {
    this.index = index;
    this.refresh();
  }
  private claim(): void {
    if (!SevenStarGiftMgr.ins().isBigGiftDue()) return SN.AMTK('seven_star_all_get_reward');
    const activityId = SevenStarGiftUtil.getActivityId();
    const request = activityId === Activity_KaifuSevenStarGift ? Net.NetMsg_KAIFUACTIVITY_KaifuActivityGet : Net.NetMsg_ACTIVITY_ActivityGet;
    this.requestOnce(request, { activityId, cfgId: this.giftId });
  }
  protected override regNetMsgHdlrs(): void {
    const changes = [
      Net.NetMsg_SEVENSTARGIFT_onKaifuQixingGiftNty,
      Net.NetMsg_KAIFUACTIVITY_KaifuActivityGet,
      Net.NetMsg_ACTIVITY_ActivityGet,
      Net.NetMsg_RECHARGE_RechargeRmbNty,
      Net.NetMsg_KAIFUACTIVITY_onKaifuTimeNty,
    ];
    for (const id of changes) this.addNetMsgHdlr(id, () => this.refresh());
  }

  protected override refresh(): void {
    this.refreshGiftStatus();
    this.refreshYuanGift();
    this.refreshRwStatus();
    this.refreshMcGrp();
    rewardStrip(this.rewardScroller, SevenStarGiftCfg.ins().getReward(this.giftId), { irsn: 'reward_auxitem08', gap: 8, ir: RewardAuxItem_IR });
  }
  private refreshGiftStatus(): void {
    const [ids, mgr] = [this.giftIds, SevenStarGiftMgr.ins()];
    const isGot = (i: number): boolean => ids[i] !== undefined && mgr.isGot(ids[i]);
    this.numbered(this.giftLine1).forEach((line, i) => (line.visible = isGot(i) && isGot(i + 1)));
    this.giftComps.forEach((comp, i) => {
      comp.openGrp.visible = isGot(i);
      comp.closeGrp.visible = !isGot(i);
      show(i === this.index, comp.selImg, comp.selImg2);
      comp.dotImg.visible = i === PAID_GIFTS && mgr.isBigGiftDue();
    });
  }
  private refreshYuanGift(): void {
    show(!this.isBigGift, this.yuanlibaoImg, this.moneyGiftLabel);
    show(this.isBigGift, this.sevenStarBigGiftImg);
    this.moneyGiftLabel.text = String(SevenStarGiftCfg.ins().getGiftMoney(this.giftId));
  }
  private refreshRwStatus(): void {
    this.dotImg.visible = SevenStarGiftMgr.ins().isBigGiftDue();
    this.tipBuyLabel.text = SN.GS('sevenstargift_canbuyday').replace('PARAM1', String(this.saleDay));
    const open = this.saleDay ? State.NotYet : State.OnSale;
    this.btnStatusVtk.selectedIndex = SevenStarGiftMgr.ins().isGot(this.giftId) ? State.Taken : this.isBigGift ? State.Claim : open;
  }
  /** The day on which the chosen gift comes on sale; 0 when it is. */
  private get saleDay(): number {
    const day = SevenStarGiftCfg.ins().getOpenDay(this.giftId);
    return dayOf(SevenStarGiftUtil.getActivityId()) < day ? day : 0;
  }
  /** A first item that activates no look leaves the figure as it was. */
  private refreshMcGrp(): void {
    const [itemId = 0] = SevenStarGiftCfg.ins().getReward(this.giftId)[0] ?? [];
    if (!BagCfg.ins().isAuxActItem(itemId)) return;
    const type = BagCfg.ins().getAuxActItemFirstType(itemId);
    const also: Looks = type === Aux.AuxType_fashion ? { [Aux.AuxType_mount]: AuxMgr.ins().getMgr(Aux.AuxType_mount).calcCompSkinId() } : {};
    const placing = { y: SevenStarGiftCfg.ins().getOffsetY(this.giftId), scale: type === Aux.AuxType_title ? TITLE_SCALE : 1 };
    showcase(this.mcGrp, { figure: wearing(itemId, { large: LARGE.includes(type), also }) }, placing);
  }
}
