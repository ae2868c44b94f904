/** The pages of `XiuchanJuningUI`. */
export const Tab_Juning = 631;
export const Tab_Qiangzhou = 632;
export const Tab_Zhouyin = 633;
export const Tab_Fenjie = 634;

/** Badges of one kind of talisman, the first key of `genXiuchanDotType`. */
export const Dot_Equip = 6;
export const Dot_Qiangzhou = 7;
export const Dot_Zhouyin = 8;
