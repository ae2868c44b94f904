/*
 * Plays a sound and lists the items that a gain message reports, until the player taps the
 * background or the confirm button. The message is turned into item records once, while the panel
 * is set up, and each record is drawn by a GainedItem_IR.
 */
import { PanelUILayer } from '../../app/PanelUILayer';
import type { Messages } from '../../ids/messages';
import { Sound_RewardPanel } from '../../ids/sounds';
import { SN } from '../../boot/SN';
import { ArrayCollection, type Button, type Image, type List } from '../../platform/ui/controls';
import { TileLayout } from '../../platform/ui/layouts';
import type { ItemRecord } from '../item/records';
import { RewardItemUtil } from '../item/RewardItemUtil';
import { GainedItem_IR } from './GainedItem_IR';

/**
 * The side padding applies to the whole grid, the gaps only between its cells.
 */
const FIVE_COLUMNS = { requestedColumnCount: 5, horizontalGap: 26, verticalGap: 10, paddingLeft: 12, paddingRight: 12 };

/** What a sweep or a quick fight has brought. */
export class GainRewardUI extends PanelUILayer<{ fightType: number; gainTipsNty?: Messages['GainTipsNty'] }> {
  readonly pskinName = 'battleGainRewardUISkin';
  declare bkImg?: Image;
  declare rewardList: List<ItemRecord>;
  declare confirmBtn: Button;

  protected override initCommon(): void {
    SN.playEffect(Sound_RewardPanel);
    this.closesOnTap(this.bkImg);
    this.bindTap(this.confirmBtn, () => this.close());
    const { gainTipsNty } = this.data;
    // The message is optional: without it the panel still opens, with an empty list.
    const dp = new ArrayCollection(gainTipsNty ? RewardItemUtil.getItemListByAwardTips(gainTipsNty) : []);
    this.bindList(this.rewardList, { dp, ir: GainedItem_IR, irsn: 'reward_item01', layout: new TileLayout(FIVE_COLUMNS) });
  }
}
