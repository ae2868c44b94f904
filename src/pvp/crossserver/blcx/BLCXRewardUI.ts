import { type EventResult, EventResultUI, toRewards } from '../../../common/event/EventResultUI';
import { lettering } from '../../../common/picture';
import type { Messages } from '../../../ids/messages';
import type { Image } from '../../../platform/ui/controls';
import { BLCXUtil } from './BLCXUtil';

/** Which camp has won the siege, and what it and the role got. */
export class BLCXRewardUI extends EventResultUI<{ act_end_nty: Messages['BlcxEndNty'] }> {
  override readonly pskinName = 'blcxRewardUISkin';
  declare winImg: Image;

  protected override result(): EventResult {
    const { campReward, personalRewards } = this.data.act_end_nty;
    return { rewards: [toRewards(campReward), toRewards(personalRewards)] };
  }
  protected override refresh(): void {
    super.refresh();
    this.winImg.source = lettering(BLCXUtil.getWinImgStr(this.data.act_end_nty.winCamp));
  }
}
