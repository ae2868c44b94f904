import { Activity_FestivalCelebrationRank, Activity_FestivalWishRank } from '../../ids/activities';
import { ActivityListUtil } from '../base/ActivityListUtil';

/** The ranks of festivals, the one that the HUD prefers first. */
const RANKS = [Activity_FestivalCelebrationRank, Activity_FestivalWishRank];

/** The hub of festivals. pending: all but its rank */
export class FestivalActivityUtil {
  /** 0 for none. */
  static getShowRankActivityId(): number {
    return RANKS.find((id) => ActivityListUtil.checkActivityOpen(id)) ?? 0;
  }
}
