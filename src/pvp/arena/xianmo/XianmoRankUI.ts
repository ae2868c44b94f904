/*
 * Joins three pages under one panel: the ranking of the players, their rewards and the rewards of
 * the camps. TabHubUI gets a button and a page for each tab, and the panel's data may name the tab
 * to open first.
 */
import { type Tab, TabHubUI } from '../../../app/TabHubUI';
import type { Button } from '../../../platform/ui/controls';
import { SubXianmoCampRewardUI } from './SubXianmoCampRewardUI';
import { SubXianmoPersonalRankUI } from './SubXianmoPersonalRankUI';
import { SubXianmoPersonalRewardUI } from './SubXianmoPersonalRewardUI';

const Tab_PersonalRank = 638;
const Tab_PersonalReward = 639;
const Tab_CampReward = 640;

/** The rankings of the camp fight, and what they bring. */
export class XianmoRankUI extends TabHubUI<{ tabType?: number } | void> {
  readonly pskinName = 'xianmoRankUISkin';
  declare rankBtn: Button;
  declare rewardBtn: Button;
  declare campBtn: Button;
  protected override readonly tabSound = false;

  protected override get firstTab(): number {
    // Without data, without a tabType or with 0, the ranking of the players opens.
    return this.data?.tabType || Tab_PersonalRank;
  }
  /**
   * Each page is given as a function, so it is built when that function is called and not along
   * with this list.
   */
  protected override createTabs(): Tab[] {
    return [
      { id: Tab_PersonalRank, button: this.rankBtn, page: () => new SubXianmoPersonalRankUI() },
      { id: Tab_PersonalReward, button: this.rewardBtn, page: () => new SubXianmoPersonalRewardUI() },
      { id: Tab_CampReward, button: this.campBtn, page: () => new SubXianmoCampRewardUI() },
    ];
  }
}
