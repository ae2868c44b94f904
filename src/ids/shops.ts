/** Shops that the client asks for by number. */
export const Shop_Gold = 1;
export const Shop_GoldBind = 2;
export const Shop_GoldEquip = 6;
export const Shop_AwakeEquip = 43;
