import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import type { BgComp } from '../../../boot/ui/BgComp';
import { NetMsg_STRONGESTTEAM_ModifyStrongestTeamLeader } from '../../../ids/netMessages';
import { Ev_Change } from '../../../platform/events';
import type { Button, CheckBox, Parts } from '../../../platform/ui/controls';
import type { StrongestMemberCell } from './StrongestMemberCell';
import { StrongestTeamMgr } from './StrongestTeamMgr';

/** Who leads the team from now on. */
export class StrongestTeamLeaderChangeUI extends PanelUILayer {
  readonly pskinName = 'strongestTeamLeaderChangeUISkin';
  declare bgComp: BgComp;
  declare memberCompList: Parts<StrongestMemberCell>;
  declare checkBoxList: Parts<CheckBox>;
  declare okBtn: Button;
  declare cancelBtn: Button;
  private readonly candidates = membersWithoutLeader();
  /** 0 while nobody is picked. */
  private picked = 0;

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.bindTap(this.cancelBtn, () => this.close());
    this.bindTap(this.okBtn, () => this.handOver());
    const boxes = this.checkBoxList;
    this.memberCompList.forEach((slot, i) => {
      slot.visible = boxes[i].visible = !!this.candidates[i];
      slot.show(this.candidates[i]);
      boxes[i].on(Ev_Change, () => this.pick(i));
    });
  }
  private pick(place: number): void {
    this.checkBoxList.forEach((box, i) => (box.selected = i === place));
    this.picked = this.candidates[place]?.id ?? 0;
  }
  private handOver(): void {
    if (!this.picked) return SN.AMTK('zqzd_please_check_object_zhuanrang');
    this.requestOnce(NetMsg_STRONGESTTEAM_ModifyStrongestTeamLeader, { roleId: this.picked }, () => this.close());
  }
}

function membersWithoutLeader(): ReturnType<StrongestTeamMgr['getSelfTeamInfo']>['members'] {
  const { members, chairmanId } = StrongestTeamMgr.ins().getSelfTeamInfo();
  return members.filter(({ id }) => id !== chairmanId);
}
