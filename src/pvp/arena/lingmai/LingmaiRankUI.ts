/*
 * Shows one of two rankings at a time, asked for anew at each switch. The panel remembers which
 * ranking it shows, fills the rows from the matching answer and hands the type on in each row. The
 * row's renderer uses that type to find the rewards of the place in the right table.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import type { BgComp } from '../../../boot/ui/BgComp';
import type { ItemCell } from '../../../common/item/ItemCell';
import type { RewardList } from '../../../common/item/records';
import { paintPlace, placeText } from '../../../common/rank/place';
import * as UIUtil from '../../../common/UIUtil';
import { MAX_RANK } from '../../../common/uiValues';
import { NetMsg_LINGMAI_ViewMineRank } from '../../../ids/netMessages';
import { ArrayCollection, type Button, type Image, ItemRenderer, type Label, type Parts, type Scroller } from '../../../platform/ui/controls';
import { LingmaiCfg } from './LingmaiCfg';

/**
 * These values go to the server as rankType and also choose the reward table of a row.
 */
const Rank_Personal = 1;
const Rank_Guild = 2;

interface RankRow {
  rankType: number;
  rank: number;
  name: string;
  score: number;
}

/** Players or guilds by what their veins have yielded. */
export class LingmaiRankUI extends PanelUILayer {
  readonly pskinName = 'lingmaiRankUISkin';
  declare bgComp: BgComp;
  declare personalBtn: Button;
  declare guildBtn: Button;
  declare rankScroller: Scroller;
  declare selfRankLabel: Label;
  declare selfScoreLabel: Label;
  private readonly rows = new ArrayCollection<RankRow>();
  /**
   * The type asked for last; 0 until the first request. Answers are compared with it.
   */
  private shownType = 0;

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.bindList(this.rankScroller, { dp: this.rows, ir: LingmaiRankItem_IR, irsn: 'lingmairank_item01' });
    this.bindTap(this.personalBtn, () => this.showRanks(Rank_Personal));
    this.bindTap(this.guildBtn, () => this.showRanks(Rank_Guild));
    this.showRanks(Rank_Personal);
  }
  /**
   * Disables the button of the chosen ranking and empties rows and own place at once, so that
   * nothing of the other ranking stands under the new choice while the answer is on its way.
   */
  private showRanks(rankType: number): void {
    this.shownType = rankType;
    this.personalBtn.enabled = rankType !== Rank_Personal;
    this.guildBtn.enabled = rankType !== Rank_Guild;
    this.rows.source = [];
    this.selfRankLabel.text = this.selfScoreLabel.text = '';
    this.requestMsg(NetMsg_LINGMAI_ViewMineRank, { rankType }, ({ ranks, myRank, myScore }) => {
      // After a quick change from guilds to players the answer for the guilds may still come in.
      // It no longer fits shownType and is dropped.
      if (this.shownType !== rankType) return;
      this.rows.source = ranks.map(({ rank, name, score }) => ({ rankType, rank, name, score }));
      this.selfRankLabel.text = placeText(myRank, { to: MAX_RANK });
      this.selfScoreLabel.text = String(myScore);
    });
  }
}

/** A place with what it wins; the rewards stand at the end of the row. */
export class LingmaiRankItem_IR extends ItemRenderer<RankRow> {
  declare bgImg: Image;
  declare rankImg: Image;
  declare rankLabel: Label;
  declare nameLabel: Label;
  declare scoreLabel: Label;
  declare rewardCompList: Parts<ItemCell, 4>;

  /**
   * Cut to the number of cells, so that rewardAt never has to place more rewards than the row can
   * hold.
   */
  private get rewards(): RewardList {
    const { rankType, rank } = this.data;
    const cfg = LingmaiCfg.ins();
    return (rankType === Rank_Personal ? cfg.getPersonalRankReward(rank) : cfg.getGuildRankReward(rank)).slice(0, this.rewardCompList.length);
  }
  /**
   * Aligns the rewards to the right. With four cells and two rewards, cell 2 gets index 2 - 4 + 2
   * = 0 and cell 3 gets 1, while cells 0 and 1 fall on -2 and -1, which give undefined.
   */
  private rewardAt = (cell: number): RewardList[number] | undefined => this.rewards[cell - this.rewardCompList.length + this.rewards.length];

  protected override onUIComplete(): void {
    // The handlers are set once for the renderer, whose data can change later. The reward is
    // therefore looked up at the tap and not kept from here.
    this.rewardCompList.forEach((cell, i) =>
      cell.iconImg.aett(() => {
        const reward = this.rewardAt(i);
        if (reward) UIUtil.loadCommonItemTip(reward[0]);
      }),
    );
  }
  override dataChanged(): void {
    const { rank, name, score } = this.data;
    paintPlace(this, rank);
    this.nameLabel.text = name;
    this.scoreLabel.text = String(score);
    this.rewardCompList.forEach((cell, i) => {
      const reward = this.rewardAt(i);
      // Set for each cell in both directions, because a renderer that is used again may have shown
      // more or fewer rewards before.
      cell.visible = !!reward;
      if (reward) UIUtil.initRewardItem21(cell, reward);
    });
  }
}
