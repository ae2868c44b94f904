/** How a team's search for an opponent stands, as the server counts it. */
export enum ZQZDMacthType {
  /** No match is searched for: the team fights, or rests after a fight. */
  noMatch,
  CanMatch,
  matching,
}
