/*
 * Shows the fish king ranking as a window of two tabs, one for the places and one for their
 * rewards. The ranking tab asks the server for the list when it is set up, but draws its rows from
 * `KuafuFisheryMgr`, which the ranking push fills; that same push is what it redraws on. The
 * reward tab builds its rows from the config once and waits for no message. The rows themselves
 * are drawn by the renderers in `fisheryRows.ts`.
 */
import { PanelUILayer } from '../../app/PanelUILayer';
import { type Tab, TabHubUI } from '../../app/TabHubUI';
import { placeText } from '../../common/rank/place';
import { NetMsg_KUAFUFISHERY_LookFishingScoreRank, NetMsg_KUAFUFISHERY_LookFishingScoreRankNty } from '../../ids/netMessages';
import { ArrayCollection, type Button, type Label, type Scroller } from '../../platform/ui/controls';
import { VerticalLayout } from '../../platform/ui/layouts';
import { KuafuFisheryFishRankItem_IR, KuafuFisheryRankRewardItem_IR } from './fisheryRows';
import { RankType_FishKing } from './KuafuFisheryBossUI';
import { KuafuFisheryCfg } from './KuafuFisheryCfg';
import { KuafuFisheryMgr } from './KuafuFisheryMgr';

const Tab_Rank = 524;
const Tab_Reward = 525;

/** Who has hurt the fish king most. */
export class SubKuafuFisheryRankUI extends PanelUILayer {
  static readonly OUT_OF_RANK = 50;
  readonly pskinName = 'subKuafuFisheryRankUISkin';
  protected override readonly redrawsOn = [NetMsg_KUAFUFISHERY_LookFishingScoreRankNty];
  declare rankScroller: Scroller;
  declare selfRankLabel: Label;
  declare selfScoreLabel: Label;
  private readonly ranks = new ArrayCollection<{ id: number; rank: number; name: string; score: number }>();

  protected override initCommon(): void {
    const layout = new VerticalLayout({ gap: 0 });
    this.bindList(this.rankScroller, { dp: this.ranks, ir: KuafuFisheryFishRankItem_IR, irsn: 'kuafufishery_fish_rank_item', layout });
    // The `ranks` of this reply are kept in `BattleStatistics` and not in the fishery manager, so
    // the callback leaves the list alone and writes just the role's own place and score again.
    this.requestMsg(NetMsg_KUAFUFISHERY_LookFishingScoreRank, { rankType: RankType_FishKing }, () => this.refreshSelf());
  }
  protected override refresh(): void {
    const ranks = KuafuFisheryMgr.ins().getKFFisheryRankInfo();
    // A new `source` replaces the rows as a whole, so a role that has dropped out of the ranking
    // leaves no row behind.
    this.ranks.source = ranks.map(({ roleId, rank, name, score }) => ({ id: roleId, rank, name, score }));
    this.refreshSelf();
  }
  private refreshSelf(): void {
    const mgr = KuafuFisheryMgr.ins();
    this.selfRankLabel.text = placeText(mgr.getSelfRank(), { to: SubKuafuFisheryRankUI.OUT_OF_RANK, ordinal: true });
    this.selfScoreLabel.text = String(mgr.getSelfScore());
  }
}

/** What that is worth. */
export class SubKuafuFisheryRewardUI extends PanelUILayer {
  readonly pskinName = 'subKuafuFisheryRewardUISkin';
  declare rewardScroller: Scroller;

  protected override initCommon(): void {
    // `rank` is the position of the reward row and not a place in the ranking: the third id gets
    // 3. The renderer picks the background by it, and looks up the text and the rewards by `id`.
    const dp = new ArrayCollection(
      KuafuFisheryCfg.ins()
        .getFishKingRankRewardIds()
        .map((id, i) => ({ id, rank: i + 1 })),
    );
    const layout = new VerticalLayout({ gap: 0 });
    this.bindList(this.rewardScroller, { dp, ir: KuafuFisheryRankRewardItem_IR, irsn: 'kuafufishery_fish_reward_item', layout });
  }
}

export class KuafuFisheryFishKingRankUI extends TabHubUI {
  readonly pskinName = 'kuafuFisheryFishKingRankUISkin';
  declare rankBtn: Button;
  declare rewardBtn: Button;
  protected readonly firstTab = Tab_Rank;

  protected override createTabs(): Tab[] {
    return [
      { id: Tab_Rank, button: this.rankBtn, page: () => new SubKuafuFisheryRankUI(), tellAgain: true },
      { id: Tab_Reward, button: this.rewardBtn, page: () => new SubKuafuFisheryRewardUI(), tellAgain: true },
    ];
  }
}
