/*
 * Builds a panel of four tabs, three of which share one page class and differ only in the type
 * they hand to it. The fourth is the advice to read.
 */
import { type Tab, TabHubUI } from '../../app/TabHubUI';
import type { Button } from '../../platform/ui/controls';
import { Tab_Resources, Tab_Rewards, Tab_Strategy, Tab_Strengthen } from './adviceTabs';
import { SubStrategyTreeUI } from './SubStrategyTreeUI';
import { SubStrengthenUI } from './SubStrengthenUI';

/** What to do next: ways to grow, to resources and to rewards, and advice to read. */
export class StrengthenUI extends TabHubUI<{ tabType?: number } | void> {
  readonly pskinName = 'strengthenUISkin';
  declare strengthenBtn: Button;
  declare resourceBtn: Button;
  declare rewardBtn: Button;
  declare strategyBtn: Button;

  protected override get firstTab(): number {
    // Without a tabType, or with 0, the panel begins at the ways to grow stronger.
    return this.data?.tabType || Tab_Strengthen;
  }
  protected override createTabs(): Tab[] {
    // The tab id serves as the strengthenType too, so changing one of these ids also changes what
    // its page is asked to show.
    const ways = (id: number, button: Button): Tab => ({ id, button, page: () => new SubStrengthenUI({ strengthenType: id }) });
    return [
      ways(Tab_Strengthen, this.strengthenBtn),
      ways(Tab_Resources, this.resourceBtn),
      ways(Tab_Rewards, this.rewardBtn),
      { id: Tab_Strategy, button: this.strategyBtn, page: () => new SubStrategyTreeUI() },
    ];
  }
}
