/** What `KunUpgradeReq` asks for. */
export const TheKunUpgradeType = {
  puzzle: 1,
  kunLv: 2,
  ability: 3,
  /** Activates an illusion, or raises it. */
  skinLv: 4,
  illus: 5,
  noIllus: 6,
} as const;
