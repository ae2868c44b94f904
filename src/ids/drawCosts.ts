export const DrawCost_Gold = 1;
export const DrawCost_GoldBind = 2;
export const DrawCost_Chance = 3;
export const DrawCost_Voucher = 4;
