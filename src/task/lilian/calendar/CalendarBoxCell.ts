/*
 * Draws one daily box with its item, the points it needs and a mark for its state. It keeps no
 * state of its own, so the owner must call show again when points or claims change, and must bind
 * the tap itself.
 */
import type { ItemCell } from '../../../common/item/ItemCell';
import * as UIUtil from '../../../common/UIUtil';
import { Component, type Image, type Label } from '../../../platform/ui/controls';
import { ActivityCalendarCfg } from './ActivityCalendarCfg';
import { dailyBoxes } from './calendarLists';

/** One of the boxes for today's points. */
export class CalendarBoxCell extends Component {
  declare rewardComp: ItemCell;
  declare needLabel: Label;
  declare hasDrawImg: Image;
  declare dotImg: Image;

  constructor() {
    super();
    this.skinName = 'calendarBoxCellSkin';
  }
  show(rewardId: number): void {
    const reward = ActivityCalendarCfg.ins().getReward(rewardId);
    this.visible = !!reward;
    if (!reward) return;
    UIUtil.initRewardItem1(this.rewardComp, reward[0], reward[1]);
    this.rewardComp.nameLabel.visible = false;
    this.needLabel.text = String(ActivityCalendarCfg.ins().getAcitive(rewardId) ?? '');
    const state = dailyBoxes.state(rewardId);
    // The states exclude each other, so at most one mark is visible; a locked box has neither.
    this.hasDrawImg.visible = state === 'taken';
    this.dotImg.visible = state === 'ready';
  }
}
