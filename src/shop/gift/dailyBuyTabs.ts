/** The tabs of the daily purchases. */
export const Tab_DailyBuy = 617;
export const Tab_DailyRecharge = 618;
export const Tab_OneGoldGift = 619;
export const Tab_WeeklyDiscount = 620;
