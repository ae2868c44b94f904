/*
 * Lists the functions that the carnival features today and leads to each by a tap on its row,
 * while one larger button leads to the first of them. The ids are picked once and feed the list as
 * well as the button. A row and the button go through the same goTo, so a change to the jump
 * affects both.
 */
import { PanelRow } from '../../../app/PanelRow';
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SysFuncSkipCfg } from '../../../app/sys/SysFuncSkipCfg';
import { SysFuncSkipUtil } from '../../../app/sys/SysFuncSkipUtil';
import { toCountDownTimeStr_Detail } from '../../../common/timeTexts';
import { Activity_HefuRewardCarnival } from '../../../ids/activities';
import { Sound_BtnTap } from '../../../ids/sounds';
import { ArrayCollection, type Button, type Image, type Label, type Scroller } from '../../../platform/ui/controls';
import { act } from '../../base/act';
import type { TabData } from '../../base/activityTabs';
import { RewardCarnivalCfg } from './RewardCarnivalCfg';
import { RewardCarnivalUtil } from './RewardCarnivalUtil';

interface Feature {
  /** The place in the list, from 0. */
  order: number;
  id: number;
}
/** Pixels by which each picture stands further to the right than the one above. */
const SLANT = 12;

function goTo(id: number): void {
  const skipId = RewardCarnivalCfg.ins().getSkipId(id);
  // A missing skip id or one of 0 means there is no way to go, and the tap does nothing.
  if (skipId) SysFuncSkipUtil.sysFuncSkipToUILayer(SysFuncSkipCfg.ins().getType(skipId));
}

export class RewardCarnivalItem_IR extends PanelRow<Feature> {
  declare iconImg: Image;
  private restingX = 0;

  protected override onUIComplete(): void {
    // Has to be read before dataChanged moves the picture, or the shift would become part of the
    // resting place.
    this.restingX = this.iconImg.x;
    // The id is read at the tap, not at binding, so a row that was given other data leads to the
    // right place.
    this.bindTap(this, () => goTo(this.data.id));
  }
  override dataChanged(): void {
    this.iconImg.source = RewardCarnivalCfg.ins().getIcon(this.data.id);
    // Counted from the resting place and not from the current x, so repeated data does not push
    // the picture further: order 0 stays put, order 3 stands 36 pixels to the right.
    this.iconImg.x = this.restingX + SLANT * this.data.order;
  }
}

/** What brings more than usual today, and the ways there. The page keeps the day on which it was opened. */
export class SubRewardCarnivalUI extends PanelUILayer<TabData> {
  readonly pskinName = 'subRewardCarnivalUISkin';
  declare descBtn: Button;
  declare goBtn: Button;
  declare itemScroller: Scroller;
  declare timeTickLabel: Label;
  protected override readonly descKey = 'hefu_rewardcarnival_desc';
  protected override readonly descSound = Sound_BtnTap;
  private readonly featured = RewardCarnivalUtil.getFeatured();

  protected override initCommon(): void {
    const rows = this.featured.map((id, order) => ({ order, id }));
    this.bindList(this.itemScroller, { dp: new ArrayCollection(rows), ir: RewardCarnivalItem_IR, irsn: 'hefu_rewardcarnival_item' });
    // With nothing featured the id becomes 0, which switches the button off.
    const [first = 0] = this.featured;
    this.goBtn.enabled = first > 0;
    this.bindTap(this.goBtn, () => goTo(first));
    this.countdown(this.timeTickLabel, () => act(Activity_HefuRewardCarnival).endTime(), toCountDownTimeStr_Detail);
  }
}
