/*
 * Turns the event's end message into the shape that the shared result panel shows: the own place,
 * counted up to MAX_RANK, the score, and two reward lists, score before camp.
 */
import { type EventResult, EventResultUI, toRewards } from '../../../common/event/EventResultUI';
import type { Messages } from '../../../ids/messages';
import { MAX_RANK } from './HJXBUtil';

/** How the HJXB event ended for the role. */
export class HJXBRewardUI extends EventResultUI<{ huanjing_end_nty: Messages['KFHuanjingEndNty'] }> {
  override readonly pskinName = 'hjxbRewardUISkin';

  protected override result(): EventResult {
    const { rank, score, scoreRewards, campRewards } = this.data.huanjing_end_nty;
    return { own: { rank, lastRank: MAX_RANK, score }, rewards: [toRewards(scoreRewards), toRewards(campRewards)] };
  }
}
