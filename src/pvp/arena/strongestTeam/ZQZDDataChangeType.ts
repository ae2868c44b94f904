/** What has changed about the own team, as the server counts it. */
export enum ZQZDDataChangeType {
  /** The player joined a team, or left it. */
  TeamId = 1,
  TeamName,
  TeamLeader,
  TeamMember,
  /** Who would like to join. */
  TeamApplyFor,
}
