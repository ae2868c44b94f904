/*
 * Runs the treasure wheel in two guises, chosen by the activity id: the everyday one with a bar of
 * luck, and the wonderful one with its own luck prizes and a timed free draw. Setup places the
 * luck prizes once, while refresh() switches the groups and sets the bar. The button for a single
 * draw depends on the clock as well as on messages, so refreshTimeTick() runs both with the
 * details and every second. State such as luck and the next free time stays in TreasureMgr.
 */
import { NetTimer } from '../../../app/NetTimer';
import { BagCfg } from '../../../common/item/BagCfg';
import { show } from '../../../common/item/cellParts';
import type { ItemCell } from '../../../common/item/ItemCell';
import { toCountDownTimeStr_Short } from '../../../common/timeTexts';
import * as UIUtil from '../../../common/UIUtil';
import { IntfcProxy } from '../../../engine/IntfcProxy';
import { Activity_Treasure2001, Activity_WonderfulTreasure } from '../../../ids/activities';
import { Badge } from '../../../ids/badges';
import { DrawCost_Chance } from '../../../ids/drawCosts';
import { NetMsg_ACTIVITY_onTreasureNty, NetMsg_WONDERFULACTIVITY_onWonderfulTreasureNty } from '../../../ids/netMessages';
import { Panel_Shop, Panel_TreasureRewardTipUI } from '../../../ids/panels';
import { Shop_Treasure } from '../../../ids/shops';
import type { Button, Group, Image, Label, ProgressBar } from '../../../platform/ui/controls';
import { ShopTab_Treasure } from '../../../shop/base/playShopTabs';
import { ShopUtil } from '../../../shop/base/ShopUtil';
import { act } from '../act';
import { type DrawButton, hasTickets } from '../draw/DrawButton';
import { ResidentWheelUI } from './ResidentWheelUI';
import { TreasureCfg } from './TreasureCfg';
import { TreasureMgr } from './TreasureMgr';

/** The marks stay this far from the ends of the bar. */
const BAR_RIM = 5;

/** The treasure wheel. During the wonderful treasure it has other prizes, and now and then a free draw. */
export class SubTreasureUI extends ResidentWheelUI {
  readonly pskinName = 'subTreasureUISkin';
  declare treasureTicketOneBtn: Button;
  declare treasureFreeOneBtn: Button;
  declare nextFreeLabel: Label;
  declare timeTickLabel: Label;
  /** The gift that a role's first draw brings besides. */
  declare firstTreasureImg: Image;
  declare firstRewardComp: ItemCell;
  declare firstRewardImg: Image;
  declare shopBtn: Button;
  /** Luck and what it wins: on the wheel of every day, and during the wonderful treasure. */
  declare treasureGrp: Group;
  declare treasureValBar: ProgressBar;
  declare itemImg11: Image;
  declare itemImg12: Image;
  declare itemImg13: Image;
  declare itemImg14: Image;
  declare jtImg11: Image;
  declare jtImg12: Image;
  declare jtImg13: Image;
  declare jtImg14: Image;
  declare wonderfulGrp: Group;
  declare itemImg1: Image;
  declare itemImg2: Image;
  declare itemImg3: Image;
  declare itemImg4: Image;
  protected override readonly lightScale = (): number => 1.1;
  protected readonly cfg = TreasureCfg.ins();
  protected readonly rulesKey = 'resident_treasure_desc';

  get activityId(): number {
    return act(Activity_WonderfulTreasure, Activity_Treasure2001).id;
  }
  private get isWonderful(): boolean {
    return this.activityId === Activity_WonderfulTreasure;
  }
  /**
   * The free time must have passed, not just been reached. Until the server names one it is
   * Infinity, so the comparison fails and no draw is free.
   */
  private get isFree(): boolean {
    return this.isWonderful && NetTimer.ins().getServerTime() > TreasureMgr.ins().getTreasureNextTime();
  }
  protected override get asksFirst(): boolean {
    return true;
  }
  protected override get voucherId(): number {
    return TreasureMgr.ins().getTreasureVoucherId();
  }
  /** Vouchers pay for single draws only. */
  protected override get tenDraw(): DrawButton {
    // A ticket of item 0 and count 0 stands for no voucher, so that ten draws are not paid with
    // the one that super would offer.
    return { ...super.tenDraw, ticket: [0, 0] };
  }

