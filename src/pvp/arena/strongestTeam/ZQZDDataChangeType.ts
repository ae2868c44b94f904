/** What has changed about the own team, as the server counts it. */
export enum ZQZDDataChangeType {
  /** The player joined a team, or left it. */
  TeamId = 1,
  TeamName,
  TeamLeader,
  TeamMember,
  /** The list of those who would like to join. */
  TeamApplyFor,
}
