/*
 * Runs the team part of a stage panel, which shows either the open teams or the members of the own
 * one. The panel calls init first, then refresh when the stage or the teams change, and update_1s
 * for the clocks. Taps turn into requests, and the answers reach the shared manager as pushes,
 * from which refresh reads; the team itself is not changed here. The countdown for joining lives
 * in this component, while those for starting live in the manager and run on without it.
 */
import type { AnyPanel } from '../../app/PanelUILayer';
import { SN } from '../../boot/SN';
import { bindTap } from '../../boot/touch';
import { show } from '../../common/item/cellParts';
import * as Net from '../../ids/netMessages';
import { singlePerRole } from '../../platform/single';
import { Ev_Change } from '../../platform/events';
import { type Button, type CheckBox, Component, type Group, type Parts } from '../../platform/ui/controls';
import type { Mode } from '../ChallengeClock';
import { mayJoin, mayJoinQuietly } from './guards';
import { startTeamByHand } from './startTeam';
import { TeamFubenBaseMgr } from './TeamFubenBaseMgr';
import { TeamFubenMgr } from './TeamFubenMgr';
import { TeamFubenUtil } from './TeamFubenUtil';
import type { TeamMemberCell } from './TeamMemberCell';
import type { TeamRowCell } from './TeamRowCell';

/** Whether teams are joined by themselves in dungeons without a flag of their own, by fight type. */
const autoJoins = singlePerRole(
  () =>
    new Map(
      TeamFubenMgr.ins()
        .getTypes()
        .map((type) => [type, true]),
    ),
);
/**
 * Types with a stage table start switched on; a type that is not in the map reads as off until it
 * is set.
 */
export const autoJoinOf = (fightType: number): Mode => ({
  isOn: () => !!autoJoins().get(fightType),
  set: (on) => void autoJoins().set(fightType, on),
});
/**
 * The stage and the sweep state are functions, so that they are read at the moment of a tap or
 * redraw and follow the player's choice.
 */
interface Use {
  fightType: number;
  /** The stage that the player has chosen. */
  fubenId: () => number;
  /** Whether a team is joined again and again; the switch outlives the panel. */
  autoJoin: Mode;
  /** Whether the bag needs room; off where no equipment is won. */
  needsRoom?: boolean;
  /** A stage that was won before is swept in place of being fought. */
  sweep?: {
    /**
     * While true, the sweep buttons take the place of creating and quick joining.
     */
    passed: () => boolean;
    /** The badge is lit: a reward can be won today. */
    lit: () => boolean;
    one: () => void;
    all: () => void;
  };
}

/** Finding a team for a stage, or the own one: part of each panel with stages for teams. It follows the team by itself; the panel tells of other changes. */
export class TeamGroup extends Component {
  static override readonly keepsParts = true;
  declare joinGrp: Group;
  declare teamItemList: Parts<TeamRowCell>;
  declare autoJoinCheck: CheckBox;
  declare createTeamBtn: Button;
  declare quickJoinBtn: Button;
  declare sweepBtn: Button;
  declare oneKeySweepBtn: Button;
  declare memGrp: Group;
  declare memItemList: Parts<TeamMemberCell>;
  declare autoFullMemStartCheck: CheckBox;
  declare autoStartCheck: CheckBox;
  declare exitTeamBtn: Button;
  declare callBtn: Button;
  declare startBtn: Button;
  private panel!: AnyPanel;
  private use!: Use;
  private mgr!: TeamFubenBaseMgr;
  /**
   * Seconds left until the next attempt. It stands still while the part is hidden, a team is
   * joined or the switch is off.
   */
  private autoJoinTick = TeamFubenBaseMgr.AUTO_JOIN_TICK;

