import { type EventResult, EventResultUI, toRewards } from '../../../common/event/EventResultUI';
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
    const lettering = BLCXUtil.getWinImgStr(this.data.act_end_nty.winCamp);
    this.winImg.source = lettering && `resource/ui/meishuzi/${lettering}.png`;
  }
}
