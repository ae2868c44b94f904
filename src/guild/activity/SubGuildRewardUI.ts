/*
 * Lists the day's activity rewards, with claimRows building the rows from the rules in
 * dailyAwards. The layer keeps no claim state of its own, so each refresh builds the rows anew.
 */
import { PanelUILayer } from '../../app/PanelUILayer';
import { type ClaimEntry, claimRows } from '../../common/claim/GoalLine';
import { NetMsg_DUNGEON_GuildActiveAward } from '../../ids/netMessages';
import { ArrayCollection, type Scroller } from '../../platform/ui/controls';
import { VerticalLayout } from '../../platform/ui/layouts';
import { dailyAwards } from './active';
import { GuildRewardItem_IR } from './GuildRewardItem_IR';

/** The rewards of the day for those who do something for their guild. */
export class SubGuildRewardUI extends PanelUILayer {
  readonly pskinName = 'subGuildRewardUISkin';
  /**
   * Both messages matter: a claimed award changes which rewards are taken, and GuildActiveNty
   * brings the day's exp and the ids already taken.
   */
  protected override readonly redrawsOn = [NetMsg_DUNGEON_GuildActiveAward, 'GuildActiveNty'];
  declare rewardScroller: Scroller;
  private readonly rewards = new ArrayCollection<ClaimEntry>();

  protected override initCommon(): void {
    const layout = new VerticalLayout({ gap: -2, paddingLeft: 2, paddingTop: 2 });
    this.bindList(this.rewardScroller, { dp: this.rewards, ir: GuildRewardItem_IR, irsn: 'guildreward_item01', layout });
  }
  protected override refresh(): void {
    this.rewards.source = claimRows(dailyAwards);
  }
}
