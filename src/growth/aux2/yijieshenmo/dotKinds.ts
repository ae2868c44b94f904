// What badges call one shenmo by the tabs of its panel, and what can be done for it.
export const Shenmo_Detail = 1;
export const Shenmo_Skill = 2;
export const Dot_ShenmoActive = 3;
export const Dot_ShenmoLevel = 4;
export const Dot_ShenmoStar = 5;
export const Dot_ShenmoSkill = 6;
/** The souls have no tab in the strip. */
export const Shenmo_Yinghun = 7;
export const Dot_Soul = 8;
/** All tactics, and one of them. */
export const Dot_TacticsPanel = 9;
export const Dot_Tactics = 10;
