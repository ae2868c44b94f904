/*
 * Lists the own team's members with their summed strength and gives the leader the tools to run
 * the team. Each refresh asks the manager whether the player leads and keeps the answer in leads,
 * which sets the visible tools and is read again by later taps. Sending a member away and leaving
 * go through askWhile: a function checks the state and returns either a question or nothing, and
 * the request goes out only on confirmation.
 */
import { SN } from '../../../boot/SN';
import { openPanel } from '../../../common/openPanel';
import { askWhile, type Question } from '../../../common/tip/confirm';
import { getShortFcValueStr } from '../../../common/uiFormat';
import { sameId } from '../../../engine/ids';
import { Badge } from '../../../ids/badges';
import { LocalMsg_ZQZD_TEAMLEADER_CHANGE, LocalMsg_ZQZD_TEAMMEMBER_CHANGE } from '../../../ids/localMessages';
import * as Net from '../../../ids/netMessages';
import * as Panel from '../../../ids/panels';
import type { Button, Label, Parts } from '../../../platform/ui/controls';
import type { StrongestMemberCell } from './StrongestMemberCell';
import { StrongestTeamMgr } from './StrongestTeamMgr';
import { StrongestTeamPage } from './StrongestTeamPage';
import { closeOwnTeam } from './teamPanels';

/** The members of the own team; its leader receives others, sends members away, and hands the team over. */
export class SubStrongestTeamMembersInfoUI extends StrongestTeamPage {
  readonly pskinName = 'subStrongestTeamMembersInfoUISkin';
  /**
   * Replaces the list of the base page, so the message about members is named again beside the one
   * about the leader.
   */
  protected override readonly redrawsOnLocal = [LocalMsg_ZQZD_TEAMLEADER_CHANGE, LocalMsg_ZQZD_TEAMMEMBER_CHANGE];
  /** The team's name in the head of the list. */
  declare teamNameLabel2: Label;
  declare teamFcLabel: Label;
  declare memberCompList: Parts<StrongestMemberCell>;
  declare applyBtn: Button;
  declare leaderChangeBtn: Button;
  declare renameBtn: Button;
  declare leaveBtn: Button;
  /** The player led the team when the page was last shown. */
  private leads = false;

  protected override initCommon(): void {
    super.initCommon();
    this.bindPanel(this.applyBtn, Panel.Panel_StrongestTeamJoinTeamApplyForUI);
    this.bindPanel(this.renameBtn, Panel.Panel_StrongestTeamChangeNameUI);
    this.bindTap(this.leaderChangeBtn, () => this.changeLeader());
    this.bindTap(this.leaveBtn, () => askWhile(this, () => this.farewell()), false);
    // Bound once for each slot. Members may move between slots later, so the tap passes the place,
    // and kick finds the member.
    this.memberCompList.forEach(({ kickBtn }, i) => this.bindTap(kickBtn, () => this.kick(i), false));
  }
  protected override regDots(): void {
    this.regDot(Badge.StrongestTeamMembers, this.applyBtn);
  }

  protected override refresh(): void {
    super.refresh();
    const { members, chairmanId } = StrongestTeamMgr.ins().getSelfTeamInfo();
    this.leads = StrongestTeamMgr.ins().isLeader();
    // Hidden from ordinary members and shown again on the next refresh if the lead passes to the
    // player.
    for (const tool of [this.applyBtn, this.leaderChangeBtn, this.renameBtn]) tool.visible = this.leads;
    this.leaveBtn.label = SN.GS(this.leads ? 'zqzd_jiesan_strongest_team_btn_txt' : 'zqzd_exit_strongest_team_btn_txt');
    this.memberCompList.forEach((slot, i) => {
      const member = members[i];
      const leader = sameId(member?.id, chairmanId);
      // A team of two leaves the third slot without a member, and it is hidden.
      slot.visible = !!member;
      // The copy adds the leader mark without touching the manager's record. The last argument is
      // true only for a leader looking at someone else, so the leader's own slot never gets it.
      slot.show(member && { ...member, leader }, this.leads && !leader);
    });
    // Starts from 0, so a team without members gives 0; members with 1200, 800 and 500 give 2500.
    this.teamFcLabel.text = getShortFcValueStr(members.reduce((sum, { fc }) => sum + fc, 0));
  }
  /**
   * The base page calls this from refresh and on a change of name, so overriding it here keeps
   * both labels alike in either case.
   */
  protected override showTeamName(name: string): void {
    super.showTeamName(name);
    this.teamNameLabel2.text = name;
  }

  private get memberCnt(): number {
    return StrongestTeamMgr.ins().getSelfTeamInfo().members.length;
  }
  private changeLeader(): void {
    // Handing over needs someone to receive it: a leader alone gets the message, and from two
    // members on the panel opens.
    if (this.memberCnt < 2) SN.AMTK('zqzd_wu_ke_zhuan_rang_duiyuan');
    else openPanel(Panel.Panel_StrongestTeamLeaderChangeUI);
  }
  private kick(place: number): void {
    const member = StrongestTeamMgr.ins().getSelfTeamInfo().members[place];
    if (!member) return;
    // From here on the id is used and not the place, because the list may change while the
    // question is open and another member may then stand there.
    askWhile(this, () => this.dismissal(member.id));
  }
  private dismissal(memberId: number): Question | void {
    const isMember = StrongestTeamMgr.ins()
      .getSelfTeamInfo()
      .members.some(({ id }) => sameId(id, memberId));
    // No question is given once the player has lost the lead or the member is gone, as there is
    // nothing left to confirm.
    if (!this.leads || !isMember) return;
    const send = (): void => this.requestMsg(Net.NetMsg_STRONGESTTEAM_KickOffStrongestTeam, { memberId });
    return { msg: SN.GS('zqzd_is_sure_kictout_team_friend_tip'), confirmFunc: send };
  }
  /** The leader, who can only leave last, ends the team. */
  private farewell(): Question | void {
    // A leader with others in the team gets only this message and has to hand over the lead or
    // send them away first. With a count of 1 the way is free.
    if (this.leads && this.memberCnt > 1) return SN.AMTK('zqzd_you_can_not_leave_team');
    // Question and request are chosen as a pair, so a leader who is asked about ending the team
    // also sends the request that dissolves it, and a member the one to exit.
    const [ask, id] = this.leads
      ? (['zqzd_is_sure_leave_team_tip', Net.NetMsg_STRONGESTTEAM_DissolveStrongestTeam] as const)
      : (['zqzd_is_sure_leave2_team_tip', Net.NetMsg_STRONGESTTEAM_ExitStrongestTeam] as const);
    // The team's panels close through the callback of the request, so declining the question
    // leaves them open.
    return { msg: SN.GS(ask), confirmFunc: () => this.requestOnce(id, undefined, closeOwnTeam) };
  }
}
