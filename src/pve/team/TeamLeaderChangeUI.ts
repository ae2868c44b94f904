import { PanelUILayer } from '../../app/PanelUILayer';
import type { BgComp } from '../../boot/ui/BgComp';
import { NetMsg_TEAMFUBEN_onTeamMemberInfoNty, NetMsg_TEAMFUBEN_TeamLeaderChange } from '../../ids/netMessages';
import { type Button, type Parts, type RadioButton, RadioButtonGroup } from '../../platform/ui/controls';
import { TeamFubenMgr } from './TeamFubenMgr';
import type { TeamMemberCell } from './TeamMemberCell';

/** Where the only other member stands, and where two of them do. */
const MIDDLE = 206;
const SIDES = [86, 326];

/** Who leads the team from now on. */
export class TeamLeaderChangeUI extends PanelUILayer<{ fight_type: number }> {
  readonly pskinName = 'teamLeaderChangeUISkin';
  protected override readonly redrawsOn = [NetMsg_TEAMFUBEN_onTeamMemberInfoNty];
  declare bgComp: BgComp;
  declare memItemList: Parts<TeamMemberCell, 2>;
  /** Its value is the member's role id. */
  declare memRadioList: Parts<RadioButton, 2>;
  declare sureBtn: Button;
  declare cancelBtn: Button;
  private readonly chosen = new RadioButtonGroup();

  private get candidates(): ReturnType<NonNullable<ReturnType<TeamFubenMgr['getMgr']>>['getTeamMemberInfos']> {
    const mgr = TeamFubenMgr.ins().getMgr(this.data.fight_type);
    return mgr?.getCurTeamId() ? mgr.getTeamMemberInfos().filter(({ leader }) => !leader) : [];
  }
  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.bindTap(this.cancelBtn, () => this.close());
    this.bindTap(this.sureBtn, () => this.onSureBtnTab());
    for (const box of this.memRadioList) box.group = this.chosen;
  }
  protected override refresh(): void {
    const { candidates } = this;
    const before = this.chosen.selectedValue;
    const boxes = this.memRadioList;
    this.memItemList.forEach((slot, i) => {
      slot.visible = boxes[i].visible = !!candidates[i];
      slot.show(candidates[i] && { ...candidates[i], leader: false });
      slot.x = boxes[i].x = candidates.length === 1 ? MIDDLE : SIDES[i];
      boxes[i].value = candidates[i]?.id ?? '';
    });
    this.chosen.selectedValue = (candidates.find(({ id }) => id === before) ?? candidates[0])?.id;
  }
  private onSureBtnTab(): void {
    const next = this.candidates.find(({ id }) => id === this.chosen.selectedValue);
    if (next) this.requestOnce(NetMsg_TEAMFUBEN_TeamLeaderChange, { roleId: next.id }, () => this.close(), 'leader');
  }
}
