/*
 * Offers wishes for gold on a board of prizes. Ways and prizes are looked up in the plan of the
 * manager's activity, the same one that the request names, so price and draw agree even if the
 * page was opened for the other twin. Payment and request are left to the manager.
 */
import { openPanel } from '../../../common/openPanel';
import { Activity_FestivalWishTree } from '../../../ids/activities';
import { Panel_SysDescScrollerUI } from '../../../ids/panels';
import type { Label } from '../../../platform/ui/controls';
import { act } from '../../base/act';
import type { BoardPrize, DrawWay } from './drawBoard';
import { DrawBoardUI } from './DrawBoardUI';
import { WishTreeCfg } from './WishTreeCfg';
import { WishTreeMgr } from './WishTreeMgr';

/** Wishes, for gold. */
export class SubWishTreeUI extends DrawBoardUI {
  readonly pskinName = 'resource/custom_skins/subWishTreeUISkin.exml';
  declare showLab: Label;
  protected readonly activityId = this.data?.activityId ?? Activity_FestivalWishTree;

  /** That of the twin from which wishes are drawn, while both run. */
  private get plan(): number {
    return act(WishTreeMgr.ins().getActivityId()).plan();
  }
  protected override get ways(): DrawWay[] {
    return WishTreeCfg.ins().getDrawWaysByPlanId(this.plan);
  }
  protected override get board(): BoardPrize[] {
    return WishTreeMgr.ins().getShowRewards(this.plan);
  }
  protected override initCommon(): void {
    super.initCommon();
    // The key is built on the tap, so it follows the plan: plan 2 opens `wish_tree_desc2`.
    this.bindLink(this.showLab, () => openPanel(Panel_SysDescScrollerUI, { key: `wish_tree_desc${this.plan}` }));
  }
  protected override draw(way: DrawWay): void {
    WishTreeMgr.ins().reqDraw(way);
  }
}
