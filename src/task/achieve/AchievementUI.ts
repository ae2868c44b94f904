/*
 * Offers the achievement list and the share page as two tabs of one panel. Each page is given as a
 * function that makes it, and the first tab alone carries a badge.
 */
import { type Tab, TabHubUI } from '../../app/TabHubUI';
import { Badge } from '../../ids/badges';
import type { Button } from '../../platform/ui/controls';
import { Tab_Achievement, Tab_Share } from './achievementTabs';
import { SubAchievementUI } from './SubAchievementUI';
import { SubShareUI } from './SubShareUI';

/** Long-running goals, and what sharing them brings. */
export class AchievementUI extends TabHubUI<{ tabType?: number } | void> {
  readonly pskinName = 'achievementUISkin';
  declare achievementBtn: Button;
  declare shareBtn: Button;

  protected override get firstTab(): number {
    // A tabType of 0 falls back to the achievement list just as a missing one does.
    return this.data?.tabType || Tab_Achievement;
  }
  protected override createTabs(): Tab[] {
    return [
      { id: Tab_Achievement, button: this.achievementBtn, dot: Badge.AchievementReward, page: () => new SubAchievementUI() },
      { id: Tab_Share, button: this.shareBtn, page: () => new SubShareUI() },
    ];
  }
}
