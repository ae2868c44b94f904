/*
 * Lists the first three guilds of the second map, counts down to the opening of the third and lets
 * the player enter. Opening the panel requests the second map's state and draws at once from what
 * GuildWarMgr holds; after that only the countdown is refreshed, each second.
 */
import { NetTimer } from '../../app/NetTimer';
import { PanelUILayer } from '../../app/PanelUILayer';
import { SN } from '../../boot/SN';
import type { BgComp } from '../../boot/ui/BgComp';
import { serverName } from '../../common/rank/person';
import { toCountDownTimeStr } from '../../common/timeTexts';
import { NetMsg_GUILDWAR_GuildWarScene2Info } from '../../ids/netMessages';
import { Scene_GuildWar3 } from '../../ids/scenes';
import type { Button, Label, Parts } from '../../platform/ui/controls';
import { intoScene } from '../../task/play/playActivities';
import { GuildWarMgr } from './GuildWarMgr';

/** The worst place on the second map that opens the third. */
const ENTER_RANK_NUM = 3;

/** Which guilds may go on to the third map, and when it opens. */
export class GuildWarSceneEnterTipUI extends PanelUILayer {
  readonly pskinName = 'guildWarSceneEnterTipUISkin';
  declare bgComp: BgComp;
  declare guildNameLabelList: Parts<Label, 3>;
  declare remainTimeLabel1: Label;
  declare remainTimeLabel2: Label;
  declare enterBtn: Button;

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.bindTap(this.enterBtn, () => this.onEnterBtnTab());
    this.requestMsg(NetMsg_GUILDWAR_GuildWarScene2Info, undefined);
    this.showGuilds();
    this.refreshRemainTime();
  }
  /** Shows the guilds as they stand when the panel opens. */
  private showGuilds(): void {
    // Places count from 1 and labels from 0. A place that no guild holds leaves its label empty.
    this.guildNameLabelList.forEach((label, i) => {
      const guild = GuildWarMgr.ins().getGuildRankInfo2(i + 1);
      label.text = guild ? serverName(guild.guildName, guild.guildId) : '';
    });
  }
  override update_1s(dt: number): void {
    super.update_1s(dt);
    this.refreshRemainTime();
  }
  /**
   * Computed anew from server time at each read, so it cannot drift; it turns negative once the
   * map is open.
   */
  private get secondsLeft(): number {
    return GuildWarMgr.ins().getScene3StartTime() - NetTimer.ins().getServerTime();
  }
  private refreshRemainTime(): void {
    // Both labels vanish at 0, and the text is clamped so that it is never made from a negative
    // time.
    this.remainTimeLabel1.visible = this.remainTimeLabel2.visible = this.secondsLeft > 0;
    this.remainTimeLabel2.text = toCountDownTimeStr(Math.max(this.secondsLeft, 0));
  }

  /** The server decides about a guild without a place. */
  private onEnterBtnTab(): void {
    // Time is checked before rank. An unknown rank counts as 1 and passes, 3 passes and 4 is
    // refused; 0 needs its own test because it is not greater than 3.
    if (this.secondsLeft > 0) return SN.AMTK('guild_war_scene_not_open');
    const rank = GuildWarMgr.ins().getMyGuildRankInfo2()?.rank;
    if (rank === 0 || (rank ?? 1) > ENTER_RANK_NUM) return SN.AMTK('guild_war_guild_rank_not_enough');
    this.close();
    // intoScene returns a function, and the second pair of brackets runs it.
    intoScene(Scene_GuildWar3)();
  }
}
