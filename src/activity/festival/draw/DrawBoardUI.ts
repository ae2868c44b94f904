/*
 * Lays prizes out on a board with three draw buttons and a countdown to the activity's end, and
 * leaves the prizes, prices and the draw itself to subclasses. Taps and the countdown are bound in
 * initCommon, while refresh stores the board in a field that both the cells and their tips read.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import type { ItemCell } from '../../../common/item/ItemCell';
import { loadCommonItemTip } from '../../../common/item/uiItemTip';
import { toCountDownTimeStr_Long } from '../../../common/timeTexts';
import type { Button, Label, Parts } from '../../../platform/ui/controls';
import { act } from '../../base/act';
import type { TabData } from '../../base/activityTabs';
import type { BoardPrize, DrawWay } from './drawBoard';
import { showPrize } from './showPrize';

/** A page with prizes on their places, and one, ten or fifty draws for gold. */
export abstract class DrawBoardUI extends PanelUILayer<TabData | void> {
  declare itemList: Parts<ItemCell, 1, 0>;
  declare costOneLab: Label;
  declare costTenLab: Label;
  declare costFiftyLab: Label;
  declare buyOneBtn: Button;
  declare buyTenBtn: Button;
  declare buyFiftyBtn: Button;
  declare leftTimeLab: Label;
  private prizes: readonly (BoardPrize | undefined)[] = [];

  protected abstract readonly activityId: number;
  protected abstract get ways(): readonly DrawWay[];
  /** The prizes by their places. */
  protected abstract get board(): readonly (BoardPrize | undefined)[];
  protected abstract draw(way: DrawWay): void;

  protected override initCommon(): void {
    // Places count from 1, so the cell at index i belongs to prizes[i + 1]. The entry is looked up
    // at the tap, which makes the tip match the last refresh.
    this.itemList.forEach((cell, i) => this.bindTap(cell, () => loadCommonItemTip(this.prizes[i + 1]!.id), false));
    // Button i draws with ways[i], so subclasses must give three ways in the order one, ten,
    // fifty.
    [this.buyOneBtn, this.buyTenBtn, this.buyFiftyBtn].forEach((button, i) => this.bindTap(button, () => this.draw(this.ways[i]!)));
    this.countdown(
      this.leftTimeLab,
      () => act(this.activityId).endTime(),
      (seconds) => toCountDownTimeStr_Long(Math.floor(seconds)),
    );
  }
  protected override refresh(): void {
    const { ways } = this;
    this.prizes = this.board;
    this.itemList.forEach((cell, i) => showPrize(cell, this.prizes[i + 1]));
    // A way without a price leaves its label empty, while a price of 0 still shows as 0.
    [this.costOneLab, this.costTenLab, this.costFiftyLab].forEach((label, i) => (label.text = String(ways[i]!.needGold ?? '')));
    [this.buyOneBtn, this.buyTenBtn, this.buyFiftyBtn].forEach((button, i) => (button.label = String(ways[i]!.getCoin)));
  }
}
