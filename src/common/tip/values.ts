/** Where floating tips stand and how long they stay. Pixels, seconds, pixels a second. */
export const COMMON_ORI_Y = 580;
export const COMMON_MIN_FLOAT_UP_DIST = 30;
export const COMMON_TIP_H = 58;
export const COMMON_FLOAT_UP_SPEED = 200;
export const COMMON_FLOAT_UP_SPEED_FW = 100;
/** Tips on the screen with which the whole stack rests first. */
export const COMMON_TIP_DS_CNT = 2;

/** Two ways to float: up at once, or to rest and then fade. */
export const COMMON_FLOAT_TYPE_XM = 0;
export const COMMON_FLOAT_TYPE_DS = 1;
export const COMMON_FADEAWAY_TICK_XM = 0.5;
export const COMMON_FADEAWAY_TICK_DS = 0.3;

/** What a tip is doing. */
export enum TIP_ST {
  FADE_IN,
  STAY,
  FLOAT_UP,
  FADE_OUT,
  DEL,
}
/** The ages at which tips go over to each state. */
export const COMMON_TIP_ST_TIME_XM = { [TIP_ST.FADE_OUT]: 2, [TIP_ST.DEL]: 2.5 };
export const COMMON_TIP_ST_TIME_DS = { [TIP_ST.FLOAT_UP]: 0, [TIP_ST.STAY]: 0.2, [TIP_ST.FADE_OUT]: 1.7, [TIP_ST.DEL]: 2 };

export const SP_ORI_Y = 820;
export const SP_TIP_H = 58;
export const SP_MIN_FLOAT_UP_DIST = 30;
export const SP_TIP_ST_TIME = { [TIP_ST.FADE_IN]: 0, [TIP_ST.STAY]: 0.3, [TIP_ST.FADE_OUT]: 2, [TIP_ST.DEL]: 2.5 };

/** All overlays lie above scenes and panels. */
export const DEF_ZORDER = 1024;
