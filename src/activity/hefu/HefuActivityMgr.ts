import type { Messages } from '../../ids/messages';
import { singleState } from '../../platform/single';

/** What the role has of the activities after a merge of servers. pending: nearly all */
export class HefuActivityMgr {
  static ins = singleState(() => new HefuActivityMgr());
  /** The growth fund is bought. */
  getIsInvested(): boolean {
    return false;
  }
  getRankList(_activityId: number): readonly Messages['ActivityRankRow'][] {
    return [];
  }
  clear(): void {}
}