  protected override initCommon(): void {
    super.initCommon();
    // Shares the path of the gold button: the draw description carries both ticket and price, so
    // this handler need not choose between them.
    this.bindTap(this.treasureTicketOneBtn, () => this.draw(this.oneDraw));
    this.bindTap(this.treasureFreeOneBtn, () => this.drawFree());
    this.bindPanel(this.shopBtn, Panel_Shop, { tabType: ShopTab_Treasure });
    ShopUtil.reqDataAndCallback(Shop_Treasure);
    this.bindTap(this.firstRewardComp, () => UIUtil.loadCommonItemTip(this.cfg.getFirstItemId()), false);
    this.initItemImgList();
  }
  /**
   * Runs once at setup. Both rows of images count from 0 and their table rows from 1, hence the i
   * + 1 throughout.
   */
  private initItemImgList(): void {
    const bar = this.treasureValBar;
    // The text counts towards the last prize, while the bar fills towards its own limit. With 800
    // and 1000, a luck of 400 reads 400/800 though the bar is 40% full.
    bar.labelFunction = (lucky) => `${lucky}/${this.cfg.getMaxLuckyVal()}`;
    this.bindPanel(bar, Panel_TreasureRewardTipUI);
    // Matched to the prize images by index, so each marker gets the same x as its prize.
    const markers = this.numbered<Image>('jtImg11');
    this.numbered<Image>('itemImg11').forEach((img, i) => {
      const { cfg } = this;
      img.source = IntfcProxy.getRESHash().getResPath(`resource/image/xunbaoicon/${cfg.getXunbaoIcon(i + 1)}.png`);
      // Spreads the prizes along the bar by the luck they need, between the two rims. With a bar
      // at x 20, 210 wide, and a limit of 1000, a prize at 250 lands at 20 + 5 + 200 * 250 / 1000
      // = 75. The divisor has to be the bar's maximum, or the marks would not line up with the
      // fill.
      img.x = markers[i]!.x = bar.x + BAR_RIM + ((bar.width - 2 * BAR_RIM) * cfg.getXunbaoLuck(i + 1)) / cfg.getMaxLuckyVal2();
      this.bindTap(img, () => UIUtil.loadCommonItemTip(cfg.getXunbaoLuckyItemId(i + 1)), false);
    });
    this.numbered<Image>('itemImg1').forEach((img, i) => {
      const itemId = this.cfg.getLuckyItemId(i + 1);
      img.source = BagCfg.ins().getItemIconUrl(itemId);
      this.bindTap(img, () => UIUtil.loadCommonItemTip(itemId), false);
    });
  }
  /** The free draw may have been taken, or come, since the button was shown. */
  private drawFree(): void {
    if (this.treasureLock) return;
    // Asked again at the tap. If the draw is no longer free, the tap becomes an ordinary single
    // draw at the usual cost.
    if (this.isFree) this.turn(DrawCost_Chance, 1);
    else this.draw(this.oneDraw);
  }

  protected override refresh(): void {
    super.refresh();
    this.treasureGrp.visible = !this.isWonderful;
    this.wonderfulGrp.visible = this.isWonderful;
    // The same limit that initItemImgList() used to place the marks.
    this.treasureValBar.maximum = this.cfg.getMaxLuckyVal2();
    this.treasureValBar.value = TreasureMgr.ins().getLucky();
    this.refreshFirstRewardComp();
  }
  private refreshFirstRewardComp(): void {
    const isFirst = TreasureMgr.ins().getFindTreasureFirstStatus();
    show(isFirst, this.firstTreasureImg, this.firstRewardComp, this.firstRewardImg);
    // The cell is hidden for everyone past the first draw, so there is no need to fill it.
    if (!isFirst) return;
    UIUtil.initRewardItem1(this.firstRewardComp, this.cfg.getFirstItemId(), 1);
    this.firstRewardComp.nameLabel.visible = false;
  }
  /**
   * Runs after super so that the choice of button made here has the last word over what super
   * shows.
   */
  protected override refreshDetail(): void {
    super.refreshDetail();
    this.refreshTimeTick();
  }
  /** The button for one draw changes with the time: free, for a voucher, or for gold. */
  private refreshTimeTick(): void {
    // Both conditions are read once, so that exactly one of the three buttons is visible. Free
    // beats voucher, and voucher beats gold.
    const byTicket = hasTickets(this.oneDraw);
    const free = this.isFree;
    const next = TreasureMgr.ins().getTreasureNextTime();
    show(free, this.treasureFreeOneBtn);
    show(!free && byTicket, this.treasureTicketOneBtn);
    show(!free && !byTicket, this.treasureGoldOneBtn);
    // The gold price stays visible beside the voucher button and goes only when the draw is free.
    show(!free, this.goldCostImg1, this.goldCostLabel1);
    // Infinity means that no time is known yet. Without this test the countdown would be given an
    // endless number of seconds.
    const comes = this.isWonderful && !free && next < Infinity;
    show(comes, this.nextFreeLabel, this.timeTickLabel);
    // Whole seconds, rounded down: 4.7 seconds left are shown as 4.
    if (comes) this.timeTickLabel.text = toCountDownTimeStr_Short(Math.floor(next - NetTimer.ins().getServerTime()));
  }
  override update_1s(dt: number): void {
    super.update_1s(dt);
    // While the lock is set the tick leaves the buttons as they are; the first tick after it is
    // lifted catches up.
    if (!this.treasureLock) this.refreshTimeTick();
  }
  protected override regNetMsgHdlrs(): void {
    super.regNetMsgHdlrs();
    // Luck and the first-draw gift come with the treasure message, the next free time with the
    // wonderful one, so either can make the page stale.
    this.addNetMsgHdlr(NetMsg_ACTIVITY_onTreasureNty, () => this.playback.redraw());
    this.addNetMsgHdlr(NetMsg_WONDERFULACTIVITY_onWonderfulTreasureNty, () => this.playback.redraw());
  }
  protected override regDots(): void {
    this.regDot(Badge.TreasureFree, this.treasureFreeOneBtn);
    this.regDot(Badge.TreasureVoucher, this.treasureTicketOneBtn);
  }
}
