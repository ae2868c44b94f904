import { PanelUILayer } from '../../../app/PanelUILayer';
import type { BgComp } from '../../../boot/ui/BgComp';
import type { ItemCell } from '../../../common/item/ItemCell';
import type { ItemRecord } from '../../../common/item/records';
import * as UIUtil from '../../../common/UIUtil';
import type { Messages } from '../../../ids/messages';
import { NetMsg_ACTIVITY_onTreasureAward, NetMsg_ACTIVITY_TreasureInfo } from '../../../ids/netMessages';
import { ArrayCollection, type Image, type Label, type Parts, type Scroller } from '../../../platform/ui/controls';
import { openChanges } from '../CommonActivityHubUI';
import { TreasureLogItem_IR } from '../treasure/TreasureLogItem_IR';
import { removeSparkle, sparkle } from '../treasure/TreasureUtil';
import { draw } from './draw';
import { Playback } from './Playback';
import { WheelSpin } from './WheelSpin';

const EMPTY: Place = { reward: [], light: 0 };
export interface Place {
  /** Item and count; an item id of 0 leaves the place empty, and it never wins. */
  reward: readonly number[];
  /** The number of the particle system on it, 1 for the usual sparkle, 0 for none. */
  light: number;
}

/** Twelve prizes in a ring, a mark that runs round them, and the log of who drew what. */
export abstract class WheelBaseUI<Data = void> extends PanelUILayer<Data> {
  declare bgComp?: BgComp;
  declare rewardCompList: Parts<ItemCell, 12>;
  declare selImg: Image;
  declare rotationImg?: Image;
  declare rewardDetailLabel?: Label;
  /** The log of prizes, which some wheels don't keep. */
  declare logScroller?: Scroller;
  protected readonly playback = new Playback(this, () => this.redraw());
  /** The side of the mark, where it is not a little larger than the prize. */
  protected readonly frameSize?: (slot: number) => number;
  /** The scale of the light on a prize; left out, it follows from the size of the cell. */
  protected readonly lightScale?: (cell: ItemCell) => number;
  private readonly log = new ArrayCollection<Messages['TreasureLogEntry']>();
  /** The activity whose log is up to date; 0 for none. */
  private logOf = 0;
  private spin!: WheelSpin;
  /** The prizes that the cells show. A draw is played on them even if the plan has changed meanwhile. */
  private onWheel?: readonly Place[];

  /** Sent with every draw. */
  abstract readonly activityId: number;
  protected abstract get places(): readonly Place[];
  /** Whether the pointer runs to the prize that the server has told; on other wheels it runs first and asks then. */
  protected abstract get asksFirst(): boolean;
  protected abstract openRules(): void;
  /** The prize as the wheel shows it; some wheels show another item than the one that they bring. */
  protected shownAs(prize: ItemRecord): ItemRecord {
    return prize;
  }

  /** A draw is not answered yet. */
  get treasureLock(): boolean {
    return this.playback.busy;
  }
  protected get cells(): readonly ItemCell[] {
    return this.rewardCompList;
  }

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.bindLink(this.rewardDetailLabel, () => this.openRules());
    if (this.rotationImg) this.rotationImg.visible = false;
    const { cells, frameSize } = this;
    const pointer = this.asksFirst ? this.rotationImg : undefined;
    this.spin = new WheelSpin({ panel: this, cells, frame: this.selImg, pointer, ...(frameSize && { frameSize }) });
    cells.forEach((cell, slot) => this.bindTap(cell, () => UIUtil.loadCommonItemTip(this.onWheel![slot]!.reward[0]!), false));
    if (this.logScroller) this.bindList(this.logScroller, { dp: this.log, ir: TreasureLogItem_IR, irsn: 'treasurelog_item' });
    this.showRewards();
    this.reqLogListAndRefresh();
  }
  private showRewards(): void {
    const { places } = this;
    if (JSON.stringify(places) === JSON.stringify(this.onWheel)) return;
    this.onWheel = places;
    this.cells.forEach((cell, slot) => this.showReward(cell, places[slot]));
  }
  private showReward(cell: ItemCell, { reward: [itemId = 0, count = 0], light }: Place = EMPTY): void {
    cell.visible = itemId > 0;
    removeSparkle(cell);
    if (!cell.visible) return;
    UIUtil.initRewardItem1(cell, itemId, count);
    cell.nameLabel.visible = false;
    if (light) sparkle(cell, light, this.lightScale?.(cell));
  }

  protected override regNetMsgHdlrs(): void {
    this.addNetMsgHdlr(NetMsg_ACTIVITY_onTreasureAward, () => {
      this.logOf = 0;
      this.playback.redraw();
    });
    for (const id of openChanges) this.addNetMsgHdlr(id, () => this.playback.redraw());
  }
  private redraw(): void {
    this.showRewards();
    this.refresh();
    if (this.logOf !== this.activityId && this.shown) this.reqLogListAndRefresh();
  }
  override onSubTabIn(): void {
    if (this.skinComplete && this.logOf !== this.activityId) this.playback.redraw();
  }
  reqLogListAndRefresh(): void {
    const { activityId } = this;
    this.logOf = activityId;
    if (this.logScroller) this.requestMsg(NetMsg_ACTIVITY_TreasureInfo, { activityId }, ({ record }) => this.log.replaceAll([...record]));
  }

  /** Draws; whoever calls has seen to the price. */
  protected turn(costType: number, count: number): void {
    const { spin, playback } = this;
    const shown = this.onWheel!.map(({ reward }) => reward);
    const ask = { activityId: this.activityId, param1: costType, param2: count };
    const stop = (): void => spin.stop();
    if (this.asksFirst) draw(playback, ask, (drawn, done) => spin.spinTo(drawn.itemList.map(this.shownAs), shown, () => (stop(), done())), stop);
    else playback.run({ play: (_, done) => spin.spin(() => (stop(), done())), stop }, () => draw(playback, ask));
  }
}
