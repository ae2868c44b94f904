/** Experience of one step: each finished step inside a level gives its share of the attributes. */
export const UPGRADE_EXP = 10;
