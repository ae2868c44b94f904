/** What pays for a draw; a chance is one that the role has earned. */
export const DrawCost_Gold = 1;
export const DrawCost_GoldBind = 2;
export const DrawCost_Chance = 3;
export const DrawCost_Voucher = 4;