  init(panel: AnyPanel, use: Use): void {
    this.panel = panel;
    this.use = use;
    this.mgr = TeamFubenMgr.ins().getMgr(use.fightType)!;
    // Opening the panel lets the leader ask for the fight again and sets both start clocks back to
    // 10 seconds.
    this.mgr.resetHasReqStartFlag();
    this.initJoinGrp();
    this.initMemGrp();
  }
  private initJoinGrp(): void {
    const { sweep, autoJoin } = this.use;
    this.teamItemList.forEach(({ joinBtn }, i) => bindTap(joinBtn, () => this.joinListed(i)));
    bindTap(this.createTeamBtn, () => mayJoin(this.use.needsRoom) && this.request(Net.NetMsg_TEAMFUBEN_CreateTeam, { fubenId: this.use.fubenId() }));
    bindTap(this.quickJoinBtn, () => mayJoin(this.use.needsRoom) && this.join(0));
    bindTap(this.sweepBtn, () => sweep?.one());
    bindTap(this.oneKeySweepBtn, () => sweep?.all());
    // Attached once here; refreshJoinTeamGrpBtn turns the badge on and off.
    this.panel.addDotImg(this.sweepBtn);
    bindCheck(this.autoJoinCheck, autoJoin, () => this.refreshJoinTeamGrpCheck());
  }
  private initMemGrp(): void {
    const { mgr } = this;
    this.memItemList.forEach(({ kickBtn }, i) => {
      if (kickBtn) bindTap(kickBtn, () => this.kick(i));
    });
    bindTap(this.exitTeamBtn, () => this.request(Net.NetMsg_TEAMFUBEN_ExitTeam, { teamId: mgr.getCurTeamId() }));
    bindTap(this.callBtn, () => this.request(Net.NetMsg_TEAMFUBEN_CallPerson, {}));
    bindTap(this.startBtn, () => startTeamByHand(mgr));
    const redraw = (): void => this.refreshMemGrpCheck();
    bindCheck(this.autoFullMemStartCheck, { isOn: () => mgr.getAutoFullMemStartFlag(), set: (on) => mgr.setAutoFullMemStartFlag(on) }, redraw);
    bindCheck(this.autoStartCheck, { isOn: () => mgr.getAutoStartFlag(), set: (on) => mgr.setAutoStartFlag(on) }, redraw);
  }
  /** Sends one request at a time, so that nobody creates a second team or joins one twice. */
  private request(id: number, fields: object): void {
    const params = { fightType: this.use.fightType, ...fields };
    this.panel.requestOnce(id, params);
  }

  private joinListed(index: number): void {
    // The row number is resolved at the tap, against the same filtered list that fills the rows. A
    // row without a team does nothing.
    const team = this.mgr.getTeamBriefInfosByFubenId(this.use.fubenId())[index];
    if (team && mayJoin(this.use.needsRoom)) this.join(team.teamId);
  }
  /** Joins a team; 0: any team of the stage. */
  private join(teamId: number): void {
    this.request(Net.NetMsg_TEAMFUBEN_JoinTeam, { fubenId: this.use.fubenId(), teamId });
  }
  private kick(index: number): void {
    // Cells and members share their order, so cell 1 kicks the member at index 1; an empty cell
    // sends nothing.
    const member = this.mgr.getTeamMemberInfoByIndex(index);
    if (member) this.request(Net.NetMsg_TEAMFUBEN_KickMember, { teamId: this.mgr.getCurTeamId(), memberId: member.id });
  }

