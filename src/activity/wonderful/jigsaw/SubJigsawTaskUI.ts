/*
 * Lets the player choose a recharge product and lists the tasks that belong to it, with their
 * rewards. The chosen product is held in rechargeId; a tap on the strip changes it, and refresh
 * then rebuilds the strip and the task rows from it. The server's push leads to the same refresh,
 * so progress is updated while the choice stays. The task rows come from jigsawTasks by way of
 * claimRows.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { StrUtil } from '../../../boot/StrUtil';
import { ClaimRow_IR } from '../../../common/claim/ClaimRow_IR';
import { type ClaimEntry, claimRows } from '../../../common/claim/GoalLine';
import { show } from '../../../common/item/cellParts';
import { RewardAuxItem_IR } from '../../../common/item/rewardCells';
import { IconStrip } from '../../../common/lists/IconStrip';
import { NetMsg_JIGSAW_onLianChongPuzzleNty } from '../../../ids/netMessages';
import { ArrayCollection, type Image, ItemRenderer, type Label, type Scroller } from '../../../platform/ui/controls';
import { VerticalLayout } from '../../../platform/ui/layouts';
import { RechargeCfg } from '../../../shop/recharge/RechargeCfg';
import { JigsawCfg } from './JigsawCfg';
import { JigsawMgr } from './JigsawMgr';
import { jigsawTasks } from './jigsawTasks';

interface Choice {
  /** The product that has to be recharged. */
  id: number;
  sel: boolean;
}
export class JigsawTaskChose_IR extends ItemRenderer<Choice> {
  declare selImg: Image;
  declare nameLabel: Label;
  declare dotImg: Image;

  override dataChanged(): void {
    const { id, sel } = this.data;
    show(sel, this.selImg);
    // The product is named by its price, which RechargeCfg looks up by the product id.
    this.nameLabel.text = StrUtil.ins().getParamStr('jigsaw_total_rech', RechargeCfg.ins().getPrice(id));
    // The dot means that at least one task of this product is reached and not yet claimed.
    show(JigsawMgr.ins().isCanDraw(id), this.dotImg);
  }
}
export class JigsawTaskRewardItem_IR extends ClaimRow_IR {
  protected override readonly strip = { irsn: 'reward_auxitem06', gap: 8, ir: RewardAuxItem_IR };
}

/** Products to recharge, and the tasks of the chosen one. */
export class SubJigsawTaskUI extends PanelUILayer {
  readonly pskinName = 'subJigsawTaskUISkin';
  protected override readonly redrawsOn = [NetMsg_JIGSAW_onLianChongPuzzleNty];
  declare choseScroller: Scroller;
  declare taskScroller: Scroller;
  private readonly tasks = new ArrayCollection<ClaimEntry>();
  private choices!: IconStrip<Choice>;
  private rechargeId = 0;

  /**
   * Each product appears once, in ascending order, even when several tasks share it.
   */
  private get rechargeIds(): number[] {
    return JigsawCfg.ins().getAllRechargeTypeIds(JigsawMgr.ins().getPlanId());
  }
  protected override initCommon(): void {
    const look = { scroller: this.choseScroller, ir: JigsawTaskChose_IR, irsn: 'jigsaw_task_choseitem', gap: 6 };
    this.choices = new IconStrip(this, { ...look, item: (id, sel) => ({ id, sel }), picked: (id) => this.selRecharge(id) });
    const rows = { ir: JigsawTaskRewardItem_IR, irsn: 'jigsaw_task_item', layout: new VerticalLayout({ gap: 6 }) };
    this.bindList(this.taskScroller, { dp: this.tasks, ...rows });
    this.taskScroller.scrollPolicyH = 'off';
    // Opens on the first product with something to claim. With products 6 and 30, where just 30
    // has a reward waiting, it takes 30; with none waiting it takes 6, and without products 0.
    // This is decided once, so a later push does not move the player to another product.
    this.rechargeId = this.rechargeIds.find((id) => JigsawMgr.ins().isCanDraw(id)) ?? this.rechargeIds[0] ?? 0;
  }
  private selRecharge(id: number): void {
    this.rechargeId = id;
    // The strip is redrawn too, since the selection mark comes from rechargeId.
    this.refresh();
  }
  protected override refresh(): void {
    this.choices.show(this.rechargeIds, this.rechargeId);
    // The collection object stays the same and just its rows are replaced, because the list was
    // bound to it in initCommon.
    this.tasks.replaceAll(claimRows(jigsawTasks(this.rechargeId)));
  }
}
