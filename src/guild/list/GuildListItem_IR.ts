/*
 * Draws one guild of the server and offers what the player can do with it: apply, take an
 * application back, or deal with a merge. op_forbit splits the two uses: without it the row shows
 * one of the two application buttons, with it at most the merge button. The first two send a
 * request with the guild's id, while the merge button opens a panel that is told whether to apply
 * or to answer.
 */
import { PanelRow } from '../../app/PanelRow';
import { SN } from '../../boot/SN';
import { openPanel } from '../../common/openPanel';
import { getShortFcValueStr } from '../../common/uiFormat';
import { sameId } from '../../engine/ids';
import type { Messages } from '../../ids/messages';
import { NetMsg_GUILD_ApplyJoinGuild, NetMsg_GUILD_CancelApplyJoinGuild } from '../../ids/netMessages';
import { Panel_GuildMergeApplyUI } from '../../ids/panels';
import type { Button, Label } from '../../platform/ui/controls';
import { Guild2Mgr, type GuildMergeApply } from '../Guild2Mgr';
import { GuildCfg } from '../GuildCfg';
import { GuildMgr } from '../GuildMgr';
import { GuildTitle_Chairman, GuildTmpMgr } from '../GuildTmpMgr';
import { Merge_Answer, Merge_Apply } from '../manage/GuildMergeApplyUI';

export interface GuildListRow {
  info: Messages['QueryGuildInfoRes']['guildInfos'][number];
  /** Seen from within a guild: nobody applies here, but a chairman may offer a merge. */
  op_forbit: boolean;
}

/** A guild of the server. */
export class GuildListItem_IR extends PanelRow<GuildListRow> {
  declare rankLabel: Label;
  declare nameLabel: Label;
  declare lvLabel: Label;
  declare chairmanLabel: Label;
  declare memberLabel: Label;
  declare fcLabel: Label;
  /** The fighting capacity that it asks for. */
  declare minFcLabel: Label;
  declare applyBtn: Button;
  declare cancelBtn: Button;
  declare mergeBtn: Button;

  protected override onUIComplete(): void {
    this.bindTap(this.applyBtn, () => this.requestOnce(NetMsg_GUILD_ApplyJoinGuild, this.target));
    this.bindTap(this.cancelBtn, () => this.requestOnce(NetMsg_GUILD_CancelApplyJoinGuild, this.target));
    this.bindTap(this.mergeBtn, () => this.openMerge());
  }
  /**
   * Worked out at the tap, so the request names the guild that the row holds then.
   */
  private get target(): { guildId: number } {
    return { guildId: this.data.info.guildId };
  }
  /**
   * The merge application with this row's guild id, or undefined. It is looked up on each read, so
   * the tap may find one that was not there when the label was drawn.
   */
  private get mergeApply(): GuildMergeApply | undefined {
    return Guild2Mgr.ins()
      .getMergeApplies()
      .find(({ guildId }) => sameId(guildId, this.data.info.guildId));
  }

  override dataChanged(): void {
    const { info, op_forbit } = this.data;
    this.rankLabel.text = String(info.rank);
    this.nameLabel.text = info.name;
    this.lvLabel.text = String(info.lv);
    this.chairmanLabel.text = info.chairmanName;
    this.memberLabel.text = `${info.memberCount}/${GuildCfg.ins().getGuildCapacity(info.lv)}`;
    this.fcLabel.text = getShortFcValueStr(info.fighting);
    // A minimum of 0 counts as none, and words take its place.
    this.minFcLabel.text = info.roleMinFc ? getShortFcValueStr(info.roleMinFc) : SN.GS('guild_no_min_fc');
    // isApplied decides between this button and the next, so they are not shown together.
    this.applyBtn.visible = !op_forbit && !info.isApplied;
    this.cancelBtn.visible = !op_forbit && info.isApplied;
    const leads = GuildTmpMgr.ins().getSelfMemberTitle() === GuildTitle_Chairman;
    // A merge is offered to a chairman, and not with his own guild.
    this.mergeBtn.visible = op_forbit && leads && !sameId(info.guildId, GuildMgr.ins().getGuildId());
    this.mergeBtn.label = SN.GS(this.mergeApply ? 'guild_merge_answer' : 'guild_merge');
  }
  private openMerge(): void {
    const { mergeApply } = this;
    const type = mergeApply ? Merge_Answer : Merge_Apply;
    // roleId is undefined when there is no application to answer, which is the Merge_Apply case.
    openPanel(Panel_GuildMergeApplyUI, { type, ...this.target, roleId: mergeApply?.roleId });
  }
}
