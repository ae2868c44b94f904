/** The teams of one event. pending: all but what maps ask */
export class TeamFubenBaseMgr {
  /** Of the role's own team, the leader first. */
  getTeamMemberIds(): number[] {
    return [];
  }
  getTeamMemberCnt(): number {
    return this.getTeamMemberIds().length;
  }
  isInTeam(): boolean {
    return false;
  }
  isSelfTeamLeader(): boolean {
    return false;
  }
  clearTeamMemberInfo(): void {}
}
