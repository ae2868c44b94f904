import { Activity_FestivalWishTree, Activity_WonderfulWishTree } from '../../../ids/activities';
import { NetMsg_ACTIVITY_onTreasureAward } from '../../../ids/netMessages';
import { single } from '../../../platform/single';
import { payGold } from '../../../shop/pay';
import { drawOnce } from '../../base/draw/Playback';
import { FWActivityUtil } from '../../base/FWActivityUtil';
import type { BoardPrize, DrawWay } from './drawBoard';
import { festivalFirst } from './festivalFirst';
import { WishTreeCfg } from './WishTreeCfg';

/** A tree that grants wishes for gold. */
export class WishTreeMgr {
  static ins = single(() => new WishTreeMgr());

  getActivityId = (): number => festivalFirst(Activity_FestivalWishTree, Activity_WonderfulWishTree).id;
  getShowRewards = (plan: number): BoardPrize[] => WishTreeCfg.ins().getItemsByPlanId(plan, this.getActivityId());
  /** Sends a draw. Its prizes are listed by whoever hears of draws. */
  reqDraw({ needGold, times }: DrawWay): void {
    payGold(needGold, () => drawOnce(NetMsg_ACTIVITY_onTreasureAward, { activityId: this.getActivityId(), param2: times }));
  }
  isOpen = (showTip = false): boolean => FWActivityUtil.isOpen(Activity_FestivalWishTree, Activity_WonderfulWishTree, showTip);
  /** No badge: wishes always cost gold. */
  isShowDot = (): boolean => false;
}
