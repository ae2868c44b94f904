/** Money and experience have rows in the item table too, for costs, rewards and icons. */
export const Item_Gold = 1;
export const Item_GoldBind = 2;
export const Item_Coin = 3;
export const Item_Exp = 4;
