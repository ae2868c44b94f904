import { TreasureGetReward_IR } from './TreasureGetReward_IR';
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import type { ItemRecord } from '../../../common/item/records';
import { onRewardList2Notify } from '../../../common/item/uiItemTip';
import { backOutAct } from '../../../common/uiMotion';
import { Sound_RewardPanel } from '../../../ids/sounds';
import type { SceneNode } from '../../../platform/SceneNode';
import { ArrayCollection, type Button, type Group, type Label, type Scroller } from '../../../platform/ui/controls';
import { TileLayout } from '../../../platform/ui/layouts';
import { payGold } from '../../../shop/pay';

/** Seconds until the list closes by itself. */
const STAYS = 5;
const POP = [320, 471, 275, 300, 0.3, 300] as const;
const GRID = { requestedColumnCount: 5, horizontalGap: 9, verticalGap: 1 };

interface Data {
  gainTipsNty: readonly ItemRecord[];
}

/** The prizes of a draw, from where one or ten more can be bought. Their names float up when it closes. */
export abstract class DrawAgainUI<More extends Data> extends PanelUILayer<More> {
  readonly pskinName = 'faxiangTreasureGetRewardUISkin';
  declare grp: Group;
  declare bgImg?: SceneNode;
  declare closeBtn?: Button;
  declare itemScroller: Scroller;
  declare tickLabel: Label;
  declare drawBtn10: Button;
  declare buyOneBtn: Button;
  declare buyTenBtn: Button;
  declare oneCostLabel: Label;
  declare tenCostLabel: Label;
  /** A part for draws that can be free; the draws of this list never are. */
  declare freeLabel?: Label;
  protected readonly ir: typeof TreasureGetReward_IR = TreasureGetReward_IR;
  private tick = STAYS;

  /** The price of so many draws in gold; nothing for a number that is not sold. */
  protected abstract priceOf(count: number): number | undefined;
  /** Sends it; the panel is closed by then. */
  protected abstract ask(count: number): void;

  protected override initCommon(): void {
    this.bindTap(this.bgImg, () => this.leave(), false);
    this.bindTap(this.closeBtn, () => this.leave(), false);
    this.bindTap(this.drawBtn10, () => this.leave());
    this.bindTap(this.buyOneBtn, () => this.drawAgain(1));
    this.bindTap(this.buyTenBtn, () => this.drawAgain(10));
    this.oneCostLabel.text = String(this.priceOf(1) ?? '');
    this.tenCostLabel.text = String(this.priceOf(10) ?? '');
    if (this.freeLabel) this.freeLabel.visible = false;
    const dp = new ArrayCollection([...this.data.gainTipsNty]);
    this.bindList(this.itemScroller, { dp, ir: this.ir, irsn: 'reward_item25', layout: new TileLayout(GRID) });
    backOutAct(this.grp, ...POP);
    SN.playEffect(Sound_RewardPanel);
  }
  override update(dt: number): void {
    super.update(dt);
    this.tick -= dt;
    this.tickLabel.text = String(Math.max(Math.floor(this.tick), 0));
    if (this.tick < 0) this.leave();
  }

  /** A tap can come in the moment in which the time is up. */
  private leave(): void {
    if (this.closed) return;
    this.close();
    onRewardList2Notify(this.data.gainTipsNty);
  }
  private drawAgain(count: number): void {
    if (this.closed) return;
    this.leave();
    payGold(this.priceOf(count), () => this.ask(count));
  }
}
