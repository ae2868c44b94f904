/*
 * Lists the applicants and edits two settings for new members: automatic entry and a minimum
 * fighting capacity. Opening the panel asks for the applicants, and refresh redraws list and boxes
 * from GuildTmpMgr after a message in redrawsOn. A change to either box goes through save, which
 * sends the whole setting, so it carries the state of the other box too.
 */
import { PanelUILayer } from '../../app/PanelUILayer';
import type { BgComp } from '../../boot/ui/BgComp';
import * as Net from '../../ids/netMessages';
import { Ev_Change } from '../../platform/events';
import { ArrayCollection, type CheckBox, type Label, type Scroller } from '../../platform/ui/controls';
import { VerticalLayout } from '../../platform/ui/layouts';
import { type GuildApplicant, GuildTmpMgr } from '../GuildTmpMgr';
import { GuildUtil } from '../GuildUtil';
import { GuildApplicantItem_IR } from './GuildApplicantItem_IR';

/** Who would like to join, and whom the guild takes without being asked. */
export class GuildApplicantUI extends PanelUILayer {
  readonly pskinName = 'guildApplicantUISkin';
  protected override readonly redrawsOn = [
    Net.NetMsg_GUILD_QueryApplicantInfo,
    Net.NetMsg_GUILD_AcceptGuildApplicant,
    Net.NetMsg_GUILD_RefuseGuildApplicant,
    Net.NetMsg_GUILD_RecruitSetting,
  ];
  declare bgComp: BgComp;
  declare applicantScroller: Scroller;
  declare emptyLabel: Label;
  declare autoEnterCheck: CheckBox;
  /** Ticked when only strong roles may apply. */
  declare minFcCheck: CheckBox;
  private readonly applicants = new ArrayCollection<GuildApplicant>();

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    const layout = new VerticalLayout({ gap: 4 });
    this.bindList(this.applicantScroller, { dp: this.applicants, ir: GuildApplicantItem_IR, irsn: 'guildapplicant_item', layout });
    for (const check of [this.autoEnterCheck, this.minFcCheck]) check.on(Ev_Change, () => this.save());
    this.requestMsg(Net.NetMsg_GUILD_QueryApplicantInfo, undefined);
  }
  protected override regNetMsgHdlrs(): void {
    this.addNetMsgHdlr(Net.NetMsg_GUILD_onGuildDataChangeNty, ({ applicantCount }) => {
      // The list is fetched again just when the count differs from the rows held: with 3 rows, a
      // count of 3 sends nothing and a count of 4 asks.
      if (applicantCount !== this.applicants.length) this.requestMsg(Net.NetMsg_GUILD_QueryApplicantInfo, undefined);
    });
  }
  protected override refresh(): void {
    const guild = GuildTmpMgr.ins();
    // A copy, so the collection does not share the manager's array.
    this.applicants.source = [...guild.getAllApplications()];
    this.emptyLabel.visible = !this.applicants.source.length;
    this.autoEnterCheck.selected = guild.isSettingAutoEnter();
    this.minFcCheck.selected = guild.getSettingRoleMinFc() > 0;
  }
  private save(): void {
    // The box stands for a number: unticked sends 0, ticked keeps the stored minimum and falls
    // back to MIN_APPLICANT_FC when that is 0.
    const roleMinFc = this.minFcCheck.selected ? GuildTmpMgr.ins().getSettingRoleMinFc() || GuildUtil.MIN_APPLICANT_FC : 0;
    // The notice belongs to the same request, so the current one is sent along.
    const setting = { roleMinFc, autoEnter: this.autoEnterCheck.selected, notice: GuildTmpMgr.ins().getOwnNotice() };
    this.requestMsg(Net.NetMsg_GUILD_RecruitSetting, setting, undefined, () => this.refresh());
  }
}
