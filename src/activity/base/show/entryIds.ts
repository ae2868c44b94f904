/** Entries of the activity show with rules of their own. */
export const Show_UpRank = 1;
export const Show_RechargeDirectly = 2;
export const Show_FiveTimesRecharge = 3;
export const Show_LoginGift = 4;
export const Show_FirstRecharge = 5;
export const Show_TujianGift = 9;
export const Show_TotemGift = 11;
export const Show_GodEquipGift = 14;
export const Show_ShenqiGift = 15;
export const Show_XiantongGift = 18;
export const Show_SevenStarGift = 25;
export const Show_RebateGift = 32;
export const Show_Qiguo = 36;
/** Common gift packs, with their activities. */
export const commonGifts: Readonly<Record<number, number>> = { 29: 216, 35: 239, 38: 246, 39: 247 };
