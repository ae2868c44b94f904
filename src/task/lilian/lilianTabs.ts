export const Tab_Calendar = 133;
export const Tab_Zhuogui = 134;
export const Tab_Team = 135;
export const Tab_Guaji = 136;
export const Tab_Guanzhi = 137;
