import { PanelUILayer } from '../../app/PanelUILayer';
import { SN } from '../../boot/SN';
import { BagCfg } from '../../common/item/BagCfg';
import { show } from '../../common/item/cellParts';
import { RewardAuxItem_IR } from '../../common/item/rewardCells';
import type { RewardList } from '../../common/item/records';
import { rewardStrip } from '../../common/item/rewardStrip';
import type { Looks } from '../../common/roleLooks';
import { AuxMgr } from '../../growth/aux1/AuxMgr';
import { AuxType_fashion, AuxType_mount } from '../../ids/auxTypes';
import * as Net from '../../ids/netMessages';
import type { Button, Component, Group, Image, Label, Parts, Scroller, ViewStack } from '../../platform/ui/controls';
import { payRecharge } from '../../shop/pay';
import { claimOf } from './act';
import { dayOf } from './ActivityTimes';
import { type GiftChainMgr, PAID_GIFTS } from './GiftChainMgr';

/** What the buttons say of the chosen gift. */
const State = { OnSale: 0, NotYet: 1, Taken: 2, Claim: 3 };

interface GiftChainCfg {
  /** The gifts in the order of the chain; the big one is the last. */
  getAllIds(): readonly number[];
  getReward(id: number): RewardList;
  /** Yuan. */
  getGiftMoney(id: number): number;
  getRechargeId(id: number): number | undefined;
  /** The day of the activity from which it is sold. */
  getOpenDay(id: number): number;
}

/** Seven gifts that money buys, and a big one for who has them all. A panel names its tables and state, and draws the gifts and what is on show. */
export abstract class GiftChainUI<Cell extends Component = Component, Data = void> extends PanelUILayer<Data> {
  declare giftCompList: Parts<Cell>;
  /** The lines from one gift to the next, lit when both are taken. */
  declare giftLineList: Parts<Image>;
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
  protected abstract readonly cfg: GiftChainCfg;
  protected abstract readonly mgr: GiftChainMgr;
  /** The push with what the player has. */
  protected abstract override readonly redrawsOn: readonly number[];

  private get giftIds(): readonly number[] {
    return this.cfg.getAllIds();
  }
  /** The chosen gift, 0 without any. */
  protected get giftId(): number {
    return this.giftIds[this.index] ?? 0;
  }
  private get isBigGift(): boolean {
    return this.index === PAID_GIFTS;
  }
  /** Prepares the cell of a place, once for each. */
  protected abstract initCell(cell: Cell, index: number): void;
  protected abstract drawCell(cell: Cell, state: { isGot: boolean; isChosen: boolean; isDue: boolean }): void;
  /** What the chosen gift has to show; 0: nothing. */
  protected abstract refreshMcGrp(itemId: number, also: Looks): void;

  protected override initCommon(): void {
    this.giftCompList.forEach((cell, i) => {
      this.initCell(cell, i);
      this.bindTap(cell, () => this.selGift(i));
    });
    this.bindTap(this.buyBtn, () => payRecharge(this.cfg.getRechargeId(this.giftId)));
    this.bindTap(this.getRewardBtn, () => this.claim());
    const next = this.giftIds.findIndex((id) => !this.mgr.isGot(id));
    this.index = Math.max(next, 0);
  }
  selGift(index: number): void {
    this.index = index;
    this.refresh();
  }
  private claim(): void {
    if (!this.mgr.isBigGiftDue()) return SN.AMTK('seven_star_all_get_reward');
    const activityId = this.mgr.getActivityId();
    this.requestOnce(claimOf(activityId), { activityId, cfgId: this.giftId });
  }
  protected override regNetMsgHdlrs(): void {
    const changes = [Net.NetMsg_KAIFUACTIVITY_KaifuActivityGet, Net.NetMsg_ACTIVITY_ActivityGet, Net.NetMsg_RECHARGE_RechargeRmbNty];
    for (const id of changes) this.addNetMsgHdlr(id, () => this.refresh());
  }

  protected override refresh(): void {
    this.refreshGiftStatus();
    this.refreshYuanGift();
    this.refreshRwStatus();
    this.refreshLook();
    rewardStrip(this.rewardScroller, this.cfg.getReward(this.giftId), { irsn: 'reward_auxitem08', gap: 8, ir: RewardAuxItem_IR });
  }
  private refreshGiftStatus(): void {
    const ids = this.giftIds;
    const { mgr } = this;
    const isGot = (i: number): boolean => ids[i] !== undefined && mgr.isGot(ids[i]);
    this.giftLineList.forEach((line, i) => (line.visible = isGot(i) && isGot(i + 1)));
    this.giftCompList.forEach((cell, i) =>
      this.drawCell(cell, { isGot: isGot(i), isChosen: i === this.index, isDue: i === PAID_GIFTS && mgr.isBigGiftDue() }),
    );
  }
  private refreshYuanGift(): void {
    show(!this.isBigGift, this.yuanlibaoImg, this.moneyGiftLabel);
    show(this.isBigGift, this.sevenStarBigGiftImg);
    this.moneyGiftLabel.text = String(this.cfg.getGiftMoney(this.giftId));
  }
  private refreshRwStatus(): void {
    this.dotImg.visible = this.mgr.isBigGiftDue();
    this.tipBuyLabel.text = SN.GS('sevenstargift_canbuyday').replace('PARAM1', String(this.daysToSale));
    const open = this.daysToSale ? State.NotYet : State.OnSale;
    this.btnStatusVtk.selectedIndex = this.mgr.isGot(this.giftId) ? State.Taken : this.isBigGift ? State.Claim : open;
  }
  /** Days until the chosen gift comes on sale; 0 when it has. */
  private get daysToSale(): number {
    return Math.max(this.cfg.getOpenDay(this.giftId) - dayOf(this.mgr.getActivityId()), 0);
  }
  /** A fashion is seen on the player's mount. */
  private refreshLook(): void {
    const [itemId = 0] = this.cfg.getReward(this.giftId)[0] ?? [];
    if (!BagCfg.ins().isAuxActItem(itemId)) return this.refreshMcGrp(0, {});
    const isFashion = BagCfg.ins().getAuxActItemFirstType(itemId) === AuxType_fashion;
    this.refreshMcGrp(itemId, isFashion ? { [AuxType_mount]: AuxMgr.ins().getMgr(AuxType_mount).calcCompSkinId() } : {});
  }
}
