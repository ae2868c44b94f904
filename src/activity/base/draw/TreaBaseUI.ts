import { PanelUILayer } from '../../../app/PanelUILayer';
import { UILayerMgr } from '../../../app/UILayerMgr';
import { SN } from '../../../boot/SN';
import type { BgComp } from '../../../boot/ui/BgComp';
import type { ItemCell } from '../../../common/item/ItemCell';
import { RewardItemUtil } from '../../../common/item/RewardItemUtil';
import * as UIUtil from '../../../common/UIUtil';
import { MathUtil } from '../../../engine/MathUtil';
import * as Activity from '../../../ids/activities';
import { DrawCost_Gold, DrawCost_GoldBind } from '../../../ids/drawCosts';
import type { Messages } from '../../../ids/messages';
import { NetMsg_ACTIVITY_onTreasureAward, NetMsg_ACTIVITY_TreasureInfo } from '../../../ids/netMessages';
import { Panel_FlyTreasureGetRewardUI, Panel_SysDescScrollerUI, Panel_TreasureGetRewardUI } from '../../../ids/panels';
import { ArrayCollection, type Image, type Label, List, type Scroller } from '../../../platform/ui/controls';
import { withProps } from '../../../platform/withProps';
import { RoleMgr } from '../../../role/RoleMgr';
import { VipUtil } from '../../../shop/recharge/VipUtil';
import { TreaMgr } from './TreaMgr';
import { TreasureLogItem_IR } from './TreasureLogItem_IR';
import { SLOTS, WheelSpin } from './WheelSpin';

type Drawn = Messages['TreasureAwardRes'];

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
const flyWheels: readonly number[] = [Activity.Activity_TreasureFlyEquip, Activity.Activity_WonderfulFlyTreasure];
const ROUNDS = 2;
/** Milliseconds: the prize grows, stays and shrinks. */
const CHEER = 300;
const SPARKLE = 'UI_114';
const SPARKLE_SIZE = 100;

/** A prize wheel with twelve places and the log of what was drawn. Each activity adds its buttons. */
export abstract class TreaBaseUI extends PanelUILayer<{ activityId: number }> {
  private readonly wheelData = TreaMgr.ins().getData(this.data.activityId);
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
  declare logScroller: Scroller;
  readonly activityId = this.wheelData.activityId;
  readonly goldbindCost = this.price(DrawCost_GoldBind, 1);
  readonly goldCostOne = this.price(DrawCost_Gold, 1);
  readonly goldCostTen = this.price(DrawCost_Gold, 10);
  /** A draw is on its way. */
  treasureLock = false;
  private readonly log = new List<Messages['TreasureLogEntry']>();
  private spin!: WheelSpin;

