/** The tabs of the practice hub. */
export const Tab_Calendar = 133;
export const Tab_Zhuogui = 134;
export const Tab_Team = 135;
export const Tab_Guaji = 136;
export const Tab_Guanzhi = 137;
/** The tabs of the panel that brings back what was missed. */
export const Tab_RetrievePractice = 140;
export const Tab_RetrieveGold = 141;
export const Tab_RetrieveGoldBind = 142;
