/*
 * Lets the player set how many times of one activity to buy back, by plus and minus buttons, a tap
 * on the track or dragging the knob, and then sends the purchase. Each way of choosing ends in
 * setCount, which stores the count and redraws labels and knob from it. Price, money and limit are
 * read anew through offer at each use, so a redraw after a message shows current values. The cost
 * type decides which tables and managers the offer comes from and which request is sent.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import type { BgComp } from '../../../boot/ui/BgComp';
import { NetMsgHdlr } from '../../../boot/NetMsgHdlr';
import { SN } from '../../../boot/SN';
import { fontTag } from '../../../common/uiRichText';
import { AttrType_Gold, AttrType_GoldBind } from '../../../ids/attrTypes';
import {
  NetMsg_LILIAN_FindBackSystemNty,
  NetMsg_LILIAN_FindBackSystemRwd,
  NetMsg_LILIAN_GuanZhiPracticeFindBackData,
} from '../../../ids/netMessages';
import { type DisplayEvent, Ev_Tap, Ev_TouchBegin } from '../../../platform/events';
import { sineIn } from '../../../platform/Tween';
import type { Button, Group, Label } from '../../../platform/ui/controls';
import { followTouch } from '../../../platform/ui/drag';
import { RoleMgr } from '../../../role/RoleMgr';
import { VipUtil } from '../../../shop/recharge/VipUtil';
import { LilianGuanzhiCfg } from '../LilianGuanzhiCfg';
import { LilianRetrieveCfg } from './LilianRetrieveCfg';
import { LilianRetrieveMgr } from './LilianRetrieveMgr';
import { requestPractice } from './practicePurchase';
import { Cost_Practice, missedTimes, practiceCost } from './retrieveLists';

interface Offer {
  name: string;
  /** How much the player has of the currency. */
  money: number;
  /** The price of one time; without one nothing can be bought. */
  price: number | undefined;
  /**
   * The upper bound of the count; 0 when nothing is left to buy back.
   */
  most: number;
}
function offerOf(id: number, costType: number): Offer {
  const role = RoleMgr.ins();
  const cfg = LilianRetrieveCfg.ins();
  // Practice is paid in gold, and one time costs the price of the points it gives. The limit is
  // the missed times rather than the list of the retrieve manager.
  if (costType === Cost_Practice) {
    const { getHuodongName, getHuodongExp } = LilianGuanzhiCfg.ins();
    return { name: getHuodongName(id), money: role.getGold(), price: practiceCost(getHuodongExp(id)), most: missedTimes(id) };
  }
  const money = costType === AttrType_Gold ? role.getGold() : role.getGoldbind();
  return { name: cfg.getHuodongName(id), money, price: cfg.getPrice(id, costType), most: LilianRetrieveMgr.ins().getFindBackActiveCount(id) };
}

/** Chooses how many times of an activity are bought back. */
export class RetrieveTimesUI extends PanelUILayer<{ id: number; costType: number }> {
  readonly pskinName = 'retrieveTimesUISkin';
  protected override readonly redrawsOn = [NetMsg_LILIAN_FindBackSystemNty, NetMsg_LILIAN_GuanZhiPracticeFindBackData];
  /** Half of the knob, which stays within its track. */
  static readonly GOUNT_BTN_WIDTH = 25;
  /** Where the knob stands when there is nothing to choose. */
  private static readonly ONLY_X = 480;
  declare bgComp?: BgComp;
  declare nameLabel: Label;
  declare priceLabel: Label;
  declare addBtn: Button;
  declare minusBtn: Button;
  declare countGrp: Group;
  declare countBtn: Group;
  declare okBtn: Button;
  private count = 1;
  private letGo?: () => void;

