/*
 * Sets up the three tabs for season places, season rewards and daily rewards, and opens on the one
 * that the caller names.
 */
import { type Tab, TabHubUI } from '../../../app/TabHubUI';
import type { Button } from '../../../platform/ui/controls';
import { SubStrongestTeamDayRewardUI, SubStrongestTeamSeasonRewardUI } from './SubStrongestTeamDanRewardUI';
import { SubStrongestTeamRankUI } from './SubStrongestTeamRankUI';
import { Tab_DayReward, Tab_SeasonRank, Tab_SeasonReward } from './teamPanels';

/** The places of the season, and what places and grades bring. */
export class StrongestTeamRankRewardUI extends TabHubUI<{ tabType?: number } | void> {
  readonly pskinName = 'strongestTeamRankRewardUISkin';
  declare rankBtn: Button;
  declare seasonBtn: Button;
  declare dayBtn: Button;

  protected override get firstTab(): number {
    // Opening without data, or with a tabType of 0, leads to the season's places.
    return this.data?.tabType || Tab_SeasonRank;
  }
  /**
   * Each entry holds a function that makes its page, so building this list creates none of the
   * pages.
   */
  protected override createTabs(): Tab[] {
    return [
      { id: Tab_SeasonRank, button: this.rankBtn, page: () => new SubStrongestTeamRankUI() },
      { id: Tab_SeasonReward, button: this.seasonBtn, page: () => new SubStrongestTeamSeasonRewardUI() },
      { id: Tab_DayReward, button: this.dayBtn, page: () => new SubStrongestTeamDayRewardUI() },
    ];
  }
}
