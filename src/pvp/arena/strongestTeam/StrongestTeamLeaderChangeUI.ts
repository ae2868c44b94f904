import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import type { BgComp } from '../../../boot/ui/BgComp';
import * as Net from '../../../ids/netMessages';
import { Ev_Change } from '../../../platform/events';
import type { Button, CheckBox, Parts } from '../../../platform/ui/controls';
import { sameId } from '../../../engine/ids';
import * as Local from '../../../ids/localMessages';
import type { StrongestMemberCell } from './StrongestMemberCell';
import { type StrongestTeamMemberRecord, StrongestTeamMgr } from './StrongestTeamMgr';

/** Who leads the team from now on. */
export class StrongestTeamLeaderChangeUI extends PanelUILayer {
  readonly pskinName = 'strongestTeamLeaderChangeUISkin';
  protected override readonly redrawsOn = [Net.NetMsg_STRONGEST_TEAM_onStrongestTeamPersonalInfoNty];
  protected override readonly redrawsOnLocal = [Local.LocalMsg_ZQZD_TEAMMEMBER_CHANGE, Local.LocalMsg_ZQZD_TEAMLEADER_CHANGE];
  declare bgComp: BgComp;
  declare memberCompList: Parts<StrongestMemberCell, 2>;
  declare checkBoxList: Parts<CheckBox, 2>;
  declare okBtn: Button;
  declare cancelBtn: Button;
  private candidates: readonly StrongestTeamMemberRecord[] = [];
  /** The role that is picked, 0 for none. */
  private picked = 0;

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.bindTap(this.cancelBtn, () => this.close());
    this.bindTap(this.okBtn, () => this.handOver());
    this.checkBoxList.forEach((box, i) => box.on(Ev_Change, () => this.pick(this.candidates[i]?.id ?? 0)));
  }
  /** Members can come and go meanwhile. */
  protected override refresh(): void {
    const { members, chairmanId } = StrongestTeamMgr.ins().getSelfTeamInfo();
    this.candidates = members.filter(({ id }) => !sameId(id, chairmanId));
    this.memberCompList.forEach((slot, i) => {
      slot.visible = this.checkBoxList[i].visible = !!this.candidates[i];
      slot.show(this.candidates[i]);
    });
    this.pick(this.candidates.find(({ id }) => sameId(id, this.picked))?.id ?? 0);
  }
  private pick(roleId: number): void {
    this.picked = roleId;
    this.checkBoxList.forEach((box, i) => (box.selected = roleId !== 0 && sameId(this.candidates[i]?.id, roleId)));
  }
  private handOver(): void {
    if (!this.picked) return SN.AMTK('zqzd_please_check_object_zhuanrang');
    this.requestOnce(Net.NetMsg_STRONGESTTEAM_ModifyStrongestTeamLeader, { roleId: this.picked }, () => this.close(), 'leader');
  }
}
