/*
 * Shows three pages, the ranking, the season's rewards and the score rewards, above the role's own
 * place and score. Setting up the panel requests the ranking, and every page is guarded until the
 * request has come back. Both of its callbacks lead to showTabs, which lifts the guard and selects
 * the page that the opener asked for, or else the ranking.
 */
import { type Tab, TabHubUI } from '../../../app/TabHubUI';
import { SN } from '../../../boot/SN';
import { NetMsg_KFBZ_RankReward } from '../../../ids/netMessages';
import type { Button, Group, Label } from '../../../platform/ui/controls';
import { SubKfbzRankUI } from './SubKfbzRankUI';
import { SubKfbzRewardUI, SubKfbzScoreRewardUI } from './rewardPages';

const Tab_Rank = 568;
const Tab_SeasonReward = 569;
const Tab_ScoreReward = 570;

/** The ranking of the sea battle, and what places and the season bring. */
export class KfbzRankRewardUI extends TabHubUI<{ tabType?: number } | void> {
  readonly pskinName = 'kfbzRankRewardUISkin';
  declare rankBtn: Button;
  declare rewardBtn: Button;
  declare scoreRewardBtn: Button;
  /** The own place and score, with their captions. */
  declare selfGrp: Group;
  declare selfRankLabel: Label;
  declare selfScoreLabel: Label;
  /** The ranking has arrived, for which the pages wait. */
  private isAnswered = false;
  /**
   * No tab has the id 0, so none is named as the first; showTabs chooses one later.
   */
  protected readonly firstTab = 0;

  protected override createTabs(): Tab[] {
    const guard = (): boolean => this.isAnswered;
    return [
      { id: Tab_Rank, button: this.rankBtn, page: () => new SubKfbzRankUI(), guard },
      { id: Tab_SeasonReward, button: this.rewardBtn, page: () => new SubKfbzRewardUI(), guard },
      { id: Tab_ScoreReward, button: this.scoreRewardBtn, page: () => new SubKfbzScoreRewardUI(), guard },
    ];
  }
  protected override initCommon(): void {
    super.initCommon();
    this.selfRankLabel.text = SN.GS('rank_not_listed');
    this.requestMsg(
      NetMsg_KFBZ_RankReward,
      undefined,
      ({ myRank, myScore }) => {
        // A place of 0 keeps the text for a role that is not listed, while a score of 0 is written
        // out.
        if (myRank) this.selfRankLabel.text = String(myRank);
        this.selfScoreLabel.text = String(myScore);
        this.showTabs();
      },
      () => this.showTabs(),
    );
  }
  private showTabs(): void {
    // Must come before selTab, as the guards read this flag.
    this.isAnswered = true;
    this.selTab(this.data?.tabType ?? Tab_Rank);
  }
  override selTab(tabType: number): void {
    super.selTab(tabType);
    // Reads the tab that is current after the base method has run, not the one asked for. The own
    // place and score are hidden only on the season's page.
    this.selfGrp.visible = this.tabType !== Tab_SeasonReward;
  }
}
