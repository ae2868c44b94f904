/*
 * Shows the tabs of purchaseFamily in one panel, limited to the activities that are open now.
 */
import { RankFamilyUI } from '../../kaifu/rank/RankFamilyUI';
import { LuckyPurchaseNewUtil } from './LuckyPurchaseNewUtil';
import { purchaseFamily } from './purchaseFamily';

/** The lucky purchase with its rewards. */
export class LuckyPurchaseNewUI extends RankFamilyUI {
  protected readonly family = purchaseFamily;

  override get pskinName(): string {
    return 'consumeRankUISkin';
  }
  protected override getActivityIds(): number[] {
    return LuckyPurchaseNewUtil.getOpenedActivityIds();
  }
  protected override askedTab(): number {
    // Without data, or with a tabType of 0, the first tab, 597, is used.
    return (this.data && this.data.tabType) || purchaseFamily.tabs[0]!;
  }
}
