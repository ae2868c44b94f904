export const Camp_Defenders = 1;
export const Camp_Attackers = 2;
