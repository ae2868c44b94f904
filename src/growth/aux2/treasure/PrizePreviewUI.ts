/*
 * Shows groups of prizes in one scroller under two tabs. A subclass gives the tab ids and builds
 * the groups; selTab turns the chosen tab into a kind and stacks that kind's groups.
 */
import { type Tab, TabHubUI } from '../../../app/TabHubUI';
import { type PrizeGroupUI, stackPrizeGroups } from '../../../common/lists/PrizeGroupUI';
import type { Button, Scroller } from '../../../platform/ui/controls';
import { type Prize, type PrizeKind, Prizes_Advanced, Prizes_Ordinary } from './PrizeViewCfg';

/** What ordinary and advanced calls for companions can bring. */
export abstract class PrizePreviewUI extends TabHubUI<{ tabType?: number } | void> {
  declare ordinaryBtn: Button;
  declare goldBtn: Button;
  declare totalScroller: Scroller;
  protected abstract readonly tabIds: { readonly ordinary: number; readonly gold: number };

  protected abstract groups(kind: PrizeKind): PrizeGroupUI<Prize>[];

  protected createTabs(): readonly Tab[] {
    return [
      { id: this.tabIds.ordinary, button: this.ordinaryBtn },
      { id: this.tabIds.gold, button: this.goldBtn },
    ];
  }
  /**
   * Opened without data, or with data that lacks tabType, the panel starts on the ordinary tab.
   */
  protected get firstTab(): number {
    return this.data?.tabType ?? this.tabIds.ordinary;
  }
  /**
   * The tab is compared before and after the base call, so a choice that leaves tabType as it was
   * does not build the groups again.
   */
  override selTab(tabType: number): void {
    const former = this.tabType;
    super.selTab(tabType);
    if (this.tabType !== former)
      stackPrizeGroups(this.totalScroller, this.groups(this.tabType === this.tabIds.gold ? Prizes_Advanced : Prizes_Ordinary));
  }
}
