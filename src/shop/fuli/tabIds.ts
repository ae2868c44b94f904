/** The tabs of the welfare panel that others open it with. */
export const Tab_MoonCard = 159;
export const Tab_WeiDuanWeekCard = 161;
export const Tab_CashTree = 163;
export const Tab_OnlineGift = 165;
export const Tab_LvLimitShop = 166;