  refresh(): void {
    const inTeam = this.mgr.isInTeam();
    // Both sets are switched as a whole first. The refresh of the visible half then hides single
    // parts again, so it has to come afterwards.
    show(!inTeam, this.joinGrp, this.autoJoinCheck, ...this.teamItemList, this.createTeamBtn, this.quickJoinBtn, this.sweepBtn, this.oneKeySweepBtn);
    show(inTeam, this.memGrp, ...this.memItemList, this.exitTeamBtn, this.startBtn, this.callBtn, this.autoFullMemStartCheck, this.autoStartCheck);
    if (inTeam) this.refreshMemGrp();
    else this.refreshJoinTeamGrp();
  }
  private refreshJoinTeamGrp(): void {
    const teams = this.mgr.getTeamBriefInfosByFubenId(this.use.fubenId());
    this.teamItemList.forEach((row, i) => {
      // With two teams, the rows from the third on are hidden; teams beyond the last row are not
      // listed.
      const team = teams[i];
      row.visible = !!team;
      if (!team) return;
      row.leaderNameLabel.text = team.leaderName;
      row.cntLabel.text = `${team.memberCnt}/${TeamFubenUtil.TEAM_MEM_MAX_CNT}`;
    });
    this.refreshJoinTeamGrpCheck();
    this.refreshJoinTeamGrpBtn();
  }
  private refreshJoinTeamGrpBtn(): void {
    const { sweep } = this.use;
    // Without a sweep this is false, so creating and quick joining stay visible.
    const passed = !!sweep?.passed();
    this.createTeamBtn.visible = this.quickJoinBtn.visible = !passed;
    this.sweepBtn.visible = this.oneKeySweepBtn.visible = passed;
    this.panel.switchDotImg(this.sweepBtn, passed && !!sweep?.lit());
  }
  private refreshJoinTeamGrpCheck(): void {
    const on = this.use.autoJoin.isOn();
    this.autoJoinCheck.selected = on;
    // While switched off, the label shows the full 30 seconds, even if the countdown had stopped
    // at less.
    this.autoJoinCheck.label = Math.floor(on ? this.autoJoinTick : TeamFubenBaseMgr.AUTO_JOIN_TICK) + SN.GS('teamfuben_auto_join');
  }
  private refreshMemGrp(): void {
    const leads = this.mgr.isSelfTeamLeader();
    const members = this.mgr.getTeamMemberInfos();
    this.memItemList.forEach((cell, i) => {
      cell.visible = !!members[i];
      // The flag is false on the leader's own cell, and on every cell when the role does not lead.
      cell.show(members[i], leads && !members[i]?.leader);
    });
    for (const part of [this.startBtn, this.callBtn, this.autoStartCheck, this.autoFullMemStartCheck]) part.visible = leads;
    this.refreshMemGrpCheck();
  }
  private refreshMemGrpCheck(): void {
    const { mgr } = this;
    // This clock only runs with a full team of 3, so the label shows seconds just then and a plain
    // text otherwise.
    const counts = mgr.getAutoFullMemStartFlag() && mgr.isFullMemCnt();
    const full = counts
      ? Math.floor(mgr.getAutoFullMemStartTick()) + SN.GS('teamfuben_auto_full_mem_start2')
      : SN.GS('teamfuben_auto_full_mem_start1');
    const tick = mgr.getAutoStartFlag() ? mgr.getAutoStartTick() : TeamFubenBaseMgr.AUTO_START_TICK;
    this.autoFullMemStartCheck.label = full;
    this.autoStartCheck.label = Math.floor(tick) + SN.GS('teamfuben_auto_start');
    // The boxes are set from the manager, which may switch the flags off by itself, as it does
    // after a refused start.
    this.autoFullMemStartCheck.selected = mgr.getAutoFullMemStartFlag();
    this.autoStartCheck.selected = mgr.getAutoStartFlag();
  }

  /** Once a second. */
  update_1s(dt: number): void {
    if (!this.shown) return;
    // In a team only the labels are redrawn here; the manager counts the time.
    if (this.mgr.isInTeam()) return this.refreshMemGrpCheck();
    if (this.use.autoJoin.isOn()) this.updateJoinTeamGrpCheck(dt);
  }
  /** Looks for a team whenever the time has run out, also when there was none the last time. */
  private updateJoinTeamGrpCheck(dt: number): void {
    this.autoJoinTick -= dt;
    // Below 0, not at 0: with steps of one second the label gets down to 0 after 30 calls, and the
    // 31st joins.
    if (this.autoJoinTick < 0) {
      // Reset before the check, so that an attempt that is not allowed also waits the full time
      // and is not repeated each second.
      this.autoJoinTick = TeamFubenBaseMgr.AUTO_JOIN_TICK;
      if (!mayJoinQuietly(this.use.needsRoom)) return;
      this.join(0);
    }
    this.refreshJoinTeamGrpCheck();
  }
}

/**
 * Ties a box to a flag that is kept elsewhere. The flag must be set before the redraw, because the
 * redraw copies it back into the box and would otherwise undo the tap.
 */
function bindCheck(box: CheckBox, flag: Mode, redraw: () => void): void {
  box.selected = flag.isOn();
  box.on(Ev_Change, () => {
    flag.set(box.selected);
    redraw();
  });
}
