/*
 * Fills the two-tab prize preview with the tianxian tables: tab 486 shows the ordinary prizes, tab
 * 487 the advanced ones.
 */
import { PrizePreviewUI } from './PrizePreviewUI';
import { type PrizeKind, Prizes_Advanced } from './PrizeViewCfg';
import { TianxianGroupUI } from './TianxianGroupUI';
import { TianxianTreasureCfg } from './TianxianTreasureCfg';

/** What the draws for tianxian can bring. */
export class TianxianTreasurePreviewUI extends PrizePreviewUI {
  readonly pskinName = 'tianxianxiafanRewardUISkin';
  protected readonly tabIds = { ordinary: 486, gold: 487 };

  /**
   * Makes one panel per group number, in the order the table gives them; a table without groups
   * yields an empty list.
   */
  protected groups(kind: PrizeKind): TianxianGroupUI[] {
    const cfg = TianxianTreasureCfg.ins();
    const types = kind === Prizes_Advanced ? cfg.getAdvancedTianxianTypes() : cfg.getOrdinaryTianxianTypes();
    return types.map((type) => new TianxianGroupUI(cfg.prizeGroup(kind, type)));
  }
}
