/*
 * Shows the prizes of the current pet group and trades items for one draw at a time. The group,
 * its price and the prizes already won are read from TreasureMgr on each use, so the page keeps no
 * copy that could go stale. A tap on the refine button runs through refine(), which reports an
 * empty dial, offers the missing items or starts the turn. Treasure and bag messages ask the
 * playback to redraw.
 */
import { SN } from '../../../boot/SN';
import { BagCfg } from '../../../common/item/BagCfg';
import { BagMgr } from '../../../common/item/BagMgr';
import { openPanel } from '../../../common/openPanel';
import { setGrey } from '../../../common/uiTouch';
import { Activity_TreasureGodPetDial } from '../../../ids/activities';
import { Badge } from '../../../ids/badges';
import { NetMsg_ACTIVITY_onTreasureNty, NetMsg_BAG_onItemChange } from '../../../ids/netMessages';
import { Panel_GodPetDialLogUI, Panel_SysDescUI } from '../../../ids/panels';
import type { Button, Image, Label } from '../../../platform/ui/controls';
import { ShopUtil } from '../../../shop/base/ShopUtil';
import { type Place, WheelBaseUI } from '../draw/WheelBaseUI';
import { SLOTS } from '../draw/wheelSlots';
import { GodPetDialCfg } from './GodPetDialCfg';
import { TreasureMgr } from './TreasureMgr';

/** The refining dial: it takes items and gives each prize of its group of pets once. */
export class SubGodPetDialUI extends WheelBaseUI {
  readonly pskinName = 'subGodPetDialUISkin';
  declare costImg: Image;
  /** How many of the item the player has, and how many a draw takes. */
  declare costLabel: Label;
  declare refineBtn: Button;
  declare logBtn: Button;
  readonly activityId = Activity_TreasureGodPetDial;

  private get price(): readonly [itemId: number, need: number] {
    return [TreasureMgr.ins().getRefineMonsterId(), TreasureMgr.ins().getRefineMonsterCost()];
  }
  /**
   * Positions in the table count from 1 and cells from 0, so slot 0 asks for position 1. places
   * and refresh() both rely on this order to match a prize to its cell.
   */
  private get prizeIds(): number[] {
    const group = TreasureMgr.ins().getPetGroupId();
    return Array.from({ length: SLOTS }, (_, i) => GodPetDialCfg.ins().getId(group, i + 1));
  }
  protected override get places(): Place[] {
    const cfg = GodPetDialCfg.ins();
    return this.prizeIds.map((id) => ({ reward: [cfg.getItemId(id), cfg.getItemCount(id)], light: 0 }));
  }
  protected override get asksFirst(): boolean {
    return true;
  }
  protected override openRules(): void {
    openPanel(Panel_SysDescUI, { key: 'godpet_dial_desc' });
  }

  protected override initCommon(): void {
    super.initCommon();
    this.bindTap(this.refineBtn, () => this.refine());
    this.bindPanel(this.logBtn, Panel_GodPetDialLogUI, { activityId: this.activityId });
  }
  private refine(): void {
    if (this.treasureLock) return;
    const [itemId, need] = this.price;
    // With 7 items and a need of 10, 3 are missing, and the shop is asked for just those 3. Zero
    // or less means the draw can be paid.
    const missing = need - BagMgr.ins().getItemCountByItemId(itemId);
    // Tested before the items, so that a player with nothing left to win is not sent to get more
    // of them.
    if (TreasureMgr.ins().isGetAllReward()) SN.AMTK('godpet_dial_empty');
    else if (missing > 0) ShopUtil.openItemSrcOrBuyUI(itemId, missing);
    else this.turn(TreasureMgr.ins().getPetGroupId(), 1);
  }
  protected override refresh(): void {
    // Taken once for the whole loop, because the getter looks up every slot again each time it is
    // read.
    const { prizeIds } = this;
    this.cells.forEach((cell, slot) => setGrey(cell, TreasureMgr.ins().isPetRewardGone(prizeIds[slot]!)));
    const [itemId, need] = this.price;
    this.costImg.source = BagCfg.ins().getItemIconUrl(itemId);
    this.costLabel.text = `${BagMgr.ins().getItemCountByItemId(itemId)}/${need}`;
    // A group without rows also greys the button, since every() is true of an empty list.
    setGrey(this.refineBtn, TreasureMgr.ins().isGetAllReward());
  }
  protected override regNetMsgHdlrs(): void {
    super.regNetMsgHdlrs();
    for (const id of [NetMsg_ACTIVITY_onTreasureNty, NetMsg_BAG_onItemChange]) this.addNetMsgHdlr(id, () => this.playback.redraw());
  }
  protected override regDots(): void {
    this.regDot(Badge.GodPetDialDraw, this.refineBtn);
  }
}
