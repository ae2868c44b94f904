/** The teams of one event. pending: all but what maps ask */
export class TeamFubenBaseMgr {
  /** Of the role's own team, the leader first. */
  getTeamMemberIds(): number[] {
    return [];
  }
  isInTeam(): boolean {
    return false;
  }
  isSelfTeamLeader(): boolean {
    return false;
  }
  clearTeamMemberInfo(): void {}
}
