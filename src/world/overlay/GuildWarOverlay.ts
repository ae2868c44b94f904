/*
 * Shared base of the guild war's overlays, joining the ranking of guilds, the score task and the
 * buttons. Subclasses say where the ranking comes from through rankInfo and myRankInfo, and may
 * change its columns and texts. initCommon creates the score task that refresh later draws, so it
 * has to run first. Server messages then redraw either the ranking alone or the whole overlay. The
 * second class adds the countdown to the dragon's appearance, redrawn with the time tick.
 */
import { requestOnce } from '../../boot/NetMsgHdlr';
import { serverName } from '../../common/rank/person';
import { GuildWarMgr, type GuildWarRank } from '../../guild/war/GuildWarMgr';
import type { GuildWarStageComp } from '../../guild/war/GuildWarStageComp';
import { GuildWarUtil } from '../../guild/war/GuildWarUtil';
import { FightType_GuildWar3Team } from '../../ids/fightTypes';
import * as Net from '../../ids/netMessages';
import * as Panel from '../../ids/panels';
import type { Button, Group, Image, Label, Parts } from '../../platform/ui/controls';
import { fillRows, isAhead, leaveSpecialMap, openTeam, showPhase, TOP_THREE } from './overlayParts';
import { ScoreTask } from './ScoreTask';
import { SpecialMapOverlay } from './SpecialMapOverlay';

/** What the three maps of the guild war have in common: the guilds' ranking, the score rewards and ways to the war's panels. */
export abstract class GuildWarOverlay extends SpecialMapOverlay {
  declare guildRankGrp: Group;
  declare rankNumLabelList: Parts<Label, 3>;
  declare guildRankLabelList: Parts<Label, 3>;
  declare scoreLabelList: Parts<Label, 3>;
  declare myGuildScoreLabel: Label;
  declare infoGrp: Group;
  declare infoLabel: Label;
  declare stageComp: GuildWarStageComp;
  declare leftSysGrp: Group;
  declare scoreRewardBtn: Button;
  declare taskGrp: Group;
  declare taskRewardLabel: Label;
  declare taskRewardImg: Image;
  declare taskRewardCntLabel: Label;
  declare taskStateLabel: Label;
  declare rightSysGrp: Group;
  declare rewardBtn: Button;
  declare teamBtn: Button;
  declare returnBtn: Button;
  /**
   * Assigned in initCommon and used unchecked in refresh, so an override of initCommon that leaves
   * out super makes the first refresh fail.
   */
  private task!: ScoreTask;

  /** Places count from 1. */
  protected abstract rankInfo(place: number): GuildWarRank | undefined;
  /**
   * Undefined when there is no entry for the own guild; its score label is then emptied.
   */
  protected abstract myRankInfo(): GuildWarRank | undefined;

  protected override initCommon(): void {
    this.initSubCollectingUI();
    this.bindPanel(this.scoreRewardBtn, Panel.Panel_GuildWarScoreRewardUI);
    this.bindPanel(this.rewardBtn, Panel.Panel_GuildWarRewardDetailUI);
    this.bindTap(this.teamBtn, () => openTeam(FightType_GuildWar3Team));
    this.bindTap(this.returnBtn, leaveSpecialMap);
    this.task = new ScoreTask(this, {
      ladder: GuildWarMgr.ins().ladder,
      allTaken: 'guild_war_all_reward_draw',
      reward: 'cqzd_reward',
      // ScoreTask supplies the id of the reward to draw; here it is only put into the request.
      claim: (awardId) => requestOnce(Net.NetMsg_GUILDWAR_ScoreRewardDraw, { awardId }),
    });
  }
  protected override regNetMsgHdlrs(): void {
    this.redrawOn([Net.NetMsg_GUILDWAR_onGuildWarRankNty], () => this.refreshGuildRankGrp());
    // A new status can move the times that a countdown shows, so the time tick's redraw is run at
    // once as well. The ranking message above touches the ranking alone.
    this.redrawOn([Net.NetMsg_GUILDWAR_onGuildWarStatusInfoNty, Net.NetMsg_GUILDWAR_onGuildWarScoreRewardNty], () => {
      this.refresh();
      this.refreshTimeTick();
    });
  }
  protected override refresh(): void {
    GuildWarUtil.ins().initActivityBarComp(this.stageComp);
    this.refreshGuildRankGrp();
    this.task.refreshTaskGrp();
  }

  refreshGuildRankGrp(): void {
    // One entry for each place, undefined where rankInfo has none, so a guild stays in the row of
    // its place even if the place before it is vacant.
    const ranks = TOP_THREE.map((place) => this.rankInfo(place));
    fillRows(this.rankColumns(), ranks, (guild) => this.rankTexts(guild));
    this.showOwnGuild(this.myRankInfo());
  }
  /**
   * Belongs together with rankTexts: column and text are matched by position, so a subclass that
   * adds or drops a column must change both.
   */
  protected rankColumns(): (readonly Label[])[] {
    return [this.rankNumLabelList, this.guildRankLabelList, this.scoreLabelList];
  }
  protected rankTexts({ rank, guildName, guildId, hurt }: GuildWarRank): (string | number)[] {
    // The third column and the own guild's label both show `hurt` as the score.
    return [rank, serverName(guildName, guildId), hurt];
  }
  protected showOwnGuild(guild: GuildWarRank | undefined): void {
    // A guild without an entry gets an empty text, while a score of 0 is still written as 0.
    this.myGuildScoreLabel.text = String(guild?.hurt ?? '');
  }
}

/** On the first two maps everybody waits for the dragon. */
export abstract class WaitingGuildWarOverlay extends GuildWarOverlay {
  declare leftTopSysGrp: Group;
  declare descBtn: Button;
  declare tipGrp: Group;
  declare openNameLabel: Label;
  declare openTimeLabel: Label;

  protected override initCommon(): void {
    super.initCommon();
    this.bindPanel(this.descBtn, Panel.Panel_SysDescUI, { key: 'guildwar_desc' });
  }
  protected override refreshTimeTick(): void {
    this.refreshTipGrp();
  }
  /**
   * A field holding a function, so that a subclass can pass it on as it is, for instance as the
   * condition of a group. The appearance time is asked for again at each call, so a changed time
   * counts at once.
   */
  protected readonly isWaiting = (): boolean => isAhead(GuildWarMgr.ins().getAppearTime());
  refreshTipGrp(): void {
    showPhase(this, 'guild_war_boss_appear_tip', GuildWarMgr.ins().getAppearTime());
  }
}
