import { PanelUILayer } from '../../../app/PanelUILayer';
import { UILayerMgr } from '../../../app/UILayerMgr';
import { SN } from '../../../boot/SN';
import type { BgComp } from '../../../boot/ui/BgComp';
import type { ItemCell } from '../../../common/item/ItemCell';
import * as UIUtil from '../../../common/UIUtil';
import * as Activity from '../../../ids/activities';
import { DrawCost_Gold, DrawCost_GoldBind } from '../../../ids/drawCosts';
import type { Messages } from '../../../ids/messages';
import { NetMsg_ACTIVITY_onTreasureAward, NetMsg_ACTIVITY_TreasureInfo } from '../../../ids/netMessages';
import { Panel_SysDescScrollerUI } from '../../../ids/panels';
import { ArrayCollection, type Image, type Label, type Scroller } from '../../../platform/ui/controls';
import { RoleMgr } from '../../../role/RoleMgr';
import { VipUtil } from '../../../shop/recharge/VipUtil';
import { sparkle } from '../treasure/TreasureUtil';
import { draw } from './draw';
import { Playback } from './Playback';
import { TreaMgr } from './TreaMgr';
import { TreasureLogItem_IR } from './TreasureLogItem_IR';
import { WheelSpin } from './WheelSpin';

/** These ask first and then let the pointer run to the prize; the others run first. */
const pointerWheels: readonly number[] = [
  Activity.Activity_KaifuQueenCome,
  Activity.Activity_Treasure2001,
  Activity.Activity_TreasureAwakeTreasure,
  Activity.Activity_BgXiyouTreasure,
  Activity.Activity_FestivalXiyouTreasure,
  Activity.Activity_KaifuXiyouTreasure,
  Activity.Activity_FestivalNationalActiveTreasure,
  Activity.Activity_WonderfulActiveTreasure,
  Activity.Activity_TreasureFlyEquip,
  Activity.Activity_WonderfulFlyTreasure,
  Activity.Activity_HefuTreasure,
  Activity.Activity_WonderfulHeTiTreasure,
  Activity.Activity_KaifuHeTiTreasure,
];

/** A prize wheel with twelve places and the log of what was drawn. Each activity adds its buttons. */
export abstract class TreaBaseUI extends PanelUILayer<{ activityId: number }> {
  protected readonly wheelData = TreaMgr.ins().getData(this.data.activityId);
  readonly pskinName = this.wheelData.skName;
  declare bgComp?: BgComp;
  declare rewardComp1: ItemCell;
  declare rewardComp2: ItemCell;
  declare rewardComp3: ItemCell;
  declare rewardComp4: ItemCell;
  declare rewardComp5: ItemCell;
  declare rewardComp6: ItemCell;
  declare rewardComp7: ItemCell;
  declare rewardComp8: ItemCell;
  declare rewardComp9: ItemCell;
  declare rewardComp10: ItemCell;
  declare rewardComp11: ItemCell;
  declare rewardComp12: ItemCell;
  declare selImg: Image;
  declare rotationImg?: Image;
  declare rewardDetailLabel?: Label;
  /** Who drew what lately; some wheels keep no log. */
  declare logScroller?: Scroller;
  readonly activityId = this.wheelData.activityId;
  readonly goldbindCost = this.price(DrawCost_GoldBind, 1);
  readonly goldCostOne = this.price(DrawCost_Gold, 1);
  readonly goldCostTen = this.price(DrawCost_Gold, 10);
  protected readonly playback = new Playback(this, () => this.redraw());
  private readonly log = new ArrayCollection<Messages['TreasureLogEntry']>();
  private spin!: WheelSpin;

  private price(costType: number, count: number): number {
    return this.wheelData.cost[`${costType}-${count}`] ?? NaN;
  }
  /** A draw is on its way. */
  get treasureLock(): boolean {
    return this.playback.busy;
  }
  private get cells(): ItemCell[] {
    return this.numbered(this.rewardComp1);
  }
  private get hasPointer(): boolean {
    return pointerWheels.includes(this.activityId);
  }

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    UIUtil.underline(this.rewardDetailLabel);
    this.bindTap(this.rewardDetailLabel, () => UILayerMgr.ins().loadUILayer(Panel_SysDescScrollerUI, { key: this.wheelData.descKey }));
    if (this.rotationImg) this.rotationImg.visible = false;
    this.spin = new WheelSpin({ panel: this, cells: this.cells, frame: this.selImg, pointer: this.hasPointer ? this.rotationImg : undefined });
    this.cells.forEach((cell, slot) => this.initCell(cell, slot));
    if (this.logScroller) this.bindList(this.logScroller, { dp: this.log, ir: TreasureLogItem_IR, irsn: 'treasurelog_item' });
    this.reqLogListAndRefresh();
  }
  private initCell(cell: ItemCell, slot: number): void {
    const [itemId, count] = this.wheelData.rewardData[slot] ?? [];
    if (!itemId) return;
    UIUtil.initRewardItem1(cell, itemId, count);
    cell.nameLabel.visible = false;
    this.bindTap(cell, () => UIUtil.loadCommonItemTip(itemId), false);
    if (this.wheelData.effectArr.includes(slot)) sparkle(cell);
  }
  protected override regNetMsgHdlrs(): void {
    this.addNetMsgHdlr(NetMsg_ACTIVITY_onTreasureAward, () => this.playback.redraw());
  }
  private redraw(): void {
    this.refresh();
    this.reqLogListAndRefresh();
  }
  override onSubTabOut(): void {
    this.playback.finish();
  }
  reqLogListAndRefresh(): void {
    const { activityId } = this;
    if (this.logScroller) this.requestMsg(NetMsg_ACTIVITY_TreasureInfo, { activityId }, ({ record }) => this.log.replaceAll([...record]));
  }

  /** Draws, unless the player can't pay. `skipGoldCheck`: tickets pay for it. */
  treasure(costType: number, count: number, skipGoldCheck = false): void {
    if (this.treasureLock || !this.canPay(costType, count, skipGoldCheck)) return;
    const { spin, playback } = this;
    const ask = { activityId: this.activityId, param1: costType, param2: count };
    const stop = (): void => spin.stop();
    if (this.hasPointer) draw(playback, ask, (drawn, done) => spin.spinTo(drawn.itemList, this.wheelData.rewardData, () => (stop(), done())), stop);
    else playback.run({ play: (_, done) => spin.spin(() => (stop(), done())), stop }, () => draw(playback, ask));
  }
  private canPay(costType: number, count: number, skipGoldCheck: boolean): boolean {
    if (costType === DrawCost_GoldBind && RoleMgr.ins().getGoldbind() < this.goldbindCost) {
      SN.AMTK('role_goldbind_not_enough');
      return false;
    }
    const price = { 1: this.goldCostOne, 10: this.goldCostTen }[count] ?? 0;
    if (costType !== DrawCost_Gold || skipGoldCheck || !(RoleMgr.ins().getGold() < price)) return true;
    VipUtil.openGoldNotEnougthTip();
    return false;
  }
}
