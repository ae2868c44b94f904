/*
 * Runs a prize wheel paid with gold or tickets, with a free turn at times. The base class supplies
 * the wheel, its lock and the playback; this class gives it the places and prices and decides how
 * a tap pays. A tap goes to draw or drawFree, and from there to turn with a cost type and a count.
 * Notices about draws and bag changes redraw the panel, and refresh then works out anew whether a
 * free turn or a ticket is at hand.
 */
import { BagCfg } from '../../../common/item/BagCfg';
import { show } from '../../../common/item/cellParts';
import type { ItemCell } from '../../../common/item/ItemCell';
import { openPanel } from '../../../common/openPanel';
import { act } from '../../../activity/base/act';
import { FaxiangTreasureMgr } from '../../../activity/base/draw/FaxiangTreasureMgr';
import { type Place, WheelBaseUI } from '../../../activity/base/draw/WheelBaseUI';
import { leaveWith } from '../../../activity/base/leaveWith';
import { Treasure2Mgr } from '../../../activity/base/treasure/Treasure2Mgr';
import type { TreasureBaseCfg } from '../../../activity/base/treasure/TreasureBaseCfg';
import { Activity_TreasureXingjunTreasure } from '../../../ids/activities';
import { DrawCost_Chance, DrawCost_Gold } from '../../../ids/drawCosts';
import { Item_Gold } from '../../../ids/moneyItems';
import { NetMsg_BAG_onItemChange, NetMsg_FAXIANGTREASURE_onXunbaoNty } from '../../../ids/netMessages';
import { Panel_SysDescScrollerUI } from '../../../ids/panels';
import type { Button, Group, Image, Label } from '../../../platform/ui/controls';
import { payGold } from '../../../shop/pay';
import { XingjunTreasureUtil } from './XingjunTreasureUtil';

/** The wheel of the xingjun. */
export class XingjunTreasureUI extends WheelBaseUI {
  readonly pskinName = 'xingjunTreasureUISkin';
  declare goldCostImg1: Image;
  declare goldCostLabel1: Label;
  declare goldCostLabel2: Label;
  declare treasureGoldOneBtn: Button;
  declare treasureGoldTenBtn: Button;
  declare freeGrp: Group;
  declare treasureFreeOneBtn: Button;
  declare shopBtn?: Button;
  declare freeScoreGrp?: Group;
  readonly activityId = Activity_TreasureXingjunTreasure;
  protected readonly asksFirst = true;
  /** The lights were drawn for the size of the first prize; the others are scaled. */
  protected override readonly lightScale = (cell: ItemCell): number => cell.width / this.rewardCompList[0].width;

  /**
   * The exclamation mark checks nothing at run time: a config for this activity has to be there
   * before the panel uses its places or prices.
   */
  private get cfg(): TreasureBaseCfg {
    return Treasure2Mgr.ins().getCfg(this.activityId)!;
  }
  protected get places(): Place[] {
    return this.cfg.getPlaces();
  }
  /**
   * Asked afresh at each use, so a tap goes by the number of free turns at that moment and not by
   * what was last drawn.
   */
  private get isFree(): boolean {
    return FaxiangTreasureMgr.ins().getFreeTimes(this.activityId) > 0;
  }
  protected openRules(): void {
    openPanel(Panel_SysDescScrollerUI, { key: 'xingjun_treasure_desc' });
  }

  protected override initCommon(): void {
    super.initCommon();
    this.bindTap(this.treasureGoldOneBtn, () => this.draw(1));
    this.bindTap(this.treasureGoldTenBtn, () => this.draw(10));
    this.bindTap(this.treasureFreeOneBtn, () => this.drawFree());
    // These are the two buttons whose dots refresh switches; the one for ten draws has none.
    for (const button of [this.treasureFreeOneBtn, this.treasureGoldOneBtn]) this.addDotImg(button);
    show(false, this.shopBtn, this.freeScoreGrp);
  }
  protected override regNetMsgHdlrs(): void {
    super.regNetMsgHdlrs();
    // A draw notice can change the free turns and a bag change the tickets, and refresh depends on
    // both.
    for (const id of [NetMsg_FAXIANGTREASURE_onXunbaoNty, NetMsg_BAG_onItemChange]) this.addNetMsgHdlr(id, () => this.playback.redraw());
    leaveWith(this, act(this.activityId), { goesOver: true });
  }

  protected override refresh(): void {
    const { isFree, cfg } = this;
    // One ticket is enough to change the single draw's price to "*1" with the ticket's icon.
    // Without one it shows the gold price, such as 60. The price for ten stays in gold either way.
    const byTicket = XingjunTreasureUtil.getTicketCount() > 0;
    this.goldCostLabel1.text = byTicket ? '*1' : String(cfg.getTreasureOneTimeCost());
    this.goldCostLabel2.text = String(cfg.getTreasureTenTimesCost());
    this.goldCostImg1.source = byTicket ? XingjunTreasureUtil.getTicketUrl() : BagCfg.ins().getMoneyIconUrl(Item_Gold);
    // The free group and the single paid draw exclude each other, so one of them is on show at any
    // time.
    show(!isFree, this.goldCostImg1, this.goldCostLabel1, this.treasureGoldOneBtn);
    show(isFree, this.freeGrp);
    // Both dots follow the same condition; since one of the two buttons is hidden, only the dot of
    // the other matters.
    for (const button of [this.treasureFreeOneBtn, this.treasureGoldOneBtn]) this.switchDotImg(button, isFree || byTicket);
  }
  /** Whoever holds a ticket leaves it to the server what pays, for ten draws too. */
  private draw(count: 1 | 10): void {
    // While a turn is under way a further tap is dropped, before any payment is asked for.
    if (this.treasureLock) return;
    const price = count === 1 ? this.cfg.getTreasureOneTimeCost() : this.cfg.getTreasureTenTimesCost();
    const send = (): void => this.turn(DrawCost_Gold, count);
    // With one ticket and no gold, a tap for ten still sends cost type DrawCost_Gold and count 10.
    // Without a ticket, payGold comes first and gets the sending as its callback.
    if (XingjunTreasureUtil.getTicketCount() > 0) send();
    else payGold(price || undefined, send);
  }
  /**
   * If the free turn is gone by the time of the tap, this becomes a normal paid draw of one. draw
   * checks the lock itself, so only the free branch has to check it here.
   */
  private drawFree(): void {
    if (!this.isFree) this.draw(1);
    else if (!this.treasureLock) this.turn(DrawCost_Chance, 1);
  }
}
