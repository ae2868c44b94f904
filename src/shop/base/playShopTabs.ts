/** What the panel with the shop of one feature is opened with. */
export const ShopTab_XiaoLeiYinSi = 89;
export const ShopTab_DailyBoss = 92;
export const ShopTab_PublicBoss = 93;
export const ShopTab_Liudaolunhui = 94;
export const ShopTab_TXDY = 95;
export const ShopTab_Demon = 96;
export const ShopTab_Treasure = 97;
export const ShopTab_KFBZ = 99;
export const ShopTab_XLSL = 100;
export const ShopTab_ShenyinDial = 101;
export const ShopTab_Fly = 105;
export const ShopTab_Relic = 106;
export const ShopTab_StrongestTeam = 107;
export const ShopTab_Yaoshendian = 108;
export const ShopTab_Xingjun = 111;
export const ShopTab_Xiantong = 112;
export const ShopTab_Tianxian = 113;
