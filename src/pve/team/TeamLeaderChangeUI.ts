import { PanelUILayer } from '../../app/PanelUILayer';
import type { BgComp } from '../../boot/ui/BgComp';
import { NetMsg_TEAMFUBEN_TeamLeaderChange } from '../../ids/netMessages';
import { Ev_Change } from '../../platform/events';
import type { Button, RadioButton } from '../../platform/ui/controls';
import { TeamFubenMgr } from './TeamFubenMgr';
import type { TeamMemberCell } from './TeamMemberCell';

/** Where the one member stands who can lead instead. */
const MIDDLE = 206;

/** Who leads the team from now on. */
export class TeamLeaderChangeUI extends PanelUILayer<{ fight_type: number }> {
  readonly pskinName = 'teamLeaderChangeUISkin';
  declare bgComp: BgComp;
  declare memItem1: TeamMemberCell;
  declare memRadio1: RadioButton;
  declare sureBtn: Button;
  declare cancelBtn: Button;
  /** 0: nobody. */
  private roleId = 0;

  private get candidates(): ReturnType<NonNullable<ReturnType<TeamFubenMgr['getMgr']>>['getTeamMemberInfos']> {
    const mgr = TeamFubenMgr.ins().getMgr(this.data.fight_type);
    return mgr?.getCurTeamId() ? mgr.getTeamMemberInfos().filter(({ leader }) => !leader) : [];
  }
  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.bindTap(this.cancelBtn, () => this.close());
    this.bindTap(this.sureBtn, () => this.onSureBtnTab());
    this.numbered(this.memRadio1).forEach((box, i) => box.on(Ev_Change, () => (this.roleId = this.candidates[i]?.id ?? 0)));
  }
  protected override refresh(): void {
    const { candidates } = this;
    const boxes = this.numbered(this.memRadio1);
    this.numbered(this.memItem1).forEach((slot, i) => {
      slot.visible = boxes[i].visible = !!candidates[i];
      slot.show(candidates[i] && { ...candidates[i], leader: false });
      if (candidates.length === 1) slot.x = boxes[i].x = MIDDLE;
    });
    this.roleId = candidates[0]?.id ?? 0;
    boxes[0].selected = !!this.roleId;
  }
  private onSureBtnTab(): void {
    if (this.roleId) this.requestMsg(NetMsg_TEAMFUBEN_TeamLeaderChange, { roleId: this.roleId }, () => this.close());
  }
}
