/*
 * Lists the score rewards of the war and redraws them whenever the server sends new progress. The
 * panel fills its rows from scoreLine; each row adds the role's score against the score it needs,
 * read from GuildWarMgr and GuildWarCfg.
 */
import { PanelUILayer } from '../../app/PanelUILayer';
import type { BgComp } from '../../boot/ui/BgComp';
import { type ClaimEntry, claimRows } from '../../common/claim/GoalLine';
import { ClaimRow_IR } from '../../common/claim/ClaimRow_IR';
import * as UIUtil from '../../common/UIUtil';
import { NetMsg_GUILDWAR_onGuildWarScoreRewardNty } from '../../ids/netMessages';
import { ArrayCollection, type Label, type Scroller } from '../../platform/ui/controls';
import { VerticalLayout } from '../../platform/ui/layouts';
import { GuildWarCfg } from './GuildWarCfg';
import { GuildWarMgr } from './GuildWarMgr';
import { scoreLine } from './scoreLine';

/** What the role's own score in the war brings. */
export class GuildWarScoreRewardUI extends PanelUILayer {
  readonly pskinName = 'guildWarScoreRewardUISkin';
  protected override readonly redrawsOn = [NetMsg_GUILDWAR_onGuildWarScoreRewardNty];
  declare bgComp: BgComp;
  declare rewardScroller: Scroller;
  private readonly rows = new ArrayCollection<ClaimEntry>();

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    const layout = new VerticalLayout({ gap: 4 });
    this.bindList(this.rewardScroller, { dp: this.rows, ir: GuildWarScoreRewardItem_IR, irsn: 'guildwar_scorereward_item', layout });
  }
  /**
   * The contents are replaced inside the same collection, because the list was bound to that
   * object in initCommon; a new collection would not reach it.
   */
  protected override refresh(): void {
    this.rows.replaceAll(claimRows(scoreLine));
  }
}

export class GuildWarScoreRewardItem_IR extends ClaimRow_IR {
  declare scoreLabel: Label;

  protected override refresh(): void {
    super.refresh();
    const score = GuildWarMgr.ins().getScore();
    const need = GuildWarCfg.ins().getScore(this.data.id);
    // Only the score is coloured, and reaching the need exactly counts: 80 of 100 is red, 100 of
    // 100 is green.
    this.scoreLabel.htmlText = `${UIUtil.fontTag(score >= need ? UIUtil.GREEN_COLOR1_STR : UIUtil.RED_COLOR1_STR, score)}/${need}`;
  }
}
