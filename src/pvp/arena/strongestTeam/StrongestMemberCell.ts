import { SN } from '../../../boot/SN';
import { TeamMemberCell } from '../../../pve/team/TeamMemberCell';
import type { StrongestTeamMemberRecord } from './StrongestTeamMgr';

/** A member of a strongest team. */
export class StrongestMemberCell extends TeamMemberCell {
  override show(member: (StrongestTeamMemberRecord & { leader?: boolean }) | undefined, kicks = false): void {
    super.show(member, kicks);
    if (member) this.lvLabel.text = SN.GS('zqzd_dengji_txt') + member.lv;
  }
}