  private price(costType: number, count: number): number {
    return TreaMgr.ins().getCost(this.data.activityId, costType, count);
  }
  private get cells(): ItemCell[] {
    return Array.from({ length: SLOTS }, (_, i) => this[`rewardComp${i + 1}` as 'rewardComp1']);
  }
  private get hasPointer(): boolean {
    return pointerWheels.includes(this.activityId);
  }

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    UIUtil.underline(this.rewardDetailLabel);
    this.bindTap(this.rewardDetailLabel, () => UILayerMgr.ins().loadUILayer(Panel_SysDescScrollerUI, { key: this.wheelData.descKey }));
    const pointer = this.hasPointer ? this.rotationImg : undefined;
    this.spin = new WheelSpin({ cells: this.cells, frame: this.selImg, pointer, every: (...timer) => this.every(...timer) });
    this.hideMarks();
    this.cells.forEach((cell, slot) => this.initCell(cell, slot));
    withProps(this.log, { irsn: 'treasurelog_item', ir: TreasureLogItem_IR });
    this.logScroller.viewport = this.log;
    this.reqLogListAndRefresh();
  }
  private initCell(cell: ItemCell, slot: number): void {
    const [itemId, count] = this.wheelData.rewardData[slot] ?? [];
    if (!itemId) return;
    UIUtil.initRewardItem1(cell, itemId, count);
    cell.nameLabel.visible = false;
    this.bindTap(cell, () => UIUtil.loadCommonItemTip(itemId), false);
    if (!this.wheelData.effectArr.includes(slot)) return;
    const sparkle = UIUtil.addParticleToGrp(cell, SPARKLE);
    sparkle.scaleX = sparkle.scaleY = (cell.width / SPARKLE_SIZE) * 1.1;
  }
  protected override regNetMsgHdlrs(): void {
    this.addNetMsgHdlr(NetMsg_ACTIVITY_onTreasureAward, () => {
      this.refresh();
      this.reqLogListAndRefresh();
    });
  }
  reqLogListAndRefresh(): void {
    const { activityId } = this;
    this.requestMsg(NetMsg_ACTIVITY_TreasureInfo, { activityId }, ({ record }) => (this.log.dp = new ArrayCollection([...record])));
  }
  private hideMarks(): void {
    this.selImg.visible = false;
    if (this.rotationImg) this.rotationImg.visible = false;
  }

  /** Draws, unless the player can't pay. `skipGoldCheck`: tickets pay for it. */
  treasure(costType: number, count: number, skipGoldCheck = false): void {
    if (this.treasureLock || !this.canPay(costType, count, skipGoldCheck)) return;
    this.treasureLock = true;
    const draw = { activityId: this.activityId, param1: costType, param2: count };
    this.hideMarks();
    if (this.hasPointer) {
      const unlock = (): void => void (this.treasureLock = false);
      this.requestMsg(NetMsg_ACTIVITY_onTreasureAward, { ...draw, isJump: true }, (drawn) => this.runToPrize(drawn), unlock);
    } else
      this.spin.run(ROUNDS * SLOTS, () => {
        this.unlock();
        this.requestMsg(NetMsg_ACTIVITY_onTreasureAward, draw);
      });
  }
  private canPay(costType: number, count: number, skipGoldCheck: boolean): boolean {
    if (costType === DrawCost_GoldBind && RoleMgr.ins().getGoldbind() < this.goldbindCost) {
      SN.AMTK('role_goldbind_not_enough');
      return false;
    }
    const price = { 1: this.goldCostOne, 10: this.goldCostTen }[count] ?? 0;
    if (costType !== DrawCost_Gold || skipGoldCheck || RoleMgr.ins().getGold() >= price) return true;
    VipUtil.openGoldNotEnougthTip();
    return false;
  }
  private unlock(): void {
    this.treasureLock = false;
    this.hideMarks();
  }

  /** To the last of the prizes that the wheel shows, else anywhere. */
  private runToPrize(drawn: Drawn): void {
    const { rewardData } = this.wheelData;
    const slots = drawn.itemList.map((won) =>
      rewardData.slice(0, SLOTS).findLastIndex(([itemId, count]) => itemId === won.itemId && count === won.count),
    );
    const slot = slots.findLast((at) => at >= 0);
    if (slot !== undefined) this.spin.marked = -1;
    const last = slot ?? MathUtil.randInRange(0, SLOTS - 1);
    this.spin.run(ROUNDS * SLOTS + last + 1, () => (slot === undefined ? this.showPrizes(drawn) : this.cheer(slot, drawn)));
  }
  private cheer(slot: number, drawn: Drawn): void {
    const cell = this.cells[slot];
    this.tween(cell)
      .to({ scaleX: 1.2, scaleY: 1.2 }, CHEER)
      .wait(CHEER)
      .to({ scaleX: 1, scaleY: 1 }, CHEER)
      .call(() => this.showPrizes(drawn));
  }
  private showPrizes({ activityId, param1, param2, itemList, isItem }: Drawn): void {
    const panel = flyWheels.includes(this.activityId) ? Panel_FlyTreasureGetRewardUI : Panel_TreasureGetRewardUI;
    UILayerMgr.ins().loadUILayer(panel, { activityId, treasureCostType: param1, treasureCountType: param2, gainTipsNty: itemList, isItem });
    RewardItemUtil.onRewardList2RedCardNotify(itemList);
    this.unlock();
  }
}
