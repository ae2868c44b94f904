export const Cost_ItemOnly = 1;
export const Cost_AutoBuyGoldBind = 2;
export const Cost_AutoBuyGold = 3;
