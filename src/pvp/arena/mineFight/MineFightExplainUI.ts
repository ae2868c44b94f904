/*
 * Lists the power tiers of the kind of mine chosen in the base panel, with the reward of each. The
 * list holds only table ids, and each row looks up its own tier.
 */
import * as UIUtil from '../../../common/UIUtil';
import { ArrayCollection, ItemRenderer, type Label, type Scroller } from '../../../platform/ui/controls';
import { showRankReward } from '../rewardRow';
import { MineFightCfg } from './MineFightCfg';
import { MineKindsUI } from './MineKindsUI';

/** What a team brings home, by its power. */
export class MineFightExplainUI extends MineKindsUI {
  readonly pskinName = 'mineFightExplainUISkin';
  declare tierScroller: Scroller;
  private readonly tiers = new ArrayCollection<number>();

  protected override initCommon(): void {
    super.initCommon();
    this.bindList(this.tierScroller, { dp: this.tiers, ir: MineFightExplainItem_IR, irsn: 'mineFightExplain_item' });
  }
  protected override refresh(): void {
    // The base class refreshes first, then the tiers are read for the kind that holds by now.
    super.refresh();
    this.tiers.source = MineFightCfg.ins().getExplainByType(this.kind);
  }
}

export class MineFightExplainItem_IR extends ItemRenderer<number> {
  declare lvLabel: Label;
  declare fcLabel: Label;
  declare rewardScroller: Scroller;

  override dataChanged(): void {
    // An id without a table row leaves a power of 0 and an empty reward list instead of an error.
    const tier = MineFightCfg.ins().getExplainDataById(this.data);
    this.lvLabel.text = String(tier?.floor ?? '');
    this.fcLabel.text = UIUtil.getShortFcValueStr(tier?.enegy ?? 0);
    showRankReward(this.rewardScroller, tier?.display_reward ?? []);
  }
}
