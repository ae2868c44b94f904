/*
 * Lists what a week brings under two tabs, one for the segments and one for the places of last
 * week, with the role's own last standing beside them. The segment rows come straight from the
 * tables, while the places need the ranking that the server sends on request. Both kinds of row
 * share a base that shows a single reward cell.
 */
import { type RewardTab, RewardTableUI } from '../../../common/event/RewardTableUI';
import type { ItemCell } from '../../../common/item/ItemCell';
import type { RewardList } from '../../../common/item/records';
import { NetMsg_KINGFIGHT_KingFightRank } from '../../../ids/netMessages';
import type { Button, Image, Label } from '../../../platform/ui/controls';
import { RewardCellsRow } from '../../../pve/RewardCellsRow';
import { KingFightCfg } from './KingFightCfg';
import { KingFightMgr, type KingFightRank } from './KingFightMgr';
import { type RankParts, showRank, showStanding, type StandingParts } from './standing';

const Tab_Segments = 1;
const Tab_Places = 2;

/** What a week brings: to each segment, and to the first places of the last one. */
export class KingFightLastWeekRewardUI extends RewardTableUI implements StandingParts {
  override readonly pskinName = 'kingFightLastWeekRewardUISkin';
  declare segmentBtn: Button;
  declare placeBtn: Button;
  declare lvImg: Image;
  declare lvBgImg: Image;
  declare lvNameImg: Image;
  declare gradeImg: Image;
  declare noStandingLabel: Label;

  protected override tabs(): readonly RewardTab[] {
    return [
      [Tab_Segments, this.segmentBtn, 'kingfight_segment_reward'],
      [Tab_Places, this.placeBtn, 'kingfight_place_reward'],
    ];
  }
  protected override refresh(): void {
    const mgr = KingFightMgr.ins();
    showStanding(this, mgr.getLastWeekLv(), mgr.getLastWeekGradeLv());
    // Segment 0 means that the role had no standing last week, which is also the value before the
    // server has told one.
    this.noStandingLabel.visible = !mgr.getLastWeekLv();
  }
  protected override showTab(tabType: number): void {
    if (tabType === Tab_Segments) {
      const rows = KingFightCfg.ins().getAllIds();
      return this.showRewards(this.rewardScroller, { rows, ir: KingFightLastRankItem_IR, irsn: 'kingfight_lastrank_item' });
    }
    // Draws the ranking that is already stored, so the tab does not wait for the server, and draws
    // again when the reply has come.
    this.showPlaces();
    this.requestMsg(NetMsg_KINGFIGHT_KingFightRank, { isCurRank: false }, () => this.showPlaces());
  }
  private showPlaces(): void {
    // The reply may come after the other tab was opened. The list is filled only while this tab's
    // button is disabled, so that late places do not replace the segments.
    if (this.placeBtn.enabled) return;
    const rows = KingFightMgr.ins().getLastWeekRankData();
    this.showRewards(this.rewardScroller, { rows, ir: KingFightLastExtraItem_IR, irsn: 'kingfight_lastextra_item' });
  }
}

abstract class FirstRewardRow<T> extends RewardCellsRow<T> implements StandingParts {
  declare lvImg: Image;
  declare lvBgImg: Image;
  declare lvNameImg: Image;
  declare rewardComp: ItemCell;

  protected get cells(): ItemCell[] {
    return [this.rewardComp];
  }
  protected showFirst(rewards: RewardList): void {
    // The row has one cell, so further rewards are left out. An empty list stays empty and needs
    // no check.
    this.showRewards(rewards.slice(0, 1));
  }
}
/** What a segment brings. */
export class KingFightLastRankItem_IR extends FirstRewardRow<number> {
  override dataChanged(): void {
    showStanding(this, this.data);
    this.showFirst(KingFightCfg.ins().getReward(this.data));
  }
}
/** What a place of last week brought beside. */
export class KingFightLastExtraItem_IR extends FirstRewardRow<KingFightRank> implements RankParts {
  declare bgImg: Image;
  declare rankImg: Image;
  declare rankLabel: Label;
  declare nameLabel: Label;
  declare winLabel: Label;
  declare gradeImg: Image;

  override dataChanged(): void {
    showRank(this, this.data);
    // The table is keyed by the place, not by the position of the row in the list.
    this.showFirst(KingFightCfg.ins().getExtraReward(this.data.rank));
  }
}
