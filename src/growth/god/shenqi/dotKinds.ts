// What badges call one divine artifact, its layers, and what can be done for them.
export const Dot_Shenqi = 0;
export const Dot_ShenqiLevel = 1;
export const Dot_ShenqiActive = 2;
export const Dot_Yuanhun = 3;
export const Dot_YuanhunLevel = 4;
export const Dot_YuanhunSkill = 5;
/** The abyss with its two tabs. */
export const Dot_Abyss = 6;
export const Dot_Shenyuan = 7;
export const Dot_Lianshen = 8;
export const Dot_ShenqiAwake = 9;
export const Dot_Jiling = 10;
