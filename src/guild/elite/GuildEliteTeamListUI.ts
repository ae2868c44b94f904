/*
 * Lists the teams of the guild's elite and lets the player join one, open the own team or go on to
 * the appointments. The teams are requested on opening and again by polling; their arrival redraws
 * the list, which refresh rebuilds from TeamFubenMgr through eliteTeams. Taps on a row end in
 * join, which checks the player's post before anything is sent.
 */
import { PanelRow } from '../../app/PanelRow';
import { PanelUILayer } from '../../app/PanelUILayer';
import { SN } from '../../boot/SN';
import type { BgComp } from '../../boot/ui/BgComp';
import { openPanel } from '../../common/openPanel';
import { NetMsg_GUILD_GetGuildInfo, NetMsg_TEAMFUBEN_JoinTeam, NetMsg_TEAMFUBEN_onTeamDetailedInfoNty } from '../../ids/netMessages';
import { Panel_GuildEliteAppointUI, Panel_TeamUI } from '../../ids/panels';
import { ArrayCollection, type Button, type Image, type Parts, type Scroller } from '../../platform/ui/controls';
import { VerticalLayout } from '../../platform/ui/layouts';
import { TeamFubenMgr } from '../../pve/team/TeamFubenMgr';
import { goToTeam } from '../../pve/team/TeamListUI';
import type { TeamSlotCell } from '../../pve/team/TeamSlotCell';
import { GuildTmpMgr } from '../GuildTmpMgr';
import { State_Truce } from './eliteStates';
import { DEF_REQ_TEAM_DETAILED_INFO_TICK, type EliteTeamRow, eliteTeams, reqEliteTeams } from './eliteTeams';
import { GuildEliteMgr } from './GuildEliteMgr';
import { GuildEliteUtil, Member_Alternate } from './GuildEliteUtil';

/** Milliseconds in which the push with the new team arrives. */
const JOINING = 50;

/** The teams of the guild's elite, one for each post. */
export class GuildEliteTeamListUI extends PanelUILayer<{ fight_type: number }> {
  readonly pskinName = 'guildEliteTeamListUISkin';
  /**
   * The requests for the teams pass no callback, so this push is what brings new data onto the
   * screen.
   */
  protected override readonly redrawsOn = [NetMsg_TEAMFUBEN_onTeamDetailedInfoNty];
  declare bgComp: BgComp;
  declare teamScroller: Scroller;
  declare appointBtn: Button;
  declare teamBtn: Button;
  private readonly teams = new ArrayCollection<EliteTeamRow>();

  protected override initCommon(): void {
    const { fight_type } = this.data;
    this.bindFrame(this.bgComp);
    this.bindTap(this.appointBtn, () => this.onAppointBtnTab());
    this.bindTap(this.teamBtn, () => this.onTeamBtnTab());
    const layout = new VerticalLayout({ gap: 4 });
    this.bindList(this.teamScroller, { dp: this.teams, ir: GuildEliteTeamListItem_IR, irsn: 'guildelite_teamlist_item01', layout });
    if (!GuildTmpMgr.ins().isMembersValid()) this.requestMsg(NetMsg_GUILD_GetGuildInfo, undefined); // who appoints needs them
    reqEliteTeams(fight_type);
    this.poll(DEF_REQ_TEAM_DETAILED_INFO_TICK, () => reqEliteTeams(fight_type));
  }
  protected override refresh(): void {
    // Posts follow from the sorted team ids and not from the order of arrival: if the ids 901, 905
    // and 903 come in, 903 stands for post 2.
    this.teams.replaceAll(eliteTeams(this.data.fight_type));
  }

  private onAppointBtnTab(): void {
    // The state is tested before the rank, so outside the truce an officer gets the first tip too.
    // Both are read at the tap, as they can change while the panel is open.
    if (GuildEliteMgr.ins().getState() !== State_Truce) SN.AMTK('guild_elite_canchange_member_tip1');
    else if (!GuildTmpMgr.ins().isOfficer()) SN.AMTK('guild_elite_canchange_member_tip2');
    else openPanel(Panel_GuildEliteAppointUI);
  }
  private onTeamBtnTab(): void {
    const { fight_type } = this.data;
    // Somebody without a post is turned away first. After that, a missing team manager for this
    // fight type counts as not being in a team and ends in the last tip.
    if (!GuildEliteMgr.ins().getMemberType()) SN.AMTK('guild_elite_can_not_create_team_tip');
    else if (TeamFubenMgr.ins().getMgr(fight_type)?.isInTeam()) openPanel(Panel_TeamUI, { fight_type });
    else SN.AMTK('guild_elite_have_not_team_tip');
  }
}

export class GuildEliteTeamListItem_IR extends PanelRow<EliteTeamRow> {
  declare memItemList: Parts<TeamSlotCell>;
  declare typeImg: Image;
  declare applyBtn: Button;

  protected override onUIComplete(): void {
    this.bindTap(this.applyBtn, () => this.join());
    // The pictures in the slots do the same as the button. It makes no difference which slot is
    // tapped, since the request names the team and not a place in it.
    for (const { addImg } of this.memItemList) this.bindTap(addImg, () => this.join(), false);
  }
  override dataChanged(): void {
    const { memberType, info } = this.data;
    // A slot past the end of the member list is handed undefined, so show has to cope with an
    // empty place.
    this.memItemList.forEach((slot, i) => slot.show(info.infos[i]));
    this.typeImg.source = GuildEliteUtil.memberTypeToImgUrl(memberType);
  }
  private join(): void {
    const { memberType, fight_type: fightType, fuben_id: fubenId, info } = this.data;
    const own = GuildEliteMgr.ins().getMemberType();
    if (!own) return SN.AMTK('guild_elite_can_not_join_tip');
    // An alternate may join any team, the others just the one of their own post: post 2 gets
    // through on row 2 and sees the tip on row 3.
    if (own !== Member_Alternate && own !== memberType) return SN.AMTK('guild_elite_can_not_join_team_tip');
    // The switch to the team waits for the answer, and JOINING gives the push with the new team
    // time to arrive. The fuben id is the one the row carries, which eliteTeams sets to -1.
    this.requestOnce(NetMsg_TEAMFUBEN_JoinTeam, { fightType, fubenId, teamId: info.teamId }, () => goToTeam(fightType, JOINING));
  }
}
