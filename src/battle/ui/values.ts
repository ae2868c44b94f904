/** The skip button stands above the automatic skip, or in its place. */
export const SKIPBATTLEBTN_Y1 = 700;
export const SKIPBATTLEBTN_Y2 = 766;

/** The big letters before a boss fight, in milliseconds. */
export const BOSS_EFFECT = { size: [420, 120], enter: 160, stay: 700, leave: 240 };