  protected override initCommon(): void {
    const { money, price, most } = this.offer;
    // Starts at the most the player can pay for. With 250 money, a price of 100 and 5 times left
    // it is 2; with 30 money it is still 1. A price of 0 is handled apart to avoid dividing by it,
    // and a missing price divides by Infinity, which gives 0.
    const affordable = price === 0 ? most : Math.floor(money / (price ?? Infinity));
    this.count = Math.min(most, Math.max(1, affordable));
    this.bindFrame(this.bgComp);
    // The limit is the times left, not the money, so a count beyond the player's means can be
    // chosen; buy checks the money.
    this.bindTap(this.addBtn, () => this.setCount(Math.min(this.count + 1, this.offer.most)));
    // The lower bound is 1, or 0 when no times are left.
    this.bindTap(this.minusBtn, () => this.setCount(Math.max(this.count - 1, Math.min(1, this.offer.most))));
    this.bindTap(this.okBtn, () => this.buy());
    this.initSlider();
  }
  private initSlider(): void {
    this.countGrp.on(Ev_Tap, (event: DisplayEvent) => this.pick(event, true));
    this.countBtn.on(Ev_TouchBegin, (begin: DisplayEvent) => {
      // Ends a drag still being followed before a new one starts, so two don't move the knob at
      // once.
      this.letGo?.();
      this.letGo = followTouch(
        begin,
        (event) => this.pick(event, false),
        () => (this.letGo = undefined),
      );
    });
  }
  protected override leaveStage(): void {
    // A drag must not go on calling pick after the panel has left the stage.
    this.letGo?.();
    super.leaveStage();
  }
  private get offer(): Offer {
    return offerOf(this.data.id, this.data.costType);
  }

  /** The track has a part of equal width for each count. */
  private pick({ stageX, stageY }: DisplayEvent, glides: boolean): void {
    const at = this.countGrp.globalToLocal(stageX, stageY).x;
    // Points outside the track are ignored, so the count below stays within 1 and most. The right
    // edge is excluded because it would give most + 1.
    if (at < 0 || at >= this.countGrp.width || !this.offer.most) return;
    const from = this.countBtn.x;
    // With a width of 300 and 5 times, a touch at 130 falls in the third part: 130 / 300 * 5 is
    // 2.17, rounded down to 2, plus 1 is 3.
    this.setCount(Math.floor((at / this.countGrp.width) * this.offer.most) + 1);
    const to = this.countBtn.x;
    if (!glides || from === to) return;
    // setCount has already moved the knob to its new place, so it is put back and then glides
    // there. The duration equals the distance, which keeps the speed the same for short and long
    // ways. A drag skips this and jumps.
    this.countBtn.x = from;
    this.tween(this.countBtn).to({ x: to }, Math.abs(to - from), sineIn);
  }
  private setCount(count: number): void {
    this.count = count;
    this.refresh();
  }
  private get knobX(): number {
    const { most } = this.offer;
    // Also keeps the division by most - 1 below from dividing by 0.
    if (most <= 1) return RetrieveTimesUI.ONLY_X;
    const { x, width } = this.countGrp;
    const edge = RetrieveTimesUI.GOUNT_BTN_WIDTH;
    // The knob's place runs from 25 inside the left end to 25 inside the right. With x 100, width
    // 300 and count 3 of 5 it is 100 + 25 + 2 * 250 / 4 = 250, the middle of the track.
    return Math.floor(x + edge + ((this.count - 1) * (width - 2 * edge)) / (most - 1));
  }
  protected override refresh(): void {
    const { name, price = 0, most } = this.offer;
    // A message may have lowered the limit since the count was chosen. The count is only cut here
    // and does not rise again by itself.
    this.count = Math.min(this.count, most);
    this.nameLabel.htmlText = `${name}（${SN.GS('lilian_src_retrieve_times')}${fontTag('0b9f00', most)}${SN.GS('ci')}）`;
    this.priceLabel.htmlText = SN.GS('lilian_src_retrieve_price')
      .replace('GOLD', String(price * this.count))
      .replace('TIMES', String(this.count))
      .replace('TYPE', SN.GS(this.data.costType === AttrType_GoldBind ? 'goldBind' : 'gold'));
    this.countBtn.x = this.knobX;
  }

  private buy(): void {
    const { id, costType } = this.data;
    const { price, money } = this.offer;
    const times = this.count;
    // With nothing left to buy or no price, the panel closes without a request. A price of 0
    // passes.
    if (!times || price === undefined) return this.close();
    if (price * times > money) return this.tellShort();
    // Practice sends the times and uses the points, experience per time multiplied by times, for
    // the message shown afterwards.
    if (costType === Cost_Practice) requestPractice([id], LilianGuanzhiCfg.ins().getHuodongExp(id) * times, times);
    else NetMsgHdlr.ins().requestMsg(NetMsg_LILIAN_FindBackSystemRwd, { activityId: id, times, costType });
    this.close();
  }
  /**
   * Short of bound gold, the panel closes after the notice. Short of gold, it opens the recharge
   * panel and does not close this one.
   */
  private tellShort(): void {
    if (this.data.costType === AttrType_GoldBind) {
      SN.AMTK('role_goldbind_not_enough');
      return this.close();
    }
    VipUtil.openGoldNotEnougthTip();
    VipUtil.openRechargeUI();
  }
}
