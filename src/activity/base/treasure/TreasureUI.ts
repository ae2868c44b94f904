/*
 * Hosts the treasure wheel as its single tab, and starts on the tab the caller names, or on the
 * wheel when none is given.
 */
import { type Tab, TabHubUI } from '../../../app/TabHubUI';
import { SubTreasureUI } from './SubTreasureUI';
import { Tab_Treasure } from './treasureTabs';

/** Around the treasure wheel. */
export class TreasureUI extends TabHubUI<{ tabType: number } | void> {
  readonly pskinName = 'treasureUISkin';

  protected override createTabs(): Tab[] {
    return [{ id: Tab_Treasure, button: undefined, page: () => new SubTreasureUI() }];
  }
  protected override get firstTab(): number {
    return this.data?.tabType ?? Tab_Treasure;
  }
}
