import { type Tab, TabHubUI } from '../../../app/TabHubUI';
import { stackPrizeGroups } from '../../../common/lists/PrizeGroupUI';
import type { Button, Scroller } from '../../../platform/ui/controls';
import { Prizes_Advanced, Prizes_Ordinary, TianxianGroupUI, tianxianPrizes } from './TianxianGroupUI';

const Tab_Ordinary = 486;
const Tab_Advanced = 487;

/** What the draws for tianxian can bring. */
export class TianxianTreasurePreviewUI extends TabHubUI<{ tabType?: number } | void> {
  readonly pskinName = 'tianxianxiafanRewardUISkin';
  declare ordinaryBtn: Button;
  declare goldBtn: Button;
  declare totalScroller: Scroller;

  protected createTabs(): readonly Tab[] {
    return [
      { id: Tab_Ordinary, button: this.ordinaryBtn },
      { id: Tab_Advanced, button: this.goldBtn },
    ];
  }
  protected get firstTab(): number {
    return this.data?.tabType ?? Tab_Ordinary;
  }
  override selTab(tabType: number): void {
    const former = this.tabType;
    super.selTab(tabType);
    if (this.tabType !== former) this.refreshTotalScroller();
  }
  private refreshTotalScroller(): void {
    const groups = tianxianPrizes(this.tabType === Tab_Ordinary ? Prizes_Ordinary : Prizes_Advanced);
    stackPrizeGroups(
      this.totalScroller,
      groups.map((group) => new TianxianGroupUI(group)),
    );
  }
}
