/*
 * Holds the three pages of the ranking panel. The score page maps the ranking in TTBZMgr to rows
 * and redraws on its push. The two reward pages come from configuration alone and share one row
 * class, in which the type of a row decides which table its text and items are read from.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { RewardTableUI } from '../../../common/event/RewardTableUI';
import type { ItemCell } from '../../../common/item/ItemCell';
import { paintPlace } from '../../../common/rank/place';
import * as UIUtil from '../../../common/UIUtil';
import { NetMsg_TTBZ_TiantingViewRankNty } from '../../../ids/netMessages';
import { ArrayCollection, type Image, ItemRenderer, type Label, type Parts, type Scroller } from '../../../platform/ui/controls';
import { RewardCellsRow } from '../../../pve/RewardCellsRow';
import { TTBZCfg } from './TTBZCfg';
import { TTBZMgr } from './TTBZMgr';

/**
 * What a row of the ranking shows; fc is the field fighting of the message.
 */
interface RankRow {
  rank: number;
  name: string;
  fc: number;
  score: number;
}
/** Who has the highest score. */
export class SubTTBZScoreRankUI extends PanelUILayer {
  readonly pskinName = 'subTTBZScoreRankUISkin';
  protected override readonly redrawsOn = [NetMsg_TTBZ_TiantingViewRankNty];
  declare rankScroller: Scroller;
  private readonly ranks = new ArrayCollection<RankRow>();

  protected override initCommon(): void {
    this.bindList(this.rankScroller, { dp: this.ranks, ir: TTBZRankItem_IR, irsn: 'ttbz_rank_item' });
  }
  /**
   * Keeps the order in which the server sent the ranks; nothing is sorted here.
   */
  protected override refresh(): void {
    this.ranks.source = TTBZMgr.ins()
      .getRanks()
      .map(({ rank, name, fighting: fc, score }) => ({ rank, name, fc, score }));
  }
}
export class TTBZRankItem_IR extends ItemRenderer<RankRow> {
  declare bgImg: Image;
  declare rankImg: Image;
  declare rankLabel: Label;
  declare nameLabel: Label;
  declare fcLabel: Label;
  declare scoreLabel: Label;

  override dataChanged(): void {
    const { rank, name, fc, score } = this.data;
    // Paints the place into the parts of this row. Place 4, for example, gets the background
    // 86huangdi and the label "4".
    paintPlace(this, rank);
    this.nameLabel.text = name;
    this.fcLabel.text = UIUtil.getValueStr2(fc);
    this.scoreLabel.text = UIUtil.getValueStr2(score);
  }
}

/**
 * Tells which reward table a row's id belongs to. Both tables have ids of their own, so the id
 * alone would not be enough.
 */
const Type_Team = 1;
const Type_Own = 2;
interface RewardRow {
  id: number;
  type: number;
  /** The place in the list, from 1. */
  index: number;
}
/**
 * Numbers the rows apart from their ids, so the stripes still alternate if ids have gaps. Ids 3
 * and 7 give index 1 and 2.
 */
const toRows = (ids: readonly number[], type: number): RewardRow[] => ids.map((id, i) => ({ id, type, index: i + 1 }));
/**
 * Shared by both lists, which differ only in their rows.
 */
const look = { irsn: 'ttbz_reward_item', gap: 0 };

/** What the places bring each member of a team. */
export class SubTTBZRewardViewUI extends RewardTableUI {
  override readonly pskinName = 'subTTBZRewardViewUISkin';
  /**
   * The rows are tagged Type_Team, so the common row class reads TEAM_RANKS for them.
   */
  protected override showTab(): void {
    this.showRewards(this.rewardScroller, { ...look, rows: toRows(TTBZCfg.ins().getTeamRankRewardIds(), Type_Team), ir: TTBZRankRewardItem_IR });
  }
}
/** What they bring the role for its own score. */
export class SubTTBZScoreRewardUI extends RewardTableUI {
  override readonly pskinName = 'subTTBZScoreRewardUISkin';
  /**
   * Same list with ids from the other table; the tag must change along with the ids, or the rows
   * would show the rewards of the team.
   */
  protected override showTab(): void {
    this.showRewards(this.rewardScroller, { ...look, rows: toRows(TTBZCfg.ins().getRankRewardIds(), Type_Own), ir: TTBZRankRewardItem_IR });
  }
}
export class TTBZRankRewardItem_IR extends RewardCellsRow<RewardRow> {
  declare bgImg: Image;
  declare rankLabel: Label;
  declare rewardCompList: Parts<ItemCell>;

  protected get cells(): readonly ItemCell[] {
    return this.rewardCompList;
  }
  /**
   * Sets the background, text and items anew from the data, so nothing of an earlier row is left
   * if the renderer is used again.
   */
  override dataChanged(): void {
    const cfg = TTBZCfg.ins();
    const { id, type, index } = this.data;
    // Odd rows get 86baidi and even ones 86huangdi, starting with 86baidi at index 1.
    this.bgImg.source = index % 2 ? '86baidi' : '86huangdi';
    this.rankLabel.text = type === Type_Team ? cfg.getTeamRankRewardDesc(id) : cfg.getRankRewardDesc(id);
    this.showRewards(type === Type_Team ? cfg.getTeamRankReward(id) : cfg.getRankReward(id));
  }
}
