/** Eggs on the board of the hunt, and rewards that lie in them. */
export const RewardNum = 6;
/** Hammers: one breaks a single egg, the other all that are whole. The server counts the eggs by them. */
export const UseItemType = { zdch: 1, lshch: 2 } as const;
export type Hammer = (typeof UseItemType)[keyof typeof UseItemType];

/** Milliseconds. */
export const ItemFade = 200;
export const ItemDisplayT = 1000;
export const BreakingTime = 700;
export const BreakingTime2 = 600;
export const LshchActionT = 900;
export const WaitLshchActionT = 500;
export const EggResetDelayT = 1300;
export const EggFadeOut = 250;
export const EggAppearGapT = 120;
export const EggScaleT = 300;
export const GotImgScaleT = 300;
export const GotImgScale = 0.8;
