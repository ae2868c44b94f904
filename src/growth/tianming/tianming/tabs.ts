/** The pages of `TianmingUI`. */
export const Tab_Tianming = 585;
export const Tab_Qishou = 586;
export const Tab_Shengqi = 587;
