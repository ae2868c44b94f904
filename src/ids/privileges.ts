/** What VIP levels grant: rows of the table "vipprivilege". */
export const Privilege_CoinExchange = 1;
export const Privilege_ArenaBuy = 3;
export const Privilege_GuildTaskReset = 11;
export const Privilege_AutoSmelt = 17;
export const Privilege_BattleSpeed = 19;
export const Privilege_TSLXReset = 21;
export const Privilege_ExpeditionReset = 23;
export const Privilege_XingjunDazhenBuy = 26;
export const Privilege_FlyUpFightBuy = 27;
export const Privilege_MysteryShopRefresh = 31;
