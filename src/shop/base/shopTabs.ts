/** The tabs of the panels in which shops stand side by side. */
export const Tab_GoldEquip = 81;
export const Tab_Friendship = 82;
export const Tab_Prestige = 83;
export const Tab_AwakeEquip = 103;
export const Tab_MysteryShop = 388;
