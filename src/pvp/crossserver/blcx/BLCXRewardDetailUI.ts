import { PanelUILayer } from '../../../app/PanelUILayer';
import { type Tab, TabHubUI } from '../../../app/TabHubUI';
import { CommonRewardPreviewItem_IR, CommonRewardRankItem_IR } from '../../../common/item/rewardRows';
import { Badge } from '../../../ids/badges';
import { ArrayCollection, type Button, type Scroller } from '../../../platform/ui/controls';
import { VerticalLayout } from '../../../platform/ui/layouts';
import { BLCXCfg } from './BLCXCfg';
import { SubBLCXRewardDefUI } from './SubBLCXRewardDefUI';

const Tab_Preview = 571;
const Tab_Rank = 572;
const Tab_Defence = 573;

/** What the siege brings: to all, for places, and to the server of the first. */
export class BLCXRewardDetailUI extends TabHubUI<{ tabType?: number } | void> {
  readonly pskinName = 'blcxRewardDetailUISkin';
  declare previewBtn: Button;
  declare rankBtn: Button;
  declare defBtn: Button;
  protected override readonly tabSound = false;

  protected createTabs(): readonly Tab[] {
    return [
      { id: Tab_Preview, button: this.previewBtn, page: () => new SubBLCXRewardPreUI() },
      { id: Tab_Rank, button: this.rankBtn, page: () => new SubBLCXRewardRankUI() },
      { id: Tab_Defence, button: this.defBtn, dot: Badge.BLCXRewardDef, page: () => new SubBLCXRewardDefUI() },
    ];
  }
  protected get firstTab(): number {
    return this.data?.tabType ?? Tab_Preview;
  }
}

export class SubBLCXRewardPreUI extends PanelUILayer {
  readonly pskinName = 'subBLCXRewardPreUISkin';
  declare rewardScroller: Scroller;

  protected override initCommon(): void {
    const cfg = BLCXCfg.ins();
    const shown = cfg.getActivityRewardIds().filter((id) => !cfg.isActivityRewardInVisible(id));
    const rows = shown.map((id) => ({ reward: cfg.getActivityReward(id), rewardDesc: cfg.getActivityRewardDesc(id) }));
    this.bindList(this.rewardScroller, {
      dp: new ArrayCollection(rows),
      ir: CommonRewardPreviewItem_IR,
      irsn: 'common_reward_preview_item',
      layout: new VerticalLayout({ gap: 4 }),
    });
  }
}

export class SubBLCXRewardRankUI extends PanelUILayer {
  readonly pskinName = 'subBLCXRewardRankUISkin';
  /** The rewards of the attackers; the next list has those of the defenders. */
  declare rewardScroller1: Scroller;
  declare rewardScroller2: Scroller;

  protected override initCommon(): void {
    const cfg = BLCXCfg.ins();
    this.showPlaces(
      this.rewardScroller1,
      cfg.getActRankRewardIds().map((id) => ({ reward: cfg.getActRankReward(id), rewardDesc: cfg.getActRankRewardDesc(id) })),
    );
    this.showPlaces(
      this.rewardScroller2,
      cfg.getDefRankRewardIds().map((id) => ({ reward: cfg.getDefRankReward(id), rewardDesc: cfg.getDefRankRewardDesc(id) })),
    );
  }
  private showPlaces(scroller: Scroller, rows: readonly Omit<CommonRewardRankItem_IR['data'], 'index'>[]): void {
    this.bindList(scroller, {
      dp: new ArrayCollection(rows.map((row, i) => ({ ...row, index: i + 1 }))),
      ir: CommonRewardRankItem_IR,
      irsn: 'common_reward_rank_item',
      layout: new VerticalLayout({ gap: 4 }),
    });
  }
}
