import { type EventResult, EventResultUI, toRewards } from '../../../common/event/EventResultUI';
import type { Messages } from '../../../ids/messages';

const MAX_RANK = 200;

/** How the XLSL event ended for the role. */
export class XLSLRewardUI extends EventResultUI<{ xiuluo_end_nty: Messages['KFXiuluoEndNty'] }> {
  override readonly pskinName = 'xlslRewardUISkin';

  protected override result(): EventResult {
    const { rank, score, scoreRewards, campRewards } = this.data.xiuluo_end_nty;
    return { own: { rank, lastRank: MAX_RANK, score }, rewards: [toRewards(scoreRewards), toRewards(campRewards)] };
  }
}
