/** What pays for a step of growth: its item alone, or also bound gold or gold for what is missing of it. */
export const Cost_ItemOnly = 1;
export const Cost_AutoBuyGoldBind = 2;
export const Cost_AutoBuyGold = 3;
